#pragma once
#include <optional>

#include "engine/sprite.h"
#include "world/edit/selection.h"

// The mode in which a rectangle of the world is selected, and then moved, copied or cut. Its columns are counted on
// from those around the player, so the world's seam needs no care here.
struct UI__Gameplay__Tile_Edit {
    Obj obj;
    Sprite quit, deselect, tools[4], ok;

    static void _Start();
    void _Update();
    void Input__Tool(int Touched);
    void Input__Deselect();
    void Input__Ok();
    void Input__Began();
    void Input__Stationary();

private:
    enum Tool { none = -1, select, move, copy, cut } tool = select;
    std::optional<Selection> selected;
    Spot target;  // the corner of the block that is dragged
    Edit_Plan plan;
    struct Drag {
        int finger = -1;
        Vec2 start, way;  // in the world
    } drag;
    float time = 0;  // of the dashes

    bool Term__Dragging() const { return drag.finger >= 0; }
    bool Term__Selected() const { return selected && !(tool == select && Term__Dragging()); }
    bool Term__Ok() const { return !plan.Term__Empty() && !Term__Dragging(); }
    Vec2 Finger() const;
    void Choose(Tool);
    void Input__Ended();
    void Block__Refresh() const;

    // tile_edit.layout.cpp
    static constexpr const char* icons[] = {"UI_Gameplay_Edit_Select", "UI_Gameplay_Edit_Move", "UI_Gameplay_Edit_Copy",
                                            "UI_Gameplay_Edit_Cut"};
    struct Frame {
        Obj obj;
        Sprite lines[4];
        static Frame Build(Obj Parent, std::string_view Line, const Look&);
        void Place(const Selection&, Vec2 Dragged = {}) const;
    } selection, block;
    Obj board;  // lies on the world, and has its places
    Obj cursor;
    Sprite box, icon;

    void Build();
    void Board__Follow() const;
    void Dashes__Step(int Step) const;
};
