#pragma once
#include "character/dressing/body.h"
#include "character/poses/kinds.h"
#include "data/dressing/loader.h"

inline constexpr Sold_Table sold_bodies{
    .type = _Dressing::_type.body, .form = {"Dressing/Database__Dressing__Body", 5, 125, 10}, .tabs = true};

void columns(auto& row, _Dressing::Part_Color& part) {
    if (row.flagged(part.enable, 2)) row(part.value);
}

void columns(auto& row, _Dressing::_Bodys& layer, std::span<const std::string_view> kinds) {
    if (!row.filled(layer.enable, 4)) return;
    row.word(layer.sprite, kinds);
    columns(row, layer.color_);
}

void columns(auto& row, _Dressing::_Arms_& piece) {
    if (row.flagged(piece.enable, 3)) columns(row, piece.color_);
}

void columns(auto& row, _Dressing::_Arms& arm, _Dressing::_Hands& hand) {
    auto& [upper_Back, upper_Front] = arm.uppers;
    auto& [lower_Back, lower_Front] = arm.lowers;
    for (auto* piece : {&upper_Front, &upper_Back, &lower_Front, &lower_Back, &arm.sleeve}) columns(row, *piece);
    row.word(hand.sprite, body_kinds::hands);
    columns(row, hand.skin.color_);
    columns(row, hand.clothe.color_);
}

void columns(auto& row, _Dressing::Types::Bodys& item) {
    auto& [neck, body, arm, hand, leg, shoes] = item;
    if (row.flagged(neck.is_Color, 2)) row(neck._color);
    row.word(body.idle, _Dressing::idle_Words);
    for (auto& layer : body.uppers) {
        columns(row, layer, body_kinds::uppers);
        row(layer.dark);
    }
    for (auto& layer : body.lowers) columns(row, layer, body_kinds::lowers);
    columns(row, body.back, body_kinds::backs);
    columns(row, arm.right, hand.right);
    columns(row, arm.left, hand.left);
    row.word(leg.sprite, body_kinds::legs);
    for (auto* one : {&leg.right, &leg.left}) {
        columns(row, one->upper.color_);
        columns(row, one->lower.color_);
    }
    row(shoes);
}
