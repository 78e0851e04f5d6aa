// Who may say and hear what in a room, against the real service.
import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { after, test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { users } from './account.js';
import { create, enter, lobby, Player, post, startService } from './player.js';

const { address, stop } = await startService({ PIMO_ROOMS_PER_ADDRESS: 100, PIMO_REQUESTS_PER_MINUTE: 10_000 });
after(stop);
const [others, master] = [0, 1];
let made = 0;

// M is master, A and B are members, H hears, D waits at the door, and X is master of another room.
async function room() {
  const all = { M: await create(address, `room ${++made}`, 'M'), X: await create(address, `other ${made}`, 'X') };
  for (const nick of 'DHAB') all[nick] = await enter(address, all.M, nick);
  for (const player of Object.values(all)) await player.next('joined');
  all.M.say('admit', 'B');
  all.M.say('admit', 'A');
  all.M.say('hear', 'H');
  await all.M.settle();
  return all;
}

// Plays the steps, and tells what came of them: "A<M*" is a message to A from M as master.
async function play(steps) {
  const all = await room();
  for (const [nick, type, value] of steps) {
    if (type === 'gone') all[nick].socket.close();
    else if (type === 'send') all[nick].send(value, 'hello');
    else all[nick].say(type, value);
    await all[nick].settle();
    // The service may notice a closed socket later than its owner does.
    if (all[nick].socket.readyState !== WebSocket.OPEN) await Promise.race([all.M.find('left'), all.A.find('left')]);
    for (const player of Object.values(all)) await player.settle();
  }
  const words = {
    m: ([from, isMaster]) => `<${from}${isMaster ? '*' : ''}`,
    left: ([who, now]) => `-${who}/${now}`,
    closed: (code) => (code === 4100 ? ':dismissed' : ':closed'),
  };
  const told = [...'MABHDX'].flatMap((nick) => all[nick].heard.map(([type, value]) => nick + words[type](value)));
  for (const player of Object.values(all)) player.socket.terminate();
  return told.join(' ');
}

const cases = [
  ['the master is heard by members and by who hears', [['M', 'send', others]], 'A<M* B<M* H<M*'],
  ['so is a member', [['A', 'send', others]], 'M<A B<A H<A'],
  ['the door reaches only the master', [['D', 'send', others], ['D', 'send', master], ['D', 'send', 'A']], 'M<D M<D'],
  ['hearing gives no voice', [['H', 'send', others], ['H', 'send', 'A']], 'M<H'],
  ['only the master reaches the door', [['M', 'send', 'D'], ['A', 'send', 'D'], ['A', 'send', 'H']], 'D<M*'],
  ['members reach each other', [['A', 'send', 'B']], 'B<A'],
  ['nothing passes between rooms', [['X', 'send', 'A'], ['X', 'dismiss', 'A'], ['X', 'send', others]], ''],
  [
    'only the master admits',
    [['D', 'admit', 'D'], ['A', 'admit', 'D'], ['A', 'hear', 'D'], ['B', 'send', others]],
    'M<B A<B H<B',
  ],
  ['only the master dismisses', [['A', 'dismiss', 'B'], ['D', 'dismiss', 'M'], ['M', 'dismiss', 'M']], ''],
  ['a sender cannot be forged', [['A', 'm', ['B', Buffer.of(1), 'M', true]]], 'M-A/M A:closed B-A/M H-A/M'],
  ['nor the word that somebody left', [['D', 'left', ['M', 'D']]], 'M-D/M D:closed'],
  ['the last message comes before the dismissal', [['M', 'send', 'D'], ['M', 'dismiss', 'D']], 'M-D/M D<M* D:dismissed'],
  ['a kick is told to the room', [['M', 'dismiss', 'A']], 'M-A/M A:dismissed B-A/M H-A/M'],
  [
    'the member longest present follows the master, and the door is cleared',
    [['M', 'gone'], ['A', 'send', others]],
    'M:closed A-M/A B-M/A B<A* H:dismissed D:dismissed',
  ],
];
for (const [name, steps, outcome] of cases) test(name, async () => assert.equal(await play(steps), outcome));

test('a nick, a name and a seat are given once, and there are ten seats', async () => {
  const { M, A } = await room();
  assert.equal(await (await enter(address, M, 'A')).next('error'), 1);
  assert.ok(await (await new Player().open(address, A.seat)).next('error'));
  const twins = await Promise.allSettled([create(address, 'twin', 'a'), create(address, 'twin', 'b')]);
  assert.deepEqual(twins.map((twin) => twin.reason).sort(), [523, undefined]);
  await create(address, 'twin', 'c', { space: 'us' });
  for (const nick of '6789') await enter(address, M, nick);
  const waiting = [await enter(address, M, '10'), await enter(address, M, '11')];
  assert.deepEqual(await waiting[0].next('joined'), ['M', '10']);
  for (const nick of ['D', '6', '7', '8', '9', '10', '11']) M.say('admit', nick);
  assert.equal(await waiting[1].next('closed'), 4100);
  await assert.rejects(enter(address, M, '12'), (status) => status === 522);
  waiting[0].send(others, 'I am the tenth');
  assert.equal((await M.next('m'))[0], '10');
});

test('a name that only looks like a taken one is taken', async () => {
  await create(address, 'Home', 'M');
  const taken = ['home ', 'Ho\u200bme', '\u202aHome', 'Ｈome', 'Hоme', 'НОМЕ', "Ho'me", 'Ho—me', `Home${'\u200b'.repeat(26)} 2`];
  for (const name of taken) {
    await assert.rejects(create(address, name, 'M'), (status) => status === 523, JSON.stringify(name));
  }
  for (const name of ['Home 2', 'Hom']) await create(address, name, 'M');
});

// Anna has opened a room, and has left a guest in it. Who gets the room's name?
const anna = { from: '127.0.0.2', nick: 'anna' };
const away = { from: '127.0.0.3', nick: 'x' };
const returns = [
  ['she, after a new start', anna, { ...anna, nick: 'new' }, true],
  ['a stranger', anna, away, false],
  ['she, signed in and elsewhere', { ...anna, account: 0 }, { ...away, account: 0 }, true],
  ['her neighbour', { ...anna, account: 0 }, { ...anna, account: 1 }, false],
  ['she, whose line has broken unseen', { ...anna, broken: true }, anna, true],
];
test('a room can be opened again by its creator, and what is left of it gets another name', async () => {
  const accounts = await users({ address }, 'anna', 'neighbour');
  const watcher = await lobby(address, 'br');
  for (const [index, [name, first, then, wanted]] of returns.entries()) {
    const title = `${index} Anna's wonderful, wide world`; // as long as a game shows it
    const open = ({ from, nick, account }) => {
      const plan = { space: 'br', name: title, nick, type: 1, width: 400, height: 200 };
      return Player.seated(address, 'create/world', plan, { from, token: accounts[account]?.token });
    };
    const opens = () => open(then).then(() => true, (status) => status !== 523);
    const host = await open(first);
    const guest = await enter(address, host, 'guest');
    await guest.next('joined');
    host.say('admit', 'guest');
    await host.settle();
    assert.equal(await opens(), false, `${name}, while Anna is there`);
    if (first.broken) {
      host.socket.pause();
      while (!(await opens())) await sleep(200);
    } else {
      host.socket.close();
      await guest.next('left');
      assert.equal(await opens(), wanted, name);
    }
    if (!wanted) continue;
    const copy = await guest.next('title');
    assert.equal(copy, `${title.slice(0, 28)} 2`);
    const listed = (rooms) => rooms.map((room) => room.metadata.title).filter((each) => [title, copy].includes(each));
    await watcher.next('rooms', (rooms) => String(listed(rooms)) === String([title, copy]));
  }
});

test('a joiner cannot call itself the creator', async () => {
  const { M } = await room();
  const sly = await Player.seated(address, `joinById/${M.seat.roomId}`, { nick: 'sly', creator: true });
  sly.send(master, 'who?');
  assert.deepEqual((await M.next('m')).slice(0, 2), ['sly', false]);
});

test('the service says who is signed in, and as whom', async () => {
  const { M } = await room();
  const [a, b] = await users({ address }, 'a', 'b');
  const [A, B] = [await enter(address, M, 'signedA', a), await enter(address, M, 'signedB', b)];
  const forger = await enter(address, M, 'forger', { token: `${a.token}x` });
  assert.deepEqual([await M.next('account'), await M.next('account')], [['signedA', a.uid], ['signedB', b.uid]]);
  M.say('admit', 'signedA');
  M.say('admit', 'forger');
  M.say('admit', 'signedB');
  assert.deepEqual([await A.next('account'), await B.next('account')], [['signedB', b.uid], ['signedA', a.uid]]);
  assert.deepEqual(await forger.next('account'), ['signedA', a.uid]);
  forger.say('account', ['forger', b.uid]);
  await forger.next('closed');
  assert.ok(!B.heard.some(([type]) => type === 'account'));
});

test('the lobby lists its own space, and a room ends with its last member', async () => {
  const watcher = await lobby(address, 'jp');
  assert.deepEqual(await watcher.next('rooms'), []);
  const host = await create(address, 'おうち', 'M', { space: 'jp' });
  const waiting = await enter(address, host, 'D');
  const metadata = { title: 'おうち', type: 1, width: 400, height: 200 };
  const list = await watcher.next('rooms', (rooms) => rooms[0]?.clients === 2);
  assert.deepEqual(list, [{ roomId: host.seat.roomId, clients: 2, metadata }]);
  host.socket.terminate();
  assert.equal(await waiting.next('closed'), 4100);
  await watcher.next('rooms', (rooms) => rooms.length === 0);
  const counts = watcher.heard.filter(([type]) => type === 'count');
  assert.deepEqual(counts, [['count', 1]]); // who is in a room is not in the lobby
  await create(address, 'おうち', 'M', { space: 'jp' });
});

test('bad requests are refused', async () => {
  const plan = { space: 'eu', name: 'fine', nick: 'M', type: 0, width: 1, height: 1 };
  const requests = [
    ['create/world', { ...plan, nick: '../M' }, 400],
    ['create/world', { ...plan, name: 'x'.repeat(257) }, 400],
    ['create/world', { ...plan, name: '\ud800' }, 400],
    ['create/world', { ...plan, width: 1.5 }, 400],
    ['create/world', { ...plan, name: 'x'.repeat(70_000) }, 413],
    ['create/world', plan, 413, { 'transfer-encoding': 'chunked' }],
    ['joinOrCreate/lobby', { space: {} }, 400],
    ['joinOrCreate/world', plan, 404],
    ['joinById/nothing', plan, 522],
    [`joinById/${(await lobby(address, 'eu')).seat.roomId}`, plan, 522],
  ];
  for (const [path, body, status, headers] of requests) {
    assert.equal((await post(address, `/matchmake/${path}`, body, headers)).status, status, path);
  }
});

test('a room outlives damaged frames', async () => {
  const { M, A } = await room();
  const frames = ['', '0d', '0ddbffffffff', '0da16d', '0da16dc1', '0da16d920000', '0dab636f6e7374727563746f72', '15ff'];
  frames.push(`0da46865617292a141dc0100${'80'.repeat(256)}`); // well formed, but millions of these take seconds to build
  for (const hex of frames) {
    const vandal = await enter(address, M, 'V');
    vandal.socket.send(Buffer.from(hex, 'hex'));
    await vandal.next('closed');
    await M.next('left');
  }
  A.send(others, 'still here');
  assert.equal(String((await M.next('m'))[2]), 'still here');
});

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  test(`after ${signal} the players know that it ends, and all accounts are in one file`, async () => {
    const service = await startService();
    const host = await create(service.address, 'Home', 'M');
    await users(service, 'anna');
    process.kill(service.pid, signal);
    assert.equal(await host.next('closed'), 4001);
    assert.deepEqual(await service.gone, [0, null]);
    assert.ok(!existsSync(`${service.data}/accounts.sqlite-wal`));
  });
}
