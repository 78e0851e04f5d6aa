// What a field that comes from a game may hold.
import { Refusal } from '../web.js';

export const matching = (pattern) => (value) => typeof value === 'string' && pattern.test(value);
export const oneOf = (...values) => (value) => values.includes(value);
export const upTo = (most) => (value) => Number.isInteger(value) && value >= 0 && value <= most;
export const time = matching(/^\d{14}$/);

// As the game lets it be typed: without spaces, tabs and separators, and an emoji counts as two.
export const newPassword = matching(/^[^\0- ¤¦‖]{6,20}$/);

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
