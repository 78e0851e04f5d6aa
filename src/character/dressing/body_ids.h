#pragma once
#include "engine/ids.h"
// clang-format off

// Most leaves are named after their colours, a word for each part of the outfit.
struct Body_Ids {
    struct Swim_ {
        int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, white, black;
    };
    struct Fitness_ {
        int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_B, white,
            grey, black, red__Black, orange_A__Black, orange_B__Black, yellow__Black, green_A__Black, green_B__Black,
            greenblue__Black, blue_A__Black, blue_B__Black, purple__Black, pink__Black, brown_B__Black, white__Black,
            grey__Black;
    };

    struct {
        struct {
            struct { int orange, red, blue, green, brown, pink; } cape_Overalls;
            struct { int orange, red, blue, green, brown, pink; } overalls;
            struct { int blue_B__Red, blue_B__Green_B, white__Red, red__Orange_B; } overalls__Shirt_Long;
        } worker;
        struct {
            struct { int white__Blue_A__Blue_B, white__Pink__Blue_B, white__Brown_B__Brown_B; } gown_Short;
            struct {
                int white__Red__Black, white__Green_A__Black, white__Blue_A__Black, white__Pink__Black,
                    white__Brown_A__Black;
            } gown_Middle;
        } researcher;
        struct {
            struct { struct { int long_, short_; } dress; } pink, white;
            struct { struct { struct { int shirt, full; } upper; } _2, _3; } blue_B, greenblue;
        } nurse;
        struct {
            struct {
                int blue_B__Blue_B__Blue_B__Grey__Blue_B, green_A__Green_A__Green_A__Grey__Green_B,
                    black__Grey__Grey__Grey__Black;
            } man;
            struct {
                int blue_B__Blue_B__Blue_B__Grey__Blue_B, black__Grey__Grey__Grey__Black,
                    pink_B__Pink_B__Pink_B__Grey__Pink_B;
            } woman;
            struct { struct { int green_A, blue_A, black; } _long; struct { int white, blue_A; } _short; } riot;
        } police;
        struct { int stripe; struct { struct { int orange_A, orange_B; } winter, summer; } common; } prisoner;
        struct {
            int red__Black__Black, orange_A__Black__Red, orange_B__Black__Red, blue_B__Black__Red, brown_B__Black__Red,
                grey__Black__Red, black__Yellow__Red, pink_A__Black__Red;
        } fireman;
        struct { struct { struct { struct { struct {
            int black, grey_30, white, red, orange_A, orange_B, green_A, green_B, greenblue, blue_A, blue_B, purple,
                pink, brown_B;
        } shirt; } black, blue_B; } lower; } shirt_Short__Trousers, shirt_Long__Trousers, shirt_Short__Shorts,
            shirt_Long__Shorts; } protest_Reporter;
        struct {
            struct { int shirt_Long__Trousers, shirt_Short__Trousers, shirt_Short__Shorts; } cape;
            int shirt_Long__Trousers, shirt_Short__Trousers, overalls, shirt_Short__Shorts, dress_Short;
        } hong_Kong_Protester;
        struct { struct { int white__Red__Red, white__Blue__Blue; } apron_Short_Shirt_Long; } chef;
        struct { struct {
            int red__Red__Black__Red, orange_B__Orange_B__Black__Orange_B, green_A__Green_A__Black__Green_A,
                greenblue__Greenblue__Black__Greenblue, blue_B__Blue_B__Black__Blue_B,
                purple_B__Purple_B__Black__Purple_B, pink_B__Pink_B__Black__Pink_B;
        } jacket_Cover_Belt; } motorcycle;
        struct { int pumpkin; } halloween;
        struct {
            int shirt_Long__Trousers, shirt_Long__Skirt, shirt_Short__Skirt, shirt_Sleeveless__Skirt,
                shirt_Long__Dress_Long, shirt_Short__Dress_Long, shirt_Sleeveless__Dress_Long;
        } christmas;
        struct { struct { int red__Brown_B__Brown_B__Blue_B; } neckerchief_Coat_Cover_Shirt_Trousers; } western;
        struct {
            struct {
                int green_B__Red__Orange_B, green_B__Red__Brown_B, green_A__Pink_B,
                    greenblue__Pink_B__Orange_B__Green_A, greenblue__Black__Orange_A, blue_A__Pink_B,
                    blue_B__Yellow__Red__Black, pink_B__Yellow__Green_B__Blue_B, pink_B__Blue_A,
                    pink_B__Orange_B__Blue_A__Green_B, pink_B__Black__Green_A__Blue_B;
            } stripe;
            struct { int red, orange_A, green_B, blue_B, purple, pink, brown_B, black; } _color;
        } mexico;
        struct {
            struct { int red__Blue_B__Brown_B__Orange_B__Blue_B; } cape__Shirt_Long_Cover__Belt__Buckle__Trousers;
            struct { int grey__Grey__Brown_B__Yellow_4__Grey; } jacket_Cover_Shirt_Belt_Buckle_Trousers;
            struct { struct { struct {
                struct {
                    int red, orange_A, green_A, blue_B, purple, pink, brown_B, white, black;
                } black, red, orange_A, green_A, blue_B, purple, pink, brown_B;
                struct { int red, orange_A, green_A, blue_B, purple, pink, brown_B, white, grey, black; } grey;
            } standard, cape; } male, female; } mage;
            struct { int shawl, belt; } plague_Doctor;
        } medieval;
        struct { struct { struct { int Black__Brown_B; } waistcoat_Trousers; } farmer; } chinese;
        struct {
            struct { int blue_B, red, black; } ninja;
            struct { struct { int brown_A__Red__Red; } overalls_Shirt_Long_Cover_Trousers; } samurai;
        } japanese;
        struct {
            int leaf;
            struct { int orange, brown_B, yellow, green_A, greenblue, purple_B, pink_A; } hide;
        } primeval;
        struct { int red, yellow, green_Light, blue_Light, pink_B; } future;
        struct { int red, orange, yellow, green, blue, purple, pink, brown, white, black; } among_Us;
        struct { int standard; struct { int standard, close; } droop; int slim; } nude;
        int skeleton;
    } common;
    struct {
        struct {
            struct {
                struct { struct { struct {
                    struct { int red, blue_B, black; } red;
                    struct { int black; } orange_A;
                    struct { int orange_A, blue_B, brown_B; } orange_B;
                    struct { int orange_B, blue_B; } yellow;
                    struct { int green_A, blue_B; } green_A;
                    struct { int green_B, blue_B, black; } green_B;
                    struct { int greenblue, blue_B; } greenblue;
                    int greenblue_Light__Blue;
                    struct { int blue_B, red, black; } blue_B;
                    struct { int purple, blue_B, red; } purple;
                    struct { int brown_A, brown_B; } brown_A;
                    struct { int black, blue_B; } brown_B;
                    struct { int brown_A, brown_B, blue_B; } black;
                } trousers; } _short; } shirt;
                struct { struct { struct { struct {
                    int red__White__Blue_B, red__Orange_B__Black, blue_B_3__White__Blue_B_4, blue_B_2__White__Blue_B_3,
                        brown_B__White__Blue_B, brown_B__Orange_B__Blue_B, brown_B__Orange_A__Blue_B,
                        black__White__Blue_B, black__Orange_B__Blue_B, black__Red__Blue_B;
                } trousers; } shirt; } poloneck; } jacket;
            } common;
            struct { struct {
                struct {
                    int orange_B__Blue_B, orange_B__Brown_B, brown_B__Brown_A, grey__Grey, black__Red, black__Brown_B;
                } trousers;
                struct { struct { struct {
                    int orange_B__Orange_A__Blue_B, grey__Black__Brown_B;
                } trousers; } _long; } shirt;
            } waistcoat; } old;
            struct { struct { struct {
                int orange_B__Orange_A, red__Red, green_B__Green_B, blue__Blue, purple_B__Purple_B, pink__Pink;
            } shorts; } waistcoat; } children;
        } casual;
        struct { struct { struct {
            struct { struct { struct { struct { struct {
                int White__Blue_A__Grey__Blue_B__Blue_B, White__Red__Grey__Red__Red, White__Pink__Grey__Pink__Pink;
            } trousers; } shirt; } waistcoat; } collar; } cover;
            struct { struct { struct {
                int white__Red__White__Black, yellow__Orange_A__Yellow__Black, yellow__Orange_B__Yellow__Black,
                    white__Green_A__White__Black, yellow__Green_B__Yellow__Black, white__Blue_B__White__Black,
                    white__Purple_B__White__Black, white__Pink_A__White__Black, white__Brown_B__White__Black,
                    red__Black__Red__Black, red__White__Red__Black;
            } shorts; } shirt; } pocket;
        } poloneck; } jacket; } sport;
        struct {
            struct {
                struct {
                    struct { struct {
                        int white__Red__Black, white__Blue_A__Black, white__Purple__Black, blue_A__Red__Black,
                            greenblue__Red__Black, purple_B__Red__Black, black__Red__Black, blue_B__Blue_A__Blue_B;
                    } trousers; } shirt;
                    struct { struct { struct {
                        int black__White__Black, purple_B_3__White__Purple_B_3;
                    } trousers; } shirt; } close;
                    struct { struct { struct {
                        int black__Green_B__Green_B__Black, black__Blue_B__Blue_B__Black,
                            black__Purple_B__Purple_B__Black;
                    } trousers; } waistcoat; } collar;
                } standard;
                struct { struct { struct {
                    int black__White__Black, black__Red__Black, black__Black__Black;
                } trousers; } shirt; } poloneck;
            } jacket;
            struct { struct { struct { struct {
                int black__Red__Black, black__Orange_B__Black, black__Yellow__Black, black__Green_A__Black,
                    black__Blue_A__Black, black__Purple__Black, black__Pink__Black;
            } trousers; } tie_Lower; } poloneck; } shirt;
            struct { struct { struct { int white__Black__Black; } trousers; } shirt_Long; } waistcoat;
        } business;
        struct { Swim_ trunks, pantie; } swim;
        struct {
            struct { struct { struct { struct { int black__Black; } trousers; } poloneck; } _long; } shirt;
            struct {
                struct { struct { struct { int white__Red__Red__Black; } trousers; } shirt; } poloneck;
                struct { struct { struct { int blue_A__White__Grey__Black; } trousers; } shirt_Bikini; } _long;
            } coat;
            struct { int red__Black__Black; } scarf_Shirt_Cover_Robe;
        } chinese;
        struct {
            struct { int red__Black, blue_A__Black, blue_B__Black, black__Red; } coat_Cover_Belt_Shorts;
            struct {
                int red__Black, blue_A__Black, blue_B__Black, black__Red, black__Brown_A;
            } robe_Cover_Belt_Dress_Middle;
            struct { struct { int purple; } white; } onyouji;
        } japanese;
    } male;
    struct {
        struct {
            struct {
                struct {
                    int red, blue_A, blue_B, green_A, greenblue, purple_B, pink_B;
                    struct { struct { struct { struct {
                        int red__White__Red__Red, orange_A__White__Orange_A__Orange_A,
                            orange_B__White__Orange_B__Orange_B, green_A__White__Green_A__Green_A,
                            blue_A__White__Blue_A__Blue_A, purple_B__White__Purple_B__Purple_B,
                            pink_A__White__Pink_A__Pink_A, brown_B__White__Brown_B__Brown_B, grey__White__Grey__Grey,
                            black__White__Black__Grey;
                    } bowtie_Lower; } collar; } middle; } shirt;
                } _short;
                struct {
                    struct {
                        struct {
                            int red__Pink, orange_A__Orange_B, orange_B__Orange_A, yellow__Green_A, green_A__Yellow,
                                green_B__Green_A, greenblue__Blue_A, blue_A__Greenblue, blue_B__Blue_A, purple__Pink,
                                pink__White, brown_A__White, brown_B__Orange_B, grey__White, black__White;
                        } thin_Rope_Side;
                        struct { struct { struct {
                            int red__White, orange_A__White, orange_B__White, yellow__White, green_A__White,
                                green_B__White, greenblue__White, blue_A__White, blue_B__White, purple__White,
                                pink__White, brown_A__White, brown_B__White, grey__White, black__White;
                        } _short; } shirt; } standard;
                    } belt;
                    struct { int pink__Pink, blue_B__Blue_A, green_A__green_A, purple_B__purple_B; } coat;
                } _long;
            } dress;
            struct { int white__Grey__White__Pink; } shirt_Cover__Collar__Skirt;
            struct { struct { struct { struct { struct { struct {
                int pink__Pink__Black, blue_B__Blue_B__Black;
            } low; } shirt; } cover; } standard; } jacket; } skirt;
            struct {
                struct { struct { int purple_B__Purple_B__Black; } trousers; } shirt;
                struct { struct { struct { struct { int brown_B__Red; } tight; } dress; } shirt; } poloneck;
            } jacket;
        } casual;
        struct {
            struct { struct {
                struct {
                    int red__Pink, orange_A__Green_A, green_A__Green_B, blue_A__Blue_B, purple__Pink, pink__Pink,
                        pink__Blue;
                } shorts;
                struct { Fitness_ trousers; } upper;
            } _short; } shirt;
            struct { Fitness_ trousers; struct { struct { int red__Blue_B, green_B__Purple; } trousers; } neck; } upper;
            struct { struct {
                int red__White__Brown_A, orange_A__White__Brown_A, orange_B__White__Brown_A, green_A__White__Brown_B,
                    blue_A__White__Brown_A, purple_B__White__Brown_A, pink__White__Brown_A;
            } trousers; } shirt_Short_Collar;
            struct { struct { struct { struct {
                int red__Red__Black__Brown_A, orange_B__Yellow__Black__Brown_A, green_A__Green_A__Black__Brown_A,
                    blue_A__Blue_A__Black__Brown_A, pink_A__Pink_A__Black__Brown_A;
            } trousers; } shirt; } poloneck; } coat;
        } sport;
        struct { struct { struct { struct {
            int pink__White, red__White, orange_A__White, orange_B__White, yellow__White, green_A__White,
                green_B__White, greenblue__White, blue_A__White, blue_B__White, purple_B__White, brown_A__White,
                brown_B__White, black__White, white__White;
        } glove; } full_Body; } princess; } evening_Dress;
        struct { struct {
            struct { struct { struct { int black__White__Black, black__Black__Black; } trousers; } shirt; } standard;
            struct { struct { struct { int blue_B__White__Black; } trousers; } tie_Upper; } collar;
        } jacket; } business;
        struct {
            struct { struct { struct {
                struct { struct {
                    int blue_B_3__White__Red__Grey, blue_B_4__White__Red__Blue_B_5, red_4__White__Red__Black,
                        greenblue_4__White__Greenblue_2__Greenblue_5;
                } skirt; } tie_Long;
                struct { struct { int blue_B_4__White__Red__Blue_B_5, red_4__White__Red__Black; } skirt; } bowtie_Lower;
                struct { int red_3__Pink__Red_5, greenblue_4__White__Greenblue_5, brown_B_1__White__brown_B_3; } skirt;
            } collar; } shirt_Long; } winter;
            struct {
                struct { struct { struct { struct {
                    int blue_B__White__Red__Grey, blue_A__White__Red__Blue_B, blue_A__White__Blue_B__Blue_B;
                } dress_Short; } bowtie_Lower; } collar; } shirt_Short;
                struct { struct { struct {
                    int blue_A__Blue_B__Blue_B, pink__Red__Red, greenblue__Greenblue__Greenblue, yellow__Red__Grey,
                        yellow__Blue_B__Grey, grey__Red__Grey, grey__Blue_B__Grey;
                } dress_Short; } bowtie_Upper; } shirt_Long;
            } summer;
            struct { struct { struct { struct { struct {
                int black__Red__White__Red__Black, black__Green_B__White__Green_B__Black,
                    black__Blue_B__White__Blue_B__Black, black__Purple__White__Purple__Black;
            } trousers; } tie_Upper; } collar; } _long; } shirt;
        } school;
        struct { struct { Swim_ standard, lower; } suit; Swim_ two_Piece, bikini; } swim;
        struct {
            struct {
                struct { int pink_B; } pink_A;
                struct { int orange_B, pink_A; } red;
                struct { int orange_B; } orange_A;
                struct { int red, purple_B; } orange_B;
                struct { int red, orange_A, yellow, pink_A; } green_A;
                struct { int red, orange_B, yellow, blue_A, blue_B, pink_A; } greenblue;
                struct { int red, orange_B, yellow, blue_A, blue_B, purple_B, pink_A; } blue_A;
                struct { int purple_B, pink_A; } purple_B;
                struct { int red, orange_A, orange_B, green_A, blue_A, blue_B, purple_B, pink_A; } white;
            } robe_Kimono_Belt_Bowknot_Long;
            int mico;
        } japanese;
    } female;
};

namespace _Dressing::_id { inline constexpr Body_Ids body = numbered<Body_Ids>(); }
