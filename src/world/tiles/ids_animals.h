/*
 * Describes the variants of animals, vehicles and toys as nested structs whose innermost members
 * are ints. A shape holds no numbers of its own; whoever uses it as a member fills it. The path to
 * an int spells out the variant, and its place follows from the order of declaration. Animals_
 * gathers the animal shapes into one list, so a change to one of them moves what comes after it
 * there.
 */
#pragma once
// clang-format off

// One kind of animal, vehicle or toy each. The same shapes number tiles and living objects.
struct Hen_ { int white, brown; };
struct Duck_ { int white, mallard; };

// Holds 16 variants: 9 in one_Tone and 7 in two_Tone. A seventeenth added here would move pig and
// all that follows it in Animals_ by one place.
struct Rabbit_ {
    struct {
        struct { int standard, eye__Red; } white;
        struct { int _1, _2, _3; } brown_B;
        struct { int _1, _2; } brown_A;
        int grey, black;
    } one_Tone;
    struct {
        struct {
            struct { int _1, _2, _3; } brown_B;
            struct { int _1, _2; } brown_A;
            int grey, black;
        } white;
    } two_Tone;
};

// Doubles a variant wherever it stands in place of an int, with male always before female.
struct Gender_ { int male, female; };

// Holds 11 pairs, so 22 ints. _2 and _3 share one struct, so a pattern added there appears in both
// browns.
struct Pig_ {
    struct {
        struct { Gender_ pink; } hoof;
        Gender_ standard;
    } skin;
    struct {
        struct {
            Gender_ standard;
            struct { Gender_ pink; } other;
            struct { Gender_ white; } dapple;
        } _2, _3;
    } brown_B;
    struct {
        Gender_ standard;
        struct { Gender_ white; } dapple;
    } black;
    Gender_ white;
};

struct White_Black_ { int white, black; };

// white is a pair and black a single int, so white.black and black are two different sheep.
struct Sheep_ {
    White_Black_ white;
    struct { White_Black_ _1, _2, _3; } brown_B;
    int black;
    struct { int white, black, pink; } pink;
};

// Each name joins six colours with double underscores, and their order matters. Some differ only
// near the end: two names begin with brown_A_2__Brown_A_5__White__Brown_A_2, and the last two
// colours tell them apart.
struct Horse_ {
    int brown_A_2__Brown_A_5__Brown_A_1__Brown_A_2__Brown_A_2__Brown_A_2,
        brown_B_2__Brown_A_5__Brown_B_1__Brown_B_2__Brown_B_2__Brown_B_2,
        brown_B_3__Brown_A_5__Brown_B_1__Brown_B_3__Brown_B_3__Brown_B_3,
        orange_A_3__Brown_A_5__Orange_A_1__Orange_A_3__Orange_A_3__Orange_A_3,
        grey_70__Grey_95__Grey_40__Grey_70__Grey_70__Grey_70,
        brown_A_2__Brown_A_5__White__Brown_A_2__Brown_A_3__Brown_A_3,
        brown_A_2__Brown_A_5__White__Brown_A_2__White__White,
        brown_B_2__Brown_A_5__White__Brown_B_2__Brown_B_1__Brown_B_2,
        brown_B_2__Brown_A_5__White__Brown_B_2__White__White,
        brown_B_3__Brown_A_5__Brown_B_1__Brown_B_3__Brown_B_1__Grey_30,
        brown_B_3__Orange_A_3__Skin__Brown_B_3__Brown_B_1__Brown_A_3,
        orange_A_3__Brown_A_5__White__Orange_A_3__White__White,
        orange_A_3__Yellow_1__Orange_A_2__Orange_A_3__Orange_A_3__Brown_A_3,
        grey_70__Grey_95__White__Grey_70__White__White, brown_A_2__Brown_A_5__White__White__White__White,
        brown_B_2__Brown_A_5__White__White__White__White, brown_B_3__Brown_A_5__White__White__White__White,
        orange_A_3__Brown_A_5__White__White__White__White, grey_70__Grey_95__White__White__White__White,
        white__White__White__White__White__White;
};

struct Cow_ {
    struct {
        // Members of one struct cannot share a name, so the group is _white and the plain pair
        // beside it is white. The same underscore marks groups in other shapes.
        struct {
            Gender_ black;
            // Runs downwards from _3 to _1, unlike brown_B in the rabbit and the sheep. Sorting it
            // would change places without changing a path, which the compiler would not notice.
            struct { Gender_ _3, _2, _1; } brown_B;
            Gender_ purple, pink;
        } _white;
        Gender_ white;
    } dairy;
    struct {
        struct { Gender_ _2, _1; } brown_B;
        struct { Gender_ _2; } brown_A;
        Gender_ black;
        struct { Gender_ black; } _white;
    } taurus;
};

// The pair that Deer_ repeats for its colours. The two names differ by one underscore only.
struct Deer__ { int antler, standard; };

struct Deer_ {
    Deer__ antler_S;
    struct { struct { Deer__ brown_B, pink; } ear; } speckle;
    int lower__White, lower__Head__White;
    struct { Deer__ standard, tail__White, face__Brown_A; } brown_B;
    struct { Deer__ standard, tail__White, face__Grey; } brown_A;
    Deer__ orange_A;
    // Not a Deer__ pair: the antlers come in two colours here, so antler is a group and there are
    // three ints.
    struct {
        struct { int brown_B, white; } antler;
        int standard;
    } white;
    struct { int brown_B, black; } antler_L;
};

// The groups begin with an underscore, and the number in _1 to _4 is not the one in brown_B_0 to
// brown_B_3: _1 goes with brown_B_0, _2 with brown_B_1.
struct Alpaca_ {
    int white;
    struct { int white; } _grey;
    struct {
        struct { int brown_B_0, white; } _1;
        struct { int brown_B_1, white; } _2;
        struct { int brown_B_2, black; } _3;
        struct { int brown_B_3, black; } _4;
    } _brown_B;
    struct { int black, white; } _black;
};

struct Sparrow_ { int brown, red, orange_A, orange_B, green, greenblue, blue, purple, pink, grey, black; };

// small and middle share one struct of 14 colours, which makes 28 fish; a new colour adds one to
// each size.
struct Fish_ {
    struct {
        int red, orange, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_B, grey, black,
            white;
    } small, middle;
};

struct Turtle_ {
    struct { int brown_B__Brown_B, brown_A__Brown_A, green_B__Brown_B; } green_A, brown_A;
    struct {
        int green_B__Brown_B, red__Brown_B, orange__Brown_B, yellow__Brown_B, blue__Brown_B, purple__Brown_B,
            pink__Brown_B;
    } skin;
    struct { int grey__Grey; } grey;
};

struct Crab_ {
    int orange_A, red, orange_B, yellow, green_A, green_B, greenblue, blue, purple, pink, brown_A, brown_B, black,
        white;
};

// Five separate groups, not combinations: 2 + 8 + 15 + 4 + 15 gives 44 bats. A wing colour cannot
// be joined with an eye colour.
struct Bat_ {
    struct { int black, red; } standard;
    struct {
        int neck__BrnB_4, full__BrnB_4, neck__OrgB, full__OrgB, neck__BrnB_1, full__BrnB_1,
            neck__BrnB_1___Body__BrnB_4, neck__BrnB_1___Full__BrnB_4;
    } body;
    struct {
        int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink_A, pink_B,
            brown_A, brown_B, grey;
    } wing;
    struct { int black__Pink, grey__Pink, white__Black, white__Yellow; } _color;
    struct {
        int orange_A, orange_B, yellow, green_A, green_B, green_Light, greenblue, blue_A, blue_B, blue_Light, purple,
            purple_Light, pink, brown_B, white;
    } eye;
};

struct Ladybug__ { int standard, fleck; };
// Has the same layout as Ladybug__1_2_3_ but other member names. Colours using this one have no
// _1, and those using the other have no _4, so a wrong shade does not compile.
struct Ladybug__2_3_4_ { Ladybug__ _2, _3, _4; };
struct Ladybug__1_2_3_ { Ladybug__ _1, _2, _3; };

// Each shade is a pair, so the 45 pairs give 90 ints. brnA and brnB have four shades, and golden,
// yew, wht and blk have one.
struct Ladybug_ {
    Ladybug__2_3_4_ red, orgA, orgB;
    Ladybug__ yew, golden;
    Ladybug__2_3_4_ grnA, grnB;
    Ladybug__1_2_3_ gnbu, bluA;
    Ladybug__2_3_4_ bluB;
    Ladybug__1_2_3_ ppl, pnk;
    struct { Ladybug__ _1, _2, _3, _4; } brnA, brnB;
    Ladybug__ wht;
    struct { Ladybug__ _30, _50, _70; } gry;
    Ladybug__ blk;
};

// The part before the double underscore gives the body colours and the part after it the eyes.
// Shades are written into the names, so these 34 variants stay in one flat list.
struct Spider_ {
    int body_Blk__Eye_Gry, body_Blk__Eye_Red, body_BrnB3_Blk__Eye_Blk, body_BrnB4_Blk__Eye_Blk,
        body_BrnB5_Blk__Eye_Blk, body_BrnB2__Eye_Blk, body_BrnB3__Eye_Blk, body_BrnB4__Eye_Blk, body_BrnB5__Eye_Blk,
        body_GryDk__Eye_Blk, body_Wht__Eye_Blk, body_Blk_Red4__Eye_Blk, body_BrnB5_OrgA3__Eye_Blk,
        body_OrgA3__Eye_Blk, body_OrgA4__Eye_Blk, body_Yew__Eye_Blk, body_GrnA3__Eye_Blk, body_GrnA4__Eye_Blk,
        body_BluB2__Eye_Blk, body_BluB4__Eye_Blk, body_Ppl3_Blk__Eye_Blk, body_Blk_OrgA3_Blk__Eye_Gry,
        body_Blk_OrgA3_Wht__Eye_Gry, body_Blk_Wht__Eye_Gry, body_Blk_OrgA3__Eye_Gry, body_Blk_OrgB3__Eye_Gry,
        body_Blk_Yew__Eye_Gry, body_Blk_BluA2__Eye_Gry, body_Gry_BluB3_Red_OrgB__Eye_Blk,
        body_Gry_OrgB3_Gnbu3_Gry__Eye_Blk, body_Gry_Gnbu1_OrgA3__Eye_Blk, body_Gry_BluA1_Blk__Eye_Blk,
        body_Gry_BluB4_OrgB3__Eye_Blk, body_Gry_Ppl2_Blk__Eye_Blk;
};

struct Cockroach_ { int brnB, blk, orgA, yew; };

// A living animal and its item in the catalogue have one list, so they have the same names and order.
struct Animals_ {
    Hen_ hen;
    int chickren;
    Duck_ duck;
    int duckling;
    Rabbit_ rabbit;
    Pig_ pig;
    Sheep_ sheep;
    Horse_ horse;
    Cow_ cow;
    Deer_ deer;
    Alpaca_ alpaca;
    Sparrow_ sparrow;
    Fish_ fish;
    Turtle_ turtle;
    Crab_ crab;
    Bat_ bat;
    Ladybug_ ladybug;
    Spider_ spider;
    Cockroach_ cockroach;
};

struct Bicycle_ { int red, orange_B, blue_B, yellow, green_Light, blue_Light, purple_B, pink_A, white, golden, black; };
struct Motorcycle_ { int red, orange_A, yellow, green_B, blue_B, purple_B, pink_A, white, black; };
struct Car_ { int red, blue_B, green_B, pink_A; };
// Similar to Gacha_Ball_ but not interchangeable: this one has a single blue and a white, the
// other has blue_A, blue_B, greenblue and grey.
struct Object_ { int red, orange_A, orange_B, yellow, green_A, green_B, blue, purple, pink, brown_B, black, white; };

struct Gacha_Ball_ {
    int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_B, grey,
        black;
};
