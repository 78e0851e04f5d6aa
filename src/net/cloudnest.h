#pragma once

struct _Cloudnest {
    static bool Init();
};
