// /doc/get, list, set and delete: reads the path, finds its rule and applies it.
import express from 'express';
import { addressOf, callerAt } from '../callers.js';
import { limits } from '../settings.js';
import { Refusal } from '../web.js';
import { atomically, db, isDiskFull } from './database.js';
import { checked } from './forms.js';
import { email, signedIn } from './library.js';
import { search, userWith } from './profile.js';
import { rules } from './rules.js';
import { isUid, tree } from './store.js';

const entry = (table, name) => (Object.hasOwn(table, name) ? table[name] : undefined);

function allowed(term) {
  if (!term) throw new Refusal(403, 'not allowed');
  return term;
}

function fieldsToSet(rule, id, data) {
  const forms = rule.fields ?? rule.documents[id];
  const names = Object.keys(data ?? {});
  if (names.length === 0 || !names.every((name) => entry(forms, name))) throw new Refusal(400, 'bad fields');
  return checked(data, rule.fields ?? Object.fromEntries(names.map((name) => [name, forms[name]])));
}

async function belowUser(uid, verb, [owner, name, id], data) {
  const rule = allowed(entry(rules, name));
  const named = id && rule.about?.(id);
  allowed(verb === 'list' ? id === undefined : named || entry(rule.documents ?? {}, id));
  const rights = owner === uid ? rule.own : named === uid ? rule.named : rule.anyone;
  const act = allowed(rights?.[verb]);
  const call = (within) => {
    const trees = { me: tree(within, uid), owner: tree(within, owner) };
    return { ...trees, collection: trees.owner[name], id };
  };
  if (verb === 'get' || verb === 'list') return await act(call(db));

  const fields = verb === 'set' && fieldsToSet(rule, id, data);
  const other = owner === uid ? named || uid : owner;
  await atomically([uid, other], async (within, existing) => {
    if (!existing.has(uid)) throw new Refusal(401, 'signed out');
    await act({ ...call(within), other: existing.has(other) && tree(within, other), data: fields });
  });
}

// Many accounts could fill the disk together, each within its own limits. Not with profiles, which are written over.
function mustHaveSpace(request, uid) {
  if (isDiskFull()) throw new Refusal(507, 'disk full');
  if (/\/profile\/\w+$/.test(request.body?.path)) return;
  const rowBytes = 500; // even of an empty document
  const { 'content-length': bodyBytes = 0 } = request.headers;
  const size = Number(bodyBytes) + rowBytes;
  const caller = callerAt(addressOf(request.socket));
  if (!caller.shareOf(uid).take(size) && !caller.stored.take(size)) throw new Refusal(429, 'too much in a day');
}

async function serve(uid, verb, { path, data }) {
  if (typeof path !== 'string') throw new Refusal(400, 'bad path');
  const sought = /^user\/email\/email\/(.+)$/.exec(path)?.[1];
  if (sought && verb === 'get') return email(sought) ? await search(sought, uid) : {};

  const [, owner, name, id] = allowed(/^user\/user\/user\/(\w+)(?:\/(\w+)(?:\/([\w-]+))?)?$/.exec(path));
  allowed(isUid(owner));
  if (name) return await belowUser(uid, verb, [owner, name, id], data);
  allowed(verb === 'get');
  return (await userWith('id', owner)) && { a: true };
}

export const documents = express.Router().use(express.json({ limit: limits.bodyBytes }));

for (const verb of ['get', 'list', 'set', 'delete']) {
  documents.post(`/${verb}`, async (request, response) => {
    const { id } = await signedIn(request);
    if (verb === 'set') mustHaveSpace(request, id);
    response.json((await serve(id, verb, request.body ?? {})) ?? {});
  });
}
