#pragma once
#include "core/my_behaviour.h"

// Morning, twilight or night: the two colours of the sky, and how they pass into each other.
struct Background__Period : MyBehaviour {
    struct Ids {
        int morning, twilight, night, number;
    };
    static constexpr Ids _id = numbered<Ids>();
    struct Sky {
        Color color, shader;
    };  // of all of it, and of what comes down from above

    Obj root;  // follows the camera's size
    Sprite color_Sprite, shader_Sprite;
    int id = 0;  // the world's file fills it before the second set-up

    void Init__First();
    void Init__Second();
    void _Update();

    void Change(int I);                                   // as the player chooses
    void _Set(int I);                                     // also when the host says so
    void Type__Change(int Bg, int Weather, bool Change);  // that of another scenery or weather
    static Sky Type_(int Period_Id, int Bg, int Weather);

    bool Term__Morning() const { return id == _id.morning; }
    bool Term__Twilight() const { return id == _id.twilight; }
    bool Term__Night() const { return id == _id.night; }
    static bool Term__Morning(int I) { return I == _id.morning; }
    static bool Term__Twilight(int I) { return I == _id.twilight; }
    static bool Term__Night(int I) { return I == _id.night; }
    bool Term__Set(int I) const { return _elapse.active || I != id; }

    // The day goes on by itself, if who decides for the world has set it so.
    struct {
        bool active = false;
        float timer = 0, length = 0;
    } _elapse;                                               // timer: from 0 to 1 in each period
    void Elapse__Receive(int I, float Timer, float Length);  // what the host says
    void Elapse__Host();                                     // this player decides from now on
    void Elapse__Setting__Automatic_Change();                // the player has changed these settings
    void Elapse__Setting__Length();
    void Tell() const;  // the others in the room

private:
    struct {
        bool active = false;
        float timer = 0;
        Sky start;
    } change;
    Sky start, end;  // those of this period and of the next one
    Sky At(float Timer) const;
    void Show(const Sky&) const;
    void Elapse__Refresh() const;
    void Elapse__Start__Check();
    void Elapse__Update();
    void Elapse__Setting__Automatic_Change_();
    void Set__Background__Save(int Id_Prev, int Id_Current);
    static void Set__Refresh();
};
