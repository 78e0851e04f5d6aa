// ./serve reset-link EMAIL: prints the link that a reset mail would bring. The service may be running.
import { existsSync, readFileSync } from 'node:fs';
import { giveUp, settings } from '../settings.js';
import { db } from './database.js';
import { resetToken } from './library.js';
import { userWith } from './profile.js';
import { certificateNote, resetLink } from './reset.js';
import { wordsIn } from './words.js';

const email = process.argv[2].toLowerCase();
if (!(await userWith('email', email))) giveUp(`No account has the e-mail ${email}.`);

// The port on which the service last listened: it may have been set for that run alone.
const lastPort = existsSync(settings.note) && /:(\d+)\//.exec(readFileSync(settings.note, 'utf8'))?.[1];
const link = resetLink(await resetToken(email), lastPort || settings.port, 'english');
console.log(`Give this link to the owner of ${email}, and to nobody else. It works once, for an hour.\n`);
console.log([`  ${link}`, ...certificateNote(wordsIn('english'))].join('\n\n'));
await db.destroy();
