// print misfits: the labels on the screen that a player could not read well. Their number, then a line for each.
// After `proofread`, none may be there whenever the script taps or holds a key.
#include "core/base_language.h"
#include "drive/own_commands.h"
#include "engine/describe.h"
#include "engine/engine.h"
#include "engine/table.h"
#include "text/language.h"

namespace {

constexpr float smallest = 3.6f;  // half the usual letters
constexpr float leeway = 1;       // pictures have air around them

// Nothing here turns it off again, and `restart` does not hand it to the new process.
bool proofreading;

using Areas = std::span<const Shown_Area>;

Vec2 middle(const Shown_Area& area) { return (area.low + area.high) * 0.5f; }
// Edges count as inside, and `more` widens the area on all four sides.
bool holds(const Shown_Area& area, Vec2 point, float more = 0) {
    return point.x >= area.low.x - more && point.x <= area.high.x + more && point.y >= area.low.y - more &&
           point.y <= area.high.y + more;
}
// The two corners are enough, since the areas are upright rectangles.
bool holds(const Shown_Area& outer, const Shown_Area& inner) {
    return holds(outer, inner.low, leeway) && holds(outer, inner.high, leeway);
}
// They must overlap by more than the leeway both across and up. Areas from 0 to 10 and from 9 to
// 20 share just 1 and do not meet; from 8.5 they would share 1.5.
bool meet(const Shown_Area& a, const Shown_Area& b) {
    return std::min(a.high.x, b.high.x) - std::max(a.low.x, b.low.x) > leeway &&
           std::min(a.high.y, b.high.y) - std::max(a.low.y, b.low.y) > leeway;
}

// A page, a dialog, a veil or a note's bar.
bool is_sheet(const Shown_Area& area) {
    return area.name.starts_with("UI_Panel") || (area.name == "UI_White" && area.high.x - area.low.x >= units().width);
}
bool is_board(const Shown_Area& area) {
    return is_sheet(area) || area.name.starts_with("UI_Fill") || area.name.starts_with("UI_Board") ||
           area.name.starts_with("UI_Slot");
}

// Nothing, if it is well or lies behind a page or a dialog.
std::string fault_of(Areas all, std::size_t place) {
    const Shown_Area& words = all[place];
    const auto covers = [&](const Shown_Area& other) { return is_sheet(other) && meet(other, words); };
    if (std::ranges::any_of(all.subspan(place), covers)) return "";
    if (words.lacks_letters) return "has letters that no font has";
    // Rounded to a tenth: 3.14 becomes 31.4, then 31, then 3.1.
    if (words.letters < smallest) return "is shrunk to size " + number(std::round(words.letters * 10) / 10);
    // The middle of the screen is the origin, so it reaches half its size each way.
    const Vec2 corner{units().width / 2.f, units().height / 2.f};
    if (!holds({.low = corner * -1, .high = corner}, words)) return "leaves the screen";

    // Goes back to the nearest board under the label's middle and stops one place after it. With
    // the label at 6 and its board at 2, `first` ends as 3; without a board it ends as 0.
    std::size_t first = place;
    while (first > 0 && !(is_board(all[first - 1]) && holds(all[first - 1], middle(words)))) --first;
    if (first > 0 && !holds(all[first - 1], words)) return "leaves " + all[first - 1].name;
    const bool on_paper = first > 0 && all[first - 1].name != "UI_White";
    // Looks at all that was drawn after the board, before and after the label. A picture that
    // holds the label's middle passes as its background. A text of the same name is passed over,
    // which also spares the label itself.
    for (const Shown_Area& other : all.subspan(first)) {
        const bool sign = on_paper && other.name.starts_with("UI_") && !holds(other, middle(words));
        const bool in_the_way = other.letters ? other.name != words.name : sign;
        if (in_the_way && meet(other, words)) return "runs into " + other.name;
    }
    return "";
}

}  // namespace

std::string misfits_report(const Words&) {
    std::vector<Shown_Area> all = shown_areas(Layer::ui);
    std::erase_if(all, [](const Shown_Area& area) { return area.name.starts_with("Effect_"); });  // they pass
    std::string lines;
    int count = 0;
    for (std::size_t place = 0; place < all.size(); ++place) {
        // Empty names and bare numbers are not judged.
        const bool is_text = all[place].letters && all[place].name.find_first_not_of("0123456789") != std::string::npos;
        const std::string fault = is_text ? fault_of(all, place) : "";
        if (fault.empty()) continue;
        lines += "\n\"" + all[place].name + "\" " + fault;
        ++count;
    }
    return std::to_string(count) + lines;
}

void proofread(const Words&) { proofreading = true; }

void expect_no_misfits() {
    // Goes through `expect` as a script line would. A report without faults is just "0", since
    // lines are added only for faults.
    if (proofreading) expect({"expect", "misfits", "=", "0"});
}

// True if some row has the shown text in the present language and the wanted one in English.
// Several rows may share a translation, so the search goes on past a row whose English differs.
// Row numbers must agree between the table and the loaded texts.
bool says(const std::string& shown, const std::string& english) {
    static Table table = Table::read("DataBase/Common/Database__Language.csv", 2, '\t');
    const std::string bare = Language_Layout::String_Language_Bare(shown);
    for (int row = 0; row < text_Number; ++row)
        if (_Language.texts[row] == bare && table.cell(row, 4 + language_Id.english) == english) return true;
    // For text that no row accounts for, such as a name, the words themselves must match.
    return bare == english;
}
