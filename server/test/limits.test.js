// Each limit, set low on a service of its own.
import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { create, enter, lobby, post, startService } from './player.js';

function limited(name, settings, check) {
  test(name, async (context) => {
    const { address, stop } = await startService(settings);
    context.after(stop);
    const host = await create(address, 'room', 'M');
    const guest = await enter(address, host, 'G');
    await guest.next('joined');
    await check({ address, host, guest });
  });
}

// Gives the seconds that it took until all had come, in order.
async function stream(from, nick, to, count, size) {
  const start = performance.now();
  for (let i = 0; i < count; ++i) from.send(nick, String(i).padEnd(size));
  for (let i = 0; i < count; ++i) assert.equal(parseInt((await to.next('m'))[2]), i);
  return (performance.now() - start) / 1000;
}

const fewBytes = { PIMO_BYTES_PER_SECOND: 500_000, PIMO_BURST_SECONDS: 1 };
const fewMessages = { PIMO_MESSAGES_PER_SECOND: 200, PIMO_BURST_SECONDS: 1 };

describe('limits', { concurrency: 4 }, () => {
  limited('the usual ones let a large world through', {}, async ({ host, guest }) => {
    await stream(host, 'G', guest, 2000, 10_000);
    await stream(host, 'G', guest, 1, 4_000_000);
  });

  limited('too many bytes are slowed, not lost', fewBytes, async ({ host, guest }) => {
    assert.ok((await stream(host, 'G', guest, 150, 10_000)) > 1.5);
  });

  limited('so are too many messages', fewMessages, async ({ host, guest }) => {
    assert.ok((await stream(host, 'G', guest, 600, 1000)) > 1);
  });

  limited('the door has less', { PIMO_BURST_SECONDS: 1 }, async ({ host, guest }) => {
    assert.ok((await stream(guest, 'M', host, 30, 10_000)) > 1);
  });

  limited('too large a message ends its sender', { PIMO_MESSAGE_BYTES: 1000 }, async ({ host, guest }) => {
    guest.send('M', 'x'.repeat(1001));
    assert.equal(await guest.next('closed'), 1009);
    assert.deepEqual(await host.next('left'), ['G', 'M']);
  });

  limited('who does not read is dropped', { PIMO_BACKLOG_BYTES: 100_000 }, async ({ host, guest }) => {
    guest.socket.pause();
    const alive = setInterval(() => guest.socket.pong(), 500).unref();
    for (let i = 0; i < 8; ++i) {
      host.send('G', Buffer.alloc(3_500_000));
      await host.settle();
    }
    assert.deepEqual(await host.next('left'), ['G', 'M']);
    clearInterval(alive);
    guest.socket.terminate();
  });

  limited('nobody waits at the door for ever', { PIMO_DOOR_SECONDS: 2 }, async ({ address, host, guest }) => {
    host.say('admit', 'G');
    const late = await enter(address, host, 'L');
    host.say('hear', 'L');
    assert.equal(await late.next('closed'), 4100);
    await stream(host, 'G', guest, 1, 1);
  });

  limited('one address cannot take all seats', {}, async ({ address, host }) => {
    const ask = (nick) => post(address, `/matchmake/joinById/${host.seat.roomId}`, { nick }, {}, '127.0.0.2');
    const answers = await Promise.all([1, 2, 3, 4, 5, 6, 7, 8].map((n) => ask(`x${n}`)));
    assert.deepEqual(answers.map(({ status }) => status).sort(), [200, 200, 200, 522, 522, 522, 522, 522]);
    await (await enter(address, host, 'friend', { from: '127.0.0.3' })).next('joined');
  });

  limited('a ban holds for whoever comes back with another nick', {}, async ({ address, host }) => {
    const from = '127.0.0.2';
    const [one, two] = [await enter(address, host, 'one', { from }), await enter(address, host, 'two', { from })];
    host.say('ban', 'one');
    assert.deepEqual([await one.next('closed'), await two.next('closed')], [4100, 4100]);
    await assert.rejects(enter(address, host, 'three', { from }), (status) => status === 522);
    await (await enter(address, host, 'friend')).next('joined');
  });

  limited('who sends little is not slowed with his household', fewMessages, async ({ address, host }) => {
    const calm = await create(address, 'calm', 'C');
    for (let i = 0; i < 3000; ++i) host.send('G', 'flood');
    await sleep(500);
    assert.ok((await stream(calm, 1, calm, 2, 1)) < 1);
  });

  limited('one address has only so many rooms', { PIMO_ROOMS_PER_ADDRESS: 1 }, async ({ address }) => {
    await assert.rejects(create(address, 'second', 'M', { space: 'us' }), (status) => status === 429);
  });

  limited('and so many connections', { PIMO_CONNECTIONS_PER_ADDRESS: 5 }, async ({ address }) => {
    const seats = [];
    await assert.rejects(async () => {
      while (seats.length < 4) seats.push(await lobby(address, 'eu'));
    });
    for (const seat of seats) seat.socket.close();
    while (!(await lobby(address, 'eu').catch(() => null))) await sleep(100);
  });

  limited('and only so many requests', { PIMO_REQUESTS_PER_MINUTE: 2 }, async ({ address }) => {
    await assert.rejects(lobby(address, 'eu'), (status) => status === 429);
  });
});
