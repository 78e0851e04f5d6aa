// All settings: from the environment, or from the file `settings` in the data folder. docs/server.md explains them.
import { existsSync, mkdirSync, readFileSync, statfsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { parseEnv } from 'node:util';

export function giveUp(words) {
  console.error(words);
  process.exit(1);
}

const env = process.env;
// A relative folder counts for none, as in the game, which looks here for the address.
const home = env.XDG_DATA_HOME?.startsWith('/') ? env.XDG_DATA_HOME : join(homedir(), '.local/share');
const data = env.PIMO_DATA || join(home, 'pimo/service');
const file = join(data, 'settings');
let inFile = {};
try {
  mkdirSync(data, { recursive: true, mode: 0o700 });
  if (existsSync(file)) inFile = parseEnv(readFileSync(file, 'utf8'));
} catch (error) {
  giveUp(`The service cannot use its data folder: ${error.message}`);
}

const { bavail, bsize } = statfsSync(data);
if (bavail * bsize < 1_000_000) giveUp(`The disk is full: the service needs a megabyte for ${data}.`);

const known = new Set(['PIMO_DATA']);

function text(name) {
  known.add(name);
  return env[name] ?? inFile[name];
}

function number(name, usual, least = 1, most = Infinity) {
  const value = text(name) ? Number(text(name)) : usual;
  const bounds = most === Infinity ? `at least ${least}` : `${least} to ${most}`;
  if (!(value >= least && value <= most)) giveUp(`${name} must be a number, ${bounds}.`);
  return value;
}

const lastPort = 65_535;

export const settings = {
  data,
  note: join(data, 'address'),
  host: text('PIMO_HOST') || undefined, // all of this machine's addresses, of both kinds if it has them
  port: number('PIMO_PORT', 2567, 0, lastPort),
  address: text('PIMO_ADDRESS'),
  certificate: text('PIMO_CERTIFICATE'),
  key: text('PIMO_KEY'),
  redis: text('PIMO_REDIS'),
  postgres: text('PIMO_POSTGRES'),
  secret: text('PIMO_SECRET'),
  smtp: text('PIMO_SMTP'),
  mailFrom: text('PIMO_MAIL_FROM'),
};

export const limits = {
  bodyBytes: number('PIMO_BODY_BYTES', 65_536),
  requestsPerMinute: number('PIMO_REQUESTS_PER_MINUTE', 1200),
  triesPerMinute: number('PIMO_TRIES_PER_MINUTE', 20),
  mailsPerDay: number('PIMO_MAILS_PER_DAY', 40 * number('PIMO_MAILS_PER_MINUTE', 3)), // the second in older settings
  connectionsPerAddress: number('PIMO_CONNECTIONS_PER_ADDRESS', 250),
  roomsPerAddress: number('PIMO_ROOMS_PER_ADDRESS', 40),
  knocksPerAddress: number('PIMO_KNOCKS_PER_ADDRESS', 3),
  signUpsPerDay: number('PIMO_SIGN_UPS_PER_DAY', 200),
  storedBytesPerDay: number('PIMO_STORED_BYTES_PER_DAY', 20_000_000),
  doorSeconds: number('PIMO_DOOR_SECONDS', 300),
  messageBytes: number('PIMO_MESSAGE_BYTES', 4_194_304),
  messagesPerSecond: number('PIMO_MESSAGES_PER_SECOND', 30_000),
  bytesPerSecond: number('PIMO_BYTES_PER_SECOND', 2_000_000),
  doorBytesPerSecond: number('PIMO_DOOR_BYTES_PER_SECOND', 64_000),
  burstSeconds: number('PIMO_BURST_SECONDS', 16),
  backlogBytes: number('PIMO_BACKLOG_BYTES', 64_000_000),
};

for (const name of Object.keys(inFile)) if (!known.has(name)) console.error(`${file}: there is no setting ${name}.`);
if (settings.address && !/^([\w.-]+|\[[\da-f:.]+\])(:\d+)?$/i.test(settings.address)) {
  giveUp('PIMO_ADDRESS must be HOST or HOST:PORT, like play.example.org.');
}
if (Number(/:(\d+)$/.exec(settings.address)?.[1]) > lastPort) giveUp(`PIMO_ADDRESS: no port is above ${lastPort}.`);
if (!settings.certificate !== !settings.key) giveUp('PIMO_CERTIFICATE and PIMO_KEY go together.');
if (!settings.smtp !== !settings.mailFrom) giveUp('PIMO_SMTP and PIMO_MAIL_FROM go together.');
if (settings.smtp && !/^smtps?:$/.test(URL.parse(settings.smtp)?.protocol)) {
  giveUp('PIMO_SMTP must be like smtps://user:password@host.');
}
if (settings.secret && settings.secret.length < 32) giveUp('PIMO_SECRET needs at least 32 random characters.');
if (settings.redis && !(settings.address && settings.port)) {
  giveUp('With PIMO_REDIS each node needs its own PIMO_ADDRESS and a fixed PIMO_PORT.');
}
