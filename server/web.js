// What holds for every request, whatever its route.
import express from 'express';
import { addressOf, callerAt } from './callers.js';
import { limits } from './settings.js';

// Thrown by a route: the answer's status, and a few words for whoever reads it.
export class Refusal extends Error {
  constructor(status, words) {
    super(words);
    this.status = status;
  }
}

// Before the handshake. A lobby's socket may stay for ever, so the rate of requests alone would not bound them.
export function countConnection(socket) {
  const caller = callerAt(addressOf(socket));
  if (caller.connections >= limits.connectionsPerAddress) return socket.destroy();
  ++caller.connections;
  socket.once('close', () => --caller.connections);
}

// What comes byte by byte costs the rooms as much for each as a message. No request has more than a few dozen pieces;
// a player's seat has its own measure (guarded.js).
const mostPieces = 100;
export function countPiece() {
  this.pieces = (this.pieces ?? 0) + 1;
  if (this.pieces > mostPieces) this.destroy();
}

// Games, browsers and proxies wait for an answer before they ask again. Who doesn't is cut off: what he piles up would
// all be worked on without a break. An answer's 'finish' would come too late: a quick client has asked again by then.
function isPiled({ socket }, response) {
  if (socket.asksNow || socket.answer?.writableEnded === false) return true;
  socket.answer = response;
  socket.asksNow = true;
  setImmediate(() => (socket.asksNow = false));
  return false;
}

function gate(request, response, next) {
  if (isPiled(request, response)) return request.socket.destroy();
  // A body must say its length beforehand, so that no route can be made to swallow more.
  const { 'transfer-encoding': chunked, 'content-length': length } = request.headers;
  if (chunked || Number(length) > limits.bodyBytes) return response.set('connection', 'close').sendStatus(413);
  if (!callerAt(addressOf(request.socket)).requests.take()) throw new Refusal(429, 'too many requests');
  request.socket.pieces = 0;
  next();
}

// Express knows this kind of handler by its four parameters.
function answerError(error, request, response, next) {
  if (!error.status) console.error(`${request.path}: ${error.message}`);
  response.status(error.status ?? 500).json({ error: error instanceof Refusal ? error.message : 'failed' });
}

export function web(routes) {
  const app = express().disable('x-powered-by').use(gate);
  for (const [path, router] of Object.entries(routes)) app.use(path, router);
  return app.use(answerError);
}

// Only the address of a seat may become a socket. Colyseus would take `constructor` for a room.
export function isSeat(request) {
  const [, room] = /^\/[\w-]+\/([\w-]+)\?sessionId=[\w-]+$/.exec(request.url) ?? [];
  const fits = room && !(room in {});
  if (!fits) request.socket.destroy();
  return fits;
}
