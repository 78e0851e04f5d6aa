#include "core/base_files.h"

#include <ctime>

#include "core/global.h"
#include "engine/ability.h"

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
    std::time_t now = std::time(nullptr);
    char text[16];
    return {text, std::strftime(text, sizeof text, "%Y%m%d%H%M%S", std::localtime(&now))};
}

void Files::FPS(int rate) {
    if (ability().frame_rate) Global.device.fps = rate;
}
