/*
 * Cuts one grid out of a strip: from each row it skips place groups, keeps the next one, and hands
 * the collected rows to drawn. Groups must be parted by single blanks.
 */
#include "content/pictures/ui.h"

Picture drawn_part(std::string_view strip, std::size_t place) {
    std::string own;
    while (!strip.empty()) {
        const auto end = std::min(strip.find('\n'), strip.size());
        std::string_view row = strip.substr(0, end);
        strip.remove_prefix(std::min(end + 1, strip.size()));
        row.remove_prefix(std::min(row.find_first_not_of(' '), row.size()));
        for (std::size_t i = 0; i < place && !row.empty(); ++i) row.remove_prefix(std::min(row.find(' '), row.size() - 1) + 1);
        own.append(row.substr(0, row.find(' '))) += '\n';
    }
    return drawn(own);
}
