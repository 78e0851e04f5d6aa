// The flags of the servers' countries.
#include "content/pictures/ui/flag.h"
#include "content/pictures/ui/ui.h"

using flags::Flag;

namespace {

// One auto serves both names because the two functions have the same type. They are needed only
// for the first step of a flag; the steps after it are members of the Flag that this one returns.
constexpr auto across = Flag::across, down = Flag::down;

// Pairs the beginning of a name with a finished flag. The name is a view and owns nothing, which
// holds here because the tables fill it with string literals.
struct Country {
    std::string_view name;  // its servers' names begin so
    Flag flag;
};

// clang-format off
std::vector<Country> america() {
    // Sixteen letters give each row its own, so the United_States end in two red rows. The navy
    // box covers columns 0 to 10 and rows 0 to 8, and the sign put at 1, 1 fills columns 1 to 9
    // and rows 1 to 7, which leaves a navy margin of one pixel all round. The lone dots in that
    // sign are the empty rows between the rows of stars.
    return {
        {"Canada", down("rwwr").sign(7, 3, "....rr.... ...rrrr... .r.rrrr.r. rr.rrrr.rr .rrrrrrrr. ..rrrrrr.. "
                                           "...rrrr... ..rrrrrr.. ....rr.... ....rr....")},
        {"United_States", across("rwrwrwrwrwrwrwrr").box(0, 0, 11, 9, 'n')
                              .sign(1, 1, "w.w.w.w.w . .w.w.w.w . w.w.w.w.w . .w.w.w.w")},
        {"Argentina", across("sws").sign(10, 6, ".aa. ayya ayya .aa.")},
        {"Brazil", across("e").shape({{1.5f, 8}, {12, 1}, {22.5f, 8}, {12, 15}}, 'y').disc(12, 8, 3.8f, 'n')
                       .sign(9, 6, "www ...www . .w..w")},
        {"Chile", across("wr").box(0, 0, 9, 8, 'b').star(4, 3, 5, 'w')},
        {"Haiti", across("nr").sign(9, 5, "wwggww wggggw wwaaww wbaarw wawwaw gggggg")},
        {"Mexico", down("gwr").sign(9, 5, ".hh... .hhhh. ..hhh. g.ah.g .gssg. ..gg..")},
        {"Paraguay", across("rwb").sign(10, 6, ".gg. gyyg gyyg .gg.")},
    };
}

// Order carries much of the drawing here. Where one cross lies in another, as in Norway, the wide
// one comes first: cross(8, 4) fills columns 6 to 9, then cross(8, 2) fills 7 and 8, and a white
// line stays on either side. Macedonia's red disc likewise clears the rays away before the smaller
// yellow disc is laid on it.
std::vector<Country> europe() {
    // Repeating a letter widens its stripe: "ryyr" gives 4, 8 and 4 rows, and "ggrrr" gives 10
    // green columns, so Portugal's disc at x 10 sits right on the seam. Nine letters do not divide
    // 16 rows evenly, but the fifth stripe of Greece ends at row 8, exactly where its blue box of
    // 9 rows ends. Change the height of the cloth and such matches have to be worked out again.
    return {
        {"Albania", across("r").sign(7, 3, "..kk..kk.. k..kkkk..k kk..kk..kk kkkkkkkkkk .kkkkkkkk. k.kkkkkk.k "
                                           "...kkkk... ..k.kk.k.. .k.kkkk.k. ....kk....")},
        {"Andorra", down("byr").sign(9, 5, "hhhhhh hrryrh hrryrh hyryyh hyrrrh .hhhh.")},
        {"Basque_Country", across("r").saltire(2.4f, 'e').cross(12, 2, 'w')},
        {"Belarus", across("rre").box(0, 0, 4, 16, 'w').sign(0, 0, ".rr. r..r .rr. . r..r .rr. r..r .rr. .rr. r..r .rr. "
                                                                   "r..r . .rr. r..r .rr.")},
        {"Belgium", down("kyr")},
        {"Bosnia_And_Herzegovina", across("n").shape({{7, 0}, {21, 0}, {21, 16}}, 'y')
                                       .stars({{4, 0}, {6, 3}, {9, 6}, {12, 9}, {14, 12}, {17, 15}}, 3, 'w')},
        {"Bulgaria", across("wgr")},
        {"Croatia", across("rwn").sign(9, 3, "sbsbsb . rwrwrw wrwrwr rwrwrw wrwrwr rwrwrw wrwrwr .wrwr.")},
        {"Czech", across("wr").wedge(12, 'b')},
        {"Denmark", across("r").cross(8, 2, 'w')},
        {"Estonia", across("bkw")},
        {"Finland", across("w").cross(8, 4, 'b')},
        {"France", down("nwr")},
        {"Germany", across("kry")},
        {"Greece", across("bwbwbwbwb").box(0, 0, 10, 9, 'b').box(4, 0, 2, 9, 'w').box(0, 4, 10, 2, 'w')},
        {"Hungary", across("rwg")},
        {"Iceland", across("b").cross(8, 4, 'w').cross(8, 2, 'r')},
        {"Italy", down("ewr")},
        {"Latvia", across("mmwmm")},
        {"Lithuania", across("ygr")},
        {"Luxembourgish", across("rws")},
        {"Macedonia", across("r").saltire(2, 'y').cross(12, 2, 'y').disc(12, 8, 4, 'r').disc(12, 8, 3, 'y')},
        {"Malta", down("wr").sign(2, 2, ".x. xxx .x.")},
        {"Montenegro", across("a").box(1, 1, 22, 14, 'r').sign(8, 3, "...aa... ..a..a.. a..aa..a aaaaaaaa aaabbaaa "
                                                                     ".aaggaa. ...aa... .a.aa.a. ..aaaa..")},
        {"Netherlands", across("rwb")},
        {"Norway", across("r").cross(8, 4, 'w').cross(8, 2, 'n')},
        {"Poland", across("wr")},
        {"Portugal", down("ggrrr").disc(10, 8, 3.8f, 'y').sign(8, 6, "rrrr rwwr rwwr .rr.")},
        {"Romania", down("nyr")},
        {"Serbia", across("rbw").sign(6, 2, "a.a.a aaaaa . rwrwr wwwww wrwrw rwwwr rwrwr .rrr.")},
        {"Slovakia", across("wbr").sign(4, 3, "wwwwwww wrrwrrw wrwwwrw wrrwrrw wwwwwww wrrwrrw wrbbbrw .wbbbw. ..www..")},
        {"Slovenia", across("wbr").sign(4, 2, "bybyb bbbbb bbwbb rwwwr rwbwr .rwr.")},
        {"Spain", across("ryyr").sign(4, 5, "..ara.. x.rrr.x x.rwr.x r.oao.r x.rrr.x b..r..b")},
        {"Sweden", across("b").cross(8, 2, 'y')},
        {"Ukraine", across("by")},
        {"United_Kingdom", across("n").saltire(3.2f, 'w').saltire(1, 'r').cross(12, 6, 'w').cross(12, 4, 'r')},
    };
}

// Discs, suns and moons are placed by the lines between pixels, so 12, 8 is the middle of the
// cloth. A disc of radius 4.8 there takes the pixels whose middles are up to 4.5 away along its
// middle rows, which makes it 10 pixels wide. Stars are placed by a pixel instead, and so are
// signs, by their upper left one.
std::vector<Country> asia() {
    // Taiwan's sun stands at 6.5, 4.5 because that is the middle of a box of 13 by 9. In Vanuatu
    // the two slanted bands mirror each other about y 8 (1.5 and 14.5, 7.5 and 8.5) and meet the
    // yellow bar where it begins, at column 10. The bar fills rows 7 and 8 of the black rows 6 to
    // 9, so a black row remains above and below it. Timor_Leste needs its longer wedge first, or
    // the black one would vanish under it.
    return {
        {"Australia", across("n").sign(0, 0, "rw..wrw..wr .wrwwrwwrw. wwwwwrwwwww rrrrrrrrrrr wwwwwrwwwww .wrwwrwwrw. "
                                             "rw..wrw..wr")
                          .star(5, 11, 5, 'w').stars({{18, 2}, {14, 7}, {21, 6}, {18, 13}}, 3, 'w').star(20, 9, 1, 'w')},
        {"Bangladesh", across("g").disc(11, 8, 4.8f, 'r')},
        {"Bhutan", across("y").shape({{0, 16}, {24, 0}, {24, 16}}, 'o')
                       .sign(5, 4, "...........www ........w.wwww .......wwwww.. ...w..wwww.w.. ..wwwwww...... "
                                   ".wwwww.w...... ww..w......... w.............")},
        {"Cambodia", across("brrb").sign(7, 5, "....ww.... .w..ww..w. .w.wwww.w. .wwwwwwww. .wxwxxwxw. wwwwwwwwww")},
        {"China", across("r").star(4, 4, 5, 'y').stars({{8, 1}, {10, 3}, {10, 6}, {8, 8}}, 1, 'y')},
        {"Hong_Kong", across("r").sign(7, 3, "....ww.... ...www.... ...ww..ww. ww..w.wwww wwww.ww.w. .ww....... "
                                             "....w.ww.. ..www.www. ..ww...ww. ..w.......")},
        {"Indonesia", across("rw")},
        {"Japan", across("w").disc(12, 8, 4.8f, 'r')},
        {"Kazakhstan", across("t").sun(13.5f, 6.5f, 3.5f, 'y').sign(8, 10, "yy.......yy .yyyy.yyyy. ....yyy....")
                           .sign(1, 1, "yy y. .y yy y. .y yy yy .y y. yy .y y. yy")},
        {"Kyrgyzstan", across("r").sun(12, 8, 5.6f, 'y').sign(10, 6, ".rr. ryyr ryyr .rr.")},
        {"Laos", across("rnnr").disc(12, 8, 3.2f, 'w')},
        {"Macao", across("g").sign(8, 6, "...ww... w.wwww.w wwwwwwww .wwwwww. . wwwwwwww . ..wwww..")
                      .stars({{7, 5}, {9, 3}, {11, 2}, {12, 2}, {14, 3}, {16, 5}}, 1, 'y')},
        {"Malaysia", across("rwrwrwrwrwrwrwrw").box(0, 0, 12, 9, 'n').moon(4.5f, 4.5f, 3.3f, 'y').star(8, 4, 3, 'y')},
        {"Mongolia", down("rbr").sign(2, 2, "..y.. .yyy. ..y.. . yyyyy y.y.y y...y yyyyy y...y y.y.y yyyyy")},
        {"Myanmar", across("yer").star(12, 8, 7, 'w')},
        {"Palau", across("s").disc(11, 8, 4.8f, 'y')},
        {"Papua_New_Guinea", across("k").shape({{0, 0}, {24, 0}, {24, 16}}, 'r')
                                 .sign(14, 2, ".y...y. ..yyyy. yyyyy.. ...yyyy ..y..yy .y...y.")
                                 .stars({{5, 6}, {2, 9}, {8, 9}, {6, 11}, {5, 13}}, 1, 'w')},
        {"Philippines", across("br").wedge(12, 'w').sun(4, 8, 2.6f, 'y').stars({{1, 2}, {1, 13}, {9, 8}}, 1, 'y')},
        {"Russia", across("wbr")},
        {"Samoa", across("r").box(0, 0, 12, 8, 'n').stars({{6, 1}, {3, 3}, {9, 3}, {7, 4}, {6, 6}}, 1, 'w')},
        {"Singapore", across("rw").moon(5, 4, 3.2f, 'w').stars({{8, 1}, {6, 3}, {10, 3}, {7, 5}, {9, 5}}, 1, 'w')},
        {"South_Korea", across("w").sign(8, 4, "..rrrr.. .rrrrrr. rrrrrrrr rrrrrbbr brrbbbbb bbbbbbbb .bbbbbb. ..bbbb..")
                            .sign(2, 2, "..kk .kkk kkk. kk..").sign(18, 2, "kk.. k.k. .k.k ..kk")
                            .sign(2, 10, "kk.. k.k. .kkk ..kk").sign(18, 10, "..kk .k.k k.k. kk..")},
        {"Taiwan", across("r").box(0, 0, 13, 9, 'n').sun(6.5f, 4.5f, 3.3f, 'w')},
        {"Thailand", across("rwnnwr")},
        {"Timor_Leste", across("r").wedge(13, 'y').wedge(9, 'k').star(3, 8, 5, 'w')},
        {"Tonga", across("r").box(0, 0, 10, 8, 'w').box(4, 1, 2, 6, 'r').box(2, 3, 6, 2, 'r')},
        {"Vanuatu", across("rg").box(0, 6, 24, 4, 'k').wedge(13, 'k').box(10, 7, 14, 2, 'y')
                        .band({0, 1.5f}, {10, 7.5f}, 1, 'y').band({0, 14.5f}, {10, 8.5f}, 1, 'y')
                        .sign(1, 6, ".yy. y..y y.yy .y..")},
        {"Vietnam", across("r").star(12, 8, 7, 'y')},
    };
}

// Nepal is the one flag here that begins with a plain Flag, as its outline does not fill the
// cloth. Its first corner lies above the cloth on purpose of shape: at the middle of the top row
// the slanted edge has then reached x 6.6, which takes in two pixels, where a corner at y 0 would
// give only one.
std::vector<Country> middle_east() {
    // Stars count in pixels, so the mirror of column 4 is 23 - 4 = 19 and that of row 2 is 15 - 2
    // = 13, as in Georgia. Israel's 16 letters put blue on rows 1, 2, 13 and 14, and its sign of 8
    // rows starting at 4 ends at 11, clear of both. Sri_Lanka's boxes leave column 7 and a margin
    // of one pixel to the yellow cloth.
    return {
        {"Armenia", across("rbo")},
        {"Azerbaijan", across("tre").moon(11, 8, 2.8f, 'w').star(14, 8, 3, 'w')},
        {"Georgia", across("w").cross(12, 4, 'r').stars({{4, 2}, {19, 2}, {4, 13}, {19, 13}}, 3, 'r')},
        {"India", across("owg").sign(10, 6, ".nn. nssn nssn .nn.")},
        {"Iran", across("ewr").sign(9, 6, ".r.r.r. r..r..r r..r..r .rrrrr.")},
        {"Israel", across("wbbwwwwwwwwwwbbw").sign(8, 4, "....b.... ...b.b... bbbbbbbbb .bb...bb. .bb...bb. "
                                                         "bbbbbbbbb ...b.b... ....b....")},
        {"Maldives", across("r").box(4, 3, 16, 10, 'g').moon(13, 8, 3.4f, 'w')},
        {"Nepal", Flag{}.shape({{5, -0.5f}, {19, 8}, {11, 8}, {19, 16}, {5, 16}}, 'b')
                      .shape({{6, 1.3f}, {15.5f, 7}, {8.6f, 7}, {16.6f, 15}, {6, 15}}, 'r')
                      .sign(7, 4, "w.w www").star(8, 12, 3, 'w')},
        {"Pakistan", down("wggg").moon(14, 8, 4.4f, 'w').star(17, 7, 3, 'w')},
        {"Saudi_Arabia", across("g").sign(5, 4, "w.w.w..w.w.w.w w.w.ww.w.www.w wwwww.www.w.ww .w..ww..www.w. . . "
                                                "..........w... .wwwwwwwwwwww. ..........w...")},
        {"Sri_Lanka", across("y").box(1, 1, 3, 14, 'g').box(4, 1, 3, 14, 'o').box(8, 1, 15, 14, 'm')
                          .sign(10, 4, "y.yy.....yy y.yyy...y.. y.yyy....y. yyyyyyyyyy. ..yyyyyyyy. ...y....yy. "
                                       "..yy...y.y.")},
        {"Tajikistan", across("rrwwwgg").sign(9, 6, ".a..a. a.aa.a ..aa.. .aaaa.")},
        {"Turkey", across("r").moon(9, 8, 4.4f, 'w').star(14, 8, 5, 'w')},
        {"Turkmenistan", across("g").box(3, 0, 4, 16, 'm').moon(15, 4, 3, 'w').stars({{10, 2}, {11, 4}, {10, 6}}, 1, 'w')
                             .sign(4, 1, "aw wa . wa aw . aw wa . wa aw . aa")},
        {"Uzbekistan", across("tttttrwwwwreeeee").sign(2, 1, ".ww...w.w w...w.w.w .ww......")},
    };
}

// Diagonal flags hide their seams: Congo lays its yellow strip over the edge of the red corner,
// and Burundi its white bands over the edges of both wedges. Eritrea's wedge has its tip at 25,
// one past the cloth, so that the red reaches column 22 in the two middle rows; a tip at 24 would
// stop at column 21.
std::vector<Country> africa() {
    // In South_Africa all the white comes before any green, since the arms meet at 11, 8 and the
    // second white arm would otherwise cut into the first green one. The white box covers rows 5
    // to 10 and the green one 6 to 9, which leaves a white row on each side. In Zimbabwe the sign
    // "y y" is two rows of one letter, so it paints two pixels one above the other.
    return {
        {"Algeria", down("gw").moon(12, 8, 4.4f, 'r').star(14, 8, 3, 'r')},
        {"Burkina_Faso", across("re").star(12, 8, 5, 'y')},
        {"Burundi", across("r").wedge(12, 'e').shape({{24, 0}, {12, 8}, {24, 16}}, 'e').saltire(2.2f, 'w')
                        .disc(12, 8, 4.4f, 'w').stars({{12, 6}, {10, 9}, {13, 9}}, 1, 'r')},
        {"Cape_Verde", across("bbbbbbbbwrrwbbbb").sign(5, 5, "..y.y.. y.....y . . . . . y.....y ..y.y..")},
        {"Central_African", across("bwey").box(10, 0, 4, 16, 'r').star(4, 1, 3, 'y')},
        {"Congo", across("e").shape({{8, 16}, {24, 0}, {24, 16}}, 'r')
                      .shape({{0, 16}, {16, 0}, {24, 0}, {8, 16}}, 'y')},
        {"Djibouti", across("se").wedge(13, 'w').star(4, 8, 5, 'r')},
        {"Egypt", across("rwk").sign(10, 6, ".aa. aaaa aaaa a..a")},
        {"Eritrea", across("es").wedge(25, 'r').sign(3, 5, ".y.y.y. y..y..y y.yyy.y y..y..y .y.y.y. ..yyy..")},
        {"Ghana", across("ryg").star(12, 8, 5, 'k')},
        {"Lesotho", across("bbbwwwweee").sign(9, 6, "..kk.. ..kk.. .kkkk. kkkkkk")},
        {"Madagascar", across("rg").box(0, 0, 8, 16, 'w')},
        {"Mauritius", across("rnye")},
        {"Mayotte", across("w").sign(6, 4, "xx.bbbbbb.xx .x.bwbbwb.x. xx.bbwwbb.xx x..rrrrrr..x xx.ryrryr.xx "
                                           ".x.rrrrrr.x. xx..rrrr..xx . ..xxxxxxxx..")},
        {"Namibia", across("b").shape({{0, 16}, {24, 0}, {24, 16}}, 'e').band({0, 16}, {24, 0}, 6, 'w')
                        .band({0, 16}, {24, 0}, 4, 'r').sun(4.5f, 3.5f, 2.6f, 'y')},
        {"Niger", across("owe").disc(12, 8, 2, 'o')},
        {"Nigeria", down("gwg")},
        {"Rwanda", across("ssyg").sun(19.5f, 3.5f, 2.6f, 'y')},
        {"Senegal", down("gyr").star(12, 8, 5, 'g')},
        {"Sierra_Leone", across("ewb")},
        {"Somalia", across("s").star(12, 8, 7, 'w')},
        {"South_Africa", across("rn").band({0, 0}, {11, 8}, 6, 'w').band({0, 16}, {11, 8}, 6, 'w').box(11, 5, 13, 6, 'w')
                             .band({0, 0}, {11, 8}, 3.6f, 'g').band({0, 16}, {11, 8}, 3.6f, 'g').box(11, 6, 13, 4, 'g')
                             .shape({{0, 2}, {8.5f, 8}, {0, 14}}, 'y').shape({{0, 3.4f}, {6.5f, 8}, {0, 12.6f}}, 'k')},
        {"Zambia", across("g").box(15, 6, 3, 10, 'r').box(18, 6, 3, 10, 'k').box(21, 6, 3, 10, 'o')
                       .sign(16, 2, "ooo.ooo .ooooo. ...o...")},
        {"Zimbabwe", across("gyrkryg").wedge(12, 'k').wedge(10.5f, 'w').star(3, 8, 5, 'r').sign(3, 7, "y y")},
    };
}
// clang-format on

Picture flag(std::string_view name) {
    // Relies on the name beginning with these eight characters, and cuts them off unchecked, so
    // that what is left begins with the country.
    name.remove_prefix(std::string_view("UI_Flag_").size());
    // Static, so the flags are painted once, at the first call, and kept for the later ones.
    static const std::vector<Country> parts[] = {america(), europe(), asia(), middle_east(), africa()};
    // The first match wins. The country must be the whole name or be followed by an underscore,
    // which keeps "Nigeria" from stopping at "Niger": the character after the match is an i.
    // "Japan_2" would find "Japan". The edge is added to what is returned, while the stored cloth,
    // const here, stays without it.
    for (const auto& part : parts)
        for (const auto& [country, flag] : part)
            if (name.starts_with(country) && (name == country || name[country.size()] == '_'))
                return flag.cloth.edged(ink('D'));
    // A name that fits no country gets a default Picture rather than an error.
    return {};
}

}  // namespace

// The same prefix is cut off in flag(), so the two must change together.
void ui_flags() { recipe("UI_Flag_", flag); }
