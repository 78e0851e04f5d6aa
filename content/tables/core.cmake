id_names(src/core/state_ids.h State_Ids state_names)
