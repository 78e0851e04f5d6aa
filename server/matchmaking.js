// The three requests that give a seat: in a lobby, in a new room, in a listed room. The game then opens its socket.
import { matchMaker } from '@colyseus/core';
import express from 'express';
import { signedIn } from './accounts/library.js';
import { addressOf } from './callers.js';
import { worlds } from './lobby.js';
import { look, numbered } from './names.js';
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

// A room's creator may open it again (world.js). A room whose node has died gives way to everybody.
async function givesWay({ roomId, processId, metadata }, others, whom) {
  const title = numbered(metadata.title, others.map((room) => room.metadata.title));
  const asked = matchMaker.remoteRoomCall(roomId, 'giveWay', [whom, title]);
  return await asked.catch(async () => !(await matchMaker.healthCheckProcessId(processId)));
}

async function create({ name: title, nick, ...rest }, from, socket) {
  const all = await worlds();
  // With Redis away that took its time, and a room for who has given up would keep the name from him.
  if (socket.destroyed) throw new Refusal(fullOrGone, 'nobody waits for it');
  const own = all.filter((room) => room.metadata.address === from.address);
  if (own.length >= limits.roomsPerAddress) throw new Refusal(tooMany, 'too many rooms');

  const others = all.filter((room) => room.metadata.space === rest.space);
  const namesake = others.find((room) => look(room.metadata.title) === look(title));
  if (namesake && !(await givesWay(namesake, others, { nick, ...from }))) throw new Refusal(nameTaken, 'name taken');

  const since = namesake ? namesake.metadata.since - 1 : Date.now(); // listed before the copy that has given way
  const metadata = { ...rest, ...from, title, since };
  return await matchMaker.create('world', { metadata, nick, ...from, creator: true });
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
  const creation = lastCreation.then(() => create(plan, from, request.socket));
  lastCreation = creation.catch(() => {});
  response.json(await creation);
});

matchmaking.post('/joinById/:id', async (request, response) => {
  const options = { ...fields(request, 'nick'), ...(await knocking(request)) };
  const room = await matchMaker.getRoomById(request.params.id);
  const waits = !request.socket.destroyed; // or his tries while Redis was away would count as knocks
  const open = waits && room?.name === 'world' && !room.private;
  const seat = open && (await matchMaker.joinById(room.roomId, options).catch(() => null));
  if (!seat) throw new Refusal(fullOrGone, 'full or gone');
  response.json(seat);
});
