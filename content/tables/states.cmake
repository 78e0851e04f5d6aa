id_names(src/character/state_ids.h Character__State__Id character_state_names)
id_names(src/character/pose_ids.h Pose_Ids pose_names)
