// Signing up and in, changes of e-mail and password, and the reset by mail and by command.
import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync, readdirSync } from 'node:fs';
import { get } from 'node:https';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { User, accountService, ok, password, privacy, status, users } from './account.js';

// A mail server that keeps what it gets, and refuses 550@ for good and 450@ for now.
const mails = [];
const sink = createServer(async (socket) => {
  socket.on('error', () => {}).write('220 sink\r\n');
  let mail = null;
  for await (const line of createInterface(socket)) {
    if (mail && line !== '.') {
      mail.push(line);
      continue;
    }
    if (mail) mails.push(mail.join('\n').replaceAll('=\n', ''));
    mail = line === 'DATA' ? [] : null;
    const [, answer = 250] = /<(\d+)@/.exec(line) ?? [];
    socket.write(`${mail ? 354 : answer} so\r\n`);
  }
});
await once(sink.listen(0, '127.0.0.1').unref(), 'listening');

const mailing = { PIMO_SMTP: `smtp://127.0.0.1:${sink.address().port}`, PIMO_MAIL_FROM: 'service@example.org' };
const [service, plain] = await Promise.all([
  accountService(mailing),
  accountService({ PIMO_TRIES_PER_MINUTE: 3 }),
]);

const tokenIn = (words) => /\/reset\/english#(\w+)/.exec(words)[1];
const reset = (user, token, newPassword) => status(user.auth('reset-password', { token, newPassword }));

test('each refusal has its own status', async () => {
  const [a] = await users(service, 'a1', 'b1');
  const cases = [
    ['sign-up/email', { email: 'A1@example.org', password }, 422],
    ['sign-up/email', { email: 'a/b@example.org', password }, 400],
    ['sign-up/email', { email: 'new@example.org', password: '12345' }, 400],
    ['sign-up/email', { email: 'new@example.org', password: 'with space' }, 400],
    ['sign-in/email', { email: a.email, password: 'wrong-one' }, 401],
    ['sign-in/email', { email: 'nobody@example.org', password }, 401],
    ['change-email', { newEmail: 'B1@example.org', password }, 422],
    ['change-email', { newEmail: 'new@example.org', password: 'wrong-one' }, 403],
    ['change-email', { newEmail: 'new@example.o', password }, 400],
    ['change-password', { currentPassword: 'wrong-one', newPassword: 'secret-2' }, 403],
    ['reset-password', { token: 'guessed', newPassword: 'secret-2' }, 410],
    ['update-user', { name: 'x' }, 404],
  ];
  for (const [path, body, wanted] of cases) assert.equal(await status(a.auth(path, body)), wanted, path);
});

test('a token as the database holds it opens nothing', async () => {
  const [a] = await users(service, 'a2');
  [{ token: a.token }] = await service.sql(`select token from session where "userId" = '${a.uid}'`);
  assert.equal(await status(a.auth('get-session')), 401);
});

test('index and profile follow a changed e-mail, and the old address hears of it', async () => {
  const [a, b] = await users(service, 'a3', 'b3');
  await a.own('set', 'profile/privacy', privacy('Public'));
  const user = { id: a.uid, email: 'new3@example.org' };
  for (let i = 0; i < 6; ++i) assert.equal(await status(a.auth('change-email', { newEmail: b.email, password })), 422);
  assert.deepEqual(await ok(a.auth('change-email', { newEmail: 'New3@example.org', password })), { user });
  assert.deepEqual(await ok(a.auth('change-email', { newEmail: 'New3@example.org', password })), { user });
  assert.deepEqual([await b.search(a.email), await b.search(user.email)], [{}, { uid: a.uid }]);
  assert.deepEqual(await ok(b.doc('get', a, 'profile/account')), { email: user.email });
  while (mails.length === 0) await sleep(10);
  const mail = mails.pop();
  assert.match(mail, /^To: a3@example\.org$/m);
  assert.doesNotMatch(mail, /new3/);
});

test('who asks twice at once for the same new e-mail is told both times that it is his', async () => {
  const [a] = await users(plain, 'a11');
  const ask = () => status(a.auth('change-email', { newEmail: 'new11@example.org', password }));
  assert.deepEqual(await Promise.all([ask(), ask()]), [200, 200]);
});

const change = (user, newPassword) => status(user.auth('change-password', { currentPassword: password, newPassword }));
const stays = async (user) => (await status(user.auth('get-session'))) === 200;

test('a new password signs out the other devices, however many, and whoever is just signing in', async () => {
  const [a] = await users(service, 'a4');
  const elsewhere = Array.from({ length: 8 }, () => new User(service, 'a4'));
  await ok(elsewhere[0].enter('sign-in'));
  await service.sql(`with recursive n(i) as (select 1 union all select i + 1 from n where i < 150)
    insert into session (id, token, "userId", "expiresAt", "createdAt", "updatedAt")
    select 'old' || i, i, "userId", "expiresAt", "createdAt", "updatedAt" from n
    join (select * from session where "userId" = '${a.uid}' limit 1)`);
  const entering = elsewhere.slice(1).map((user) => user.enter('sign-in'));
  assert.equal(await change(a, 'secret-2'), 200);
  await Promise.all(entering);
  assert.deepEqual(await Promise.all([a, ...elsewhere].map(stays)), [true, ...elsewhere.map(() => false)]);
  assert.deepEqual(await service.sql(`select id from session where id like 'old%'`), []);
  await ok(elsewhere[0].enter('sign-in', 'secret-2'));
});

test('of two who change a password at once one is refused', async () => {
  const [a] = await users(service, 'a9');
  const b = new User(service, 'a9');
  await ok(b.enter('sign-in'));
  const got = await Promise.all([change(a, 'secret-2'), change(b, 'secret-3')]);
  assert.equal(got.filter((one) => one === 200).length, 1);
  const [last, typed] = got[0] === 200 ? [a, 'secret-2'] : [b, 'secret-3'];
  assert.ok(await stays(last));
  await ok(last.enter('sign-in', typed));
});

test('a mailed link leads here, works once and leaves no trace', async () => {
  const [a, refused, deferred] = await users(service, 'a5', '550', '450');
  const ask = (email) => status(a.auth('request-password-reset', { email }, { host: 'thief.example' }));
  assert.deepEqual([await ask('nobody@example.org'), await ask(refused.email), mails], [200, 502, []]);
  assert.equal(await ask(deferred.email), 503);
  await ask(a.email);
  await ask(a.email);
  assert.match(mails[0], /\nhttps:\/\/127\.0\.0\.1:\d+\/reset\/english#/);
  const [first, second] = mails.map(tokenIn);
  assert.equal(await reset(a, first, 'x'.repeat(21)), 400);
  assert.equal(await reset(a, first, 'secret-2'), 200);
  assert.deepEqual([await reset(a, first, 'secret-3'), await reset(a, second, 'secret-3')], [410, 410]);
  assert.equal(await status(a.auth('get-session')), 401);
  await ok(a.enter('sign-in', 'secret-2'));

  const files = readdirSync(service.data).map((name) => readFileSync(join(service.data, name)));
  const written = Buffer.concat([...service.log, ...files]);
  for (const secret of [first, second, password, 'secret-2']) assert.ok(!written.includes(secret));
});

test('the mail and its page speak the language of the game that asks', async () => {
  const [a] = await users(service, 'a8');
  mails.length = 0;
  const links = { german: 'german', 'x#y': 'english' };
  for (const [language, named] of Object.entries(links)) {
    await ok(a.auth('request-password-reset', { email: a.email, language }));
    assert.match(mails.pop(), new RegExp(`/reset/${named}#\\w+\n`));
  }
  const page = async (language) => {
    const [response] = await once(
      get(`https://${service.address.split('/')[0]}/reset/${language}`, { rejectUnauthorized: false }),
      'response',
    );
    return Buffer.concat(await response.toArray()).toString();
  };
  assert.match(await page('german'), /<title>Neues Passwort/);
  assert.match(await page('..%2Fx'), /<title>New password/);
});

test('a class gets its mails at once, a flood ends, and nobody gets one mail after the other', async () => {
  const user = new User(await accountService({ ...mailing, PIMO_MAILS_PER_DAY: 40 }), 'a10');
  const ask = (name) => status(user.auth('request-password-reset', { email: `${name}@example.org` }));
  const got = [];
  for (let i = 0; i < 42; ++i) got.push(await ask(i < 6 ? 'friend' : `pupil${i}`));
  assert.deepEqual(got.flatMap((one, i) => (one === 200 ? [] : [i])), [5, 40, 41]);
});

test('without mail it says so, and a command gives the link', async () => {
  const [a] = await users(plain, 'a6');
  assert.equal(await status(a.auth('request-password-reset', { email: a.email })), 501);
  const env = { PATH: process.env.PATH, PIMO_DATA: plain.data, PIMO_HOST: '127.0.0.1' };
  const command = (...emails) =>
    String(execFileSync(join(import.meta.dirname, '../../serve'), ['reset-link', ...emails], { env }));
  const printed = command(a.email);
  assert.ok(printed.includes(`https://${plain.address.split('/')[0]}/reset/english#`));
  assert.equal(await reset(a, tokenIn(printed), 'secret-2'), 200);

  // With such an e-mail nobody can sign in.
  await plain.sql(`update user set email = 'a6@example.o' where id = '${a.uid}'`);
  assert.equal(await reset(a, tokenIn(command('a6@example.o', a.email)), 'secret-3'), 200);
  await ok(a.enter('sign-in', 'secret-3'));
});

test('a class can come in at once, and guess no more than before', async () => {
  const { address } = await accountService({ PIMO_TRIES_PER_MINUTE: 6 });
  const pupils = Array.from({ length: 10 }, (_, i) => new User({ address }, `pupil${i}`));
  const all = (how, typed) => Promise.all(pupils.map((pupil) => status(pupil.enter(how, typed))));
  const count = (statuses, wanted) => statuses.filter((one) => one === wanted).length;
  assert.equal(count(await all('sign-up'), 200), 10);
  assert.equal(count(await all('sign-in'), 200), 10);
  const guesses = await all('sign-in', 'wrong-one');
  assert.deepEqual([count(guesses, 401), count(guesses, 429)], [6, 4]);
  assert.equal(await status(pupils[0].enter('sign-in')), 429); // or the answer would tell who has guessed right
});

test('guessing ends after a few tries, whatever the headers claim', async () => {
  const guesser = new User(plain, 'a7');
  const got = [];
  for (const n of [1, 2, 3, 4]) {
    const headers = { 'x-address': `127.0.0.${n}`, 'x-forwarded-for': `127.0.0.${n}` };
    got.push(await status(guesser.auth('sign-in/email', { email: guesser.email, password }, headers)));
  }
  assert.deepEqual(got, [401, 401, 401, 429]);
});
