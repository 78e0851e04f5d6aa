#pragma once
#include <string>
#include <string_view>

#include "core/base_constants.h"
#include "engine/label.h"

// Texts in the player's language, and a layout that reads in its direction.
//
// One label serves all languages: English is written in the game's own font, all others in the system's.
// T says which: setting (what the language asks for), bitmap or dynamic.
//
//     Language_Set(title, wording(text_Row.menu.title), setting, true);
//     Label_Language_Pivot(title, -1, 60);              // 60 left of its parent; in Arabic 60 right of it
struct Language_Layout {
    static void Language_Set(Label label, std::string_view Text, int T = Constants::setting, bool Title = false);
    static void Language_Text(Label label, std::string_view Text, int T = Constants::setting, bool Fix = true);
    static void Language_Active(Label label, int T);
    static void Language_Font_(Label label, int I);              // letters as language I writes them
    static void Language_Style(Label label, int T, bool Title);  // a title is bold
    static int Language_Type(int T);                             // bitmap or dynamic

    // Marks words that run from right to left; they are put in order when drawn. A text with marks is left as it is, so
    // that what was put together from marked pieces keeps its order. Take the marks out of what is stored, counted or
    // cut.
    static std::string String_Language_Fix(std::string_view Str);
    static std::string String_Language_Bare(std::string Str);

    static bool Term_Language_Align_Right();
    static void Layout__Direction__Reset();  // after each change of language
    // Pivot_Dir -1 is the side on which reading starts, 1 the other.
    static void Label_Language_Alignment(Label label, int Pivot_Dir);
    static void Label_Language_Pivot(Label label, int Pivot_Dir);
    static void Label_Language_Pivot(Obj obj, Label label, int Pivot_Dir, float X);
    static void Label_Language_Pivot(Label label, int Pivot_Dir, float X) {
        Label_Language_Pivot(label.obj, label, Pivot_Dir, X);
    }
    static void Labels_Language_Pivot(const auto& as, int Pivot_Dir, float X) {
        for (Label A : as) Label_Language_Pivot(A, Pivot_Dir, X);
    }
    // The buttons to the previous and next page, and their arrows.
    static void Layout_Page_Button(const Obj (&Page_Roots)[2], const Obj (&Page_Objs)[2], float Pos_X);
    static std::string Layout__Page__Text(int Page, int Max);  // "3 / 10"

    // What the player's language is, or language I.
    static bool Term_Language_Chinese(int I = current());
    static bool Term_Language_Chinese_Traditional(int I = current());
    static bool Term_Language_Japanese(int I = current());
    static bool Term_Language_Korean(int I = current());
    static bool Term_Language_Spanish(int I = current());
    // Who hears Chinese. Japanese and Korean have voices of their own, too; all others hear English.
    static bool Term_Voice_Chinese(int I = current());
    static int current();
};
