// The service: one process on one port. ./serve starts it.
import './alone.js';
import { EventEmitter } from 'node:events';
import { renameSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:https';
import { setTimeout as sleep } from 'node:timers/promises';
import { Server } from '@colyseus/core';
import { WebSocketTransport } from '@colyseus/ws-transport';
import { credentials } from './accounts/credentials.js';
import { documents } from './accounts/documents.js';
import { resetPage } from './accounts/reset.js';
import { pingMilliseconds } from './guarded.js';
import { localAddress, publicAddress, tls, warnOfExpiry } from './identity.js';
import { Lobby } from './lobby.js';
import { matchmaking } from './matchmaking.js';
import { giveUp, limits, settings } from './settings.js';
import { countConnection, isSeat, web } from './web.js';
import { World } from './world.js';

// Everything that the service answers over HTTPS. A further part of it is a further line.
const routes = {
  '/matchmake': matchmaking,
  '/api/auth': credentials,
  '/doc': documents,
  '/reset': resetPage,
};

// Nodes that share a Redis share their rooms. A game is sent to the room's node, and told how to recognise it.
async function cluster() {
  if (!settings.redis) return {};
  if (!settings.postgres) console.error('Without PIMO_POSTGRES each node has accounts of its own.');
  const { RedisPresence } = await import('@colyseus/redis-presence');
  const { RedisDriver } = await import('@colyseus/redis-driver');
  const presence = new RedisPresence(settings.redis);
  const inTime = await Promise.race([presence.get('pimo').then(() => true), sleep(5000)]);
  if (!inTime) giveUp('PIMO_REDIS does not answer.');
  return {
    presence,
    driver: new RedisDriver(settings.redis),
    publicAddress: publicAddress(settings.port),
  };
}

const https = createServer({ ...tls, handshakeTimeout: 10_000, headersTimeout: 10_000, requestTimeout: 30_000 });
https.on('connection', countConnection);
const remedies = {
  EADDRINUSE: 'Another program uses it. PIMO_PORT sets another port.',
  EACCES: 'Ports below 1024 are for the administrator. PIMO_PORT sets another.',
};
const cannotListen = ({ code }) => {
  const why = remedies[code] ?? `Is PIMO_HOST right? (${code})`;
  giveUp(`Cannot listen on ${settings.host}, port ${settings.port}. ${why}`);
};
https.once('error', cannotListen);

const transport = new WebSocketTransport({
  noServer: true,
  maxPayload: limits.messageBytes,
  allowSynchronousEvents: false, // one frame from each in turn: a flood does not keep the others waiting
  pingInterval: pingMilliseconds,
  pingMaxRetries: 3,
}).attachToServer(https, { filter: isSeat });

EventEmitter.defaultMaxListeners = Infinity; // every lobby listens for rooms

// Colyseus would print a stack for every refused seat.
const firstLine = (words) => console.error(String(words).split('\n')[0]);
const logger = { ...console, error: firstLine };

const server = new Server({ transport, logger, greet: false, ...(await cluster()) });
server.define('lobby', Lobby).filterBy(['space']);
server.define('world', World).enableRealtimeListing();
await server.listen(settings.port, settings.host);

// Our routes take the place of Colyseus's own, which hand a room whatever a client says.
https.off('error', cannotListen).removeAllListeners('request').on('request', web(routes));

// A game of this user that was given no address looks here.
const { port } = https.address();
const { note } = settings;
writeFileSync(`${note}.new`, `${localAddress(port)}\n`);
renameSync(`${note}.new`, note);

console.log(`The service is running; Ctrl+C ends it. Friends join with:\n\n  ./play --server ${publicAddress(port)}\n`);
warnOfExpiry();
setInterval(warnOfExpiry, 86_400_000);
