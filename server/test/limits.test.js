// Each limit, set low on a service of its own.
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { describe, test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { connect } from 'node:tls';
import { create, enter, lobby, post, reach, startService } from './player.js';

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

  const door = { PIMO_DOOR_BYTES_PER_SECOND: 640_000, PIMO_BURST_SECONDS: 1 };
  limited('the door has less', door, async ({ host, guest }) => {
    const before = await stream(guest, 'M', host, 10, 10_000);
    assert.ok(before > 1);
    host.say('admit', 'G');
    assert.ok((await stream(guest, 'M', host, 100, 10_000)) < 5 * before);
  });

  limited('what comes byte by byte is ended', {}, async ({ address, guest }) => {
    const request = await reach(address);
    request.write('POST /matchmake/joinOrCreate/lobby HTTP/1.1\r\nHost: x\r\nContent-Length: 60000\r\n\r\n');
    const seat = guest.socket._socket;
    seat.write(Buffer.from('82ff00000000003d090000000000', 'hex')); // the head of a frame of 4 MB
    for (const socket of [request, seat]) {
      socket.on('error', () => {});
      let pieces = 0;
      while (!socket.destroyed) {
        await new Promise((resolve) => socket.write('x', resolve));
        ++pieces;
      }
      assert.ok(pieces < 20_000);
    }
  });

  limited('so is who asks again without waiting for his answer', {}, async ({ address }) => {
    for (const headers of ['Host: x', 'Host: x\r\nExpect: x', 'No-Host: x']) {
      const socket = await reach(address);
      socket.on('error', () => {}).write(`GET / HTTP/1.1\r\n${headers}\r\n\r\n`.repeat(100));
      const answers = Buffer.concat(await socket.toArray().catch(() => []));
      assert.ok(answers.length < 1000, headers);
    }
  });

  limited('who waits may ask on, however quickly', {}, async ({ address }) => {
    const socket = await reach(address);
    for (let i = 0; i < 1000; ++i) {
      socket.write('GET / HTTP/1.1\r\nHost: x\r\n\r\n');
      const [answer] = await once(socket, 'data');
      assert.match(String(answer), /^HTTP\/1.1 404/);
    }
    socket.destroy();
  });

  limited('nobody can change his keys without end', {}, async ({ address }) => {
    const [host, port] = address.split(/[:/]/);
    const socket = connect({ host, port, rejectUnauthorized: false, minVersion: 'TLSv1.3' });
    await assert.rejects(once(socket, 'secureConnect'));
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

  limited('and of a household only one', { PIMO_BACKLOG_BYTES: 30_000_000 }, async ({ address, host, guest }) => {
    const household = [guest];
    for (const nick of '12345678') household.push(await enter(address, host, nick));
    for (const nick of 'G12345678') host.say('admit', nick);
    for (const { socket } of household) socket.pause();
    while (!host.heard.some(([type]) => type === 'left')) {
      host.say('m', [0, Buffer.alloc(250_000)]);
      await host.settle();
    }
    await sleep(500);
    assert.equal(host.heard.filter(([type]) => type === 'left').length, 1);
    for (const { socket } of household) socket.terminate();
  });

  limited('a line may pause for 10 seconds', {}, async ({ host, guest }) => {
    guest.socket.pause();
    await sleep(10_000);
    guest.socket.resume();
    await stream(host, 'G', guest, 1, 1);
  });

  limited('nobody waits at the door for ever', { PIMO_DOOR_SECONDS: 5 }, async ({ address, host, guest }) => {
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

  limited('but a class may knock at once where its teacher is', {}, async ({ address, host }) => {
    const pupils = Array.from({ length: 60 }, (_, i) => enter(address, host, `pupil${i}`).catch((status) => status));
    const refused = (await Promise.all(pupils)).filter((pupil) => pupil === 522);
    assert.equal(refused.length, 11); // the guest waits there, too
    await (await enter(address, host, 'friend', { from: '127.0.0.3' })).next('joined');
  });

  limited('or a household come back before its old seats are free', {}, async ({ address, host }) => {
    const knocks = (nick) => enter(address, host, nick, { from: '127.0.0.2' });
    for (const nick of '123') {
      await (await knocks(nick)).next('joined');
      host.say('admit', nick);
    }
    await host.settle();
    for (const nick of '123') assert.equal(await (await knocks(nick)).next('error'), 1);
    for (const nick of 'abc') await (await knocks(nick)).next('joined');
  });

  limited('nor can a few, whether they sit down or not', {}, async ({ address, host }) => {
    for (const from of ['127.0.0.2', '127.0.0.3', '127.0.0.4', '127.0.0.5']) {
      await enter(address, host, `sits${from.at(-1)}`, { from });
      for (const nick of ['x', 'y']) await post(address, `/matchmake/joinById/${host.seat.roomId}`, { nick }, {}, from);
    }
    const friend = await enter(address, host, 'friend', { from: '127.0.0.6' });
    await friend.next('joined');
    host.say('admit', 'friend');
    await stream(host, 'friend', friend, 1, 1);
  });

  // As the service sees an address of IPv4 where it listens to both kinds.
  const bothKinds = { PIMO_HOST: '::ffff:127.0.0.1', PIMO_ADDRESS: '127.0.0.1' };
  limited('a ban holds for whoever comes back with another nick', bothKinds, async ({ address, host }) => {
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
    assert.ok((await stream(calm, 1, calm, 2, 1)) < 5);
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
