/*
 * Hands an address to the desktop, and starts a note in its place when the address is empty or
 * opening it fails.
 */
#include "ui/kit/link.h"

#include "engine/outside.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

void Link::Open(const std::string& Address) {
    constexpr auto& text = text_Row.menu._other;
    if (Address.empty()) UI__Note::_Start(wording(text.not_Set_Up));
    else if (!open_address(Address)) UI__Note::_Start(wording(text.open_Fail));
}
