import { inEveryLanguage, type Translated } from '../../languages';
import { isAboutBefore } from '../../talk/characters/asides/answer-aside';
import { type Aside, hearAside } from '../../talk/characters/asides/hear-aside';
import { hearBeyond, isMetUnasked } from '../../talk/characters/asides/hear-beyond';
import { hearRefused } from '../../talk/characters/asides/hear-weight';
import { isInDanger } from '../../talk/characters/danger/hear-danger';
import { wasInDanger } from '../../talk/characters/danger/stay-close';
import { hearTone } from '../../talk/characters/hearing';
import type { Language } from '../../talk/characters/language';
import { LANGUAGES } from '../../talk/characters/languages';
import { isSmallTalk } from '../../talk/characters/speech';
import { asSpelled } from '../../talk/characters/spelling';
import { hearTrouble } from '../../talk/characters/troubles/hear-trouble';
import { isQuestion } from '../../talk/characters/verdicts/wishes';
import { IN_DANGER, IN_SORROW } from './replies';

/** People have words of their own for these. */
const OF_CHARACTERS = new Set<Aside>(['guesses', 'nature', 'listens']);

/** How many messages one person has written since anybody else did. */
export const countUnanswered = (messages: readonly { from: string }[], personId: string) =>
  messages.length - 1 - messages.findLastIndex(({ from }) => from !== personId);

/**
 * What people answer to one person among them, by all that this one has written, the newest last. Whoever is in danger
 * is met with help. One answer may be to several messages: `unanswered` says to how many.
 */
export function answerWithCare<Answer extends Translated | undefined>(
  letters: readonly string[],
  otherwise: () => Answer,
  unanswered = 1,
): Translated | Answer {
  const written = letters.map(asSpelled);
  if (wasInDanger(written)) {
    const since = Math.max(0, written.length - unanswered - written.findIndex(isInDanger));
    return IN_DANGER[since % IN_DANGER.length] as Translated;
  }
  return takeUp(written) ?? otherwise();
}

/** What wants neither a reading nor a joke, as the characters take it: a worry, a feeling. */
function takeUp(written: readonly string[]): Translated | undefined {
  const inTurn = <Line>(lines: readonly Line[]) => lines[(written.length - 1) % lines.length] as Line;
  const place = written.findLastIndex((one) => !isAboutBefore(one) || hearBeyond(one) || hearTrouble(one));
  const message = written[place] ?? '';
  const asksForMore = place < written.length - 1;
  /** One paragraph is enough for people who talk: the first, and then the next. */
  const say = (linesOf: (texts: Language) => string | readonly string[]) =>
    inEveryLanguage((language) => {
      const lines = linesOf(LANGUAGES[language]);
      const [first = '', next = first] = (typeof lines === 'string' ? lines : inTurn(lines)).split('\n\n');
      return asksForMore ? next : first;
    });

  const last = written.at(-1) ?? '';
  const refused = isSmallTalk(last) ? undefined : hearRefused(last, written.slice(0, -1));
  if (refused && refused !== 'harm') return say(({ asides }) => asides.beyond[refused]);
  if (hearTone(message) === 'sorrow') return inTurn(IN_SORROW);
  const beyond = hearBeyond(message);
  if (beyond === 'harm') return inTurn(IN_DANGER);
  if (beyond && (isMetUnasked(beyond) || isQuestion(message)))
    return say(({ asides }) => asides.beyond[beyond]);
  const trouble = hearTrouble(message);
  if (trouble) return say(({ troubles }) => troubles[trouble]);
  const aside = hearAside(message);
  return aside && !OF_CHARACTERS.has(aside) ? say(({ asides }) => asides[aside]) : undefined;
}
