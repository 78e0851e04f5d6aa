// What everybody can do with one owner's documents.
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { accountService, ok, privacy, status, time, users } from './account.js';

const service = await accountService();
const names = ['stranger', 'friend', 'blocked', 'muted', 'removed', 'requester', 'asked', 'out'];
const [owner, third, ...callers] = await users(service, 'owner', 'third', ...names);
const [, friend, blocked, muted, removed, requester, asked, out] = callers;

const profile = {
  account: { register_time: time },
  basic: { name: 'Momo', gender: 'F', birthday_year: 2001, birthday_month: 2, birthday_day: 3 },
  intro: { intro: 'Hello' },
  last_online: { time },
  portrait: { portrait: 'hat' },
  privacy: privacy('Friend'),
};
for (const [id, data] of Object.entries(profile)) await owner.own('set', `profile/${id}`, data);
for (const each of [third, friend, blocked, muted, removed]) await owner.befriend(each);
await owner.own('set', `friend/${muted.uid}`, { reject: true });
await owner.own('set', `blacklist/${blocked.uid}`, { add_time: time });
await owner.own('delete', `friend/${removed.uid}`);
await ok(requester.request(owner));
await ok(owner.request(asked));
await ok(out.auth('sign-out'));

// All at once, since an id may contain any of these words.
const pathOf = (short, me) =>
  short.replace(/^~|ME|THIRD/g, (word) => ({ ME: me.uid, THIRD: third.uid })[word] ?? `user/user/user/${owner.uid}`);
const ownersTree = () => service.sql(`select * from document where owner = '${owner.uid}' order by collection, id`);

// 'kept' is 200 with a change in the owner's tree; with a number nothing there changes. Signed out, all is 401.
// A single outcome holds for all. The rows run in order.
const kept = 'kept';
const message = (me) => ({ uid: me.uid, content: 'Hello' });
const cases = [
  //                                                              stranger friend blocked muted removed requester asked
  ['get', '~', null, 200],
  ['list', '~/profile', null, 200],
  ['get', '~/profile/intro', null, 200],
  ['get', '~/friend/ME', null, 200],
  ['set', `~/message/${time}1-ME`, message,                        [409,   kept,  200,    200,  200,    409,      409]],
  ['set', '~/verify_receive/ME', { type: 'pass', time },           [403,   200,   200,    200,  403,    403,     kept]],
  ['set', '~/verify_receive/ME', { type: 'decline', time }, 200],
  ['set', '~/verify_request/ME', { time, content: 'Me!' },         [kept,  kept,  200,    kept, kept,   kept,    kept]],
  ['set', '~/verify_receive/ME', { type: 'pass', time },           [403,   200,   200,    200,  403,    403,      200]],

  ['set', '~/friend/ME', { reject: false }, 403],
  ['delete', '~/friend/ME', null, 403],
  ['get', '~/friend/THIRD', null, 403],
  ['get', '~/blacklist/ME', null, 403],
  ['delete', '~/blacklist/ME', null, 403],
  ['set', '~/blacklist/THIRD', { add_time: time }, 403],
  ['set', '~/profile/intro', { intro: 'Mine' }, 403],
  ['delete', '~/profile/privacy', null, 403],
  ['delete', '~', null, 403],
  ['set', '~/asked/ME', { time }, 403],
  ['get', '~/verify_request/ME', null, 403],
  ['get', `~/message/${time}1-ME`, null, 403],
  ['delete', `~/message/${time}1-ME`, null, 403],
  ...['friend', 'blacklist', 'verify_request', 'verify_receive', 'message'].map((it) => ['list', `~/${it}`, null, 403]),

  ['set', '~/verify_request/THIRD', { time, content: 'Forged' }, 403],
  ['set', '~/verify_receive/THIRD', { type: 'pass', time }, 403],
  ['set', `~/message/${time}2-THIRD`, message, 403],
  ['set', `~/message/${time}2-ME`, () => message(third), 403],
  ['set', '~/message/soon-ME', message, 403],
  ['set', '~/verify_request/ME', { time, content: 'Hi', more: 1 }, 400],
  ['set', '~/verify_request/ME', { time: 'now', content: 'Hi' }, 400],
  ['set', '~/verify_request/ME', { time, content: '\ud800' }, 400],
  ['set', '~/verify_request/ME', { time, content: 'x'.repeat(501) }, 413],

  ['list', 'user/user/user', null, 403],
  ['list', 'user/email/email', null, 403],
  ['set', `user/email/email/${owner.email}`, { uid: third.uid }, 403],
  ['delete', `user/email/email/${owner.email}`, null, 403],
  ['get', '~/profile/../blacklist/ME', null, 403],
  ['get', '~/profile/constructor', null, 403],
  ['list', '~/__proto__', null, 403],
];

test('what is hidden is sent empty', async () => {
  const whole = { ...profile, account: { register_time: time, email: owner.email } };
  const empty = {
    ...profile,
    account: { register_time: '', email: '' },
    basic: { name: 'Momo', gender: '', birthday_year: 0, birthday_month: 0, birthday_day: 0 },
    last_online: { time: '' },
  };
  const onlyEmail = { ...empty, account: { register_time: '', email: owner.email } };
  const views = {
    Public: [whole, whole, whole, whole, whole, whole, whole],
    Friend: [empty, whole, whole, whole, empty, empty, onlyEmail],
    Hide: [empty, empty, empty, empty, empty, empty, empty],
  };
  for (const [to, seen] of Object.entries(views)) {
    await owner.own('set', 'profile/privacy', privacy(to));
    assert.deepEqual(await owner.own('list', 'profile'), { ...whole, privacy: privacy(to) });
    for (const [i, view] of seen.entries()) {
      const listed = await ok(callers[i].doc('list', owner, 'profile'));
      assert.deepEqual(listed, { ...view, privacy: privacy(to) }, `${to}, ${names[i]}`);
      assert.deepEqual(await ok(callers[i].doc('get', owner, 'profile/account')), view.account);
    }
  }
});

test('the search finds only the searchable, and a mute does not show', async () => {
  assert.deepEqual(await third.search('Owner@Example.org'), { uid: owner.uid });
  await owner.own('set', 'profile/privacy', { email_search: 'Not_Searchable' });
  assert.deepEqual(await third.search(owner.email), {});
  assert.deepEqual(await owner.search(third.email), {}, 'who has not said yet');
  assert.deepEqual(await ok(muted.doc('get', owner, `friend/${muted.uid}`)), { add_time: time, reject: false });
});

for (const [verb, path, data, outcomes] of cases) {
  test(`${verb} ${path}`, async () => {
    const got = [];
    for (const me of callers) {
      const before = JSON.stringify(await ownersTree());
      const body = { path: pathOf(path, me), data: typeof data === 'function' ? data(me) : data };
      const answer = await status(me.post(`/doc/${verb}`, body));
      const changed = JSON.stringify(await ownersTree()) !== before;
      got.push(changed ? answer === 200 && kept : answer);
    }
    assert.deepEqual(got, [...(outcomes.length ? outcomes : names.slice(1).fill(outcomes)), 401]);
  });
}

test('not even the owner makes friends, requests or an e-mail in his own tree', async () => {
  const refused = [
    ['profile/account', { email: 'other@example.org' }, 400],
    ['profile/more', { intro: 'Hello' }, 403],
    [`friend/${requester.uid}`, { add_time: time, reject: false }, 400],
    [`friend/${requester.uid}`, { reject: false }, 200],
    [`asked/${third.uid}`, { time }, 403],
    [`verify_request/${third.uid}`, { time, content: 'Hi' }, 403],
    [`verify_request/${owner.uid}`, { time, content: 'Hi' }, 403],
    [`message/${time}-${third.uid}`, message(third), 403],
  ];
  const before = await ownersTree();
  for (const [below, data, wanted] of refused) {
    assert.equal(await status(owner.doc('set', owner, below, data)), wanted, below);
  }
  assert.deepEqual(await ownersTree(), before);
});
