// The mails, and the page with which a forgotten password is replaced.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import express from 'express';
import { publicPlace, selfSigned } from '../identity.js';
import { settings } from '../settings.js';
import { Refusal } from '../web.js';

// A browser keeps what follows the # to itself, so the token is in no proxy's log either.
export const resetLink = (token, port) => `https://${publicPlace(port)}/reset#${token}`;

export const certificateNote = selfSigned
  ? 'This server has made its own certificate, so the browser will warn before it opens the page.\n'
  : '';

const letter = (link) => `Hello!

Somebody asked for a new password for your PIMO PIMO account.
If that was you, choose one here:

${link}

The link works once, for an hour.
${certificateNote}
If it wasn't you, do nothing: your password stays as it is.
`;

const goodbye = `Hello!

Your PIMO PIMO account now has another e-mail address, and no longer this one.

If that wasn't you, tell whoever runs the server on which you play.
`;

async function mailer() {
  const { createTransport } = await import('nodemailer');
  const url = new URL(settings.smtp);
  // Neither the link nor the mail account's password leaves this machine in the clear. The game waits 10 seconds.
  const requireTLS = !['localhost', '127.0.0.1', '[::1]'].includes(url.hostname);
  const usual = { requireTLS, connectionTimeout: 4000, greetingTimeout: 4000, socketTimeout: 8000 };
  for (const [name, value] of Object.entries(usual)) {
    if (!url.searchParams.has(name)) url.searchParams.set(name, value);
  }
  return createTransport(url.href);
}

// Whether it went out.
async function mail(to, subject, text) {
  const from = { name: 'PIMO PIMO', address: settings.mailFrom };
  try {
    const transport = await mailer();
    await transport.sendMail({ from, to, subject, text });
    return true;
  } catch (error) {
    // Not its words: a mail server may quote the link that it refuses.
    console.error(`A mail did not go out: ${error.code} ${error.responseCode ?? ''}`);
    return false;
  }
}

export async function mailResetLink(to, token, port) {
  const sent = await mail(to, 'Your new PIMO PIMO password', letter(resetLink(token, port)));
  if (!sent) throw new Refusal(502, 'the mail did not go out');
}

// To the old one. It doesn't name the new one, which may be a thief's or the owner's own secret.
export const mailNewAddress = (to) => mail(to, 'Your PIMO PIMO account has another e-mail', goodbye);

const page = readFileSync(join(import.meta.dirname, 'reset.html'), 'utf8');
const policy =
  "default-src 'none'; style-src 'unsafe-inline'; script-src 'unsafe-inline'; connect-src 'self'; " +
  "form-action 'none'; frame-ancestors 'none'";

export const resetPage = express.Router().get('/', (request, response) => {
  response.set('content-security-policy', policy).send(page);
});
