// What holds for every request, whatever its route.
import express from 'express';
import { Allowance } from './allowance.js';
import { limits } from './settings.js';

// Thrown by a route: the answer's status, and a few words for whoever reads it.
export class Refusal extends Error {
  constructor(status, words) {
    super(words);
    this.status = status;
  }
}

const callers = new Map(); // by network address; who has been quiet is forgotten
setInterval(() => {
  for (const [address, allowance] of callers) {
    allowance.spend(0);
    if (allowance.left === allowance.most) callers.delete(address);
  }
}, 60_000).unref();

const connections = new Map(); // how many are open, by network address

// Before the handshake. A lobby's socket may stay for ever, so the rate of requests alone would not bound them.
export function countConnection(socket) {
  const address = socket.remoteAddress;
  const open = connections.get(address) ?? 0;
  if (open >= limits.connectionsPerAddress) return socket.destroy();
  connections.set(address, open + 1);
  socket.once('close', () => {
    const left = connections.get(address) - 1;
    if (left > 0) connections.set(address, left);
    else connections.delete(address);
  });
}

function gate(request, response, next) {
  // A body must say its length beforehand, so that no route can be made to swallow more.
  const { 'transfer-encoding': chunked, 'content-length': length } = request.headers;
  if (chunked || Number(length) > limits.bodyBytes) return response.set('connection', 'close').sendStatus(413);
  const address = request.socket.remoteAddress;
  if (!callers.has(address)) callers.set(address, new Allowance(limits.requestsPerMinute / 60, 60));
  if (callers.get(address).spend(1) > 0) throw new Refusal(429, 'too many requests');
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

// Only the address of a seat may become a socket.
export function isSeat(request) {
  const fits = /^\/[\w-]+\/[\w-]+\?sessionId=[\w-]+$/.test(request.url);
  if (!fits) request.socket.destroy();
  return fits;
}
