#include "core/base_files.h"

static constexpr std::string_view mark = "\xEF\xBB\xBF";

std::string Files::File_Read_Text(const std::string& P) {
    std::string text = file_read(P).value_or("");
    if (text.starts_with(mark)) text.erase(0, mark.size());
    return text;
}

// What is written has mostly been read before. If it couldn't be, it counted as empty, so the old file is kept.
bool Files::File_Write_Text(const std::string& P, std::string_view D) {
    if (file_exists(P) && !file_read(P)) file_rename(P, P + ".bad");
    return file_write(P, std::string(mark).append(D));
}

std::string Files::Date_Time(const Local_Time& At) {
    char text[80];
    std::snprintf(text, sizeof text, "%04d%02d%02d%02d%02d%02d", At.year, At.month, At.day, At.hour, At.minute,
                  At.second);
    return text;
}
