// /api/auth: the few calls of the account library that the game needs.
import { setTimeout as sleep } from 'node:timers/promises';
import { hashPassword } from 'better-auth/crypto';
import express from 'express';
import { addressOf, callerAt } from '../callers.js';
import { limits, settings } from '../settings.js';
import { Refusal } from '../web.js';
import { atomically, isDiskFull, type } from './database.js';
import { checked, newPassword, text } from './forms.js';
import { ask, email, endResetLinks, endSessions, forgiveTry, isStill, resetToken, signedIn } from './library.js';
import { userWith } from './profile.js';
import { countMail, mailNewAddress, mailResetLink } from './reset.js';
import { languageOf } from './words.js';

const word = text(128);
const shown = ({ id, email }) => ({ user: { id, email } });

// Only a few at once from each address: each takes one of its tries, until the password is seen to be right.
async function tryPassword(request, path, body) {
  const { entries } = callerAt(addressOf(request.socket));
  const turn = entries.shift();
  const entry = turn.then(() => ask(request, path, body));
  const over = entry.then(() => forgiveTry(request, path)).catch(() => {});
  // A lost connection to PostgreSQL may take minutes to show. A file answers, if only late on a busy machine.
  entries.push(turn.then(() => (type === 'postgres' ? Promise.race([over, sleep(5000)]) : over)));
  return await entry;
}

function count(request, what) {
  if (!callerAt(addressOf(request.socket))[what].take()) throw new Refusal(429, 'too many tries');
}

async function enter(request, response, path, body) {
  const { user, token, hash } = await tryPassword(request, path, body);
  // Nobody ever hears of this token then. A new account's password was compared with none.
  if (hash && !(await isStill(user.id, hash))) throw new Refusal(401, 'wrong e-mail or password');
  response.set('set-auth-token', token);
  return shown(user);
}

// Who is signed in and has typed his password.
async function owner(request, password) {
  const user = await signedIn(request);
  count(request, 'changes');
  const { hash } = await tryPassword(request, 'verify-password', { password });
  return { ...user, hash };
}

// Whole or not at all, and not if he has chosen another password on another device since.
const asOwner = ({ id, hash }, work) =>
  atomically([id], async (within) => {
    if (!(await isStill(id, hash, within))) throw new Refusal(403, 'wrong password');
    await work(within);
  });

// When an account is made or deleted in the same instant, the library fails without saying why.
const ifExists = (wanted, status, words) => (address) => async (error) => {
  if (error instanceof Refusal) throw error;
  const exists = Boolean(await userWith('email', address.toLowerCase()));
  throw exists === wanted ? new Refusal(status, words) : error;
};
const claiming = ifExists(true, 422, 'e-mail taken');
const entering = ifExists(false, 401, 'wrong e-mail or password');

const calls = {
  async 'sign-up/email'(request, response) {
    const body = checked(request.body, { email, password: newPassword });
    if (isDiskFull()) throw new Refusal(507, 'disk full');
    if (!callerAt(addressOf(request.socket)).signUps.take()) throw new Refusal(429, 'too many new accounts');
    return await enter(request, response, 'sign-up/email', { ...body, name: '' }).catch(claiming(body.email));
  },

  async 'sign-in/email'(request, response) {
    const body = checked(request.body, { email, password: word });
    count(request, 'signIns');
    return await enter(request, response, 'sign-in/email', body).catch(entering(body.email));
  },

  async 'get-session'(request) {
    return shown(await signedIn(request));
  },

  async 'sign-out'(request) {
    await ask(request, 'sign-out');
  },

  async 'change-email'(request) {
    const body = checked(request.body, { newEmail: email, password: word });
    const user = await owner(request, body.password);
    const now = { ...user, email: body.newEmail.toLowerCase() };
    const taken = await userWith('email', now.email);
    if (taken?.id === user.id) return shown(now); // perhaps only since a moment ago: he may ask twice at once
    // Apart from the reset mails of that e-mail: anybody may ask for those, and would stop this, too. A taken one costs
    // the account no mail, but counts at its address: nobody is to find out so who all has an account.
    if (settings.smtp) countMail(request, ...(taken ? [] : [user.id, `from ${user.email}`]));
    if (taken) throw new Refusal(422, 'e-mail taken');
    await asOwner(user, async (within) => {
      await within.updateTable('user').set({ email: now.email }).where('id', '=', user.id).execute();
      await endResetLinks(user.id, within);
    }).catch(claiming(now.email));
    if (settings.smtp) mailNewAddress(user.email, languageOf(request.body.language)); // nobody waits for it
    return shown(now);
  },

  // The caller keeps its token, so that it is not signed out if the answer gets lost.
  async 'change-password'(request) {
    const body = checked(request.body, { currentPassword: word, newPassword });
    const user = await owner(request, body.currentPassword);
    const password = await hashPassword(body.newPassword);
    await asOwner(user, async (within) => {
      await within.updateTable('account').set({ password }).where('userId', '=', user.id).execute();
      await endSessions(user.id, user.session, within);
      await endResetLinks(user.id, within);
    });
  },

  // The library would delete in several steps. Password, sessions and documents all hang on this one row.
  async 'delete-user'(request) {
    const user = await owner(request, checked(request.body, { password: word }).password);
    await asOwner(user, async (within) => {
      await endResetLinks(user.id, within);
      await within.deleteFrom('user').where('id', '=', user.id).execute();
    });
  },

  async 'request-password-reset'(request) {
    if (!settings.smtp) throw new Refusal(501, 'this server sends no mail');
    const to = checked(request.body, { email }).email.toLowerCase();
    countMail(request, to); // whether or not anybody has it, or the answer would tell
    const token = await resetToken(to, request);
    if (token) await mailResetLink(to, languageOf(request.body.language), token, request.socket.localPort);
  },

  async 'reset-password'(request) {
    await tryPassword(request, 'reset-password', checked(request.body, { token: word, newPassword }));
  },
};

const answering = (call) => async (request, response) => response.json((await call(request, response)) ?? {});

export const credentials = express.Router().use(express.json({ limit: limits.bodyBytes }));
for (const [path, call] of Object.entries(calls)) credentials.post(`/${path}`, answering(call));
credentials.get('/get-session', answering(calls['get-session']));
