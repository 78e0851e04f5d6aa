// The service: one process on one port. ./serve starts it.
import { renameSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:https';
import { Server } from '@colyseus/core';
import { WebSocketTransport } from '@colyseus/ws-transport';
import { credentials } from './accounts/credentials.js';
import { documents } from './accounts/documents.js';
import { resetPage } from './accounts/reset.js';
import { localAddress, publicAddress, tls } from './identity.js';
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
  return {
    presence: new RedisPresence(settings.redis),
    driver: new RedisDriver(settings.redis),
    publicAddress: publicAddress(settings.port),
  };
}

const https = createServer({ ...tls, handshakeTimeout: 10_000, headersTimeout: 10_000, requestTimeout: 30_000 });
https.on('connection', countConnection);
const cannotListen = (error) =>
  giveUp(`Cannot listen on port ${settings.port} (${error.code}). Is the service running? PIMO_PORT sets another.`);
https.once('error', cannotListen);

const transport = new WebSocketTransport({
  noServer: true,
  maxPayload: limits.messageBytes,
  pingInterval: 2000,
  pingMaxRetries: 3,
}).attachToServer(https, { filter: isSeat });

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
