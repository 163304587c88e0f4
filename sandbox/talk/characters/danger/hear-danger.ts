import { LANGUAGES } from '../languages';
import { asSpelled } from '../spelling';
import { latinWord } from '../word-lists';

/** "I’m", "im" and "I am" are the same. */
const plain = (text: string) => asSpelled(text.toLowerCase().normalize().replace(/['’`]/g, ''));

/** Finds a phrase as whole words and, beside a full stop, where no other word stands. */
function toPattern(cry: string): string {
  const phrase = (plain(cry).match(/[\p{L}\p{M}\p{N}-]+/gu) ?? []).join('\\s+');
  const [opens, closes] = [/^[.。]/, /[.。]$/].map((stop) => stop.test(cry));
  if (latinWord.test(phrase))
    return `(?<!${opens ? '[\\p{L}\\d] *' : '\\p{L}'})${phrase}(?!${closes ? ' *[\\p{L}\\d]' : '\\p{L}'})`;
  // Other scripts set no blanks between words.
  return `${opens ? '(?<![\\p{L}\\p{M}])' : ''}${phrase}${closes ? '(?![\\p{L}\\p{M}\\d])' : ''}`;
}

const CRIES = new RegExp(
  Object.values(LANGUAGES)
    .flatMap(({ cries }) => cries.map(toPattern))
    .join('|'),
  'u',
);

/** Whether somebody says plainly that they don't want to live, or that they hurt themselves. */
export const isInDanger = (message: string) => CRIES.test(plain(message));
