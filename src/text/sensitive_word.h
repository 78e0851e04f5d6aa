#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "engine/ids.h"

// The servers of the rooms, in the order of their table.
struct Server_Ids {
    int canada;
    struct {
        int east, west;
    } united_States;
    int argentina, brazil, chile, haiti, mexico, paraguay;
    int albania, andorra, basque_Country, belarus, belgium, bosnia_and_Herzegovina, bulgaria, croatia, czech, denmark,
        estonia, finland, france, germany, greece, hungary, iceland, italy, latvia, lithuania, luxembourgish, macedonia,
        malta, montenegro, netherlands, norway, poland, portugal, romania, serbia, slovakia, slovenia, spain, sweden,
        ukraine, united_Kingdom;
    int australia, bangladesh, bhutan, cambodia;
    struct {
        int main, guangdong;
    } china;
    struct {
        int main, english;
    } hong_Kong;
    int indonesia, japan, kazakhstan, kyrgyzstan, laos, macao, malaysia, mongolia, myanmar, palau, papua_New_Guinea,
        philippines, russia, russia__East, samoa;
    struct {
        int main, chinese;
    } singapore;
    int south_Korea, taiwan, thailand, timor_Leste, tonga, vanuatu, vietnam;
    int armenia, azerbaijan, georgia, india, iran, israel, maldives, nepal, pakistan, saudi_Arabia, sri_Lanka,
        tajikistan;
    struct {
        int _1, _2;
    } turkey;
    int turkmenistan, uzbekistan;
    int algeria, burkina_Faso, burundi, cape_Verde, central_African, congo, djibouti, egypt, eritrea, ghana, lesotho,
        madagascar, mauritius, mayotte, namibia, niger, nigeria, rwanda, senegal, sierra_Leone, somalia, south_Africa,
        zambia, zimbabwe;
};
inline constexpr Server_Ids server_Id = numbered<Server_Ids>();
static_assert(server_Id.zimbabwe == 116);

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
