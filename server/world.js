// A room. It passes on bytes that it never reads, names their true sender, and knows who is admitted.
import { CloseCode, ServerError } from '@colyseus/core';
import { deliver, frame, GuardedRoom, Pace } from './guarded.js';
import { limits } from './settings.js';

// A seat only rises: at the door it talks with the master alone; then it also hears the room; then it is a member.
const [atDoor, hearing, admitted] = [0, 1, 2];
const [toOthers, toMaster] = [0, 1];

// src/engine/rooms.cpp knows these numbers.
const [nickTaken, gone] = [1, 2];
const dismissed = 4100;

export class World extends GuardedRoom {
  maxClients = 10;
  seats = new Map(); // by nick, the longest present first
  master = null;

  async onCreate({ metadata }) {
    await this.setMetadata(metadata);
    await this.setPrivate(true); // until its creator is in it
    this.on('m', (seat, message) => this.relay(seat, message));
    this.onMastersWord('hear', (seat) => this.hear(seat));
    this.onMastersWord('admit', (seat) => this.admit(seat));
    this.onMastersWord('dismiss', (seat) => this.dismiss(seat));
  }

  // A seat that is closed has no say, though its socket may still bring something.
  on(type, act) {
    this.onMessage(type, (client, value) => {
      if (this.holds(client.userData)) act(client.userData, value);
    });
  }

  onMastersWord(type, act) {
    this.on(type, (sender, nick) => {
      const seat = this.seats.get(nick);
      if (sender === this.master && seat && seat !== sender) act(seat);
    });
  }

  holds(seat) {
    return seat !== undefined && this.seats.get(seat.nick) === seat;
  }

  members() {
    return [...this.seats.values()].filter((seat) => seat.rank === admitted);
  }

  onJoin(client, { nick, creator }) {
    if (!creator && !this.master) throw new ServerError(gone, 'the room has ended');
    if (this.seats.has(nick)) throw new ServerError(nickTaken, 'the nick is taken');
    const seat = { client, nick, rank: atDoor, pace: new Pace(client.ref) };
    client.userData = seat;
    deliver(client, frame('joined', [...this.members().map((member) => member.nick), nick]));
    this.seats.set(nick, seat);
    if (!creator) return this.waitAtDoor(seat);
    this.master = seat;
    this.admit(seat);
    return this.setPrivate(false);
  }

  onLeave(client) {
    if (this.holds(client.userData)) this.vacate(client.userData);
  }

  relay(sender, message) {
    if (!Array.isArray(message) || !(message[1] instanceof Uint8Array)) {
      return this.dismiss(sender, CloseCode.WITH_ERROR);
    }
    const [to, bytes] = message;
    const stamped = frame('m', [sender.nick, sender === this.master, bytes]);
    for (const seat of this.seats.values()) {
      if (this.reaches(sender, to, seat)) deliver(seat.client, stamped);
    }
  }

  reaches(sender, to, seat) {
    if (to === toMaster) return seat === this.master;
    if (seat === sender || (sender.rank !== admitted && seat !== this.master)) return false;
    if (to === toOthers) return seat.rank >= hearing;
    return to === seat.nick && (seat.rank === admitted || sender === this.master);
  }

  waitAtDoor(seat) {
    clearTimeout(seat.patience);
    seat.patience = setTimeout(() => this.dismiss(seat), limits.doorSeconds * 1000);
  }

  hear(seat) {
    if (seat.rank !== atDoor) return;
    seat.rank = hearing;
    this.waitAtDoor(seat); // the download gets its own time
  }

  admit(seat) {
    if (seat.rank === admitted) return;
    seat.rank = admitted;
    seat.pace.allow(limits.bytesPerSecond);
    clearTimeout(seat.patience);
  }

  // The socket closes behind all that was sent to it.
  dismiss(seat, code = dismissed) {
    seat.client.leave(code);
    this.vacate(seat);
  }

  vacate(seat) {
    clearTimeout(seat.patience);
    this.seats.delete(seat.nick);
    if (seat === this.master) this.succeed();
    if (!this.master) return;
    const left = frame('left', [seat.nick, this.master.nick]);
    for (const other of this.seats.values()) {
      if (other === this.master || (seat.rank === admitted && other.rank >= hearing)) deliver(other.client, left);
    }
  }

  // Whoever was on the way in had only the old master's word for it.
  succeed() {
    this.master = null;
    for (const seat of this.seats.values()) {
      if (seat.rank !== admitted) this.dismiss(seat);
    }
    this.master = this.members()[0] ?? null;
    if (!this.master) setImmediate(() => this.disconnect(dismissed));
  }
}
