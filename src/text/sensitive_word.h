#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "text/server_ids.h"

// Does a text hold a word that hurts? Callers decide what follows. English words count everywhere.
struct _Sensitive_Word {
    struct {
        std::vector<std::string> common, self, other;
    } _pool;
    int other_Id = -1;  // the server whose words are loaded

    static void Set__Self(int Language);  // the words of the player's language
    static void Set__Other(int Region);   // those of the languages around a server
    static bool Check__Self(std::string_view Text, bool Name);
    static bool Check__Other(std::string_view Text, bool Name);
    static bool Term__Check(std::string_view Text, const std::vector<std::string>& List, bool Name);
};
extern struct _Sensitive_Word _Sensitive_Word;

struct Init__Sensitive_Word {
    static void Init();
};
