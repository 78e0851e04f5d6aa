// The mails, and the page with which a forgotten password is replaced.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import express from 'express';
import { Allowance } from '../allowance.js';
import { addressOf, callerAt } from '../callers.js';
import { publicPlace, selfSigned } from '../identity.js';
import { limits, settings } from '../settings.js';
import { Refusal } from '../web.js';
import { languageOf, wordsIn } from './words.js';

// A browser keeps what follows the # to itself, so the token is in no proxy's log either.
export const resetLink = (token, port, language) => `https://${publicPlace(port)}/reset/${language}#${token}`;

export const certificateNote = (words) => (selfSigned ? [words['service.reset.certificate']] : []);

const hour = 3600;
const day = 24 * hour;
const { mailsPerDay } = limits;
const inAll = new Allowance((10 * mailsPerDay) / day, day);
const mayMail = (who, most, seconds) => (callerAt(who).mails ??= new Allowance(most / seconds, seconds)).take();

// Or anybody could have strangers written to, until the mail's provider closes the account. A class may need what its
// address has in a day at once. `whom`: whose mails these are, by e-mail and account. An address's first five in a day
// don't hang on what others have asked for: a few addresses could use up all.
export function countMail({ socket }, ...whom) {
  const from = addressOf(socket);
  const may =
    mayMail(from, mailsPerDay, day) &&
    whom.every((one) => mayMail(one, 5, 5 * hour)) &&
    (mayMail(`first of ${from}`, 5, day) || inAll.take());
  if (!may) throw new Refusal(429, 'too many mails');
}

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

// Gives the answer's status.
async function mail(to, subject, paragraphs) {
  const { mailFrom } = settings;
  const from = mailFrom.includes('<') ? mailFrom : { name: 'PIMO PIMO', address: mailFrom };
  const headers = { 'auto-submitted': 'auto-generated' }; // or holiday answers come back
  try {
    const transport = await mailer();
    await transport.sendMail({ from, to, subject, headers, text: `${paragraphs.join('\n\n')}\n` });
    return 200;
  } catch (error) {
    // Not its words: a mail server may quote the link that it refuses.
    console.error(`A mail did not go out: ${error.code} ${error.responseCode ?? ''}`);
    return error.rejected && error.permanent ? 502 : 503; // that address is refused, or there is no mail for now
  }
}

export async function mailResetLink(to, language, token, port) {
  const words = wordsIn(language);
  const status = await mail(to, words['service.reset.subject'], [
    words['service.hello'],
    words['service.reset.asked'],
    resetLink(token, port, language),
    words['service.reset.once'],
    ...certificateNote(words),
    words['service.reset.ignore'],
  ]);
  if (status !== 200) throw new Refusal(status, 'the mail did not go out');
}

// To the old one. It doesn't name the new one, which may be a thief's or the owner's own secret.
export function mailNewAddress(to, language) {
  const words = wordsIn(language);
  return mail(to, words['service.moved.subject'], [
    words['service.hello'],
    words['service.moved.content'],
    words['service.moved.thief'],
  ]);
}

const page = readFileSync(join(import.meta.dirname, 'reset.html'), 'utf8');
const policy =
  "default-src 'none'; style-src 'unsafe-inline'; script-src 'unsafe-inline'; connect-src 'self'; " +
  "form-action 'none'; frame-ancestors 'none'";

const signs = { '&': '&amp;', '<': '&lt;', '"': '&quot;' };
const escaped = (text) => text.replace(/[&<"]/g, (sign) => signs[sign]);

export const resetPage = express.Router().get('/{:language}', (request, response) => {
  const words = wordsIn(languageOf(request.params.language));
  const spoken = page.replace(/{{([\w.]+)}}/g, (mark, key) => escaped(words[key]));
  response.set('content-security-policy', policy).send(spoken);
});
