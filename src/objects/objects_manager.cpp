#include "objects/objects_manager.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/screen_fit.h"
#include "core/sprite_depth.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/objects.h"
#include "objects/roster.h"
#include "objects/shot.h"
#include "player/state.h"
#include "render/view/camera_manager.h"
#include "world/edit/converter.h"
#include "world/files/write.h"
#include "world/grid/manager.h"

using Self = Objects__Manager;

static constexpr float position_Save_Time = 5, blast_Time = 0.05f;
static constexpr struct { float speed_X, speed_Y; } gacha{20, 100};

Self::Objects__Manager() : kinds(_Objects::id.number) {}
Self::~Objects__Manager() = default;

void Self::Init() { root = object(obj); }

Thing* Self::Main(int Kd, int Od) const {
    return Objects__Term::All(Kd) && 0 <= Od && Od < std::ssize(kinds[Kd]) ? kinds[Kd][Od].get() : nullptr;
}

// ---- coming

Thing& Self::New(int Kd) {
    const Species& species = species_of(Kd);
    Thing& thing = *kinds[Kd].emplace_back(species.make());
    thing.kind_Id = Kd;
    thing.tile_Id = Converter__Objects::Kind_Id__To__Tile_Id(Kd);
    thing.coat = Kd - species.kinds.start;
    thing.object_Id = static_cast<int>(kinds[Kd].size()) - 1;
    thing.number = ++made;
    thing.depth_Id = random_int(0, _Sprite.depth.objects_Back.size());
    thing.Depth__Reset();
    return thing;
}

Thing* Self::Add(int Kd, Spot Pos_Tile, Add_Options How) {
    if (!Objects__Term::All(Kd) || Objects__Term::Laser(Kd)) return nullptr;
    Thing& thing = New(Kd);
    if (std::abs(How.facing) == 1) thing.phy.direction = How.facing;
    else thing.Direction__Random();
    thing.Position__Set(Pos_Tile.place() + Vec2{_Tile::pixel_Size / 2.f, 0});
    thing._position_Save.position = thing.phy.position.tile;
    if (!How.effect) Physics__Manager::State__Start__Position__Offset(thing.phy, 1);
    thing.Start();
    if (How.save)
        Data__Write::Objects__Save(thing.object_Id, thing.tile_Id, thing._position_Save.position, thing.phy.direction);
    if (How.effect) thing.Init__Effect();
    if (const auto at = Camera__Display::At(thing.Position(), thing.display_Offset)) {
        thing.Show();
        thing.root.at(*at);
    }
    return &thing;
}

void Self::Add__Bullet(int Kd, Vec2 Pos, int A, int Spd, std::string_view Parent, int Bullet_Id) {
    if (!Objects__Term::Laser(Kd)) return;
    auto& shot = static_cast<Shot&>(New(Kd));
    shot.Start();
    shot.Launch(Parent, Bullet_Id, Pos, A, Spd);
}

void Self::Add_Gacha_Ball(int Kd, Spot Pos_Tile, int Spd_X) {
    if (!in(_Objects::id._object.gacha_Ball, Kd)) return;
    Thing& ball = *Add(Kd, Pos_Tile, {.save = true});
    ball.phy.speed.x = std::clamp<float>(Spd_X, -gacha.speed_X, gacha.speed_X);
    ball.phy.speed.y = gacha.speed_Y;
    mag->sound->Play(_Sound::_id.se.gacha, Pos_Tile.place());
}

void Self::Add_Gacha_Ball_Player(Spot Pos_Tile, int Dir) {
    constexpr Kind_Run balls(_Objects::id._object.gacha_Ball);
    const int kind = Count{balls.start, balls.end}.draw(),
              aside = Dir * static_cast<int>(random_float(0, gacha.speed_X));
    Add_Gacha_Ball(kind, Pos_Tile, aside);
    send(messages::gacha_Ball, kind, Spot(Pos_Tile), aside);
}

// ---- going

void Self::Remove(int Kd, int Od) {
    Thing* const thing = Main(Kd, Od);
    if (!thing) return;
    if (Actor* const holder = thing->Holder()) {
        holder->Objects_Clear();
        if (holder == mag->player) Player__State::Objects__Destory();
    }
    if (thing->Term__Present() && !Objects__Term::Laser(Kd)) {
        thing->Effect_Self();
        thing->Sound_Play(_Sound::_id.se.tile_Remove);
    }
    if (_Objects::objects[Kd].data) Data__Write::Objects__Remove(Od, thing->tile_Id);
    thing->Hide();
    thing->spent = true;
    thing->object_Id = -1;  // `Term__Removed`
    std::erase(blasted.things, thing);

    List& list = kinds[Kd];
    gone.push_back(std::move(list[Od]));
    list.erase(list.begin() + Od);
    for (int i = Od; i < std::ssize(list); ++i) {
        list[i]->object_Id = i;
        if (Actor* const holder = list[i]->Holder()) holder->objects.object_Id = i;
    }
}

void Self::Remove_Mode(int Kd, int Od) {
    if (!Main(Kd, Od)) return;
    if (mag->multi->Term__Status__Host()) Remove(Kd, Od);
    Network__Multiplayer__Passage::Objects_Remove(Kd, Od);
}

// Half a cell to each side of the point, and one below it.
static bool under(const Thing& thing, Vec2 Pos) {
    constexpr float cell = _Tile::pixel_Size;
    const Vec2 way = thing.Way(Pos);
    return thing.Term__Present() && std::abs(way.x) <= cell / 2 && 0 <= way.y && way.y <= cell;
}

static bool erasable(const Thing& thing) {
    return _Objects::objects[thing.kind_Id].eraser && thing.Term__Free() && thing.Term__Present();
}

bool Self::Check_Remove(int Id, Vec2 Pos) {
    if (!Objects__Term::All(Id)) return false;
    for (const auto& thing : kinds[Id])
        if (erasable(*thing) && under(*thing, Pos)) {
            Remove_Mode(Id, thing->object_Id);
            return true;
        }
    return false;
}

bool Self::Check_Remove(Vec2 Pos) {
    for (int kind = 0; kind < _Objects::id.number; ++kind)
        if (Check_Remove(kind, Pos)) return true;
    return false;
}

// Where several go, the last goes first: a guest's requests then still name the right ones while the host's list
// closes up.
void Self::Check_Clear(Vec2 Pos) {
    for (const List& list : kinds)
        for (int i = static_cast<int>(list.size()); i--;)
            if (erasable(*list[i]) && under(*list[i], Pos)) Remove_Mode(list[i]->kind_Id, i);
}

std::optional<int> Self::Check_Dropper(Vec2 Pos) const {
    for (const List& list : kinds)
        for (const auto& thing : list)
            if (thing->tile_Id != _Tile::empty && under(*thing, Pos)) return thing->tile_Id;
    return {};
}

void Self::Explode(Vec2 Pos, float Radius) {
    for (const List& list : kinds)
        for (const auto& thing : list) {
            if (!erasable(*thing) || Arithmetic::Distance(thing->Way(Pos), {}) > Radius) continue;
            if (!std::ranges::count(blasted.things, thing.get())) blasted.things.push_back(thing.get());
        }
    std::ranges::sort(blasted.things, {}, [](const Thing* one) { return std::pair(one->kind_Id, one->object_Id); });
}

// Of what an explosion has hit, one of each kind goes at a time.
void Self::Remove__Frame__Update() {
    auto& queue = blasted.things;
    std::erase_if(queue, [](const Thing* one) { return !one->Term__Free(); });  // saved in time
    if (queue.empty() || !Timers::Term_Timer(blasted.timer, blast_Time, true)) return;
    for (int i = static_cast<int>(queue.size()), last = -1; i--;) {
        const Thing& thing = *queue[i];
        if (std::exchange(last, thing.kind_Id) == thing.kind_Id) continue;
        queue.erase(queue.begin() + i);
        Remove_Mode(thing.kind_Id, thing.object_Id);
    }
}

// The oldest free one gives way. Shots only expire.
bool Self::Number__Limit(int Most) {
    bool any = false;
    for (int kind = 0; kind < Objects__Term::Laser.start; ++kind) {
        if (std::ssize(kinds[kind]) <= Most || !mag->multi->Term__Status__Host()) continue;
        const auto oldest = std::ranges::find_if(kinds[kind], &Thing::Term__Free);
        if (oldest == kinds[kind].end()) continue;
        Remove_Mode(kind, (*oldest)->object_Id);
        any = true;
    }
    return any;
}

// ---- a frame

void Self::Collider_Refresh() {
    if (std::exchange(told, true)) return;
    for (const List& list : kinds)
        for (const auto& thing : list) thing->phy.refresh = true;
}

// A roaming thing's place is written down now and then, that of a held one in every new cell.
void Self::Position_Save(Thing& thing) {
    auto& saved = thing._position_Save;
    const Spot cell = thing.phy.position.tile;
    saved.timer = thing.Term__Free() ? std::min(saved.timer + frame_time(), position_Save_Time) : position_Save_Time;
    if (saved.timer < position_Save_Time || cell == saved.position) return;
    if (!_Objects::objects[thing.kind_Id].data || !mag->tile->Inside__Y(cell.y)) return;
    saved = {.position = cell};
    Data__Write::Objects__Save(thing.object_Id, thing.tile_Id, cell, thing.phy.direction);
}

void Self::Run(Thing& thing) {
    told = false;
    const bool free = thing.Term__Free();
    if (free) {
        thing.phy.speed.add = {};
        thing.Update();
    } else {
        if (const Actor* const holder = thing.Holder()) thing.phy.position.world = holder->phy.position.world;
        thing.Update__Held();
    }
    if (thing.Term__Removed()) return;
    thing.Position__Tile__Set();
    Position_Save(thing);

    // What is held keeps its picture: that hangs on its holder.
    const auto near = Camera__Display::At(thing.Position(), thing.display_Offset);
    if (near || !free) thing.Show();
    else if (thing.shown) thing.Hide();
    if (near && free) thing.root.at(*near);
    if (near && thing.Term__Light()) lights.push_back(thing.Position());
}

void Self::_Update() {
    gone.clear();
    lights.clear();
    awake.clear();

    // Most things are far away, and are only asked this.
    const Vec2 eye = mag->player->phy.position.world;
    const Vec2 half = Vec2{1.f * _Screen.width, 1.f * _Screen.height} * (Camera__Manager::Size() / 2);
    const float round = Arithmetic::TPS(mag->tile->_world_Size.width);
    bool any_Far = false;
    for (const List& list : kinds)
        for (const auto& thing : list) {
            const Vec2 way = thing->Position() - eye;
            const float beyond = Arithmetic::TPS(thing->display_Offset), aside = std::abs(way.x);
            const bool near = std::min(aside, round - aside) < half.x + beyond && std::abs(way.y) < half.y + beyond;
            if (near || thing->restless || !thing->Term__Free()) {
                awake.push_back(thing.get());
                continue;
            }
            any_Far = true;
            if (thing->shown) thing->Hide();
            // It rests there until somebody comes near, who may be a guest that arrives.
            if (thing->phy.position.tile == thing->_position_Save.position) continue;
            thing->_position_Save.timer = position_Save_Time;
            Position_Save(*thing);
        }

    for (Thing* const thing : awake)
        if (!thing->Term__Removed()) Run(*thing);
    Remove__Frame__Update();
    if (any_Far) Number__Limit(number_Limit);
}
