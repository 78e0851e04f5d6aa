// clang-format off
// The questions about groups of ids that recur in many places, written once for each shape. They are macros because
// they make names: IDLE(Down__Lie, _id.bathtub.down.lie) gives Down__Lie, Down__Lie__Standard, Down__Lie__Shy and
// Down__Lie__Helpless. Include character/states/term.h, which takes them back at its end.

#define TWO(Name, of) States Name = under(of), Name##__1 = under(of._1), Name##__2 = under(of._2)
#define IDLE(Name, of) \
    States Name = under(of), Name##__Standard = under(of.standard), Name##__Shy = under(of.shy), \
           Name##__Helpless = under(of.helpless)
#define UP_DOWN(Name, of) States Name = under(of), Name##__Up = under(of.up), Name##__Down = under(of.down)

#define READY_ACTION(Name, of) \
    States Name = under(of), Name##__Ready = under(of.ready), Name##__Action = under(of.action)
#define ACTION_END(Name, of) States Name = under(of), Name##__Action = under(of.action), Name##__End = under(of.end)
#define READY_ACTION_END(Name, of) \
    ACTION_END(Name, of); \
    States Name##__Ready = under(of.ready)
#define READY_ACTION_END_COMBO(Name, of) \
    READY_ACTION_END(Name, of); \
    States Name##__Combo = under(of.combo)

// A slap takes two hands in turn, to give (Exert) and to take (Bear).
#define SLAP__EXERT(Name, of) \
    READY_ACTION_END(Name##__1, of._1); \
    READY_ACTION_END(Name##__2, of._2); \
    States Name = under(of), Name##__Ready = under(of._1.ready, of._2.ready), \
           Name##__Action = under(of._1.action, of._2.action), Name##__End = under(of._1.end, of._2.end)
#define SLAP__BEAR(Name, of) \
    TWO(Name##__1, of._1); \
    TWO(Name##__2, of._2); \
    States Name = under(of)
#define SLAP(Name, of) \
    SLAP__EXERT(Name##__Exert, of.exert); \
    SLAP__BEAR(Name##__Bear, of.bear); \
    States Name = under(of)

#define ROCK_PAPER_SCISSORS(of) \
    States Rock_Paper_Scissors = under(of), Rock_Paper_Scissors__Ready = under(of.ready), \
           Rock_Paper_Scissors__Ready__Static = under(of.ready._static), \
           Rock_Paper_Scissors__Ready__Animation = under(of.ready.animation), \
           Rock_Paper_Scissors__Action = under(of.rock, of.paper, of.scissors), \
           Rock_Paper_Scissors__Action__Rock = under(of.rock), Rock_Paper_Scissors__Action__Paper = under(of.paper), \
           Rock_Paper_Scissors__Action__Scissors = under(of.scissors)

// Seen from the side, a sneeze turns only up and down; SNEEZE is the one that turns every way.

#define DRINK(of) \
    States Drink = under(of), Drink__Ready = under(of.standard.ready), Drink__Action = under(of.standard.action), \
           Clink__Ready = under(of.clink.ready), Clink__Action = under(of.clink.action)

// What a character does where it sits or kneels.
#define SEATED(of) \
    IDLE(Idle, of.idle); \
    ACTION_END(Clapping, of.clapping); \
    SLAP(Slap, of.slap); \
    ROCK_PAPER_SCISSORS(of.rock_Paper_Scissors); \
    DRINK(of.drink); \
    READY_ACTION_END(Blow_Bubble, of.blow_Bubble); \
    ACTION_END(Whistle, of.whistle); \
    READY_ACTION_END(Slash, of.slash); \
    ACTION_END(Gun_Shoot, of.gun_Shoot); \
    States Action = under(of.action), Smell_Flower = under(of.smell_Flower), \
           To__Slap__Bear__1 = under(of.idle, of.slap.bear)

// Seen from the side and from the front (standard): BOTH(Idle, _id.pig, idle) asks _id.pig.side.idle, ...
#define BOTH(Name, of, what) States Name = under(of.side.what, of.standard.what)
#define VIEWS(Name, of, what) \
    BOTH(Name, of, what); \
    States Name##__Side = under(of.side.what), Name##__Standard = under(of.standard.what)
