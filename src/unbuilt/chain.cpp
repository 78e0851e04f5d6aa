/*
 * Gives the calls of the passage chain, from joining hands to position and speed, bodies that hold
 * only UNBUILT. The parameters have no names because none of them is read, so no text or number
 * handed over has an effect here.
 */
#include "net/passage_chain.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Network__Multiplayer__Passage__Chain::Hand_In_Hand__Join(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage__Chain::Hand_In_Hand__Relieve(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage__Chain::Hand_In_Hand__Shake__Front__Start__Initiative(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage__Chain::Hand_In_Hand__Shake__Front__End__Initiative(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage__Chain::Hand_In_Hand__Shake__Back__Start__Initiative(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage__Chain::Hand_In_Hand__Shake__Back__End__Initiative(std::string_view) { UNBUILT; }
void Network__Multiplayer__Passage__Chain::State__To(std::string_view, int) { UNBUILT; }
void Network__Multiplayer__Passage__Chain::Direction(std::string_view, int) { UNBUILT; }
// The text comes as a view that does not own its characters, so it holds good only as long as the
// caller's string.
void Network__Multiplayer__Passage__Chain::Position(std::string_view, Vec2) { UNBUILT; }
void Network__Multiplayer__Passage__Chain::Speed_Y(std::string_view, float) { UNBUILT; }
void Network__Multiplayer__Passage__Chain::Update__State__Reset() { UNBUILT; }
