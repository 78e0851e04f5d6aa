// What one network address may cost the others. A home, a school or a proxy is one, however many play there.
import { isIPv6 } from 'node:net';
import { Allowance } from './allowance.js';
import { limits } from './settings.js';

class Caller {
  connections = 0;
  lines = new Set(); // of its players (guarded.js)
  requests = new Allowance(limits.requestsPerMinute / 60, 60);
  messages = new Allowance(limits.messagesPerSecond, limits.burstSeconds);
  signIns = new Allowance(limits.triesPerMinute / 20, 60); // three times as many as may fail
  changes = new Allowance(limits.triesPerMinute / 20, 60); // of passwords and so on: no flood of sign-ins stops them
  signUps = new Allowance(limits.signUpsPerDay / 86_400, 86_400);
  entries = Array(4).fill(Promise.resolve()); // of these three, no more at once than Node has threads for passwords
  stored = new Allowance(limits.storedBytesPerDay / 86_400, 86_400);
  shares = new Map(); // of that, by account: who stores little can do so, whatever his household does

  shareOf(uid) {
    if (!this.shares.has(uid)) this.shares.set(uid, new Allowance(this.stored.perSecond / 400, 86_400));
    return this.shares.get(uid);
  }

  isForgotten() {
    const allowances = Object.values(this).filter((one) => one instanceof Allowance);
    return this.connections === 0 && this.lines.size === 0 && allowances.every((allowance) => allowance.isFull());
  }
}

const callers = new Map(); // by address
setInterval(() => {
  for (const [address, caller] of callers) if (caller.isForgotten()) callers.delete(address);
}, 60_000).unref();

export function callerAt(address) {
  if (!callers.has(address)) callers.set(address, new Caller());
  return callers.get(address);
}

// A home has up to 2^72 addresses of IPv6, which begin alike.
export const homeBits = 56;
export function addressOf({ remoteAddress = '' }) {
  const address = remoteAddress.replace(/^::ffff:(?=\d+\.)/i, '');
  if (!isIPv6(address)) return address;
  const [head, tail] = address.split('::').map((part) => (part ? part.split(':') : []));
  const zeros = Array(tail ? 8 - head.length - tail.length : 0).fill('0');
  const groups = [...head, ...zeros, ...(tail ?? [])].map((group) => group.padStart(4, '0'));
  return groups.join('').slice(0, homeBits / 4);
}
