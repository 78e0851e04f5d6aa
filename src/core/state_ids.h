/*
 * Gives the states of the main scene their ids as compile-time constants, one int for each, held
 * in a tree of nested structs. The path to an int is the full name of its state, as in
 * _State.menu.dressing.random.setting. The structs only group and have no id of their own, so a
 * group that is also a state carries an int such as main, menu or list. No number is written here:
 * numbered<State_Ids>() fills the whole tree at once, and nothing changes it afterwards.
 */
#pragma once
#include "engine/ids.h"
// clang-format off

// What the main scene is showing: one id for every screen, question, text entry and wait.
struct State_Ids {
    // A shape rather than a state: each member declared with it has its own two ints.
    // login.email.keyboard and sign_Up.email.keyboard are thus different states, and code meant
    // for both must test both.
    struct Entry   { int entry, keyboard; };
    // Four members have this type: menu.dressing.buy, menu.dressing.manage.data.slot,
    // menu.melody.play.built_In.unlock and option.world.slot. A state added here appears in all
    // four, but not in groups that spell out the same names themselves, such as menu.tile.
    struct Buy     { int buy, candy_Not_Enough; };
    struct Unlock  { int confirm, progress, candy_Not_Enough; };
    struct Region_ { int type, select; };

    int init, loading_Animation;
    struct { int updated, new_Version; } _update;
    struct {
        int active, quit_Game__Confirm, tile_Edit, toggle, playback_Fade, playback, hide, take_Photo;
        struct {
            // Declared once but held twice, since voice and camera share the struct around it:
            // voice.permissions.deny and camera.permissions.deny are separate ids.
            struct { int confirm, check, deny; } permissions;
        } voice, camera;
        int free_Candys_Confirm, tutorial_Skip_Confirm, clock, calendar, compass, calculator, eye_Test_Paper,
            crocodile_Dentist, pop_Up_Pirate, penguin_Trap, connect_Four, ludo, useless_Box, animal_Coin_Box,
            easter_Egg;
    } gameplay;
    struct {
        struct { int main, buy, candy_Not_Enough, keyboard; } tile;
        struct {
            int main;
            // The group and its first state share a name, so the path is menu.dressing.buy.buy,
            // while the plain int of tile is menu.tile.buy.
            Buy buy;
            struct { int confirm, buy, candy_Not_Enough; } apply;
            int menu;
            struct {
                int main;
                struct {
                    // Three members of two ints each, six states in all. The underscore is needed
                    // because delete is a keyword, as friend is further down.
                    struct { int main, confirm; } save, load, delete_;
                    Buy slot;
                } data;
            } manage;
            struct { int main, setting; } random;
        } dressing;
        int photo;
        struct { int main, candy_Not_Enough; } explore;
        struct {
            // The inner instrument is a state, menu.instrument.setting.instrument, whereas
            // menu.instrument is only the group around it.
            struct { int main, instrument, mark; } setting;
        } instrument;
        struct {
            struct {
                int type, own;
                struct {
                    int main;
                    Buy unlock;
                } built_In;
            } play;
            struct {
                int main;
                // Not to be confused with the main above: compose.main and compose._compose.main
                // are two states.
                struct { int main, slot_Not_Enough, candy_Not_Enough; } _compose;
                struct { int main, progress; } arrange;
                struct { int main, confirm, slot_Not_Enough, candy_Not_Enough, progress; } copy;
                struct { int main, confirm, progress; } delete_;
                int reference;
                struct {
                    int main, keyboard;
                    // save has no main, so a comparison must name save.close or save.test; the
                    // group itself can't be compared with an id.
                    struct { int close, test; } save;
                } editor;
            } compose;
        } melody;
        int texture;
    } menu;
    struct {
        int main;
        struct {
            int main;
            struct { int main, confirm, terrain, geology, size; } _new;
            // Nine states, three for each action. The groups of the same names under
            // menu.dressing.manage.data have no progress.
            struct { int main, confirm, progress; } save, load, delete_;
            int snapshot_Progress;
            Buy slot;
        } world;
        int shop, get_Candys;
        struct {
            struct {
                int menu;
                Unlock _all;
                int type;
                // A struct can't have two members of one name, so the group that goes with the int
                // type takes an underscore. guide and _guide, detail and _detail, manage and
                // _manage are paired the same way below.
                Unlock _type;
            } tile, dressing;
        } unlock;
        struct { int main, keyboard; } profile;
        int task;
        struct {
            int main, language, sound;
            struct {
                int main, ui, graphic, period;
                struct { int main, setting, random; } _weather;
                int toolbar, guide;
                struct {
                    struct { int confirm, process; } reset;
                } _guide;
                int explore, player;
            } game;
            struct {
                int main, general;
                // my_Account has a privacy group with the same two names, but its ids are its own.
                struct { int list, set; } privacy;
            } multiplayer;
            struct { int main, update, advertise; } other;
        } setting;
        int rate_It_Confirm;
        struct { int confirm, fade; } tutorial;
        struct {
            int main, download, message;
            struct {
                int main;
                struct { int facebook, twitter, email; } confirm;
            } _contact;
            int about, homepage_Confirm;
        } other;
        struct { int confirm, fade; } quit;
    } option;
    struct {
        struct {
            int menu;
            struct {
                int help;
                struct {
                    int main;
                    struct {
                        struct {
                            int main;
                            // The deepest path in the tree:
                            // network.single._multiplayer.world.create.process.quick_Create.creating.
                            struct { int creating, create_Fail; } quick_Create;
                        } process;
                        struct { int main, keyboard; } room_Name;
                        struct { int main, keyboard; } type;
                        Region_ region;
                        int setting;
                    } create;
                    struct {
                        int main;
                        Region_ region;
                        int select_Room, search_Keyboard, password_Keyboard, invite, join_Fail,
                            invite_Rejected, data_Transfer;
                    } join;
                } world;
            } _multiplayer;
        } single;
        struct {
            int offline;
            struct {
                Entry email, password;
                // There is no success here, unlike in reset and _sign_Up below, so code shared by
                // the three can't rely on the same members.
                struct { int connect, fail; } _login;
            } login;
            struct {
                Entry email;
                struct { int confirm, connect, success, fail; } reset;
            } reset_Password;
            struct {
                Entry email, password;
                struct { int connect, success, fail; } _sign_Up;
            } sign_Up;
            int main;
            struct {
                int list;
                struct { int main, keyboard; } chat;
            } message;
            struct {
                int list, main, detail;
                struct { int keyboard; } _detail;
                int manage;
                struct {
                    int keyboard;
                    struct { int clear_Chat_History, reject_Message, relieve_Reject, remove_Friend; } confirm;
                } _manage;
            } friend_;
            struct {
                int list;
                struct { int main, adding, fail; } verify;
                int decline_Confirm, detail, success;
            } _verify;
            struct {
                // Group and state share a name again: add_Friend.search.search is the id,
                // add_Friend.search the group.
                struct { int main, keyboard, search; } search;
                struct { int main, keyboard, submitting, fail; } submit;
                int detail;
            } add_Friend;
            struct { int list, main, confirm, detail; } blacklist;
            struct {
                int main;
                struct {
                    int main, keyboard;
                    struct { int edit, buy, candy_Not_Enough; } edit_Portrait;
                } detail;
                struct { int list, set; } privacy;
                struct {
                    int main;
                    struct {
                        Entry password, new_Email;
                        struct { int connect, fail; } change;
                    } change_Email;
                    struct {
                        // Each of the two passwords is an Entry, so this step has four states
                        // before those of change.
                        Entry old_Password, new_Password;
                        struct { int connect, success, fail; } change;
                    } change_Password;
                    struct {
                        Entry password;
                        int confirm;
                        struct { int connect, fail; } delete_;
                    } delete_Account;
                } manage;
            } my_Account;
            struct { int confirm; } logout;
        } account;
        struct {
            struct {
                int chat, chat_Keyboard;
                struct {
                    int player_List, guest_Profile, guest_Detail, kick_Confirm, room;
                    struct { int confirm, save; } disconnect;
                } menu;
                // disconnect is a plain state here, but a group in common.menu, with confirm and
                // save, and in client, with message.
                int disconnect;
            } common;
            struct {
                int menu;
                struct { int list, confirm, full, world_Data_Transfer, world_Data_Transfer_Cancel; } invite_Verify;
                int setting;
            } server;
            struct {
                int menu;
                struct { int message; } disconnect;
            } client;
        } multiplayer;
    } network;
};

// Being inline, it is one object for all sources that include this header. Being constexpr, its
// members can serve as case labels. A new state needs only its int in the tree above.
inline constexpr State_Ids _State = numbered<State_Ids>();
