// The service: one process on one port. ./serve starts it.
import './alone.js';
import { EventEmitter } from 'node:events';
import { renameSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:https';
import { setTimeout as sleep } from 'node:timers/promises';
import { CloseCode, Server } from '@colyseus/core';
import { WebSocketTransport } from '@colyseus/ws-transport';
import { credentials } from './accounts/credentials.js';
import { db, type } from './accounts/database.js';
import { documents } from './accounts/documents.js';
import { resetPage } from './accounts/reset.js';
import { cluster } from './cluster.js';
import { farewellMilliseconds, pingMilliseconds } from './guarded.js';
import { localAddress, publicAddress, tls, warnOfExpiry } from './identity.js';
import { Lobby } from './lobby.js';
import { matchmaking } from './matchmaking.js';
import { giveUp, limits, settings } from './settings.js';
import { countConnection, countPiece, isSeat, web } from './web.js';
import { World } from './world.js';

// Everything that the service answers over HTTPS. A further part of it is a further line.
const routes = {
  '/matchmake': matchmaking,
  '/api/auth': credentials,
  '/doc': documents,
  '/reset': resetPage,
};

const https = createServer({
  ...tls,
  maxVersion: 'TLSv1.2', // in 1.3 a client may change its key without end, and no event tells of it
  ecdhCurve: 'X25519:P-256', // the quickest; with 1.2 they would settle on a slow one
  requireHostHeader: false, // Node would answer by itself, past the gate in web.js
  handshakeTimeout: 10_000,
  headersTimeout: 10_000,
  requestTimeout: 30_000,
});
https.on('connection', countConnection).on('secureConnection', (socket) => socket.on('data', countPiece));
const remedies = {
  EADDRINUSE: 'Another program uses it. PIMO_PORT sets another port.',
  EACCES: 'Ports below 1024 are for the administrator. PIMO_PORT sets another.',
};
const cannotListen = ({ code }) => {
  const why = remedies[code] ?? `Is PIMO_HOST right? (${code})`;
  giveUp(`Cannot listen on ${settings.host ?? 'this machine'}, port ${settings.port}. ${why}`);
};
https.once('error', cannotListen);

const transport = new WebSocketTransport({
  noServer: true,
  maxPayload: limits.messageBytes,
  maxBufferedChunks: limits.messageBytes / 2048, // twice what the game needs; in crumbs a message takes far more memory
  allowSynchronousEvents: false, // one frame from each in turn: a flood does not keep the others waiting
  pingInterval: pingMilliseconds,
  pingMaxRetries: 10, // as patient as the game: silence_time in src/engine/wire.cpp
  closeTimeout: farewellMilliseconds,
}).attachToServer(https, { filter: isSeat });

EventEmitter.defaultMaxListeners = Infinity; // every lobby listens for rooms

// Colyseus would print a stack for every refused seat.
const firstLine = (words) => console.error(String(words).split('\n')[0]);
const logger = { ...console, error: firstLine };

const server = new Server({ transport, logger, greet: false, gracefullyShutdown: false, ...(await cluster()) });
server.define('lobby', Lobby).filterBy(['space']);
server.define('world', World).enableRealtimeListing();

async function sayGoodbye() {
  transport.shutdown(); // nobody else comes in
  const players = transport.wss.clients;
  for (const socket of players) socket.close(CloseCode.SERVER_SHUTDOWN);
  while (players.size > 0) await sleep(10);
  await Promise.race([server.gracefullyShutdown(false), sleep(1000)]); // the other nodes hear it, unless Redis is away
  if (type === 'sqlite') await db.destroy(); // which puts all into the one file
}

let ending = false;
function end(error) {
  if (ending) return;
  ending = true;
  if (error) console.error(error.stack ?? error);
  sayGoodbye().finally(() => process.exit(error ? 1 : 0));
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => end());
process.on('uncaughtException', end);

await server.listen(settings.port, settings.host);

// Our routes take the place of Colyseus's own, which hand a room whatever a client says.
const answer = web(routes);
https.off('error', cannotListen).removeAllListeners('request').on('request', answer).on('checkExpectation', answer);

// A game of this user that was given no address looks here.
const { port } = https.address();
const { note } = settings;
writeFileSync(`${note}.new`, `${localAddress(port)}\n`);
renameSync(`${note}.new`, note);

console.log(`The service is running; Ctrl+C ends it. Friends join with:\n\n  ./play --server ${publicAddress(port)}\n`);
warnOfExpiry();
setInterval(warnOfExpiry, 86_400_000);
