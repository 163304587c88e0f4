import { fill } from '../describe';
import { chooseNew, questionsBefore, type Speech, sayNext, wasSaid } from '../speech';
import { hearTrouble } from '../troubles/hear-trouble';
import { ADVICE } from '../verdicts/asked-words';
import { asksWhy, isQuestion, leansOnTalk } from '../verdicts/wishes';
import type { Beyond } from './aside-words';
import { hearAside } from './hear-aside';
import { hearBeyond } from './hear-beyond';

/** Whoever only tells of these is answered too. */
const TOLD = new Set<Beyond>(['urgent', 'harm', 'death']);

/** What wants no reading: small talk, a feeling, or a matter that no chart can decide. */
export function answerAside(speech: Speech): string | undefined {
  const { talk, question, texts, name } = speech;
  const { message } = question;
  const before = asksWhy(message) ? questionsBefore(speech).at(-1) : undefined;
  const beyond = hearBeyond(before ?? message);
  if (beyond && (TOLD.has(beyond) || isQuestion(message))) {
    const advice = texts.asides.beyond[beyond];
    // Asked again, the answer stays, without the rest.
    return wasSaid(talk, advice) ? advice.split('\n', 1).join() : advice;
  }
  const trouble = hearTrouble(message) ?? hearTroubleBefore(speech);
  const advice = trouble && chooseNew(speech, texts.troubles[trouble]);
  if (advice) return advice;
  const aside = hearAside(message);
  if (!aside) return undefined;
  const lines = texts.asides[aside];
  return typeof lines === 'string' ? fill(lines, { name }) : sayNext(speech, lines);
}

const isAboutBefore = (message: string) => asksWhy(message) || (ADVICE.test(message) && leansOnTalk(message));

/** "Why?" and "What should I do?" are about what was told before. */
function hearTroubleBefore(speech: Speech) {
  if (!isAboutBefore(speech.question.message)) return undefined;
  const told = questionsBefore(speech).findLast((message) => !isAboutBefore(message));
  return told ? hearTrouble(told) : undefined;
}
