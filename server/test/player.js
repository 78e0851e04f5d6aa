// The real service as a child process, and players that speak its wire. For the tests and for bench/rooms.mjs.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { request } from 'node:https';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { connect } from 'node:tls';
import { pack, unpack } from 'msgpackr';
import WebSocket from 'ws';

process.setMaxListeners(0); // each service ends with the tests

export async function startService(settings = {}) {
  const data = mkdtempSync(join(tmpdir(), 'pimo-service-'));
  const env = { NODE_ENV: 'production', PATH: process.env.PATH, PIMO_DATA: data, PIMO_HOST: '127.0.0.1', PIMO_PORT: 0 };
  const child = spawn(process.execPath, [join(import.meta.dirname, '../main.js')], {
    env: { ...env, ...settings },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  const log = [];
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (words) => log.push(words));
  const stop = () => {
    child.kill('SIGKILL');
    rmSync(data, { recursive: true, force: true, maxRetries: 10 }); // it may still be writing its last file
  };
  process.once('exit', stop);
  const gone = once(child, 'exit');
  const [printed] = await Promise.race([once(child.stdout, 'data'), gone]);
  const address = /--server (\S+)/.exec(printed)?.[1];
  if (!address) throw new Error('the service did not start');
  return { address, pid: child.pid, data, log, stop, gone };
}

// As the game does it: no byte is sent before the certificate is the one that the address names.
export async function reach(address, localAddress) {
  const [host, port, fingerprint] = address.split(/[:/]/);
  const socket = connect({ host, port, localAddress, rejectUnauthorized: false }).setNoDelay();
  await once(socket, 'secureConnect');
  if (socket.getPeerCertificate().fingerprint256.replaceAll(':', '').toLowerCase() === fingerprint) return socket;
  socket.destroy();
  throw new Error('untrusted');
}

// `from` is one of this machine's own addresses, 127.x.y.z.
export async function post(address, path, body, headers = {}, from) {
  const socket = await reach(address, from);
  const options = { method: 'POST', path, headers: { 'content-type': 'application/json', ...headers } };
  const asked = request({ ...options, createConnection: () => socket }).end(JSON.stringify(body));
  const [response] = await once(asked, 'response');
  asked.on('error', () => {});
  const text = Buffer.concat(await response.toArray()).toString();
  const token = response.headers['set-auth-token'];
  return { status: response.statusCode, body: text.startsWith('{') ? JSON.parse(text) : text, token };
}

export class Player {
  heard = []; // [type, value], with 'error' and 'closed' among the types

  // Throws the status if there is no seat.
  static async seated(address, path, options, { token, from } = {}) {
    const headers = token && { authorization: `Bearer ${token}` };
    const { status, body } = await post(address, `/matchmake/${path}`, options, headers, from);
    if (status !== 200) throw status;
    const player = await new Player().open(body.publicAddress ?? address, body, from);
    // Before the creator has joined nobody else gets in.
    if (path === 'create/world') await Promise.race([player.find('joined'), sleep(30_000, null, { ref: false })]);
    return player;
  }

  async open(address, seat, from) {
    const tls = await reach(address, from);
    const url = `wss://node/${seat.processId}/${seat.roomId}?sessionId=${seat.sessionId}`;
    this.seat = seat;
    this.socket = new WebSocket(url, { createConnection: () => tls });
    this.socket.setMaxListeners(0); // each `settle` leaves one
    this.socket.on('error', () => {});
    this.socket.on('close', (code) => this.hear('closed', code));
    this.socket.on('message', (frame) => {
      if (frame[0] === 10) this.socket.send(Buffer.of(10));
      if (frame[0] === 11) this.hear('error', frame[1]);
      if (frame[0] === 13) this.hear(...unpack(frame.fill(0x92, 0, 1)));
    });
    await once(this.socket, 'open');
    return this;
  }

  hear(type, value) {
    this.heard.push([type, value]);
    this.wake?.();
  }

  say(type, value) {
    this.socket.send(Buffer.from(pack([type, value])).fill(13, 0, 1));
  }

  send(to, text) {
    this.say('m', [to, Buffer.from(text)]);
  }

  // Waits for the first of that type that fits, and gives its place.
  async find(wanted, fits = () => true) {
    for (;;) {
      const at = this.heard.findIndex(([type, value]) => type === wanted && fits(value));
      if (at >= 0) return at;
      await new Promise((resolve) => (this.wake = resolve));
    }
  }

  async next(wanted, fits) {
    const at = await this.find(wanted, fits);
    return this.heard.splice(at, 1)[0][1];
  }

  // Afterwards the service has dealt with all that this player said, and all that it sent here so far has come.
  async settle() {
    if (this.socket.readyState === WebSocket.CLOSED) return;
    this.socket.ping();
    await new Promise((resolve) => this.socket.once('pong', resolve).once('close', resolve));
  }
}

export const lobby = (address, space) => Player.seated(address, 'joinOrCreate/lobby', { space });
export const enter = (address, host, nick, who) =>
  Player.seated(address, `joinById/${host.seat.roomId}`, { nick }, who);
export const create = (address, name, nick, more = {}) =>
  Player.seated(address, 'create/world', { space: 'eu', name, nick, type: 1, width: 400, height: 200, ...more });
