/*
 * Gives the account manager and the user database calls bodies that hold only UNBUILT. Where a
 * result is due it is fixed: Init reports success, and the counts are zero.
 */
#include "net/account_manager.h"
#include "net/cloudnest.h"
#include "unbuilt/unbuilt.h"
// clang-format off

bool _Cloudnest::Init() { UNBUILT; return true; }
void Network__Account__Manager::Init() { UNBUILT; }
void Network__Account__Manager::Init__End() { UNBUILT; }
void Network__Account__Manager::Security__Update() { UNBUILT; }
void Network__Account__Manager::User__Update__Update() { UNBUILT; }
void Network__Account__Manager::Connect__Timer__Update() { UNBUILT; }
void Network__Account__Manager::Check__Message__Update() { UNBUILT; }
void Network__Account__Manager::Check__Message__Slow() { UNBUILT; }
// Zero tells the caller that there are no prompts.
int Network__Account__Manager::Prompts() { UNBUILT; return 0; }
void Network__Account__Manager::Check__Verify__Update() { UNBUILT; }
void Network__Account__Manager::Last_Online__Update() { UNBUILT; }
void Network__Account__Manager::Online__Update() { UNBUILT; }
// The answer is false for every kind of Security, since the argument is not read.
bool Network__Account__Manager::Term__Security(Security) { UNBUILT; return false; }
void Network__Account__Manager::Security__Common(Security) { UNBUILT; }
void _Cloudnest::Database__User__Basic__Set() { UNBUILT; }
void _Cloudnest::Database__User__Privacy__Set() { UNBUILT; }
// As with Prompts, the count stays at zero.
int Network__Account__Manager::Requests() { UNBUILT; return 0; }
