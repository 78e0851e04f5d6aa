#pragma once

struct Init__Unlock {
    static void Init();
};
struct _Unlock {
    static void Check__Update();
};
