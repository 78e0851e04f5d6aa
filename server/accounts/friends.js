// What one account does to another. Each runs in one transaction, with `me` the caller's tree and `other` the other's.
// Whoever is blocked or muted gets the answer that anybody gets.
import { Refusal } from '../web.js';

const most = { friends: 100, blocked: 1000, requests: 1000, answers: 1000, messagesFromOne: 500, messagesInAll: 2000 };

async function mustFit(collection, id, limit, among) {
  if (!(await collection.hasRoom(id, limit, among))) throw new Refusal(413, 'too many documents');
}

async function add(collection, id, data, limit) {
  await mustFit(collection, id, limit);
  await collection.merge(id, data);
}

function mustExist(other) {
  if (!other) throw new Refusal(404, 'account gone');
}

async function endRequest(from, to) {
  await to.asked.delete(from.uid);
  await to.verify_request.delete(from.uid);
}

export async function request({ me, other, data }) {
  mustExist(other);
  await me.blacklist.delete(other.uid);
  if (await other.blacklist.get(me.uid)) return;
  await add(other.asked, me.uid, {}, most.requests);
  await other.verify_request.merge(me.uid, data);
}

async function befriend(one, two, time) {
  if (!(await one.friend.hasRoom(two.uid, most.friends))) throw new Refusal(409, 'too many friends');
  await one.friend.merge(two.uid, { add_time: time, reject: false });
  await endRequest(one, two);
}

export async function answer({ me, other, data }) {
  mustExist(other);
  const pass = data.type === 'pass';
  if (!(await me.asked.get(other.uid))) {
    const friendsAlready = (await me.friend.get(other.uid)) && (await other.friend.get(me.uid));
    if (pass && !friendsAlready) throw new Refusal(403, 'no such request');
    return;
  }
  if (pass) {
    await befriend(me, other, data.time);
    await befriend(other, me, data.time);
  } else {
    await endRequest(other, me);
  }
  await add(other.verify_receive, me.uid, data, most.answers);
}

export async function send({ me, other, id, data }) {
  if (data.uid !== me.uid) throw new Refusal(403, 'not the sender');
  mustExist(other);
  if (!(await me.friend.get(other.uid))) throw new Refusal(409, 'not a friend');
  const friendship = await other.friend.get(me.uid);
  if (!friendship || friendship.reject || (await other.blacklist.get(me.uid))) return;
  const { message } = other;
  await mustFit(message, id, most.messagesFromOne, message.from(me.uid));
  await mustFit(message, id, most.messagesInAll, message.fromEverywhere(me.uid));
  await message.merge(id, data);
}

// What still waits would only be thrown away.
const dropMessages = (me, sender) => me.message.deleteFrom(sender);

export async function mute({ me, id, data }) {
  if (!(await me.friend.get(id))) return;
  await me.friend.merge(id, data);
  if (data.reject) await dropMessages(me, id);
}

export async function unfriend({ me, id }) {
  await me.friend.delete(id);
  await dropMessages(me, id);
}

export async function block({ me, other, data }) {
  if (!other || other.uid === me.uid) return;
  await add(me.blacklist, other.uid, data, most.blocked);
  await dropMessages(me, other.uid);
  await endRequest(me, other);
  await endRequest(other, me);
}
