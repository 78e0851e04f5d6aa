# Ids that something knows by their paths.
id_names(src/core/state_ids.h State_Ids state_names)
id_names(src/character/states/ids.h Character__State__Id character_state_names)
id_names(src/character/poses/ids.h Pose_Ids pose_names)
id_names(src/render/effects/ids.h Effect_Ids effect_names)
id_names(src/audio/sound_ids.h Sound_Ids sound_names)
id_names(src/audio/sound_ids.h Melody_Ids note_names)
