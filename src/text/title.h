#pragma once
#include <string>

// The title scene.
struct Title {
    static void Build();
    static void Start();
    static void Update();
    static std::string State__Name();          // "title.main"
};
