# The groups, rewards and pictures of the goals.
id_names(src/progress/explore_ids.h Explore_Ids explore_names)
id_names(src/progress/tutorial_ids.h Tutorial_Ids tutorial_names)
tables(goals content/tables/goals.cpp)
