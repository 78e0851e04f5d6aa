#pragma once

struct _Cloudnest {
    static bool Init();
    static void Database__User__Basic__Set();  // name, gender and birthday
    static void Database__User__Privacy__Set();
};
