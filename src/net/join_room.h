#pragma once

// Joining a room: from the list of rooms to its world.
struct UI__Menu__Network__Single__Multiplayer__World__Join__Select_Room {
    static void Data_Transfer_Ready();  // there is room for its world now
};
