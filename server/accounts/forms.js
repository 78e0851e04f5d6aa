// What a field that comes from a game may hold.
import { Refusal } from '../web.js';

export const matching = (pattern) => (value) => typeof value === 'string' && pattern.test(value);
export const oneOf = (...values) => (value) => values.includes(value);
export const upTo = (most) => (value) => Number.isInteger(value) && value >= 0 && value <= most;
export const time = matching(/^\d{14}$/);
export const email = matching(/^(?=.{3,100}$)[!-.0-~]+@[!-.0-~]+$/);

// One with a space or a separator could be set on the reset page, but never typed in the game.
export const newPassword = matching(/^[^ \r\n¤¦‖]{6,20}$/u);

// Half a character would make the whole list unreadable for the game that gets it.
export const text = (most) => (value) => {
  if (typeof value !== 'string' || !value.isWellFormed()) return false;
  if ([...value].length > most) throw new Refusal(413, 'too long');
  return true;
};

// Exactly these fields.
export function checked(data, forms) {
  const wrong = Object.keys(forms).find((name) => !forms[name](data?.[name]));
  if (wrong) throw new Refusal(400, `bad ${wrong}`);
  return Object.fromEntries(Object.keys(forms).map((name) => [name, data[name]]));
}
