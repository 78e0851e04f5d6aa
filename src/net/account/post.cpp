#include "net/account/post.h"

#include <nlohmann/json.hpp>

#include "core/base_strings.h"
#include "core/global.h"
#include "net/account/user.h"

namespace {

using Json = nlohmann::json;
constexpr std::size_t most_Documents = 2000;

Fields Fields_Of(const Json& object) {
    Fields fields;
    for (const auto& [name, value] : object.items()) {
        if (value.is_string()) fields[name] = value.get<std::string>();
        else if (value.is_boolean()) fields[name] = Strings::Bool__To__String(value.get<bool>());
        else if (value.is_number_integer()) fields[name] = std::to_string(value.get<long long>());
    }
    return fields;
}

Json Json_Of(const Fields& fields) {
    Json object = Json::object();
    for (const auto& [name, value] : fields) {
        if (name == "reject") object[name] = Strings::String__To__Bool(value);
        else if (name.starts_with("birthday_")) object[name] = Strings::String__To__Int(value);
        else object[name] = value;
    }
    return object;
}

}  // namespace

Account_Reply Account_Reply::Read(int Status, std::string_view Body) {
    if (Status != 200) return {Status};
    const Json all = Json::parse(Body, nullptr, /*allow_exceptions=*/false);
    // An empty list would say that the friends are gone, or the profile.
    if (!all.is_object() || all.size() > most_Documents) return {};
    Account_Reply reply{.status = Status, .fields = Fields_Of(all)};
    for (const auto& [id, document] : all.items())
        if (document.is_object()) reply.documents[id] = Fields_Of(document);
    return reply;
}

Fields Account_Reply::User_() const {
    const auto user = documents.find("user");
    if (user == documents.end() || !Term__User_Id(user->second("id"))) return {};
    const std::string email = Text__Clean(user->second("email"), User::email_Limit);
    if (email.empty()) return {};
    return {{"id", user->second("id")}, {"email", email}};
}

Outcome Account_Reply::Means(std::initializer_list<std::pair<int, Outcome>> Statuses) const {
    for (const auto& [one, outcome] : Statuses)
        if (one == status) return outcome;
    if (trust != Trust::given) return trust == Trust::expired ? Outcome::expired : Outcome::untrusted;
    if (status == 0) return Outcome::no_Answer;
    if (status == 429) return Outcome::too_Often;
    return ok() ? Outcome::success : Outcome::fail;
}

std::string Account_Post::Server() {
    const Service_Address address = service_address();
    return address.fingerprint.empty() ? address.host + "_" + std::to_string(address.port) : address.fingerprint;
}

void Account_Post::Send(const std::string& To_Server, const std::string& Token, Then then) const {
    if (To_Server != Server()) return then({});
    Json all = Json_Of(body);
    if (data) all["data"] = Json_Of(*data);
    std::string json = all.dump(-1, ' ', /*ensure_ascii=*/false, Json::error_handler_t::replace);
    service_request({.path = route, .json = std::move(json), .bearer = Token}, [then](const Service_Reply& raw) {
        Account_Reply reply = Account_Reply::Read(raw.status, raw.body);
        reply.trust = raw.trust;
        reply.token = raw.token;
        then(reply);
    });
}

std::string Path__User(std::string_view Uid, std::string_view Below) {
    return std::string("user/user/user/").append(Uid).append("/").append(Below);
}
std::string Path__Own(std::string_view Below) { return Path__User(Global.account.user_Id, Below); }
