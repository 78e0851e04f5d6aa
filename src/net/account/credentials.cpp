#include "net/account/credentials.h"

#include "core/global.h"
#include "engine/store.h"
#include "net/account/cache.h"
#include "net/account/session.h"

namespace {

constexpr const char* key_Seal = "Account__Password__Seal";
constexpr const char *key_Email = "Account__Email__Asked", *key_Password = "Account__Password__Asked";
auto& own = Global.account;

// Says to which server this very password belongs. Any write to the credential store may fail unseen, so that an old
// password stays beside the name of a new server.
std::string seal() {
    if (own.password.empty()) return "";
    return Credentials::server + " " + std::to_string(std::hash<std::string>()(own.password));
}

void secret_keep(const char* key, const std::string& value) {
    if (secret_read(key) != value) secret_write(key, value);
}

}  // namespace

Credentials Credentials::Held() { return {own.email, own.password}; }

Credentials Credentials::Asked() {
    const std::string asked = secret_read(key_Password), sealed = seal() + " ";
    return {store_text(key_Email).value_or(own.email),
            asked.starts_with(sealed) ? asked.substr(sealed.size()) : own.password};
}

bool Credentials::Term__Here() {
    return !own.email.empty() && !own.password.empty() && Account_Session::Server() == server &&
           secret_read(key_Seal) == seal();
}

void Credentials::Ask(const Credentials& wanted) {
    if (wanted.email != own.email) store_set(key_Email, wanted.email);
    if (wanted.password != own.password) secret_write(key_Password, seal() + " " + wanted.password);
}

void Credentials::Confirm(const Credentials& held) {
    Global::Save(own.email, held.email);
    if (held.password != own.password) Global::Save(own.password, held.password);
    secret_keep(key_Seal, seal());
    Forget();
    ++Account_Cache::changes;
}

void Credentials::Forget() {
    store_remove(key_Email);
    secret_keep(key_Password, "");
}
