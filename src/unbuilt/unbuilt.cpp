#include "unbuilt/unbuilt.h"

#include "engine/ability.h"

static int count;

bool unbuilt_called(const char* operation) {
    if (std::FILE* log = std::fopen((ability().content + "../unbuilt.log").c_str(), count++ ? "a" : "w")) {
        std::fprintf(log, "%s\n", operation);
        std::fclose(log);
    }
    return true;
}
int unbuilt_count() { return count; }
