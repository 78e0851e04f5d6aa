// Signing in and out, and all that needs the password.
#include "net/account/session.h"

#include <random>

#include "core/global.h"
#include "core/main.h"
#include "core/state_terms.h"
#include "engine/keyring.h"
#include "engine/store.h"
#include "engine/store_batch.h"
#include "language_names.h"
#include "net/account/cache.h"
#include "net/account/credentials.h"
#include "net/account/pending.h"
#include "net/account/take_over.h"
#include "progress/task.h"
#include "ui/kit/wording.h"

namespace {

using Post = Account_Post;
using Reply = Account_Reply;
using Done = _Cloudnest::Done;
auto& own = Global.account;
auto& server = Credentials::server;

struct Session {
    std::string token;
    std::vector<std::function<void(const Reply&)>> renewing;  // the calls that wait for a new token
    bool changing = false;                                    // the e-mail or the password
} session;

constexpr const char* key_Server = "Account__Server";

// The reply only counts in the session in which it was asked for.
void Ask(const Post& post, const std::string& token, Post::Then then) {
    post.Send(server, token, [then = std::move(then), number = Account_Session::number](const Reply& reply) {
        if (number == Account_Session::number) then(reply);
    });
}

void End() {
    own.logined = false;
    session = {};
    ++Account_Session::number;
    ++Account_Cache::changes;
}

// In which the service is to write its mails.
std::string language() { return language_names[Global.setting.language]; }

// ---- the own profile

void Privacy__Reset(User& user) { user.privacy = {.gender = user.privacy.gender, .birthday = user.privacy.birthday}; }

// Only a document that the service says it lacks is made anew, and what still waits to be written holds over the rest.
void Profile__Take(Documents profile) {
    Account_Pending::Overlay(Path__Own("profile"), profile);
    const auto lacks = [&](const char* id) {
        Fields fields = profile[id];
        fields.erase("email");  // that is there with the account
        return fields.empty();
    };
    User user = User::Own();
    if (lacks("account")) user.register_Time = Time__Now();
    if (lacks("portrait")) user.portrait = User{}.portrait;
    if (lacks("intro")) user.intro = wording(text_Row.network.account.user_Detail._introduce.content);
    if (lacks("privacy")) Privacy__Reset(user);
    user.Take(profile);
    user.Become_Own();
    // The last one lets others find the account.
    for (const char* id : {"account", "portrait", "basic", "intro", "last_online", "privacy"})
        if (lacks(id)) Account_Pending::Profile__Set(id);
}

// ---- signing in

using Entered = std::function<void(const Reply&, const std::string& password)>;

void Enter(const char* route, const Credentials& with, Entered then) {
    const Post post = Post::Auth(route, {{"email", with.email}, {"password", with.password}});
    Ask(post, "", [=](const Reply& reply) {
        const bool senseless = reply.ok() && (reply.User_().empty() || reply.token.empty());
        then(senseless ? Reply{} : reply, with.password);
    });
}

// The e-mail may meanwhile belong to somebody else, who has the same password: that is no way in.
void Enter__Own(const Credentials& with, Entered then) {
    Enter("sign-in/email", with, [=](const Reply& reply, const std::string& password) {
        then(reply.ok() && reply.User_()("id") != own.user_Id ? Reply{401} : reply, password);
    });
}

// The last change may have gone through, or not.
void Enter__Held(Entered then) {
    const Credentials held = Credentials::Held(), asked = Credentials::Asked();
    if (session.changing || asked == held) return Enter__Own(held, then);
    Enter__Own(asked, [=](const Reply& reply, const std::string& password) {
        if (reply.status == 401 || reply.Term__Refused()) Enter__Own(held, then);
        else then(reply, password);
    });
}

void Begin(const Reply& entered, const std::string& password, Documents profile) {
    session.token = entered.token;
    // Who named himself before he signed in meant himself, not the last account.
    if (own.user_Id != entered.User_()("id")) Account_Pending::Forget(Path__Own("profile/basic"));
    own.user_Id = entered.User_()("id");  // whatever the disk takes: this session must not use the last account's files
    store_batch([] { return store_set(key_Server, server) && Global::Save(&own.user_Id); });
    Account_Take_Over::Folder();
    Credentials::Confirm({entered.User_()("email"), password});
    Profile__Take(std::move(profile));
    own.logined = true;
    ++Account_Session::number;
    Account_Pending::Send();
}

enum class Way { typed, automatic };

void Read_Profile(Way way, const Reply& entered, const std::string& password, Done done) {
    if (!entered.ok()) return done(entered.Means({{400, Outcome::wrong}, {401, Outcome::wrong}}));
    const Post read = Post::List(Path__User(entered.User_()("id"), "profile"));
    Ask(read, entered.token, [=](const Reply& reply) {
        Documents profile = reply.documents;
        // Name, gender and birthday stay as this device has them.
        if (way == Way::automatic && profile.contains("basic")) profile["basic"] = User::Own().Document("basic");
        if (reply.ok()) Begin(entered, password, std::move(profile));
        done(reply.Means());
    });
}

void Enter__Automatically();

// Too many players may have come at once from one address: each game comes back at a time of its own. Not if the player
// has signed in or out by hand since, and not while he is about to.
void Come_Back() {
    constexpr auto& pages = _State.network.account;
    static constexpr Showing by_Hand = any(pages.login, pages.sign_Up, pages.reset_Password);
    const int seconds = 30 + std::random_device()() % 60;
    service_later(seconds, [number = Account_Session::number] {
        if (number != Account_Session::number) return;
        if (by_Hand(Main.state)) Come_Back();
        else Enter__Automatically();
    });
}

void Enter__Automatically() {
    if (!Credentials::Term__Here()) return;
    Enter__Held([](const Reply& reply, const std::string& password) {
        Read_Profile(Way::automatic, reply, password, [](Outcome outcome) {
            if (outcome == Outcome::too_Often) Come_Back();
        });
    });
}

void Start_Over() {
    End();
    server = Post::Server();
}

void Renew(Post::Then then) {
    session.renewing.push_back(std::move(then));
    if (session.renewing.size() > 1) return;
    Enter__Held([](const Reply& reply, const std::string& password) {
        if (reply.ok()) {
            session.token = reply.token;
            if (!session.changing) Credentials::Confirm({reply.User_()("email"), password});
        }
        const auto waiting = std::exchange(session.renewing, {});
        if (reply.status == 401) End();  // the password was changed elsewhere, or the account deleted
        for (const auto& one : waiting) one(reply);
    });
}

// ---- changing

// The reply to the last change was lost.
bool Doubtful() { return own.logined && !session.changing && Credentials::Asked() != Credentials::Held(); }

// `ask` notes what is wanted, and gives the post that asks for it.
void Change(std::function<Post()> ask, Post::Then then) {
    if (session.changing) return then({429});
    if (Doubtful())
        return Renew([=](const Reply& reply) {
            if (reply.ok()) Change(ask, then);
            else then(reply);
        });
    const Post post = ask();
    session.changing = true;
    Account_Session::Call(post, [=](const Reply& reply) {
        session.changing = false;
        const Credentials asked = Credentials::Asked();
        if (reply.ok())
            Credentials::Confirm({reply.User_().empty() ? asked.email : reply.User_()("email"), asked.password});
        else if (reply.status > 0 && reply.status < 500) Credentials::Forget();
        then(reply);
    });
}

}  // namespace

std::string Account_Session::Server() { return store_text(key_Server).value_or(""); }
std::string Account_Session::Token() { return own.logined && server == Post::Server() ? session.token : ""; }

void Account_Session::Settle() {
    if (Doubtful()) Renew([](const Reply&) {});
}

void Account_Session::Call(Post post, Post::Then then) {
    if (own.logined && server != Post::Server()) End();
    if (!own.logined) return then({401});
    const std::string token = session.token;
    const auto again = [=] { Ask(post, session.token, then); };
    Ask(post, token, [=](const Reply& reply) {
        if (reply.status != 401) return then(reply);
        if (token != session.token) return again();
        Renew([=](const Reply& renewed) {
            if (renewed.ok()) again();
            else then(renewed.Term__Refused() ? Reply{401} : renewed);
        });
    });
}

bool _Cloudnest::Init() {
    Start_Over();
    keyring_then([number = Account_Session::number] {
        if (number == Account_Session::number) Enter__Automatically();
    });
    return true;
}

void _Cloudnest::Auth__Sign_Up(const std::string& Email, const std::string& Password, Done done) {
    Start_Over();
    Enter("sign-up/email", {Email, Password}, [=](const Reply& reply, const std::string& password) {
        if (!reply.ok()) return done(reply.Means({{422, Outcome::taken}}));
        Begin(reply, password, {});
        _Task::Completed__Check(_Task._id.sign_Up);
        // Nobody finds the account until its profile is there.
        Account_Pending::Sent([done] { done(Outcome::success); });
    });
}

void _Cloudnest::Auth__Login(const std::string& Email, const std::string& Password, Done done) {
    Start_Over();
    Enter("sign-in/email", {Email, Password},
          [=](const Reply& reply, const std::string& password) { Read_Profile(Way::typed, reply, password, done); });
}

void _Cloudnest::Auth__Logout() {
    if (own.logined) Post::Auth("sign-out").Send(server, session.token, [](const Reply&) {});
    End();
    Credentials::Confirm({own.email, ""});
    User nobody = User::Own();
    nobody.portrait = User{}.portrait;
    Privacy__Reset(nobody);
    nobody.Become_Own();
    store_batch([] {
        for (std::string* field : {&own.user_Id, &own.email, &own.register_Time, &own.portrait, &own.introduce})
            Global::Save(*field, "");
        return store_remove(key_Server);
    });
}

void _Cloudnest::Auth__Reset_Password(const std::string& Email, Done done) {
    Post::Auth("request-password-reset", {{"email", Email}, {"language", language()}})
        .Send(Post::Server(), "", [=](const Reply& reply) {
            done(reply.Means({{501, Outcome::no_Mail}, {502, Outcome::wrong}}));
        });
}

void _Cloudnest::Auth__Change_Email(const std::string& New_Email, Done done) {
    Change(
        [=] {
            Credentials::Ask({New_Email, own.password});
            return Post::Auth("change-email",
                              {{"newEmail", New_Email}, {"password", own.password}, {"language", language()}});
        },
        [=](const Reply& reply) {
            done(reply.Means({{403, Outcome::wrong}, {422, Outcome::taken}}));
        });
}

void _Cloudnest::Auth__Change_Password(const std::string& New_Password, Done done) {
    Change(
        [=] {
            Credentials::Ask({own.email, New_Password});
            return Post::Auth("change-password", {{"currentPassword", own.password}, {"newPassword", New_Password}});
        },
        [=](const Reply& reply) {
            done(reply.Means({{403, Outcome::wrong}}));
        });
}

void _Cloudnest::Auth__Delete_Account(Done done) {
    Account_Session::Call(Post::Auth("delete-user", {{"password", own.password}}), [=](const Reply& reply) {
        if (reply.ok()) Auth__Logout();
        done(reply.Means({{403, Outcome::wrong}}));
    });
}

bool _Cloudnest::Term__Password(std::string_view Typed) { return !Typed.empty() && Typed == own.password; }
