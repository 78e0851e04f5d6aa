// What is bought together: the sizes of a fire, the facings of a chair, a tile and its form in the hand.
// Hidden twins are free, and need no line.
#include <algorithm>
#include <map>
#include <optional>
#include <vector>

#include "character/dressing/catalogue.h"
#include "content/tables/sheet.h"
#include "content/tables/tiles/shades.h"
#include "handheld_names.h"
#include "hat_names.h"
#include "progress/unlock.h"
#include "tile_names.h"

namespace {

// Whole paths of tiles, or of "held." things and "hat."s. "*" is any one step and "a|b" either. "$" stands for the
// steps that must agree, "$a|b" for one of these that must.
struct Link {
    // One entry can make many rows, since each different outcome of the "$" steps is a set of its
    // own. With no "$" the key is empty, so whatever fits "workshop.rope.*" goes into a single
    // row.
    std::vector<const char*> of;    // whoever buys one of them gets them all
    // These land in the second cell of the row with the same key, so their "$" steps must come out
    // exactly like those of the first list. held.hot_Cross_Bun stands here for the plural plate,
    // because in the first list it would bring the plate along when bought by itself.
    std::vector<const char*> also;  // and these, which bring nothing in return
};

// clang-format off
const Link links[] = {
    {{"hat.beach.$.standard|up"}},

    {{"nature.element.fire.$red|green|blue|purple|white.*"}},
    {.of = {"nature._object.flower.single|_double.$", "held.flower.single.$"},
     .also = {"nature._object.feces._brown_B.flower.single.$"}},
    {{"nature._object.flower.$step_1|step_2.$", "held.flower.$step_1|step_2.$"}},
    {{"nature._object.$rose|clover.$", "held.$rose|clover.$"}},
    {{"nature._object.feces.brown_B", "nature._object.feces._brown_B.flower.single.yellow"}},
    {{"nature.animal.ladybug.$.standard|fleck"}},

    {{"village.campfire.$.small|middle|large"}},
    {{"village.torch.$yellow|red|green|blue|purple.*", "held.torch.$"}},
    {{"village.$.plant", "village.$.place.right", "held.$carrot|daikon.$"}},

    {{"home.window.glass.$.plane", "home.window.glass.$.slope.*.*"}},
    {{"home.curtain.$.open|close.*"}},
    {{"home.furniture.small.dine.$.chair.backrest.$.right|front"}},
    {{"home.furniture.large.bed.$.right|front"}},
    {{"home._object.tv_Remote", "held.tv_Remote"}},
    {{"home.kitchen.broom.right._color.$", "held.broom._color.$"}},
    {{"home.kitchen.broom.right.soft.yellow.$", "held.broom.soft.yellow.$"}},
    {{"home.kitchen.broom.right.soft.brown_B.red", "held.broom.soft.brown_B.red"}},
    {{"home.toilet.closestool.$.front|right"}},
    {{"home.toilet.plunger.$", "held.plunger.$"}},
    {{"home.entrance.shoe.$", "held.shoe.$"}},
    {{"home.entrance.umberlla.close|open.right.$", "held.umberlla.close|open.$"}},
    {.of = {"home.entrance.umberlla.rack.frame.black"},
     .also = {"home.entrance.umberlla.rack.frame._black.umberlla.red"}},
    {{"home.garden.mailbox.right.*.$"}},
    {.of = {"home.garden.potting.orange_A"}, .also = {"home.garden.potting._orange_A.flower.single.yellow"}},
    {{"home.garden.watering_Can.right.$", "held.watering_Can.$"}},

    {{"street.street_Light.light.*.$", "street.street_Light.pole|base_.$"}},
    {{"$school|office.chair.$.right|front"}},
    {{"office.blinds.$.close|open"}},
    {{"restaurant.sofa.$.right|front"}},
    {{"restaurant.beer_Case.$.empty", "restaurant.beer_Case.$.beer.*"}},
    {{"drink.cup.$mug|tea.white.*", "held.cup.$mug|tea.white"}},
    {{"drink.cup.$eastern|beer.*", "held.cup.$eastern|beer"}},
    {{"drink.cup.$glass_Long|glass_Wine|glass_Juice.$", "held.cup.$glass_Long|glass_Wine|glass_Juice.$"}},
    {{"drink.carton.$.left", "held.carton.$"}},
    {{"drink.bottle.$", "held.bottle.$"}},
    {{"shop.toy.whistle.right.$", "held.whistle.$"}},
    {{"shop.toy.$bottle_Bubble|light_Saber|laser_Gun.$", "held.$bottle_Bubble|light_Saber|laser_Gun.$"}},

    {{"workshop.ladder.rope.*"}},
    {{"workshop.rope.*"}},
    {{"workshop.oil_Lamp.$.*"}},
    {{"workshop.oil_Lamp.$.ss.*", "held.oil_Lamp.$.*"}},
    {{"workshop._pole.$.middle|left.$"}},
    {{"factory.bulb.yellow.*"}},
    {{"stage.piano.$.black.front|right"}},
    {{"stage.trumpet.right.$", "stage.trumpet.stand._column.trumpet.$", "held.trumpet.$"}},
    {{"beach.sand_Castle.right.$.stick.*.flag.$.*"}},
    {{"beach.chair.$.front|right"}},

    {{"easter.hot_Cross_Bun._single.plate.white", "held.hot_Cross_Bun"}},
    {.of = {"easter.hot_Cross_Bun._plural.plate.white"}, .also = {"held.hot_Cross_Bun"}},
    {{"halloween.pumpkin_Lantern.handheld.right", "held.pumpkin_Lantern.*"}},
    {{"halloween.pumpkin_Lantern.$small|middle|large.*"}},
    {{"halloween.skull.*"}},
    {{"christmas.sock.right._2.$.*"}},
    {{"christmas.gift_Box.right.$.*"}},
    {{"christmas.gift_Box.right.handheld.$.*", "held.gift_Box.$.*"}},
    {{"christmas.wreath.*"}},
    {{"christmas.hang.$.up|middle|down"}},
    {{"christmas.hang.$ball|stick|pine_Cone._2.right.$.*.*"}},
    {{"christmas.hang.candy._2.right.$.*.*.*"}},
    {{"christmas.gingerbread_Man.single", "held.gingerbread_Man"}},
    {.of = {"christmas.gingerbread_Man._plural.plate.black"}, .also = {"held.gingerbread_Man"}},

    {{"japanese.frame.torii.heian_Shrine.top.bottom.mark.*"}},
    {{"japanese.frame.jinja.card.*.$"}},
    {{"japanese._object.kendama.$", "held.kendama.$"}},
    {{"japanese._object.reign_Title.$", "held.japanese_Reign_Title.$"}},
    {{"japanese._object.candle.$.$sss|ss|s|m|l.*"}},
    {{"japanese._object.candle.$.sss.*", "held.candle.$.*"}},
};
// clang-format on

struct Named {
    Ware ware;
    Steps path;
};

// Lists the wares of all three kinds under their paths, so that one pattern can be tried on any of
// them.
std::vector<Named> everything() {
    std::vector<Named> all;
    const auto add = [&](int kind, std::span<const char* const> paths, std::string_view first) {
        for (int id = 0; const char* path : paths) {
            // The id moves on for hidden paths too, before they are dropped below. It therefore
            // stays the position in the table of names; counting only the listed ones would shift
            // each id after a hidden one.
            Named one{{kind, id++}, steps(path)};
            // The added first step keeps handhelds and hats apart from tiles, and is what the
            // "held." and "hat." of the patterns meet.
            if (!first.empty()) one.path.insert(one.path.begin(), first);
            // Only a whole step "hide" drops a path; a step that merely contains the word does
            // not.
            if (std::ranges::count(one.path, "hide") == 0) all.push_back(one);
        }
    };
    add(Ware::tile, tile_names, "");
    add(_Dressing::_type.handheld, handheld_names, "held");
    add(_Dressing::_type.hat, hat_names, "hat");
    return all;
}

using Rest = std::span<const std::string_view>;

// Compares with the part before the first bar, then calls itself on what follows it. For "middle"
// in "small|middle|large" the first round fails on "small" and the second finds it. Without a bar
// the whole of words is compared and the search ends there.
bool among(std::string_view step, std::string_view words) {
    const auto bar = words.find('|');
    return words.substr(0, bar) == step || (bar != words.npos && among(step, words.substr(bar + 1)));
}

// If the path fits, its steps that must agree.
std::optional<std::string> agreeing(Rest path, Rest words) {
    // Path and pattern must run out together. The empty string is a fit with nothing to agree on,
    // which differs from nullopt, no fit; callers have to test the optional and not its text.
    if (path.empty() || words.empty())
        return path.size() == words.size() ? std::optional<std::string>("") : std::nullopt;
    const std::string_view word = words[0];
    const bool agrees = word.starts_with('$');
    // A bare "$" or "*" takes any step. Otherwise the step must be among the alternatives, and
    // substr(agrees) skips the one leading "$" if there is one.
    if (word != "$" && word != "*" && !among(path[0], word.substr(agrees))) return {};
    auto rest = agreeing(path.subspan(1), words.subspan(1));
    // A bare "$" can cover several steps, while "*" covers exactly one. The shortest reading is
    // tried first: with "held.shoe.$" and a path held.shoe.red.left, "$" takes red, left remains
    // over and that fails, so "$" is kept for left as well.
    if (!rest && word == "$") rest = agreeing(path.subspan(1), words);
    // Steps are put in front while the calls return, so the key reads in the order of the path, as
    // in "red.left.". The dot after each step keeps different divisions of the same letters apart.
    if (rest && agrees) rest->insert(0, std::string(path[0]) + ".");
    return rest;
}

}  // namespace

// A row for each set, in two cells like a line above: "kind id kind id …".
int main() {
    const std::vector<Named> all = everything();
    Sheet sheet("Common/Database__Links", 1, 2);
    for (const Link& link : links) {
        // A fresh map for each link, so equal keys of different links never merge. Being sorted by
        // key, it also gives the rows a fixed order.
        std::map<std::string, std::array<std::string, 2>> sets;
        // Cell 0 collects the first list and cell 1 the second. Both use the same map, which is
        // how "also" wares find their row.
        for (int cell = 0; const auto& patterns : {link.of, link.also}) {
            for (const char* pattern : patterns) {
                const Steps words = steps(pattern);
                bool found = false;
                for (const auto& [ware, path] : all) {
                    // Patterns of different shape meet through this key: drink.cup.mug.white.x
                    // under "drink.cup.$mug|tea.white.*" and held.cup.mug.white under
                    // "held.cup.$mug|tea.white" both give "mug.", and so share a row.
                    const auto key = agreeing(path, words);
                    if (!key) continue;
                    // The first ware of a key creates both cells empty, so a set without "also"
                    // wares still has its second cell.
                    std::string& wares = sets[*key][cell];
                    // Nothing here removes duplicates, so the patterns of one list should not
                    // overlap: a ware that fits two of them under the same key is written twice.
                    wares += (wares.empty() ? "" : " ") + std::to_string(ware.kind) + " " + std::to_string(ware.id);
                    found = true;
                }
                // Catches a pattern that a renamed path has left behind. It asks for one match at
                // least, not for a partner in the row.
                if (!found) sheet.fail(std::string("nothing is called ") + pattern);
            }
            ++cell;
        }
        // The key has done its work in grouping and is not written.
        for (const auto& [key, cells] : sets) sheet.row(cells);
    }
}
