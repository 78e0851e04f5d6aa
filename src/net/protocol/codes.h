#pragma once
#include "engine/ids.h"
// clang-format off

// All that is said in a room. Peers rely on the order. The groups say who speaks to whom:
//   single         who waits at the door, to the host      server.single   the host, to who waits
//   client         a guest, to the host                    server.client   the host, to its guests
//   common         anybody in the room, to all the others; so is whatever stands after it
struct Message_Codes {
    struct {
        int invite_Verify, invite_Cancel, data_Account_Send, data_Position_Request, data_Background_Request,
            data_Period_Request, data_Weather_Request, data_Dressing_Send, data_World_Start, data_Cancel,
            init_Complete;
    } single;
    struct {
        struct {
            int invite_Reject, invite_Pass, data_World_Size_Send, data_Position_Send, data_Background_Send,
                data_Period_Send, data_Weather_Send, data_World_Start, data_World_Send;
        } single;
        struct {
            struct { int start_Game; struct { int start, end; } joining; int server_Disconnect, kick; } connect;
            struct { int add, remove; struct { int main; } profile; } guest;
            struct { int replace, add, remove, clear, trigger_Origin; } tile;
            struct { int add, remove; } objects;
            struct { int change; } background;
            struct { int change, elapse; } period;
            struct { int change; } weather;
            struct { int camera_Shake, player; } explosion;
        } client;
    } server;
    struct {
        struct { struct { int request; } profile; } guest;
        struct {
            struct { int request; } replace;
            struct { int request; } add;
            struct { int request; } remove;
            struct { int request; } clear;
            struct { int request; } trigger_Origin;
        } tile;
        struct { struct { int request; } add; struct { int request; } remove; } objects;
        struct { struct { int request; } range; } explosion;
    } client;
    struct {
        struct {
            struct {
                int name, gender;
                struct { int day, month, year; } birthday;
                struct {
                    int gender, birthday;
                    struct { int visible; } email;
                    int last_Online, register_Time;
                } privacy;
            } profile;
            struct { int x, y; } position;
            int direction;
            struct { int x, y; } speed;
            struct { struct { int x, y; } position; int angle; } root;
            int state;
            struct { int change; } dressing;
        } guest;
        struct {
            int _lock, lock_Number, toggle_State;
            struct { int step, number, swing_Leave_Jump, rocking_Horse_Leave_Jump, coffin, drum_Kit; } state;
        } tile;
        struct {
            struct { int gacha_Ball, bullet; } add;
            int pick_Up, pick_Down, throw_, ride, ride_Out_Idle, ride_Out_Move, bicycle_Light_Step,
                motorcycle_Light_Step, bounce, rabbit_Eat;
        } objects;
        int direction, position;
        struct { int x, y; } speed;
        int state__To, shy, helpless, stun, bathtub__Splash_Water__Hit;
        struct {
            int join, relieve;
            struct {
                struct { struct { int start, end; } front; struct { int start, end; } back; } initiative;
            } shake;
        } hand_In_Hand;
        int slap_Bear, umberlla_Together, kendama__Spring, sit_Front_Drink_Ready_Side, swing_Speed,
            rocking_Horse_Speed;
        struct { struct { int middle__To__Left, x__To__Middle; } middle__Head; } tent;
        int objects__Destory, bicycle_Bell, motorcycle_Horn_Play, motorcycle_Horn_Stop, car_Horn_Play, car_Horn_Stop;
        struct { struct { int request, send__Open; } ready; int state, tooth__Press, to_Close; } crocodile_Dentist;
        struct {
            struct { int request; struct { int stay, to__End, end, start; } send; } ready;
            struct { int to__End, start; } state;
            struct { int pick, keep, disappear; } sword;
            struct { int inserting; } hole;
            struct { int pick, keep, drop, idle; } character;
        } pop_Up_Pirate;
        struct {
            struct { int request, send; } ready;
            struct { int start, end; } state;
            struct { int input_Effect, hit, drop; } ice_Cube;
            struct { int rotate, angle; } wheel;
        } penguin_Trap;
        struct {
            struct { int request, send; } ready;
            struct { int pick, keep; struct { int drop, slot; } fall; } piece;
            int reset;
        } connect_Four;
        struct {
            struct { int request; struct { int stay, reset; } send; } ready;
            struct { int pick, keep, idle, idle__Hit, back; } token;
            struct { int pick, keep; struct { int start, end; } drop; } dice;
            int reset;
        } ludo;
        struct {
            struct { int request; struct { int idle, synchronize; } send; } ready;
            int synchronize;
        } useless_Box;
        struct {
            struct { int request; struct { int idle, synchronize; } send; } ready;
            int synchronize;
            struct { int pick, keep, drop, remove; } coins;
        } animal_Coin_Box;
        struct { int close__Shake, open, chickren, open__Shake; } easter_Egg;
        struct { int standard, color_; } effect;
        struct { int play, play_Position, stop; struct { struct { int loop; } trumpet; } _stop; } sound;
        struct { struct { int text; } message; } chat;
    } common;
    struct { int all, specify; } voice;
};
inline constexpr Message_Codes code = numbered<Message_Codes>();
