#include "core/base_files.h"

#include "engine/clock.h"

static constexpr std::string_view mark = "\xEF\xBB\xBF";

std::string Files::File_Read_Text(const std::string& P) {
    std::string text = file_read(P).value_or("");
    if (text.starts_with(mark)) text.erase(0, mark.size());
    return text;
}

bool Files::File_Write_Text(const std::string& P, std::string_view D) {
    return file_write(P, std::string(mark).append(D));
}

std::string Files::Date_Time() {
    const Local_Time now = local_time();
    char text[80];
    std::snprintf(text, sizeof text, "%04d%02d%02d%02d%02d%02d", now.year, now.month, now.day, now.hour, now.minute,
                  now.second);
    return text;
}
