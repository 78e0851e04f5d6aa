// Who may do what with the documents below a user. What has no entry here is not allowed.
//   about      the user whom a document's id names, or nothing if it is no id of this collection
//   fields     all that a `set` must bring
//   documents  in place of those two: fixed ids, each with fields of which a `set` may bring any
//   own        what the tree's owner may do
//   named      what the user whom the id names may do
//   anyone     what everybody else may do
import { matching, oneOf, text, time, upTo } from './forms.js';
import { answer, block, mute, request, send, unfriend } from './friends.js';
import { shownProfile, wholeProfile } from './profile.js';
import { isUid } from './store.js';

const visibility = oneOf('Public', 'Friend', 'Hide');
const profile = {
  account: { register_time: time },
  portrait: { portrait: text(2000) },
  basic: {
    name: text(100),
    gender: oneOf('M', 'F', 'U'),
    birthday_year: upTo(9999),
    birthday_month: upTo(12),
    birthday_day: upTo(31),
  },
  intro: { intro: text(500) },
  last_online: { time },
  privacy: {
    gender: visibility,
    birthday: visibility,
    email_visible: visibility,
    last_online: visibility,
    register_time: visibility,
    email_search: oneOf('Searchable', 'Not_Searchable'),
  },
};

const user = (id) => isUid(id) && id;
const sender = (id) => user(/^\d{14,34}-(\w+)$/.exec(id)?.[1]);

const list = ({ collection }) => collection.list();
const get = ({ collection, id }) => collection.get(id);
const merge = ({ collection, id, data }) => collection.merge(id, data);
const remove = ({ collection, id }) => collection.delete(id);
const listInTurn = ({ collection }) => collection.listInTurn(200);
const oneFrom = (all) => async (call) => (await all(call))[call.id];

async function unmuted(call) {
  const friendship = await get(call);
  return friendship && { ...friendship, reject: false };
}

export const rules = {
  profile: {
    documents: profile,
    own: { list: wholeProfile, get: oneFrom(wholeProfile), set: merge },
    anyone: { list: shownProfile, get: oneFrom(shownProfile) },
  },
  friend: {
    about: user,
    fields: { reject: oneOf(true, false) },
    own: { list, get, set: mute, delete: unfriend },
    named: { get: unmuted },
  },
  blacklist: {
    about: user,
    fields: { add_time: time },
    own: { list, get, set: block, delete: remove },
  },
  verify_request: {
    about: user,
    fields: { time, content: text(500) },
    own: { list, get, delete: remove },
    named: { set: request },
  },
  verify_receive: {
    about: user,
    fields: { type: oneOf('pass', 'decline'), time },
    own: { list, get, delete: remove },
    named: { set: answer },
  },
  message: {
    about: sender,
    fields: { uid: matching(/^\w+$/), content: text(500) },
    own: { list: listInTurn, get, delete: remove },
    named: { set: send },
  },
};
