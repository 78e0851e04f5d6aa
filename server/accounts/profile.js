// What others get to see of an account. Its e-mail is never copied into a document, so it can't be stale or forged.
import { db } from './database.js';
import { tree } from './store.js';

// By privacy setting: the document, and what stands there in place of what is hidden.
const hidden = {
  gender: ['basic', { gender: '' }],
  birthday: ['basic', { birthday_year: 0, birthday_month: 0, birthday_day: 0 }],
  email_visible: ['account', { email: '' }],
  register_time: ['account', { register_time: '' }],
  last_online: ['last_online', { time: '' }],
};

export const userWith = (column, value) =>
  db.selectFrom('user').select(['id', 'email']).where(column, '=', value).executeTakeFirst();

export async function wholeProfile({ owner }) {
  const user = await userWith('id', owner.uid);
  if (!user) return {};
  const profile = await owner.profile.list();
  return { ...profile, account: { ...profile.account, email: user.email } };
}

export async function shownProfile({ me, owner }) {
  const profile = await wholeProfile({ owner });
  const friend = await owner.friend.get(me.uid);
  const asked = await me.asked.get(owner.uid);
  for (const [setting, [document, empty]] of Object.entries(hidden)) {
    const to = profile.privacy?.[setting];
    const close = friend || (asked && setting === 'email_visible');
    const shown = to === 'Public' || (to === 'Friend' && close);
    if (!shown && profile[document]) Object.assign(profile[document], empty);
  }
  return profile;
}

export async function search(email, searcher) {
  const user = await userWith('email', email.toLowerCase());
  if (!user) return {};
  const privacy = await tree(db, user.id).profile.get('privacy');
  return privacy?.email_search === 'Searchable' || user.id === searcher ? { uid: user.id } : {};
}
