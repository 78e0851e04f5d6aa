#include "core/global.h"
#include "scenes/title/parts.h"
#include "text/language.h"
#include "ui/loading/loading.h"

void Title__Main::_Update() {
    if (state == ready && Term_Timer(timer, 0.5f, true)) {
        state = startup;
        Title__Input::active = true;
        live<Title__Common>->Camera__Set(1.2f, 1);
        live<Title__Common>->Fade__Start();
    }
    Logo__Update();
    Text__Update();
    Cloud__Update();
    Star__Update();
    Background__Update();
}

void Title__Main::State__Start() {
    state = start;
    live<Title__Common>->Camera__Set(1, 0.1f);
    live<Title__Common>->Button__End();
    _logo.step = Logo::end;
    _logo.timer = 0;
    _logo.position_Y = Curve::line(0.5f, logo__Root.at().y, 8);
    ScaleSet(logo__Pivot, 1);
    _text.step = Text::end;
    Title__Sound::Tap();
    Title__Sound::Fade(0, true);
}

// ---- the logo

void Title__Main::Logo__Refresh() {
    constexpr const Language_Ids& id = language_Id;
    static constexpr struct {
        int language;
        const char* name;
    } names[] = {{id.arabic, "Arabic"},
                 {id.urdu, "Arabic"},
                 {id.bengali, "Bengali"},
                 {id.burmese, "Burmese"},
                 {id.chinese_Simplified, "Chinese"},
                 {id.chinese_Traditional, "Chinese"},
                 {id.greek, "Greek"},
                 {id.hebrew, "Hebrew"},
                 {id.hindi, "Hindi"},
                 {id.japanese__Kanji, "Japanese"},
                 {id.japanese__Hiragana, "Japanese"},
                 {id.korean, "Korean"},
                 {id.norwegian, "Norwegian"},
                 {id.bulgarian, "Russian"},
                 {id.kazakh, "Russian"},
                 {id.mongolian, "Russian"},
                 {id.russian, "Russian"},
                 {id.ukranian, "Russian"},
                 {id.thai, "Thai"},
                 {id.uyghur, "Uyghur"}};
    const auto own = std::ranges::find(names, Global.setting.language, [](const auto& one) { return one.language; });
    logo__Sprite.name(std::string("Game_Logo__") + (own == std::end(names) ? "English" : own->name));
}

void Title__Main::Logo__Update() {
    static constexpr float time_Start = 0.25f, time_End = 0.5f;
    static const Curve alpha{{0, 1}, {time_End / 2, 1}, {time_End, 0}};
    if (!_logo.active) return;
    switch (_logo.step) {
        case Logo::ready:
            if (!Term_Timer(_logo.timer, 0.1f, true)) return;
            _logo.step = Logo::start;
            ScaleSet(logo__Pivot, 0);
            logo__Pivot.active(true);
            live<Title__Common>->Button__Start();
            return Title__Sound::_Start();
        case Logo::start: {
            const bool done = Term_Timer(_logo.timer, time_Start, false);
            ScaleSet(logo__Pivot, done ? 1 : _logo.timer / time_Start);
            if (!done) return;
            _logo.step = Logo::stay;
            state = stay;
            Text__Start();
            live<Title__Common>->_button.active = true;
            return;
        }
        case Logo::end: {
            const bool done = Term_Timer(_logo.timer, time_End, false);
            PosSetY(logo__Root, _logo.position_Y.at(_logo.timer));
            ScaleSet(logo__Pivot, 1 + 2 * std::min(_logo.timer / time_End, 1.f));
            logo__Sprite.alpha(alpha.at(_logo.timer));
            if (!done) return;
            _logo.step = Logo::gone;
            logo__Pivot.active(false);
            return UI__Loading::In(UI__Loading::traverse);  // the boards close; then the world's scene comes
        }
        default: return;
    }
}

// ---- the text below it, which comes and goes

void Title__Main::Text__Refresh() {
    const int language = Global.setting.language;
    std::string name = Term_Language_Japanese(language) ? "Japanese" : _Language::Type::data_Names[language];
    String_Replace(name, "__", "_");
    text__Sprite.name("Title_Text_" + name);
}

void Title__Main::Text__Start() {
    _text.active = true;
    text__Root.active(true);
}

void Title__Main::Text__Update() {
    if (!_text.active) return;
    float& alpha = _text.alpha;
    switch (_text.step) {
        case Text::start:
            if ((alpha += time_Delta) >= 1) {
                _text.step = Text::stay;
                _text.timer = 0;
            }
            break;
        case Text::stay:
            if (Term_Timer(_text.timer, 2, true)) _text.step = Text::disappear;
            break;
        case Text::disappear:
            if ((alpha -= time_Delta) <= 0) _text.step = Text::start;
            break;
        case Text::end:
            if ((alpha -= 2 * time_Delta) <= 0) _text.step = Text::gone;
            break;
        default: break;
    }
    alpha = std::clamp(alpha, 0.f, 1.f);
    text__Sprite.alpha(alpha);
}
