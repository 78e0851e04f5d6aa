#pragma once

// Fills every catalogue from its tables while the start-up shows its loading text: a part in each frame, never more
// than 1,000 rows.
struct Init__Database {
    static bool _Update();  // true when all is read
};
