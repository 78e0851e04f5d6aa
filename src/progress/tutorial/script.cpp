// The tutorial from its first step to its last: a row for each id.
#include "progress/tutorial/script.h"

#include "core/global.h"
#include "progress/tutorial_ids.h"
#include "text/text_ids.h"
#include "ui/worlds/world_data.h"
#include "world/edit/record.h"

namespace lessons {
namespace {

using Manner = Tutorial_Caption::Manner;
using enum Tutorial_Caption::Manner;
constexpr auto& id = tutorial_Id;
constexpr auto& text = text_Row.tutorial;

constexpr float slow = 0.1f, fast = 0.075f;
constexpr Step moment{Step::wait, 0.5f}, brief{Step::wait, 1}, pause{Step::wait, 2}, linger{Step::wait, 2.5f};
constexpr Step erase{Step::erase, slow}, wipe{Step::erase, fast}, stay{Step::stay}, bounce{Step::bounce};
constexpr Step hops{.kind = Step::hop, .bounces = 2}, rotate{Step::rotate, 0.5f};
constexpr Step smile{Step::type, slow, text.face.standard, face};

constexpr Step ask(int Text, Manner manner = same) { return {Step::type, slow, Text, manner}; }
constexpr Step say(int Text, Manner manner = same) { return {Step::type, fast, Text, manner}; }
constexpr Step blank(float Time, Manner manner = same) { return {.kind = Step::clear, .time = Time, .manner = manner}; }

// Undo brings back what he has just erased. If he has built something last, it would take that.
int undo_Or_Praise() { return Tile__Record::Term__Erased() ? id.build.backward.text : id.build.end.face; }
// The candy is given only once.
int gift_Or_Farewell() { return Global.tutorial.is_Finished ? id.end.text.lets_Go : id.end.candy.face; }
// Only a slot that is taken asks again.
int question_Or_Saving() {
    using World = UI__Menu__World__Data;
    return World::Slot__Exist__Check(World::slot.id_Select) ? id.save.tap_Yes.interval : id.save.saving;
}

struct Script {
    std::array<Step, last_of(id) + 1> steps;
    int count = 0;

    constexpr void from(int First, std::initializer_list<Step> rows) {
        if (First != count) throw "the rows before this id are not as many as their ids";
        for (const Step& row : rows) steps[count++] = row;
    }
    constexpr void heading(const Tutorial_Ids::Title& ids, Step Before, int Text, Manner Then) {
        from(ids.shrink_1, {Before,
                            {.kind = Step::hop, .manner = title},
                            brief,
                            {Step::shake, 1.5f},
                            brief,
                            ask(Text),
                            linger,
                            erase,
                            blank(2, Then)});
    }
    constexpr void exercise(const Tutorial_Ids::Lesson& ids, int Text) {
        from(ids.text, {ask(Text), stay, brief, erase, brief});
    }
    constexpr void on_page(const Tutorial_Ids::Tap& ids, int Text) { from(ids.interval, {brief, ask(Text), stay}); }
    constexpr void praise(int First, int Praise, int Then, int Next) {
        from(First,
             {smile, pause, erase, say(Praise, plain), bounce, linger, wipe, ask(Then), pause, say(Next), pause});
    }
};

// clang-format off
constexpr Script script = [] {
    Script s;
    s.from(id.start, {{Step::wait, 4}});
    s.from(id.welcome.debut.move_In, {{Step::move_In, 3, text.face.standard}, pause, rotate, moment, hops, brief,
                                      {Step::wave, 2, text.face.hand}, erase, brief});
    constexpr auto& hello = text.welcome;
    s.from(id.welcome.text.a.welcome, {ask(hello.a._1, loud), bounce, linger, say(hello.a._2, plain), pause,
                                       say(hello.a._3), pause, say(hello.a._4), linger, wipe, smile, linger});
    s.from(id.welcome.text.b.shrink, {wipe, say(hello.b._1, loud), pause, say(hello.b._2, plain), linger});

    s.heading(id.control.title, wipe, text.control.title, loud);
    s.from(id.control.move.text, {ask(text.control.move), stay, brief, stay, brief, erase, brief});
    s.exercise(id.control.jump, text.control.jump);
    s.exercise(id.control.fly, text.control.fly);
    s.exercise(id.control.action, text.control.action);
    s.praise(id.control.end.face, text.praise, text.then, text.control.end);

    s.heading(id.build.title, wipe, text.build.title, plain);
    s.from(id.build.menu.text, {ask(text.build.menu), stay});
    s.on_page(id.build.select, text.build.select);
    s.from(id.build._build.interval_1, {brief, ask(text.build.build), stay, brief, erase, brief});
    s.from(id.build.remove.text, {ask(text.build.remove), stay, brief, stay, brief, erase, brief});
    s.steps[id.build.remove.interval_3].next = undo_Or_Praise;
    s.exercise(id.build.backward, text.build.backward);
    s.praise(id.build.end.face, text.praise, text.then, text.build.end);

    s.heading(id.dressing.title, wipe, text.image.title, plain);
    s.from(id.dressing.menu.text, {ask(text.image.menu), stay});
    s.from(id.dressing.select.interval_1, {brief, ask(text.image.select), stay, linger, erase, brief});
    s.from(id.dressing.back_Game.text, {ask(text.back_To_Game), stay, blank(2, loud)});
    s.praise(id.dressing.end.face, text.image.praise, text.image.final, text.image.end);

    s.heading(id.save.title, wipe, text.save.title, plain);
    s.from(id.save.menu.text, {ask(text.save.menu), stay});
    s.on_page(id.save.tap_World, text.save.world);
    s.on_page(id.save.tap_Save, text.save.save);
    s.on_page(id.save.select_Slot, text.save.slot);
    s.on_page(id.save.tap_Ok, text.save.ok);
    s.steps[id.save.tap_Ok.stay].next = question_Or_Saving;
    s.on_page(id.save.tap_Yes, text.save.yes);
    s.from(id.save.saving, {{Step::saving}, pause, ask(text.back_To_Game), stay, stay, stay, pause});
    constexpr auto& learnt = text.save.end;
    s.from(id.save.end.face, {smile, pause, erase, say(text.praise, plain), bounce, pause, say(learnt._1), linger, wipe,
                              say(learnt._2), pause, say(learnt._3), pause, wipe, brief, ask(learnt._4, last_Title),
                              linger});

    constexpr auto& end = text.end;
    s.from(id.end.candy.shrink_1, {erase, blank(2, plain), smile, pause, erase, say(end.candy._1, plain), pause,
                                   say(end.candy._2), pause, wipe});
    s.steps[id.end.candy.interval_1].next = gift_Or_Farewell;
    s.from(id.end.text.interval_1, {blank(6, plain), say(end.text._1), pause, say(end.text._2), pause, say(end.text._3),
                                    bounce, linger});
    s.from(id.end.face.shrink, {erase, smile, moment, rotate, moment, hops, brief,
                                {Step::move_Out, 1.5f, text.face.hand}, {Step::ui_On, Pointing_Hand::time_Fade}});
    return s;
}();
// clang-format on
static_assert(script.count == script.steps.size());

}  // namespace

const Step& step_of(int Id) { return script.steps[Id]; }

int after(int Id) {
    const auto next = step_of(Id).next;
    return next ? next() : Id + 1;
}

}  // namespace lessons
