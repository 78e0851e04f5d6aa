/*
 * Holds the editor's buttons, labels and keyboard, grouped in arrays so that a touch can be told
 * by its index. Build must come first: it makes the objects and sets the strip's height. Refresh
 * then shows a draft, and Held__Refresh the keys and octaves that are down.
 */
#pragma once
#include <array>

#include "core/my_behaviour.h"
#include "ui/instruments/piano_keys.h"
#include "ui/melodies/editor/draft.h"

// What is seen of the editor. It changes nothing.
struct UI__Menu__Melody__Compose__Editor__Object : MyBehaviour {
    struct Button {
        Obj obj;
        Sprite plate, sign;
        Label words;
        void Enable(bool) const;
    };
    // The order counts: comparing with faster tells tempo from time, and edit_Steps as well as the
    // builder of the four time buttons follow it.
    enum Edit { backward, forward, slower, faster, large_Up, large_Down, small_Up, small_Down, edit_Number };
    enum Tool { cut, copy, paste, tool_Number };
    static constexpr int edit_Steps[edit_Number] = {0, 0, -1, 1, 25, -25, 1, -1};
    // In pieces: a single step either way, then a leap either way.
    static constexpr int move_Steps[] = {-1, 1, -20, 20};

    Button title, save, test, close, zoom;
    std::array<Button, edit_Number> edits;
    std::array<Button, tool_Number> tools;
    std::array<Button, std::size(move_Steps)> moves;
    std::array<Button, 2> tones;  // lower, upper
    std::array<Obj, Note::keys> keys;

    void Build(bool Own);
    void Refresh(const Melody_Draft&, int Zoom);
    void Held__Refresh(unsigned Keys, unsigned Tones) const;  // a bit for each that is down

private:
    static constexpr int depth = 20;  // it covers the menu's frame
    bool own = true;
    Label bpm, length, key_Count, message, time;
    Piano_Keys piano;
    std::array<Obj, Note::keys> key_Names;
    Obj middle, track;
    int track_Height = 0;

    void Top__Build(Obj);
    void Middle__Build(int Height);
    void Sides__Build(int Height);
    void Bottom__Build(Obj, int Height);
    void Track__Refresh(const Melody_Draft&, int Zoom);  // track.cpp
};

std::string_view note_name(int Key);                      // "C#"
std::string hundredths_text(int Value, char Mark = '.');  // "1.50"
