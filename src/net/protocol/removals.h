#pragma once
#include <deque>

// Things are named by their place in a list that closes up, and a guest's request crosses the removals that are on
// their way to it. So removals are counted, a request says how many its guest has seen, and the host catches up.
struct Removals {
    int count = 0;

    void Note(int Kd, int Od) {
        ++count;
        recent.push_back({Kd, Od});
        if (recent.size() > remembered) recent.pop_front();
    }

    // The host's word on how many there were, with this one.
    void Note(int Kd, int Od, int Count) {
        if (Count != count + 1) recent.clear();
        count = Count - 1;
        Note(Kd, Od);
    }

    // Where the thing that was meant is now; -1: it is gone, or nobody can tell any more.
    int Follow(int Kd, int Od, int Seen) const {
        if (Seen > count || count - Seen > std::ssize(recent)) return -1;
        for (auto gone = recent.end() - (count - Seen); gone != recent.end(); ++gone) {
            if (gone->kind != Kd || gone->place < 0) continue;
            if (gone->place == Od) return -1;
            Od -= gone->place < Od;
        }
        return Od;
    }

private:
    static constexpr std::size_t remembered = 1000;
    struct Gone {
        int kind, place;
    };
    std::deque<Gone> recent;
};

void Removals__Tell();  // as host, to a newcomer: how many there have been
