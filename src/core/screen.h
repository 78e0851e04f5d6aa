#pragma once
#include <functional>
#include <ranges>
#include <vector>

#include "engine/object.h"

// When in a frame a screen gets its update. What one pass opens, a later one updates in the same frame.
enum class Pass { gameplay, a, b, c, d, network };

// The page of this kind that stands now; pages exist once. Made with page<Page>(parent).
template <class Page>
inline Ref<Page> live;

template <class Page>
Page& page(Obj parent, Place place = {}) {
    Page& made = make<Page>(parent, place);
    live<Page> = made;
    return made;
}

// A touch on one of a page's objects and what it does: {&Page::close, &Page::Close}, {&Page::slots, &Page::Choose}.
// The objects are a field of the live page or a static one: an object, anything with an `obj`, or several of either,
// and then the handler is told the index. It need not take the page. A gate is asked once, after the object was found.
// What a second touch would take back is a Once{&Page::lamp, &Page::Switch}.
class Tap {
public:
    using Gate = bool (*)();

    template <class Page, class Objects, class Handler>
    Tap(Objects Page::*objects, Handler handler, Gate gate = nullptr)
        : find([=](Obj touched) { return live<Page> ? index_of((*live<Page>) .*objects, touched) : none; }),
          act([=](int index) { return call<Objects>(handler, index, *live<Page>); }), gate(gate) {}
    template <class Objects, class Handler>
    Tap(const Objects* objects, Handler handler, Gate gate = nullptr)
        : find([=](Obj touched) { return index_of(*objects, touched); }),
          act([=](int index) { return call<Objects>(handler, index); }), gate(gate) {}

    bool names(Obj touched) const { return find(touched) != none; }
    bool operator()(Obj touched) const {
        const int index = find(touched);
        if (index == none || (gate && !gate()) || !act(index)) return false;
        switched += once;
        return true;
    }
    inline static int switched = 0;  // so often (input/second_click.h)

protected:
    bool once = false;

private:
    static constexpr int none = -1;

    template <class Objects>
    static int index_of(const Objects& objects, Obj touched) {
        if constexpr (std::ranges::range<Objects>) {
            for (int index = 0; const auto& one : objects) {
                if (index_of(one, touched) != none) return index;
                ++index;
            }
            return none;
        } else if constexpr (std::is_same_v<Objects, Obj>) return objects == touched ? 0 : none;
        else return index_of(objects.obj, touched);
    }

    template <class Objects, class Handler, class... Page>
    static bool call(const Handler& handler, int index, Page&... page) {
        if constexpr (std::ranges::range<Objects>) {
            if constexpr (std::is_invocable_v<Handler, int>) return done(handler, index);
            else return done(handler, page..., index);
        } else if constexpr (std::is_invocable_v<Handler>) return done(handler);
        else return done(handler, page...);
    }

    // A handler may say that the touch was not for it after all.
    template <class Handler, class... Told>
    static bool done(const Handler& handler, Told&... told) {
        if constexpr (std::is_same_v<std::invoke_result_t<Handler, Told&...>, bool>)
            return std::invoke(handler, told...);
        else {
            std::invoke(handler, told...);
            return true;
        }
    }

    std::function<int(Obj)> find;
    std::function<bool(int)> act;
    Gate gate;
};

// A switch, or a choice that is given up in the same way: a double click there counts once.
struct Once : Tap {
    template <class... Row>
    Once(Row... row) : Tap(row...) {
        once = true;
    }
};

bool First_Tap(const std::vector<Tap>& rows, Obj touched);  // the first row that takes the touch; false: none

// What a touch on none of a screen's objects does: `closes` the menu (ui/kit/menu.h), `stays`, or something of its own.
// It has no default, so each record says it.
class Touch_Beside {
public:
    template <class Act>
    Touch_Beside(Act act) : act(act) {}
    explicit operator bool() const { return act; }
    void operator()() const {
        if (act) act();
    }

private:
    void (*act)();
};
inline constexpr std::nullptr_t stays = nullptr;

// What a screen is while `Main.state` has its state: one record, in the screen's own file. Which finger a handler is
// called for, and where it is, says `mag->input->Tap__Finger()`.
struct Screen {
    int state;
    Pass pass = Pass::a;
    void (*update)() = nullptr;
    std::vector<Tap> taps;
    Touch_Beside outside;
    void (*back)() = nullptr;  // the back key

    // Fingers that stay down.
    std::vector<Tap> holds;      // in each frame in which one lies on these objects
    void (*held)() = nullptr;    // in each frame, wherever it lies, but for the pad
    void (*lifted)() = nullptr;  // not if the window was lost meanwhile: then it is just held no more
    void (*before_Touches)() = nullptr, (*after_Touches)() = nullptr;  // once in each frame
};

// One that holds whenever its state is live: to define it is enough.
struct Listed_Screen : Screen {
    Listed_Screen(Screen);
};
void screen_lend(int state, const Screen&, Obj page);  // another, for as long as its page stands

const Screen* screen_of(int state);  // none, if the state has no screen
void screens_update(Pass);           // the live one, if it belongs to this pass
bool screen_touch(Obj button);       // as a finger would, past the same gate
