// The chat with one friend: his history as clouds, between a bar that says who he is and the bar to write in.
#include <map>

#include "audio/sound_manager.h"
#include "core/base_language.h"
#include "core/base_timers.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/screen_fit.h"
#include "core/state_ids.h"
#include "engine/clock.h"
#include "net/account/cache.h"
#include "text/date.h"
#include "ui/account/pages.h"
#include "ui/account/portrait.h"
#include "ui/account/wait.h"
#include "ui/chat/bar.h"
#include "ui/chat/view.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/note.h"
#include "ui/kit/side.h"
#include "ui/kit/typed.h"
#include "ui/kit/wording.h"
#include "ui/manager.h"

namespace {

using Account = Network__Account__Manager;

constexpr auto& states = _State.network.account.message.chat;
constexpr auto& text = text_Row.network.account.message.chat;
constexpr int top_Height = 22;
constexpr float name_X = -68, online_X = 76.5f, last_Online_Time = 300;
constexpr int minute_Distance = 6;

std::string text_Prev;                       // the last that was sent, to anybody
std::map<std::string, std::string> letters;  // not yet sent, by both their ids

// Build fills the page from the cache; after that _Update compares changes with the cache's own
// counter and redraws when they differ. Sending and retrying don't touch records here, so what
// comes of them shows when the cache has changed. uid and way_Back must be set before Build, which
// finds the history and the draft by uid.
struct Friend_Chat {
    Obj obj, back, more, muted;
    Ref<Portrait_View> portrait;
    Obj portrait_Area;
    Label name, online;
    Sprite dot;

    std::string uid;
    Way_Back way_Back;
    std::vector<Chat_Record> records;
    std::vector<Chat_Line> lines;  // one for each record
    int changes = 0;
    float timer = 0;

    void Build();
    void Top__Build();
    void Refresh__User();
    void Refresh__Messages();
    void _Update();

    void Input__Send();
    void Input__Message__Retry(int I);
    void Leave__For(void (*Profile)(const std::string&, Way_Back)) const;
    void Back() const;
};

// With a distance of 6, a time five minutes behind or five ahead counts as online, and eight in
// either direction does not. A friend with no time on record is offline.
bool Term__Online(const User& user) {
    // By his own clock, which may be ahead of this one.
    const auto minutes = clock_seconds() / 60 - Time__Seconds(user.last_Online) / 60;
    return !user.last_Online.empty() && std::abs(minutes) <= minute_Distance;
}

// Today's messages show hour and minute alone, others the date as well. The text is made once with
// its line, so a line still open after midnight keeps the short form until the lines are built
// again.
std::string date_text(std::string_view Time) {
    const Moment at = DateTimes(Time), now = DateTimes(Time__Now());
    if (at.year == now.year && at.month == now.month && at.day == now.day)
        return _Localization::Datetime__Time_Hour_Minute(at.hour, at.minute);
    return _Localization::Datetime__Year__Time_Hour_Minute(at.year, at.month, at.day, at.hour, at.minute);
}

// A line that has failed keeps its mark while it is sent again.
Chat_Line::Failure failure_of(const Chat_Record& record, Chat_Line::Failure before) {
    using enum Chat_Line::Failure;
    // Traced: fail gives failed, ready after that gives retrying, and a state other than these two
    // clears the mark. A message that was ready from the start stays unmarked.
    if (record.state == Chat_Record::fail) return failed;
    return record.state == Chat_Record::ready && before != none ? retrying : none;
}

Chat_Line line_of(const Chat_Record& record) {
    // The cast needs both Sender types to keep the same numbers. As the mark starts from none, a
    // ready record shows none here, even if it had failed before the page was opened.
    return {.sender = static_cast<Chat_Line::Sender>(record.sender),
            .content = record.content,
            .date = date_text(record.time),
            .failure = failure_of(record, Chat_Line::Failure::none)};
}

// The state is not compared: a message that fails or is sent again is still the same line, so
// Refresh__Messages changes its mark and need not start the view over.
bool Term__Same(const Chat_Record& a, const Chat_Record& b) {
    return a.sender == b.sender && a.time == b.time && a.content == b.content;
}

void Friend_Chat::Build() {
    records = Account_Cache::Messages(uid);
    for (const Chat_Record& record : records) lines.push_back(line_of(record));
    changes = Account_Cache::changes;
    const auto retry = [](int I) { live<Friend_Chat>->Input__Message__Retry(I); };
    Chat_View::Build(obj, lines, {.top = top_Height, .touched = retry});
    Chat_Bar::Build(obj, letters[User::Own().uid + uid]);
    Top__Build();
    Refresh__User();
}

void Friend_Chat::Top__Build() {
    const Obj bar = object(obj, {.y = _Screen._anchor.height_Half - top_Height / 2.f});
    chat_strip(bar, -top_Height / 2.f, Pivot::bottom);
    const auto button = [&](const char* picture, float x) {
        const Obj made = sprite(bar, picture, {.x = sided(x), .scale = {sided(1), 1}, .depth = chat_Depth.over}).obj;
        collider(made, {15, top_Height});
        return made;
    };
    back = button("UI_Chat_Back", -99);
    more = button("UI_Chat_More", 97);

    portrait_Area = object(bar, {.x = sided(-81), .y = 0.5f});
    collider(portrait_Area, {Portrait_View::size, top_Height});
    portrait = Portrait_View::Build(portrait_Area, {}, chat_Depth.over);
    muted = mute_mark(portrait_Area, {7, -6}, chat_Depth.over);

    name = label(bar, "", {.font = Font::dynamic, .size = 8, .depth = chat_Depth.over, .color = look::ink});
    Language_Layout::Language_Font_(name, Language_Layout::current());
    Language_Layout::Label_Language_Pivot(name, -1, name_X);
    online = label(bar, "", {.depth = chat_Depth.over, .color = _Palette._green.a._4, .width = 44});
    Language_Layout::Label_Language_Pivot(online, 1, online_X);
    Language_Layout::Language_Set(online, wording(text.online));
    dot = sprite(bar, "UI_Chat_Online", {.x = sided(82.5f), .depth = chat_Depth.over});
}

void Friend_Chat::Refresh__User() {
    const User user = Account_Cache::User__Get(uid).value_or(User{});
    const bool here = Term__Online(user);
    portrait->Portrait__Refresh(user.portrait);
    muted.active(user.reject);
    online.obj.active(here);
    dot.color(here ? _Palette._green.a._3 : _Palette._grey._70);
    // The word takes at most its width of 44 plus a gap of 4, so the name keeps at least 144.5 -
    // 48 = 96.5 units. Beside an offline friend it gets all 144.5.
    const float taken = here ? std::min(online.extent().x, online.type().width) + 4 : 0;
    Typed__Show(name, user.custom_Name, online_X - name_X - taken, Shown_Part::head);
}

void Friend_Chat::Refresh__Messages() {
    Chat_View& view = *live<Chat_View>;
    const std::vector<Chat_Record> before = std::exchange(records, Account_Cache::Messages(uid));
    // True when all the old records still stand, in order, at the head of the new list. Three old
    // ones followed by a fourth go on; a history that lost its first record or became shorter does
    // not.
    const bool goes_On = std::ranges::mismatch(before, records, Term__Same).in1 == before.end();
    // With no lines left, the loop below does nothing and the one after it builds them all again.
    // Otherwise there are as many lines as old records, which keeps records[i] in range.
    if (!goes_On) lines.clear();
    for (int i = 0; i < std::ssize(lines); ++i) {
        const auto failure = failure_of(records[i], lines[i].failure);
        if (std::exchange(lines[i].failure, failure) != failure) view.Refresh(i);
    }
    while (lines.size() < records.size()) lines.push_back(line_of(records[lines.size()]));
    // Starting over is silent. Added is called when messages were appended, and the sound plays if
    // it returns false; a mere change of mark doesn't get that far.
    if (!goes_On) view.Message__Start();
    else if (records.size() > before.size() && !view.Added()) mag->sound->Notification();
}

void Friend_Chat::_Update() {
    if (Timers::Term_Timer(timer, last_Online_Time, /*Loop_=*/true)) {
        _Cloudnest::Database__Last_Online__Get(uid);
        // Needed even without news from the cache, since passing time alone can turn a friend
        // offline.
        Refresh__User();
    }
    if (changes == Account_Cache::changes) return;
    // Done before the counter is read, so that a change it might cause there can't set off another
    // round.
    Account_Cache::Message__Prompt__Remove(uid);
    changes = Account_Cache::changes;
    Refresh__User();
    Refresh__Messages();
}

void Friend_Chat::Input__Send() {
    Chat_Bar& bar = *live<Chat_Bar>;
    const std::string said = bar.text;
    if (said.empty()) return;
    if (said == text_Prev) return UI__Note::_Start(wording(text.same_Message), UI__Note::_time._short);
    if (UI__Note::Term__Sensitive_Word__Self(said, {})) return UI__Note::Sensitive_Word();
    if (Account_Wait::Try_Refuse(Account::message__Send, text.frequently)) return;
    // It holds its own copy of the text and uses nothing of the page, so it can run after the chat
    // has closed. A message that failed may be sent once more, because text_Prev is set on success
    // alone.
    const auto ended = [said](Outcome outcome) {
        if (outcome == Outcome::success) text_Prev = said;
    };
    if (!UI__Note::Check__Saved(_Cloudnest::Database__Message__Send(uid, said, ended))) return;
    mag->account->Security__Common(Account::message__Send);
    bar.Text__Set("");
}

void Friend_Chat::Input__Message__Retry(int I) { _Cloudnest::Database__Message__Retry(uid, records[I].connect_Id); }

void Friend_Chat::Leave__For(void (*Profile)(const std::string&, Way_Back)) const {
    const auto here_again = [Uid = uid] { Network__Account__Message_Chat::_Start(Uid); };
    // The id is copied because the member lies in a page that the profile may end. For the same
    // reason the way back captures the id and not this object; way_Back itself is not handed on.
    Profile(std::string(uid), here_again);
}

void Friend_Chat::Back() const {
    Account_Cache::Message__Limit(uid);
    const Way_Back way = way_Back;  // the next page ends this one
    way();
}

// The bar gets this function too when typing starts, so messages go on arriving while the
// keyboard's state is set.
void Update() { live<Friend_Chat>->_Update(); }

}  // namespace

const Listed_Screen account_Chat = chat_screen({
    .state = states.main,
    .update =
        [] {
            Update();
            Chat_Bar::Enter__Check();
        },
    .taps = {{&Friend_Chat::back, &Friend_Chat::Back},
             {&Friend_Chat::portrait_Area,
              [](Friend_Chat& chat) { chat.Leave__For(Network__Account__Friend_Profile::Detail); }},
             {&Friend_Chat::more, [](Friend_Chat& chat) { chat.Leave__For(Network__Account__Friend_Profile::Main); }},
             {&Chat_Bar::field, [](Chat_Bar& bar) { bar.Type(states.keyboard, Update); }},
             {&Chat_Bar::send, [] { live<Friend_Chat>->Input__Send(); }}},
    .outside = stays,
    .back = [] { live<Friend_Chat>->Back(); },
});

void Network__Account__Message_Chat::_Start(const std::string& Uid, Way_Back way) {
    const std::string uid = Uid;  // it may lie in the page that ends now
    Account_Cache::Message__Limit(uid);
    Account_Cache::Message__Prompt__Remove(uid);
    auto& chat = page<Friend_Chat>(UI__Menu::Open(states.main, {.frameless = true}));
    UI__Manager::Color__Chat();
    Account::chat = {chat.obj, uid};
    chat.uid = uid;
    chat.way_Back = std::move(way);
    // The requests follow the build, so the page first shows what the cache holds and doesn't wait
    // for an answer.
    chat.Build();
    _Cloudnest::User__Update(uid);
    _Cloudnest::Database__Last_Online__Get(uid);
}
