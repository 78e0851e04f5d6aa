// The documents' table. A row is one document in its owner's tree; who may touch it is in rules.js.
import { sql } from 'kysely';

// With which a message's id ends: a hyphen and an account's id.
const sender = sql`substr(id, length(id) - 32)`;

// A document goes with its owner's account, and with that of the user whom it is about.
export async function makeTable(db) {
  await sql`create table if not exists document (
    owner text not null references "user" (id) on delete cascade,
    collection text not null,
    id text not null,
    about text references "user" (id) on delete cascade,
    fields text not null,
    primary key (owner, collection, id))`.execute(db);
  await sql`create index if not exists document_about on document (about)`.execute(db);
  await sql`create index if not exists document_sender on document (collection, ${sender})`.execute(db);
}

export const isUid = (id) => /^[A-Za-z0-9]{32}$/.test(id);

class Collection {
  constructor(db, owner, name) {
    this.db = db;
    this.key = { owner, collection: name };
  }

  rows() {
    return this.db.selectFrom('document').where((row) => row.and(this.key));
  }

  async get(id) {
    const row = await this.rows().select('fields').where('id', '=', id).executeTakeFirst();
    return row && JSON.parse(row.fields);
  }

  async list(from = this.rows()) {
    const rows = await from.select(['id', 'fields']).orderBy('id').execute();
    return Object.fromEntries(rows.map((row) => [row.id, JSON.parse(row.fields)]));
  }

  // So many messages, of each sender in turn: whoever sends a flood keeps nobody else's away. Only the first are looked
  // through, since a full box would take the rooms' time.
  listInTurn(most) {
    const first = this.rows().selectAll().orderBy('id').limit(10 * most);
    const turn = sql`row_number() over (partition by ${sender} order by id)`;
    return this.list(this.db.selectFrom(first.as('first')).orderBy(turn).limit(most));
  }

  // Whether that document is there already, or there are fewer than `most`.
  async hasRoom(id, most, among = this.rows()) {
    const { count } = await among.select(sql`count(*)`.as('count')).executeTakeFirst();
    return Number(count) < most || Boolean(await this.get(id));
  }

  // Only within `atomically`: it reads before it writes.
  async merge(id, data) {
    const fields = JSON.stringify({ ...(await this.get(id)), ...data });
    await this.db
      .insertInto('document')
      .values({ ...this.key, id, about: isUid(id) ? id : null, fields })
      .onConflict((same) => same.columns(['owner', 'collection', 'id']).doUpdateSet({ fields }))
      .execute();
  }

  async delete(id) {
    await this.db.deleteFrom('document').where((row) => row.and({ ...this.key, id })).execute();
  }

  // That user's messages: here, or in everybody's collection.
  from(uid) {
    return this.rows().where(sender, '=', `-${uid}`);
  }

  fromEverywhere(uid) {
    const { collection } = this.key;
    return this.db.selectFrom('document').where('collection', '=', collection).where(sender, '=', `-${uid}`);
  }

  async deleteFrom(uid) {
    const here = this.db.deleteFrom('document').where((row) => row.and(this.key));
    await here.where(sender, '=', `-${uid}`).execute();
  }
}

// `asked` is the service's own record of the requests that the owner has not answered. No path leads to it.
const collections = ['profile', 'friend', 'blacklist', 'verify_request', 'verify_receive', 'message', 'asked'];

export function tree(db, uid) {
  return { uid, ...Object.fromEntries(collections.map((name) => [name, new Collection(db, uid, name)])) };
}
