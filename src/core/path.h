#pragma once
#include <string>

// Where the game keeps what is the player's. A folder is made when something is first written into it.
struct _Path {
    struct {
        std::string root, save, dressing, melody, creation, unlock, guide, account, temporary;
        struct {
            std::string world;  // the numbered slots
            struct {
                std::string auto_Save;
            } _world;  // the world that is played
        } _creation;
        struct {
            std::string tile, dressing, melody;
            struct {
                std::string face, head, hat, body, foot, handheld;
                struct {
                    std::string head, body, hair, eyeball, eyelid, nose, mouth;
                } _color;
            } _dressing;
        } _unlock;
        struct {
            std::string tile, objects, handheld;
        } _guide;
        struct {
            std::string startup, tile, handheld, dressing, date;
        } _explore;
        struct {
            std::string photo, world;
        } _temporary;  // gone at the next start
    } local;

    // Pages of the maker. Empty ones are not set up: whoever opens one asks first.
    struct {
        struct {
            std::string version;
        } server;  // ends in "/version/"
        std::string google_Play, download, site;
        struct {
            std::string community, news, mail;  // "https://…", "mailto:…"
        } contact;
    } url;
    std::string Homepage(int Language) const;  // the site in this language; empty if there is none
};
extern struct _Path _Path;

struct Init__Path {
    static void Init();  // names the folders and clears the temporary one
};
