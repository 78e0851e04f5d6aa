// What stands behind "More": where to get the game, a letter, how to reach the maker, and who that is.
#include <qrencode.h>

#include "core/palette.h"
#include "core/path.h"
#include "core/version.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/pager.h"
#include "ui/kit/side.h"
#include "ui/options/errand.h"
#include "ui/options/pages.h"

namespace {

using Frame = UI__Menu__Common__Object;

constexpr auto& state = _State.option.other;
constexpr auto& text = text_Row.menu;

// The middle of the paper.
Obj Open(int S, int Title) { return object(UI__Menu::Open(S, {.title = wording(Title), .back = true}), {.y = -7}); }

// The caller's type gives place, size and width; depth and colour are overwritten here, so setting
// them in a call has no effect. The label is returned because several callers measure or align it
// once it has its text.
Label Words(Obj parent, std::string_view Text, Type type) {
    type.depth = 6;
    type.color = look::ink;
    const Label made = label(parent, "", type);
    Language_Layout::Language_Set(made, Text);
    return made;
}

// At is used as it comes, so a caller that wants the icon to change sides with the layout passes x
// through sided() first.
void Game_Icon(Obj parent, Vec2 At) {
    sprite(parent, "UI_Menu_Game_Icon", {.x = At.x, .y = At.y, .scale = {2, 2}, .depth = 5});
}

// ---- download

// Each dot is the same whole number of the window's pixels, and a white border of four dots lies around them.
bool Qr_Code(Obj parent, const std::string& Address, float Room) {
    // Version 0 leaves it to the library to take the smallest code that holds the address. The
    // result is null when it can't encode, for example if the address is empty or too long.
    // Nothing has been drawn by then, so the caller can use the parent for words instead.
    const std::unique_ptr<QRcode, void (*)(QRcode*)> code(QRcode_encodeString8bit(Address.c_str(), 0, QR_ECLEVEL_M),
                                                          QRcode_free);
    if (!code) return false;
    const int side = code->width, whole = side + 8;
    // The size of one window pixel in units of the ui layer. Taking the difference of two points
    // drops the layer's offset.
    const float pixel = to_view(Layer::ui, {1, 0}).x - to_view(Layer::ui, {0, 0}).x;
    // With Room 62, a code of 25 dots and a pixel of 0.25, whole is 33 and 62 / 33 / 0.25 is about
    // 7.5. That is floored to 7 pixels, so a dot is 1.75 and the picture 57.75 wide. A dot is
    // never less than one pixel, even if the code then outgrows Room.
    const float dot = std::max(std::floor(Room / whole / pixel), 1.f) * pixel;
    // From here on one unit is one dot: the scale does the rest, and the sprites below are placed
    // and sized in whole dots.
    const Obj dots = object(parent, {.scale = {dot, dot}});
    sprite(dots, "UI_White", {.width = whole, .height = whole, .depth = 4});
    // The data runs row by row from the top, while y grows upwards here, hence the turned sign.
    // With 25 dots, column 0 lies at -12 and column 24 at 12. The lowest bit of a byte says
    // whether the dot is dark; only dark ones get a sprite, as the white square lies behind them.
    for (int y = 0; y < side; ++y)
        for (int x = 0; x < side; ++x)
            if (code->data[y * side + x] & 1)
                sprite(dots, "UI_White",
                       {.x = x - (side - 1) / 2.f,
                        .y = (side - 1) / 2.f - y,
                        .width = 1,
                        .height = 1,
                        .depth = 5,
                        .color = _Palette.black});
    return true;
}

// ---- contact

const struct {
    // Goes through icon(), so "Mail" stands for "UI_Menu_Icon_Mail".
    const char* icon;
    // The title is used twice: as the caption of the button and as the title of the question that
    // Errand asks.
    int state, title;
    const std::string& address;
} ways[] = {
    {"Multiplayer_Beside", state._contact.confirm.facebook, text._contact.confirm.title.facebook,
     _Path.url.contact.community},
    {"News", state._contact.confirm.twitter, text._contact.confirm.title.twitter, _Path.url.contact.news},
    {"Mail", state._contact.confirm.email, text._contact.confirm.title.email, _Path.url.contact.mail},
};

// buttons[i] belongs to ways[i]. The handler gets only the index of the touched button, so both
// must keep the same order.
struct Contact {
    Obj obj, buttons[std::size(ways)];
};

void Input__Contact(int I) {
    Errand{.state = ways[I].state,
           .title = ways[I].title,
           .content = text._contact.confirm.content,
           .address = ways[I].address}
        .Ask();
}

// ---- about

struct Credit {
    std::string title, name;  // without a title it goes on from the line above
};

// Titles, colons and names in three columns, as wide as their texts and together in the middle.
void Credits(Obj parent, std::initializer_list<Credit> lines, float Pitch) {
    // gap.title lies between the widest title and the colons, gap.colon between the start of the
    // colons and the start of the names. The second pair caps the widths of titles and names.
    constexpr struct { float title, colon; } gap{4, 6}, most{44, 86};
    std::vector<Label> titles, colons, names;
    // The lines lie evenly around 0: six of them with a pitch of 12 run from 30 down to -30.
    float y = Pitch * (lines.size() - 1) / 2;
    for (const auto& [title, name] : lines) {
        titles.push_back(Words(parent, title, {.y = y, .width = most.title}));
        colons.push_back(Words(parent, title.empty() ? "" : ":", {.y = y}));
        names.push_back(Words(parent, name, {.y = y, .width = most.colon}));
        y -= Pitch;
    }
    const auto widest = [](const std::vector<Label>& column) {
        float width = 0;
        // A text longer than its allowed width counts only with that width, or one long name would
        // push all the columns aside.
        for (const Label one : column) width = std::max(width, std::min(one.extent().x, one.type().width));
        return width;
    };
    // The columns can be placed only now, when all texts are made and measured. With titles 30
    // wide and names 60, start is -(30 + 4 + 6 + 60) / 2 = -50, the colons begin at -16 and the
    // names at -10, which end at 50.
    const float start = -(widest(titles) + gap.title + gap.colon + widest(names)) / 2;
    const float colon = start + widest(titles) + gap.title;
    Language_Layout::Labels_Language_Pivot(titles, -1, start);
    Language_Layout::Labels_Language_Pivot(colons, -1, colon);
    Language_Layout::Labels_Language_Pivot(names, -1, colon + gap.colon);
}

void Version_Sheet(Obj sheet) {
    Game_Icon(sheet, {sided(-35), 0});
    const std::string version = Strings::String_Combine_Layout_Direction(
        Language_Layout::String_Language_Fix(wording(text._about.version)), " ", _version.binary);
    const Label lines[] = {Words(sheet, Global.game_Name, {.y = 7, .size = look::large, .width = 70}),
                           Words(sheet, version, {.y = -7, .width = 70})};
    Language_Layout::Labels_Language_Pivot(lines, -1, -2);
}

void Tools_Sheet(Obj sheet) {
    Credits(sheet,
            {{wording(text._about.libraries), "SDL, Pango, Cairo,"},
             {"", "SQLite, libsndfile,"},
             {"", "libqrencode, FFmpeg,"},
             {"", "curl, eSpeak NG,"},
             {"", "FluidSynth, Fluid (R3) GM"},
             {wording(text._about.fonts), "Noto"}},
            12);
}

void People_Sheet(Obj sheet) {
    constexpr auto& words = text._about;
    Credits(sheet,
            {{wording(words.maker), wording(words.maker_Name)},
             {wording(words.tester), wording(words.tester_Name)},
             {wording(words.composer), wording(words.composer_Name)}},
            18);
}

// The pager takes its count from this table, so a further sheet needs only its function added
// here, in the order of paging.
constexpr void (*sheets[])(Obj) = {Version_Sheet, Tools_Sheet, People_Sheet};

struct About {
    Obj obj, arrows[2], sheet;
    Pager pager{.count = std::size(sheets)};

    // A sheet function only adds to the object it is given, so the old sheet has to go before the
    // next is drawn. The arrows are checked last, against the page the pager now stands at.
    void Refresh() {
        sheet.destroy();
        sheet = object(obj);
        sheets[pager.Index(0)](sheet);
        live<Frame>->Page__Check(pager.current, pager.Max(), arrows);
    }
    void Input__Page(int Arrow) {
        pager.Input(Arrow);
        Refresh();
    }
};

Screen behind_more(int S, std::vector<Tap> Taps = {}) {
    return menu_screen(
        {.state = S, .taps = std::move(Taps), .outside = closes, .back = options::back_to<options::more>});
}

}  // namespace

void options::Download__Start() {
    const Obj paper = Open(state.download, text._download.title);
    constexpr float apart = 38, picture = 6, caption = -31;
    Game_Icon(paper, {sided(-apart), picture});
    Words(paper, Global.game_Name, {.x = sided(-apart), .y = caption, .width = 70});
    const Obj code = object(paper, {.x = sided(apart), .y = picture});
    // The 62 includes the white border. If no code could be made, the words take its place and the
    // caption about the store is left out.
    if (Qr_Code(code, _Path.url.download, 62))
        Words(paper, wording(text._download.google_Play), {.x = sided(apart), .y = caption, .width = 70});
    else Words(code, wording(text._other.not_Set_Up), {.wrap = 60});
}

void options::Letter__Start() {
    std::string letter = wording(text._message.text);
    Strings::String_Replace(letter, ";", ",");
    const Label words = Words(Open(state.message, text._message.title), letter, {.width = 176});
    Language_Layout::Label_Language_Alignment(words, -1);
    // Some scripts need higher lines.
    const float fit = std::min(72 / words.extent().y, 1.f);
    // A letter 90 high is scaled by 72 / 90 = 0.8 in both directions, so its lines get narrower as
    // well. One of up to 72 keeps its size; nothing is enlarged.
    words.obj.scale({fit, fit});
}

void options::Contact__Start() {
    auto& contact = page<Contact>(Open(state._contact.main, text._contact.title));
    Words(contact.obj, wording(text._contact.text), {.y = 19, .width = 170});
    for (int i = 0; i < std::ssize(ways); ++i) {
        // The index less 1 puts three buttons at -58, 0 and 58 before sided() is applied. Another
        // number of ways would need another middle.
        const Obj button = contact.buttons[i] = object(contact.obj, {.x = sided(58.f * (i - 1)), .y = -16});
        collider(button, {56, 34});
        sprite(button, "UI_Fill_54x32", {.depth = 3, .color = _Palette._orange.b._1});
        sprite(button, "UI_Rim_54x32", {.depth = 4, .color = _Palette._brown.b._3});
        sprite(button, icon(ways[i].icon), {.y = 6.5f, .depth = 5});
        Words(button, wording(ways[i].title), {.y = -6.5f, .width = 48});
    }
}

void options::About__Start() {
    auto& about = page<About>(Open(state.about, text._about.title));
    Obj signs[2];
    Frame::Page__Buttons(about.obj, about.arrows, signs);
    // Comes after Page__Buttons, because Refresh hands the arrows made there to Page__Check.
    about.Refresh();
}

const Listed_Screen download_page = behind_more(state.download);
const Listed_Screen letter_page = behind_more(state.message);
const Listed_Screen contact_page = behind_more(state._contact.main, {{&Contact::buttons, Input__Contact}});
const Listed_Screen about_page = behind_more(state.about, {{&About::arrows, &About::Input__Page}});
