/*
 * Builds the rows of the hats on sale: what the wardrobe offers, and how each hat is layered,
 * coloured and fitted to the head. Both offer and hat_of begin with design_of, which picks a row
 * of the designs table by the steps of the leaf's path. hat_of then works out the main colour, the
 * trim, the layers, the hair and the parts of the face to hide. The main colour must be known
 * before the trim, as some trims follow it.
 */
#include "content/tables/dressing/kit.h"
#include "data/dressing/hat_columns.h"
#include "hat_names.h"

namespace {

// What a hat does to the head under it.
enum Fit {
    // Both parts of the hair still show; only hair.cover.change is set.
    cap,    // hair is cut at the brim
    loose,  // hair stays as it is
    hood,   // no hair
    mask,   // no head
};
// Brows, beards and cheeks are drawn over hats, so what covers them must hide them.
enum Hides { head = 1, brow = 2, eyes = 4, glasses = 8, nose = 16, beard = 32, mouth = 64, cheeks = 128, all = 255 };
// Each flag is a bit of its own, so parts join with |. The two halves share only the cheeks, and
// together they hold everything but the head: 142 | 240 = 254.
constexpr int upper_Face = brow | eyes | glasses | cheeks, lower_Face = nose | beard | mouth | cheeks;

// Rows may share a picture: the two for Pig_Hat differ only in their path and main colour, and so
// land in one group of the wardrobe.
struct Design {
    std::string_view of;  // steps that the path has, in this order; the first design that fits holds
    // The stem of the sprite names, to which hat_of adds _Behind, _Main, _Trim or _Fixed. Without
    // one, as for the empty head, no layer is made.
    std::string_view picture;
    int price = 0;
    Fit fit = cap;
    int hides = 0;
    // Taken as it is, without the lightening that main_of gives to colours from the path.
    Shade main;              // in place of the first colour of the path
    Shade trim;              // where the path names no second colour; none, if the picture has no trim
    float height = 12;       // above the chin
    // Needed where variants with pictures of their own belong together: Straw_Rect_Up names
    // Straw_Rect, which is the picture, and so the group, of the hat without the up step.
    std::string_view group;  // in the wardrobe, if not its picture's own
};

// Their family is a mark that trim_of looks for and replaces by a real shade. They may serve as a
// trim but not as a main colour, which goes on to color_of as it stands.
const Shade dark{"darker"}, contrast{"contrast"};  // trims that follow the main colour
const Shade gold{"Orange_B", "2"}, straw{"Orange_B", "0_75"}, steel{"Grey", "25"}, cream{"Skin", "2"};
const Shade red{"Red", "2_75"}, green{"Green_A", "3_25"}, brown{"Brown_B", "3"}, pink{"Pink_B", "0_75"};
const Shade navy{"Blue_B", "3_5"}, night{"Bluepurple", "2"}, wine{"Pink_B", "4"}, yellow{"Yellow", "2_75"};

// clang-format off
const Design designs[] = {
    {.of = "empty", .fit = loose, .height = 0},
    {.of = "leaf_Green_A", .picture = "Sprout", .fit = loose, .main = green},
    {.of = "miner", .picture = "Miner"},
    {.of = "safety_Helmet", .picture = "Safety"},
    {.of = "cap.duckbill", .picture = "Duckbill"},
    {.of = "cap.baseball", .picture = "Baseball", .trim = white},
    {.of = "cap.peak", .picture = "Peak"},
    {.of = "cap.painter", .picture = "Painter"},
    {.of = "beach.rect.color_.up", .picture = "Cloth_Rect_Up", .trim = contrast, .group = "Cloth_Rect"},
    {.of = "beach.rect.color_", .picture = "Cloth_Rect", .trim = contrast},
    {.of = "beach.dome.color_.up", .picture = "Cloth_Dome_Up", .trim = contrast, .group = "Cloth_Dome"},
    {.of = "beach.dome.color_", .picture = "Cloth_Dome", .trim = contrast},
    {.of = "beach.rect.up", .picture = "Straw_Rect_Up", .trim = red, .group = "Straw_Rect"},
    {.of = "beach.rect", .picture = "Straw_Rect", .trim = red},
    {.of = "beach.dome.up", .picture = "Straw_Dome_Up", .trim = red, .group = "Straw_Dome"},
    {.of = "beach.dome", .picture = "Straw_Dome", .trim = red},
    {.of = "cotton.standard", .picture = "Cotton", .trim = contrast, .height = 14},
    {.of = "cotton.tall", .picture = "Cotton_Tall", .trim = contrast, .height = 15},
    {.of = "swimming", .picture = "Swimming", .fit = hood, .hides = brow, .trim = contrast, .height = 11},
    {.of = "bike", .picture = "Bike", .trim = contrast},
    {.of = "cowboy.standard", .picture = "Cowboy", .price = 2},
    {.of = "cowboy.lower", .picture = "Cowboy_Lower", .price = 2},
    {.of = "top_Hat.black__Line__Red", .picture = "Top_Hat", .price = 2, .main = charcoal, .trim = red, .height = 15},
    {.of = "top_Hat", .picture = "Top_Hat", .price = 2, .main = charcoal, .trim = steel, .height = 15},
    {.of = "plague_Doctor", .picture = "Plague_Doctor", .price = 1, .fit = mask, .trim = gold},
    {.of = "rucker", .picture = "Rocker", .price = 2, .main = charcoal},
    {.of = "nurse.standard", .picture = "Nurse", .fit = loose},
    {.of = "nurse.symbol", .picture = "Nurse_Symbol", .price = 1, .fit = loose},
    {.of = "surgical", .picture = "Surgical", .price = 1, .hides = lower_Face, .trim = {"Blue_A", "0_5"}},
    {.of = "police.man", .picture = "Police_Man", .price = 1, .trim = gold},
    {.of = "police.woman", .picture = "Police_Woman", .price = 1},
    {.of = "police.riot", .picture = "Riot", .price = 5, .fit = hood, .hides = brow, .main = navy},
    {.of = "prisoner", .picture = "Prisoner", .main = white, .height = 11},
    {.of = "fireman", .picture = "Fireman", .price = 5},
    {.of = "kitchen.chef", .picture = "Chef", .price = 2, .height = 15},
    {.of = "kitchen.pot", .picture = "Pot", .main = steel},
    {.of = "motorcycle.green_Blue", .picture = "Motorcycle", .price = 1, .fit = hood, .hides = brow | lower_Face,
     .main = {"Greenblue", "2_5"}},
    {.of = "motorcycle", .picture = "Motorcycle", .price = 1, .fit = hood, .hides = brow | lower_Face},
    {.of = "virtual_Reality", .picture = "Virtual_Reality", .price = 5, .fit = loose, .hides = upper_Face | nose,
     .height = 10},
    {.of = "among_Us", .picture = "Spaceman", .price = 2, .fit = hood, .hides = brow | beard, .height = 13},
    {.of = "halloween", .picture = "Pumpkin", .price = 5, .fit = mask, .main = {"Orange_A", "2_25"}},
    {.of = "christmas.steeple", .picture = "Christmas_Steeple", .main = red, .height = 15},
    {.of = "christmas.bend", .picture = "Christmas_Bend", .main = red},
    {.of = "medieval.crown.small", .picture = "King_Small", .price = 5, .fit = loose, .main = yellow},
    {.of = "medieval.crown.large", .picture = "King_Large", .price = 10, .main = yellow, .height = 14},
    {.of = "medieval.helmet", .picture = "Knight", .price = 5, .fit = mask, .main = steel, .height = 14},
    {.of = "medieval.mage.steeple", .picture = "Mage_Steeple", .trim = dark, .height = 15},
    {.of = "medieval.mage.bend", .picture = "Mage_Bend", .trim = dark, .height = 15},
    {.of = "cultist.round.standard", .picture = "Hood_Round", .price = 2, .fit = hood, .main = night, .trim = gold,
     .group = "Hood"},
    {.of = "cultist.round.long", .picture = "Hood_Long", .price = 2, .fit = hood, .main = wine, .trim = gold,
     .group = "Hood"},
    {.of = "cultist.steeple.up", .picture = "Hood_Up", .price = 2, .fit = hood, .main = {"Greenblue", "4"},
     .trim = gold, .height = 15, .group = "Hood"},
    {.of = "cultist.steeple.down", .picture = "Hood_Down", .price = 2, .fit = hood, .main = {"Purple_A", "2_5"},
     .trim = gold, .group = "Hood"},

    {.of = "samurai.shovel", .picture = "Samurai_Shovel", .price = 1, .fit = hood, .height = 14, .group = "Samurai"},
    {.of = "samurai.trident", .picture = "Samurai_Trident", .price = 1, .fit = hood, .height = 14, .group = "Samurai"},
    {.of = "samurai.carp", .picture = "Samurai_Carp", .price = 2, .fit = hood, .height = 14, .group = "Samurai"},
    {.of = "samurai.crescent", .picture = "Samurai_Crescent", .price = 2, .fit = hood, .height = 14,
     .group = "Samurai"},
    {.of = "samurai.mutsurensen__Antlers", .picture = "Samurai_Antlers", .price = 2, .fit = hood, .height = 14,
     .group = "Samurai"},
    {.of = "asigaru", .picture = "Asigaru", .price = 1, .main = charcoal},
    {.of = "ninja", .picture = "Ninja", .price = 2, .fit = hood, .hides = brow | lower_Face, .trim = red, .height = 10},
    {.of = "onyouji.tall", .picture = "Onyouji_Tall", .price = 1, .trim = red, .height = 15},
    {.of = "onyouji.curve", .picture = "Onyouji_Curve", .price = 1, .trim = red, .height = 15},
    {.of = "fuuraibou_Straw_Hat", .picture = "Wanderer", .price = 1, .hides = brow, .height = 11},
    {.of = "monk_Bamboo_Barrel", .picture = "Monk", .price = 1, .fit = mask, .height = 11},
    {.of = "paper_Samurai", .picture = "Paper_Samurai", .trim = contrast, .height = 14},
    {.of = "headband_Carnival", .picture = "Headband", .fit = loose, .main = white, .trim = red, .height = 10},
    {.of = "chinese", .picture = "Longevity", .price = 1, .main = charcoal},
    {.of = "farmer", .picture = "Farmer", .main = straw},

    {.of = "mexico.red_Green.small", .picture = "Sombrero_Small", .main = straw},
    {.of = "mexico.red_Green.large", .picture = "Sombrero_Large", .price = 1, .main = straw},
    {.of = "mexico.triangle_Invert", .picture = "Sombrero_Triangles", .price = 1, .main = straw},
    {.of = "mexico.thick.standard", .picture = "Sombrero_Thick", .main = straw},
    {.of = "mexico.thick.red_Grey", .picture = "Sombrero_Thick_Red_Grey", .price = 1, .main = straw},
    {.of = "mexico.thick.mexico", .picture = "Sombrero_Thick_Flag", .price = 1, .main = straw},
    {.of = "mexico.thick.red_Line_Green_Spot", .picture = "Sombrero_Thick_Green_Spots", .price = 1, .main = straw},
    {.of = "mexico.thin.color_", .picture = "Sombrero_Thin_Colors", .price = 1, .main = straw},
    {.of = "mexico.thin.mexico", .picture = "Sombrero_Thin_Flag", .price = 1, .main = straw},
    {.of = "mexico.line_Wave.spot", .picture = "Sombrero_Wave_Spots", .price = 1, .trim = white},
    {.of = "mexico.line_Wave", .picture = "Sombrero_Wave", .trim = straw},
    {.of = "mexico.line_Spot.black__White", .picture = "Sombrero_Lines_Studs", .price = 1, .trim = white},
    {.of = "mexico.line_Spot", .picture = "Sombrero_Lines_Spots", .price = 1, .trim = yellow},
    {.of = "mexico.thin", .picture = "Sombrero_Dots", .trim = white},
    {.of = "mexico.spot", .picture = "Sombrero_Spots", .price = 1, .main = straw},
    {.of = "mexico.yellow_Green_Red", .picture = "Sombrero_Three_Colors", .price = 1},
    {.of = "mexico.color_Line", .picture = "Sombrero_Color_Lines", .price = 2, .main = straw},

    {.of = "flower.small", .picture = "Flower_Small", .fit = loose, .height = 10},
    {.of = "flower.large", .picture = "Flower_Large", .fit = loose, .height = 11},
    {.of = "heart.small", .picture = "Heart_Small", .fit = loose, .height = 10},
    {.of = "heart.large", .picture = "Heart_Large", .fit = loose, .height = 11},
    {.of = "autumn_Leaves", .picture = "Autumn_Leaf", .fit = loose, .height = 11},
    {.of = "seashell", .picture = "Seashell", .fit = loose, .height = 11},
    {.of = "kamado_Nezuko", .picture = "Pinwheel", .price = 2, .fit = loose, .main = red, .height = 11},
    {.of = "leaf_Crown", .picture = "Leaf_Crown", .fit = loose, .height = 10},
    {.of = "flower_Crown", .picture = "Flower_Crown", .price = 1, .fit = loose, .height = 10},
    {.of = "hairband", .picture = "Bowknot", .fit = loose, .trim = white},
    {.of = "accessory.crown.king", .picture = "Crown_King", .price = 10, .fit = loose, .main = yellow},
    {.of = "accessory.crown.queen", .picture = "Crown_Queen", .price = 5, .fit = loose},
    {.of = "fox", .picture = "Fox_Ears", .fit = loose, .trim = dark, .height = 13},
    {.of = "devil_Horn._1._1", .picture = "Horn_1_1", .fit = loose, .trim = cream},
    {.of = "devil_Horn._1._2", .picture = "Horn_1_2", .fit = loose, .trim = cream},
    {.of = "devil_Horn._1._3", .picture = "Horn_1_3", .price = 1, .fit = loose, .trim = cream, .height = 15},
    {.of = "devil_Horn._1._4", .picture = "Horn_1_4", .price = 2, .fit = loose, .trim = cream, .height = 15},
    {.of = "devil_Horn._2._1", .picture = "Horn_2_1", .fit = loose, .trim = cream},
    {.of = "devil_Horn._2._2", .picture = "Horn_2_2", .fit = loose, .trim = cream},
    {.of = "devil_Horn._2._3", .picture = "Horn_2_3", .price = 1, .fit = loose, .trim = cream},
    {.of = "devil_Horn._2._4", .picture = "Horn_2_4", .price = 2, .fit = loose, .trim = cream, .height = 15},
    {.of = "devil_Horn._3._1", .picture = "Horn_3_1", .fit = loose, .trim = cream},
    {.of = "devil_Horn._3._2", .picture = "Horn_3_2", .fit = loose, .trim = cream},
    {.of = "devil_Horn._3._3", .picture = "Horn_3_3", .price = 1, .fit = loose, .trim = cream},
    {.of = "devil_Horn._3._4", .picture = "Horn_3_4", .price = 2, .fit = loose, .trim = cream},
    {.of = "robot_Beryl", .picture = "Robot", .price = 2, .fit = loose, .height = 10},
    {.of = "ocarina", .picture = "Ocarina", .price = 2, .fit = loose, .hides = mouth | beard,
     .main = {"Purple_B", "1_5"}, .trim = cream, .height = 0},
    {.of = "bandage", .picture = "Bandage", .fit = loose, .hides = brow | glasses, .height = 0},
    {.of = "leaf.standard", .picture = "Leaf", .main = green, .trim = brown},
    {.of = "leaf.crown", .picture = "Leaf_Ring", .price = 1, .main = green, .trim = brown},
    {.of = "leaf.barbaric", .picture = "Barbaric", .price = 2},

    {.of = "animal.hat.rabbit", .picture = "Rabbit_Hat", .price = 1, .height = 15},
    {.of = "animal.hat.cat", .picture = "Cat_Hat", .price = 1, .height = 14},
    {.of = "animal.hat.mouse", .picture = "Mouse_Hat", .price = 1, .height = 14},
    {.of = "animal.hat.hen", .picture = "Hen_Hat", .price = 1, .height = 14},
    {.of = "animal.hat.pig.skin", .picture = "Pig_Hat", .price = 1, .main = pink, .height = 13},
    {.of = "animal.hat.pig", .picture = "Pig_Hat", .price = 1, .height = 13},
    {.of = "animal.hat.frog", .picture = "Frog_Hat", .height = 13},
    {.of = "animal.hat.penguin", .picture = "Penguin_Hat", .price = 2},
    {.of = "animal.hat.monkey", .picture = "Monkey_Hat", .price = 2},
    {.of = "animal.hat.owl", .picture = "Owl_Hat", .price = 2, .height = 13},
    {.of = "animal.hat.bear", .picture = "Bear_Hat", .price = 2, .height = 13},
    {.of = "animal.hat.panda", .picture = "Panda_Hat", .price = 5, .height = 13},
    {.of = "animal.hat.deer", .picture = "Deer_Hat", .price = 5, .height = 15},
    {.of = "animal.hat.dinosaur", .picture = "Dinosaur_Hat", .price = 2, .hides = brow, .trim = gold, .height = 14},
    {.of = "animal.hat.shark", .picture = "Shark_Hat", .price = 10, .fit = hood, .hides = brow, .height = 14},
    {.of = "animal.head.hen", .picture = "Hen_Head", .price = 2, .fit = mask},
    {.of = "animal.head.duck", .picture = "Duck_Head", .price = 2, .fit = mask},
    {.of = "animal.head.rabbit", .picture = "Rabbit_Head", .price = 5, .fit = mask, .height = 15},
    {.of = "animal.head.pig.skin", .picture = "Pig_Head", .price = 2, .fit = mask, .main = pink},
    {.of = "animal.head.pig", .picture = "Pig_Head", .price = 2, .fit = mask},
    {.of = "animal.head.cat", .picture = "Cat_Head", .price = 2, .fit = mask},
    {.of = "animal.head.mouse", .picture = "Mouse_Head", .price = 2, .fit = mask},
    {.of = "animal.head.beagle", .picture = "Beagle_Head", .price = 2, .fit = mask, .trim = dark, .height = 10},
    {.of = "animal.head.doge", .picture = "Shiba_Head", .price = 5, .fit = mask},
    {.of = "animal.head.monkey", .picture = "Monkey_Head", .price = 2, .fit = mask},
    {.of = "animal.head.squirrel", .picture = "Squirrel_Head", .price = 5, .fit = mask},
    {.of = "animal.head.penguin", .picture = "Penguin_Head", .price = 5, .fit = mask, .height = 10},
    {.of = "animal.head.wild_Boar", .picture = "Boar_Head", .price = 5, .fit = mask, .main = {"Brownred", "2_25"}},
    {.of = "animal.head.cow", .picture = "Cow_Head", .price = 5, .fit = mask},
    {.of = "animal.head.horse", .picture = "Horse_Head", .price = 5, .fit = mask, .trim = dark},
    {.of = "animal.head.bear", .picture = "Bear_Head", .price = 2, .fit = mask},
    {.of = "animal.head.panda", .picture = "Panda_Head", .price = 10, .fit = mask},
    {.of = "animal.head.dinosaur", .picture = "Dinosaur_Head", .price = 10, .fit = mask, .trim = gold},
};
// clang-format on

const Design& design_of(const Leaf& leaf) {
    // Tries the rows from the top. A row fits if its steps occur in the path in order, with others
    // allowed between them, so the more precise row must stand first: mexico.thin.mexico above
    // mexico.thin, which would take the same path.
    for (const Design& design : designs) {
        const Steps wanted = steps(design.of);
        auto next = wanted.begin();
        // Moves on by one where the step is the one wanted, and by none otherwise; the test
        // against end() comes first so that nothing is read past the last wanted step. For the row
        // beach.rect.up, a path beach.rect.red.up moves at beach, rect and up, and stays put at
        // red.
        for (const std::string_view step : leaf.steps) next += next != wanted.end() && *next == step;
        // The wanted steps were found, so what else the path holds doesn't matter.
        if (next == wanted.end()) return design;
    }
    // Stops with the path in the message, so a new name needs a row above before the table can be
    // built.
    fail("no design for the hat", leaf.path);
}

Offer offer(const Leaf& leaf) {
    const Design& design = design_of(leaf);
    const std::string name = data_name(leaf, {{"among_Us", "spaceman"},
                                              {"kamado_Nezuko", "pinwheel"},
                                              {"robot_Beryl", "robot"},
                                              {"hashibira_Inosuke", "brown"},
                                              {"doge", "shiba"}});
    // The two families come first and override the rows: the sombreros share one group and so do
    // the horns, whatever their pictures. Otherwise the design's group counts, as for the five
    // Samurai helmets, and failing that its picture, so that Duckbill is a group by itself.
    const std::string_view group = leaf.under("mexico")     ? "Sombrero"
                                   : leaf.has("devil_Horn") ? "Horn"
                                   : design.group.empty()   ? design.picture
                                                            : design.group;
    return {.group = std::string(group), .price = design.price, .data_name = name};
}

// main_of returns these without lightening them, so that white and grey keep the level named in
// the path.
bool neutral(const Shade& shade) { return shade.family == "White" || shade.family == "Grey"; }

// A check that fits returns at once, but for brown fur, which goes on to be lightened. For a horn
// the last six characters of the path, such as ._2._4, are cut off before its colour is read. That
// holds only while both figures have a single digit; a longer one would leave part of the shape in
// the path.
Shade main_of(const Leaf& leaf, const Design& design) {
    // A colour fixed by the design wins over whatever the path names and skips the changes below.
    if (!design.main.family.empty()) return design.main;
    // The figures of a horn are its shape, not levels of its colour.
    Shade shade = leaf.has("devil_Horn") ? Leaf(0, leaf.path.substr(0, leaf.path.size() - 6)).shade(0) : leaf.shade(0);
    if (leaf.under("animal") && leaf.has("black")) return {"Grey", "70"};  // so that its eyes show
    // Must come before the next check, which would return a family ending in _Light unchanged.
    if (leaf.has("brown_B_Light") && leaf.under("japanese")) return darker(straw, 0.25f);
    // Returns before the lightening at the end, so these keep the level that the path gives.
    if (neutral(shade) || shade.family.ends_with("_Light")) return shade;
    // Only the beach hats drawn as Straw_ turn to straw; a Cloth_ hat in Brown_B stays brown and
    // is lightened below.
    if (design.picture.starts_with("Straw") && shade.family == "Brown_B") return straw;
    // No return here: brown fur changes its family at the same level, is lightened by 0.25 and
    // then by 1 more below.
    if (leaf.under("animal") && shade.family == "Brown_B") shade = lighter({"Brownred", shade.level}, 0.25f);
    // Shade and outline darken a tint, and fur is softer than cloth.
    return lighter(shade, leaf.under("animal") ? 1 : 0.25f);
}

// The order decides. A design without a trim gets none, even if the path names a second colour; a
// second colour beats the one in the design; only then do dark and contrast look at `main`, which
// must be the finished shade from main_of.
Shade trim_of(const Leaf& leaf, const Design& design, const Shade& main) {
    // The empty shade makes the layer function in hat_of leave the trim out.
    if (design.trim.family.empty()) return {};
    // So the trim of a row does two things: it says that the picture has such a layer, and gives
    // its colour where the path names just one.
    if (leaf.shades.size() > 1) return leaf.shade(1);
    if (design.trim.family == dark.family) return darker(main, main.family == charcoal.family ? 1 : 2);
    // A white trim wouldn't show on a white hat, so that one gets blue.
    if (design.trim.family == contrast.family) return main.family == "White" ? Shade{"Blue_A", "2"} : white;
    return design.trim;
}

Dressing_Hat hat_of(const Leaf& leaf) {
    const Design& design = design_of(leaf);
    const Shade main = main_of(leaf, design), trim = trim_of(leaf, design, main);
    // Hood and mask are alike for the hair and for the stretching of the head; they part ways at
    // the face, where a mask hides every part.
    const bool covers_head = design.fit == hood || design.fit == mask;
    // For a mask `all` replaces the row's own flags, so the rows of masks need not list what they
    // hide.
    const int hides = design.fit == mask ? all : design.hides;

    Dressing_Hat hat;
    // Each layer has a fixed index in hat.hat, so one that is skipped leaves its entry at the
    // defaults and the others don't move up.
    const auto layer = [&](int at, const char* word, const Shade& shade, int depth) {
        if (design.picture.empty() || shade.family.empty()) return;
        // The name is the picture followed by the word: Baseball with _Trim gives Baseball_Trim.
        hat.hat[at] = {.enable = true,
                       .sprite_Name = std::string(design.picture) + word,
                       .color = color_of(shade),
                       .depth = depth};
    };
    // The one layer at the back depth. It takes the main colour like the layer in front, so that
    // the two match when the hat is dyed.
    layer(0, "_Behind", main, hat_Kinds.depth.back);
    layer(1, "_Main", main, hat_Kinds.depth.front);
    layer(2, "_Trim", trim, hat_Kinds.depth.front);
    // Gets white instead of main or trim, so dyeing the hat doesn't touch it.
    layer(3, "_Fixed", white, hat_Kinds.depth.front);

    hat.hair.common = hat.hair.back = !covers_head;
    // This is what tells a cap from a loose hat, since both keep the hair: the loose one leaves it
    // uncut.
    hat.hair.cover.change = design.fit != loose;
    // The first position is the same for each fit; only the second moves out, from x = 1 to x = 3
    // for a mask.
    hat.pivot.nose_Plus.position = {Vec2{1, -0.5f}, {design.fit == mask ? 3.f : 1.f, -0.5f}};  // at the tip of a muzzle
    hat.pivot.offset_Disables.fill(covers_head);  // a head that stretched would come out of it
    // Some parts go by another name here: glasses sets eyes_Parts and cheeks sets face_Plus. No
    // row lists head among what it hides, so the head itself goes only with a mask, by way of
    // `all`.
    hat.face.disable = {.head = (hides & head) != 0,
                        .brow = (hides & brow) != 0,
                        .eyes = (hides & eyes) != 0,
                        .eyes_Parts = (hides & glasses) != 0,
                        .nose = (hides & nose) != 0,
                        .beard = (hides & beard) != 0,
                        .mouth = (hides & mouth) != 0,
                        .face_Plus = (hides & cheeks) != 0};
    return hat;
}

}  // namespace

// Both functions look the design up for themselves, so moving a row can change the price, group
// and look of a hat together.
void hat_table() { sold_table(sold_hats, hat_names, offer, hat_of); }
