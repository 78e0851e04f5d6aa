// Who may knock at a room: nobody can fill it, or ring without end, from one address.
import { limits } from './settings.js';

export const knockSeconds = 15; // so long a seat is kept for its player, and a knock counts at least
const mostNear = 50; // at the master's own address, which may be a school's

export class Door {
  knocks = []; // as matchmaking.js makes them; they become the room's seats
  banned = [];

  constructor(members) {
    this.members = members;
  }

  hears(knock) {
    const now = performance.now();
    this.knocks = this.knocks.filter(({ waits, until }) => waits || until > now);
    const others = this.knocks.filter(({ address }) => address === knock.address);
    if (this.isBanned(knock) || others.length >= this.mostFrom(knock.address)) return false;
    knock.until = now + knockSeconds * 1000;
    this.knocks.push(knock);
    return true;
  }

  mostFrom(address) {
    const [master] = this.members();
    const most = limits.knocksPerAddress;
    return address === master?.address ? Math.max(mostNear, most) : most;
  }

  forget(knock) {
    Object.assign(knock, { waits: false, until: 0 });
  }

  ban({ nick, account, address }) {
    this.banned.push({ nick, account, address });
  }

  // The address counts unless a member shares it.
  isBanned({ nick, account, address }) {
    const shared = this.members().some((member) => member.address === address);
    return this.banned.some(
      (one) => one.nick === nick || (account && one.account === account) || (!shared && one.address === address),
    );
  }
}
