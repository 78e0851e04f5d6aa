#include "ui/account/card.h"
#include "core/palette.h"
#include "core/screen.h"
#include "ui/account/portrait.h"
#include "ui/kit/look.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/pager.h"
#include "ui/kit/side.h"
#include "ui/kit/typed.h"
#include "ui/kit/wording.h"

namespace {

constexpr auto& text = text_Row.network.account;
constexpr int portrait_Depth = 4, note_Height = 33;
constexpr float start = 6 - User_Card::column / 2.f, room = User_Card::column - 12;

// A player who asks to be a friend shows his address as friends see it.
std::string shown_email(const User& user, const User_Card::Head& head) {
    const bool offered = head.whose == User_Detail::requester && user.privacy.email == Profile::friend_;
    const bool visible = offered || user.Term__Privacy__Visible(user.privacy.email);
    return visible && !user.email.empty() ? user.email : wording(text.user_Detail.hide);
}

}  // namespace

Label typed_words(Obj Parent, float X, Type type) {
    type.depth = 6;
    const Label made = label(Parent, "", type);
    Language_Layout::Language_Set(made, "", Constants::dynamic);
    Language_Layout::Label_Language_Pivot(made, -1, X);
    return made;
}

Obj User_Card::Strip(int Height, Color color) {
    const Look place{.x = sided(column_X), .y = next - Height / 2.f, .depth = 3, .color = color};
    next -= Height + 1;
    return sprite(shown, look::sized("UI_Fill", column, Height), place).obj;
}

void User_Card::Show(const User& user, const Head& head) {
    const Look place{.x = sided(-60), .y = head.from - head.height / 2.f, .depth = 3, .color = look::strip};
    const Obj side = sprite(shown, look::sized("UI_Fill", 46, head.height), place).obj;
    collider(side, {44, head.height - 2.f});
    Touch(side, head.detail);
    Portrait_View::Build(side, {.y = 0.5f, .scale = {2, 2}}, portrait_Depth).Portrait__Refresh(user.portrait);
    if (head.whose == User_Detail::friend_ && user.reject) mute_mark(side, {15, -15}, portrait_Depth);

    next = head.from;
    const Obj strip = Strip(23, look::strip);
    const bool known = head.whose == User_Detail::friend_ || head.whose == User_Detail::blocked;
    constexpr float name_Room = room - 10;
    const Label name = typed_words(strip, start, {.y = 5, .size = 8, .color = look::ink, .width = name_Room});
    Typed__Show(name, known ? user.custom_Name : user.user_Name, name_Room * 1.5f, Shown_Part::head);
    if (user.Term__Privacy__Visible(user.privacy.gender)) {
        const float end = start + std::min(name.extent().x, name_Room);
        Gender__Icon(sprite(strip, "", {.x = sided(end + 6.5f), .y = 5, .depth = 5}), user.gender);
    }
    const Label email =
        typed_words(strip, start, {.y = -4.5f, .size = 6, .color = _Palette._brown.b._3, .width = room});
    const std::string caption = wording(text.common.email__Colon) + " ";
    Typed__Show(email, shown_email(user, head), room * 1.3f, Shown_Part::head, caption);
}

void User_Card::Add(const Button& button, Vec2 At, int Width, int Height) {
    const Menu_Button made = Menu_Button::Build(
        shown,
        {.at = At, .width = Width, .height = Height, .icon = button.icon, .text = button.text, .tone = button.tone});
    made.Dim(button.dim);
    if (!button.dim) Touch(made.obj, button.tap);
}

void User_Card::Beside(const Button& button, int Height) {
    Add(button, {column_X, next - Height / 2.f}, column - 2, Height);
    next -= Height + 1;
}

void User_Card::Below(std::initializer_list<Button> buttons) {
    const int pitch = width / buttons.size();
    for (float x = (pitch - width) / 2.f; const Button& button : buttons) {
        Add(button, {x, -29}, pitch - 2, 19);
        x += pitch;
    }
}

// In its own direction, and in smaller letters until all of it has room.
void User_Card::Says(std::string_view Typed, Action edit) {
    const Obj strip = Strip(note_Height, edit ? Color{} : look::cream);
    sprite(strip, look::sized("UI_Rim", column - 2, note_Height),
           {.depth = 4, .color = edit ? _Palette._brown.b._3 : _Palette._brown.b._1});
    const float wrap = edit ? room - 13 : room;
    const Label words = typed_words(strip, 0, {.y = 0.5f, .color = look::ink, .wrap = wrap});
    words.pivot(Pivot::center);
    words.obj.at({sided((wrap - room) / 2), 0.5f});
    words.text(plain(Typed));
    for (float size = 6.5f; size >= 4 && words.extent().y > note_Height - 4; size -= 0.5f) words.size(size);
    if (!edit) return;
    sprite(strip, "UI_Menu_Profile_Pen",
           {.x = sided(column / 2.f - 11), .y = 0.5f, .scale = {sided(1), 1}, .depth = 6});
    collider(strip, {column, note_Height});
    Touch(strip, std::move(edit));
}

void User_Card::Tells(int Text) {
    const Obj strip = Strip(note_Height, _Palette._green.a._0_5);
    sprite(strip, "UI_Message_Yes", {.x = sided(start + 6), .y = 0.5f, .depth = 5});
    menu_words(strip, wording(Text), {8, 0.5f}, room - 16).color(_Palette._green.b._4_5);
}

void User_Card::Pages(int Page, int Page_Max, std::function<void(int Step)> turn) {
    using Frame = UI__Menu__Common__Object;
    Obj arrows[2], signs[2];
    Frame::Page__Buttons(shown, arrows, signs);
    Frame::Layout_Page_Button(arrows, signs, 90);
    live<Frame>->Page__Check(Page, Page_Max, arrows);
    for (const int arrow : {Constants::page_Prev, Constants::page_Next}) {
        Collider{arrows[arrow]}.size({14, 60});
        Touch(arrows[arrow], [=] { turn(page_Step(arrow)); });
    }
}
