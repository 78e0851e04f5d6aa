#pragma once
#include "engine/label.h"

// The bar at the bottom of a chat: the field for the next message, and the button that sends it. At the side on which
// reading starts there is room for one more button.
struct Chat_Bar {
    static constexpr int height = 16, character_Limit = 200;

    Obj obj, field;
    Sprite send;
    std::string text;

    static Chat_Bar& Build(Obj Parent, std::string& Unsent);  // the text outlives the page there
    void Type(int S, void (*Meanwhile)() = nullptr);          // and sends it. S: the page's state for typing
    void Text__Set(std::string Text);
    static void Enter__Check();  // the key touches the field, or sends what stands in place of the text

    // A sign and some words in place of the text, until that is set again.
    void Show(std::string_view Icon, Color, std::string_view Words, bool Sendable);

private:
    std::string* unsent;
    Sprite icon;
    Label words;
    Obj pen, enter;  // the second is what the key touches

    void Send__Refresh(bool On);
};

// The ground of a bar: this edge of it lies at Y, the other beyond the screen.
void chat_strip(Obj Parent, float Y, Pivot Edge);
