// The one database of accounts and documents: a SQLite file in the data folder, or PostgreSQL.
import { appendFileSync } from 'node:fs';
import { join } from 'node:path';
import { Kysely, PostgresDialect, SqliteDialect, sql } from 'kysely';
import { settings } from '../settings.js';

// Node's own SQLite, in the shape that Kysely expects. Kysely lends its one connection to one caller at a time.
async function sqlite() {
  const { DatabaseSync } = await import('node:sqlite');
  const path = join(settings.data, 'accounts.sqlite');
  appendFileSync(path, '', { mode: 0o600 }); // SQLite would make it readable for all
  const file = new DatabaseSync(path);
  file.exec('pragma busy_timeout = 5000; pragma journal_mode = wal; pragma foreign_keys = on');
  const prepare = (text) => {
    // `./serve reset-link` writes beside the service: a transaction waits for it at its start, where it still can.
    const statement = file.prepare(text === 'begin' ? 'begin immediate' : text);
    return {
      reader: statement.columns().length > 0,
      all: (values) => statement.all(...values),
      run: (values) => statement.run(...values),
    };
  };
  return new SqliteDialect({ database: { prepare, close: () => file.close() } });
}

async function postgres() {
  const { Pool } = await import('pg');
  const pool = new Pool({ connectionString: settings.postgres, connectionTimeoutMillis: 5000 });
  // A lost connection fails its query. Unheard, it would also end the process, and all rooms with it.
  pool.on('error', () => {});
  pool.on('connect', (client) => client.on('error', () => {}));
  return new PostgresDialect({ pool });
}

export const type = settings.postgres ? 'postgres' : 'sqlite';
export const db = new Kysely({ dialect: await { postgres, sqlite }[type]() });

// While no other node does the same.
export async function alone(work) {
  if (type === 'sqlite') return await work();
  await db.transaction().execute(async (waiting) => {
    await sql`select pg_advisory_xact_lock(2567)`.execute(waiting);
    await work();
  });
}

// Whole or not at all, and while nobody else changes these accounts. `work` is told which of them exist.
export async function atomically(uids, work) {
  const deadlock = '40P01'; // two friends who delete their accounts in the same instant
  try {
    return await db.transaction().execute(async (transaction) => {
      const users = transaction.selectFrom('user').select('id').where('id', 'in', uids).orderBy('id');
      const found = await (type === 'postgres' ? users.forNoKeyUpdate() : users).execute();
      return await work(transaction, new Set(found.map((user) => user.id)));
    });
  } catch (error) {
    if (error.code === deadlock) return await atomically(uids, work);
    throw error;
  }
}
