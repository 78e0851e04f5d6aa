#pragma once
#include "engine/label.h"
#include "engine/rooms.h"
#include "ui/kit/pager.h"

// The rooms of a region. What it shows changes only now and then, so that no room slips away under a finger.
// Where there is none, the next one shows at once.
struct Room_List {
    static constexpr int lines = 4;
    Obj obj, shown, arrows[2], search, keyword_Close;
    std::vector<Obj> joins;

    std::vector<Room_Listing> rooms;  // those that match the keyword
    std::string keyword;
    Pager pager;
    enum { searching, listing, failed } phase = searching;
    float timer = 0;

    void _Update();
    void Room__Reset(std::string First_Room_Name);  // turns to the page of that room
    std::string Refresh__First_Room_Name() const;
    void Input__Page(int Arrow);
    void Input__Search();
    void Input__Keyword__Close();
    void Input__Join(int Slot);

    // room_list.layout.cpp
    void Build();
    void Refresh();

private:
    void Line(const Room_Listing&, float Y);
    void Keyword__Bar(float Y);
};
