// Nodes that share a Redis share their rooms. A game is sent to the room's node, and told how to recognise it.
import { setTimeout as sleep } from 'node:timers/promises';
import { publicAddress } from './identity.js';
import { giveUp, settings } from './settings.js';

// What Redis refuses only for now: its disk or its memory is full, it is being replaced, or has a new password.
const passing = /^(OOM|MISCONF|READONLY|NOREPLICAS|MASTERDOWN|LOADING|BUSY|NOAUTH|WRONGPASS) /;
let trouble = 'no answer'; // the last that it or the network said
const hear = ({ message }) => (trouble = message);

// Colyseus tells Redis much without waiting for the answer. A refusal would end the process, and all rooms with it; so
// whatever can't be told now is told again until it can.
function makePatient(line) {
  line.removeAllListeners('error').on('error', hear); // each try would be a line in the log
  Object.assign(line.options, {
    maxRetriesPerRequest: null,
    retryStrategy: () => 1000,
    reconnectOnError(error) {
      hear(error);
      return passing.test(error.message) && 2; // which asks again
    },
  });
}

async function watch(write) {
  for (;;) {
    await sleep(2000);
    trouble = 'no answer';
    const written = write();
    if ((await Promise.race([written, sleep(3000, 'late')])) !== 'late') continue;
    console.error(`PIMO_REDIS is away (${trouble}): rooms go on, but nobody can open or join one.`);
    await written;
    console.error('PIMO_REDIS is back.');
  }
}

export async function cluster() {
  if (!settings.redis) return {};
  if (!settings.postgres) console.error('Without PIMO_POSTGRES each node has accounts of its own.');
  const { RedisPresence } = await import('@colyseus/redis-presence');
  const { RedisDriver } = await import('@colyseus/redis-driver');
  const [presence, driver] = [new RedisPresence(settings.redis), new RedisDriver(settings.redis)];
  for (const line of [presence.pub, presence.sub, driver._client]) makePatient(line);
  // Colyseus's own is a transaction, of which no part can be told again.
  presence.hincrbyex = async (key, field, value, seconds) => {
    const sum = await presence.hincrby(key, field, value);
    await presence.expire(key, seconds);
    return sum;
  };

  const write = () => presence.pub.set('pimo', '').then(() => '', (error) => `says: ${error.message}`);
  const fault = await Promise.race([write(), sleep(5000).then(() => `is away (${trouble}).`)]);
  if (fault) giveUp(`PIMO_REDIS ${fault}`);
  watch(write);
  return { presence, driver, publicAddress: publicAddress(settings.port) };
}
