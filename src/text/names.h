#pragma once
#include <array>
#include <string>
#include <string_view>
#include <vector>

// Given names to draw a player's name from: _Name.english[_Name.gender.female]
struct _Name {
    using Names = std::array<std::vector<std::string>, 2>;
    struct {
        int male = 0, female = 1;
    } gender;
    Names chinese_Simplified, chinese_Traditional, english, japanese;
};
extern struct _Name _Name;

struct Init__Db__Other {
    static void Name();  // reads the lists of names
};

// What the system calls the countries.
struct Region_Codes {
    std::string_view afghanistan = "AF", aland_Islands = "AX", albania = "AL", algeria = "DZ", american_Samoa = "AS",
                     andorra = "AD", angola = "AO", anguilla = "AI", antarctica = "AQ", antigua_And_Barbuda = "AG",
                     argentina = "AR", armenia = "AM", aruba = "AW", ascension_Island = "AC", australia = "AU",
                     austria = "AT", azerbaijan = "AZ", bahamas = "BS", bahrain = "BH", bangladesh = "BD",
                     barbados = "BB", belarus = "BY", belgium = "BE", belize = "BZ", benin = "BJ", bermuda = "BM",
                     bhutan = "BT", bolivia = "BO", bosnia_And_Herzegovina = "BA", botswana = "BW",
                     bouvet_Island = "BV", brazil = "BR", british_Indian_Ocean_Territory = "IO",
                     british_Virgin_Islands = "VG", brunei = "BN", bulgaria = "BG", burkina_Faso = "BF", burundi = "BI",
                     cambodia = "KH", cameroon = "CM", canada = "CA", canary_Islands = "IC", cape_Verde = "CV",
                     caribbean_Netherlands = "BQ", cayman_Islands = "KY", central_African_Republic = "CF",
                     ceuta_And_Melilla = "EA", chad = "TD", chile = "CL", china = "CN", christmas_Island = "CX",
                     clipperton_Island = "CP", cocos_Keeling_Islands = "CC", colombia = "CO", comoros = "KM",
                     congo_Brazzaville = "CG", congo_Kinshasa = "CD", cook_Islands = "CK", costa_Rica = "CR",
                     cote_d_lvoire = "CI", croatia = "HR", cuba = "CU", curacao = "CW", cyprus = "CY", czechia = "CZ",
                     denmark = "DK", diego_Garcia = "DG", djibouti = "DJ", dominica = "DM", dominican_Republic = "DO",
                     ecuador = "EC", egypt = "EG", el_Salvador = "SV", equatorial_Guinea = "GQ", eritrea = "ER",
                     estonia = "EE", ethiopia = "ET", falkland_Islands = "FK", faroe_Islands = "FO", fiji = "FJ",
                     finland = "FI", france = "FR", french_Guiana = "GF", french_Polynesia = "PF",
                     french_Southern_Territories = "TF", gabon = "GA", gambia = "GM", georgia = "GE", germany = "DE",
                     ghana = "GH", gibraltar = "GI", greece = "GR", greenland = "GL", grenada = "GD", guadeloupe = "GP",
                     guam = "GU", guatemala = "GT", guernsey = "GG", guinea = "GN", guinea_Bissau = "GW", guyana = "GY",
                     haiti = "HT", heard_And_McDonald_Islands = "HM", honduras = "HN", hong_Kong_China = "HK",
                     hungary = "HU", iceland = "IS", india = "IN", indonesia = "ID", iran = "IR", iraq = "IQ",
                     ireland = "IE", isle_Of_Man = "IM", israel = "IL", italy = "IT", jamaica = "JM", japan = "JP",
                     jersey = "JE", jordan = "JO", kazakhstan = "KZ", kenya = "KE", kiribati = "KI", kosovo = "XK",
                     kuwait = "KW", kyrgyzstan = "KG", laos = "LA", latvia = "LV", lebanon = "LB", lesotho = "LS",
                     liberia = "LR", libya = "LY", liechtenstein = "LI", lithuania = "LT", luxembourg = "LU",
                     macau_China = "MO", macedonia = "MK", madagascar = "MG", malawi = "MW", malaysia = "MY",
                     maldives = "MV", mali = "ML", malta = "MT", marshall_Islands = "MH", martinique = "MQ",
                     mauritania = "MR", mauritius = "MU", mayotte = "YT", mexico = "MX", micronesia = "FM",
                     moldova = "MD", monaco = "MC", mongolia = "MN", montenegro = "ME", montserrat = "MS",
                     morocco = "MA", mozambique = "MZ", myanmar_Burma = "MM", namibia = "NA", nauru = "NR",
                     nepal = "NP", netherlands = "NL", new_Caledonia = "NC", new_Zealand = "NZ", nicaragua = "NI",
                     niger = "NE", nigeria = "NG", niue = "NU", norfolk_Island = "NF", northern_Mariana_Islands = "MP",
                     norway = "NO", oman = "OM", pakistan = "PK", palau = "PW", palestinian_Territories = "PS",
                     panama = "PA", papua_New_Guinea = "PG", paraguay = "PY", peru = "PE", philippines = "PH",
                     pitcairn_Islands = "PN", poland = "PL", portugal = "PT", puerto_Rico = "PR", qatar = "QA",
                     reunion = "RE", romania = "RO", russia = "RU", rwanda = "RW", samoa = "WS", san_Marino = "SM",
                     sao_Tome_And_Principe = "ST", saudi_Arabia = "SA", senegal = "SN", serbia = "RS",
                     seychelles = "SC", sierra_Leone = "SL", singapore = "SG", sint_Maarten = "SX", slovakia = "SK",
                     slovenia = "SI", so_Georgia_And_So_Sandwich_Isl = "GS", solomon_Islands = "SB", somalia = "SO",
                     south_Africa = "ZA", south_Korea = "KR", south_Sudan = "SS", spain = "ES", sri_Lanka = "LK",
                     st_Barthelemy = "BL", st_Helena = "SH", st_Kitts_And_Nevis = "KN", st_Lucia = "LC",
                     st_Martin = "MF", st_Pierre_And_Miquelon = "PM", st_Vincent_And_Grenadines = "VC", suriname = "SR",
                     svalbard_And_Jan_Mayen = "SJ", swaziland = "SZ", sweden = "SE", switzerland = "CH", taiwan = "TW",
                     tajikistan = "TJ", tanzania = "TZ", thailand = "TH", timor_Leste = "TL", togo = "TG",
                     tokelau = "TK", tonga = "TO", trinidad_And_Tobago = "TT", tristan_da_Cunha = "TA", tunisia = "TN",
                     turkey = "TR", turkmenistan = "TM", turks_And_Caicos_Islands = "TC", tuvalu = "TV",
                     us_Outlying_Islands = "UM", us_Virgin_Islands = "VI", uganda = "UG", ukraine = "UA",
                     united_Arab_Emirates = "AE", united_Kingdom = "GB", united_States = "US", uruguay = "UY",
                     uzbekistan = "UZ", vanuatu = "VU", vatican_City = "VA", venezuela = "VE", vietnam = "VN",
                     wallis_And_Futuna = "WF", western_Sahara = "EH", yemen = "YE", zambia = "ZM", zimbabwe = "ZW";
};
struct _Region {
    static constexpr Region_Codes code{};
};
