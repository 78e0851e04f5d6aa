// Contact sheets through the real rig.
//   sheet poses PATH FILE.png     every pose under the path, with the head of the state that is nearest to it
//   sheet states PATH FILE.png    every state as it begins
//   sheet TYPE PATH FILE.png      face, head, hat, body, foot, handheld: of items that differ only in tints, the first
//   sheet icons TYPE FILE.png     the wardrobe's icons of a type, one for each group
// Further words: Hat:NAME and the like change the outfit, which is the player's; state:NAME,NAME… gives the views of an
// item; all: every item; scale:N pixels a unit; blind: numbers for captions; partner:N shows poses and states as two
// figures, face to face and N apart.
#include "character/dressing/numbers.h"
#include "character/figure/composer.h"
#include "character/figure/held/held.h"
#include "character/poses/ids.h"
#include "character_state_names.h"
#include "core/manager.h"
#include "drive/figure_commands.h"
#include "drive/sheet_page.h"
#include "drive/sheets.h"
#include "engine/tree.h"
#include "player/manager.h"
#include "pose_names.h"
#include "ui/dressing/icon.h"

namespace {

struct View {
    int state, img = -1;
};

struct Options {
    Outfit outfit = mag->player->dressing_Id;
    std::vector<View> views;
    bool all = false, blind = false;
    int scale = 6, partner = 0;

    explicit Options(const Words& words) {
        for (const std::string& word : std::span(words).subspan(4)) {
            const std::string key = word.substr(0, word.find(':')), value = word.substr(word.find(':') + 1);
            if (const int type = dressing_type(key); type >= 0) outfit[type] = item_of(type, value);
            else if (key == "state")
                for (const auto name : split(value, ",")) views.push_back({state_of(std::string(name))});
            else if (key == "scale") scale = std::clamp(whole_of(value), 1, 24);
            else if (key == "partner") partner = std::clamp(whole_of(value), 0, 32);
            else if (key == "all") all = true;
            else if (key == "blind") blind = true;
            else throw Failure{"not an option: " + word};
        }
    }
};

void dress(Player__Image& figure, const Outfit& outfit, View view, int slot = 1) {
    const auto depths = Figure_Depths::World(Character__State._depth.standard, slot);
    Character__Sprite::_Set(figure, outfit, view.state, depths, {.Img = view.img, .Dressing_Change = true});
}

void ground(Sheet_Page& page) {
    sprite(page.stage, "UI_White", {.y = -10, .width = 2000, .height = 20, .depth = -1, .color = rgb(0x9CCB45)});
}

// Many poses are steps or variants, and no state names them.
int state_near(int img) {
    const auto wanted = split(pose_names[img], ".");
    int best = 0, best_Score = -1;
    for (int S = 0; S < _id.number; ++S) {
        const auto named = split(pose_names[appearance(S).image_State], ".");
        int score = named.back() == wanted.back();
        bool from_Start = true;
        for (std::size_t i = 0; i < std::min(named.size(), wanted.size()); ++i) {
            from_Start = from_Start && named[i] == wanted[i];
            score += from_Start ? 10 : named[i] == wanted[i];
        }
        if (score <= best_Score) continue;
        best = S;
        best_Score = score;
    }
    return best;
}

void one_by_one(const Words& words, std::span<const char* const> names, View (*view_of)(int)) {
    const Options options(words);
    Sheet_Page page(words[3], options.scale);
    if (options.blind) page.blind();
    ground(page);
    const float apart = static_cast<float>(options.partner);
    const Obj opposite = object(page.stage, {.x = apart});
    Player__Image figure = Image_Body(page.stage), partner = Image_Body(opposite);
    opposite.scale({-1, 1});
    opposite.active(apart > 0);
    for (int i = 0; i < static_cast<int>(names.size()); ++i) {
        if (!under_path(names[i], words[2])) continue;
        dress(figure, options.outfit, view_of(i));
        dress(partner, mag->player->dressing_Id, view_of(i), 2);
        page.add(path_below(names[i], words[2]), {30 + apart, 28}, {1 + apart / 2, 11});
    }
    page.finish();
}

std::vector<View> views_of(int type) {
    const View standing{_id.idle.standard.standard}, running{_id.run.standard};
    if (type == _Dressing::_type.handheld) return {standing, running};
    return {{_id.stair.down.idle}, standing, {_id.drink.standard.ready}, {_id.shower.back.idle}};
}

void pictures_below(std::uint32_t slot, std::vector<Picture_Id>& found) {
    if (!nodes[slot].active) return;
    if (nodes[slot].drawing) found.push_back(Sprite{handle_of(slot)}.picture());
    for (std::uint32_t child = nodes[slot].child; child; child = nodes[child].next) pictures_below(child, found);
}

}  // namespace

void poses_sheet(const Words& words) {
    one_by_one(words, {pose_names, pose.number}, [](int img) { return View{state_near(img), img}; });
}

void states_sheet(const Words& words) {
    one_by_one(words, {character_state_names, _id.number}, [](int S) { return View{S}; });
}

void items_sheet(const Words& words) {
    const int type = dressing_type(words[1]);
    Options options(words);
    if (options.views.empty()) options.views = views_of(type);
    const bool held = type == _Dressing::_type.handheld;
    const float width = held ? 34 : 20, height = held ? 32 : 26, middle = held ? 13 : 11;
    const float count = static_cast<float>(options.views.size());

    Sheet_Page page(words[3], options.scale);
    if (options.blind) page.blind();
    ground(page);
    const Obj row = object(page.stage);
    std::vector<Player__Image> figures;
    for (float i = 0; i < count; ++i) figures.push_back(Image_Body(object(row, {.x = width * i})));

    std::vector<std::vector<Picture_Id>> seen;
    for (int id = 0; id < _Dressing::_id::numbers[type]; ++id) {
        const std::string path = item_path(type, id);
        if (!under_path(path, words[2])) continue;
        options.outfit[type] = id;
        for (std::size_t i = 0; i < figures.size(); ++i) dress(figures[i], options.outfit, options.views[i]);
        std::vector<Picture_Id> look;
        pictures_below(row.slot, look);
        if (!options.all && std::ranges::find(seen, look) != seen.end()) continue;
        seen.push_back(look);
        page.add(path_below(path, words[2]), {width * count + 2, height}, {width * (count - 1) / 2, middle});
    }
    page.finish();
}

void icons_sheet(const Words& words) {
    const int type = dressing_type(words[2]);
    if (type < 0) throw Failure{"not a type of dressing: " + words[2]};
    const Options options(words);
    Sheet_Page page(words[3], options.scale, rgb(0xFFF9D5));
    if (options.blind) page.blind();
    sprite(page.stage, "UI_Menu_Slot");
    const Obj content = object(page.stage);
    for (int id = 0; id < _Dressing::_id::numbers[type]; ++id) {
        Dressing_Icon::Show(content, type, id, {.worn = &options.outfit});
        page.add(std::to_string(id), {18, 18});
        if (const Expand& group = _Dressing::_commons[type][id].expand; group.enable && !options.all) id = group.end;
    }
    page.finish();
}
