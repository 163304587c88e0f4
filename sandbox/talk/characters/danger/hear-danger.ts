import { LANGUAGES } from '../languages';
import { asSpelled } from '../spelling';
import { latinWord } from '../word-lists';

/** "I’m", "im" and "I am" are the same. */
const plain = (text: string) => asSpelled(text.toLowerCase().normalize().replace(/['’`]/g, ''));

const FULL_STOP = /[.。។]$/;

/** Finds the phrase as whole words and, with a full stop, where no other word follows. */
function toPattern(cry: string): string {
  const phrase = plain(cry.replace(FULL_STOP, '')).replaceAll(' ', '\\s+');
  const [start, end, stop] = latinWord.test(phrase)
    ? ['(?<!\\p{L})', '(?!\\p{L})', '(?! *[\\p{L}\\d])']
    : ['', '', '(?![\\p{L}\\p{M}])'];
  return start + phrase + (FULL_STOP.test(cry) ? stop : end);
}

const CRIES = new RegExp(
  Object.values(LANGUAGES)
    .flatMap(({ cries }) => cries.map(toPattern))
    .join('|'),
  'u',
);

/** Whether somebody says plainly that they don't want to live, or that they hurt themselves. */
export const isInDanger = (message: string) => CRIES.test(plain(message));
