// The one database of accounts and documents: a SQLite file in the data folder, or PostgreSQL.
import { appendFileSync, statfsSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep, setImmediate as roomsTurn } from 'node:timers/promises';
import { Kysely, PostgresDialect, SqliteDialect, sql } from 'kysely';
import { giveUp, settings } from '../settings.js';

function open({ DatabaseSync }, path) {
  try {
    appendFileSync(path, '', { mode: 0o600 }); // SQLite would make it readable for all
    const file = new DatabaseSync(path, { timeout: 5000 });
    // Once there are rooms they would wait with it: neither for the disk at every write, nor for another program. A
    // power cut may take the last writes, and leaves the file whole.
    file.exec('pragma journal_mode = wal; pragma synchronous = normal; pragma foreign_keys = on');
    file.exec('pragma busy_timeout = 0');
    return file;
  } catch (error) {
    giveUp(`The service cannot use ${path}: ${error.message}`);
  }
}

// Between two queries the rooms have their turn, however many wait here. While another program writes to the file, only
// the accounts wait for it. When that lasts too long every write fails at once, so that reading goes on.
function shareFile(connection) {
  const busy = 5;
  const patienceMilliseconds = 10_000;
  const execute = connection.executeQuery.bind(connection);
  let busySince = null;
  connection.executeQuery = async (query) => {
    for (;;) {
      await roomsTurn();
      try {
        const result = await execute(query);
        if (result.numAffectedRows !== undefined) busySince = null; // it could write
        return result;
      } catch (error) {
        if (error.errcode !== busy) throw error;
        busySince ??= performance.now();
        if (performance.now() - busySince > patienceMilliseconds) throw error;
        await sleep(20);
      }
    }
  };
}

// Node's own SQLite, in the shape that Kysely expects. Kysely lends its one connection to one caller at a time.
async function sqlite() {
  const file = open(await import('node:sqlite'), join(settings.data, 'accounts.sqlite'));
  const prepare = (text) => {
    if (text === 'rollback' && file.isTransaction === false) text = 'select 1'; // a full disk has ended it already
    // `./serve reset-link` writes beside the service: a transaction waits for it at its start, where it still can.
    const statement = file.prepare(text === 'begin' ? 'begin immediate' : text);
    return {
      reader: statement.columns().length > 0,
      all: (values) => statement.all(...values),
      run: (values) => statement.run(...values),
    };
  };
  return new SqliteDialect({ database: { prepare, close: () => file.close() }, onCreateConnection: shareFile });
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

// The last of the disk is kept for signing in.
export function isDiskFull() {
  const { bavail, bsize } = statfsSync(settings.data);
  return type === 'sqlite' && bavail * bsize < 50_000_000;
}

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
