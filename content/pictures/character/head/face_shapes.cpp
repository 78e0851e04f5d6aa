// The parts of faces. Pairs are drawn for the right side, with the nose to their right.
#include "content/pictures/character/head/face.h"
// clang-format off

// @ and * are the eyeball, dark and light, ^ its gleam. The rest is the socket: = in the eyelid's colour, or letters
// in their own.
const Grid_Sheet face::eyes = R"(
    Dot:  Two:  Two_Half:  Three:  Wink:  Shut:  Shut_Long:  Trapezoid:  Circle:  Smile_A:  Smile_B:  Helpless_A:
    @@    @^    @^         @@      @@..   @@@@   @....@      @@@@@@      .@@.     .@@@@.    ..@@..    @@..
    **    @@    @@         @^      ..@@   ****   .@@@@.      .@***@      @#@@     @@..@@    .@..@.    .@@.
          @@    @@         @@      @@..          ..**..      ..***.      @@@*     *....*    *....*    ..@@
          **    **         @@                                            .**.               ......    .**.
                **         **                                                                         **..
                           **

    Helpless_B:  Hostility:  Cross:  Crossover:  Slant:  Dotted_Two:  Dotted_Three:  Level:  Worried:  Sly:    Drowsy:
    ....@@       @@....      ..@@..  @@..@@      @@..    .==.         kPP.           ======  ...===    .====.  =====.
    ..@@@.       .@@@..      ..@@..  .@@@@.      @@@.    .==.         .PP.           ......  ===...    =....=  .@@@..
    ***...       ..@@@@      @@@@@@  ..@@..      .@**    ....         ....           ..@@..  ......    ...@@.  .***..
                 ..**..      ******  .****.      ..**    .@@.         .@@.           ..**..  ..@@..    ...**.
                 ..**..      ..**..  **..**              .@@.         .@@.           ......  ..**..    ......
                             ..**..                      .@@.         .@@.                   ......    ......
                                                         .**.         .@@.                   ......
                                                         ....         .**.
                                                                      .**.
                                                                      ....
                                                                      ....

    Weary:  Troubled:  Glance:  Glare:  Aside:  Sidelong:  Downcast:  Wide:   Doll:   Sharp:  Ring_Small:  Ring_Large:
    .@@@    ...==.     ====     ======  mmm.    mmm.       .mm.       .XXXX.  X.XXX.  XXXX..  .====.       ..====..
    .@@@    .==...     @@..     .@@...  ##@@    ##@@       m##m       X####X  .X###X  X##XXX  =....=       .=....=.
    .@@@    ......     **..     .**...  ##**    ##@@       m##m       X####X  .##@@#  .#@@#X  =.@@.=       =......=
    .***    ..@@..     ....     ......  mmm.    ##@@       m#@@       X#@@#X  .##@@#  .#**#.  =.**.=       =..@@..=
    ....    ..@@..                              ##**       m#**       X#**#X  .##**#  ..mmm.  =....=       =..**..=
    ===.    ..@@..                              mmm.       .mm.       X####X  .##**#          .====.       =......=
            ..**..                                                    .MMMM.  ..mmm.                       .=....=.
            ......                                                                                         ..====..

    Dot_Tear:  Shut_Tear:  Emoji_Small:  Emoji_Large:  Plucky:  Fire:   Cat:    Cat_Large:  Panda:    Alien:
    ....       ....        .@@.          .@@@@.        X.XXX.   ..r...  @@@@@.  @@@@@@..    ...HHH..  @@@.....
    ....       ....        @@#@          @@##@@        .X@@@X   ..rr..  Y#@@Y@  .@#@@n@.    ..HHHHH.  @#@@@...
    ....       ....        @@@@          @@##@@        .@#@@.   .ror.r  Yy@@yY  .nn@@nn.    .HHHHHH.  @@#@@@..
    .@@.       ....        @***          @@@@@@        .@@@@.   rroorr  .YYYY.  .gg@@gg.    .HH**HH.  @@@@@@@.
    .**.       @@@@        .**.          @#***@        .@**@.   royyor          ..gggg..    HHH**HH.  .@@@***.
    jz..       ****                      .****.        ..**..   rollor          ........    HHHHHH..  ...****.
    jj..       .zj.                                             .ryyr.                      HHHHHH..
    JJ..       .zj.                                             ......                      .HHH....
               .jj.
               .jJ.

    Evil_Triangle:  Evil_Cross:  Evil:   Pumpkin:  Skull:  Ember:  Blink:  Tumble:  Kiss:   Strain:  Sleep:  Shy:
    EE....          EE..EE       @.....  ..CC..    .@@@@.  .@@@@.  ....    @@....   ......  @@....   ......  ..@@..
    ERRE..          ERRRRE       @@@...  .CCCC.    @@@@@@  @@@@@@  ....    .@@@..   ......  ..@@..   ......  .@@@@.
    ERarRE          .RrrR.       @rr@@.  .CooC.    @@@@@@  @@yl@@  @@@@    ...@@.   @@..@.  @@@@@.   @....@  @@..@@
    .EEEEE          ERRRRE       @rlrr@  CoyyoC    @@@@@@  @@oy@@  .@@.    .@@@..   ..@@..  ......   .@@@@.  ......
                    EE..EE       .@rr@.  CCCCCC    @****.  @@@@@@          @@....
                                 ..@@..  ......    .***..  .****.
                                         ......

    Sneeze:  Tear:
    .@....   ......
    ..@@..   ......
    ....@.   .@@...
    @@@@..   ...@@.
             @@@@..
             zj....
             jj....
             JJ....
)";

// From here on all is tinted: * light, % shaded, @ dark.
const Grid_Sheet face::mouths = R"(
    Dot:  Dot_High:  Narrow:  Short:  Open:  Line:   Laugh:  Smile:      Grin:           Smirk:  Smirk_Wide:
    @@    @@         @@       @..@    @@@@   @@@@@@  @@@@@@  @........@  @@..........@@  .....@  .......@
    **    **         @@       .@@.    @**@   .****.  @@@@@@  .@@....@@.  .@@@@@@@@@@@@.  ....@.  @....@@.
          ..         **               .@@.           .@**@.  ...@@@@...  ...@@****@@...  @@@@..  .@@@@...
          ..                                         ..@@..              ..............

    Smirk_Open:  Sad:        Notch:  Notch_Wide:  Lips:   Cat:      Red:    Evil:       Pumpkin:        Teeth:
    ......@@     ...@@@@...  @@@@@@  @......@     .%%%%.  @..@@..@  ERRRRE  E........E  C..C......C..C  ............
    @@@@@@@.     .@@....@@.  .@@**@  .@@@@@@.     %@@@@%  .@@..@@.  .#rr#.  .E#EEEE#E.  CCCCCC..CCCCCC  X..........X
    .@@**@..     @........@  ...**.  ....**..     .****.                    ..#....#..  .CCooCCCCooCC.  .X##X##X##X.
    ........                 ......  ....**..                                           ...CC.CC.CC...  ..XXXXXXXX..

    Wide:   Tall:  Sneeze:  Grit:   Sigh:
    @@@@@@  .@@.   @@@@     .@..@.  @@@@
    @@@@@@  @@@@   @@@@     @.@@.@
    .@**@.  @**@   .**.
            .@@.
)";

// Each drawing hangs from the first letter of its name, so its rows must start in exactly that
// column: a blank there ends the drawing, and a blank further on cuts the row short. Dots fill the
// empty places. The second row of Brow_Level is all dots and still counts towards its height. Rows
// of one drawing have to be equally wide, since Grid::width measures only the first. With the nose
// to the right, Brow_Stern, %%%... over ..%%%%, falls towards the nose, while Brow_Slant, ...%%.
// over .%%..., rises towards it.
const Grid_Sheet face::features = R"(
    Brow_Level:  Brow_Stern:  Brow_Arched:  Brow_Bushy:  Brow_Slant:  Brow_Heavy:  Brow_Fine:  Nose_Dot:  Nose_Button:
    %%%%%%       %%%...       .%%%%.        %%%%..       ...%%.       ..%%%%       ..%%%%.     **         ****
    ......       ..%%%%       %....%        .%%%%%       .%%...       %%%%%.       %%.....     **         .**.
                                                                      %%....

    Nose_Hole:  Nose_Round:  Cheek_Dot:  Cheek_Wide:  Mole:  Plane:  Handprint:  Beard_Solid:  Beard_Dent:
    .**.        ....         **          ****         .*     ****    *.*.*...    ..******..    ..***..***..
    ****        .**.         **          ****         ..     ****    *.*.*.*.    .********.    .**********.
                ****                                                 .******.    %%%....%%%    ***%%..%%***
                .%%.                                                 .******.    %%......%%    **%......%**
                                                                     *.****..                  %%........%%
                                                                     ..****..
)";
