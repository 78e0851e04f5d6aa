id_names(src/text/text_ids.h Text_Ids text_names)
id_names(src/text/text_ids.h Language_Ids language_names)
id_names(src/text/text_ids.h Word_Ids word_names)

file(GLOB TEXTS CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/content/texts/*.txt)
tables(texts content/texts/compose.cpp READS ${TEXTS})
