// The lobby of one space: tells its clients which rooms there are, and how many look for one.
import { matchMaker, subscribeLobby } from '@colyseus/core';
import { frame, GuardedRoom, Line } from './guarded.js';

const gatherMilliseconds = 100;
const lookAgainMilliseconds = 5000; // nobody announces the rooms of a node that died, or a seat that was never taken

export async function worlds() {
  return await matchMaker.query({ name: 'world' });
}

// Only what is meant for strangers: the metadata also holds the creator's network address.
function listed({ roomId, clients, metadata: { title, type, width, height } }) {
  return { roomId, clients, metadata: { title, type, width, height } };
}

export class Lobby extends GuardedRoom {
  async onCreate({ space }) {
    this.space = space;
    this.unsubscribe = await subscribeLobby(() => this.changed());
    this.watch = setInterval(() => this.changed(), lookAgainMilliseconds);
  }

  onJoin(client, { address }) {
    client.userData = { line: new Line(client.ref, address), told: {} };
    this.changed();
  }

  onLeave() {
    this.changed();
  }

  onDispose() {
    clearInterval(this.watch);
    this.unsubscribe?.();
  }

  changed() {
    this.due ??= setTimeout(() => {
      this.due = null;
      this.tell().catch((error) => console.error(`lobby: ${error.message}`));
    }, gatherMilliseconds);
  }

  async tell() {
    const rooms = (await worlds()).filter((room) => room.metadata.space === this.space && !room.private);
    rooms.sort((a, b) => a.metadata.since - b.metadata.since);
    const news = { count: frame('count', this.clients.length), rooms: frame('rooms', rooms.map(listed)) };
    for (const client of this.clients) {
      for (const [type, bytes] of Object.entries(news)) {
        if (!client.userData.told[type]?.equals(bytes)) client.userData.line.send(bytes);
      }
      client.userData.told = news;
    }
  }
}
