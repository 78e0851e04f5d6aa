/*
 * Places effects and sounds at the player's body and passes most of them on to the room. Effects
 * go through mag->effect, at offsets turned by his position and direction; sounds go through
 * mag->sound, or out as messages where the others are to hear a different one.
 */
#include "player/effect.h"

#include "audio/sound_manager.h"
#include "character/states/rules_ground.h"
#include "net/protocol/effects.h"
#include "render/effects/manager.h"
#include "world/physics/manager.h"

using Self = Player__Effect;

static Vec2 at(Vec2 Pos) { return Physics__Manager::Position_Offset(phy(), Pos); }

// In a liquid nothing is heard of the world above.
void Self::_Update() {
    if (Character__Effect::Liquid__Update(ply().eff, phy(), ply().state, true)) mag->sound->Background__Stop();
    else mag->sound->Background__Refresh();
    mag->sound->River__Check();
}
void Self::Set__Direction__Send(int I, Vec2 Pos) { mag->effect->Set__Send(I, at(Pos), phy().direction); }
// Only the offset is mirrored, not Pos: {7, 4} becomes {-7, 4} when he faces left. The effect
// itself gets direction 0.
void Self::Set__Send(int I, Vec2 Pos, Vec2 Offset) {
    mag->effect->Set__Send(I, Pos + Vec2{Offset.x * phy().direction, Offset.y}, 0);
}

void Self::Speed_Line__Horizontal(int Type) {
    if (moving.Term__Dash__Effect__Direction(phy()))
        Effect__Type__Movement::Speed_Line__Instantiate(Effect__Manager::_id.speed_Line.horizontal, Type,
                                                        -phy().direction);
}
void Self::Speed_Line__Vertical(int Type) {
    Effect__Type__Movement::Speed_Line__Instantiate(Effect__Manager::_id.speed_Line.vertical, Type, up);
}

using Sound = Player__Sound;
static constexpr auto& se = _Sound::_id.se;

void Sound::Play__Send(int I) { mag->sound->Play__Send(I, phy().position.world); }
void Sound::Play__Send(int Self_, int Other) {
    mag->sound->Play(Self_);
    send(messages::sound_At, Other, phy().position.world, Sound__Manager::display_Offset);
}
// Such a sound has one number here and another for the others, so both must be stopped.
static void Hush(const auto& of) {
    mag->sound->Stop(of.self);
    send(messages::sound_Stop, of.other);
}
void Sound::Stop_Watering() { Hush(se.watering); }
void Sound::Stop_Whistle() { Hush(se.whistle); }
void Sound::Stop_Piss() { Hush(se.piss); }
