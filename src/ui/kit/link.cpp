#include "ui/kit/link.h"

#include "engine/outside.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

bool Link::Term__Set_Up(const std::string& Address) {
    if (Address.empty()) UI__Note::_Start(wording(text_Row.menu._other.not_Set_Up));
    return !Address.empty();
}

void Link::Open(const std::string& Address) {
    if (Term__Set_Up(Address) && !open_address(Address)) UI__Note::_Start(wording(text_Row.menu._other.open_Fail));
}
