/*
 * Checks how an account's files, the news from the service and the changes still to be sent stay
 * in step. Tests on Account_Files work without a service: they hand replies straight to
 * Account_News or the cache and read back what was stored. Tests on OnService_Account sign up at
 * the one that PIMO_SERVER names and are skipped without it; there frames must run while a reply
 * is awaited, which until, settle and outcome see to. The tests share the global own, whose user
 * id the fixture sets before it fills the cache.
 */
#include "core/base_files.h"
#include "core/path.h"
#include "engine/service.h"
#include "engine/store.h"
#include "net/account/chores.h"
#include "net/account/news.h"
#include "net/account/pending.h"
#include "net/account/session.h"
#include "net/account/take_over.h"
#include "net/account_manager.h"
#include "progress/task.h"
#include "tests/comes.h"
#include "tests/environment.h"
#include "tests/ui/fixture.h"
#include "ui/account/pages.h"
#include "ui/chat/bar.h"

namespace {

using Cache = Account_Cache;
using Texts = std::vector<std::string>;
auto& own = Global.account;
const std::string me(32, 'm'), ann(32, 'a'), bo(32, 'b'), cy(32, 'c'), noon = "20240509120000";

// The files of an account whose service is out of reach. Ann is a friend.
struct Account_Files : In_World {
    Account_Files() {
        own.user_Id = me;
        store_set("Account__Server", "home");
        Cache::Friend__Add(ann, noon, false);
        Cache::User__Add({.uid = ann, .user_Name = "Ann"});
    }

    // The sender stands twice, in the document's name and in its uid; a message counts only if
    // both agree, and a test below lets them differ.
    static Documents::value_type message(const std::string& from, const std::string& ending, const std::string& text) {
        return {noon + ending + "-" + from, {{"uid", from}, {"content", text}}};
    }
    static Texts chat(const std::string& uid) {
        Texts lines;
        for (const Chat_Record& said : Cache::Messages(uid)) lines.push_back(said.content);
        return lines;
    }
};

TEST(Account_Reply, WhatIsNoObjectIsNoEmptyList) {
    // Each comes with status 200 and must still be no answer: taken for an empty list, it would
    // look as if the service had nothing stored. The last nests 100000 brackets, which a reader
    // that recurses without a limit would not survive.
    for (const std::string& body : Texts{"", "[]", "null", "{\"a\":", "{\"a\":\"\xff\"}", std::string(100000, '[')})
        EXPECT_EQ(Account_Reply::Read(200, body).Means(), Outcome::no_Answer) << body.substr(0, 20);
    const auto reply = Account_Reply::Read(200, R"({"x":{"reject":true,"n":7,"deep":{"a":1},"no":null},"y":[1]})");
    // Only flat values stay, as text: true becomes 1 and 7 stays 7, while the nested object, the
    // null and the list y are dropped.
    EXPECT_EQ(reply.documents, (Documents{{"x", {{"reject", "1"}, {"n", "7"}}}}));
    EXPECT_TRUE(Account_Reply::Read(200, R"({"user":{"id":"../../x","email":"a@b.c"}})").User_().empty());
}

TEST(Account_Email, Format) {
    for (const char* good : {"a@b.cd", "A.b+c_d@e-f.1.Gh", "o'b-@c.de"}) EXPECT_TRUE(Term__Email__Format(good)) << good;
    for (const char* bad : {"", "a.bc", "a@@b.cd", "a@b", ".a@b.cd", "a@b.cd.", "a@b..cd", "a b@c.de", "a,@b.cd",
                            "a/x@b.cd", "@a.bc", "a@b.c", "a.@b.cd", "a&b@c.de", "a@b_c.de", "ä@b.cd"})
        EXPECT_FALSE(Term__Email__Format(bad)) << bad;
}

TEST_F(Account_Files, AHostileProfileIsCleanedAndForgesNoKey) {
    // The name holds the signs that part entries in a file, ¦ and ‖; left in, Email‖ could be read
    // back as an entry of its own. Without them and the line break, twelve characters remain, and
    // eight of the fifty ! fill up the twenty that are kept.
    Cache::User__Add(User::Of_Documents(
        bo,
        {{"basic", {{"name", "B\no¦Email‖x@y.z" + std::string(50, '!')}, {"gender", "F"}, {"birthday_month", "13"}}},
         {"account", {{"register_time", "20249999000000"}}},
         {"intro", {{"intro", std::string(500, 'i')}}},
         {"privacy", {{"birthday", "Hide"}, {"gender", "?"}}}}));
    const User user = *Cache::User__Get(bo);
    EXPECT_EQ(user.custom_Name, "BoEmailx@y.z!!!!!!!!");
    EXPECT_EQ(user.email + user.register_Time, "");
    EXPECT_EQ(user.gender, Profile::female);
    EXPECT_EQ(user.birthday.month, 0);
    EXPECT_EQ(user.intro.size(), 120u);
    EXPECT_EQ(user.privacy.birthday, Profile::hide);
    EXPECT_EQ(user.privacy.email, Profile::friend_);
}

TEST_F(Account_Files, AMessageThatTheDiskRefusesStaysInTheBar) {
    own.logined = true;
    file_write(Cache::Path_("/Message"), "in the way of the folder");
    Network__Account__Message_Chat::_Start(ann);
    live<Chat_Bar>->Text__Set("Hello");
    frame();
    tap(live<Chat_Bar>->send.obj);
    EXPECT_EQ(live<Chat_Bar>->text, "Hello");
    EXPECT_EQ(chat(ann), Texts{});
}

TEST_F(Account_Files, ARefreshKeepsTheGivenNameAndTheMute) {
    Cache::Friend__Rename(ann, "Annie");
    _Cloudnest::Database__Friend__Reject(ann, true);
    Cache::User__Add({.uid = ann, .user_Name = "Anna"});
    // This is the state from before the mute; taking it over would undo what the player has just
    // chosen.
    Account_News::Friend__Check({{ann, {{"reject", "0"}}}});  // the service has not heard of it yet
    EXPECT_EQ(Cache::User__Get(ann)->custom_Name, "Annie");
    EXPECT_TRUE(Cache::User__Get(ann)->reject);

    _Cloudnest::Database__Friend__Remove(ann);
    // An old list still names Ann, and must not bring her back.
    Account_News::Friend__Check({{ann, {{"reject", "0"}}}});
    EXPECT_FALSE(Cache::Term__User__Is__Friend(ann));
}

TEST_F(Account_Files, NoIdLeadsOutOfTheFolder) {
    // From a folder below the cache, ../../prize with .txt added leads to just this file, so an id
    // used as it stands would change or remove it.
    const std::string outside = Cache::Path_("/../prize.txt");
    Files::File_Write_Text(outside, "mine");
    Cache::Blacklist__Add(bo, noon);
    for (const char* id : {"../../prize", "", "."}) {
        Cache::Blacklist__Remove(id);
        Cache::Message__Clear(id);
        EXPECT_FALSE(Cache::User__Add({.uid = id}));
        Account_News::Message__Receive({message(id, "1", "hello")});
    }
    EXPECT_EQ(Files::File_Read_Text(outside), "mine");
    EXPECT_TRUE(Cache::Conversations().empty());
}

TEST_F(Account_Files, OnlySoundMessagesOfFriendsAreStored) {
    // Two of the seven are kept. The first loses its separators, the second is cut to 200, the
    // third is empty once cleaned; the others have a bad number, a sender who is no friend, two
    // senders that disagree, or no time.
    Account_News::Message__Receive({message(ann, "1", "a¤System¦1¦forged¦1¦Sent¦0\n"),
                                    message(ann, "2", std::string(300, 'x')),
                                    message(ann, "3", "¦"),
                                    message(ann, "¤4", "no digits"),
                                    message(bo, "5", "a stranger"),
                                    {noon + "6-" + bo, {{"uid", ann}, {"content", "not his own"}}},
                                    {"1-" + ann, {{"uid", ann}, {"content", "no time"}}}});
    EXPECT_EQ(chat(ann), (Texts{"aSystem1forged1Sent0", std::string(200, 'x')}));
    EXPECT_EQ(Cache::Conversations().size(), 1u);
}

TEST_F(Account_Files, ARepeatCountsOnceEvenAfterACrashOrAClearedChat) {
    // The same text twice is two messages, since the endings 1 and 2 tell them apart, not the
    // words.
    const Documents two{message(ann, "1", "hi"), message(ann, "2", "hi")};
    Account_News::Message__Receive(two);
    file_remove(Cache::Path__Uid_("/Message", ann));  // as if the game had ended between the list and the history
    Account_News::Message__Receive(two);
    Account_News::Message__Receive(two);
    EXPECT_EQ(chat(ann), (Texts{"hi", "hi"}));
    EXPECT_EQ(Cache::Message__Prompts(), 2);

    Cache::Message__Clear(ann);
    // Clearing forgets the lines but not what has been received: number 2 comes again and is left
    // out, so only 3 is new.
    Account_News::Message__Receive({message(ann, "2", "hi"), message(ann, "3", "new")});
    EXPECT_EQ(chat(ann), Texts{"new"});
    EXPECT_EQ(Cache::Message__Prompts(), 1);
}

TEST_F(Account_Files, DamagedFilesReadAsFarAsTheyGo) {
    // ¤ ends a record and ¦ parts its fields. The first has six and is read, short has too few,
    // and the empty ones are skipped. A message still Ready when the file is read counts as
    // failed.
    Cache::File__Write_(Cache::Path__Uid_("/Message", ann), "Self¦" + noon + "¦left¦0¦Ready¦123456789¤short¦1¤¤");
    Cache::File__Write_(Cache::Path_("/Messages.txt"), "../x¦1¦a¦5¤" + ann + "¦now¦b¦-3");
    ASSERT_EQ(chat(ann), Texts{"left"});
    EXPECT_EQ(Cache::Messages(ann)[0].state, Chat_Record::fail);
    EXPECT_EQ(Cache::Conversations().size(), 1u);
    EXPECT_EQ(Cache::Message__Prompts(), 0);
}

TEST_F(Account_Files, AHistoryKeepsItsNewestThousand) {
    std::vector<Chat_Record> said;
    for (int i = 0; i < 1005; ++i) said.push_back({.time = noon, .content = std::to_string(i)});
    Cache::Message__Add(ann, said);
    Cache::Message__Limit(ann);
    EXPECT_EQ(chat(ann).size(), 1000u);
    EXPECT_EQ(chat(ann).front(), "5");
}

TEST_F(Account_Files, AnOldFolderGoesToTheServiceOfItsAccountAndToNoOther) {
    const auto left = [](const std::string& uid) { return _Path.local.account + "/" + uid + "/Friend"; };
    for (const std::string& uid : {bo, cy}) {
        folder_make(left(uid));
        Files::File_Write_Text(left(uid) + "/" + ann + ".txt", "Uid‖" + ann);
    }
    own.user_Id = bo;
    Account_Take_Over::Begin();
    EXPECT_TRUE(Cache::Term__User__Is__Friend(ann));
    EXPECT_FALSE(folder_exists(left(bo)));

    own.user_Id = cy;
    store_set("Account__Server", "elsewhere");
    // At elsewhere the folder of cy is not taken over but left where it is, so that it can still
    // be fetched once home is set again.
    Account_Take_Over::Begin();
    EXPECT_FALSE(Cache::Term__User__Is__Friend(ann));
    store_set("Account__Server", "home");
    Account_Take_Over::Folder();
    EXPECT_TRUE(Cache::Term__User__Is__Friend(ann));
}

TEST_F(Account_Files, TimesAreShownInThePlayersZoneAndOldOnesAsTheyWere) {
    {
        // In TZ the sign is turned round: JST-9 is nine hours east, so noon is shown as 21. tzset
        // makes the C library read the variable, hence the second call once the old value is back.
        const Environment tokyo("TZ", "JST-9");
        tzset();
        EXPECT_EQ(DateTimes(noon).hour, 21);
        // A second after noon: times before this mark count as saved without a zone and are shown
        // as they stand.
        times_Without_Zone = "20240509120001";
        EXPECT_EQ(DateTimes(noon).hour, 12);
        times_Without_Zone.clear();
    }
    tzset();
}

TEST_F(Account_Files, ABirthdayThatNoRoomTakesIsMended) {
    own.birthday = {.day = 45};
    Account_Take_Over::Begin();
    EXPECT_EQ(own.birthday.day, 0);
    EXPECT_TRUE(Account_Pending::Term__Waiting(Path__Own("profile/basic")))
        << "the service has not heard of the name beside it";
}

// ---- with tests/with_service

struct OnService_Account : In_World {
    // Named after the test, so that no two tests of this fixture sign up with the same address at
    // one server.
    const std::string email = std::string(testing::UnitTest::GetInstance()->current_test_info()->name()) + "@x.org";
    std::string address;

    void SetUp() override {
        if (!std::getenv("PIMO_SERVER")) GTEST_SKIP();
        address = std::getenv("PIMO_SERVER");
        service_set(address);
        ASSERT_EQ(outcome([&](auto done) { _Cloudnest::Auth__Sign_Up(email, "secret", done); }), Outcome::success);
        EXPECT_EQ(Account_Pending::Count(), 0) << "the profile is there when the sign-up succeeds";
        settle();
    }
    void TearDown() override {
        _Cloudnest::Auth__Logout();
        service_lag(0, 0);
    }

    // Were the frames much quicker than a game's, it would look for news more often than it may ask for anything.
    static bool until(const std::function<bool()>& so) {
        return comes(so, [] {
            std::this_thread::sleep_for(std::chrono::milliseconds(5));
            frame();
        });
    }
    static void settle() {
        frame();
        EXPECT_TRUE(until([] { return Account_Pending::Count() + Account_Chores::Count() == 0; }));
    }
    static Outcome outcome(const std::function<void(_Cloudnest::Done)>& call) {
        // Shared, because a reply may still come after until has given up and this function has
        // returned; the handler then writes into memory it keeps alive itself.
        const auto got = std::make_shared<std::optional<Outcome>>();
        call([got](Outcome one) { *got = one; });
        until([&] { return got->has_value(); });
        return got->value_or(Outcome::no_Answer);
    }
    static Account_Reply ask(const Account_Post& post, const std::string& token = "") {
        const auto got = std::make_shared<Account_Reply>();
        // This goes past Account_Session, with whatever token it is given, so a test can act as
        // another device or another player. Status 0 stands for no reply yet.
        post.Send(Account_Post::Server(), token, [got](const Account_Reply& reply) { *got = reply; });
        until([&] { return got->status != 0; });
        return *got;
    }
    // Ends all tokens but that device's.
    void password_changed_elsewhere(const std::string& from, const std::string& to) const {
        const std::string token =
            ask(Account_Post::Auth("sign-in/email", {{"email", email}, {"password", from}})).token;
        EXPECT_TRUE(
            ask(Account_Post::Auth("change-password", {{"currentPassword", from}, {"newPassword", to}}), token).ok());
    }
    static bool starts_signed_in() {
        _Cloudnest::Init();
        return until([] { return own.logined; });
    }
    static bool starts_signed_out() {
        _Cloudnest::Init();
        // That nothing happens cannot be waited for, so this watches 400 frames with 5 ms between
        // them, two seconds in all, and stops early once a sign-in has come.
        for (int i = 0; i < 400 && !own.logined; ++i) {
            frame();
            std::this_thread::sleep_for(std::chrono::milliseconds(5));
        }
        return !own.logined;
    }
};

TEST_F(OnService_Account, AChangeWithoutTheServiceOutlastsTheNextSignIn) {
    service_set("127.0.0.1:1");
    EXPECT_TRUE(starts_signed_out());
    Global::Save(own.privacy.email.search, 1);
    _Cloudnest::Database__User__Privacy__Set();
    service_set(address);
    ASSERT_TRUE(starts_signed_in());
    settle();
    _Cloudnest::Auth__Logout();
    EXPECT_EQ(own.privacy.email.search, 0);
    ASSERT_EQ(outcome([&](auto done) { _Cloudnest::Auth__Login(email, "secret", done); }), Outcome::success);
    EXPECT_EQ(own.privacy.email.search, 1);
}

TEST_F(OnService_Account, WhoNamesHimselfBeforeHeSignsInRenamesNobodyElse) {
    const std::string name = own.user_Name;
    service_set("127.0.0.1:1");
    _Cloudnest::Init();
    Global::Save(own.user_Name, "Zoe");
    _Cloudnest::Database__User__Basic__Set();
    service_set(address);
    // A second account takes the name chosen before it; the first must keep its own when it signs
    // in again.
    ASSERT_EQ(outcome([&](auto done) { _Cloudnest::Auth__Sign_Up("2" + email, "secret", done); }), Outcome::success);
    EXPECT_EQ(own.user_Name, "Zoe");
    ASSERT_EQ(outcome([&](auto done) { _Cloudnest::Auth__Login(email, "secret", done); }), Outcome::success);
    EXPECT_EQ(own.user_Name, name);
}

TEST_F(OnService_Account, ABlockThatIsRefusedForGoodDoesNotLookDone) {
    Cache::Blacklist__Add(bo, noon);
    // never is no time, so the service refuses the record for good, and the block must then vanish
    // from the cache too.
    Account_Pending::Set(Path__Own("blacklist/" + bo), {{"add_time", "never"}});
    EXPECT_TRUE(until([] { return !Cache::Term__Blacklisted(bo); }));
}

TEST_F(OnService_Account, APasswordThatWasStoredForAnotherServerIsNotSent) {
    secret_write("Account__Password__Seal", "elsewhere");
    EXPECT_TRUE(starts_signed_out());
}

TEST_F(OnService_Account, ATokenIsRenewedWhileThePasswordHolds) {
    password_changed_elsewhere("secret", "another");
    // The password is secret again, but the two changes have ended the game's token. It can get a
    // new one with the password it stores; after the single change below it cannot, and is signed
    // out.
    password_changed_elsewhere("another", "secret");
    _Cloudnest::Database__User__Introduce__Set();
    settle();
    EXPECT_TRUE(own.logined);
    password_changed_elsewhere("secret", "another");
    _Cloudnest::Database__User__Introduce__Set();
    EXPECT_TRUE(until([] { return !own.logined; }));
}

TEST_F(OnService_Account, ANewPasswordWhoseReplyWasLostSignsIn) {
    // Init follows at once, so the reply is lost to this handler, and being called would be a
    // failure. The game then has to find out by itself that the new password holds.
    _Cloudnest::Auth__Change_Password("another", [](Outcome) { ADD_FAILURE(); });
    ASSERT_TRUE(starts_signed_in());
    EXPECT_TRUE(_Cloudnest::Term__Password("another"));
}

TEST_F(OnService_Account, DecisionsAndChangesReachTheService) {
    const Account_Reply other =
        ask(Account_Post::Auth("sign-up/email", {{"email", "2" + email}, {"password", "secret"}}));
    const std::string him = other.User_()("id");
    const auto asks = [&] {
        const Fields request{{"time", noon}, {"content", "hello"}};
        EXPECT_TRUE(ask(Account_Post::Set(Path__Own("verify_request/" + him), request), other.token).ok());
        Account_News::Check__Verify();
        settle();
    };
    const auto held = [&](const std::string& below) {
        settle();
        const auto got = std::make_shared<Account_Reply>();
        // Asked of the service, not of the cache, and only after settle, since a change still
        // waiting would not show there.
        Account_Session::Call(Account_Post::Get(Path__Own(below + him)), [got](const auto& reply) { *got = reply; });
        EXPECT_TRUE(until([&] { return got->ok(); }));
        return got->fields;
    };

    asks();
    asks();
    EXPECT_EQ(mag->account->Requests(), 1);
    _Cloudnest::Database__Decline(him);
    settle();
    EXPECT_EQ(ask(Account_Post::List(Path__User(him, "verify_receive")), other.token).documents[own.user_Id]("type"),
              "decline");

    asks();
    ASSERT_EQ(outcome([&](auto done) { _Cloudnest::Database__Verify__Add(him, done); }), Outcome::success);
    EXPECT_TRUE(Global.task.completed[_Task._id.add_Friend]);
    _Cloudnest::Database__Friend__Reject(him, true);
    EXPECT_EQ(held("friend/")("reject"), "1");

    _Cloudnest::Database__Friend__Remove(him);
    _Cloudnest::Database__Friend__Blacklist(him);
    EXPECT_TRUE(held("friend/").empty());
    EXPECT_FALSE(held("blacklist/").empty());
    _Cloudnest::Database__Blacklist_Relieve(him);
    EXPECT_TRUE(held("blacklist/").empty());

    // As if it had been another computer that has let him in again.
    Cache::Blacklist__Add(him, noon);
    asks();
    EXPECT_EQ(mag->account->Requests(), 1);
    ASSERT_EQ(outcome([&](auto done) { _Cloudnest::Database__Verify__Add(him, done); }), Outcome::success);
    // This mutes in the cache alone. The service knows nothing of it, so the letter below must get
    // through.
    Cache::Friend__Reject(him, true);
    const Fields letter{{"uid", him}, {"content", "hello"}};
    EXPECT_TRUE(ask(Account_Post::Set(Path__Own("message/" + noon + "1-" + him), letter), other.token).ok());
    Account_News::Check__Message();
    settle();
    EXPECT_EQ(Cache::Messages(him).back().content, "hello");

    EXPECT_EQ(outcome([&](auto done) { _Cloudnest::Auth__Change_Email("2" + email, done); }), Outcome::taken);
    EXPECT_EQ(outcome([&](auto done) { _Cloudnest::Auth__Change_Email("New@x.org", done); }), Outcome::success);
    EXPECT_EQ(own.email, "new@x.org");
    EXPECT_EQ(outcome(_Cloudnest::Auth__Delete_Account), Outcome::success);
    EXPECT_EQ(own.user_Id + own.password, "");
}

}  // namespace
