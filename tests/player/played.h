#pragma once
#include <gtest/gtest.h>

#include <cmath>
#include <map>

#include "character/manager.h"
#include "core/main.h"
#include "core/state_ids.h"
#include "engine/frame.h"
#include "input/input_manager.h"
#include "player/input/input.h"
#include "player/moves/ground.h"
#include "player/physics/physics.h"
#include "progress/hints/counters.h"
#include "tests/character/wardrobe.h"
#include "tests/world/grid/fixture.h"
#include "world/files/manager.h"
#include "world/physics/manager.h"
#include "world/tiles/ids.h"

// Somebody at the keys, in a world that is drawn: # block, - platform, / slope, ~ water. Its last line is row 0.
struct Played : Small_World, testing::Test {
    using Key = Input__Manager::Key_;

    int const state = Main.state;
    Player__Manager& player;
    Input__Manager* keys;
    std::map<char, int> kinds;

    Played() : player(*mag->player) {
        use_wardrobe();
        for (auto& counter : Hint_Counters::guides) {  // all are learnt, and no file is written
            counter.checked_ = true;
            counter.value.currect = 0;
        }
        parts(mag->input, mag->data);
        keys = mag->input;
        constexpr auto& face = _Tile::collider.border;
        make('#', {face.top.enable, face.bottom.enable, face.left.enable, face.right.enable});
        make('-', {face.top.enable, face.top.through});
        make('/', {_Tile::collider.slope.left.enable, _Tile::collider.slope.left.smooth}).collider.slope = true;
        make('~', {}).interacts.set(_Tile::interact.liquid.water);
        Physics__Manager::Init();
        Player__Input::move_Combo = {};
        player.root = object(player.obj);
        player.Init__First();
        Main.state = _State.gameplay.active;
    }
    ~Played() { Main.state = state; }

    _Tile::Tiles& make(char name, std::initializer_list<int> flags) {
        const int id = first_of(_Tile::id.color) + static_cast<int>(kinds.size());
        kinds[name] = id;
        kind(id).depth = _Tile::depth.front;
        for (const int flag : flags) kind(id).colliders.set(flag);
        return kind(id);
    }

    // The player stands, facing right, with his feet on the line below the cell.
    void draw(const std::vector<std::string_view>& rows, int x, int y) {
        for (std::size_t i = 0; i < rows.size(); ++i)
            for (int column = 0; column < mag->tile->_world_Size.width; ++column)
                if (const char name = rows[rows.size() - 1 - i][column % rows.front().size()]; name != ' ')
                    mag->tile->Load(column, static_cast<int>(i), kinds.at(name));
        mag->tile->Load__End();
        put(x, y);
    }
    void put(int x, int y) {
        Player__Physics::Position__Set(16 * x + 8, 16 * y);
        player.Direction(1);
        Player__State__Standard__Ground__Static::Idle__Standard();
        step();
    }

    void dig(int x, int y) {
        mag->tile->Clear(x, y, _Tile::depth.front);
        mag->tile->Refresh(x, y, kinds['#']);
        player.phy.refresh = true;
    }

    void step(int frames = 1) {
        for (; frames > 0; --frames) {
            auto& body = player.phy.position;
            body.tile = {static_cast<int>(std::floor(body.world.x / 16)),
                         static_cast<int>(std::floor(body.world.y / 16))};
            keys->direction.hor = keys->_right.keep - keys->_left.keep;
            keys->direction.ver = keys->_up.keep - keys->_down.keep;
            keys->is_Input = keys->direction.hor || keys->direction.ver || keys->jump.keep || keys->action.keep;
            player.Prev__Record();
            player._Update();
            for (Key* key : {&keys->_left, &keys->_right, &keys->_up, &keys->_down, &keys->jump, &keys->action})
                key->start = key->end = false;
        }
    }
    void wait(float seconds) { step(static_cast<int>(std::lround(seconds / frame_time()))); }
    void press(Key& key, int frames = 1) {
        key.start = key.keep = true;
        step(frames);
    }
    void release(Key& key, int frames = 1) {
        key.keep = false;
        key.end = true;
        step(frames);
    }

    float x() const { return player.phy.position.world.x; }
    float y() const { return player.phy.position.world.y; }
    float rise() const { return player.phy.speed.y; }
};
