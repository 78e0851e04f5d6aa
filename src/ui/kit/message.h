#pragma once
#include <string_view>

#include "core/base_constants.h"
#include "core/screen.h"

// One dialog for all questions and notes of the main scene. Each call that opens it sets the state S, whose screen says
// what the buttons do. A handler ends with Disable, or asks the next thing.
struct UI__Message {
    static constexpr int setting = Constants::setting;

    static void Confirm(int S, std::string_view Title, std::string_view Content,
                        int Content_Type = setting);  // No, Yes
    static void Candy_Not_Enough(int S, std::string_view Title, std::string_view Content);
    static void OK(int S, std::string_view Title, std::string_view Content,
                   std::string_view Button_ = {});                                          // one button
    static void Info(int S, std::string_view Title, std::string_view Content, bool Close);  // none; perhaps a cross
    static void Info_Content(int S, std::string_view Content, bool Close);
    static void Progress(std::string_view Text, bool Close, int T = setting);  // the counter of a long task
    static void Check_Box__Toggle(int I, bool& Check);

    static void Disable(int S, bool Menu);  // back to a menu page or to the game, in state S
    static void Back();                     // to the page, or the game, over which a question was asked
    static void _Start(int T);
    static void Enter__Check(bool (*Touch)(Obj button));  // once in each frame: the Enter key says yes
};

// The screen of a question. Only its No may give up what it is about: the cross and the back key lead back to that. Of
// a message with one button: they say the same as it.
struct Answers {
    void (*yes)() = nullptr;
    void (*no)() = nullptr;  // none: it leads back, too
    void (*back)() = UI__Message::Back;
    Touch_Beside outside;
    void (*check_Box)() = nullptr;  // whichever is shown
};
Screen question_screen(int S, const Answers&);
Screen message_screen(int S, void (*ok)(), Touch_Beside outside);
