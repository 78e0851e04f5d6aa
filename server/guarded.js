// What the lobby and the worlds share: no client can flood a room, stall it or end the process.
import { CloseCode, getMessageBytes, Protocol, Room } from '@colyseus/core';
import { Allowance } from './allowance.js';
import { callerAt } from './callers.js';
import { limits } from './settings.js';
import { isSpoken } from './spoken.js';
import { countPiece } from './web.js';

export const frame = (type, value) => getMessageBytes.raw(Protocol.ROOM_DATA, type, value);

export const pingMilliseconds = 2000;
export const farewellMilliseconds = 2000; // so long a closed socket may still take what was sent to it
const asBytes = { binary: true };
const noticeableBytes = 1_000_000; // less than this may wait for anybody
const frameBytes = 500; // what a frame that waits takes besides its own bytes

// A player's connection. Who brings too much is not read for a while, which slows him and loses nothing; who does not
// keep up with reading is cut off.
export class Line {
  unsent = 0; // frames
  sent = () => --this.unsent;
  pausedUntil = 0;
  own = new Allowance(limits.messagesPerSecond / 40, limits.burstSeconds);

  constructor(socket, address) {
    this.socket = socket;
    this.caller = callerAt(address);
    this.caller.lines.add(this);
    this.allow(limits.doorBytesPerSecond / 32); // to ask and to show oneself: the master hears it, willing or not
    socket._socket.off('data', countPiece).on('data', () => this.charge(1));
    for (const event of ['message', 'ping', 'pong']) socket.on(event, (data) => this.count(data.length));
    socket.on('ping', () => this.keepUp()); // the answers pile up like any message
    socket.removeAllListeners('error'); // of which each would be a line in the log
    socket.on('error', () => setImmediate(() => socket.terminate())); // once it is told why, or it would be read on
    socket.on('close', () => {
      clearTimeout(this.timer);
      this.caller.lines.delete(this);
    });
  }

  allow(bytesPerSecond) {
    this.bytes = new Allowance(bytesPerSecond, limits.burstSeconds);
  }

  count(size) {
    this.charge(1);
    this.pause(this.bytes.spend(size));
  }

  // Each copy of a message is as much work as the message. Who sends little goes on, whatever his household does.
  charge(messages) {
    this.pause(Math.min(this.own.spend(messages), this.caller.messages.spend(messages)));
  }

  pause(wait) {
    const now = performance.now();
    if (wait > 0 && now + wait > this.pausedUntil) {
      this.pausedUntil = now + wait;
      this.socket.pause();
      clearTimeout(this.timer);
      this.timer = setTimeout(() => this.socket.resume(), wait);
    }
    // It is alive, even if its answer to a ping waits behind a long queue, or can't be read yet.
    this.socket.pingCount = Math.min(0, (now - this.pausedUntil) / pingMilliseconds);
  }

  isSilent() {
    return this.socket.pingCount >= 2; // a game answers at once
  }

  send(bytes) {
    ++this.unsent;
    this.socket.send(bytes, asBytes, this.sent);
    this.keepUp();
  }

  waiting() {
    return this.socket.bufferedAmount + this.unsent * frameBytes;
  }

  // All players of one address share what may wait for them, and the one furthest behind goes.
  keepUp() {
    if (this.waiting() < noticeableBytes) return;
    let [sum, last] = [0, this];
    for (const line of this.caller.lines) {
      sum += line.waiting();
      if (line.waiting() > last.waiting()) last = line;
    }
    if (sum <= limits.backlogBytes) return;
    this.caller.lines.delete(last); // or the next would go, too, before its socket has closed
    last.socket.terminate();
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
