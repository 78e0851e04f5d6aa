/*
 * Gives each server a number by its place in the struct, counted from 0 through the nested
 * structs: canada is 0, united_States.east 1 and argentina 3. The word filter finds its lists by
 * these numbers.
 */
#pragma once
#include "engine/ids.h"
// clang-format off

// The countries through which rooms are reached, region by region.
struct Server_Ids {
    int canada;
    struct { int east, west; } united_States;

    int argentina, brazil, chile, haiti, mexico, paraguay;

    int albania, andorra, basque_Country, belarus, belgium, bosnia_and_Herzegovina, bulgaria, croatia, czech,
        denmark, estonia, finland, france, germany, greece, hungary, iceland, italy, latvia, lithuania,
        luxembourgish, macedonia, malta, montenegro, netherlands, norway, poland, portugal, romania, serbia,
        slovakia, slovenia, spain, sweden, ukraine, united_Kingdom;

    int australia, bangladesh, bhutan, cambodia;
    // A country with several servers takes a number for each of them, here 49 and 50, so
    // hong_Kong.main follows with 51.
    struct { int main, guangdong; } china;
    struct { int main, english; } hong_Kong;
    int indonesia, japan, kazakhstan, kyrgyzstan, laos, macao, malaysia, mongolia, myanmar, palau, papua_New_Guinea,
        philippines, russia, russia__East, samoa;
    struct { int main, chinese; } singapore;
    int south_Korea, taiwan, thailand, timor_Leste, tonga, vanuatu, vietnam;

    int armenia, azerbaijan, georgia, india, iran, israel, maldives, nepal, pakistan, saudi_Arabia, sri_Lanka,
        tajikistan;
    struct { int _1, _2; } turkey;
    int turkmenistan, uzbekistan;

    int algeria, burkina_Faso, burundi, cape_Verde, central_African, congo, djibouti, egypt, eritrea, ghana,
        lesotho, madagascar, mauritius, mayotte, namibia, niger, nigeria, rwanda, senegal, sierra_Leone, somalia,
        south_Africa, zambia, zimbabwe;
};

inline constexpr Server_Ids server_Id = numbered<Server_Ids>();
// Adding or removing a field stops the build here until the numbers are adapted. Swapping two
// neighbours such as laos and macao passes, although it changes their numbers.
static_assert(count_of<Server_Ids> == 117 && server_Id.japan == 54 && server_Id.algeria == 93);
