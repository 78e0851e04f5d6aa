// What the lobby and the worlds share: no client can flood a room, stall it or end the process.
import { CloseCode, getMessageBytes, Protocol, Room } from '@colyseus/core';
import { Allowance } from './allowance.js';
import { limits } from './settings.js';
import { isSpoken } from './spoken.js';

export const frame = (type, value) => getMessageBytes.raw(Protocol.ROOM_DATA, type, value);

// Whoever does not keep up with reading loses the connection, rather than a message.
function keepsUp(socket) {
  if (socket.bufferedAmount <= limits.backlogBytes) return true;
  socket.terminate();
  return false;
}

export function deliver(client, bytes) {
  if (keepsUp(client.ref)) client.raw(bytes);
}

// A sender over a limit is not read for a while, which slows it and loses nothing.
export class Pace {
  messages = new Allowance(limits.messagesPerSecond, limits.burstSeconds);

  constructor(socket) {
    this.socket = socket;
    this.allow(limits.doorBytesPerSecond);
    for (const event of ['message', 'ping', 'pong']) socket.on(event, (data) => this.count(data.length));
    socket.on('ping', () => keepsUp(socket)); // the answers pile up like any message
    socket.on('close', () => clearTimeout(this.timer));
  }

  allow(bytesPerSecond) {
    this.bytes = new Allowance(bytesPerSecond, limits.burstSeconds);
  }

  count(size) {
    this.socket.pingCount = 0; // it is alive, even if its answer to a ping waits behind a long queue
    const wait = Math.max(this.messages.spend(1), this.bytes.spend(size));
    if (wait === 0) return;
    this.socket.pause();
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.socket.resume(), wait);
  }
}

export class GuardedRoom extends Room {
  patchRate = null; // there is no shared state to send

  // Colyseus's own entry for frames. It knows more kinds than the game speaks, and reads some of them unguarded.
  _onMessage(client, bytes) {
    try {
      if (!isSpoken(bytes)) throw new Error('not a frame of the game');
      super._onMessage(client, bytes);
    } catch {
      client.leave(CloseCode.WITH_ERROR);
    }
  }

  // Without this an exception in a handler would end the process.
  onUncaughtException(error, method) {
    if (!error.cause?.code) console.error(`${this.roomName}, ${method}: ${error.message}`);
  }
}
