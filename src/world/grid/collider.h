#pragma once
#include "engine/ids.h"

// What of a cell stops a body. Each part has a flag that it is there (`enable`) and right behind it one that it can be
// passed from below or behind (`through`): a part that is there and can't be passed is solid.
struct Collider_Ids {
    struct Border {
        int enable, through;
    };
    struct Slope {
        int enable, through, smooth;
    };
    struct Slide_1 {
        struct {
            Border left, right;
        } bottom, top;
    };
    // spread over the corners of its tile
    struct Slide_2 {
        struct {
            struct {
                Border _1, _2, _3;
            } left, right;
        } bottom, top;
    };
    struct {
        Border top, bottom, left, right;
    } border;
    struct {
        Slope left, right;
    } slope;
    struct {
        struct {
            Slide_1 inside, outside;
        } _1;
        struct {
            Slide_2 inside, outside;
        } _2;
    } slide;
    int filled;  // a block, also where it shares its faces with others of its kind: nobody can be inside
    int number;
};

struct Colliders {
    unsigned __int128 bits = 0;

    constexpr bool operator[](int flag) const { return bits >> flag & 1; }
    constexpr void set(int flag, bool is = true) { bits = (bits & ~one(flag)) | (is ? one(flag) : 0); }
    constexpr bool solid(Colliders parts) const { return bits & ~(bits >> 1) & parts.bits; }  // any of these parts
    constexpr bool any(Colliders flags) const { return bits & flags.bits; }
    friend constexpr bool operator==(Colliders, Colliders) = default;
    friend constexpr Colliders operator|(Colliders a, Colliders b) { return {a.bits | b.bits}; }
    static constexpr unsigned __int128 one(int flag) { return static_cast<unsigned __int128>(1) << flag; }

    template <class... Flag>
    static constexpr Colliders of(Flag... flags) {
        return {(one(flags) | ...)};
    }
};

struct Collider_Index : Collider_Ids {
    Colliders empty, solid = Colliders::of(0, 2, 4, 6, 78), platform = Colliders::of(0, 1);
};

// Questions about a cell's flags.
struct Collider_Terms {
    static constexpr Collider_Index _collider{numbered<Collider_Ids>()};
    using Flags = Colliders;

    static constexpr bool Term__Collider__Border__Solid(Flags C) {
        return (C.bits & 0xff) == (_collider.solid.bits & 0xff);
    }
    static constexpr bool Term__Collider__Border__Top(Flags C) { return C[border.top.enable]; }
    static constexpr bool Term__Collider__Border__Top__Through(Flags C) {
        return C[border.top.enable] && C[border.top.through];
    }

    static constexpr bool Term__Collider__Border__Top__Solid(Flags C) { return solid(C, border.top); }
    static constexpr bool Term__Collider__Border__Bottom__Solid(Flags C) { return solid(C, border.bottom); }
    static constexpr bool Term__Collider__Border__Left__Solid(Flags C) { return solid(C, border.left); }
    static constexpr bool Term__Collider__Border__Right__Solid(Flags C) { return solid(C, border.right); }
    static constexpr bool Term__Collider__Slope__Left__Solid(Flags C) { return solid(C, _collider.slope.left); }
    static constexpr bool Term__Collider__Slope__Right__Solid(Flags C) { return solid(C, _collider.slope.right); }

    // Does a body that comes down land on it, even if it can be passed from below?
    static constexpr bool Term__Collider__Block__Top(Flags C) {
        return C.any(parts(border.top, out_2.bottom.left._3, out_2.bottom.right._3)) ||
               C.solid(parts(out_1.bottom.left, out_1.bottom.right, out_2.bottom.left._1, out_2.bottom.right._1));
    }
    static constexpr bool Term__Collider__Block__Top__Solid(Flags C) {
        return C.solid(parts(border.top, out_1.bottom.left, out_1.bottom.right, out_2.bottom.left._1,
                             out_2.bottom.left._3, out_2.bottom.right._1, out_2.bottom.right._3));
    }
    // Does a body that goes up, or sideways, run into it?
    static constexpr bool Term__Collider__Block__Bottom(Flags C) {
        return C.solid(parts(border.bottom, out_1.top.left, out_1.top.right, in_2.top.left._2, in_2.top.right._2,
                             out_2.top.left._1, out_2.top.left._3, out_2.top.right._1, out_2.top.right._3));
    }
    static constexpr bool Term__Collider__Block__Left(Flags C) {
        return C.solid(parts(border.left, out_1.bottom.left, out_1.top.left, in_2.top.left._2, out_2.bottom.left._1,
                             out_2.bottom.left._3, out_2.top.left._1, out_2.top.left._3));
    }
    static constexpr bool Term__Collider__Block__Right(Flags C) {
        return C.solid(parts(border.right, out_1.bottom.right, out_1.top.right, in_2.top.right._2,
                             out_2.bottom.right._1, out_2.bottom.right._3, out_2.top.right._1, out_2.top.right._3));
    }

private:
    static constexpr auto& border = _collider.border;
    static constexpr auto &in_2 = _collider.slide._2.inside, &out_2 = _collider.slide._2.outside;
    static constexpr auto& out_1 = _collider.slide._1.outside;
    static constexpr bool solid(Flags C, const auto& part) { return C.solid(Flags::of(part.enable)); }
    static constexpr Flags parts(const auto&... part) { return Flags::of(part.enable...); }
};
static_assert(Collider_Terms::_collider.slide._2.outside.top.right._3.through == 77 &&
              Collider_Terms::_collider.filled == 78);
