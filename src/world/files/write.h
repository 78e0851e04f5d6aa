#pragma once
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "world/files/area.h"
#include "world/grid/spot.h"

// Keeps the played world's files in step with the world. Changes wait here and go to the disk in batches: whatever
// happens, the next start finds all of a batch or nothing of it.
struct Data__Write {
    // By kind and place of origin. Nothing is written yet.
    static void Tile__Add(int Tile_Id, int X, int Y, std::string_view String = {});  // String: the letter of a sign
    static void Tile__Remove(int Tile_Id, int X, int Y);
    static void Tile_State__Save(int Tile_Id, int X, int Y, int State, int Direction);
    static void Tile_State__Remove(int Tile_Id, int X, int Y);
    // Objects of a kind are numbered; when one goes, those after it move up. Position: in tiles.
    static void Objects__Save(int Object_Id, int Tile_Id, Spot Position, int Direction);
    static void Objects__Remove(int Object_Id, int Tile_Id);
    static void File(std::string_view Name, std::string_view Text);  // a whole file of the folder

    static void _Update();  // each frame: as many files as it has time for
    static bool Flush();    // all of it, now: before the world is copied or left
    // Before the game ends: something can't be saved, and the player hears so for the first time.
    static bool Try_Warn();
    static void Quit();    // Flush as the last thing of all: if it fails, the player is told
    static int Waiting();  // changes that are not on the disk yet

    // The files stay as they are until this, which runs beside the game, has read them. One such job follows another.
    static void Read(std::function<void()> Job);
    static bool Term__Reading(int Patience = 0);  // milliseconds that it may take to find out

    // A file of blocks that this version doesn't know, seen while loading. What is built in their cells takes their
    // place.
    static void Stranger(std::string_view Name, std::vector<Area> Areas);
    static void Open(const std::string& Folder, int Width, int Height);  // of the world that has been loaded
    static bool Term__Open();
    static void Close();                            // and what comes now is not kept: its folder goes to another world
    static bool Finish(const std::string& Folder);  // at a start: what the last batch left behind
};
