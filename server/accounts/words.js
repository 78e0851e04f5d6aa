// The service speaks to players in the game's own texts.
import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

const folder = join(import.meta.dirname, '../../content/texts');
const languages = new Set(readdirSync(folder).flatMap((file) => /^(\w+)\.txt$/.exec(file)?.[1] ?? []));

// For what a request names. Each language is called as its file is.
export const languageOf = (asked) => (languages.has(asked) ? asked : 'english');

function textsOf(language) {
  const lines = readFileSync(join(folder, `${language}.txt`), 'utf8').matchAll(/^([\w.]+) = (.+)$/gm);
  return Object.fromEntries([...lines].map(([, key, text]) => [key, text.replaceAll('[n]', '\n')]));
}

const kept = { english: textsOf('english') };
export const wordsIn = (language) => (kept[language] ??= { ...kept.english, ...textsOf(language) });
