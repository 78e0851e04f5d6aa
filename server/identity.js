// Who this node is: its certificate, and the address under which games reach and recognise it.
import { execFileSync } from 'node:child_process';
import { X509Certificate } from 'node:crypto';
import { existsSync, readFileSync, renameSync } from 'node:fs';
import { hostname, networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { createSecureContext } from 'node:tls';
import { giveUp, settings } from './settings.js';

function read(files) {
  const pair = { cert: readFileSync(files.cert), key: readFileSync(files.key) };
  createSecureContext(pair); // throws if they are damaged, or don't belong together
  return pair;
}

// Made once and kept: the fingerprint is part of the address that friends remember.
function make(files) {
  const made = { cert: `${files.cert}.new`, key: `${files.key}.new` };
  const how = 'req -x509 -newkey ec -pkeyopt ec_paramgen_curve:P-256 -nodes -days 36500 -subj /CN=pimo';
  execFileSync('openssl', [...how.split(' '), '-keyout', made.key, '-out', made.cert], { stdio: 'pipe' });
  read(made); // a full disk may have cut them short
  renameSync(made.key, files.key);
  renameSync(made.cert, files.cert);
}

function load() {
  const own = { cert: join(settings.data, 'certificate.pem'), key: join(settings.data, 'key.pem') };
  const files = settings.certificate ? { cert: settings.certificate, key: settings.key } : own;
  try {
    if (files === own && !(existsSync(own.cert) && existsSync(own.key))) make(own);
    return read(files);
  } catch (error) {
    giveUp(`The service cannot use ${files.cert} and ${files.key}: ${error.message}`);
  }
}

export const tls = load();
const certificate = new X509Certificate(tls.cert);
const fingerprint = certificate.fingerprint256.replaceAll(':', '').toLowerCase();
export const selfSigned = certificate.verify(certificate.publicKey);

// A game that trusts an authority refuses an expired certificate. By its fingerprint it knows the service's own.
export function warnOfExpiry() {
  const days = Math.floor((certificate.validToDate - Date.now()) / 86_400_000);
  if (selfSigned || days >= 14) return;
  const when = days < 0 ? 'has expired: nobody can join' : `expires in ${days} days`;
  console.error(`The certificate ${settings.certificate} ${when}. Renew it, and start the service again.`);
}

const everywhere = [undefined, '0.0.0.0', '::'].includes(settings.host);
const bracketed = (host) => (host.includes(':') ? `[${host}]` : host);

// The number that friends see is a real card's: a bridge between containers has no device, nor has a tunnel.
function ownNumber() {
  const numbers = Object.entries(networkInterfaces()).flatMap(([card, all]) => {
    const isReal = existsSync(`/sys/class/net/${card}/device`);
    const seen = all.filter(({ internal, scopeid }) => !internal && !scopeid); // those with a scope hold for one cable
    return seen.map(({ address, family }) => ({ address, rank: 2 * isReal + (family === 'IPv4') }));
  });
  return numbers.sort((a, b) => b.rank - a.rank)[0]?.address;
}

function likelyHost() {
  const named = /DNS:([\w.-]+)/.exec(certificate.subjectAltName ?? '');
  if (named && !selfSigned) return named[1];
  if (!everywhere) return bracketed(settings.host);
  return bracketed(ownNumber() ?? hostname());
}

export function publicPlace(port) {
  const host = settings.address || likelyHost();
  return /:\d+$/.test(host) ? host : `${host}:${port}`;
}

// An authority vouches for a name; for any other certificate the address itself must.
export const publicAddress = (port) => (selfSigned ? `${publicPlace(port)}/${fingerprint}` : publicPlace(port));

export const localAddress = (port) => `${everywhere ? '127.0.0.1' : bracketed(settings.host)}:${port}/${fingerprint}`;
