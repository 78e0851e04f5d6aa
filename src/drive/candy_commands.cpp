#include "drive/candy_commands.h"

#include "core/global.h"

static void candy(const Words& words) {
    started();
    while (!Global.is_Inited) one_frame();
    if (!Global::Save(Global.currency.candy, whole_of(words[1]))) throw Failure{"the balance could not be stored"};
}

std::vector<Command> candy_commands() { return {{"candy N", candy}}; }
std::string candy_report(const Words&) { return std::to_string(Global.currency.candy); }
