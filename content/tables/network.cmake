# The servers of rooms, and the backgrounds of portraits.
id_names(src/text/server_ids.h Server_Ids server_names)
file(GLOB TEXTS CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/content/texts/*.txt)
tables(network content/tables/network.cpp READS ${TEXTS})
pkg_check_modules(ICU REQUIRED IMPORTED_TARGET icu-i18n icu-uc)
target_link_libraries(compose-network PRIVATE PkgConfig::ICU)
