// The names of rooms. Two that look alike are one: who joins the wrong room tells it the password of the right one.
const shownUnits = 30; // of a title, in a game's list: name_Length in src/ui/rooms/pages.h

// Letters and digits that are taken for others, large or small; those others stand below them.
const twins = [
  'авеіјкмнорстухѕһԁԛԝαβεζηικμνορτυχ0l1|',
  'abeijkmhopctyxshdqwabezhikmnoptyxoiii',
];
const twinOf = (letter) => twins[1][twins[0].indexOf(letter)] ?? letter;
const blank = /[\p{Default_Ignorable_Code_Point}\p{C}\p{Z}\u2800]/gu;
const strokes = /['`´‘’‛′ʹʻʼʽˈ]|\p{Pd}/gu; // apostrophes and dashes

export function look(name) {
  const seen = name.slice(0, shownUnits).replace(strokes, '').normalize('NFKC').replace(blank, '');
  return seen.toLowerCase().replace(/./gu, twinOf);
}

// A number reads in every language.
export function numbered(name, others) {
  const taken = new Set(others.map(look));
  for (let number = 2; ; ++number) {
    const ending = ` ${number}`;
    const start = name.slice(0, shownUnits - ending.length).replace(/[\ud800-\udbff]$/, ''); // no half letter
    if (!taken.has(look(start + ending))) return start + ending;
  }
}
