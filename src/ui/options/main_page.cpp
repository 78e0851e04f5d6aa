/*
 * Defines the main page of the options, the page of further entries behind it, and what their rows
 * do. The rows depend on the state of the game: some are left out, some carry a badge, and a
 * tutorial takes the taps from nearly all of them. Rating, tutorial, quitting and homepage each
 * fill an Errand, which asks the player before it acts.
 */
#include "core/manager.h"
#include "core/path.h"
#include "progress/explore_manager.h"
#include "progress/task.h"
#include "progress/tutorial.h"
#include "ui/kit/badge.h"
#include "ui/options/errand.h"
#include "ui/options/options.h"
#include "ui/options/pages.h"
#include "ui/shop/shop.h"
#include "ui/worlds/world_menu.h"

namespace options {
namespace {

constexpr auto& state = _State.option;
constexpr auto& text = text_Row.menu;
constexpr auto& lesson = tutorial_Id.save;

// Only who has seen a little of the game is asked for an opinion.
bool Term__Rate_It() {
    const auto& done = Global.task.completed;
    if (_Path.url.download.empty()) return false;
    return mag->explore->Term__Completed(last_of(_Explore._id.startup)) || Global.candy.not_Enoughed ||
           done[_Task._id.add_Friend] || done[_Task._id.multiplayer];
}

// During the tutorial this tap is also a step of it, so the menu opens only if Try_Pass agrees.
void World() {
    if (Tutorial::Try_Pass(lesson.tap_World.stay)) UI__Menu__World::_Start();
}

void Rate_It() {
    // Saved before the question is answered, so even a No removes the badge for good, though the
    // row remains.
    Global::Save(Global.rated, true);
    constexpr auto& words = text._rate_It.confirm;
    // No fade is set, so the scene stays null and Yes opens the address.
    Errand{state.rate_It_Confirm, words.title, words.content, _Path.url.download}.Ask();
}

void Tutorial() {
    constexpr auto& words = text._tutorial.confirm;
    Errand errand{state.tutorial.confirm, words.title, words.content};
    // The tutorial flag ends up in Global.tutorial.is_Review just before the scene loads.
    errand.fade = {.state = state.tutorial.fade,
                   .text = words.progress,
                   .scene = Global._application_Level.main,
                   .tutorial = true};
    errand.Ask();
}

void Quit() {
    constexpr auto& words = text._quit.confirm;
    Errand errand{state.quit.confirm, words.title, words.content};
    // With no tutorial flag given it is false, so quitting clears is_Review.
    errand.fade = {.state = state.quit.fade, .text = words.progress, .scene = Global._application_Level.title};
    errand.Ask();
}

// Takes the row by value, so that a fresh button can be given its badge inside the list of rows.
Row badged(Row row, int Badge_) {
    row.badge = Badge_;
    return row;
}

std::vector<Row> main_rows() {
    std::vector<Row> rows{
        button("World", text.world, World),
        button("Shop", text.shop, UI__Menu__Option__Shop::_Start),
        button("Pimo_Head", text.profile, [] { UI__Menu__Option::Profile__Start(UI__Menu__Option::Back); }),
        badged(button("Task", text.task, Task__Start), _Task::Waiting()),
        button("Textman", text.tutorial, Tutorial),  // here a second click hits "No", and costs no world
        button("Gear", text.setting, enter<settings>),
    };
    if (Term__Rate_It()) rows.push_back(badged(button("Star", text.rate_It, Rate_It), Global.rated ? 0 : Badge::mark));
    rows.push_back(button("Other", text.other, enter<more>));
    rows.push_back(button("Door", text.quit, Quit));
    // Must follow the last push_back, or rows added later would keep their taps. The rows stay
    // visible and only World can be tapped.
    if (mag->Term__Tutorial())  // which is about the first alone
        for (Row& row : rows | std::views::drop(1)) row.tap = nullptr;
    return rows;
}

const List_Page main_page{{
    .state = state.main,
    .title = text.title,
    .rows = main_rows,
    .shape = List_Page::six,
    .leave = Try_Pass_Tutorial<lesson.back_Game.stay_3>,
    .free = no_tutorial,
}};

void Homepage() {
    constexpr auto& words = text._homepage.confirm;
    Errand{state.other.homepage_Confirm, words.title, words.content, _Path.Homepage(Global.setting.language)}.Ask();
}

// A copy that lacks an address has no button for it.
std::vector<Row> more_rows() {
    constexpr auto& words = text._other;
    const auto& url = _Path.url;
    // The joined text is empty only if all three addresses are, so a single one is enough for the
    // contact row.
    const bool reachable = !(url.contact.community + url.contact.news + url.contact.mail).empty();
    std::vector<Row> rows;
    if (!url.download.empty()) rows.push_back(button("Qr_Code", words.download, Download__Start));
    rows.push_back(button("Message", words.message, Letter__Start));
    if (reachable) rows.push_back(button("Mail", words.contact, Contact__Start));
    rows.push_back(button("Info", words.about, About__Start));
    if (!url.site.empty()) rows.push_back(button("Home", words.homepage, Homepage));
    return rows;
}

}  // namespace

const List_Page more{{state.other.main, text._other.title, more_rows, List_Page::six, back_to<main_page>}};

}  // namespace options

void UI__Menu__Option::_Start() { options::main_page.Open(); }
// Also handed to the profile page above as its way back, which returns to the main page instead of
// opening it anew.
void UI__Menu__Option::Back() { options::main_page.Return(); }
