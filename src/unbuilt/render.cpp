#include "unbuilt/unbuilt.h"

