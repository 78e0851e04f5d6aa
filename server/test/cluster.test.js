// A node whose Redis fails, where redis-server is installed.
import assert from 'node:assert/strict';
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { connect, createServer } from 'node:net';
import { test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { create, startService } from './player.js';

const master = 1;
const skip = spawnSync('redis-server', ['--version']).error && 'redis-server is not installed';

async function freePort() {
  const probe = createServer().listen(0, '127.0.0.1');
  await once(probe, 'listening');
  const { port } = probe.address();
  probe.close();
  return port;
}

test('rooms outlive a Redis that refuses, or is away', { skip }, async (context) => {
  const [port, own] = [await freePort(), await freePort()];
  const user = '--user pimo on >secret ~* &* +@all -@dangerous'; // as careful operators have it
  const startRedis = () => {
    const how = ['--port', port, '--bind', '127.0.0.1', '--save', '', ...user.split(' ')];
    const redis = spawn('redis-server', how, { stdio: 'ignore' });
    context.after(() => redis.kill('SIGKILL'));
    return redis;
  };
  const tell = async (words) => {
    const line = connect(port, '127.0.0.1');
    line.write(`${words}\r\n`);
    await once(line, 'data');
    line.destroy();
  };
  let redis = startRedis();
  while (await tell('config set min-replicas-to-write 0').catch(() => true)) await sleep(20);
  const { address, pid, gone, stop } = await startService({
    PIMO_REDIS: `redis://pimo:secret@127.0.0.1:${port}`,
    PIMO_ADDRESS: `127.0.0.1:${own}`,
    PIMO_PORT: own,
  });
  context.after(stop);
  const host = await create(address, 'Home', 'M');

  await tell('config set min-replicas-to-write 1'); // it has none, so it takes nothing
  const garden = create(address, 'Garden', 'M');
  await sleep(1500);
  await tell('config set min-replicas-to-write 0');
  await garden;
  redis.kill();
  await once(redis, 'exit');
  const lake = create(address, 'Lake', 'M');
  await sleep(1500);
  redis = startRedis();
  for (const player of [host, await garden, await lake]) {
    player.send(master, 'still here');
    await player.next('m');
  }

  redis.kill();
  await once(redis, 'exit');
  process.kill(pid, 'SIGTERM');
  assert.equal(await host.next('closed'), 4001);
  assert.deepEqual(await gone, [0, null]);
});
