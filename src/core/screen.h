#pragma once
#include <functional>
#include <span>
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
// With several objects the handler is told the index. A gate is asked once, after the object was found.
class Tap {
public:
    template <class Page, class Objects, class Handler>
    Tap(Objects Page::*objects, Handler handler, bool (*gate)() = nullptr)
        : take([=](Obj touched) {
              if (!live<Page>) return false;
              Page& page = *live<Page>;
              if constexpr (std::is_same_v<Objects, Obj>) {
                  if (page.*objects != touched || (gate && !gate())) return false;
                  return done([&] { return std::invoke(handler, page); });
              } else {
                  int index = 0;
                  for (const Obj& one : page.*objects) {
                      if (one == touched) {
                          if (gate && !gate()) return false;
                          return done([&] { return std::invoke(handler, page, index); });
                      }
                      ++index;
                  }
                  return false;
              }
          }),
          has([=](Obj touched) {
              if (!live<Page>) return false;
              const Objects& own = (*live<Page>) .*objects;
              if constexpr (std::is_same_v<Objects, Obj>) return own == touched;
              else return std::find(std::begin(own), std::end(own), touched) != std::end(own);
          }) {}
    bool operator()(Obj touched) const { return take(touched); }
    bool names(Obj touched) const { return has(touched); }  // only asks

private:
    // A handler may say that the touch was not for it after all.
    template <class Call>
    static bool done(Call call) {
        if constexpr (std::is_same_v<decltype(call()), bool>) return call();
        else {
            call();
            return true;
        }
    }
    std::function<bool(Obj)> take, has;
};

// What a screen is while `Main.state` has its state: one record, in the screen's own file.
struct Screen {
    int state;
    Pass pass = Pass::a;
    void (*update)() = nullptr;
    std::vector<Tap> taps;
    void (*outside)() = nullptr;  // a touch on nothing of it
    void (*back)() = nullptr;     // the back key
};

const Screen* screen_of(int state);  // none, if the state has no screen yet
void screens_update(Pass);           // the live one, if it belongs to this pass

extern const std::span<const Screen* const> screens;  // the visible list, in screens.cpp
