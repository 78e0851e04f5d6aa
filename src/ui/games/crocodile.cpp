// The crocodile at the dentist's: its teeth are pressed one after the other, until one makes it bite.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "progress/explore_manager.h"
#include "ui/games/game.h"
#include "ui/games/table_game.h"

namespace {

using namespace field;

constexpr int tooth_Number = 13;
constexpr float bite_Step = 0.05f, open_Time = 0.75f;
constexpr int flash_Steps = 4, shake_Steps = 12;
constexpr Vec2 shake[] = {{-2, 0}, {0, 2}, {0, -2}, {2, 0}};

// From the back of the jaw to its front. Teeth of one kind are each other's mirror image.
constexpr struct {
    int kind;
    Vec2 at;
} jaw[tooth_Number] = {{7, {-43, 1}},   {7, {43, 1}},    {6, {-47, -9}}, {6, {47, -9}},   {5, {-45, -20}},
                       {5, {45, -20}},  {4, {-37, -29}}, {4, {37, -29}}, {3, {-26, -34}}, {3, {26, -34}},
                       {2, {-13, -37}}, {1, {0, -38}},   {2, {13, -37}}};

// Sends the pressed teeth as one flag each, in the order of `jaw`. Reading stops at the first flag
// that fails, and then the whole value counts as failed.
struct Teeth {
    using Value = std::array<bool, tooth_Number>;
    static void write(Payload_Writer& out, const Value& pressed) {
        for (const bool one : pressed) Flag::write(out, one);
    }
    static bool read(Payload_Reader& in, Value& pressed) {
        return std::ranges::all_of(pressed, [&](bool& one) { return Flag::read(in, one); });
    }
};

// The round goes gaping, to_Close, closed, to_Open and back to gaping. The two with "to" end by
// the timer, the other steps by a tap or a message. Report's names follow this order as well.
enum Mouth { ready, gaping, closed, to_Close, to_Open };  // peers rely on the order

constexpr auto& codes = code.common.crocodile_Dentist;
constexpr Handover<Teeth> send_Open{codes.ready.send__Open};
constexpr Move<Range<ready, to_Open>> mouth_State{codes.state};
constexpr Move<Range<0, tooth_Number - 1>> tooth_Press{codes.tooth__Press}, tooth_Bite{codes.to_Close};

// `mouth` and `pressed` are what the game is about, and Refresh draws everything from them. The
// mouth changes only through Enter, which restarts the timer and draws anew; whoever changes
// `pressed` alone has to call Refresh.
struct Crocodile : Table_Game {
    Mouth mouth = ready;
    Teeth::Value pressed{};
    float timer = 0;

    Sprite front, flash;
    std::array<Sprite, tooth_Number> teeth;

    void Build();
    void Refresh() const;
    void Enter(Mouth);
    void Open_Wide();
    void Bite();
    bool Input__Tooth(int I);
    bool Input__Crocodile();
    void Receive__State(int S);
    void Receive__Tooth(int I);

    void Begin() override { Open_Wide(); }
    void _Update() override;
    void Answer(Peer) override;
    std::string Report() const override;
};

void Crocodile::Build() {
    // It has no picture until Refresh names one. The teeth and the flash hang on it, so they shake
    // along with it.
    front = sprite(obj, "", {.depth = 10});
    collider(front.obj, {124, 96}, {0, -9});
    flash = sprite(front.obj, "UI_Gameplay_Crocodile_Dentist_Front_Flash", {.depth = 40});
    for (int i = 0; i < tooth_Number; ++i) {
        // Depths 20 to 32: teeth nearer the front cover those behind, and the flash at 40 covers
        // all.
        teeth[i] = sprite(front.obj, "", {.x = jaw[i].at.x, .y = jaw[i].at.y, .depth = 20 + i});
        collider(teeth[i].obj, {13, 13});
    }
    Refresh();
}

void Crocodile::Refresh() const {
    const bool wide = mouth == gaping || mouth == to_Open;
    front.name(wide ? "UI_Gameplay_Crocodile_Dentist_Front_Open" : "UI_Gameplay_Crocodile_Dentist_Front_Close");
    // Takes back the last offset of the shaking, which would otherwise stay when the mouth has
    // closed.
    front.obj.at({});
    flash.alpha(0);
    for (int i = 0; i < tooth_Number; ++i) {
        teeth[i].obj.active(wide);
        teeth[i].name("UI_Gameplay_Crocodile_Dentist_Tooth_" + std::to_string(jaw[i].kind) +
                      (pressed[i] ? "_Off" : "_On"));
    }
}

void Crocodile::Enter(Mouth next) {
    mouth = next;
    // Any state, whether handed over or begun here, ends the wait for an answer.
    waiting = false;
    timer = 0;
    if (mouth == to_Open) mag->sound->Crocodile_Dentist__Open();
    Refresh();
}

void Crocodile::Open_Wide() {
    // Cleared before Enter, which already draws the teeth.
    pressed = {};
    Enter(gaping);
    mag->sound->Crocodile_Dentist__Open();
}

void Crocodile::Bite() {
    Enter(to_Close);
    mag->sound->Crocodile_Dentist__Close();
    mag->explore->Reach(_Explore._id.tile.shop.table_Game.crocodile_Dentist.play);
}

// No tooth is the bad one beforehand, so there is nothing to hand over; the last one always is.
bool Crocodile::Input__Tooth(int I) {
    if (mouth != gaping || pressed[I]) return false;
    pressed[I] = true;
    Refresh();
    // The tooth is already marked, so with 12 still up the first one bites once in 13. With none
    // left the range holds only 0, and the last one surely bites. This makes each of the 13 turns
    // equally likely to be the bad one.
    const bool bites = random_int(0, 1 + std::ranges::count(pressed, false)) == 0;
    if (bites) Bite();
    else mag->sound->Crocodile_Dentist__Tooth();
    // The one who pressed decides and tells the outcome; peers do not draw lots themselves.
    tell(bites ? tooth_Bite : tooth_Press, I);
    return true;
}

bool Crocodile::Input__Crocodile() {
    if (mouth != closed) return false;
    Enter(to_Open);
    tell(mouth_State, to_Open);
    return true;
}

void Crocodile::_Update() {
    timer += frame_time();
    if (mouth == to_Open && timer >= open_Time) {
        // Until now the teeth pressed in the last round were still seen down in the opening mouth;
        // here they come up.
        pressed = {};
        Enter(gaping);
        mag->sound->Crocodile_Dentist__Tooth();
    } else if (mouth == to_Close) {
        const int step = static_cast<int>(timer / bite_Step);
        // Twelve steps of 0.05 seconds, so the bite takes 0.6 seconds.
        if (step >= shake_Steps) return Enter(closed);
        // Lit in steps 1 and 3 only. At 0.17 seconds the step is 3: the flash is on and the offset
        // is {2, 0}.
        flash.alpha(step < flash_Steps && step % 2);
        if (step > 0) front.obj.at(shake[step % std::size(shake)]);
    }
}

void Crocodile::Answer(Peer asker) {
    // Only a gaping mouth has teeth worth handing over. A mouth on its way is told as where it is
    // going: to_Open as gaping, to_Close as closed.
    if (mouth == gaping) hand_over(send_Open, asker, pressed);
    else tell(mouth_State, mouth == to_Open ? gaping : closed);
}

void Crocodile::Receive__State(int S) {
    // A biting mouth is not taken from here, since a bite comes with its tooth in a message of its
    // own.
    if (S == gaping) Open_Wide();
    else if (S == closed || S == to_Open) Enter(static_cast<Mouth>(S));
}

void Crocodile::Receive__Tooth(int I) {
    pressed[I] = true;
    Refresh();
    Touched(jaw[I].at);
}

std::string Crocodile::Report() const {
    constexpr const char* names[] = {"ready ", "open ", "closed ", "biting ", "opening "};
    std::string text = names[mouth];
    // A dot is a pressed tooth. With only the first one down, a gaping mouth reads "open ." and
    // twelve times "A".
    for (const bool down : pressed) text += down ? '.' : 'A';
    return text;
}

}  // namespace

void UI__Gameplay__Table_Game::Crocodile_Dentist__Start(Spot Pos) {
    Crocodile& game = Table_Game::Open<Crocodile>(_State.gameplay.crocodile_Dentist, Pos);
    game.Build();
    game.Ask();  // also alone: it opens its mouth after a second
}

const Listed_Screen crocodile_dentist = game_screen(
    {.state = _State.gameplay.crocodile_Dentist,
     .taps = {{&Crocodile::teeth, &Crocodile::Input__Tooth}, {&Crocodile::front, &Crocodile::Input__Crocodile}},
     .outside = stays});

void Crocodile_Dentist__Messages() {
    hear<Crocodile>(send_Open, [](Crocodile& game, const Teeth::Value& pressed) {
        game.Open_Wide();
        // Set after Open_Wide, which clears them, and therefore drawn once more.
        game.pressed = pressed;
        game.Refresh();
    });
    hear<Crocodile>(mouth_State, &Crocodile::Receive__State);
    hear<Crocodile>(tooth_Press, [](Crocodile& game, int I) {
        // A press may arrive when another tooth has already made the mouth close. A bite below is
        // not checked this way: it closes the mouth in any state.
        if (game.mouth != gaping) return;
        game.Receive__Tooth(I);
        mag->sound->Crocodile_Dentist__Tooth();
    });
    hear<Crocodile>(tooth_Bite, [](Crocodile& game, int I) {
        game.Receive__Tooth(I);
        game.Bite();
    });
}
