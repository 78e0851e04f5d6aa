/*
 * Gives the account manager's start and update calls bodies that hold only UNBUILT. The one call
 * here with a result, _Cloudnest::Init, returns true whatever happens, so its caller sees a
 * success.
 */
#include "net/account_manager.h"
#include "net/cloudnest.h"
#include "unbuilt/unbuilt.h"

bool _Cloudnest::Init() { UNBUILT; return true; }
void Network__Account__Manager::Init() { UNBUILT; }
void Network__Account__Manager::Init__End() { UNBUILT; }
void Network__Account__Manager::Security__Update() { UNBUILT; }
void Network__Account__Manager::User__Update__Update() { UNBUILT; }
void Network__Account__Manager::Connect__Timer__Update() { UNBUILT; }
void Network__Account__Manager::Check__Message__Update() { UNBUILT; }
void Network__Account__Manager::Check__Verify__Update() { UNBUILT; }
void Network__Account__Manager::Last_Online__Update() { UNBUILT; }
void Network__Account__Manager::Online__Update() { UNBUILT; }
