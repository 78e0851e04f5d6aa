// Better Auth, which alone deals with passwords, sessions and reset tokens. No request reaches it as it came.
import { AsyncLocalStorage } from 'node:async_hooks';
import { randomBytes } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { betterAuth } from 'better-auth';
import { getIP } from 'better-auth/api';
import { verifyPassword } from 'better-auth/crypto';
import { getMigrations } from 'better-auth/db/migration';
import { bearer } from 'better-auth/plugins/bearer';
import { sql } from 'kysely';
import { homeBits } from '../callers.js';
import { giveUp, limits, settings } from '../settings.js';
import { Refusal } from '../web.js';
import { alone, db, type } from './database.js';
import { makeTable } from './store.js';

// It signs the tokens, so that those in a copy of the database open nothing.
function ownSecret() {
  const file = join(settings.data, 'secret');
  const kept = existsSync(file) && readFileSync(file, 'utf8');
  if (kept) return kept;
  const secret = randomBytes(32).toString('hex');
  writeFileSync(file, secret, { mode: 0o600 });
  return secret;
}

export const endResetLinks = (uid, within = db) => within.deleteFrom('verification').where('value', '=', uid).execute();

// All, or all but one.
export const endSessions = (uid, but = '', within = db) =>
  within.deleteFrom('session').where('userId', '=', uid).where('id', '!=', but).execute();

const inside = 'https://service.invalid'; // the library wants an address, but none of its links is used
const asking = new AsyncLocalStorage(); // what the library tells of a call besides its answer

const options = {
  baseURL: inside,
  secret: settings.secret || ownSecret(),
  database: { db, type, transaction: true },
  plugins: [bearer({ requireSignature: true })],
  emailAndPassword: {
    enabled: true,
    minPasswordLength: 6,
    password: {
      verify: (typed) => {
        asking.getStore().hash = typed.hash;
        return verifyPassword(typed);
      },
    },
    resetPasswordTokenExpiresIn: 3600,
    revokeSessionsOnPasswordReset: true,
    sendResetPassword: async ({ token }) => (asking.getStore().resetToken = token),
    onPasswordReset: async ({ user }) => {
      await endSessions(user.id); // also what began while the library ended them
      await endResetLinks(user.id);
    },
  },
  verification: { storeIdentifier: 'hashed' },
  rateLimit: {
    enabled: true,
    storage: 'database',
    customRules: {
      '/request-password-reset': false, // its mails are counted
      '/**': { window: 60, max: limits.triesPerMinute },
    },
  },
  advanced: { ipAddress: { ipAddressHeaders: ['x-address'], ipv6Subnet: homeBits } },
  telemetry: { enabled: false },
  // Its details may quote what it was given, so they stay out of the log.
  logger: { disabled: true },
  onAPIError: { throw: true },
};

try {
  await alone(async () => {
    const { runMigrations } = await getMigrations(options);
    await runMigrations();
    await makeTable(db);
  });
} catch (error) {
  giveUp(`The service cannot use its database: ${error.message || error.code}`);
}
const auth = betterAuth(options);

// The library's own check: with any other e-mail it lets nobody sign in, or have a new password.
const libraryEmail = auth.api.requestPasswordReset.options.body.shape.email;
export const email = (value) => value?.length <= 100 && libraryEmail.safeParse(value).success;

// A game signs in at every start and seldom out, and the library forgets only the sessions that come back too late.
const forgetOld = () => db.deleteFrom('session').where('expiresAt', '<', new Date().toISOString()).execute();
setInterval(() => forgetOld().catch(() => {}), 3_600_000).unref();

const headersOf = (request) =>
  new Headers({
    'content-type': 'application/json',
    authorization: request.get('authorization') ?? '',
    'x-address': request.socket.remoteAddress?.split('%')[0], // a link-local one also names its card
  });

// The library's refusals that the game or the reset page tell apart.
const refusals = {
  USER_ALREADY_EXISTS_USE_ANOTHER_EMAIL: [422, 'e-mail taken'],
  INVALID_EMAIL_OR_PASSWORD: [401, 'wrong e-mail or password'],
  INVALID_PASSWORD: [403, 'wrong password'],
  INVALID_TOKEN: [410, 'link used or too old'],
  UNAUTHORIZED: [401, 'signed out'],
  429: [429, 'too many tries'],
  400: [400, 'bad field'],
};

// One of the library's calls in the name of that request, counted against its sender's tries.
export async function ask(request, path, body = {}) {
  const how = { method: 'POST', headers: headersOf(request), body: JSON.stringify(body) };
  const told = {};
  const response = await asking.run(told, () => auth.handler(new Request(`${inside}/api/auth/${path}`, how)));
  const answer = await response.json().catch(() => ({}));
  if (response.ok) return { ...answer, ...told, token: response.headers.get('set-auth-token') };
  const refusal = refusals[answer.code] ?? refusals[response.status];
  throw refusal ? new Refusal(...refusal) : new Error(`the account library says ${answer.code ?? response.status}`);
}

// A right password, or a new account, was no guess.
export async function forgiveTry(request, path) {
  const key = `${getIP(headersOf(request), options)}|/${path}`;
  await db.updateTable('rateLimit').set({ count: sql`count - 1` }).where('key', '=', key).execute();
}

export async function signedIn(request) {
  const session = await auth.api.getSession({ headers: headersOf(request) }).catch((error) => {
    throw new Error(`the account library says ${error.body?.code ?? error.code}`);
  });
  if (!session) throw new Refusal(401, 'signed out');
  return { ...session.user, session: session.session.id };
}

// Whether the account still has the password with that hash: comparing takes so long that its owner may have
// chosen another. Until the transaction ends nobody else can.
export async function isStill(uid, hash, within = db) {
  const account = within.updateTable('account').where('userId', '=', uid).where('password', '=', hash);
  return (await account.set({ password: hash }).executeTakeFirst()).numUpdatedRows > 0;
}

// Nothing if nobody has that e-mail. Without a request it is whoever runs the service that asks.
export async function resetToken(email, request) {
  const body = { email };
  if (request) return (await ask(request, 'request-password-reset', body)).resetToken;
  const told = {};
  await asking.run(told, () => auth.api.requestPasswordReset({ body }));
  return told.resetToken;
}
