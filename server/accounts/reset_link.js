// ./serve reset-link EMAIL [NEW]: prints the link that a reset mail would bring. Before that the account gets the new
// e-mail, if there is one. The service may be running.
import { existsSync, readFileSync } from 'node:fs';
import { giveUp, settings } from '../settings.js';
import { db } from './database.js';
import { endResetLinks, email as isEmail, resetToken } from './library.js';
import { userWith } from './profile.js';
import { certificateNote, resetLink } from './reset.js';
import { wordsIn } from './words.js';

const [held, email = held] = process.argv.slice(2).map((typed) => typed.toLowerCase());
const user = await userWith('email', held);
if (!user) giveUp(`No account has the e-mail ${held}.`);
if (!isEmail(email)) giveUp(`Nobody can sign in with ${email}. Write another e-mail behind ${held}.`);
if (email !== held) {
  if (await userWith('email', email)) giveUp(`Another account has the e-mail ${email}.`);
  await db.updateTable('user').set({ email }).where('id', '=', user.id).execute();
  await endResetLinks(user.id); // whoever reads the old e-mail's post would have one
}

// The port on which the service last listened: it may have been set for that run alone.
const lastPort = existsSync(settings.note) && /:(\d+)\//.exec(readFileSync(settings.note, 'utf8'))?.[1];
const link = resetLink(await resetToken(email), lastPort || settings.port, 'english');
console.log(`Give this link to the owner of ${email}, and to nobody else. It works once, for an hour.\n`);
console.log([`  ${link}`, ...certificateNote(wordsIn('english'))].join('\n\n'));
await db.destroy();
