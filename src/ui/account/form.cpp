/*
 * Runs the account pages' entry forms: rows for an address or passwords, checked while they are
 * typed, over a button that depends on all of them being good. Open puts a Plan into a live Form;
 * then _Update has Read copy the keyboard's text into the plan's rows, and Refresh redraws marks
 * and message. Judge is called when a row is left, and Input__Next passes the first row's text to
 * plan.next once no row is bad. Password__Ask puts a password check in front of that step.
 */
#include "ui/account/form.h"

#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "engine/typing_field.h"
#include "net/account/user.h"
#include "net/cloudnest.h"
#include "ui/account/form_view.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/wording.h"

namespace {

using Row = Account_Form::Row;
constexpr auto& common = text_Row.network.account.common;
constexpr int fine = Account_Form::fine;
// There is room to type too much, so that it is refused and not cut.
constexpr int typing_Limit = 2 * User::email_Limit;

bool Term__Length(const Row& row) {
    const int length = length16(row.text);
    if (row.kind == Row::email) return 0 < length && length <= User::email_Limit;
    return _Cloudnest::password_Length.min <= length && length <= _Cloudnest::password_Length.max;
}

// The address on a page that was left, until the next one opens. Passwords are never kept.
struct {
    int state = -1;
    std::string text;
} address;

// One row always has the keyboard, unless a dialog lies over the page. A row is found fault with only when it is left.
struct Form : Form_View {
    Account_Form::Plan plan;
    bool signed_In = Global.account.logined;
    int focus = 0;
    bool holds_Keyboard = false, selected = false;
    int emptied = fine;   // why a row lost its text
    // There are two places, so a plan can have at most two rows.
    bool judged[2] = {};  // it was left since it last changed
    float timer = 0;

    ~Form() {
        // Another form may be live already and hold the keyboard, and ending the typing here would
        // take it away again.
        if (holds_Keyboard && !live<Form>) type_end();
    }

    int Objection(int I) const;
    bool Term__Good(int I) const;
    int First_Bad() const;  // or -1
    void Refresh();

    void Type(const std::string& Text) const;
    void Focus(int I);
    void Read();
    void Judge();
    void Let_Go();

    void Input__Field(int I);
    void Input__Enter();
    void Input__Next();
    void Leave(std::function<void()> To);
    void _Update();
};

int Form::Objection(int I) const {
    const Row& row = plan.rows[I];
    if (row.text.empty()) return fine;
    if (row.kind == Row::email && !Term__Email__Format(row.text)) return common.email_Format_Incorrect;
    return row.objection ? row.objection(row.text) : fine;
}

bool Form::Term__Good(int I) const {
    const Row& row = plan.rows[I];
    // A repeat is compared with the row above, so it can't be the first row, and it is good only
    // if that password is good too.
    if (row.kind == Row::repeat) return row.text == plan.rows[I - 1].text && Term__Good(I - 1);
    return Term__Length(row) && Objection(I) == fine;
}

int Form::First_Bad() const {
    for (int i = 0; i < std::ssize(plan.rows); ++i)
        if (!Term__Good(i)) return i;
    return -1;
}

void Form::Refresh() {
    live<UI__Menu__Common__Object>->Bottom__Button(First_Bad() < 0);
    if (fields.empty()) return;
    // The reason why a row was emptied comes first; without one, the first judged row with an
    // objection speaks.
    int error = emptied;
    for (int i = 0; i < std::ssize(fields); ++i) {
        const Row& row = plan.rows[i];
        const bool filled = !row.text.empty() && !plan.rows[0].text.empty();
        // A repeat is known to be wrong as soon as it is long enough.
        const bool due = judged[i] || (row.kind == Row::repeat && row.text.size() >= plan.rows[0].text.size());
        // Against a first password of 8 plain letters, a wrong repeat is marked at its eighth
        // letter, while one of 5 stays unmarked until it is left.
        auto mark = filled && due ? Field_Mark::wrong : Field_Mark::none;
        if (Term__Good(i)) mark = row.kind == Row::password ? Field_Mark::none : Field_Mark::right;
        if (judged[i] && error == fine) error = Objection(i);
        const auto shown = selected ? Field::selected : Field::caret;
        fields[i].Show(row, holds_Keyboard && i == focus ? shown : Field::none, mark);
    }
    Say(error, error == plan.hint ? -1 : plan.hint);
    timer = 0;
}

void Form::Type(const std::string& Text) const {
    type_start_in_form(Text, typing_Limit, /*secret=*/plan.rows[focus].kind != Row::email);
}

// Nobody can mend a password that he can't see, so typing replaces it.
void Form::Focus(int I) {
    focus = I;
    holds_Keyboard = true;
    type_place(fields[I].obj);
    Type(plan.rows[I].text);
    if (plan.rows[I].kind != Row::email) type_select();
    selected = type_selected();
    Main.State__Set(plan.state.keyboard);
    Refresh();
}

void Form::Read() {
    if (!holds_Keyboard) return;
    const Typing now = typing();
    const std::string text = Strings::String_Special_Character_Remove(now.text, /*is_Spacebar=*/true);
    const bool changed = text != plan.rows[focus].text, turned = selected != type_selected();
    selected = type_selected();
    if (changed) {
        plan.rows[focus].text = text;
        judged[focus] = false;
        emptied = fine;
    }
    if (changed || turned) Refresh();
    if (now.state != Typing::typing) return;
    if (type_tabbed()) {
        Judge();
        // A row that Judge has emptied keeps the focus, so that it can be filled again; otherwise
        // Tab goes on, and from the last row to the first.
        Focus(emptied == fine ? (focus + 1) % fields.size() : focus);
    } else if (text != now.text) {
        // Characters removed above must leave the keyboard's own text too, or they would come back
        // with the next reading.
        Type(text);
    }
}

void Form::Judge() {
    Row& row = plan.rows[focus];
    judged[focus] = true;
    // Text of a wrong length is wiped, and emptied keeps the reason until a row changes. An empty
    // or fitting row stays as it is.
    if (row.text.empty() || Term__Length(row)) return;
    row.text.clear();
    emptied = row.kind == Row::email ? common.email_Limit : common.characters_Limit;
}

void Form::Let_Go() {
    if (std::exchange(holds_Keyboard, false)) type_end();
    Main.State__Set(plan.state.entry);
}

void Form::Input__Field(int I) {
    if (!ability().typing) return;
    // The last letters must reach the old row before it is judged and the focus moves.
    Read();
    if (I != focus) Judge();
    Focus(I);
    mag->sound->Tap();
}

void Form::Input__Enter() {
    const int below = focus + 1;
    // Enter steps down when this row is good and the one below is not. Otherwise Input__Next
    // decides, and it may go back to an earlier bad row.
    if (below == std::ssize(fields) || !Term__Good(focus) || Term__Good(below)) return Input__Next();
    Judge();
    Focus(below);
}

void Form::Input__Next() {
    Read();
    if (!fields.empty()) Judge();
    if (const int bad = First_Bad(); bad >= 0) return Focus(bad);
    // The keyboard is released before next opens a dialog or another page. The form may be gone
    // after that call, so nothing of it is used there.
    Let_Go();
    Refresh();
    plan.next(plan.rows.empty() ? "" : plan.rows[0].text);
}

// The function is taken by value because it comes from plan, which may end with the page while the
// function still runs.
void Form::Leave(std::function<void()> To) {
    if (!plan.rows.empty() && plan.rows[0].kind == Row::email) address = {plan.state.entry, plan.rows[0].text};
    Let_Go();
    To();
}

void Form::_Update() {
    if (signed_In != Global.account.logined) return Leave(Network__Account__Main::Give_Way);
    if (fields.empty() || !ability().typing) return;
    // Here the row takes the keyboard back after Let_Go, for instance when a dialog over the page
    // has closed.
    if (!holds_Keyboard || typing().state == Typing::off) return Focus(focus);
    // Whoever presses Tab after an e-mail types his password next, which must not show in this row.
    const bool onward = type_tabbed() && plan.button == text_Row.menu.common.bottom_Button.next;
    Read();
    if (onward && plan.rows[0].kind == Row::email) return Input__Next();
    if (typing().state == Typing::done) return Input__Enter();
    if (typing().state == Typing::cancelled) return Leave(plan.back);
    Timers::Term_Timer(timer, 1, /*Loop_=*/true);
    fields[focus].Blink(timer < 0.6f);
}

const Screen screen = menu_screen({
    .state = -1,
    .update = [] { live<Form>->_Update(); },
    .taps = {{&Form_View::fields, [](int I) { live<Form>->Input__Field(I); }},
             {&Form_View::forgot, [] { live<Form>->Leave(live<Form>->plan.forgot); }},
             {&UI__Menu__Common__Object::button__Bottom__Root, [] { live<Form>->Input__Next(); }}},
    .outside = stays,
    .back = [] { live<Form>->Leave(live<Form>->plan.back); },
});

}  // namespace

void Account_Form::Open(Plan plan) {
    auto& form = page<Form>(UI__Menu::Open(plan.state.entry, {.title = wording(plan.title), .back = true}));
    live<Form_View> = form;
    form.plan = std::move(plan);
    // The address is taken out whichever form opens, so it lasts for one opening. Text that the
    // plan already brings wins over it.
    const auto left = std::exchange(address, {});
    if (left.state == form.plan.state.entry && form.plan.rows[0].text.empty()) form.plan.rows[0].text = left.text;
    for (const int S : {form.plan.state.entry, form.plan.state.keyboard}) screen_lend(S, screen, form.obj);
    form.Build(form.plan);
    if (form.fields.empty() || !ability().typing) form.Refresh();
    else form.Focus(0);
}

Row Account_Form::Email(const std::string& Text) { return {Row::email, common.email, common.input__Email, Text}; }
Row Account_Form::Password() { return {Row::password, common.password, common.input__Password}; }
Row Account_Form::Repeat() { return {Row::repeat, common.repeat, common.repeat_Password}; }

void Account_Form::Password__Ask(Plan plan) {
    plan.button = text_Row.menu.common.bottom_Button.next;
    if (plan.rows.empty()) plan.rows = {Password()};
    // A wrong password becomes an objection tied to that very text: the message goes when the text
    // changes and returns if the same text is judged again. Input__Next has already judged row 0,
    // so Focus shows it at once.
    plan.next = [next = plan.next](const std::string& Typed) {
        if (_Cloudnest::Term__Password(Typed)) return next(Typed);
        live<Form>->plan.rows[0].objection = [Typed](const std::string& Text) {
            return Text == Typed ? text_Row.network.account.my_Account.change_Email.password.password_Wrong : fine;
        };
        live<Form>->Focus(0);
        mag->sound->Tap();
    };
    Open(std::move(plan));
}
