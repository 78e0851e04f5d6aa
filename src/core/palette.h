#pragma once
#include <array>
#include <bit>

#include "engine/vec.h"
// clang-format off

// The named colours: `_Palette::_orange.a._2_5`, `_Palette::_grey._60`. Lower levels are lighter, higher ones darker.
struct Shades_Skin {
    Color _1, _1_25, _1_5, _1_75, _2, _2_25, _2_5, _2_75, _3, _3_25, _3_5, _3_75, _4, _4_25, _4_5, _4_75, _5, _5_25, _5_5,
        _5_75, _6;
};
struct Shades_Start { Color _0, _0_25, _0_5, _0_75; };
struct Shades : Shades_Start, Shades_Skin {};
struct Shades_Red : Shades { Color _6_25, _6_5, _6_75, _7; };
struct Shades_Grey {
    Color _5, _10, _15, _20, _25, _30, _35, _40, _45, _50, _52_5, _55, _60, _65, _70, _75, _80, _85, _90, _95;
};
struct Shades_2 { Shades a, b; };
struct Shades_3 { Shades a, b, _light; Color light; };

template <class Ramp>
consteval Ramp shades(const char* hex) {
    std::array<Color, sizeof(Ramp) / sizeof(Color)> colors;
    for (Color& color : colors) {
        unsigned value = 0;
        for (int i = 0; i < 6; ++i, ++hex)
            value = value * 16 + static_cast<unsigned>(*hex <= '9' ? *hex - '0' : *hex - 'A' + 10);
        color = rgb(value);
        if (*hex) ++hex;
    }
    if (*hex) throw "more shades than levels";
    return std::bit_cast<Ramp>(colors);
}

struct _Palette {
    static constexpr Color white = rgb(0xFFFFFF), black = rgb(0x000000), red = rgb(0xFF0000), yellow = rgb(0xFFFF00),
        skin = rgb(0xF5CD94);
    static constexpr Shades_Grey _grey = shades<Shades_Grey>(
        "F7F7F7 EEEEEE E5E5E5 DCDCDC D2D2D2 C9C9C9 BFBFBF B5B5B5 AAAAAA A0A0A0 9B9B9B 959595 898989 7D7D7D 707070 "
        "626262 535353 434343 313131 1B1B1B");
    static constexpr Shades_Red _red = shades<Shades_Red>(
        "F8CD90 F6C089 F5B483 F4A87D F29B76 F18F69 EF825C EE764F EC6941 EB4F36 E9352A E81B1E E60012 D6000E C50009 "
        "B50005 A40000 9B0000 910000 870000 7D0000 760000 6E0000 670000 5F0000 580000 500000 490000 410000");
    static constexpr Shades_2 _orange = {
        .a = shades<Shades>(
            "FBD5B5 F9CCA7 F8C49A F7BC8D F6B37F F5AB72 F4A264 F39A57 F19149 F08537 EE7925 ED6D13 EB6100 DB5A00 CA5200 "
            "B94A00 A84200 9E3D00 943800 8A3300 7F2D00 752800 6B2300 611E00 561800"),
        .b = shades<Shades>(
            "FCE5C1 FCDFB3 FBD9A5 FBD397 FACD89 FAC77B F9C16D F9BB5F F8B551 F7AE3E F6A72A F5A015 F39800 E28D00 D08100 "
            "BE7600 AC6A00 A26300 985C00 8E5500 834E00 794700 6F4000 653900 5A3200")};
    static constexpr Shades _yellow = shades<Shades>(
        "FFF9D5 FFF9C6 FFF8B7 FFF8A8 FFF799 FFF78A FFF67B FFF56C FFF45C FFF445 FFF32E FFF217 FFF100 EDE000 DBCE00 "
        "C9BC00 B7AA00 ACA500 A19500 968B00 8A8000 7F7600 746B00 696100 5D5600");
    static constexpr Shades_3 _green = {
        .a = shades<Shades>(
            "E4EDCA DEEABD D8E7B1 D2E4A5 CCE198 C6DE8C C0DB7F BAD872 B3D465 AAD054 A1CC42 98C831 8FC31F 84B61A 79A815 "
            "6E9A10 638C0B 5D8409 567B06 4F7303 486A00 426200 3B5900 345100 2D4800"),
        .b = shades<Shades>(
            "D8E8C7 CDE3BB C2DEAF B7DAA4 ACD598 A1D18D 96CC81 8BC775 80C269 69BD5D 51B751 3AB245 22AC38 1CA034 16942F "
            "10882A 097C25 077521 056D1D 036619 005E15 00580F 005108 004B04 004500"),
        ._light = shades<Shades>(
            "F3FFB4 E0FFA5 CCFF96 B7FF87 A2FF78 8FFF69 7BFF5A 66FF4B 51FF3C 3EFF2D 2AFF1E 15FF0F 00FF00 00F800 00F100 "
            "00EA00 00E200 00DB00 00D400 00CD00 00C500 00BE00 00B700 00B000 00A800"),
        .light = rgb(0x00FF00)};
    static constexpr Shades _greenblue = shades<Shades>(
        "F5E3E1 D8DDDB BCD7D5 A0D2CF 84CCC9 68C7C3 4CC1BD 30BBB7 13B5B1 0FB0AB 0AAAA4 05A49D 009E96 00948C 008982 "
        "007E78 00736D 006C67 006560 005E59 005752 00524D 004C47 004642 00403C");
    static constexpr Shades_3 _blue = {
        .a = shades<Shades>(
            "FCE4FA DCDEF8 BDD9F7 9ED4F6 7ECEF4 5FC9F3 3FC3F1 20BDF0 00B7EE 00B2ED 00ACEC 00A6EB 00A0E9 0096D9 008BC9 "
            "0080B9 0075A9 006EA0 006796 00608C 005982 005279 004B6F 004465 003D5B"),
        .b = shades<Shades>(
            "CCCCEA BBC3E6 AABBE2 99B3DE 88ABDA 77A3D6 669BD2 5593CE 448ACA 3382C6 2279C1 1171BC 0068B7 0061AB 00599F "
            "005193 004986 00447F 003F77 003A6F 003567 002F60 002959 002453 001F4D"),
        ._light = shades<Shades>(
            "F6FFFF E3FFFF CDFFFF BAFFFF A4FFFF 91FFFF 7BFFFF 68FFFF 52FFFF 3FFFFF 29FFFF 16FFFF 00FFFF 00F8F8 00F1F1 "
            "00EAEA 00E3E3 00DCDC 00D5D5 00CECE 00C6C7 00BFC0 00B8B9 00B1B2 00A9AB"),
        .light = rgb(0x00FFFF)};
    static constexpr Shades _bluepurple = shades<Shades>(
        "BFB2D8 B3A6D1 A79ACA 9B8EC3 8F82BC 8376B5 776AAE 6B5EA7 5F52A0 4F469A 3F3A94 2F2E8E 1E2188 1B1C7F 181676 "
        "15116D 110B64 0E095E 0B0658 080352 05004C 000046 000040 00003A 000034");
    static constexpr Shades_3 _purple = {
        .a = shades<Shades>(
            "CBBBDB C2B3D3 BAA2CC B296C5 AA89BE A27DB7 9A70B0 9264A9 8957A1 7F489B 753894 6B298D 601986 5A147D 530D74 "
            "4C076B 450062 41005C 3C0056 370050 32004A 2D0044 28003E 240038 1F0032"),
        .b = shades<Shades>(
            "DBC5DD D5B8D5 CFABCE CA9EC7 C491BF BF84B8 B977B0 B36AA9 AD5DA1 A7489A A03392 9A1E8B 930883 89067A 7F0471 "
            "750268 6A005F 640059 5D0053 57004D 500047 490041 42003B 3C0036 360030"),
        ._light = shades<Shades>(
            "FF8EFF FF85FF FF7BFF FF72FF FF68FF FF5FFF FF55FF FF4CFF FF42FF FF32FF FF21FF FF11FF FF00FF F800F8 F000F0 "
            "E800E8 E000E0 D900D9 D100D2 C900CB C100C4 BA00BD B200B6 AA00AF A200A8"),
        .light = rgb(0xFF00FF)};
    static constexpr Shades_2 _pink = {
        .a = shades<Shades>(
            "F7D5E2 F5C7DA F4BAD2 F3ADCA F19FC2 F092BA EE84B2 EC76AA EA68A2 E94E9A E73491 E61A88 E4007F D40076 C4006D "
            "B40064 A4005B 9B0055 91004F 880049 7E0043 75003D 6B0037 620031 58002B"),
        .b = shades<Shades>(
            "F9D0C7 F7C3BD F5B6B3 F4A9A9 F29C9F F18F95 EF828B ED7581 EB6877 EA4E6E E83464 E71A5A E50050 D5004A C50043 "
            "B5003D A40036 9B0032 91002D 870028 7D0023 74001F 6A001A 600015 560010")};
    static constexpr Shades_2 _brown = {
        .a = shades<Shades>(
            "FCEDCE F1E1C3 E6D6B9 D2CBAF D1C0A5 C7B59B BCAA91 B19F87 A6937C 9D8974 937F6B 897563 7F6B5A 766354 6D5A4D "
            "645246 5A493F 52433B 493C36 403631 372F2C 2F2928 262223 1D1C1E 141519"),
        .b = shades<Shades>(
            "EAC994 E3C18B DCB983 D5B17B CEA972 C7A16A C09961 B99159 B28950 AC8249 A67B42 A0743B 996C34 93662F 8D5F29 "
            "875923 81521D 7C4C18 764612 70400D 6A3A07 643404 5E2E00 582900 512300")};
    static constexpr Shades _brownred = shades<Shades>(
        "FDBE86 F5B57E EEAD76 E6A56D DE9C65 D6935D CF8B55 C7834C BF7A44 B8733E B36C35 AE652E A75E26 A15820 9C521B "
        "974C16 914610 8C400C 863A08 803304 7A2D00 742700 6F2100 691A00 631400");
    static constexpr Shades_Skin _skin = shades<Shades_Skin>(
        "FFFFCB FFFFC4 FFF8BD FFF1B6 FFE9AF FFE2A8 FFDBA1 FCD49B F5CD94 EEC68E E7BF87 E0B981 D8B27A D1AB74 CAA46D "
        "C39E67 BC9761 B5915B AE8A55 A7834F A07C48");
};

inline constexpr struct _Palette _Palette;

// Colour codes for texts: a code, the words, "[-]".
inline constexpr struct _BBCode {
    struct { const char* _60 = "[898989]"; } _grey;
} _BBCode;
