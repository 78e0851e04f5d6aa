#include "core/global.h"
#include "core/screen_fit.h"
#include "scenes/title/parts.h"
#include "ui/kit/side.h"

void Title__Common::_Update() {
    Camera__Update();
    Fade__Update();
    Button__Update();
}

// ---- the view of the sky; the UI's stands still

void Title__Common::Camera__Set(float Time, float Size) {
    zoom = {true, 0, Time, Curve::line(Time, camera(Layer::world).size, Size)};
}

void Title__Common::Camera__Update() {
    if (!zoom.active) return;
    zoom.active = !Term_Timer(zoom.timer, zoom.time, false);
    camera(Layer::world).size = zoom.size.at(zoom.timer);
}

void Title__Common::Fade__Update() {
    if (!fade.active) return;
    fade.active = !Term_Timer(fade.timer, 1, false);
    fade__Sprite.alpha(std::max(1 - fade.timer, 0.f));
    if (fade.active) return;
    fade__Sprite.obj.active(false);
    live<Title__Main>->Logo__Show();
}

// ---- the buttons

// Who plays for the first time has nothing to repair.
bool Title__Common::Term__Button__Layout__First__Startup() { return !Global.tutorial.is_Finished; }

void Title__Common::Button__Layout() {
    const float edge = _Screen::Width_Get() / 2.f - 12;
    PosSetX(anchor__Right, sided(edge));
    PosSetX(anchor__Left, sided(-edge));
    const float interval = 17 + 4 * (1 - _Screen._height.ratio);
    const bool first = Term__Button__Layout__First__Startup();
    for (std::size_t i = first, place = 0; i < button__Roots.size(); ++i, ++place) {
        const Obj root = button__Roots[i];
        PosSetY(root, -interval * place);
        // The name belongs to the button, and the first one reaches up to the edge.
        const float words = std::min(button__Labels[i].extent().x, button__Labels[i].type().width),
                    more = place ? 0 : 6;
        collider(root, {words + 34, interval + more}, {sided(5 - words / 2), more / 2});
        Label_Language_Pivot(button__Labels[i], 1, -11);
    }
    ScaleSetX(button__Sprites[0].obj, sided(1));
    collider(hide__Root, {30, interval + 14}, {0, 0});
    Button__Enable(true);
}

void Title__Common::Button__Text__Refresh() {
    for (std::size_t i = 0; i < button__Labels.size(); ++i) {
        Language_Set(button__Labels[i], _text[i], setting, true);
    }
}

void Title__Common::Button__Enable(bool Enable) {
    const bool first = Term__Button__Layout__First__Startup();
    Actives(button__Roots, Enable);
    hide__Root.active(Enable && !first);
    if (first) button__Roots[0].active(false);
}

void Title__Common::Button__End() {
    _button.active = false;
    Button__Animation(0);
}

void Title__Common::Button__Animation(float Aph) {
    _button.animated = true;
    _button.timer = 0;
    _button.alpha = Curve::line(0.25f, hide__Sprite.alpha(), Aph);
}

void Title__Common::Button__Update() {
    if (!_button.animated) return;
    _button.animated = !Term_Timer(_button.timer, 0.25f, false);
    Button__Alpha(_button.alpha.at(_button.timer));
}

void Title__Common::Button__Alpha(float Aph) {
    Sprites_Alpha(button__Sprites, Aph);
    Labels_Alpha(button__Labels, Aph);
    hide__Sprite.alpha(Aph);
}

void Title__Common::Hide() {
    _hide.active = !_hide.active;
    Second_Click::Switched();
    Button__Enable(!_hide.active);
    live<Title__Main>->text__Root.active(!_hide.active);
    Title__Sound::Tap();
}
