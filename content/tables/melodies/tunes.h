/*
 * Holds the melodies as constant data, which compose.cpp walks from top to bottom, writing a row
 * for each. There the score is repeated for its verses, read into notes and turned into key codes
 * with intervals, while name, price and tempo pass through nearly as they stand. A new tune is one
 * more entry here, together with its title in the texts. Entries name their fields, and C++ wants
 * those in the order of declaration, so moving a field in Tune means reordering the entries that
 * use it.
 */
#pragma once

// Old tunes that belong to everybody, and five of our own, in the notation of content/sounds/kit/score.h. One voice,
// and white keys only, since two keyboards have no others; each in the key that leaves the middle octave least often.
struct Tune {
    // compose.cpp writes it as the first cell and puts "tune." before it to look up the titles, so
    // "Bingo" needs a text called "tune.Bingo" in each language. Two tunes with one name would
    // share their title, so keep the names distinct.
    const char* data_Name;  // names the mark of a purchase, and its title in content/texts/: never change it
    // Zero, the default, means that there is no price: the table then gets "_" instead of a
    // number. The first four tunes rely on this by leaving the field out.
    int price = 0;
    // Counts quarters also where the bar has six eighths. At 120 a quarter lasts half a second,
    // and a bar of eight eighths two seconds. The number is only copied to the front of the sheet
    // music; holds and intervals are reckoned in beats, so another tempo changes none of them and
    // cannot push a tune over the limits in compose.cpp.
    int tempo = 120;  // quarters in a minute
    // The same unit as the numbers after the colons in a score, where a length stays in force
    // until the next one is given. "c4:2 c4 g4 g4" is 2 + 2 + 2 + 2 = 8, and "a4 a4 g4:4" after it
    // is 2 + 2 + 4 = 8. With 6 the bar holds three quarters or two groups of three eighths. A tune
    // that starts with an upbeat fills its first bar with a rest, as in "r:6 c4:1 d4" for 8 or
    // "r:4 c4:2" for 6.
    int bar = 8;      // eighths
    // How often the whole score is played, upbeat included. The end therefore has to lead back
    // into the beginning, and the interval between them must keep to the limits in compose.cpp, 25
    // to 500 hundredths of a beat. Bingo, with a quarter as the beat, ends on a note of 100 that
    // is not held and begins with a rest of 350, which makes 450 at the repeat. The same rest
    // before the first verse is dropped.
    int verses = 1;
    // Has no default and must be given, since left out it would be null, and compose.cpp appends
    // it to a string. The text has to end so that it can be followed by itself when there are
    // several verses. The shortest note in use, 0.5 of an eighth in Happy_Birthday_to_You, is a
    // quarter of a beat and so just reaches the smallest interval of 25; a shorter one would be
    // refused. Long notes stay within the upper limit because their hold is taken off first:
    // "c4:8" is four beats, held for 300, which leaves 100 before the next.
    const char* score;
};

// clang-format off
inline constexpr Tune tunes[] = {
    {.data_Name = "Twinkle_Twinkle_Little_Star", .tempo = 100, .score = R"(
        c4:2 c4 g4 g4 | a4 a4 g4:4 | f4:2 f4 e4 e4 | d4 d4 c4:4 |
        g4:2 g4 f4 f4 | e4 e4 d4:4 | g4:2 g4 f4 f4 | e4 e4 d4:4 |
        c4:2 c4 g4 g4 | a4 a4 g4:4 | f4:2 f4 e4 e4 | d4 d4 c4:4 |)"},

    {.data_Name = "London_Bridge_Is_Falling_Down", .verses = 2, .score = R"(
        g4:3 a4:1 g4:2 f4 | e4 f4 g4:4 | d4:2 e4 f4:4 | e4:2 f4 g4:4 |
        g4:3 a4:1 g4:2 f4 | e4 f4 g4:4 | d4 g4 | e4:2 c4:6 |)"},

    {.data_Name = "Mary_Had_a_Little_Lamb", .verses = 2, .score = R"(
        e4:3 d4:1 c4:2 d4 | e4 e4 e4:4 | d4:2 d4 d4:4 | e4:2 g4 g4:4 |
        e4:3 d4:1 c4:2 d4 | e4 e4 e4 e4 | d4 d4 e4 d4 | c4:8 |)"},

    {.data_Name = "Finger_Family", .tempo = 108, .score = R"(
        c4:2 g4 e4 g4 | a4:1 g4 f4 a4 g4:4 | f4:2 c5 a4 f4 | e4:1 f4 g4 e4 d4:4 |
        c4:2 g4 e4 g4 | a4:1 b4 c5 a4 g4:2 e4 | f4 a4:1 f4 d4:2 g4 | c4:6 r:2 |
        a4 r a4:1 b4 c5:2 | g4 r e4:1 f4 g4:2 | f4 d4 e4 c4 | d4:1 e4 f4 a4 g4:4 |
        c4:2 g4 e4 g4 | a4:1 b4 c5 a4 g4:2 e4 | f4 a4:1 f4 g4:2 b4 | c5:8 |)"},

    {.data_Name = "Lightly_Row", .price = 2, .tempo = 132, .score = R"(
        g4:2 e4 e4:4 | f4:2 d4 d4:4 | c4:2 d4 e4 f4 | g4 g4 g4:4 |
        g4:2 e4 e4 e4 | f4 d4 d4 d4 | c4 e4 g4 g4 | e4 e4 e4:4 |
        d4:2 d4 d4 d4 | d4 e4 f4:4 | e4:2 e4 e4 e4 | e4 f4 g4:4 |
        g4:2 e4 e4 e4 | f4 d4 d4 d4 | c4 e4 g4 g4 | c4:8 |)"},

    {.data_Name = "This_Old_Man", .price = 2, .tempo = 132, .verses = 2, .score = R"(
        g4:2 e4 g4:4 | g4:2 e4 g4:4 | a4:2 g4 f4 e4 | d4 e4 f4 e4:1 f4 |
        g4:2 c4 c4:1 c4 c4:2 | c4:1 d4 e4 f4 g4:4 | g4:2 d4 d4 f4 | e4 d4 c4:4 |)"},

    {.data_Name = "Jingle_Bells", .price = 3, .tempo = 160, .score = R"(
        g3:2 e4 d4 c4 | g3:6 g3:1 g3 | g3:2 e4 d4 c4 | a3:8 |
        a3:2 f4 e4 d4 | b3:8 | g4:2 g4 f4 d4 | e4:8 |
        g3:2 e4 d4 c4 | g3:8 | g3:2 e4 d4 c4 | a3:6 a3:2 |
        a3 f4 e4 d4 | g4 g4 g4 g4 | a4 g4 f4 d4 | c4:4 g4 |
        e4:2 e4 e4:4 | e4:2 e4 e4:4 | e4:2 g4 c4:3 d4:1 | e4:8 |
        f4:2 f4 f4:3 f4:1 | f4:2 e4 e4 e4:1 e4 | e4:2 d4 d4 e4 | d4:4 g4 |
        e4:2 e4 e4:4 | e4:2 e4 e4:4 | e4:2 g4 c4:3 d4:1 | e4:8 |
        f4:2 f4 f4:3 f4:1 | f4:2 e4 e4 e4:1 e4 | g4:2 g4 f4 d4 | c4:8 |)"},

    {.data_Name = "Oh_Susanna", .price = 3, .tempo = 152, .score = R"(
        r:6 c4:1 d4 |
        e4:2 g4 g4:3 a4:1 | g4:2 e4 c4:3 d4:1 | e4:2 e4 d4 c4 | d4:6 c4:1 d4 |
        e4:2 g4 g4:3 a4:1 | g4:2 e4 c4:3 d4:1 | e4:2 e4 d4 d4 | c4:6 c4:1 d4 |
        e4:2 g4 g4:3 a4:1 | g4:2 e4 c4:3 d4:1 | e4:2 e4 d4 c4 | d4:6 c4:1 d4 |
        e4:2 g4 g4:3 a4:1 | g4:2 e4 c4:3 d4:1 | e4:2 e4 d4 d4 | c4:8 |
        f4:4 f4 | a4:2 a4:4 a4:2 | g4 g4 e4 c4 | d4:6 c4:1 d4 |
        e4:2 g4 g4:3 a4:1 | g4:2 e4 c4:3 d4:1 | e4:2 e4 d4 d4 | c4:8 |)"},

    {.data_Name = "My_Bonnie_Lies_over_the_Ocean", .price = 3, .tempo = 150, .bar = 6,
     .score = R"(
        r:4 c4:2 |
        a4:3 g4:1 f4:2 | g4 f4 d4 | c4 a3:4 | - c4:2 | a4:3 g4:1 f4:2 | f4 e4 f4 | g4:6 | -:4 c4:2 |
        a4:3 g4:1 f4:2 | g4 f4 d4 | c4 a3:4 | - c4:2 | d4 g4 f4 | e4 d4 e4 | f4:6 | -:4 r:2 |
        c4:6 | f4 | d4 | g4:4 f4:2 | e4 e4 e4 | e4 d4 e4 | f4:4 g4:2 | a4:6 |
        c4 | f4 | d4 | g4:4 f4:2 | e4 e4 e4 | e4 d4 e4 | f4:6 | -:4 r:2 |)"},

    {.data_Name = "Row_Row_Row_Your_Boat", .price = 2, .bar = 6, .verses = 2,
     .score = R"(
        c4:3 c4 | c4:2 d4:1 e4:3 | e4:2 d4:1 e4:2 f4:1 | g4:6 |
        c5:1 c5 c5 g4 g4 g4 | e4 e4 e4 c4 c4 c4 | g4:2 f4:1 e4:2 d4:1 | c4:6 |)"},

    {.data_Name = "Are_You_Sleeping", .price = 2, .tempo = 112, .verses = 2, .score = R"(
        c4:2 d4 e4 c4 | c4 d4 e4 c4 | e4 f4 g4:4 | e4:2 f4 g4:4 |
        g4:1 a4 g4 f4 e4:2 c4 | g4:1 a4 g4 f4 e4:2 c4 | c4 g3 c4:4 | c4:2 g3 c4:4 |)"},

    {.data_Name = "Allouette", .price = 3, .tempo = 108, .score = R"(
        c4:3 d4:1 e4:2 e4 | d4:1 c4 d4 e4 c4:2 g3 | c4:3 d4:1 e4:2 e4 | d4:1 c4 d4 e4 c4:4 |
        c4:1 c4 c4 e4 g4 g4 g4:2 | g4:1 a4 g4 f4 e4 d4 c4:2 |
        g4:1 g4 g4:2 g3:1 g3 g3:2 | g4:1 g4 g4:2 g3:1 g3 g3:2 | g4 f4 e4 d4 |
        c4:3 d4:1 e4:2 e4 | d4:1 c4 d4 e4 c4:2 g3 | c4:3 d4:1 e4:2 e4 | d4:1 c4 d4 e4 c4:4 |)"},

    {.data_Name = "Did_You_Ever_See_a_Lassie", .price = 3, .tempo = 132,
     .bar = 6, .score = R"(
        r:4 c4:1 e4 |
        g4:3 a4:1 g4 f4 | e4:2 c4 c4 | d4 g3 g3 | e4 c4 c4:1 e4 |
        g4:3 a4:1 g4 f4 | e4:2 c4 c4 | d4 g3 g3 | c4:4 c4:2 |
        d4 g3 g3 | e4 c4 c4 | d4 g3 g3 | e4 c4 c4:1 e4 |
        g4:3 a4:1 g4 f4 | e4:2 c4 c4 | d4 g3 g3 | c4:6 |)"},

    {.data_Name = "Polly_Wolly_Doodle", .price = 3, .tempo = 132, .score = R"(
        r:6 c4:1 d4 |
        e4:2 e4 c4 c4:1 d4 | e4:2 e4 c4 c4:1 d4 | e4 e4 e4 e4 f4 f4 e4 e4 | d4:6 b3:1 c4 |
        d4:2 d4 b3 b3:1 c4 | d4:2 d4 b3 b3:1 c4 | d4 d4 d4 d4 g4 g4 f4 d4 | c4:6 c4:1 d4 |
        e4:6 c4:1 d4 | e4:6 c4:1 d4 | e4:2 e4 f4 e4 | d4:6 b3:1 c4 |
        d4 d4 d4 d4 b3 b3 b3 c4 | d4 d4 d4 d4 b3 b3 b3 c4 | d4 d4 d4 d4 g4 g4 f4 d4 | c4:8 |)"},

    {.data_Name = "Old_MacDonald_Had_A_Farm", .price = 2, .tempo = 132,
     .score = R"(
        f4:2 f4 f4 c4 | d4 d4 c4:4 | a4:2 a4 g4 g4 | f4:6 c4:2 |
        f4 f4 f4 c4 | d4 d4 c4:4 | a4:2 a4 g4 g4 | f4:6 c4:1 c4 |
        f4:2 f4 f4 c4:1 c4 | f4:2 f4 f4:4 | f4:1 f4 f4:2 f4:1 f4 f4:2 | f4:1 f4 f4 f4 f4:2 f4 |
        f4 f4 f4 c4 | d4 d4 c4:4 | a4:2 a4 g4 g4 | f4:8 |)"},

    {.data_Name = "Happy_Birthday_to_You", .price = 3, .tempo = 92, .bar = 6,
     .score = R"(
        r:4 g4:1.5 g4:0.5 |
        a4:2 g4 c5 | b4:4 g4:1.5 g4:0.5 | a4:2 g4 d5 | c5:4 g4:1.5 g4:0.5 |
        g5:2 e5 c5 | b4 a4 f5:1.5 f5:0.5 | e5:2 c5 d5 | c5:6 |)"},

    {.data_Name = "Bingo", .price = 3, .tempo = 84, .verses = 2, .score = R"(
        r:7 g3:1 |
        c4 c4 g3 g3 a3 a3 g3 g3 | c4 c4 d4 d4 e4:2 c4 |
        e4 e4 f4:1 f4 f4:2 | d4 d4 e4:1 e4 e4:2 | c4 c4 d4:1 d4 d4 c4 | b3 g3 a3 b3 c4:2 c4 |)"},

    {.data_Name = "Red_River_Valley", .price = 3, .tempo = 84, .score = R"(
        r:6 g3:1 c4 |
        e4:2 e4:1 e4 e4:2 d4:1 e4 | d4 c4:5 g3:1 c4 | e4:2 c4:1 e4 g4:2 f4:1 e4 | d4:6 g4:1 f4 |
        e4:2 e4:1 d4 c4:2 d4:1 e4 | g4 f4:5 a3:1 a3 | g3:2 b3:1 c4 d4:2 e4:1 d4 | c4:6 g3:1 c4 |
        e4:2 e4:1 e4 e4:2 d4:1 e4 | d4 c4:5 g3:1 c4 | e4:2 c4:1 e4 g4:2 f4:1 e4 | d4:6 g4:1 f4 |
        e4:2 e4:1 d4 c4:2 d4:1 e4 | g4 f4:5 a3:1 a3 | g3:2 b3:1 c4 d4:2 e4:1 d4 | c4:8 |)"},

    {.data_Name = "If_You_re_Happy_And_You_Know_It", .price = 5, .tempo = 126, .bar = 6,
     .score = R"(
        a4:4 e4:2 | f4 a4 c5 | b4:3 a4:1 g4:2 | e4:6 | f4:4 d4:2 | e4 a4 c5 | b4 g4 a4 | b4:6 |
        a4:4 e4:2 | f4 a4 c5 | b4:3 c5:1 b4:2 | g4:4 e4:2 | d4 f4 a4 | c5:3 b4:1 a4:2 | b4 e4 g4 | a4:6 |
        c5:2 g4 e4 | d4:3 e4:1 f4:2 | b4 g4 d4 | c4:3 d4:1 e4:2 | f4 a4 f4 | e4 c5 a4 | f4 e4 d4 | e4:6 |
        a4:4 e4:2 | f4 a4 c5 | b4:3 c5:1 b4:2 | g4:4 e4:2 | d4 f4 a4 | c5:3 b4:1 a4:2 | b4 e4 g4 | a4:6 |)"},

    {.data_Name = "Its_A_Small_World", .price = 5, .bar = 6, .score = R"(
        d4:2 a4:1 a4 g4 a4 | c5:3 a4 | g4:2 e4:1 c4 e4 g4 | a4:3 d4 |
        d4:2 a4:1 a4 g4 a4 | b4:3 g4 | f4:1 g4 a4 e4:2 c4:1 | d4:6 |
        f4:2 c5:1 c5 b4 a4 | g4:2 b4:1 g4:3 | f4:2 a4:1 f4 e4 d4 | e4:2 g4:1 a4:3 |
        d4:2 a4:1 a4 g4 a4 | b4:2 c5:1 b4:2 g4:1 | f4 g4 a4 e4:2 c4:1 | d4:6 |)"},

    {.data_Name = "Sakura_Sakura", .price = 3, .tempo = 80, .score = R"(
        a4:2 a4 b4:4 | a4:2 a4 b4:4 |
        a4:2 b4 c5 b4 | a4 b4:1 a4 f4:4 | e4:2 c4 e4 f4 | e4 e4:1 c4 b3:4 |
        a4:2 b4 c5 b4 | a4 b4:1 a4 f4:4 | e4:2 c4 e4 f4 | e4 e4:1 c4 b3:4 |
        a4:2 a4 b4:4 | a4:2 a4 b4:4 | e4:2 f4 b4:1 a4 f4:2 | e4:8 |)"},

    {.data_Name = "Coffin_Dance", .price = 5, .tempo = 88, .score = R"(
        f4:3 c4:1 d4:2 f4 | a4:4 g4:1 f4 g4:2 | c5:3 a4:1 f4:2 d4 | g4:6 r:2 |
        f4:3 c4:1 d4:2 f4 | a4:4 c5:1 a4 g4:2 | d4 a4 g4:3 e4:1 | f4:6 r:2 |
        d4:3 e4:1 f4:2 a4 | e4:4 c4 | d4:3 e4:1 f4:2 c5 | a4:4 g4 |
        f4:3 c4:1 d4:2 f4 | a4:4 c5:1 a4 g4:2 | d4 a4 g4:3 e4:1 | f4:8 |)"},

    {.data_Name = "Apple_Pen", .price = 5, .tempo = 126, .score = R"(
        e4:1 g4 c5:2 b4:1 a4 g4:2 | f4:1 a4 d4:2 g4 r | d4:1 f4 b4:2 a4:1 g4 f4:2 | e4:1 g4 c4:2 e4 r |
        e4:1 g4 c5:2 b4:1 c5 a4:2 | f4:1 a4 c5:2 a4 f4 | e4:1 g4 e4 c4 d4:2 g4 | c4 c5 c4 r |
        a4:3 f4:1 c4:2 f4 | g4:3 e4:1 c4:2 e4 | f4:1 e4 d4 e4 f4:2 a4 | g4:1 a4 b4 a4 g4:2 f4 |
        e4:1 g4 c5:2 b4:1 c5 a4:2 | f4:1 a4 c5:2 a4 f4 | e4:1 g4 e4 c4 d4:2 g4 | c4 g4 c5:4 |)"},
};
// clang-format on
