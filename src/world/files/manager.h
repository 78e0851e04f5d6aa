#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/object.h"
#include "world/grid/spot.h"

// The files of worlds, a folder each. World 0 is the one that is played, -1 that of a room joined as a guest, 1 and up
// are the slots.
struct Data__Manager {
    struct Keys {
        struct {
            int auto_Save, temp;
        } id;
        struct {
            struct {
                std::string_view common, area, state;
            } head;
            struct {
                std::string_view world_Size, player_Position, block_Slot, dressing, background, period, weather;
            } name;
        } file;
    };
    static constexpr Keys _key{
        {0, -1},
        {{"Common___", "Area___", "State___"},
         {"World_Size", "Player_Position", "Block_Slot", "Dressing", "Background", "Period", "Weather"}},
    };
    struct Progress {
        struct {
            int read, transfer;
        } per_Frame;
    };  // files
    static constexpr Progress _progress{{100, 30}};

    Obj obj;
    bool init_Is_Data = false;  // the world is there and will be loaded
    int step = 0;               // of loading it, or of making a new one
    std::size_t progress = 0;   // of the files
    std::vector<std::string> files;

    ~Data__Manager();
    void Init();
    bool Init__Chart__Set();  // true: the world is loaded next; false: a new one is made

    // The folder of world 0 stays the same as long as the main scene does.
    static std::string Directory__New(int I);
    static std::string File__Path_(int I, std::string_view Name);
    static std::string File__Path__World_Size(int I) { return File__Path_(I, _key.file.name.world_Size); }
    static std::string File__Path__Player_Position(int I) { return File__Path_(I, _key.file.name.player_Position); }
    static std::string File__Path__Block_Slot(int I) { return File__Path_(I, _key.file.name.block_Slot); }
    static std::string File__Path__Dressing(int I) { return File__Path_(I, _key.file.name.dressing); }
    static std::string File__Path__Background(int I) { return File__Path_(I, _key.file.name.background); }
    static std::string File__Path__Period(int I) { return File__Path_(I, _key.file.name.period); }
    static std::string File__Path__Weather(int I) { return File__Path_(I, _key.file.name.weather); }
    static std::string File__Name(std::string_view Head, std::string_view Name);  // without the folder
    static std::string File__Name(std::string_view Name) { return File__Name(_key.file.head.common, Name); }

    // By the name alone. Only such files belong to a world; none of them names a folder.
    static bool Term__Filename__Common(std::string_view Filename) {
        return Term__Filename(Filename, _key.file.head.common);
    }
    static bool Term__Filename__Area(std::string_view Filename) {
        return Term__Filename(Filename, _key.file.head.area);
    }
    static bool Term__Filename__State(std::string_view Filename) {
        return Term__Filename(Filename, _key.file.head.state);
    }
    static bool Term__Filename__Tile(std::string_view Filename) {
        return Term__Filename__Area(Filename) || Term__Filename__State(Filename);
    }
    static bool Term__Filename(std::string_view Filename, std::string_view Head);

    // What a file says. Nothing: there is none, or it holds nonsense.
    struct Size {
        int width, height;
    };
    static std::optional<Size> Term__World_Size(const std::string& P);
    static std::optional<Spot> Term__Player_Position(const std::string& P);
    static std::optional<int> Term__Int(const std::string& P);
    // If the file is missing or damaged, the size follows from what has been built, and is written anew. Nothing:
    // nobody has built there, or it comes from a newer version with larger worlds.
    static std::optional<Size> World_Size__Find(int I);
    static bool Repair(int I);  // a world without one of its common files gets the standard one. False: it has no size

    // ---- common.cpp

    // While a world is played its files go out with the next batch, others at once.
    static void File__Save(const std::string& P, std::string_view Text);
    static void File__Save__World_Size(int W, int H, const std::string& P);
    static void File__Save__Player_Position(int X, int Y, const std::string& P) { File__Save__World_Size(X, Y, P); }
    static void File__Save__Int(int Int, const std::string& P) { File__Save(P, std::to_string(Int)); }
    static void File__Save__Block_Slot__New(const std::string& P) { File__Save(P, Block_Slot__New()); }
    static std::string Block_Slot__New();  // an empty toolbar
    static std::string Dressing__New();    // the standard outfit
    static void Save__Block_Slot(int I);
    static void Save__Dressing(int I);
    static void Load__Block_Slot(const std::string& P);
    static bool Term__Own();            // the world that is played is not a room's
    void Auto_Save__Player_Position();  // each frame in which the player may be saved

    struct {
        struct {
            int x = 0, y = 0;
        } player_Position;
    } auto_Save;  // as last written

private:
    static bool Term__Init__Chart__Load();  // a world waits to be loaded
    static Size Init__Chart__World_New();
};

// An outfit that the player has put away.
struct Data__Dressing {
    static std::string File__Path(int I);
};
