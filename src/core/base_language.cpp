#include "core/base_language.h"

#include "core/global.h"
#include "text/language.h"

namespace {

constexpr const Language_Ids& id = language_Id;
constexpr std::string_view start = "\u2067", end = "\u2069";  // around words that run from right to left
constexpr float bold = 0.15f;                                 // marks an outline as made by a title

// Letters whose loops and gaps would run full, were they made bolder.
constexpr int dense[] = {id.bengali,
                         id.burmese,
                         id.chinese_Simplified,
                         id.chinese_Traditional,
                         id.chinese_Traditional__Hong_Kong,
                         id.hindi,
                         id.japanese__Hiragana,
                         id.japanese__Kanji,
                         id.korean};

// Hebrew and Arabic letters, by the first of their two bytes.
bool reversed(std::string_view line) {
    for (char letter : line)
        if (auto byte = static_cast<unsigned char>(letter); byte >= 0xD7 && byte <= 0xDF) return true;
    return false;
}

bool left(int Pivot_Dir) { return (Pivot_Dir == -1) != Language_Layout::Term_Language_Align_Right(); }

}

int Language_Layout::current() { return Global.setting.language; }

int Language_Layout::Language_Type(int T) {
    return T != Constants::setting ? T : current() == id.english ? Constants::bitmap : Constants::dynamic;
}

void Language_Layout::Language_Set(Label label, std::string_view Text, int T, bool Title) {
    Language_Active(label, T);
    if (Language_Type(T) == Constants::dynamic) Language_Font_(label, current());
    Language_Style(label, T, Title);
    Language_Text(label, Text, T);
}

void Language_Layout::Language_Active(Label label, int T) {
    label.font(Language_Type(T) == Constants::bitmap ? Font::bitmap : Font::dynamic);
}

void Language_Layout::Language_Font_(Label label, int I) { label.language(_Language::Type::tags[I]); }

// The system's fonts are thinner than the game's own: an outline in the colour of the letters makes up for it.
// An outline that the layout gave to the label stays.
void Language_Layout::Language_Style(Label label, int T, bool Title) {
    const Type& type = label.type();
    bool is_bold = type.outline.a > 0 && type.distance == bold;
    if (Title && Language_Type(T) == Constants::dynamic && std::ranges::find(dense, current()) == std::end(dense)) {
        if (is_bold || type.outline.a == 0) label.outline(type.color, bold);
    } else if (is_bold) {
        label.outline({0, 0, 0, 0}, Type{}.distance);
    }
}

void Language_Layout::Language_Text(Label label, std::string_view Text, int T, bool Fix) {
    if (Fix && Language_Type(T) == Constants::dynamic) label.text(String_Language_Fix(Text));
    else label.text(Text);
}

std::string Language_Layout::String_Language_Fix(std::string_view Str) {
    if (!Term_Language_Align_Right() || Str.find(start) != Str.npos) return std::string(Str);
    std::string fixed;
    for (std::size_t at = 0; at <= Str.size();) {
        std::string_view line = Str.substr(at, Str.find('\n', at) - at);
        if (at) fixed += '\n';
        if (reversed(line)) fixed.append(start).append(line).append(end);
        else fixed += line;
        at += line.size() + 1;
    }
    return fixed;
}

std::string Language_Layout::String_Language_Bare(std::string Str) {
    for (std::string_view mark : {start, end})
        for (std::size_t at = 0; (at = Str.find(mark, at)) != Str.npos;) Str.erase(at, mark.size());
    return Str;
}

bool Language_Layout::Term_Language_Align_Right() {
    int I = current();
    return I == id.arabic || I == id.hebrew || I == id.urdu || I == id.uyghur;
}

void Language_Layout::Layout__Direction__Reset() {
    Global.layout.direction = Term_Language_Align_Right() ? Constants::left : Constants::right;
}

void Language_Layout::Label_Language_Alignment(Label label, int Pivot_Dir) {
    label.align(left(Pivot_Dir) ? Align::left : Align::right);
}

void Language_Layout::Label_Language_Pivot(Label label, int Pivot_Dir) {
    int row = static_cast<int>(label.type().pivot) / 3;
    label.pivot(static_cast<Pivot>(row * 3 + (left(Pivot_Dir) ? 0 : 2)));
}

void Language_Layout::Label_Language_Pivot(Obj obj, Label label, int Pivot_Dir, float X) {
    Label_Language_Pivot(label, Pivot_Dir);
    obj.at({Global.layout.direction * X, obj.at().y});
}

void Language_Layout::Layout_Page_Button(const Obj (&Page_Roots)[2], const Obj (&Page_Objs)[2], float Pos_X) {
    float side = -Global.layout.direction;
    for (int page : {Constants::page_Prev, Constants::page_Next}) {
        Page_Roots[page].at({side * Pos_X, Page_Roots[page].at().y});
        Page_Objs[page].scale({-side, Page_Objs[page].scale().y});
        side = -side;
    }
}

std::string Language_Layout::Layout__Page__Text(int Page, int Max) {
    if (Global.layout.direction == Constants::right) return std::to_string(Page) + " / " + std::to_string(Max);
    return std::to_string(Max) + " \\ " + std::to_string(Page);
}

bool Language_Layout::Term_Language_Chinese(int I) {
    return I == id.chinese_Simplified || Term_Language_Chinese_Traditional(I);
}
bool Language_Layout::Term_Language_Chinese_Traditional(int I) {
    return I == id.chinese_Traditional || I == id.chinese_Traditional__Hong_Kong;
}
bool Language_Layout::Term_Language_Japanese(int I) { return I == id.japanese__Kanji || I == id.japanese__Hiragana; }
bool Language_Layout::Term_Language_Korean(int I) { return I == id.korean; }
bool Language_Layout::Term_Language_Spanish(int I) { return I == id.spanish__Latin_America || I == id.spanish__Spain; }
bool Language_Layout::Term_Voice_Chinese(int I) { return I == id.chinese_Simplified || I == id.chinese_Traditional; }
