#include "progress/tutorial.h"

#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen_fit.h"
#include "core/state_ids.h"
#include "input/input_manager.h"
#include "progress/tutorial/controls.h"
#include "progress/tutorial/pointer.h"
#include "progress/tutorial/script.h"
#include "ui/candy/currency.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/hud.h"
#include "ui/kit/message.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"

namespace {

using lessons::Stay;
using lessons::stay_of;
using lessons::Step;
using lessons::step_of;
constexpr auto& id = tutorial_Id;

struct Overlay {
    Obj obj;
};
Tutorial_Caption& caption() { return *live<Tutorial_Caption>; }
Tutorial_Pointer& pointer() { return *live<Tutorial_Pointer>; }

// In these steps a menu is open.
bool on_page(int Id) {
    return in(id.build.select, Id) || (id.dressing.select.interval_1 <= Id && Id <= id.dressing.back_Game.stay) ||
           (id.save.tap_World.interval <= Id && Id <= id.save.back_Game.stay_3);
}

// On a page the guide keeps clear of what it asks for.
float caption_Y(int Id) {
    if (!on_page(Id)) return _Screen.height / 3.5f;
    return in(id.save.tap_Ok, Id) || in(id.save.tap_Yes, Id) ? 46 : -46;
}

float outside_X() { return sided(_Screen.width / 2.f + 25); }

// A Chinese letter is a whole word, and takes twice as long.
int letters_After(float Time, const Step& step) {
    return 1 + static_cast<int>(Time / (Language_Layout::Term_Language_Chinese() ? step.time : step.time / 2));
}

// What is heard for as long as a step lasts.
const Sound_Call* sound_of(int Id) {
    switch (step_of(Id).kind) {
        case Step::type: return &mag->sound->Text;
        case Step::shake: return &mag->sound->Tutorial__Shake;
        case Step::move_In:
        case Step::move_Out: return &mag->sound->Tutorial__Move;
        default: return nullptr;
    }
}
void sound_Start(int Id) {
    if (const Sound_Call* sound = sound_of(Id)) (*sound)();
}
void sound_Stop(int Id) {
    if (const Sound_Call* sound = sound_of(Id)) sound->Stop();
}

void Point(const Stay& stay) {
    if (stay.prepare) stay.prepare();
    const Vec2 at = stay.target ? stay.target().in(pointer().obj) : Vec2{};
    if (stay.frame.width > 0) pointer().Border(at, stay.frame.width, stay.frame.height);
    if (!stay.hand) return;
    const auto [side, tip, pattern, aside] = *stay.hand;
    pointer().Hand(stay.target ? at + tip : Vec2{sided(tip.x), tip.y}, side, {.pattern = pattern, .aside = aside});
}

// Candy and mark are stored together, so that it is paid once. Should the disk refuse, the lessons are over all the
// same.
void Give_Candy() {
    if (Global.tutorial.is_Finished) return;
    Currency::Change(Global.candy.gift.tutorial, Global.tutorial.is_Finished, true);
    Global.tutorial.is_Finished = true;
}

}  // namespace

void Tutorial::_Start() {
    const Obj overlay = page<Overlay>(camera(Layer::ui).obj).obj;
    Tutorial_Caption::Build(overlay);
    page<Tutorial_Pointer>(overlay);
    page<Tutorial_Controls>(obj);
    Tutorial_Controls::Clear();

    const Sprite skip = sprite(overlay, "UI_Gameplay_Skip",
                               {.x = sided(_Screen._anchor.width_Half - 15),
                                .y = HUD::row_Bottom - _Screen._anchor.height_Half,
                                .scale = {sided(1), 1},
                                .depth = HUD::depth.button});
    skip_Button = skip.obj;
    live<HUD>->parts.push_back({.sprites = {skip}, .colliders = {collider(skip_Button, {22, 20})}, .tutorial = true});
    Enter(id.start);
}

void Tutorial::Enter(int Id) {
    sound_Stop(state);
    state = Id;
    timer = 0;
    bounces = 0;
    const Step& step = step_of(state);
    if (step.kind == Step::ui_On) {
        live<Overlay>.obj.active(false);
        Tutorial_Controls::All();
        return live<Tutorial_Controls>->Appear();
    }
    skip_Button.active(!on_page(state));
    caption().obj.active(state != id.start);
    caption().Place(caption_Y(state), on_page(state));
    if (step.text >= 0) caption().Text(wording(step.text));
    else if (step.manner != Tutorial_Caption::same) caption().Clear();
    caption().Set(step.manner);
    if (step.text >= 0 && step.kind != Step::type) caption().Show(caption().Letters());
    if (step.kind == Step::wave || step.kind == Step::move_Out) caption().Wave();
    if (step.kind == Step::rotate) mag->sound->Tutorial__Action();
    if (step.kind == Step::stay) Point(stay_of(state));
    sound_Start(state);
    Draw();
    if (step.kind == Step::stay && state <= ahead) Did(state);
}

float Tutorial::Share() const {
    const float time = step_of(state).time;
    return time > 0 ? std::min(timer / time, 1.f) : 0;
}

void Tutorial::Draw() {
    const Step& step = step_of(state);
    Tutorial_Caption& guide = caption();
    const float share = Share();
    switch (step.kind) {
        case Step::type: guide.Show(letters_After(timer, step)); break;
        case Step::erase: guide.Show(guide.Letters() - letters_After(timer, step)); break;
        case Step::bounce:
        case Step::hop:
            if (bounces == step.bounces || timer < bounces * guide.time_Spring) break;
            ++bounces;
            guide.Spring();
            if (step.kind == Step::hop) mag->sound->Tutorial__Action();
            break;
        case Step::shake: {
            constexpr Vec2 ways[] = {{-1, 0}, {1, 0}, {0, -1}, {0, 1}};
            const int tick = static_cast<int>(timer / 0.05f);
            guide.pivot.at(tick > 0 && share < 1 ? ways[tick % 4] * 0.75f : Vec2{});
            break;
        }
        case Step::move_In:
        case Step::move_Out:
            guide.obj.at({outside_X() * (step.kind == Step::move_In ? 1 - share : share), guide.obj.at().y});
            break;
        case Step::rotate: guide.pivot.angle(360 * (1 - share)); break;
        default: break;
    }
}

bool Tutorial::Term__Over() const {
    const Step& step = step_of(state);
    switch (step.kind) {
        case Step::type: return letters_After(timer, step) >= caption().Letters();
        case Step::erase: return letters_After(timer, step) > caption().Letters();
        case Step::bounce:
        case Step::hop: return timer >= step.bounces * Tutorial_Caption::time_Spring;
        case Step::stay: return timer >= stay_of(state).time;
        case Step::saving: return false;
        default: return Share() >= 1;
    }
}

void Tutorial::_Update() {
    if (Main.state == _State.gameplay.tutorial_Skip_Confirm || Main.state == _State.gameplay.quit_Game__Confirm) return;
    pointer()._Update();
    caption()._Update();
    live<Tutorial_Controls>->_Update();
    Listen();
    timer += frame_time();
    Draw();
    if (Term__Over()) State__End();
}

void Tutorial::State__End() {
    if (step_of(state).kind == Step::stay) return Time_Out();
    if (state == id.end.face.ui_On) return _End();
    if (state == id.end.candy.shrink_3) Give_Candy();
    Enter(lessons::after(state));
}

// ---- the player's part

void Tutorial::Stay__End() {
    const Stay::Ending ending = stay_of(state).ending;
    if (ending == Stay::goes_On) {
        ++state;
        return;
    }
    if (ending == Stay::vanish) {
        caption().Clear();
        pointer().Stop();
    } else {
        caption().Spring();
        pointer().Hand__Out();
        if (ending != Stay::cheer_On) pointer().Border__Out();
    }
    Enter(lessons::after(state));
}

void Tutorial::Time_Out() {
    timer = 0;
    if (const auto help = stay_of(state).time_Out) help();
    else Stay__End();
}

// What the guide asks for next. Who is quick does it while the sentence is still being typed, or in the pause after the
// last one.
int Tutorial::Awaited() const {
    int next = std::max(state, ahead + 1);
    while (step_of(next).kind == Step::wait || step_of(next).kind == Step::type) ++next;
    return next;
}

void Tutorial::Did(int Id) {
    if (!live<Tutorial>) return;
    Tutorial& lesson = *live<Tutorial>;
    if (Id != lesson.state) {
        if (Id == lesson.Awaited()) lesson.ahead = Id;
        return;
    }
    const Stay::Ending ending = stay_of(Id).ending;
    if (ending == Stay::cheer || ending == Stay::cheer_On) mag->sound->Success();
    lesson.Stay__End();
}

// The keys count, whatever comes of them: he may swim, stand under a low ceiling, or have a bird to pick up.
void Tutorial::Listen() {
    constexpr float twice = 0.9f;  // in the open he would still be in the air
    const Input__Manager& keys = *mag->input;
    if (keys.direction.hor > 0) Did(id.control.move.stay_Right);
    if (keys.direction.hor < 0) Did(id.control.move.stay_Left);
    if (keys.action.start) Did(id.control.action.stay);
    since_Jump += frame_time();
    if (!keys.jump.start) return;
    Did(id.control.jump.stay);
    if (since_Jump < twice) Did(id.control.fly.stay);
    since_Jump = 0;
}

bool Tutorial::Try_Pass(int Id, int Place) {
    if (!mag->_tutorial) return true;
    const int now = mag->_tutorial->state;
    const bool passes = now == Id || (now > Id && stay_of(Id).stays_Free);
    if (!passes || Place > 0) return false;
    Did(Id);
    return true;
}

// The lesson goes on even if nothing was put on.
void Tutorial::Wardrobe__Closed() {
    if (!live<Tutorial> || !in(id.dressing, live<Tutorial>->state)) return;
    pointer().Stop();
    live<Tutorial>->Enter(id.dressing.back_Game.interval);
}

void Tutorial::Save__End() {
    if (!live<Tutorial> || !in(id.save, live<Tutorial>->state) || live<Tutorial>->state > id.save.saving) return;
    caption().Clear();
    pointer().Stop();
    live<Tutorial>->Enter(id.save.back_Game.interval_1);
}

// ---- questions, and the end

bool Tutorial::Term__Reached(int Id) { return !live<Tutorial> || live<Tutorial>->state >= Id; }
bool Tutorial::Term__Teaching() { return !Term__Reached(id.end.face.ui_On); }

void Tutorial::Message__On() {
    live<Overlay>.obj.active(false);
    sound_Stop(state);
}

void Tutorial::Message__Off() {
    live<Overlay>.obj.active(Term__Teaching());
    sound_Start(state);
}

void Tutorial::Input__Skip__Confirm() {
    constexpr auto& text = text_Row.tutorial.skip.confirm;
    Message__On();
    UI__Message::Confirm(_State.gameplay.tutorial_Skip_Confirm, wording(text.title), wording(text.content));
}

void Tutorial::Skip() {
    Enter(id.end.face.ui_On);
    Give_Candy();
    _End();
}

void Tutorial::_End() {
    live<Tutorial_Controls>->Settle();
    live<Overlay>.obj.destroy();
    mag->Tutorial__End();
    UI__Gameplay__Free_Candy::Interval__Start();
    UI__Gameplay__Explore::State__Ready();
}

template <void (Tutorial::*answer)()>
static void Answer() {
    UI__Message::Disable(_State.gameplay.active, false);
    ((*live<Tutorial>) .*answer)();
    mag->sound->Tap();
}

const Listed_Screen tutorial_Skip =
    question_screen(_State.gameplay.tutorial_Skip_Confirm, {.yes = Answer<&Tutorial::Skip>,
                                                            .no = Answer<&Tutorial::Message__Off>,
                                                            .outside = Answer<&Tutorial::Message__Off>});
