#include "engine/frame.h"

int main() { return play(); }
