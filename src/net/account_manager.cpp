#include "net/account_manager.h"

#include "core/base_language.h"
#include "core/global.h"
#include "net/cloudnest.h"

static bool is_Privacy_Pending = false;  // it outlives the scene

void Network__Account__Manager::Privacy__Send() {
    is_Privacy_Pending = true;
    Privacy__Update();
}

void Network__Account__Manager::Privacy__Update() {
    is_Privacy_Pending &= Global.account.logined;
    if (!is_Privacy_Pending || Term__Security(privacy)) return;
    is_Privacy_Pending = false;
    _Cloudnest::Database__User__Privacy__Set();
    Security__Common(privacy);
}

void Network__Account__Manager::Name__Check(std::string& Name) {
    Name = Language_Layout::String_Language_Bare(Name);
    Name.resize(cut16(Name, _name.length_Limit).size());
    if (Name.empty()) Name = _name.standard;
}
