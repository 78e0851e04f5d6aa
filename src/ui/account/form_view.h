/*
 * Holds the parts of a form page: a field for each row of the plan, and the notes below them.
 */
#pragma once
#include "engine/label.h"
#include "ui/account/form.h"
#include "ui/kit/field_mark.h"

// How an `Account_Form` looks (form.layout.cpp).
struct Form_View {
    struct Field {
        enum Focus { none, caret, selected };
        Obj obj;

        void Build(Obj Page, float Y, int Title);
        void Show(const Account_Form::Row&, Focus, Field_Mark::Kind);
        // Works apart from the switch in `Show`, so a row without the caret stays without it while
        // blinking.
        void Blink(bool On) const { line.enabled(On); }

    private:
        Sprite rim, line, selection;
        Label words;
        Field_Mark mark;
    };

    Obj obj, forgot;
    std::vector<Field> fields;

    void Build(const Account_Form::Plan&);
    void Say(int Error, int Hint) const;  // rows of the texts, or -1

private:
    Label notes[2];
};
