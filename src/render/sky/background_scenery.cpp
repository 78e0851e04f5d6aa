/*
 * Draws the scenery behind the world and fades one look into another. _Set sends the old scenery
 * out and the new one in; each owns a back layer, and a front layer if it has variants. A new look
 * comes in on the back, and when its fade ends Settle hands it to the front layer where there is
 * one; a scenery that has faded out is destroyed. Several sceneries can fade at once, so _Update
 * runs through all ids after shifting the root against the player.
 */
#include "render/sky/background_scenery.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/sprite_depth.h"
#include "net/multiplayer.h"
#include "net/protocol/scenery.h"
#include "player/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/graphic_manager.h"
#include "world/files/manager.h"
#include "world/grid/manager.h"

namespace {

constexpr int width = 960;  // of a picture

struct Look_Of {
    const char* name;
    float alpha = 0.4f;
    std::array<const char*, 5> variants{};
};
// The position is the scenery id, so the order has to match Ids. A null first variant means one
// look and no front layer.
constexpr Look_Of looks[] = {
    {"Bg_Mountain", 0.4f, {"_Green_1", "_Snow_1", "_Orange_1", "_Sakura_1", "_Volcano_1"}},
    {"Bg_Forest", 0.4f, {"_Green_1", "_White_1", "_Orange_1", "_Pink_1", "_Red_1"}},
    {"Bg_City", 0.4f, {"_Morning_1", "_Night_1"}},
    {"Bg_Desert"},
    {"Bg_Forest_Dead", 0.8f},
    {"Bg_Planet"},
};

bool Term__Id(int Id) { return 0 <= Id && Id < Background__Bg::_id.number; }
const Look_Of& look(int Id) { return looks[Id]; }

// Mountains and forests have a look for each special weather; all others leave them green.
int Weather__Variant(int Weather) {
    constexpr auto& id = Background__Weather::_id;
    return Weather == id.snow ? 1 : Weather == id.leaf ? 2 : Weather == id.sakura ? 3 : Weather == id.glow ? 4 : 0;
}

void Alpha(const auto& layer, float alpha) {
    for (const Sprite one : layer.sprites) one.alpha(alpha);
}

}  // namespace

void Background__Bg::Init__First() { root = object(mag->bg->obj); }

void Background__Bg::Init__Second() {
    if (!Term__Id(id)) return;
    Instantiate(id);
    Settle(id);
}

void Background__Bg::_Update() {
    Position__Refresh__X();  // the player has moved since the tiles were drawn
    for (int i = 0; i < _id.number; ++i) Fade__Update(i);
}

void Background__Bg::Change(int I) {
    if (!mag->multi->Term__Status__Host()) return;
    if (I != id) _Set(I, false);
    mag->sound->Tap();
}

void Background__Bg::_Set(int I, bool Is_Init) {
    if (Term__Id(id)) Out(id);
    if (!Is_Init) mag->bg->period.Type__Change(I, mag->bg->weather.id, true);
    if (Term__Id(I)) In(I);
    if (!Is_Init) {
        id = I;
        Data__Manager::File__Save__Int(id, Data__Manager::File__Path__Background(Data__Manager::_key.id.auto_Save));
    }
    send(messages::landscape, id);
    mag->sound->Background__Refresh();
}

// By day and in the evening the city looks the same.
void Background__Bg::Period__Change(int Prev, int Now) {
    if (id == _id.city && Background__Period::Term__Night(Prev) != Background__Period::Term__Night(Now))
        Variant__Change(id);
}

void Background__Bg::Weather__Change(int Prev, int Now) {
    // Rain to thunderstorm gives 0 both times and starts no fade; snow to leaf goes from 1 to 2
    // and does.
    if ((id == _id.mountain || id == _id.forest) && Weather__Variant(Prev) != Weather__Variant(Now))
        Variant__Change(id);
}

void Background__Bg::Instantiate(int Id) {
    Scenery& scenery = sceneries[Id];
    // A scenery that is still fading out is kept, so In can bring it back from where it stands.
    if (scenery.root) return;
    scenery.root = object(root);
    const auto& depth = _Sprite.depth.bg.background;
    // The sprites stand at x = -960, 0 and 960: the root shifts by less than one width either way,
    // so both sides need a neighbour.
    const auto make = [&](Layer& layer, int depth) {
        layer.obj = object(scenery.root);
        // The ground line lies 16 units above the picture's lower edge.
        for (int i = 0; Sprite & one : layer.sprites)
            one = sprite(layer.obj, look(Id).name,
                         {.x = 1.f * width * (i++ - 1), .y = -16, .depth = depth, .pivot = Pivot::bottom, .alpha = 0});
    };
    make(scenery.back, depth.back);
    if (look(Id).variants[0]) make(scenery.front, depth.front);
}

void Background__Bg::In(int Id) {
    Instantiate(Id);
    Scenery& scenery = sceneries[Id];
    scenery.fading = {Fading::comes};
    scenery.back.fade = Curve::line(Fading::time, scenery.back.sprites[0].alpha(), look(Id).alpha);
    scenery.back.obj.active(true);
    scenery.front.obj.active(false);
    Variant__Set(Id, scenery.back);
}

void Background__Bg::Out(int Id) {
    Scenery& scenery = sceneries[Id];
    scenery.fading = {Fading::goes};
    for (Layer* layer : {&scenery.back, &scenery.front})
        layer->fade = Curve::line(Fading::time, layer->sprites[0].alpha(), 0);
}

void Background__Bg::Settle(int Id) {
    Scenery& scenery = sceneries[Id];
    if (!scenery.front.obj) {
        Alpha(scenery.back, look(Id).alpha);
        // The only layer moves to the front depth, apart from the back depth at which an arriving
        // scenery is made.
        return Sprites_Depth(scenery.back.sprites, _Sprite.depth.bg.background.front);
    }
    scenery.back.obj.active(false);
    scenery.front.obj.active(true);
    Alpha(scenery.front, look(Id).alpha);
    Variant__Set(Id, scenery.front);
}

// Needs a scenery with both layers; the callers let through just mountain, forest and city, which
// have variants.
void Background__Bg::Variant__Change(int Id) {
    Scenery& scenery = sceneries[Id];
    scenery.fading = {Fading::comes};
    // Starts at 0, not at the present alpha as In does, because the hidden back layer can keep a
    // value from its last fade.
    scenery.back.fade = Curve::line(Fading::time, 0, look(Id).alpha);
    scenery.front.fade = Curve::line(Fading::time, scenery.front.sprites[0].alpha(), 0);
    scenery.back.obj.active(true);
    scenery.front.obj.active(true);
    Variant__Set(Id, scenery.back);
}

void Background__Bg::Variant__Set(int Id, const Layer& Layer) const {
    const Look_Of& of = look(Id);
    if (!of.variants[0]) return;
    // Reads the current ids, so period and weather must store the new one before they report the
    // change. City at night gives 1, hence Bg_City_Night_1.
    const int variant = Id == _id.city ? mag->bg->period.Term__Night() : Weather__Variant(mag->bg->weather.id);
    const std::string name = std::string(of.name) + of.variants[variant];
    for (const Sprite one : Layer.sprites) one.name(name);
}

void Background__Bg::Fade__Update(int Id) {
    Scenery& scenery = sceneries[Id];
    Fading& fading = scenery.fading;
    if (!fading.moves()) return;
    fading.Advance();
    if (fading.moves()) {
        for (const Layer* layer : {&scenery.back, &scenery.front}) Alpha(*layer, layer->fade.at(fading.timer));
    } else if (fading.step == Fading::stays) {
        Settle(Id);
    } else {
        scenery.root.destroy();
        // Cleared handles let Instantiate build the scenery again later.
        scenery = {};
    }
}

// The scenery falls back by one picture on every hundred tiles, and then starts again with the next one.
void Background__Bg::Position__Refresh__X() {
    constexpr float length = TPS(100);
    // At 250 tiles the remainder is 50, so the root lies 480 units left of the player.
    PosSetX(root, mag->player->root.at().x - std::fmod(mag->player->phy.position.world.x, length) / length * width);
}

void Background__Bg::Position__Refresh__Y() {
    const auto& display = mag->graphic->tiles.display;
    const int above = mag->tile->_world_Size.horizon - mag->player->phy.position.tile.y;
    // Bottom row 10, height 20, horizon 30 and player row 25 give 10 + 10 + 5 - 1 = 24 tiles.
    PosSetY(root, TPS(display.bottom_Left.y + display.height / 2 + above - 1));
}
