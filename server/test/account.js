// A service for accounts, and users that speak its wire.
import assert from 'node:assert/strict';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { after } from 'node:test';
import { post, startService } from './player.js';

export const time = '20260102030405';
export const password = 'secret-1';

export async function accountService(settings = {}) {
  const service = await startService({ PIMO_TRIES_PER_MINUTE: 1000, PIMO_REQUESTS_PER_MINUTE: 100_000, ...settings });
  after(service.stop);
  const file = new DatabaseSync(join(service.data, 'accounts.sqlite'), { timeout: 5000 });
  return { ...service, sql: async (text) => file.prepare(text).all() };
}

export const privacy = (to, email_search = 'Searchable') => {
  return { gender: to, birthday: to, email_visible: to, last_online: to, register_time: to, email_search };
};

export const status = async (answer) => (await answer).status;

export async function ok(answer) {
  const { status, body } = await answer;
  assert.equal(status, 200, body.error);
  return body;
}

export class User {
  constructor(service, name) {
    this.service = service;
    this.email = `${name}@example.org`;
  }

  static async signedUp(service, name) {
    const user = new User(service, name);
    await ok(user.enter('sign-up'));
    return user;
  }

  post(path, body, headers) {
    return post(this.service.address, path, body, { authorization: `Bearer ${this.token}`, ...headers });
  }

  auth(path, body = {}, headers = {}) {
    return this.post(`/api/auth/${path}`, body, headers);
  }

  async enter(how, typed = password) {
    const answer = await this.auth(`${how}/email`, { email: this.email, password: typed });
    if (answer.token) Object.assign(this, { token: answer.token, uid: answer.body.user.id });
    return answer;
  }

  doc(verb, owner, below, data) {
    return this.post(`/doc/${verb}`, { path: `user/user/user/${owner.uid}/${below}`, data });
  }

  own(verb, below, data) {
    return ok(this.doc(verb, this, below, data));
  }

  search(email) {
    return ok(this.post('/doc/get', { path: `user/email/email/${email}` }));
  }

  request(other) {
    return this.doc('set', other, `verify_request/${this.uid}`, { time, content: 'Hi' });
  }

  answer(other, type) {
    return this.doc('set', other, `verify_receive/${this.uid}`, { type, time });
  }

  send(other, number = 1, content = 'Hello') {
    return this.doc('set', other, `message/${time}${number}-${this.uid}`, { uid: this.uid, content });
  }

  async befriend(other) {
    await ok(other.request(this));
    await ok(this.answer(other, 'pass'));
  }
}

export const users = (service, ...names) => Promise.all(names.map((name) => User.signedUp(service, name)));
