#pragma once
#include "engine/rooms.h"
#include "net/guest/profile.h"
#include "net/protocol/message.h"
#include "world/files/manager.h"

// How somebody comes into a room, as both sides know it.
namespace handshake {

using namespace field;

// A joiner checks these itself: a message that were only dropped would leave it waiting for ever.
struct Unchecked : Text<0> {
    static bool read(Payload_Reader& in, std::string_view& value) {
        in.Take(value);
        return true;
    }
};
struct Unchecked_Rest : Text<0> {
    static bool read(Payload_Reader& in, std::string_view& value) {
        in.Take__Rest(value);
        return true;
    }
};
using Outfit_Text = Rest<2000>;

inline constexpr auto& ask = code.single;
inline constexpr auto& answer = code.server.single;

inline constexpr Message<User_Name, Unchecked> invite_Verify{ask.invite_Verify};  // with the password
inline constexpr Message<> invite_Cancel{ask.invite_Cancel}, data_Cancel{ask.data_Cancel};
inline constexpr Message<Me> invite_Reject{answer.invite_Reject}, invite_Pass{answer.invite_Pass};

// After the host's Yes: each step is a question of the joiner's and its answer, once and in this order.
struct Step {
    int asked, answered;
    std::string_view file = {};  // the world's, into which the answer goes
};
enum { size, position, background, period, weather, count, files, complete };
inline constexpr auto& file = Data__Manager::_key.file.name;
inline constexpr Step steps[] = {
    {ask.data_Account_Send, answer.data_World_Size_Send, file.world_Size},
    {ask.data_Position_Request, answer.data_Position_Send, file.player_Position},
    {ask.data_Background_Request, answer.data_Background_Send, file.background},
    {ask.data_Period_Request, answer.data_Period_Send, file.period},
    {ask.data_Weather_Request, answer.data_Weather_Send, file.weather},
    {ask.data_Dressing_Send, answer.data_World_Start},
    {ask.data_World_Start, answer.data_World_Send},
    {ask.init_Complete, code.server.client.connect.start_Game},
};
constexpr Message<> question(int step) { return {steps[step].asked}; }
constexpr Message<Me, Unchecked> reply(int step) { return {steps[step].answered}; }
// Those that carry more.
inline constexpr Message<Account> account_Send{steps[size].asked};
inline constexpr Message<Outfit_Text> dressing_Send{steps[count].asked};
inline constexpr Message<Me, Unchecked, Unchecked_Rest> world_Send{steps[files].answered};  // a file's name and text
// The creator's account; he has left; guests may build. Told again when the last one changes.
inline constexpr Message<Me, User_Id, Flag, Flag> start_Game{steps[complete].answered};

// The kind of tile whose area or state file has this name; the empty one, if there is none.
int File__Kind(std::string_view Name);

}  // namespace handshake
