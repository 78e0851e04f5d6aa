// The settings' first page, and its small branches: language, sound, multiplayer and the rest.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "net/guest_manager.h"
#include "ui/kit/list_view.h"
#include "ui/kit/menu.h"
#include "ui/kit/pager.h"
#include "ui/manager.h"
#include "ui/options/language_page.h"
#include "ui/options/options.h"
#include "ui/options/pages.h"
#include "ui/options/privacy.h"

namespace options {
namespace {

constexpr auto& state = _State.option.setting;
constexpr auto& text = text_Row.menu._setting;
auto& setting = Global.setting;

// ---- language

UI__Menu__Language languages;

// The same object serves every visit, so it is given the newly opened page before Setup runs on
// it.
void Language__Start() {
    languages.Instantiate(UI__Menu::Open(state.language, {.title = wording(text._language.title), .back = true}));
    languages.Setup();
}

void Language__Page(int Arrow) {
    // The touched arrow comes as an index, which page_Step turns into the step the page expects.
    languages.Input__Page(page_Step(Arrow));
    mag->sound->Tap();
}

void Language__Choose(int Slot) {
    mag->sound->Tap();
    // If the slot isn't accepted, only the tap is heard and the language stays.
    if (!languages.Try_Input__Button(Slot)) return;
    UI__Language::Setup();
    // The title was worded when the page opened, so it is fetched again once Setup has run for the
    // new choice.
    languages._text.title = wording(text._language.title);
    languages.Input__Button_();
}

// ---- sound

// The title shows them, too, so they ask nothing of the main scene.
std::vector<Row> sound_rows() {
    // The sliders write straight into these fields. Only the one for sounds has something to do
    // afterwards: it plays one, so that the new volume can be judged.
    auto& volume = setting.sound.volume;
    return {
        slider("Music", text._sound.music, volume.music),
        slider("Sound", text._sound.sound, volume.sound, [] { live<List_View>->sound(); }),  // as loud as it is now
        slider("Background", text._sound.noise, volume.noise),
    };
}

// ---- multiplayer

extern const List_Page multiplayer;

// Each toggle stores its own field. Only the one for guests' names changes something already on
// show, so it alone brings a refresh.
std::vector<Row> general_rows() {
    constexpr auto& words = text._multiplayer._general;
    auto& own = setting.multiplayer;
    return {
        toggle("Player_Name", words.guest_Name, own.guest_Name, [] { mag->guest->Name_Refresh(); }),
        toggle("Message", words.chat_Pop, own.chat_Pop),
        toggle("Microphone", words.voice_Auto_Play, own.voice_Auto_Play),
    };
}
// This page and multiplayer refer to each other: the rows there enter it, and its way back leads
// there. That is why multiplayer is declared before it is defined.
const List_Page general{{state.multiplayer.general, text._multiplayer._general.title, general_rows, List_Page::three,
                         back_to<multiplayer>}};

// Asks for the short list, gender and birthday. It gets this branch's own two states, and leads
// back to the multiplayer page.
void Privacy__Start() {
    Privacy::Open({
        .list = state.multiplayer.privacy.list,
        .set = state.multiplayer.privacy.set,
        .of = Privacy::player,
        .parent = back_to<multiplayer>,
    });
}

std::vector<Row> multiplayer_rows() {
    return {
        button("Multiplayer_Beside", text._multiplayer.general, enter<general>),
        button("Security", text._multiplayer.privacy, Privacy__Start),
    };
}
const List_Page multiplayer{
    {state.multiplayer.main, text._multiplayer.title, multiplayer_rows, List_Page::three, back_to<settings>}};

// ---- the rest

extern const List_Page other;

std::vector<Row> update_rows() {
    return {toggle("Light_Bulb", text._other._update.show_Message, setting.update.show_Message)};
}
const List_Page update{{state.other.update, text._other._update.title, update_rows, List_Page::three, back_to<other>}};

std::vector<Row> advertise_rows() {
    return {toggle("Candy", text._other._advertise.ad_Pop, setting.advertise.is_Ad_Pop)};
}
const List_Page advertise{
    {state.other.advertise, text._other._advertise.title, advertise_rows, List_Page::three, back_to<other>}};

std::vector<Row> other_rows() {
    std::vector<Row> rows{button("Data_Down", text._other.update, enter<update>)};
    // While this flag is off, the list has only the update row, and no row leads to the advertise
    // page.
    if (Global.candy.not_Enoughed) rows.push_back(button("Candy", text._other.advertise, enter<advertise>));
    return rows;
}
const List_Page other{{state.other.main, text._other.title, other_rows, List_Page::three, back_to<settings>}};

// Language is the one branch here that isn't a List_Page, so its row calls a start function where
// the others use enter.
std::vector<Row> settings_rows() {
    return {
        button("Text_English", text.language, Language__Start),
        button("Sound", text.sound, enter<sound>),
        button("Game", text.game, enter<game_settings>),
        button("Network", text.multiplayer, enter<multiplayer>),
        button("Other", text.other, enter<other>),
    };
}

}  // namespace

// This page and settings stand outside the unnamed namespace because pages.h declares them for
// other files; the pages above are reached only from here. back_to takes a page as a template
// argument, so it needs only the declaration, and the order in which the pages are constructed
// doesn't matter to it.
const List_Page sound{{state.sound, text._sound.title, sound_rows, List_Page::three, back_to<settings>}};
const List_Page settings{{state.main, text.title, settings_rows, List_Page::three, UI__Menu__Option::Back}};

}  // namespace options

using Languages = UI__Menu__Option__Setting__Language__Object;

// The language page is no List_Page, so its screen is written out here. Each handler gets the
// index of the touched object in the array named beside it: an arrow or a slot.
const Listed_Screen language_page = menu_screen({
    .state = _State.option.setting.language,
    .taps = {{&Languages::page__Button__Roots, options::Language__Page},
             {&Languages::button__Roots, options::Language__Choose}},
    .outside = closes,
    .back = options::back_to<options::settings>,
});
