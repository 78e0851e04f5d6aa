#include "net/join_room.h"
#include "ui/world_data.h"
#include "unbuilt/unbuilt.h"

void UI__Menu__World__Data::Save__Success() { UNBUILT; }
void UI__Menu__World__Data::Delete__Success() { UNBUILT; }
void UI__Menu__World__Data::Failure() { UNBUILT; }
void UI__Menu__Network__Single__Multiplayer__World__Join__Select_Room::Data_Transfer_Ready() { UNBUILT; }
