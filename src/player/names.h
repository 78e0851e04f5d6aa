#pragma once
#include "player/input/standard.h"
#include "player/moves/action.h"
#include "player/moves/air.h"
#include "player/moves/ground.h"
#include "player/moves/swim.h"
#include "player/rides/ride.h"

// The words of the files in this folder. A small letter asks, a capital acts: go.Dash(S) is whether somebody dashes,
// Go::Dash() makes the player dash.
using namespace asked;

using State = Player__State;
using Shared = Player__State__Common;
using Stand = Player__State__Standard__Ground__Static;
using Squat = Player__State__Standard__Ground__Static__Squat;
using Pick = Player__State__Standard__Ground__Static__Pick;
using Go = Player__State__Standard__Ground__Dynamic;
using Air = Player__State__Standard__Air;
using Jump = Player__State__Standard__Air__Jump;
using Swim = Player__State__Standard__Swim;
using Act = Player__State__Standard__Action__Hand;
using Chain = Player__State__Standard__Action__Hand__Hand_In_Hand;
using Daily = Player__State__Standard__Action__Handheld__Daily;
using Throw = Player__State__Standard__Action__Objects;
using Tool = Player__State__Special__Handheld;
using Ride = Player__State__Special__Objects;

// The rules that lead there, by where the player is and what he does it with.
using Keys = Player__Input;
using Rules = Player__Input__Standard;
using On_Ground = Player__Input__Standard__Ground;
using On_Spot = Player__Input__Standard__Ground__Static;
using Squatting = Player__Input__Standard__Ground__Static__Squat;
using Under_Way = Player__Input__Standard__Ground__Dynamic;
using In_Air = Player__Input__Standard__Air;
using In_Water = Player__Input__Standard__Swim;
using By_Hand = Player__Input__Standard__Action__Hand;
using With_Item = Player__Input__Standard__Action__Handheld;
using With_Load = Player__Input__Standard__Action__Objects;
