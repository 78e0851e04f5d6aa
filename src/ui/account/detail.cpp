/*
 * Shows a player's profile as a card with his portrait beside text lines, on pages that can be
 * turned. Open stores who he is to the viewer and calls Show, which rebuilds card and lines from
 * the stored User; turning a page rebuilds the lines alone. Who, Account and Introduction decide
 * what is said and what privacy hides, and Line__Build draws it. A line's pen and its function are
 * stored under the same index, which is how a touch finds its action.
 */
#include "ui/account/detail.h"

#include "audio/sound_manager.h"
#include "core/base_language.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/state_ids.h"
#include "engine/branch.h"
#include "net/account/cache.h"
#include "text/date.h"
#include "ui/account/my_account.h"
#include "ui/account/portrait.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/pager.h"
#include "ui/kit/side.h"
#include "ui/kit/typed.h"
#include "ui/kit/wording.h"

namespace {

using Frame = UI__Menu__Common__Object;
using enum User_Detail::Whose;

constexpr auto& account = text_Row.network.account;
constexpr auto& text = account.user_Detail;
constexpr auto& guest_Text = text_Row.network.multiplayer.common.menu.guest_Profile._detail;

// By Whose.
constexpr int titles[] = {account.my_Account._main.title, account.verify.main.title,         account.add_Friend.title,
                          account.blacklist.title,        account.friend_Profile.main.title, guest_Text.title};

// Three lines of 24 with two gaps of 1 make the page height of 74. Text starts at 6 - 60 = -54 and
// has 120 - 12 = 108 units, which leaves a margin of 6 on both sides.
constexpr int line_Width = 120, line_Height = 24, page_Height = 74;
constexpr float line_Start = 6 - line_Width / 2.f, line_Room = line_Width - 12;

// The kind picks the font and colour, and a paragraph also wraps. A null edit means that the line
// gets no pen, and the default gender keeps the icon hidden.
struct Detail_Line {
    enum Kind { words, typed, paragraph, missing };
    int title;  // a row of the texts
    std::string content;
    Kind kind = words;
    void (*edit)() = nullptr;
    int gender = _User.gender._id.unknown;
};

struct Detail_View : MyBehaviour {
    User_Detail::Whose whose;
    User user;
    Way_Back back;
    Pager pager;
    int changes_Seen = Account_Cache::changes;

    Obj card, lines, portrait_Pen, arrows[2];
    std::vector<Obj> pens;
    std::vector<void (*)()> edits;  // by pen

    bool Signed_Out() const { return whose == guest && user.uid.empty(); }
    const std::string& Name() const { return whose == friend_ || whose == blocked ? user.custom_Name : user.user_Name; }
    Detail_Line Guarded(int Privacy, Detail_Line) const;
    std::vector<Detail_Line> Who() const;
    std::vector<Detail_Line> Account() const;
    Detail_Line Introduction() const;

    void Card__Build();
    void Line__Build(const Detail_Line&, float Y);
    void Lines__Build();
    void Input__Page(int Arrow);
    void _Update();
};

// ---- what it says

std::string shown_moment(const Moment& at) {
    if (!at.year) return shown_date(0, 0, 0);
    return _Localization::Datetime__Year__Time_Hour_Minute(at.year, at.month, at.day, at.hour, at.minute);
}

void Rename() {
    Network__Account__Friend_Profile::Rename(live<Detail_View>->user.uid,
                                             _State.network.account.friend_._detail.keyboard);
}

Detail_Line Detail_View::Guarded(int Privacy, Detail_Line line) const {
    // The owner sees all of his own lines. For others a hidden line is made anew from its title,
    // so the gender goes along with the content; if it stayed, the icon would still give it away.
    if (whose == own || user.Term__Privacy__Visible(Privacy)) return line;
    return {line.title, wording(text.hide), Detail_Line::missing};
}

std::vector<Detail_Line> Detail_View::Who() const {
    constexpr int genders[] = {text.male, text.female, text.unknown};
    // An id outside the known ones becomes unknown, which keeps the index below valid. The table
    // relies on the ids running male, female, unknown from 0.
    const int gender = in(_User.gender._id, user.gender) ? user.gender : _User.gender._id.unknown;
    const auto edit = whose == own ? Own_Profile::Edit__Basic : nullptr;
    const auto [year, month, day] = user.birthday;
    // On a friend's page the name alone gets a pen, for renaming him; edit is null for whoever is
    // not the owner.
    return {{text.user_Name, Name(), Detail_Line::typed, whose == friend_ ? Rename : edit},
            Guarded(user.privacy.gender, {text.gender, wording(genders[gender]), Detail_Line::words, edit, gender}),
            Guarded(user.privacy.birthday, {text.birthday, shown_date(year, month, day), Detail_Line::words, edit})};
}

std::vector<Detail_Line> Detail_View::Account() const {
    if (Signed_Out()) return {{guest_Text.status, wording(guest_Text.offline)}};
    const Detail_Line email = user.email.empty() ? Detail_Line{text.email, wording(text.unknown), Detail_Line::missing}
                                                 : Detail_Line{text.email, user.email, Detail_Line::typed};
    const Moment seen = DateTimes(user.last_Online), joined = DateTimes(user.register_Time);
    const Detail_Line registered{
        text.register_Time, whose == found ? shown_moment(joined) : shown_date(joined.year, joined.month, joined.day)};
    if (whose == own) return {email, registered};

    // A player who asks to be a friend shows his address as friends see it.
    const bool offered = whose == requester && user.privacy.email == Profile::friend_;
    return {offered ? email : Guarded(user.privacy.email, email),
            Guarded(user.privacy.last_Online, {text.last_Online, shown_moment(seen)}),
            Guarded(user.privacy.register_Time, registered)};
}

Detail_Line Detail_View::Introduction() const {
    // Privacy is not asked here. Another player's empty introduction stays an empty paragraph,
    // while the owner gets a standing text and a pen.
    if (whose != own) return {text._introduce.title, user.intro, Detail_Line::paragraph};
    if (user.intro.empty())
        return {text._introduce.title, wording(text._introduce.content), Detail_Line::missing,
                Own_Profile::Edit__Introduce};
    return {text._introduce.title, user.intro, Detail_Line::paragraph, Own_Profile::Edit__Introduce};
}

// ---- how it looks

Obj Pen(Obj Parent, Vec2 At, int Width) {
    const Obj button = object(Parent, {.x = sided(At.x), .y = At.y});
    // The area to touch is 24 high around a picture of 18. Lines lie 25 apart, so the areas of
    // neighbouring pens don't meet.
    collider(button, {Width + 5.f, line_Height});
    sprite(button, look::sized("UI_Fill", Width, 18), {.depth = 4, .color = _Palette._orange.b._1});
    sprite(button, look::sized("UI_Rim", Width, 18), {.depth = 5, .color = _Palette._brown.b._3});
    sprite(button, "UI_Menu_Profile_Pen", {.y = 0.5f, .scale = {sided(1), 1}, .depth = 6});
    return button;
}

Label Foreign(Obj Parent, Type type) {
    type.font = Font::dynamic;
    type.depth = 5;
    type.color = look::ink;
    const Label made = label(Parent, "", type);
    Language_Layout::Language_Font_(made, Language_Layout::current());
    return made;
}

// In its own direction, and in smaller letters until all of it has room.
void Paragraph(Obj Strip, std::string_view Typed, float Top) {
    const bool leftwards = Term__Leftwards(Typed);
    const Label words = Foreign(Strip, {.x = leftwards ? -line_Start : line_Start,
                                        .y = Top,
                                        .size = 8,
                                        .pivot = leftwards ? Pivot::top_right : Pivot::top_left,
                                        .align = leftwards ? Align::right : Align::left,
                                        .wrap = line_Room});
    words.text(plain(Typed));
    // The text may reach down to -37 + 7 = -30. With a pen Top is 25 - 10 = 15 and allows a height
    // of 45; without one it is 22 and allows 52. Sizes fall from 8 in steps of a half to 3, and
    // there the loop ends even if the text is still too tall.
    for (float size = 7.5f; size >= 3 && words.extent().y > Top + page_Height / 2.f - 7; size -= 0.5f) words.size(size);
}

void Detail_View::Card__Build() {
    prune(card);
    sprite(card, look::sized("UI_Fill", 46, page_Height), {.depth = 3, .color = look::strip});
    const float y = whose == own ? 12 : 8;
    auto& portrait = Portrait_View::Build(card, {.y = y, .scale = {2, 2}}, 4);
    if (Signed_Out()) portrait.Unknown();
    else portrait.Portrait__Refresh(user.portrait);

    if (whose == own) {
        portrait_Pen = Pen(card, {0, -21}, 38);
        return;
    }
    Typed__Show(Foreign(card, {.y = -20, .size = 6, .width = 40}), Name(), 50, Shown_Part::head);
    if (whose == friend_ && user.reject) mute_mark(card, {15, y - 15}, 4);
}

void Detail_View::Line__Build(const Detail_Line& line, float Y) {
    const bool whole_Page = pager.current == 3;
    const int height = whole_Page ? page_Height : line_Height;
    // This is 0 for an ordinary line and (74 - 24) / 2 = 25 for a whole page, where it lifts title
    // and pen towards the top.
    const float head = (height - line_Height) / 2.f;  // the middle of its first line
    const Obj strip =
        sprite(lines, look::sized("UI_Fill", line_Width, height), {.y = Y, .depth = 3, .color = look::strip}).obj;
    // A pen costs 18 units: the text then ends at -54 + 90 = 36, just before the pen's picture,
    // which begins at 47 - 9.5 = 37.5.
    const float room = line.edit ? line_Room - 18 : line_Room;
    if (line.edit) {
        pens.push_back(Pen(strip, {line_Width / 2.f - 13, head + 0.5f}, 19));
        edits.push_back(line.edit);
    }

    const float page_Title = line.edit ? 1 : 4;
    const Label title = label(strip, "",
                              {.y = head + (whole_Page ? page_Title : 6.5f),
                               .size = whole_Page ? 7 : look::small,
                               .depth = 5,
                               .color = _Palette._brown.b._3,
                               .width = room});
    Language_Set(title, wording(line.title));
    Label_Language_Pivot(title, -1, line_Start);
    if (line.kind == Detail_Line::paragraph) return Paragraph(strip, line.content, head - (line.edit ? 10 : 3));

    const float y = whole_Page ? head - 17 : -2.5f;
    Label content;
    if (line.kind == Detail_Line::typed) {
        content = Foreign(strip, {.y = y, .size = 8, .width = room});
        Typed__Show(content, line.content, room * 1.8f, Shown_Part::head);
    } else {
        const Color color = line.kind == Detail_Line::missing ? _Palette._brown.a._2_5 : look::ink;
        // On a whole page this text lies at 25 - 17 = 8, below the pen, so it can have the full
        // width again.
        content = label(strip, "", {.y = y, .depth = 5, .color = color, .width = whole_Page ? line_Room : room});
        Language_Set(content, line.content);
    }
    Label_Language_Pivot(content, -1, line_Start);
    // The icon stands 7 beyond the text: an extent of 30 ends at -24 and puts it at -17. Text
    // wider than its room is counted as the room, so the icon can't drift away with it.
    const float end = line_Start + std::min(content.extent().x, room);
    Gender__Icon(sprite(strip, "", {.x = sided(end + 7), .y = y + 0.5f, .depth = 5}), line.gender);
}

void Detail_View::Lines__Build() {
    prune(lines);
    // Both lists are emptied together and refilled by Line__Build; otherwise a pen's index would
    // lead to another line's function.
    pens.clear();
    edits.clear();
    const auto shown = pager.current == 1 ? Who() : pager.current == 2 ? Account() : std::vector{Introduction()};
    constexpr float pitch = line_Height + 1;
    // The lines are centred on 0: three lie at 25, 0 and -25, a single one at 0. The size is
    // unsigned, so the list must not be empty, and the three functions above return at least one
    // line.
    for (float y = pitch * (shown.size() - 1) / 2; const Detail_Line& line : shown) {
        Line__Build(line, y);
        y -= pitch;
    }
    live<Frame>->Page__Check(pager.current, pager.Max(), arrows);
}

// ---- what it does

void Detail_View::Input__Page(int Arrow) {
    pager.Input(Arrow);
    Lines__Build();
}

// A friend may be renamed, and a newer profile may arrive.
void Detail_View::_Update() {
    // The counter is taken over even if the cache doesn't know this friend, so there is one lookup
    // for a change and the page stays as it was. For anyone but a friend the exchange isn't
    // reached.
    if (whose != friend_ || std::exchange(changes_Seen, Account_Cache::changes) == Account_Cache::changes) return;
    if (const auto known = Account_Cache::User__Get(user.uid)) User_Detail::Show(*known);
}

// The page of a stranger, a guest or a blocked player stays open when the touch is beside it.
void Outside() {
    const auto whose = live<Detail_View>->whose;
    if (whose == own || whose == requester || whose == friend_) UI__Menu::Close();
}

// It has no state of its own; Open lends it to the state that the caller names.
const Screen screen = menu_screen({
    .state = -1,
    .update = [] { live<Detail_View>->_Update(); },
    .taps = {{&Detail_View::pens, [](Detail_View& view, int Pen) { view.edits[Pen](); }},
             {&Detail_View::portrait_Pen, Own_Profile::Edit__Portrait},
             {&Detail_View::arrows, &Detail_View::Input__Page}},
    .outside = Outside,
    .back = [] { live<Detail_View>->back(); },
});

}  // namespace

void User_Detail::Open(int S, Whose whose, const User& user, Way_Back back, int Page) {
    auto& view = page<Detail_View>(UI__Menu::Open(S, {.title = wording(titles[whose]), .back = true}), {.y = -7.5f});
    screen_lend(S, screen, view.obj);
    view.whose = whose;
    view.user = user;
    view.back = std::move(back);
    // A guest who is not signed in has two pages, so the introduction can't be reached, and his
    // second page holds the status line alone.
    view.pager = {.count = view.Signed_Out() ? 2 : 3, .current = Page};
    view.card = object(view.obj, {.x = sided(-60)});
    view.lines = object(view.obj, {.x = sided(23)});
    Obj signs[2];
    Frame::Page__Buttons(view.obj, view.arrows, signs);
    Frame::Layout_Page_Button(view.arrows, signs, 90);
    for (const Obj arrow : view.arrows) Collider{arrow}.size({16, 60});
    Show(user);
}

int User_Detail::Page() { return live<Detail_View> ? live<Detail_View>->pager.current : 1; }

// Does nothing while no profile is open. The pager is left as it is, so someone reading page 2
// stays there when a newer profile arrives.
void User_Detail::Show(const User& user) {
    if (!live<Detail_View>) return;
    Detail_View& view = *live<Detail_View>;
    view.user = user;
    view.Card__Build();
    view.Lines__Build();
}

void Gender__Icon(Sprite mark, int Gender) {
    const bool male = Gender == _User.gender._id.male;
    mark.obj.active(male || Gender == _User.gender._id.female);
    mark.name(male ? "UI_Menu_Account_Gender_Male" : "UI_Menu_Account_Gender_Female");
    mark.obj.scale({0.5f, 0.5f});
    mark.color(male ? _Palette._blue.a._1 : _Palette._pink.a._1);
}

std::string shown_date(int Year, int Month, int Day) {
    // One part other than zero is enough to count as a date; 0, 0, 0 gives the question marks.
    return Year || Month || Day ? _Localization::Datetime__Year(Year, Month, Day) : "???";
}
