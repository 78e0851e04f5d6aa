// The service under load, on this machine: $(server/setup) bench/rooms.mjs [ROOMS [NODES REDIS_URL]]
// In each room 8 players send 20 messages a second to the others, for 10 seconds.
import { readFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { create, enter, lobby, startService } from '../server/test/player.js';

const [roomCount, nodeCount] = [Number(process.argv[2] ?? 25), Number(process.argv[3] ?? 1)];
const [perRoom, perSecond, seconds, firstPort] = [8, 20, 10, 25_670];

const oneAddress = {
  PIMO_ROOMS_PER_ADDRESS: roomCount,
  PIMO_REQUESTS_PER_MINUTE: 10_000,
  PIMO_CONNECTIONS_PER_ADDRESS: 10_000,
};
const nodes = [];
for (let i = 0; i < nodeCount; ++i) {
  const cluster = nodeCount > 1 && { PIMO_REDIS: process.argv[4], PIMO_ADDRESS: '127.0.0.1', PIMO_PORT: firstPort + i };
  nodes.push(await startService({ ...oneAddress, ...cluster }));
}
const through = (i) => nodes[i % nodeCount].address;

const players = [];
for (let room = 0; room < roomCount; ++room) {
  const host = await create(through(room), `room ${room}`, '0');
  players.push(host);
  await host.next('joined');
  for (let nick = 1; nick < perRoom; ++nick) {
    players.push(await enter(through(nick), host, `${nick}`));
    await players.at(-1).next('joined');
    host.say('admit', `${nick}`);
  }
  await host.settle();
}
for (const { address } of nodes) {
  const listed = await (await lobby(address, 'eu')).next('rooms');
  const held = players.filter((player) => (player.seat.publicAddress ?? address) === address).length / perRoom;
  console.log(`${address.split('/')[0]} lists ${listed.length} rooms and holds ${held}`);
}

const delays = [];
let disordered = 0;
for (const player of players) {
  const last = {};
  player.hear = (type, value) => {
    if (type !== 'm') return;
    const [nick, , bytes] = value;
    const [number, sent] = String(bytes).split(' ').map(Number);
    if (number !== (last[nick] ?? -1) + 1) ++disordered;
    last[nick] = number;
    delays.push(performance.now() - sent);
  };
}

function usage({ pid }) {
  const stat = readFileSync(`/proc/${pid}/stat`, 'utf8').split(' ').map(Number);
  return { seconds: (stat[13] + stat[14]) / 100, megabytes: Math.round((stat[23] * 4096) / 1e6) };
}

async function talk(player, index) {
  const start = performance.now() + (index * 1000) / perSecond / players.length;
  for (let number = 0; number < perSecond * seconds; ++number) {
    await sleep(Math.max(0, start + (number * 1000) / perSecond - performance.now()));
    player.send(0, `${number} ${performance.now()}`.padEnd(40));
  }
  await player.settle();
}

const before = nodes.map(usage);
await Promise.all(players.map(talk));
await Promise.all(players.map((player) => player.settle()));

delays.sort((a, b) => a - b);
const delay = (part) => delays[Math.floor(delays.length * part)].toFixed(1);
const due = players.length * (perRoom - 1) * perSecond * seconds;
console.log(`${delays.length} of ${due} came, ${disordered} out of order`);
console.log(`one way: median ${delay(0.5)} ms, 99 in 100 within ${delay(0.99)} ms`);
for (const [i, now] of nodes.map(usage).entries()) {
  console.log(`node ${i + 1}: ${(now.seconds - before[i].seconds).toFixed(1)} s of processor, ${now.megabytes} MB`);
}
process.exit();
