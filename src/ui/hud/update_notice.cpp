/*
 * Decides once in a run whether to thank the player for an update or to ask the server for a newer
 * version. The request runs as a curl child process owned by a Download page, and that page's
 * existence is the sign that an answer is awaited. _Update polls it, compares the versions and
 * destroys the page, whatever the outcome. The question's answers then open the download link or
 * save that no more notices are wanted.
 */
#include "ui/hud/update_notice.h"

#include "core/main.h"
#include "core/manager.h"
#include "core/path.h"
#include "core/state_ids.h"
#include "core/version.h"
#include "engine/child.h"
#include "engine/outside.h"
#include "net/multiplayer.h"
#include "ui/candy/currency.h"
#include "ui/hud/video.h"
#include "ui/kit/dialog.h"
#include "ui/kit/link.h"
#include "ui/kit/menu.h"
#include "ui/kit/message.h"
#include "ui/kit/wording.h"

namespace {

constexpr std::size_t longest = 64;
constexpr int box = UI__Message__Prefab::_common.button._id.no;

struct Download {
    Obj obj;
    std::optional<Child> fetcher;
    std::string text;
};

bool is_Ticked = false;  // the player wants to hear no more of it

// An empty list stands for unreadable text and is less than any other, so such an answer never
// counts as newer. Pieces compare as numbers: "1.10" gives {1, 10} and beats "1.9". With an equal
// start the longer list wins, so "1.2.0" beats "1.2".
std::vector<int> numbers(std::string_view version) {
    if (version.size() > longest || version.find_first_not_of("0123456789. \t\r\n") != version.npos) return {};
    std::vector<int> found;
    for (const std::string_view piece : split(version, "."))
        if (!parse(piece, found.emplace_back())) return {};
    return found;
}

void Updated() {
    if (!Currency::Change(Global.candy.gift.update, Global.version, std::string(_version.binary))) return;
    // A new version turns the notices on again, even for a player who had switched them off.
    Global::Save(Global.setting.update.show_Message, true);
    constexpr auto& text = text_Row.update.updated;
    std::string content = wording(text.content);
    Strings::String_Replace(content, "[Number]", std::to_string(Global.candy.gift.update));
    UI__Message::OK(_State._update.updated, wording(text.title), content);
}

void Check_Version() {
    if (_Path.url.server.version.empty() || confined()) return;
    const std::string address = _Path.url.server.version + "Version_Android.txt";
    // With --fail an HTTP error ends curl unsuccessfully instead of passing off an error page as
    // the answer, and --max-time ends a stalled request after 30 seconds.
    page<Download>(mag->prefab)
        .fetcher.emplace(std::vector<std::string>{"curl", "--disable", "--silent", "--fail", "--location",
                                                  "--proto-redir", "=https", "--max-time", "30", "--url", address});
}

void Update_Confirm() {
    constexpr auto& text = text_Row.update.new_Version;
    UI__Message::Confirm(_State._update.new_Version, wording(text.title), wording(text.content));
    live<UI__Message__Prefab>->Check_Box(box, is_Ticked, false);
    live<UI__Message__Prefab>->Check_Box__Text(box, wording(text.check_Box));
}

void Yes() {
    UI__Gameplay__Video::Check__Record__Close();
    UI__Menu::Close();
    Link::Open(_Path.url.download);
}

void No() {
    if (is_Ticked) Global::Save(Global.setting.update.show_Message, false);
    UI__Menu::Close();
}

void Tick() { UI__Message::Check_Box__Toggle(box, is_Ticked); }

}  // namespace

bool UI__Gameplay__Update::Term__Newer(std::string_view Remote, std::string_view Local) {
    return numbers(Remote) > numbers(Local);
}

void UI__Gameplay__Update::Check__Update() {
    if (Global.is_Checked_Update || !mag->multi->Term__Status__Single() || mag->Term__Tutorial()) return;
    // Set after the conditions above, so a call during multiplayer or the tutorial does not use up
    // the run's one check.
    Global.is_Checked_Update = true;
    if (Global.version != _version.binary) Updated();
    else if (Global.setting.update.show_Message) Check_Version();
}

void UI__Gameplay__Update::_Update() {
    if (!live<Download>) return;
    auto& [obj, fetcher, text] = *live<Download>;
    // Asked before reading, so that when the child has ended, the read below still collects its
    // last output.
    const std::optional<bool> success = fetcher->ended();
    text += fetcher->read();
    // An answer that grows too long is dropped without waiting for its end: success is still empty
    // then, so no question is shown.
    if (!success && text.size() <= longest) return;
    if (success == true && Main.state == _State.gameplay.active && Term__Newer(text, _version.binary)) Update_Confirm();
    obj.destroy();
}

const Listed_Screen updated_message = message_screen(_State._update.updated, UI__Menu::Close, closes);

// Neither the back key nor a touch beside it switches the notice off.
const Listed_Screen new_version_question = [] {
    Screen made =
        question_screen(_State._update.new_Version, {.yes = Yes, .back = No, .outside = closes, .check_Box = Tick});
    made.back = UI__Menu::Close;
    return made;
}();
