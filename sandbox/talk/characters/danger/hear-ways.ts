import { words } from '../word-lists';
import { WAYS } from './ways';
import type { Ways } from './ways/ways';

type Kind = keyof Ways;

const NEXT = ' ?';
/** Up to three words, or as much where nothing parts them. */
const SOON = '(?: (?:[^ .!?]+ ){0,3}|(?:\\p{Script=Han}{0,4}|[\\p{Script=Thai}\\p{Script=Khmer}]{0,8}) ?)';
/** The one followed by the other. */
const TOGETHER: [first: Kind, then: Kind, between: string][] = [
  ['wishes', 'gone', NEXT],
  ['refuses', 'living', SOON],
  ['weary', 'life', SOON],
  ['weary', 'everything', NEXT],
  ['life', 'empty', SOON],
  ['everything', 'empty', NEXT],
  ['hurts', 'self', NEXT],
];

const LANGUAGES = Object.values(WAYS);
/** People mix their languages. */
const inAny = (kind: Kind) => LANGUAGES.map((ways) => ways[kind].trim()).join(', ');
const everywhere = ({ source }: RegExp) => new RegExp(source, 'gu');

/** Neither doubled letters nor apostrophes tell words apart, and some Khmer is spelled in more than one way. */
const plain = (text: string) =>
  text
    .replace(/['’‘`\u200b]/g, '')
    .replace(/\bi am\b/gi, 'im')
    .replace(/([a-z])\1+/gi, '$1')
    .replaceAll('្ដ', '្ត')
    .replace(/ឲ្យ|អោយ/g, 'ឱ្យ');
const FILLERS = everywhere(words(plain(inAny('fillers'))));
/** Leaves what is meant: "I just really want to die" becomes "i want die". */
const bare = (text: string) =>
  plain(text)
    .replace(FILLERS, '')
    .replace(/\s+/g, ' ')
    .replace(/(^|, ) /g, '$1');

/** Vietnamese is often written without its marks. */
const withoutMarks = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('đ', 'd')
    .normalize('NFC');
const HASTY_VIETNAMESE =
  /(?<!\p{L})(muon|mun|khong|chan|cuoc|minh|nua|chet|bien mat|thiet song|muốn (?:song|tu tu)|nhay|song de|chan song)(?!\p{L})/u;

function listen(spell: (list: string) => string) {
  // Messages come in small letters, and a pattern that heeds capitals takes longer to compile.
  const find = (list: string) => new RegExp(words(spell(bare(list))).source, 'u');
  const followed = ([first, then, between]: [Kind, Kind, string]) =>
    new RegExp(`(?:${find(inAny(first)).source})${between}(?:${find(inAny(then)).source})`, 'u');
  return {
    figures: everywhere(find(inAny('figures'))),
    // Each language by itself: engines don't compile a pattern of any size.
    said: [...LANGUAGES.map(({ said }) => find(said)), ...TOGETHER.map(followed)],
  };
}
const HEARD = listen((list) => list);
const HEARD_WITHOUT_MARKS = listen(withoutMarks);

const KNOWN = new Set(
  LANGUAGES.flatMap((ways) => Object.values<string>({ ...ways, figures: '' })).flatMap(
    (list) => bare(list).match(/[a-z]{4,}/g) ?? [],
  ),
);
/** Letters that changed places in a hurry: "wnat". */
const SWAPPED = new Map(
  [...KNOWN].flatMap((word) =>
    Array.from(word.slice(1), (letter, before) => [
      `${word.slice(0, before)}${letter}${word[before]}${word.slice(before + 2)}`,
      word,
    ]),
  ),
);
const respell = (word: string) => (KNOWN.has(word) ? word : (SWAPPED.get(word) ?? word));

const SIGNS = '01345!@$*';
const MEANT_BY_SIGNS = 'oieasiasi';

/** Brings a message into the spelling of the lists. */
const asMeant = (message: string) =>
  bare(
    message
      .toLowerCase()
      .replace(/(?<=[a-z] )2(?= [a-z])/g, 'to')
      .replace(/(?<=[a-z] )w(?= (?!o )|\/(?!o))/g, 'with')
      .replace(/(?<=[a-z])[01345!@$*](?=[a-z])/g, (sign) => MEANT_BY_SIGNS[SIGNS.indexOf(sign)] ?? sign)
      .replace(/\.{2,}|[^\p{L}\p{M}\p{N}.!?。！？'’‘`\u200b]+/gu, ' ')
      .replace(/(?<=\p{Script=Han}) (?=\p{Script=Han})/gu, ''),
  )
    .replace(/[a-z]{4,}/g, respell)
    .trim();

/** Whether somebody says so in one of the ways that are surely meant. */
export function isSurelySaid(message: string): boolean {
  const meant = asMeant(message);
  const isHasty = HASTY_VIETNAMESE.test(meant);
  const { figures, said } = isHasty ? HEARD_WITHOUT_MARKS : HEARD;
  const earnest = (isHasty ? withoutMarks(meant) : meant).replace(figures, ' ');
  return said.some((heard) => heard.test(earnest));
}
