#!/usr/bin/env bash
# Kills the game while tiles are placed, again and again: tests/kill.sh DRIVE [KILLS]. Each time the next start must find the world as
# it stood after one of the placements, and not before the last one that was called saved.
set -euo pipefail
drive=$1 kills=${2:-50} steps=300
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT

enter() { printf 'size 214 120\ndata %s\nuntil title 60\ntap 0 -50\nuntil gameplay.active 120\nprint world\n' "$1"; }
# Every other tile takes the place of the one before it, so two files change at once.
build() {
    local i kinds=(nature.element.land.plane.stone village.brick.standard.top.left.grey._2)
    for ((i = 0; i < steps; ++i)); do
        echo "place $((5 + i / 2 % 90)) $((60 + i / 180)) ${kinds[i % 2]}"
        echo "print world"
        if ((i % 10 == 9)); then echo "wait 1"; fi
        echo "print saved"
    done
}
play() { "$drive" "$1" 2>/dev/null; }

printf 'size 214 120\ndata %s\nnew 100 100 plane grass.light\n' "$work/fresh" > "$work/new"
play "$work/new"
cp -r "$work/fresh" "$work/whole"
{ enter "$work/whole"; build; } > "$work/all"
play "$work/all" | grep ^world > "$work/worlds"        # as they stand after 0, 1, 2 … placements
[ "$(sort -u "$work/worlds" | wc -l)" = $((steps + 1)) ] || { echo "not every tile could be placed"; exit 1; }

try() {
    local here=$work/$1 pid safe found
    cp -r "$work/fresh" "$here"
    { enter "$here"; build; } > "$here.play"
    : > "$here.log"
    "$drive" "$here.play" > "$here.log" 2>/dev/null &
    pid=$!
    until grep -q ^world "$here.log" || ! kill -0 $pid 2>/dev/null; do sleep 0.01; done
    sleep "0.$(printf %03d $((RANDOM % 700)))"
    kill -9 $pid 2>/dev/null || true
    wait $pid 2>/dev/null || true
    enter "$here" > "$here.again"
    found=$(play "$here.again")
    safe=$(awk '/^world/ { n++ } /^saved 0$/ { safe = n } END { print safe + 0 }' "$here.log")
    found=$(grep -nxF "$found" "$work/worlds" | cut -d: -f1) || true
    echo "kill $1: after $(grep -c ^world "$here.log") worlds, $safe safe, ${found:-none of them} found"
    rm -rf "$here"
    [ -n "$found" ] && [ "$found" -ge "$safe" ]
}

running=()
for ((i = 1; i <= kills; ++i)); do
    try $i & running+=($!)
    if ((${#running[@]} == 4 || i == kills)); then
        for pid in "${running[@]}"; do wait "$pid"; done
        running=()
    fi
done
echo "$kills kills, nothing lost"
