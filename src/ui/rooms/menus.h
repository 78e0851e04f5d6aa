#pragma once

// The pages behind the globe: for who plays alone, for a host, for a guest.
struct UI__Menu__Network {
    static void Single__Start();
    static void Single__Multiplayer__Start();  // straight to the rooms
    static void Server__Start();
    static void Client__Start();
};
struct Network__Multiplayer__Player_List {
    static void _Start();              // from the game,
    static void Input__Player(int I);  // or straight to one guest
};
struct Network__Account__Message_List {
    static void _Start();
};
struct Network__Account__Verify {
    static void List();  // who asks to be a friend
};
