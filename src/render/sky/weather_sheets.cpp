/*
 * Shows rain as one tiled sheet and snow, leaves, petals and sparks as layers that sway and fall.
 * Enter builds the sheets if they are not there and fades them in; Leave starts the fading out,
 * and the updates move them until Fade__Update finds them gone and takes them away. The updates
 * also start the single drops and flakes near the player, which share one clock, effect, between
 * all kinds of weather.
 */
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/screen_fit.h"
#include "core/sprite_depth.h"
#include "player/manager.h"
#include "render/effects/manager.h"
#include "render/sky/weather.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"

// What covers the whole view.
namespace {

using Weather = Background__Weather;
constexpr float rain_Alpha[] = {0.2f};

// Found by the weather's id less that of snow, as the sheets in drifts are: leaf is 5 - 4 = 1. The
// rows have to keep the order of the ids.
struct Drift {
    const char* pictures[3];  // of each layer; or the two of one layer, by turns
    int number;               // of layers
    float alphas[3];
    int lengths[3];  // of their pictures, in cells
    Weather::Fall fall;
    int effect;
    float min, max;  // seconds between two flakes
};
constexpr auto& effects = Effect__Manager::_id.background;
// clang-format off
constexpr Drift drifts_Of[] = {
    {{"Weather_Snow_1", "Weather_Snow_2", "Weather_Snow_3"}, 3, {0.1f, 0.3f, 0.5f}, {4, 6, 8},
     Weather::_snow, effects.snow, 1, 2},
    {{"Weather_Leaf_1", "Weather_Leaf_2"}, 2, {0.5f, 0.75f}, {8, 8}, Weather::_leaf, effects.leaf, 0.375f, 0.75f},
    {{"Weather_Sakura_1", "Weather_Sakura_2"}, 2, {0.5f, 0.75f}, {8, 8},
     Weather::_sakura, effects.sakura, 0.375f, 0.75f},
    {{"Weather_Glow_1", "Weather_Glow_2"}, 2, {0.5f, 0.75f}, {8, 8}, Weather::_glow, effects.glow, 0.15f, 0.3f},
};
// clang-format on

int Depth(int I, int Layer) {
    const auto& middle = _Sprite.depth.weather_Middle;
    if (I == Weather::_id.snow) return Layer ? _Sprite.depth.weather_Back._3 : middle._3;
    return I == Weather::_id.glow ? middle._4 : middle._5;
}

}  // namespace

void Background__Weather::Leave(int I) {
    if (id == _id.pollen) pollen_Air = {};
    // From rain to thunderstorm or back the sheet stays, and only the sound changes.
    if (Term__Rain() && !Term__Rain(I)) Fade(rain, Fading::goes);
    if (id == _id.rain) mag->sound->Rain__Small.Stop();
    if (id == _id.thunderstorm) mag->sound->Rain__Large.Stop();
    if (Inside_Equal(id, _id.snow, _id.glow)) Fade(drifts[id - _id.snow], Fading::goes);
}

void Background__Weather::Enter(int I, bool Init) {
    if (I == _id.pollen) {
        pollen_Air = {Fading::comes};
        Pollen__Effect__Start();
    }
    // Between rain and thunderstorm the sheet is already visible and is not faded in again. In the
    // first set-up id is rain already though no sheet exists, hence Init.
    if (Term__Rain(I)) Rain__Enter(I == _id.rain ? _rain : _thunderstorm, Init || !Term__Rain());
    if (I == _id.thunderstorm) thunder.strike = {.time = Random__Range(5.f, 10.f)};
    if (Inside_Equal(I, _id.snow, _id.glow)) Drift__Enter(I);
    if (I == _id.star) {
        star_Back = {.step = Random__Range(1, 5)};
        star_Front = {.type_Max = Random__Range(4, 7), .step = Random__Range(1, 5)};
        Effect__Start(0.25f, 0.5f);
    }
}

// From what is to be seen now to these alphas; or to nothing.
void Background__Weather::Fade(Sheets& Of, Fading::Step Step, const float* Alphas) {
    // Each curve starts at the alpha shown now, so a change in the middle of a fade makes no jump:
    // a layer left at 0.15 goes from 0.15 to 0. Alphas needs one value for each layer.
    Of.fading = {Step};
    for (std::size_t i = 0; i < Of.layers.size(); ++i)
        Of.layers[i].fade = Curve::line(Fading::time, Of.layers[i].sprite.alpha(), Alphas ? Alphas[i] : 0);
}

bool Background__Weather::Fade__Update(Sheets& Of) {
    Fading& fading = Of.fading;
    if (!fading.moves()) return fading.step == Fading::stays;
    fading.Advance();
    for (const Layer& layer : Of.layers) layer.sprite.alpha(layer.fade.at(fading.timer));
    if (fading.step != Fading::gone) return true;
    // Emptying Of makes the next Enter build the sheets anew. The layers are gone with it, so a
    // caller must not touch them after false.
    Of.root.destroy();
    Of = {};
    return false;
}

// Turned as far as it will, the sheet covers the widest view.
void Background__Weather::Rain__Enter(const Rain& Kind, bool In) {
    if (!rain.root) {
        // The diagonal at the widest zoom: a screen of 800 by 600 gives 1000 * 2 + 48 = 2048.
        const int side = static_cast<int>(std::hypot(_Screen.width, _Screen.height) *
                                          Camera__Manager::Zoom::sizes[Camera__Manager::Zoom::step_Max]) +
                         48;
        rain.root = object(root);
        rain.layers.resize(1);
        rain.layers[0].sprite = sprite(
            rain.root, "Weather_Rain",
            {.width = side, .height = side, .depth = _Sprite.depth.weather_Back._1, .alpha = 0, .draw = Draw::tiled});
    }
    // Outside the block above, for a sheet that stays also takes the angle and speed of the new
    // kind.
    rain.root.angle(Kind.angle);
    rain_Speed = Kind.speed;
    if (In) Fade(rain, Fading::comes, rain_Alpha);
    Effect__Start(Kind.min, Kind.max);
}

void Background__Weather::Rain__Update() {
    if (!Fade__Update(rain)) return;
    rain.root.at(mag->player->root.at());
    const Obj sheet = rain.layers[0].sprite.obj;
    const Rain& kind = id == _id.thunderstorm ? _thunderstorm : _rain;
    // The sheet sinks by less than one cell and then starts again, which stays unseen as long as
    // its picture repeats with each cell. rain_Speed still holds the storm's speed while its sheet
    // fades, though id has changed.
    PosSetY(sheet, std::fmod(sheet.at().y - rain_Speed * time_Delta, TPS(1.f)));
    if (!Term__Effect() || !Term_Timer(effect.timer, effect.time, true)) return;
    const float size = Camera__Manager::Size(), width = _Screen.width;
    // With a width of 800 and a size of 1, from 600 to the left of the player to 400 to the right,
    // just above the view.
    const Vec2 at = mag->player->phy.position.world +
                    Vec2{Random__Range(-0.75f * width, 0.5f * width) * size, Effect__Position_Y()};
    mag->effect->Set__Type(effects.rain, at, id == _id.thunderstorm, 0);
    // While the rain fades, the next weather may have set effect.time for its own flakes; that
    // must not be overwritten.
    if (Term__Rain()) effect.time = Random__Range(kind.min, kind.max);
}

void Background__Weather::Drift__Enter(int I) {
    const Drift& of = drifts_Of[I - _id.snow];
    Sheets& drift = drifts[I - _id.snow];
    // Sheets that are still fading out are used again.
    if (!drift.root) {
        drift.root = object(root, {.x = TPS(3.f)});
        drift.layers.resize(of.number);
        for (const int i : {0, 1}) drift.pictures[i] = picture_id(of.pictures[i]);
        const auto view = Graphic__Manager::Size(Camera__Manager::Zoom::sizes[Camera__Manager::Zoom::step_Max]);
        for (int i = 0; Layer & layer : drift.layers) {
            // For a length of 8 the sheet is 16 cells larger than the widest view, 8 on each side.
            const int beyond = 2 * of.lengths[i];  // it is moved by up to its own length
            layer.pivot = object(drift.root);
            layer.sprite = sprite(layer.pivot, of.pictures[I == _id.snow ? i : 0],
                                  {.width = TPS(view.width + beyond),
                                   .height = TPS(view.height + beyond),
                                   .depth = Depth(I, i),
                                   .alpha = 0,
                                   .draw = Draw::tiled});
            ++i;
        }
    }
    for (int i = 0; Layer & layer : drift.layers) {
        layer.sprite.obj.at(Vec2{37, 53} * i);  // none lies on the one before
        // Neighbouring layers set out in opposite directions: the first to the right, the second
        // to the left.
        layer.sway = {i++ % 2, 0};
    }
    glow = {.time = glow_Time};
    Fade(drift, Fading::comes, of.alphas);
    Effect__Start(of.min, of.max);
}

void Background__Weather::Drift__Update(int I) {
    const Drift& of = drifts_Of[I - _id.snow];
    Sheets& drift = drifts[I - _id.snow];
    if (!Fade__Update(drift)) return;
    if (I == _id.glow) Term_Timer_Step_Loop(glow.step, 1, 2, glow.timer, glow.time, true);
    for (int i = 0; Layer & layer : drift.layers) {
        // Later layers sway and fall faster: for snow 2.5, 3 and 3.5 downwards.
        const float nearer = 1 + 0.2f * i;
        const Obj sheet = layer.sprite.obj;
        Vec2 at = Update__Position(
            layer.sway, {of.fall.x_Accelerate * nearer, of.fall.x_Limit * nearer, of.fall.y * nearer}, sheet.at());
        // Only y is wrapped, by the length of the picture; x comes back by the swaying.
        at.y = Set_Loop(at.y, TPS<float>(of.lengths[i++]));
        sheet.at(at);
        if (I == _id.snow) continue;
        // Sparks change by the clock they all share, leaves and petals when their layer turns to
        // the left.
        const bool second = I == _id.glow ? glow.step == 2 : layer.sway.speed <= 0;
        layer.sprite.picture(drift.pictures[second]);
    }
    // Sparks rise, as their y is negative, and so they start below the view.
    Effect__Update(of.effect, of.min, of.max, I == _id.glow ? down : up);
}

// The speed grows to one side until it reaches x_Limit, then the step turns it round. With snow's
// 7.5 and 7.5 it takes one second from rest to 7.5, then two to -7.5, and the place swings over
// about 7.5 units. The caller keeps the Sway from frame to frame.
Vec2 Background__Weather::Update__Position(Sway& Sway, const Fall& Fall, Vec2 Pos) {
    const float way = Sway.step ? -1 : 1;
    Sway.speed += way * Fall.x_Accelerate * time_Delta;
    if (way * Sway.speed >= Fall.x_Limit) Sway.step = !Sway.step;
    return Pos + Vec2{Sway.speed, -Fall.y} * time_Delta;
}

void Background__Weather::Position__Refresh() {
    const auto& display = mag->graphic->tiles.display;
    const Spot tile = mag->player->phy.position.tile,
               middle(display.bottom_Left.x + display.width / 2, display.bottom_Left.y + display.height / 2);
    for (int k = 0; k < 4; ++k)
        for (std::size_t i = 0; i < drifts[k].layers.size(); ++i) {
            const int length = drifts_Of[k].lengths[i];
            // A step to the right moves the middle and the remainder by one each, so the layer
            // stays in place. With a length of 8, going from cell 15 to 16 moves it by 1 + 7 = 8
            // cells, a whole picture, which is not seen.
            drifts[k].layers[i].pivot.at(Spot(middle.x - tile.x % length, middle.y - tile.y % length).place());
        }
}
