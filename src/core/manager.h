#pragma once
#include "engine/object.h"

// The composition root of the main scene: one of each of these, made when the scene is built and gone with it, in
// scenes/main/manager.cpp.
struct Manager {
    ~Manager();
    Obj obj;
    Obj prefab;  // the parent of what is made while playing

    struct Init__Manager* init = nullptr;
    struct Data__Manager* data = nullptr;
    struct UI__Manager* ui = nullptr;
    struct Camera__Manager* camera = nullptr;
    struct Background__Manager* bg = nullptr;
    struct Effect__Manager* effect = nullptr;
    struct Player__Manager* player = nullptr;
    struct Physics__Manager* physics = nullptr;
    struct Objects__Manager* objects = nullptr;
    struct Tile__Manager* tile = nullptr;
    struct Tile__Edits* edits = nullptr;
    struct Block__Manager* block = nullptr;
    struct Graphic__Manager* graphic = nullptr;
    struct Grid__Manager* grid = nullptr;
    struct Input__Manager* input = nullptr;
    struct Sound__Manager* sound = nullptr;
    struct Network__Account__Manager* account = nullptr;
    struct Network__Multiplayer* multi = nullptr;
    struct Guest__Manager* guest = nullptr;
    struct Explore__Manager* explore = nullptr;
    struct Ads* ads = nullptr;

    Ref<struct Tutorial> _tutorial;         // only while it runs
    Ref<struct Startup__Manager> _startup;  // only while the view opens

    bool Term__Tutorial() const { return static_cast<bool>(_tutorial); }
    bool Term__Tutorial__Start() const;
    void Tutorial__Start();
    void Tutorial__End();
    void Startup__Start();
    void Startup__End();
};
extern Manager* mag;  // none outside the main scene
