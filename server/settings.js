// All settings: from the environment, or from the file `settings` in the data folder. docs/server.md explains them.
import { existsSync, mkdirSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

const env = process.env;
const data = env.PIMO_DATA || join(env.XDG_DATA_HOME || join(homedir(), '.local/share'), 'pimo/service');
mkdirSync(data, { recursive: true, mode: 0o700 });
if (existsSync(join(data, 'settings'))) process.loadEnvFile(join(data, 'settings'));

export function giveUp(words) {
  console.error(words);
  process.exit(1);
}

function number(name, usual, least = 1) {
  const value = env[name] ? Number(env[name]) : usual;
  if (!(value >= least)) giveUp(`${name} must be a number, at least ${least}.`);
  return value;
}

export const settings = {
  data,
  note: join(data, 'address'),
  host: env.PIMO_HOST || '0.0.0.0',
  port: number('PIMO_PORT', 2567, 0),
  address: env.PIMO_ADDRESS,
  certificate: env.PIMO_CERTIFICATE,
  key: env.PIMO_KEY,
  redis: env.PIMO_REDIS,
  postgres: env.PIMO_POSTGRES,
  secret: env.PIMO_SECRET,
  smtp: env.PIMO_SMTP,
  mailFrom: env.PIMO_MAIL_FROM,
};

export const limits = {
  bodyBytes: number('PIMO_BODY_BYTES', 65_536),
  requestsPerMinute: number('PIMO_REQUESTS_PER_MINUTE', 1200),
  triesPerMinute: number('PIMO_TRIES_PER_MINUTE', 20),
  mailsPerMinute: number('PIMO_MAILS_PER_MINUTE', 3),
  connectionsPerAddress: number('PIMO_CONNECTIONS_PER_ADDRESS', 100),
  roomsPerAddress: number('PIMO_ROOMS_PER_ADDRESS', 8),
  doorSeconds: number('PIMO_DOOR_SECONDS', 300),
  messageBytes: number('PIMO_MESSAGE_BYTES', 4_194_304),
  messagesPerSecond: number('PIMO_MESSAGES_PER_SECOND', 2000),
  bytesPerSecond: number('PIMO_BYTES_PER_SECOND', 2_000_000),
  doorBytesPerSecond: number('PIMO_DOOR_BYTES_PER_SECOND', 64_000),
  burstSeconds: number('PIMO_BURST_SECONDS', 16),
  backlogBytes: number('PIMO_BACKLOG_BYTES', 64_000_000),
};

if (!settings.certificate !== !settings.key) giveUp('PIMO_CERTIFICATE and PIMO_KEY go together.');
if (!settings.smtp !== !settings.mailFrom) giveUp('PIMO_SMTP and PIMO_MAIL_FROM go together.');
if (settings.smtp && !/^smtps?:$/.test(URL.parse(settings.smtp)?.protocol)) {
  giveUp('PIMO_SMTP must be like smtps://user:password@host.');
}
if (settings.secret && settings.secret.length < 32) giveUp('PIMO_SECRET needs at least 32 random characters.');
if (settings.redis && !(settings.address && settings.port)) {
  giveUp('With PIMO_REDIS each node needs its own PIMO_ADDRESS and a fixed PIMO_PORT.');
}
