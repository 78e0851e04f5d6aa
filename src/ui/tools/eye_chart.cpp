// The optician's chart. Its forks point other ways each time; each four of a line point all four ways.
#include "core/manager.h"
#include "core/palette.h"
#include "core/state_ids.h"
#include "progress/explore_manager.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/kit/full_screen.h"
#include "ui/kit/look.h"

namespace {

constexpr struct {
    const char* sight;
    // size also ends the name of the picture, so a new size needs a picture of its own.
    int number, size;  // in half units
    float y;
} lines[] = {{"0.1", 1, 40, 38},  {"0.2", 3, 30, 16.5f}, {"0.4", 4, 25, -2},
             {"0.6", 5, 20, -20}, {"0.8", 6, 15, -33},   {"1.0", 8, 10, -46}};

struct Eye_Chart : Full_Screen {
    std::string angles;

    void Build();
    std::string Report() const override { return angles; }
};

void Eye_Chart::Build() {
    constexpr float width = 80;
    sprite(obj, "UI_Gameplay_Eye_Test_Paper_Sheet", {.depth = 10});
    for (const auto& line : lines) {
        for (const float x : {-46, 46})
            label(obj, line.sight,
                  {.x = x, .y = line.y, .size = look::small, .depth = 11, .color = _Palette._grey._70});
        std::vector<int> pool;
        for (int i = 0; i < line.number; ++i) {
            // A fresh four goes in when the last is used up, so the line of six shows all four
            // ways and then two different ones.
            if (pool.empty()) pool = {0, 90, 180, 270};
            // A line of one takes the first entry without a draw, so the top fork stays at 0
            // degrees.
            const auto drawn = pool.begin() + (line.number > 1 ? random_int(0, pool.size()) : 0);
            // Spreads the forks evenly about the middle: four get 80 / 4 = 20 apiece and stand at
            // -30, -10, 10 and 30.
            const float x = std::round(width / line.number * (i - (line.number - 1) / 2.f));
            sprite(obj, "UI_Gameplay_Eye_Test_Paper_Symbol_" + std::to_string(line.size),
                   {.x = x, .y = line.y, .angle = 1.f * *drawn, .scale = {0.5f, 0.5f}, .depth = 11});
            // 0, 90, 180 and 270 become R, U, L and D. This has to come before erase, which makes
            // drawn invalid.
            angles += "RULD"[*drawn / 90];
            pool.erase(drawn);
        }
        angles += ' ';
    }
}

}  // namespace

void UI__Gameplay__Tool::Eye_Test_Paper__Start() {
    Full_Screen::Open<Eye_Chart>(_State.gameplay.eye_Test_Paper).Build();
    mag->explore->Reach(_Explore._id.tile.school.eye_Test_Paper.open);
}

const Listed_Screen eye_chart = full_screen({.state = _State.gameplay.eye_Test_Paper, .outside = stays});
