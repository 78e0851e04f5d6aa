#pragma once
#include <array>
#include <span>
#include <string>
#include <string_view>

// What every room reads: the player's settings, and values that live as long as the process.
// Fields are read and written directly. One that is kept on disk is changed with Global::Save.
struct Global {
    // ---- kept on disk, but for what says that it lasts this run only

    std::string version;
    struct {
        int candy = 0;
    } currency;
    struct {
        bool not_Enoughed = false;
        struct {
            int tutorial = 20, update = 10;
        } gift;  // never changes
    } candy;
    struct {
        std::array<bool, 7> completed{}, rewarded{};
    } task;  // in the order of the tasks' ids
    bool rated = false;

    struct {
        int language = 0;
        struct {
            struct {
                float music = 10, sound = 10, noise = 10;
            } volume;
        } sound;  // in tenths
        struct {
            bool period = true, is_Coord = true, is_Clock = true, is_Battery = true, is_Name = false,
                 touch_Effect = true;
        } ui;
        struct {
            bool is_Light = true, is_Shadow = true, is_Mask = true;
        } graphic;
        struct {
            bool automatic_Change = true;
            float length = 5;
        } period;
        struct {
            bool automatic_Change = true;
            float length = 5;
            struct {
                bool sunny = false, pollen = false, rain = false, thunderstorm = false, snow = false, leaf = false,
                     sakura = false, volcano = false, star = false;
            } random;
        } weather;
        struct {
            bool save_Status = true;
        } toolbar;
        struct {
            bool is_Guide = true;
        } guide;
        struct {
            bool is_Explore = true, display_Multiplayer = true, menu_Mark_Show = true;
        } explore;
        struct {
            bool guest_Name = true, chat_Pop = true, voice_Auto_Play = true;
        } multiplayer;
        struct {
            int strong_Hand = 1;
        } player;  // 0 left, 1 right
        struct {
            bool show_Message = true;
        } update;
        struct {
            bool is_Ad_Pop = true;
        } advertise;
    } setting;

    struct Page {
        int save = 1, load = 1, delete_ = 1;
    };
    struct {
        int slot_Number = 10;
        Page page;
    } _data;
    struct {
        int terrain = 0, geology = 0;
        // this run only
        bool is_Repair = false;
        struct {
            bool is_Select = false;
            int width = 0, height = 0;
        } size;
        std::string dressing;
    } world;
    struct {
        bool status = true;
    } toolbar;
    struct {
        struct {
            int slot_Number = 10;
            Page page;
        } data;
        struct {
            bool face = false, head = false, hat = false, body = false, foot = false, handheld = false;
            struct {
                bool head = false, body = false, hair = false, eyeball = false, eyelid = false, nose = false,
                     mouth = false;
            } _color;
        } random;
    } dressing;
    struct {
        struct Mark {
            bool enable = true;
            int type = 0;
        };
        struct {
            std::string instrument;
            Mark mark;
        } piano;
        struct {
            Mark mark;
        } vibraphone;
    } _instrument;
    struct {
        struct {
            int slot_Number = 10;
        } data;
    } __melody;

    struct {
        bool logined = false;  // this run only
        std::string user_Id, email, password, register_Time, portrait, introduce, user_Name = "PIMO";
        int gender = 0;
        struct {
            int day = 0, month = 0, year = 0;
        } birthday;
        struct {
            int gender = 0, birthday = 0;
            struct {
                int visible = 0, search = 0;
            } email;
            int last_Online = 0, register_Time = 0;
        } privacy;
    } account;

    struct {
        struct {
            bool allow__Build = false, allow__Explosives = false;
        } setting;
        struct {
            int server_Id = 0;
            struct {
                struct {
                    struct {
                        int _public = 0, _private = 1;
                    } _type;
                    std::string name, password;
                    int type = 0;
                } room;
            } create;
            struct {
                std::string room_Name;
            } play;  // this run only
        } world;
        struct {
            struct {
                int single = 0;
                struct {
                    int world = 1;
                } client;
            } __state;
            int state = 0;
        } traverse;  // this run only: how the next main scene enters play
    } multiplayer;

    struct {
        struct {
            int direction = 0;
        } camera;
    } background;
    struct {
        bool is_Begun = false, is_Finished = true;
        bool is_Review = false;  // this run only
    } tutorial;

    // ---- this run only

    bool is_Restore = false, is_Restore_Guide = false;  // switches for us
    bool is_Inited = false;
    struct {
        const char *title = "Title", *main = "Main";
    } _application_Level;
    bool is_Checked_Update = false;
    std::string game_Name = "PIMO PIMO", user_Name = "PIMO";
    struct {
        bool first_Time = true;
    } _gameplay;
    struct {
        int direction = 1;
    } layout;  // -1 in languages read from right to left: mirrors what stands aside
    struct {
        int day = 0;
    } calendar;
    struct {
        std::string language = "en", country = "US";
    } device;

    static void Inited__Check();
    static void Application_Load_Level(std::string_view Scene);

    // ---- settings.cpp

    // Sets a field that is kept on disk: Global::Save(Global.setting.ui.is_Clock, true). False: it could not be stored.
    template <class Field, class Value>
    static bool Save(Field& field, const Value& value) {
        field = value;
        return Save(&field);
    }
    static bool Save(const void* field);

    static void Data__Restore();
    static void Data__Restore__Tutorial();
    static void Data__Repair();
    static void Data__Load();
    static void Data__Load__Language();
    static void Data__Load__Multiplayer__Server(std::span<const std::string> servers);  // their data names, by id
};
extern struct Global Global;
