#pragma once
#include "character/dressing/colors/tints.h"
#include "content/pictures/objects/inks.h"
#include "objects/insects/frames.h"

// An insect is two drawings of one size. Only the body has an outline: legs and feelers are a pixel thin.
namespace bugs {

using namespace inks;
using colors::P;
namespace first = insect_Frame;

struct Bug {
    Picture body, limbs;

    Bug overturned() const { return {body.flipped(), limbs.flipped()}; }
    Bug on_edge() const { return {body.turned(), limbs.turned()}; }
};

Bug on(const Picture& body, const Picture& legs, const Picture& feelers = {});  // these: at its foot, at its top
Picture halves(std::string_view left, std::string_view right);                  // both drawn as left ones
Picture over(Picture below, const Picture& above);

Picture painted(const Bug&, const Coat&);
Picture standing(const Bug&, const Coat&, int size);  // on the floor of a box of so many units
Picture floating(const Bug&, const Coat&);            // around its middle

}  // namespace bugs

void spider_pictures();
void ladybug_pictures();
void cockroach_pictures();
