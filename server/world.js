// A room. It passes on bytes that it never reads, names their true sender, and knows who is admitted.
import { CloseCode, ServerError } from '@colyseus/core';
import { Door, knockSeconds } from './door.js';
import { frame, GuardedRoom, Line } from './guarded.js';
import { limits } from './settings.js';

// A seat only rises: at the door it talks with the master alone; then it also hears the room; then it is a member.
const [atDoor, hearing, admitted] = [0, 1, 2];
const [toOthers, toMaster] = [0, 1];

// src/engine/rooms.cpp knows these numbers.
const [nickTaken, gone] = [1, 2];
const dismissed = 4100;
const smallBytes = 1000; // whatever is shorter is as much work
const places = 10; // who is at the door takes none; the game says it, too (src/net/guest_manager.h)

export class World extends GuardedRoom {
  maxClients = 100; // with all who only ask: from a few addresses nobody can keep the others out
  seats = new Map(); // by nick, the longest present first
  master = null;
  left = new Map(); // the last who went, by nick: they can still be banned
  door = new Door(() => this.members());
  seatReservationTimeout = knockSeconds;

  async onCreate({ metadata }) {
    await this.setMetadata(metadata);
    await this.setPrivate(true); // until its creator is in it
    this.on('m', (seat, message) => this.relay(seat, message));
    this.onMastersWord('hear', (seat) => this.hear(seat));
    this.onMastersWord('admit', (seat) => this.admit(seat));
    this.onMastersWord('dismiss', (seat) => this.dismiss(seat));
    this.on('ban', (sender, nick) => {
      if (sender === this.master && nick !== sender.nick) this.ban(nick);
    });
  }

  // Colyseus's own entry for whoever wants a seat. He need not ever open its socket, and then nobody sees him.
  async _reserveSeat(id, knock, ...more) {
    if (this.isFull() || (!knock.creator && !this.door.hears(knock))) return false;
    const given = await super._reserveSeat(id, knock, ...more);
    if (!given) this.door.forget(knock);
    return given;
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

  // Its creator has left it to her guests and opens her world again: what they are in is only a copy, and gets another
  // title. Her account says who she is, or else her address, which strangers don't share.
  async giveWay({ nick, address, account }, title) {
    const { master, metadata } = this;
    const isHers = metadata.account ? metadata.account === account : metadata.address === address;
    if (!isHers || !master) return false;
    if (master.creator) {
      // She may have lost her line, and be back before that shows. Without an account her nick says that it is her; so
      // nobody else at her address may have been here, and have heard it.
      const seen = [...this.seats.values(), ...this.left.values()].filter((one) => one !== master);
      const isAlone = nick === master.nick && !seen.some((one) => one.address === address);
      if (!master.line.isSilent() || !(metadata.account || isAlone)) return false;
      this.dismiss(master);
    }
    await this.setMetadata({ ...metadata, title });
    for (const seat of this.seats.values()) seat.line.send(frame('title', title));
    return true;
  }

  isFull() {
    return [...this.seats.values()].filter((seat) => seat.rank !== atDoor).length >= places;
  }

  onJoin(client, knock) {
    const { nick, address, creator } = knock;
    if (!creator && !this.master) throw new ServerError(gone, 'the room has ended');
    if (this.isFull()) throw new ServerError(gone, 'full since he asked');
    if (this.door.isBanned(knock)) throw new ServerError(gone, 'banned since he asked');
    if (this.seats.has(nick)) {
      this.door.forget(knock); // he comes again under another
      throw new ServerError(nickTaken, 'the nick is taken');
    }
    const seat = Object.assign(knock, { client, rank: atDoor, line: new Line(client.ref, address) });
    client.userData = seat;
    seat.line.send(frame('joined', creator ? [nick] : [this.master.nick, nick])); // he could take the others'
    this.seats.set(nick, seat);
    if (!creator) return this.wait(seat);
    this.admit(seat);
    this.appoint(seat);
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
    const reached = [...this.seats.values()].filter((seat) => this.reaches(sender, to, seat));
    for (const seat of reached) seat.line.send(stamped);
    sender.line.charge(reached.length * Math.ceil(stamped.length / smallBytes));
  }

  reaches(sender, to, seat) {
    if (to === toMaster) return seat === this.master;
    if (seat === sender || (sender.rank !== admitted && seat !== this.master)) return false;
    if (to === toOthers) return seat.rank >= hearing;
    return to === seat.nick && (seat.rank === admitted || sender === this.master);
  }

  wait(seat) {
    seat.waits = true;
    this.vouch(seat, this.master);
    this.beginPatience(seat);
  }

  // Only the service knows with which account somebody is signed in.
  vouch(seat, listener) {
    if (seat.account) listener.line.send(frame('account', [seat.nick, seat.account]));
  }

  beginPatience(seat) {
    clearTimeout(seat.patience);
    seat.patience = setTimeout(() => this.dismiss(seat), limits.doorSeconds * 1000);
  }

  hear(seat) {
    if (seat.rank !== atDoor) return;
    if (this.isFull()) return this.dismiss(seat);
    seat.rank = hearing;
    this.beginPatience(seat); // the download gets its own time
  }

  admit(seat) {
    this.hear(seat);
    if (seat.rank !== hearing) return;
    for (const member of this.members()) {
      this.vouch(member, seat);
      this.vouch(seat, member);
    }
    seat.rank = admitted;
    seat.line.allow(limits.doorBytesPerSecond);
    this.door.forget(seat);
    clearTimeout(seat.patience);
  }

  ban(nick) {
    const seat = this.seats.get(nick);
    if (!seat && !this.left.has(nick)) return;
    this.door.ban(seat ?? this.left.get(nick));
    if (seat) this.dismiss(seat);
    for (const other of this.seats.values()) {
      if (other.rank !== admitted && this.door.isBanned(other)) this.dismiss(other);
    }
  }

  // The socket closes behind all that was sent to it.
  dismiss(seat, code = dismissed) {
    seat.client.leave(code);
    this.vacate(seat);
  }

  vacate(seat) {
    clearTimeout(seat.patience);
    seat.waits = false;
    this.seats.delete(seat.nick);
    this.left.set(seat.nick, { nick: seat.nick, account: seat.account, address: seat.address });
    if (this.left.size > 100) this.left.delete(this.left.keys().next().value);
    if (seat === this.master) this.succeed();
    if (!this.master) return;
    const left = frame('left', [seat.nick, this.master.nick]);
    for (const other of this.seats.values()) {
      if (other === this.master || (seat.rank === admitted && other.rank >= hearing)) other.line.send(left);
    }
  }

  // Only a master has a world to send.
  appoint(seat) {
    this.master = seat;
    seat.line.allow(limits.bytesPerSecond);
  }

  // Whoever was on the way in had only the old master's word for it.
  succeed() {
    this.master = null;
    for (const seat of this.seats.values()) {
      if (seat.rank !== admitted) this.dismiss(seat);
    }
    const [oldest] = this.members();
    if (oldest) this.appoint(oldest);
    else setImmediate(() => this.disconnect(dismissed));
  }
}
