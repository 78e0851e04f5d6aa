id_names(src/audio/sound_ids.h Sound_Ids sound_names)
id_names(src/audio/sound_ids.h Melody_Ids note_names)
