/*
 * Turns the order of fields into numbers for languages, word lists and texts, so that code can
 * write text_Row.title.sound instead of a bare row. Every field is an int, and numbered() fills
 * them one after the other from 0, going into nested structs where they stand. The numbers serve
 * as indexes into tables and arrays kept elsewhere, so a field may be added, moved or removed only
 * together with its entry there. Names can change freely as far as the numbers are concerned; the
 * order can't.
 */
#pragma once
#include "engine/ids.h"
// clang-format off

// The languages. English comes first, the others follow by their English names.
struct Language_Ids {
    // The order is shared with language_Tags, language_names and the columns of the text table,
    // where _Language::Set reads column 4 + id. A new language therefore goes into the same place
    // in each. The last field, number, is no language but their count, and sizes the arrays; it
    // has to stay last.
    int english, arabic, bengali, bulgarian, burmese, catalan, chinese_Simplified, chinese_Traditional,
        chinese_Traditional__Hong_Kong, croatian, czech, danish, dutch, estonian, filipino, finnish, french, german, greek,
        hebrew, hindi, hungarian, icelandic, indonesian, italian, japanese__Kanji, japanese__Hiragana, kazakh, korean,
        latvian, lithuanian, luxembourgish, malaysian, maltese, mongolian, norwegian, polish, portuguese__Brazil,
        portuguese__Portugal, romanian, russian, slovak, slovenian, spanish__Latin_America, spanish__Spain, swedish, thai,
        turkish, ukranian, urdu, uyghur, vietnamese, number;
};
inline constexpr Language_Ids language_Id = numbered<Language_Ids>();
// Dutch is the thirteenth language and so has number 12. Both values change when a language is put
// in before it, only the count when one is added after it.
static_assert(language_Id.dutch == 12 && language_Id.number == 52);

// The lists of words that the filter knows.
struct Word_Ids {
    // Indexes word_names, from which the filter makes the file name of a list. These numbers are
    // not those of Language_Ids: English stands in its alphabetical place here, with 11 instead of
    // 0, so an id of one struct must not be used for the other.
    int arabic, bengali, bulgarian, burmese, catalan, chinese_Simplified, chinese_Traditional, croatian, czech, danish, dutch,
        english, estonian, filipino, finnish, french, german, greek, hebrew, hindi, hungarian, icelandic, indonesian, italian,
        japanese, kazakh, korean, latvian, lithuanian, luxembourgish, malaysian, maltese, mongolian, norwegian, polish,
        portuguese, romanian, russian, slovak, slovenian, spanish, swedish, thai, turkish, ukranian, urdu, uyghur, vietnamese;
};
// Four fewer than the 52 languages: Hong Kong's Chinese has no list of its own, and the two kinds
// each of Japanese, Portuguese and Spanish share one.
static_assert(count_of<Word_Ids> == 48);

// All texts, type after type. This is also the order of the rows in the table of texts.
struct Text_Ids {
    // These four are only shapes for groups that come up again and again. Declaring them takes no
    // rows; each member of such a type does, for instance two for a Message. A field added to a
    // shape adds a row at every place where it is used, so the table needs a new row at each of
    // them.
    struct Title     { int title; };
    struct Message   { int title, content; };
    // Five rows, from the question to the end of a longer action. Their order is the same wherever
    // the shape is used.
    struct Operation { int title, content, question, progress, end; };
    struct Unlock    { int title, buy_All, buy_Type, sold_Out, select_Type, buy_All_Question, buy_Type_Question; };

    // The first rows: game_Name is 0 and user_Name 1, then init.loading is 2.
    struct { int game_Name, user_Name; } main;
    struct {
        int loading;
        // A struct takes its rows where its member is declared, so these four are 3 to 6, directly
        // after loading.
        struct { int block, image, dressing, other; } initialize;
    } init;
    // The seven rows before make tap_To_Start 7 and sound 10. The picture reads its row outside
    // this struct, so look there when something is inserted above.
    struct { int tap_To_Start, repair, language, sound; } title;  // the first is read by a picture, content/pictures/title.cmake
    // confirm is a Message and adds two rows to the three before it, so this group fills 11 to 15.
    struct { int title, content, bottom_Button; Message confirm; } repair;
    // Sixteen rows, 16 to 31, one for each int.
    struct {
        int resolution, ui_First, background, effect, camera, data_Chart, data_New, data_Container, data_Load, grid,
            standard_Tile, world_Tile, player, display, ui_Second, traverse_Count;
    } init_Gameplay;
    struct {
        struct { int standard, hand; } face;
        int praise, then, back_To_Game;
        // Parts of one longer text are numbered. The names begin with _ because a name can't begin
        // with a digit. a takes four rows and b the next two.
        struct { struct { int _1, _2, _3, _4; } a; struct { int _1, _2; } b; } welcome;
        struct { int title, move, jump, fly, action, end; } control;
        struct { int title, menu, select, build, remove, backward, end; } build;
        struct { int title, menu, select, unlock, praise, final, end; } image;
        // The nested end stands after yes, so its four rows come last in the group although it is
        // a struct; ints and structs are counted alike, in the order written.
        struct { int title, menu, world, save, slot, ok, yes; struct { int _1, _2, _3, _4; } end; } save;
        struct { struct { int _1, _2; } candy; struct { int _1, _2, _3; } text; } end;
        struct { Message confirm; } skip;
    } tutorial;
    struct { int get, skipped, failed; } candys;
    struct { int free; struct { int title, content, button; } confirm; } free_Candys;
    struct { Message updated; struct { int title, content, check_Box; } new_Version; } update;
    struct { int background, period, weather, camera; } window;
    struct {
        int is_Arrive, have_Left;
        struct { int left, arrive, own, reopened; } copy;
        int hand_Full;
    } gp_Message;
    struct { int yes, no, ok; } message;
    // The inner message holds a single row for buying items. It is a group of its own and has
    // nothing to do with the message of yes, no and ok above.
    struct { int buy_It; struct { int buy_Items; } message; Message candy_Not_Enough; int not_Saved, not_Owned; } trade;
    struct { Message confirm; } quit_Game;
    struct { int title, gallery, share, fail, saved_To, record_Fail; } photo;
    struct { int sending, finish, all, here; Message confirm, deny; } voice;
    struct { Message confirm, deny; } camera;
    struct {
        // A text and a group can't have the same name within one struct. Here menu is a single
        // text, and the group with the texts of that menu is _menu. The same pairs come back
        // further down, such as shop and _shop.
        int menu;
        struct { int current, data; } image;
        struct { Message apply; int buy; } fitting_Room;
        struct { int title, fitting_Room, manage, random; } _menu;
        struct {
            int title;
            // delete is a word of C++ itself, so the field gets a _ at its end. The same goes for
            // new_, default_, public_ and friend_ below.
            struct { int select_Data, no_Data; Message save; int load, delete_, buy_Slot; } data;
        } manage;
        struct { int title; struct { int random; } image; struct { int random, setting, apply; } button; } random;
    } dressing;
    struct { int title, reward, get_Reward, another, explore_Complete, completed, today_End, today; } explore;
    struct {
        // Separate from the months in datetime at the end: _Language::Set takes its month names
        // from there, and a change to these rows doesn't reach them.
        struct { int _1, _2, _3, _4, _5, _6, _7, _8, _9, _10, _11, _12; } month;
        // The week begins with sunday, so sunday + 6 is saturday.
        struct { int sunday, monday, tuesday, wednesday, thursday, friday, saturday; } day;
    } calendar;
    // Clockwise from north in steps of an eighth of a turn: north + 2 is east and north + 5
    // south_West.
    struct { int north, north_East, east, south_East, south, south_West, west, north_West; } compass;
    struct {
        struct {
            // main.instrument and main.mark are single texts, while _instrument and mark below are
            // groups with a title of their own. As main is a struct, its mark doesn't clash with
            // the group mark.
            struct { int title, instrument, mark; } main;
            struct {
                int title, accordion, agogo, bass, bell, flute, guitar, harp, hawaii, horn, india, koto, music_Box,
                    organ, piano, saxophone, shamisen, thailand;
            } _instrument;
            struct { int title, display_Mark; } mark;
        } setting;
    } instrument;
    struct {
        struct { int melody; struct { int play, demo; } title; int own, built_In, buy; } menu;
        struct {
            struct { int combo, top, total; } counter;
            struct { int perfect, excellent, enjoy; } rank;
            int demo, test, key;
        } play;
        struct {
            struct {
                struct { int title, compose, arrange, reference; } main;
                struct { int new_, buy_Slot; } compose;
                // A Title adds one row and is read as arrange.title. main.arrange above is another
                // row, even though both may carry the same word.
                Title arrange;
                struct { int confirm, number_Max; } copy;
                struct { int confirm, no_melody; } delete_;
                Title reference;
            } menu;
            struct {
                struct { int fast, slow; } bpm;
                int length, key;
                struct { int cut, paste; } tool;
                struct { int start, end, second; } track;
                struct { int adjust_Duration, press_Key, key_Or_Adjust, reference, at_Least_One_Key; } message;
                struct { int test, close; } save;
            } editor;
        } compose;
    } melody;
    struct { int text_1, text_2; } easter_Egg;
    struct { int sensitive_Word, sign_Letter, press_Again; } other;
    struct {
        struct {
            struct { int ok, next; } bottom_Button;
            // Four Operations of five rows each. The same step of the next one is five rows
            // further: load.title is save.title + 5 and copy.title is save.title + 15.
            struct { Operation save, load, delete_, copy; } data;
        } common;
        // One text for each entry of the menu. The groups with the same names and a _ in front
        // hold the texts of what belongs to the entry, such as _world for world.
        int title, world, shop, profile, task, setting, rate_It, tutorial, other, quit;
        struct {
            // new can't be a name in C++, so the single text is _new, and its group needs one _
            // more: __new.
            int title, _new;
            struct {
                int title, terrain, geology, size, width, height, _default;
                // Not a Message, as it has a third row for the progress. The same three are
                // written out in _tutorial and _quit.
                struct { int title, content, progress; } confirm;
                int select_Terrain, select_Geology;
            } __new;
            struct { int set_World_Size, max, width, height; } size;
            struct {
                struct { int select_Data, no_Data, no_Snapshot; } snapshot;
                Message save;
                int load, delete_, buy_Slot, failure, disk_Full, closing;
                // Two Messages, so four rows. They stand after the ints but still inside worlds,
                // and visiting follows them directly.
                Message unreadable, damaged;
            } worlds;
            int visiting;
        } _world;
        struct { int title, get_Candys, unlock_Tile, unlock_Equip; } _shop;
        struct { int title, candy, free; } _get_Candys;
        // Both kinds have the same seven rows in the same order, so a text of dressing lies seven
        // after its counterpart in tile.
        struct { int processing; Unlock tile, dressing; } _unlock;
        struct { int title, name, gender, birthday, day, month, year, frequently; } _profile;
        struct {
            int title, incompleted, completed, reward, get_Reward, acquired, rename, gender, birthday, sign_Up, portrait,
                add_Friend, multiplayer;
        } _task;
        struct {
            // The first level of the settings. The five groups below follow it with a _ in front,
            // and _game and _multiplayer go one level deeper in the same way.
            int title, language, sound, game, multiplayer, other;
            Title _language;
            struct { int title, music, sound, noise; } _sound;
            struct {
                int title, ui, graphic, period, weather, toolbar, guide, explore, player;
                struct { int title, period, coord, clock, battery, name, touch_Effect; } _ui;
                struct { int title, light, shadow, mask; } _graphic;
                struct { int title, automatic_Change, length; } _period;
                struct {
                    int title, setting, random_Attributes, reset_Attributes, default_, automatic_Change, length;
                } _weather;
                struct { int title, save_Status; } _toolbar;
                struct {
                    int title, control_Guide, button;
                    // The confirm takes two rows, then process, end, off and fail one each, so the
                    // group has six.
                    struct { Message confirm; int process, end, off, fail; } reset;
                } _guide;
                struct { int title, explore_System, display_Multiplayer, menu_Mark_Show; } _explore;
                struct { int title, strong_Hand, left, right; } _player;
            } _game;
            struct {
                int title, general, privacy;
                struct { int title, guest_Name, chat_Pop, voice_Auto_Play; } _general;
            } _multiplayer;
            struct {
                int title, update, advertise;
                struct { int title, show_Message; } _update;
                struct { int title, ad_Pop; } _advertise;
            } _other;
        } _setting;
        struct { Message confirm; } _rate_It;
        struct { struct { int title, content, progress; } confirm; } _tutorial;
        struct { int title, download, message, contact, about, homepage, not_Set_Up, open_Fail; } _other;
        struct { int title, google_Play; } _download;
        struct { int title, text; } _message;
        struct {
            int title, text;
            struct { struct { int facebook, twitter, email; } title; int content; } confirm;
        } _contact;
        struct { int title, version, maker, maker_Name, tester, tester_Name, composer, composer_Name, libraries, fonts; } _about;
        struct { Message confirm; } _homepage;
        struct { struct { int title, content, progress; } confirm; } _quit;
    } menu;
    struct {
        struct {
            struct { Message fail, timeout; } connect;
            struct { struct { int title, allow_Build, allow_Explosives; } setting; } multiplayer;
            struct { int login_First; } other;
        } common;
        struct {
            struct {
                int title, user_Id, communication, multiplayer;
                struct {
                    struct { int title, create, join; } type;
                    struct { int help, message, version; } help;
                    struct { int name, type, server, setting, change; } main;
                    struct {
                        int title, bottom_Button;
                        struct {
                            int creating, success;
                            // This Message stands between single texts and pushes them on by two:
                            // name_Taken is success + 3.
                            Message fail;
                            int name_Taken, no_Answer, untrusted, expired;
                        } message;
                    } create;
                    struct { int title, bottom_Button; } join;
                    struct {
                        struct {
                            int title, north_America, south_America, europe, asia, middle_East, africa;
                        } _region;
                        struct {
                            struct { int title, room_Name, content; } room_Name;
                            struct {
                                // _public and _private have a _ because the plain words are
                                // keywords of C++. colon and the bracket's start and end are rows
                                // of the table as well, so that each language can bring its own
                                // marks.
                                int title, type, _public, anyone, _private, password, colon;
                                struct { int start, end; } bracket;
                                int ask;
                            } _type;
                        } _create;
                        struct {
                            struct {
                                int title, searching, connect_Fail, no_Room, joining;
                                Message join_Fail, invite_Rejected, write_Fail;
                                int search;
                            } select_Room;
                        } _join;
                    } _world;
                    struct { struct { int data_Transfer; } _join; } _beside;
                } _multiplayer;
            } menu;
        } single;
        struct {
            struct {
                // Texts shared by the account pages. A double _ sets off a variant of a word:
                // email__Colon and input__Email have rows of their own beside email.
                int email, email__Colon, input__Email, email_Format_Incorrect, password, input__Password, repeat,
                    repeat_Password, characters_Limit, bottom_Button__Change, changing, friend_Number_Max, email_Limit,
                    too_Often;
            } common;
            struct { int title, login, sign_Up; } offline;
            struct {
                int title, forget_Password, bottom_Button_2, logging_In, success;
                Message fail;
                int frequently;
            } login;
            struct {
                int title, message, bottom_Button;
                Message confirm;
                int sending;
                Message success, fail;
                int frequently, no_Mail;
            } reset_Password;
            struct {
                int title, can_Change_Later, bottom_Button_2, registering;
                Message fail;
                // A group with one field, which has no title beside it. It counts as one row, not
                // two like a Message.
                struct { int content; } exist;
                Message success;
                int frequently;
            } sign_Up;
            struct {
                int user_Name, gender, male, female, unknown, birthday, email, last_Online, register_Time;
                Message _introduce;
                int hide, frequently;
            } user_Detail;
            struct { int title, message, friend_List, verify, add_Friend, blacklist, my_Account, logout; } online;
            struct {
                struct { int title, no_New_Message; } list;
                struct {
                    int online, send_Fail, we_Are_Friend, no_User, not_Friend, same_Message, frequently;
                } chat;
            } message;
            struct { int title, no_Friend; } friend_List;
            struct {
                struct { int title, send_Message, detail, manage; } main;
                struct {
                    int rename, restore_Original_Name, clear_Chat_History, reject_Message, relieve_Reject,
                        remove_Friend;
                    struct { Message confirm; int cleared; } _clear_Chat_History;
                    struct { Message confirm; } _reject;
                    struct { Message confirm; } _relieve;
                    struct { struct { int title, content, check_Box; } confirm; } _remove;
                    int frequently;
                } manage;
            } friend_Profile;
            struct {
                struct {
                    int title, no_Verify, decline, add;
                    // The group _add belongs to the button add of the line above: one row while
                    // adding and two for the failure. _decline does the same for decline.
                    struct { int adding; Message fail; } _add;
                    struct { struct { int title, content, check_Box; } confirm; } _decline;
                } main;
                struct { int add_Success, send_Message; } success;
            } verify;
            struct {
                int title;
                struct { int whose, same_Your_Email, no_User, add_Friend, frequently; } search;
                struct { int input_Field, submit, submitting, submitted, frequently; Message fail; } submit;
            } add_Friend;
            struct { int title, no_Blacklist, relieve_Blacklist; Message confirm; } blacklist;
            struct {
                struct { int title, detail, privacy, manage; } _main;
                struct {
                    int title, change, public_, friend_, visible_To_Friend, hide, searchable, not_Searchable, gender,
                        birthday, email, last_Online, register_Time;
                } _privacy;
                struct { int title, change_Email, change_Password, delete_Account; } _manage;
                struct {
                    int title;
                    struct { int password_Wrong; } password;
                    struct { int email, input__Email, same_Current_Email; } new_Email;
                    // Five rows in all: success, the two of used, the one in fail, and then
                    // frequently.
                    struct { int success; Message used; struct { int content; } fail; } change;
                    int frequently;
                } change_Email;
                struct {
                    int title;
                    struct { int old_Password, input_Old_Password; } old;
                    // These three rows follow the two for the old password, and change adds four
                    // more, as both of its members are Messages.
                    struct { int new_Password, input_New_Password, same_As_Old; } new_;
                    struct { Message success, fail; } change;
                    int frequently;
                } change_Password;
                struct {
                    int title;
                    Message confirm;
                    struct { int success; struct { int content; } fail; } delete_;
                } delete_Account;
            } my_Account;
            struct { Message confirm; int logged_Out; } logout;
        } account;
        struct {
            struct {
                struct { int no_Other_Player, host_Can_Use, single_Mode_Only, no_Guest_Come; } _common;
                struct { int no_Message, input_Message, recording, voice_Message, voice_Message_Obsolete, me; } chat;
                struct {
                    // Again the single texts come first, in main, and the groups for player_List,
                    // room and disconnect follow it as members of menu. Being one level further
                    // out, they can keep the plain names without a _.
                    struct { int title, communication, player_List, invite_Verify, setting, room, disconnect; } main;
                    Title player_List;
                    struct {
                        int title, add_Friend, detail, other_No_Login, already_Friend, kick;
                        Message kick_Confirm;
                        struct { int title, status, offline; } _detail;
                    } guest_Profile;
                    struct { int title, player_Numbers; } room;
                    struct {
                        struct { int title; struct { int creator, company, back; } content; } confirm;
                        Message save;
                        int progress;
                    } disconnect;
                } menu;
            } common;
            struct {
                struct {
                    struct {
                        int title;
                        struct { int title, content, check_Box, progress, coming; } confirm;
                        Message full, data_Transfer_Cancel;
                    } _invite_Verify;
                } menu;
            } server;
            struct {
                struct { int joining, building_Waits, no_Building; } gameplay;
                struct { Message server_Disconnect, self_Disconnect, kick; } disconnect;
            } client;
        } multiplayer;
    } network;
    // The last 17 rows of the table: three for the parts of a date, twelve months and two halves
    // of the day. _Language::Set copies them into _text.datetime.
    struct {
        struct { int year, month, day; } _year;
        struct {
            // The months must stay together and in this order, since _Language::Set adds 0 to 11
            // to january: january + 11 has to be december. A field put in between would shift the
            // names after it.
            int january, february, march, april, may, june, july, august, september, october, november, december;
        } _month;
        // Set fills am and pm by position from these two, in this order.
        struct { int am, pm; } _time;
    } datetime;
};

// A constant, so a row's number is known when compiling and can be used in other constants, as
// _Language::Set does with text_Row.datetime.
inline constexpr Text_Ids text_Row = numbered<Text_Ids>();  // text_Row.title.sound
// Sizes _Language.texts and with it the number of rows that Set reads. It grows by itself with
// every field, but the table doesn't: a field without a row would give all texts after it the
// wrong words.
inline constexpr int text_Number = count_of<Text_Ids>;
