// Two services on one data folder would each make a certificate, and take each other's players. This is imported first.
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { giveUp, settings } from './settings.js';

// SQLite's lock on an empty file: Node has none of its own. It ends with the process, however that ends.
const busy = 5;
export const lock = new DatabaseSync(join(settings.data, 'lock'));
try {
  lock.exec('pragma journal_mode = memory; begin exclusive');
} catch ({ errcode, message }) {
  giveUp(errcode === busy ? `The service is running already, on ${settings.data}.` : `${settings.data}: ${message}`);
}
