id_names(src/audio/sound_ids.h Sound_Ids sound_names)
id_names(src/audio/sound_ids.h Melody_Ids note_names)

# Sound files are read with libsndfile.
pkg_check_modules(SNDFILE REQUIRED IMPORTED_TARGET sndfile)
target_link_libraries(engine PUBLIC PkgConfig::SNDFILE)
