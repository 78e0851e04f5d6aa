#pragma once
#include "core/my_behaviour.h"
#include "ui/candy/buy.h"

// The dialog's face while something is for sale: the thing itself, which hops now and then, and the price on a button.
struct Buy_View : MyBehaviour {
    Obj item, button, no;  // no: only for an offer that can be refused

    static Buy_View& Build(Obj Parent, const Offer&, int Price);
    void Animation_Update();

private:
    float timer = 0;
};
