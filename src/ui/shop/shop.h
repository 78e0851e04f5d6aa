#pragma once

// The option menu's shop: candy, and blocks or clothes by the heap.
struct UI__Menu__Option__Shop {
    static void _Start();
};
