# The servers of rooms, and the backgrounds of portraits.
id_names(src/text/server_ids.h Server_Ids server_names)
tables(network content/tables/network.cpp)
