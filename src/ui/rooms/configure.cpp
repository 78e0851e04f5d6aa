// The name, the lock and the switches of a room.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/palette.h"
#include "net/room/members.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/note.h"
#include "ui/kit/side.h"
#include "ui/kit/text_entry.h"
#include "ui/options/pages.h"
#include "ui/rooms/lines.h"
#include "ui/rooms/menus.h"
#include "ui/rooms/pages.h"

using namespace rooms;

namespace {

constexpr auto& state = lobby_State.create;
constexpr auto& text = lobby_Text._world._create;
auto& wanted = Global.multiplayer.world.create.room;

// Name and lock are each a page of one line with one button.
struct One_Line {
    Obj obj, button;
    Label words;
    Sprite lock;
};

Room_Line Open(int S, int Title, int Caption) {
    auto& view = page<One_Line>(UI__Menu::Open(S, {.title = wording(Title), .back = true}));
    live<UI__Menu__Common__Object>->Bottom(0, wording(text_Row.message.ok));
    live<UI__Menu__Common__Object>->Bottom__Button(true);
    return Room_Line::Build(view.obj, 2, 26, Caption);
}

Screen one_line_screen(int S, void (*button)()) {
    return menu_screen({
        .state = S,
        .taps = {{&One_Line::button, button}, {&UI__Menu__Common__Object::button__Bottom__Root, Create::_Start}},
        .outside = stays,
        .back = Create::_Start,
    });
}

void Room_Name__Input__Column() {
    mag->sound->Tap();
    Text_Entry::Open(state.room_Name.keyboard, {.title = wording(text.room_Name.title),
                                                .text = wanted.name,
                                                .limit = name_Length,
                                                .done = [](const std::string& Typed) {
                                                    Configure::Room_Name__Set(Typed);
                                                    Create::_Start();
                                                }});
}

void Type__Refresh__Content() {
    if (!live<One_Line>) return;
    Language_Layout::Language_Set(live<One_Line>->words, room_type_line(wanted.password));
    live<One_Line>->lock.name(wanted.password.empty() ? "UI_Network_Multiplay_World_Create_Button_Lock"
                                                      : "UI_Network_Multiplay_World_Create_Button_Unlock");
}

void Type__Input__Button_Lock() {
    if (wanted.password.empty()) return Configure::Password__Ask();
    mag->sound->Tap();
    Configure::Password__Set("");
}

constexpr auto& switches = text_Row.network.common.multiplayer.setting;
std::vector<Row> setting_rows() {
    auto& setting = Global.multiplayer.setting;
    return {options::toggle("Tile_Edit", switches.allow_Build, setting.allow__Build, Room_Members::Building__Tell),
            options::toggle("Explode", switches.allow_Explosives, setting.allow__Explosives)};
}
const List_Page before{{state.setting, switches.title, setting_rows, List_Page::three, Create::_Start}};
const List_Page inside{{room_State.server.setting, switches.title, setting_rows, List_Page::three,
                        [] { UI__Menu__Network::Room__Start(2); }}};

}  // namespace

void Configure::Room_Name() {
    const Room_Line line = Open(state.room_Name.main, text.room_Name.title, text.room_Name.room_Name);
    auto& view = *live<One_Line>;
    view.button = object(line.obj, {.x = sided(21), .y = 0.5f});
    collider(view.button, {130, 26});
    sprite(view.button, "UI_Fill_128x19", {.depth = 4});
    sprite(view.button, "UI_Rim_128x19", {.depth = 5, .color = _Palette._brown.b._3});
    sprite(view.button, "UI_Menu_Profile_Pen", {.x = sided(55), .y = 0.5f, .scale = {sided(1), 1}, .depth = 6});
    line.Name(shown_title(wanted.name), 106);
    Room_Name__Input__Column();
}

void Configure::Room_Name__Set(std::string_view Typed) {
    const std::string name(cut16(Typed, name_Length));
    if (name.empty()) return;
    if (UI__Note::Term__Sensitive_Word(name, {.name = true})) return UI__Note::Sensitive_Word();
    UI__Note::Check__Saved(Global::Save(wanted.name, name));
}

void Configure::Type() {
    if (wanted.password.empty()) Password__Set("");  // what the page shows is what holds
    const Room_Line line = Open(state.type.main, text._type.title, text._type.type);
    auto& view = *live<One_Line>;
    view.words = line.Words("", 112, -51);
    view.lock = sprite(line.obj, "", {.x = sided(75), .y = 0.5f, .depth = 5});
    view.button = view.lock.obj;
    collider(view.button, {28, 26});
    Type__Refresh__Content();
}

void Configure::Password__Ask(void (*Then)()) {
    mag->sound->Tap();
    Text_Entry::Open(state.type.keyboard, {.title = wording(text._type.ask),
                                           .limit = password_Length,
                                           .kind = Text_Entry::digits,
                                           .done = [=](const std::string& Typed) {
                                               if (Typed.empty()) return;
                                               Password__Set(Typed);
                                               Then();
                                           }});
}

void Configure::Password__Set(std::string_view Typed) {
    Global::Save(wanted.password, std::string(cut16(Typed, password_Length)));
    UI__Note::Check__Saved(Global::Save(wanted.type, Typed.empty() ? wanted._type._public : wanted._type._private));
    Type__Refresh__Content();
}

void Setting::From__Create() { before.Open(); }
void Setting::From__Room() { inside.Open(); }

const Listed_Screen room_Name_Page = one_line_screen(state.room_Name.main, Room_Name__Input__Column);
const Listed_Screen room_Type_Page = one_line_screen(state.type.main, Type__Input__Button_Lock);
