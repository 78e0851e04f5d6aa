// Who this node is: its certificate, and the address under which games reach and recognise it.
import { execFileSync } from 'node:child_process';
import { X509Certificate } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { hostname, networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { giveUp, settings } from './settings.js';

// Made once and kept: the fingerprint is part of the address that friends remember.
function ownCertificate() {
  const files = { cert: join(settings.data, 'certificate.pem'), key: join(settings.data, 'key.pem') };
  if (!existsSync(files.cert) || !existsSync(files.key)) {
    const how = 'req -x509 -newkey ec -pkeyopt ec_paramgen_curve:P-256 -nodes -days 36500 -subj /CN=pimo';
    execFileSync('openssl', [...how.split(' '), '-keyout', files.key, '-out', files.cert], { stdio: 'pipe' });
  }
  return files;
}

function load() {
  try {
    const files = settings.certificate ? { cert: settings.certificate, key: settings.key } : ownCertificate();
    return { cert: readFileSync(files.cert), key: readFileSync(files.key) };
  } catch (error) {
    giveUp(`The service has no certificate: ${error.message}`);
  }
}

export const tls = load();
const certificate = new X509Certificate(tls.cert);
const fingerprint = certificate.fingerprint256.replaceAll(':', '').toLowerCase();
export const selfSigned = certificate.verify(certificate.publicKey);
const everywhere = ['0.0.0.0', '::'].includes(settings.host);
const bracketed = (host) => (host.includes(':') ? `[${host}]` : host);

function likelyHost() {
  const named = /DNS:([\w.-]+)/.exec(certificate.subjectAltName ?? '');
  if (named && !selfSigned) return named[1];
  if (!everywhere) return bracketed(settings.host);
  const cards = Object.values(networkInterfaces()).flat();
  return cards.find((card) => card.family === 'IPv4' && !card.internal)?.address ?? hostname();
}

export function publicPlace(port) {
  const host = settings.address || likelyHost();
  return /:\d+$/.test(host) ? host : `${host}:${port}`;
}

// An authority vouches for a name; for any other certificate the address itself must.
export const publicAddress = (port) => (selfSigned ? `${publicPlace(port)}/${fingerprint}` : publicPlace(port));

export const localAddress = (port) => `${everywhere ? '127.0.0.1' : bracketed(settings.host)}:${port}/${fingerprint}`;
