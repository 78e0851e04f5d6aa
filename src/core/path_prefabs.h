/*
 * Holds prefab names as a tree of string views, each with its text as the default value. A
 * default-constructed Path_Prefabs is therefore complete and needs no setup, and copying a name
 * copies no characters, because the views point at literals that live as long as the program. A
 * usual name under `ui` consists of the folders of its branch, often a folder of its own, and a
 * last part that joins some of these words with double underscores. The compiler checks none of
 * this, so a member that moves in the tree needs its text looked at too.
 */
#pragma once
#include <string_view>
// clang-format off

// The names under which pages and things of the world are made with build(). Most follow from where they stand in this tree.
struct Path_Prefabs {
    using Name = std::string_view;
    // These four stand outside the branches below. `obj` and `common` have no folder at all, while
    // `tutorial` and `startup` repeat their folder as the last part, with no UI__ in front.
    Name obj = "__Object", common = "__Common", tutorial = "Prefabs/Tutorial/Tutorial", startup = "Prefabs/Startup/Startup";
    struct {
        struct {
            struct {
                // The group's folder, here Common, is in the path but not in the last part:
                // Gameplay/Common/Playback ends in UI__Gameplay__Playback. The tool, instrument,
                // table game and other groups below do the same.
                Name playback = "Prefabs/UI/Gameplay/Common/Playback/UI__Gameplay__Playback";
                Name tile_Edit = "Prefabs/UI/Gameplay/Common/Tile_Edit/UI__Gameplay__Tile_Edit";
                Name photo = "Prefabs/UI/Gameplay/Common/Photo/UI__Gameplay__Photo";
            } common;
            struct {
                Name calculator = "Prefabs/UI/Gameplay/Tool/Calculator/UI__Gameplay__Calculator";
                Name calendar = "Prefabs/UI/Gameplay/Tool/Calendar/UI__Gameplay__Calendar";
                Name clock = "Prefabs/UI/Gameplay/Tool/Clock/UI__Gameplay__Clock";
                Name compass = "Prefabs/UI/Gameplay/Tool/Compass/UI__Gameplay__Compass";
                Name eye_Test_Paper = "Prefabs/UI/Gameplay/Tool/Eye_Test_Paper/UI__Gameplay__Eye_Test_Paper";
                Name tv_Remote = "Prefabs/UI/Gameplay/Tool/Tv_Remote/UI__Gameplay__Tv_Remote";
            } tool;
            struct {
                struct {
                    // Play has no folder: the page lies in Melody itself, and the last part
                    // carries both words. The menu has a page with the same two words,
                    // `_melody.play`, which differs by its folders and by UI__Menu in front.
                    Name play = "Prefabs/UI/Gameplay/Instrument/Melody/UI__Gameplay__Melody__Play";
                } melody;
                Name piano = "Prefabs/UI/Gameplay/Instrument/Piano/UI__Gameplay__Piano";
                Name vibraphone = "Prefabs/UI/Gameplay/Instrument/Vibraphone/UI__Gameplay__Vibraphone";
                Name piano_Glass = "Prefabs/UI/Gameplay/Instrument/Piano_Glass/UI__Gameplay__Piano_Glass";
                Name drum_Kit = "Prefabs/UI/Gameplay/Instrument/Drum_Kit/UI__Gameplay__Drum_Kit";
                Name trumpet = "Prefabs/UI/Gameplay/Instrument/Trumpet/UI__Gameplay__Trumpet";
                Name temple_Block = "Prefabs/UI/Gameplay/Instrument/Temple_Block/UI__Gameplay__Temple_Block";
                Name taiko = "Prefabs/UI/Gameplay/Instrument/Taiko/UI__Gameplay__Taiko";
            } instrument;
            struct {
                // One underscore joins the words of a single name, two separate the levels. So
                // this last part has three levels: UI, Gameplay and Animal_Coin_Box.
                Name animal_Coin_Box = "Prefabs/UI/Gameplay/Table_Game/Animal_Coin_Box/UI__Gameplay__Animal_Coin_Box";
                Name connect_Four = "Prefabs/UI/Gameplay/Table_Game/Connect_Four/UI__Gameplay__Connect_Four";
                Name crocodile_Dentist = "Prefabs/UI/Gameplay/Table_Game/Crocodile_Dentist/UI__Gameplay__Crocodile_Dentist";
                Name ludo = "Prefabs/UI/Gameplay/Table_Game/Ludo/UI__Gameplay__Ludo";
                Name penguin_Trap = "Prefabs/UI/Gameplay/Table_Game/Penguin_Trap/UI__Gameplay__Penguin_Trap";
                Name pop_Up_Pirate = "Prefabs/UI/Gameplay/Table_Game/Pop_Up_Pirate/UI__Gameplay__Pop_Up_Pirate";
                Name useless_Box = "Prefabs/UI/Gameplay/Table_Game/Useless_Box/UI__Gameplay__Useless_Box";
            } table_Game;
            struct {
                Name easter_Egg = "Prefabs/UI/Gameplay/Other/Easter_Egg/UI__Gameplay__Easter_Egg";
            } other;
        } gameplay;
        struct {
            struct {
                Name get_Candy = "Prefabs/UI/Menu/Common/Get_Candy/UI__Menu__Get_Candy";
            } common;
            struct {
                struct {
                    // Lies directly in Common, without a folder named Photo. The photo page under
                    // ui.gameplay.common is another one and does have such a folder.
                    Name photo = "Prefabs/UI/Menu/Gameplay/Common/UI__Menu__Photo";
                } common;
                Name explore = "Prefabs/UI/Menu/Gameplay/Explore/UI__Menu__Explore";
                struct {
                    // Here the last part leaves out Gameplay but keeps Dressing, and so do the
                    // other pages of this group.
                    Name menu = "Prefabs/UI/Menu/Gameplay/Dressing/Menu/UI__Menu__Dressing__Menu";
                    Name manage = "Prefabs/UI/Menu/Gameplay/Dressing/Manage/UI__Menu__Dressing__Manage";
                    // A member cannot be a Name and a struct at once, so the pages below `manage`
                    // go into `_manage`. The underscore leaves no trace in the text:
                    // `_manage.data` lies in Manage/Data. `_random`, `_setting`, `_melody`,
                    // `_world`, `_unlock` and `_single` stand beside their pages in the same way.
                    struct {
                        Name data = "Prefabs/UI/Menu/Gameplay/Dressing/Manage/Data/UI__Menu__Dressing__Manage__Data";
                    } _manage;
                    Name random = "Prefabs/UI/Menu/Gameplay/Dressing/Random/UI__Menu__Dressing__Random";
                    struct {
                        // Traced from the root, ui.menu.gameplay.dressing._random.setting gives
                        // the folders UI/Menu/Gameplay/Dressing/Random/Setting, and the last part
                        // is the same row of words without Gameplay.
                        Name setting = "Prefabs/UI/Menu/Gameplay/Dressing/Random/Setting/UI__Menu__Dressing__Random__Setting";
                    } _random;
                } dressing;
                struct {
                    // The setting page and its mark keep Instrument in the last part, while the
                    // melody pages next to them drop it: UI__Menu__Instrument__Setting, but
                    // UI__Menu__Melody. One cannot be derived from the other.
                    Name setting = "Prefabs/UI/Menu/Gameplay/Instrument/Setting/UI__Menu__Instrument__Setting";
                    struct {
                        Name mark = "Prefabs/UI/Menu/Gameplay/Instrument/Setting/Mark/UI__Menu__Instrument__Setting__Mark";
                    } _setting;
                    Name melody = "Prefabs/UI/Menu/Gameplay/Instrument/Melody/UI__Menu__Melody";
                    struct {
                        Name list = "Prefabs/UI/Menu/Gameplay/Instrument/Melody/List/UI__Menu__Melody__List";
                        Name play = "Prefabs/UI/Menu/Gameplay/Instrument/Melody/Play/UI__Menu__Melody__Play";
                        Name compose = "Prefabs/UI/Menu/Gameplay/Instrument/Melody/Compose/UI__Menu__Melody__Compose";
                        Name editor = "Prefabs/UI/Menu/Gameplay/Instrument/Melody/Editor/UI__Menu__Melody__Editor";
                    } _melody;
                } instrument;
            } gameplay;
            struct {
                // Option is only a folder: no last part in this group repeats it.
                Name world = "Prefabs/UI/Menu/Option/World/UI__Menu__World";
                struct {
                    Name data = "Prefabs/UI/Menu/Option/World/Data/UI__Menu__World__Data";
                    // `new` is a keyword, hence the underscore. Unlike `_world` around it, this
                    // struct has no page beside it: New is a folder with four pages and no name of
                    // its own.
                    struct {
                        Name main = "Prefabs/UI/Menu/Option/World/New/Main/UI__Menu__World__New__Main";
                        Name geology = "Prefabs/UI/Menu/Option/World/New/Geology/UI__Menu__World__New__Geology";
                        Name size = "Prefabs/UI/Menu/Option/World/New/Size/UI__Menu__World__New__Size";
                        Name terrain = "Prefabs/UI/Menu/Option/World/New/Terrain/UI__Menu__World__New__Terrain";
                    } _new;
                } _world;
                // The exception in this group: the text ends with Shop itself, and no UI__Menu
                // name follows.
                Name shop = "Prefabs/UI/Menu/Option/Shop";
                Name unlock = "Prefabs/UI/Menu/Option/Unlock/UI__Menu__Unlock";
                struct {
                    Name menu = "Prefabs/UI/Menu/Option/Unlock/Menu/UI__Menu__Unlock__Menu";
                    Name tile = "Prefabs/UI/Menu/Option/Unlock/Tile/UI__Menu__Unlock__Tile";
                    Name dressing = "Prefabs/UI/Menu/Option/Unlock/Dressing/UI__Menu__Unlock__Dressing";
                } _unlock;
                Name setting = "Prefabs/UI/Menu/Option/Setting/UI__Menu__Setting";
                struct {
                    Name language = "Prefabs/UI/Menu/Option/Setting/Language/UI__Menu__Setting__Language";
                    Name background = "Prefabs/UI/Menu/Option/Setting/Background/UI__Menu__Setting__Background";
                    // No underscore, since there is no weather page beside it. Both pages lie in
                    // the one Weather folder and differ only in the last part; Main and Random are
                    // not folders here.
                    struct {
                        Name main = "Prefabs/UI/Menu/Option/Setting/Weather/UI__Menu__Setting__Weather__Main";
                        Name random = "Prefabs/UI/Menu/Option/Setting/Weather/UI__Menu__Setting__Weather__Random";
                    } weather;
                    // Built like `weather`: both pages share the Privacy folder.
                    struct {
                        Name list = "Prefabs/UI/Menu/Option/Setting/Privacy/UI__Menu__Setting__Privacy__List";
                        Name set = "Prefabs/UI/Menu/Option/Setting/Privacy/UI__Menu__Setting__Privacy__Set";
                    } privacy;
                } _setting;
                Name profile = "Prefabs/UI/Menu/Option/Profile/UI__Menu__Profile";
                Name task = "Prefabs/UI/Menu/Option/Task/UI__Menu__Task";
                Name download = "Prefabs/UI/Menu/Option/Download/UI__Menu__Download";
                Name message = "Prefabs/UI/Menu/Option/Message/UI__Menu__Message";
                Name contact = "Prefabs/UI/Menu/Option/Contact/UI__Menu__Contact";
                Name about = "Prefabs/UI/Menu/Option/About/UI__Menu__About";
            } option;
            struct {
                // This last part keeps Menu. The pages below, in `_single` and in `multiplayer`,
                // begin with UI__Network instead, although their folders are also under
                // UI/Menu/Network.
                Name single = "Prefabs/UI/Menu/Network/Single/UI__Menu__Network__Single";
                struct {
                    struct {
                        Name main = "Prefabs/UI/Menu/Network/Single/Multiplayer/Main/UI__Network__Multiplayer__Main";
                        Name help = "Prefabs/UI/Menu/Network/Single/Multiplayer/Help/UI__Network__Multiplayer__Help";
                        struct {
                            // Single is among the folders but not in the last part, which goes
                            // from Network straight to Multiplayer.
                            Name room_Name = "Prefabs/UI/Menu/Network/Single/Multiplayer/Create/Room_Name/UI__Network__Multiplayer__Create__Room_Name";
                            Name type = "Prefabs/UI/Menu/Network/Single/Multiplayer/Create/Type/UI__Network__Multiplayer__Create__Type";
                        } create;
                        Name join = "Prefabs/UI/Menu/Network/Single/Multiplayer/Join/UI__Network__Multiplayer__Join";
                        struct {
                            Name type = "Prefabs/UI/Menu/Network/Single/Multiplayer/Region/Type/UI__Network__Multiplayer__Region__Type";
                            Name select = "Prefabs/UI/Menu/Network/Single/Multiplayer/Region/Select/UI__Network__Multiplayer__Region__Select";
                        } region;
                    } multiplayer;
                } _single;
                // Not the `multiplayer` inside `_single`: this one lies in Network/Multiplayer,
                // without Single. The last parts of both begin with UI__Network__Multiplayer, so
                // the folders tell them apart.
                struct {
                    Name room = "Prefabs/UI/Menu/Network/Multiplayer/Room/UI__Network__Multiplayer__Room";
                } multiplayer;
            } network;
        } menu;
        // A second network branch: its folders start with UI/Network, those of the one above with
        // UI/Menu/Network. As UI__Network begins last parts in both, look at the folders to see
        // which branch a name belongs to.
        struct {
            struct {
                struct {
                    Name search = "Prefabs/UI/Network/Account/Add_Friend/UI__Network__Account__Add_Friend__Search";
                    Name submit = "Prefabs/UI/Network/Account/Add_Friend/UI__Network__Account__Add_Friend__Submit";
                } add_Friend;
                Name blacklist = "Prefabs/UI/Network/Account/UI__Network__Account__Blacklist";
                Name friend_Profile = "Prefabs/UI/Network/Account/UI__Network__Account__Friend_Profile";
                struct {
                    // `main` leaves no word in the text, which just ends in Verify. `success` is
                    // attached with one underscore, where the pages of `add_Friend` have two.
                    Name main = "Prefabs/UI/Network/Account/Verify/UI__Network__Account__Verify";
                    Name success = "Prefabs/UI/Network/Account/Verify/UI__Network__Account__Verify_Success";
                } verify;
                Name input_Field = "Prefabs/UI/Network/Account/UI__Network__Account__Input_Field";
                Name message_Chat = "Prefabs/UI/Network/Account/UI__Network__Account__Message_Chat";
                Name portrait_Edit = "Prefabs/UI/Network/Account/UI__Network__Account__Portrait_Edit";
                // A group of this tree only, without a folder: both pages lie directly in Account,
                // and the group shows in the words User_Detail and User_List.
                struct {
                    Name detail = "Prefabs/UI/Network/Account/UI__Network__Account__User_Detail";
                    Name list = "Prefabs/UI/Network/Account/UI__Network__Account__User_List";
                } user;
            } account;
            struct {
                // Common is a folder only, as it is under ui.gameplay.
                Name chat = "Prefabs/UI/Network/Common/UI__Network__Chat";
                Name guest_Profile = "Prefabs/UI/Network/Common/UI__Network__Guest_Profile";
            } common;
        } network;
    } ui;
    // `_object` is the folder Objects, and `__object` further down is the folder Object inside it.
    // From here on the last part is the prefab's own folder once more, as in Sparrow/Sparrow,
    // without the branch in front.
    struct {
        struct {
            struct {
                Name sparrow = "Prefabs/Objects/Animal/Air/Sparrow/Sparrow";
            } air;
            struct {
                Name alpaca = "Prefabs/Objects/Animal/Land/Alpaca/Alpaca";
                Name chickren = "Prefabs/Objects/Animal/Land/Chickren/Chickren";
                Name cow = "Prefabs/Objects/Animal/Land/Cow/Cow";
                Name deer = "Prefabs/Objects/Animal/Land/Deer/Deer";
                Name duck = "Prefabs/Objects/Animal/Land/Duck/Duck";
                Name duckling = "Prefabs/Objects/Animal/Land/Duckling/Duckling";
                Name hen = "Prefabs/Objects/Animal/Land/Hen/Hen";
                Name horse = "Prefabs/Objects/Animal/Land/Horse/Horse";
                Name pig = "Prefabs/Objects/Animal/Land/Pig/Pig";
                Name rabbit = "Prefabs/Objects/Animal/Land/Rabbit/Rabbit";
                Name sheep = "Prefabs/Objects/Animal/Land/Sheep/Sheep";
            } land;
            // This is Objects/Animal/Other. The `other` at the end of the tree is Objects/Other.
            struct {
                Name bat = "Prefabs/Objects/Animal/Other/Bat/Bat";
                Name ladybug = "Prefabs/Objects/Animal/Other/Ladybug/Ladybug";
                Name spider = "Prefabs/Objects/Animal/Other/Spider/Spider";
                Name cockroach = "Prefabs/Objects/Animal/Other/Cockroach/Cockroach";
            } other;
            struct {
                Name crab = "Prefabs/Objects/Animal/Sea/Crab/Crab";
                Name fish = "Prefabs/Objects/Animal/Sea/Fish/Fish";
                Name turtle = "Prefabs/Objects/Animal/Sea/Turtle/Turtle";
            } sea;
        } animal;
        struct {
            struct {
                Name ball = "Prefabs/Objects/Object/Common/Ball/Ball";
                Name square = "Prefabs/Objects/Object/Common/Square/Square";
            } common;
            struct {
                Name bicycle = "Prefabs/Objects/Object/Vehicle/Bicycle/Bicycle";
                Name car = "Prefabs/Objects/Object/Vehicle/Car/Car";
                Name motorcycle = "Prefabs/Objects/Object/Vehicle/Motorcycle/Motorcycle";
            } vehicle;
        } __object;
        struct {
            Name bullet = "Prefabs/Objects/Other/Bullet/Bullet";
        } other;
    } _object;
};
