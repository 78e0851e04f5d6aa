// Slight, on thin legs, all ears. Inks: b body, s speckles, u belly and throat, l flanks and legs, f face, j jaw,
// z muzzle, n nose, i inside of the ear, t tail, v its underside, a antlers, r ruff, h hooves,
// e the ring round the eye.
#include "content/pictures/objects/herd/beast.h"
// clang-format off

namespace herd {

// Draws the deer and dresses it from three choices: a hide, an antler colour and an antler size. A
// table joins them, one row per coat, so that several coats can share a hide and the order of the
// rows is the numbering of the coats. deer() looks up the row, fills in the colours its hide
// leaves open, and passes on one body drawing together with pointers to the antlers seen from the
// side and from the front.
static Beast drawn_deer() {
    // The legs hang at 23 - 7 = 16, longer than the cow's 14 though the back is lower. A flight of
    // 0.5 puts the stretched moment of the gallop halfway between frames 0 and 1. The tail is a
    // small picture here, so it has no length or widths.
    return {
        .animal = Animal::deer,
        .trunk = piece(R"(
            ....bbbbbbbb**bbbbbbb....
            ..bbbbbsbbbbbbbsbbbbbbb..
            .bbbsbbbbbssbbbbbbsbbbbb.
            ubbbbbbbbbbbbbbbbbbbbbbbb
            ubbbbbssbbbbbsbbssbbbbbbb
            uubsbbbbbbsbbbbbbbbbbbbbb
            ulbbbbbbbbbbbbbbbbbbbbllu
            .llllllllLlllllllllllllu.
            .lllllllLuuuuuuuuuLllllu.
            ..llllllLuuuuuuuuuLllll..
            ...........uuuuuuu.......)"),
        .head = piece(R"(
            bbbb....BB.........
            biiib..BBB.........
            biiiib.BBB.........
            .biiibbbbbb........
            ..bbbbbbbbbb.......
            ...bbbbbbbfff......
            ...bbbbbfffff......
            ...bbbbfffffff.....
            ...bbbbff**ffff....
            ...bbbbffffffffzznn
            ...bbbbbffffffzzznn
            ...j+++jjjjjjjzzzz.
            ....jjjjjjjj=zzzz..
            ......jjjjjjj==z...)"),
        .front = face(R"(
            bbb.........
            biibb.......
            biiiib......
            .biiib..bbbb
            ..bbbbbbbbbb
            ....bbbbbbbf
            ....bbffffff
            ....bfffffff
            ....bff**fff
            ....bfffffff
            ....jjffffzz
            ....+++jjzzn
            .....jjjjzzn
            ......jjjzzz
            .........zzz)"),
        .back = 23, .hip = {-9, -7}, .shoulder = {8, -7}, .withers = {8, -4}, .dock = {-12, -2},
        .legs = {.thigh = 4, .shin = 2, .fore = "lllh", .hind = "lllh", .stride = 5, .lift = 5},
        .neck = {.root = 8, .top = 6, .nape = {-3, -3}, .throat = 'u', .seamless = true},
        .tail = {.stub = piece(R"(
            tt....
            vtt...
            vvtt..
            vvvttt
            .vvv**
            ..vvvv)")},
        .eye = {21, 34}, .eye_Turned = {23, 31}, .eye_Grazing = {23, 9}, .grazing = 55, .flight = 0.5f,
        .doe_Eyed = true, .icon = {.eye = {2, 16}, .back = 13, .length = 17},
    };
}

// From the side and from the front: spikes, forks, and a stag's crown.
static const Piece* antlers(int size) {
    // Static, because the caller passes on pointers into it. The first index is the size, the
    // second the view: 0 from the side, 1 from the front. In all six drawings the ** lies five
    // rows below the lowest row of antler; keep that gap when redrawing one.
    static const Piece all[3][2] = {
        {piece(R"(
            a....A
            a....A
            aa..AA
            aa..AA
            aa..AA
            ......
            ......
            ......
            ......
            ..**..)"),
         face(R"(
            .a...
            .a...
            .aa..
            .aa..
            .aa..
            .....
            .....
            .....
            .....
            **...)")},
        {piece(R"(
            a...a.........A
            a...a.....A...A
            aa..a.....A..AA
            .aaaa.....AAAA.
            ...aa......AA..
            a..aa.....AA...
            aaaaaa...AA....
            ....aaa.AA.....
            .....aa.AA.....
            .....aa.AA.....
            ...............
            ...............
            ...............
            ...............
            .......**......)"),
         face(R"(
            a...a....
            a...a....
            aa..a....
            .aaaa....
            ...aa...a
            ...aa..aa
            ....aaaa.
            .....aa..
            .....aa..
            .........
            .........
            .........
            .........
            ....**...)")},
        {piece(R"(
            ....a..................A.
            a...a...a..........A...A.
            a...a...a..........A..AA.
            aa..aa..a......A...AAAA..
            .aaaaaaaa......A..AAA...A
            .....aaa.......AAAAA...AA
            a.....aa...a....AAAAAAAA.
            aaa...aaa..a...AAA.......
            ..aaaaaaaaaa..AAA........
            ........aaa..AAA.........
            .........aaa.AA..........
            ..........aa.AA..........
            .........................
            .........................
            .........................
            .........................
            ............**...........)"),
         face(R"(
            ....a.......
            a...a...a...
            a...a...a...
            aa..aa.aa...
            .aaaaaaa....
            ....aaa...a.
            .a...aaa.aa.
            .aaaaaaaaa..
            .......aaa..
            ........aa..
            ............
            ............
            ............
            ............
            .......**...)")},
    };
    // Points at the side view of the pair, and the front view is the next element, which is why
    // deer() adds 1. The size must be 0 to 2.
    return all[size];
}

namespace {

constexpr auto &a = P::_brown.a, &b = P::_brown.b, &orange = P::_orange.a, &pink = P::_pink.a;
constexpr auto& grey = P::_grey;
// none has two readings below: in a hide it gives way to the colour of the body, while as the
// antler colour of a row it stays none.
constexpr Color none = inks::none, white = P::white;

// What a hide doesn't name has the colour of the body.
struct Hide {
    // The hides are written by position, so the order here matters. Colours after under_Tail may
    // be left off, or filled with none to reach a later one, as stag does to set its nose. Nose
    // and hoof are not replaced by the body colour; they fall back to the greys given here.
    Color body, socket, ear, muzzle, tail, under_Tail, belly = none, speckles = none, legs = none, face = none,
          jaw = none, nose = grey._95, hoof = grey._85;
};
// Example of reading by position: brown_Masked names a belly, skips speckles and legs with none,
// then gives a._2 to face and jaw. The two Flag hides differ from brown and dun in the two tail
// colours alone.
constexpr Hide young{b._2_75, b._1_5, pink._1_5, b._1_5, b._4, grey._5, grey._20},
    spotted{b._2_75, b._1_5, b._2, b._1_5, b._4, grey._5, grey._20, grey._10},
    spotted_Pink{b._2_75, b._1_5, pink._1_5, b._1_5, b._4, grey._5, grey._20, grey._10},
    pied{b._2_75, b._1_5, b._2, white, white, grey._15, white, grey._10, grey._10, none, grey._15, grey._95,
         grey._35},
    pied_Head{b._2_75, white, b._2, white, white, grey._15, white, grey._10, grey._10, grey._10, grey._10, pink._1,
              grey._35},
    brown{b._2_75, b._1_5, b._2, b._1_5, b._4, b._4}, brown_Flag{b._2_75, b._1_5, b._2, b._1_5, grey._85, grey._5},
    brown_Masked{b._2_75, a._1, grey._10, grey._15, b._4, grey._5, grey._20, none, none, a._2, a._2},
    dun{a._3, a._2, a._2, a._2, a._4, a._4}, dun_Flag{a._3, a._2, a._2, a._2, grey._85, grey._5},
    dun_Masked{a._3, grey._10, grey._10, grey._15, a._4, grey._5, grey._20, none, none, grey._40, grey._40},
    red{orange._3_25, orange._2, a._1_5, orange._2, orange._4, orange._1},
    albino{grey._5, white, pink._1_25, white, white, grey._15, none, none, none, none, none, pink._1, grey._35},
    stag{b._3_25, b._2, b._2_25, b._2, b._4, b._4, none, none, none, none, none, b._5},
    black_Stag{grey._80, grey._65, grey._30, grey._65, grey._85, grey._5};

// The values index the drawings in antlers(), so both must keep the same order.
enum Size { spikes, forks, crown };
// The index is the coat: 0 is young with spikes, 1 the same hide without antlers, 26 black_Stag
// with a crown. The hide is held by reference, so that deer() can recognise it by its address.
constexpr struct { const Hide& hide; Color antlers = none; Size size = forks; } rows[] = {
    {young, b._2, spikes}, {young}, {spotted, b._2}, {spotted}, {spotted_Pink, b._2}, {spotted_Pink}, {pied},
    {pied_Head}, {brown, b._4}, {brown}, {brown_Flag, b._4}, {brown_Flag}, {brown_Masked, b._2}, {brown_Masked},
    {dun, a._4}, {dun}, {dun_Flag, a._3}, {dun_Flag}, {dun_Masked, a._3}, {dun_Masked}, {red, a._2_5}, {red},
    {albino, b._3}, {albino, white}, {albino}, {stag, b._4, crown}, {black_Stag, a._1, crown},
};
// Adding or dropping a row stops the build until the count in coats agrees. deer() leans on this
// when it indexes by coat.
static_assert(std::size(rows) == coats[static_cast<int>(Animal::deer)]);

}  // namespace

Dress deer(int coat) {
    static const Beast beast = drawn_deer();
    const auto& row = rows[coat];
    const Hide& hide = row.hide;
    // For red, which names nothing after under_Tail, this paints belly, speckles, legs, face and
    // jaw in the body's orange._3_25, so the speckles disappear.
    const auto own = [&](Color color) { return color == none ? hide.body : color; };
    // A coat without antlers still gets the drawing of the forks, its default size, but with none
    // as the ink for a.
    Dress dress{beast,
            {{'b', hide.body}, {'i', hide.ear}, {'z', hide.muzzle}, {'t', hide.tail}, {'v', hide.under_Tail},
             {'u', own(hide.belly)}, {'s', own(hide.speckles)}, {'l', own(hide.legs)}, {'f', own(hide.face)},
             {'j', own(hide.jaw)}, {'n', hide.nose}, {'h', hide.hoof}, {'a', row.antlers},
             {'e', hide.socket}, {'r', blend(hide.body, P::black, 0.25f)}},
            dark(hide.body), row.size == crown, antlers(row.size), antlers(row.size) + 1};
    dress.sockets = true;
    // Compares addresses, not colours: a second hide with equal values would not match. The extra
    // ink goes to coats 22 to 24.
    if (&hide == &albino) dress.coat.push_back({'@', P::_pink.a._4});
    // Coat 7 alone uses this hide.
    if (&hide == &pied_Head) dress.coat.push_back({'@', P::_greenblue._4});
    return dress;
}

}  // namespace herd
