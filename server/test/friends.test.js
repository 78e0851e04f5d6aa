// Requests, answers and messages from start to end, the limits on them, and what a deleted account leaves.
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { accountService, ok, password, privacy, status, time, users } from './account.js';
import { create, reach } from './player.js';

const service = await accountService();
const ids = async (user, collection) => Object.keys(await user.own('list', collection));

// Straight into the table: so many calls, or accounts, would take long.
function fill(user, collection, count, ending = '') {
  return service.sql(`with recursive n(i) as (select 1000 union all select i + 1 from n where i < ${999 + count})
    insert into document select '${user.uid}', '${collection}', '${time}' || i || '${ending}', null, '{}' from n`);
}

test('a request outlives its document, and is answered once', async () => {
  const [a, b] = await users(service, 'a1', 'b1');
  await ok(b.request(a));
  assert.deepEqual(await a.own('list', 'verify_request'), { [b.uid]: { time, content: 'Hi' } });
  await a.own('delete', `verify_request/${b.uid}`);
  await ok(a.answer(b, 'pass'));
  assert.deepEqual(await a.own('list', 'friend'), { [b.uid]: { add_time: time, reject: false } });
  assert.deepEqual(await b.own('list', 'friend'), { [a.uid]: { add_time: time, reject: false } });
  assert.deepEqual(await b.own('list', 'verify_receive'), { [a.uid]: { type: 'pass', time } });

  await b.own('delete', `friend/${a.uid}`);
  assert.equal(await status(a.answer(b, 'pass')), 403);
  await ok(b.request(a));
  await ok(a.answer(b, 'decline'));
  assert.equal(await status(a.answer(b, 'pass')), 403);
  assert.deepEqual(await b.own('list', 'verify_receive'), { [a.uid]: { type: 'decline', time } });
});

test('a block takes a request back, and a request lifts a block', async () => {
  const [a, b] = await users(service, 'a2', 'b2');
  await ok(a.request(b));
  await a.own('set', `blacklist/${b.uid}`, { add_time: time });
  assert.equal(await status(b.answer(a, 'pass')), 403);
  await b.befriend(a);
  await ok(b.send(a));
  assert.equal((await ids(a, 'message')).length, 1);
});

test('two who accept each other at once get one answer', async () => {
  const [a, b] = await users(service, 'a3', 'b3');
  await Promise.all([ok(a.request(b)), ok(b.request(a))]);
  await Promise.all([ok(a.answer(b, 'pass')), ok(b.answer(a, 'pass'))]);
  assert.equal([...(await ids(a, 'verify_receive')), ...(await ids(b, 'verify_receive'))].length, 1);
  assert.deepEqual([await ids(a, 'friend'), await ids(b, 'friend')], [[b.uid], [a.uid]]);
});

test('of two who accept the last place at once, one gets it and the other nothing', async () => {
  const [full, ...two] = await users(service, 'a4', 'b4', 'c4');
  await fill(full, 'friend', 99);
  for (const each of two) await ok(full.request(each));
  const got = await Promise.all(two.map((each) => status(each.answer(full, 'pass'))));
  assert.deepEqual(got.toSorted(), [200, 409]);
  const late = two[got.indexOf(409)];
  assert.deepEqual([await ids(late, 'friend'), await ids(late, 'verify_request')], [[], [full.uid]]);
});

test('one sender cannot fill a mailbox for the others', async () => {
  const [a, b, c] = await users(service, 'a5', 'b5', 'c5');
  await a.befriend(b);
  await a.befriend(c);
  await fill(a, 'message', 499, `-${b.uid}`);
  const sent = [await b.send(a, 1), await b.send(a, 1), await b.send(a, 2), await c.send(a, 2)];
  assert.deepEqual(sent.map((answer) => answer.status), [200, 200, 413, 200]);
  const listed = await ids(a, 'message');
  assert.deepEqual([listed.length, listed.filter((id) => id.endsWith(c.uid)).length], [200, 1]);
});

test('nor all mailboxes together', async () => {
  const [a, b, c] = await users(service, 'a9', 'b9', 'c9');
  await Promise.all([a.befriend(b), c.befriend(b)]);
  await fill(c, 'message', 2000, `-${b.uid}`);
  assert.equal(await status(b.send(a)), 413);
});

test('nor many accounts of one address the disk', async () => {
  const small = await accountService({ PIMO_STORED_BYTES_PER_DAY: 2500 });
  const accounts = await users(small, 'a', 'b', 'c', 'd');
  const empty = await reach(small.address);
  empty.write(`POST /doc/set HTTP/1.1\r\nHost: x\r\nAuthorization: Bearer ${accounts[0].token}\r\n\r\n`);
  await once(empty, 'data');
  const blocks = (user) => user.doc('set', user, `blacklist/${accounts[0].uid}`, { add_time: time });
  const got = [];
  for (const user of [...accounts.slice(1), accounts[1]]) got.push(await status(blocks(user)));
  assert.deepEqual(got, [200, 200, 200, 429]);
  await ok(accounts[1].doc('set', accounts[1], 'profile/intro', { intro: 'Hello' }));
});

test('a mute, a block or a removal ends a flood', async () => {
  const [a, flooder, friend] = await users(service, 'a8', 'b8', 'c8');
  await Promise.all([a.befriend(flooder), a.befriend(friend)]);
  await ok(friend.send(a, 9));
  const remedies = [
    ['set', 'friend', { reject: true }],
    ['set', 'blacklist', { add_time: time }],
    ['delete', 'friend'],
  ];
  for (const [verb, collection, data] of remedies) {
    await fill(a, 'message', 1000, `-${flooder.uid}`);
    await a.own(verb, `${collection}/${flooder.uid}`, data);
    assert.deepEqual(await ids(a, 'message'), [`${time}9-${friend.uid}`], `${verb} ${collection}`);
  }
});

test('while another program has locked the file the rooms go on, and a save waits', async () => {
  const [a] = await users(service, 'a10');
  const host = await create(service.address, 'room', 'M');
  const fiveAnswers = async () => {
    const start = performance.now();
    for (let i = 0; i < 5; ++i) await host.settle();
    return performance.now() - start;
  };
  const usual = await fiveAnswers(); // a busy machine is slow in any case
  await service.sql('begin immediate');
  const saves = Array.from({ length: 40 }, (_, i) => status(a.doc('set', a, 'profile/intro', { intro: `${i}` })));
  await sleep(500);
  const waited = await fiveAnswers();
  await service.sql('rollback');
  assert.ok(waited < 4000 + 5 * usual);
  assert.deepEqual(new Set(await Promise.all(saves)), new Set([200]));
});

test('blocks and waiting requests are limited', async () => {
  const [a, b] = await users(service, 'a6', 'b6');
  await fill(a, 'blacklist', 1000);
  await fill(a, 'asked', 1000);
  assert.equal(await status(a.doc('set', a, `blacklist/${b.uid}`, { add_time: time })), 413);
  assert.equal(await status(b.request(a)), 413);
});

test('an account is deleted whole or not at all', async () => {
  const [a, friend, asked] = await users(service, 'a7', 'b7', 'c7');
  await a.own('set', 'profile/privacy', privacy('Public'));
  await a.befriend(friend);
  await Promise.all([ok(a.request(asked)), ok(a.send(friend)), ok(friend.send(a))]);
  const traces = async () => [
    ...(await service.sql(`select id from document where '${a.uid}' in (owner, id) order by owner, collection, id`)),
    ...(await service.sql(`select id from session where "userId" = '${a.uid}'`)),
    ...(await service.sql(`select id from account where "userId" = '${a.uid}'`)),
  ];
  const before = await traces();

  assert.equal(await status(a.auth('delete-user', {})), 400);
  assert.equal(await status(a.auth('delete-user', { password: '' })), 403);
  await service.sql('create table obstacle (uid text references "user" (id))');
  await service.sql(`insert into obstacle values ('${a.uid}')`);
  assert.equal(await status(a.auth('delete-user', { password })), 500);
  assert.deepEqual(await traces(), before);

  await service.sql('drop table obstacle');
  await ok(a.auth('delete-user', { password }));
  assert.deepEqual(await traces(), []);
  const refused = [a.send(friend), a.enter('sign-in'), friend.send(a), friend.request(a), asked.answer(a, 'pass')];
  assert.deepEqual(await Promise.all(refused.map(status)), [401, 401, 404, 404, 404]);
  assert.deepEqual([await friend.search(a.email), await ok(friend.doc('list', a, 'profile'))], [{}, {}]);
  assert.equal((await ids(friend, 'message')).length, 1);
  await ok(a.enter('sign-up'));
});
