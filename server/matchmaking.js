// The three requests that give a seat: in a lobby, in a new room, in a listed room. The game then opens its socket.
import { matchMaker } from '@colyseus/core';
import express from 'express';
import { signedIn } from './accounts/library.js';
import { addressOf } from './callers.js';
import { worlds } from './lobby.js';
import { limits } from './settings.js';
import { Refusal } from './web.js';

const [tooMany, fullOrGone, nameTaken] = [429, 522, 523];

const text = (value, most) =>
  typeof value === 'string' && value !== '' && Buffer.byteLength(value) <= most && !value.includes('\0') &&
  value.isWellFormed();
const whole = (value) => Number.isInteger(value) && value >= 0 && value <= 65_535;
const forms = {
  space: (value) => text(value, 200),
  name: (value) => text(value, 256),
  nick: (value) => text(value, 32) && /^[\w-]+$/.test(value),
  type: whole,
  width: whole,
  height: whole,
};

// Exactly these fields: nothing else that a client says gets to a room.
function fields(request, ...names) {
  const wrong = names.find((name) => !forms[name](request.body?.[name]));
  if (wrong) throw new Refusal(400, `bad ${wrong}`);
  return Object.fromEntries(names.map((name) => [name, request.body[name]]));
}

// Who asks for a seat in a room. The room tells its members the account; nobody else ever gets the token.
async function knocking(request) {
  const user = request.get('authorization') && (await signedIn(request).catch(() => null));
  return { address: addressOf(request.socket), account: user?.id };
}

async function create({ name: title, nick, ...rest }, { address, account }) {
  const all = (await worlds()).map((room) => room.metadata);
  if (all.some((room) => room.space === rest.space && room.title === title)) throw new Refusal(nameTaken, 'name taken');
  if (all.filter((room) => room.address === address).length >= limits.roomsPerAddress) {
    throw new Refusal(tooMany, 'too many rooms');
  }
  const metadata = { ...rest, title, address, since: Date.now() };
  return await matchMaker.create('world', { metadata, nick, address, account, creator: true });
}

// One creation after the other, so that each sees the rooms before it.
let lastCreation = Promise.resolve();

export const matchmaking = express.Router().use(express.json({ limit: limits.bodyBytes }));

matchmaking.post('/joinOrCreate/lobby', async (request, response) => {
  const options = { ...fields(request, 'space'), address: addressOf(request.socket) };
  response.json(await matchMaker.joinOrCreate('lobby', options));
});

matchmaking.post('/create/world', async (request, response) => {
  const plan = fields(request, 'space', 'name', 'nick', 'type', 'width', 'height');
  const from = await knocking(request);
  const creation = lastCreation.then(() => create(plan, from));
  lastCreation = creation.catch(() => {});
  response.json(await creation);
});

matchmaking.post('/joinById/:id', async (request, response) => {
  const options = { ...fields(request, 'nick'), ...(await knocking(request)) };
  const room = await matchMaker.getRoomById(request.params.id);
  const open = room?.name === 'world' && !room.private;
  const seat = open && (await matchMaker.joinById(room.roomId, options).catch(() => null));
  if (!seat) throw new Refusal(fullOrGone, 'full or gone');
  response.json(seat);
});
