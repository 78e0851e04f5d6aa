#pragma once
#include <string>

#include "core/screen.h"

// A tool or a table game: a page that takes the place of the controls, over a veil, with a cross in the corner. It
// derives from this, and is gone however its state ends. Its depths lie between 1 and 179.
struct Full_Screen {
    Obj obj, close;
    int state = 0;

    virtual ~Full_Screen() = default;
    virtual void _Update() {}
    virtual void Closing() {}                          // stops what would sound on
    virtual std::string Report() const { return ""; }  // for scripts: `print toy`

    template <class Page>
    static Page& Open(int S) {
        Page& made = page<Page>(Enter(S));
        made.Frame(S);
        return made;
    }
    static void Close();
    static void Check();  // in each frame: has something else taken over?

    static constexpr int button_Depth = 180;
    static Vec2 Corner(int Place);  // of the buttons at the top; the cross has place 0

private:
    static Obj Enter(int S);
    void Frame(int S);
};

// Adds the page's update, the cross and the back key.
Screen full_screen(Screen);
