#pragma once

// The pictures of a vehicle, as the game and the workshop number them. All but the sign stand on one canvas.
namespace vehicles {

enum class View { side, standard };  // standard: it comes towards the viewer
enum class Piece {
    fire,    // steps 0 and 1
    body,    // what lies behind a rider
    cover,   // and what may lie in front of him
    wheels,  // they turn from step 0 on; a car's have one more, at rest
    pedals,  // 0 without a rider, else his step from 1
    lamp,    // by its light
    sign,    // of horn or bell, from step 0 on
};
enum Light { off, yellow, white };  // peers rely on these

struct Frame {
    static constexpr int steps = 5;
    Piece piece;
    View view = View::side;
    int step = 0;

    constexpr int number() const { return (static_cast<int>(piece) * 2 + static_cast<int>(view)) * steps + step; }
    static constexpr Frame numbered(int N) { return {Piece{N / steps / 2}, View{N / steps % 2}, N % steps}; }
};

}  // namespace vehicles
