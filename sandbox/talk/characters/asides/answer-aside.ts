import { fill } from '../describe';
import { chooseNew, questionsBefore, type Speech, sayNext, wasSaid } from '../speech';
import { hearTrouble } from '../troubles/hear-trouble';
import { ADVICE } from '../verdicts/asked-words';
import { asksWhy, isQuestion, leansOnTalk } from '../verdicts/wishes';
import { hearAside } from './hear-aside';
import { hearBeyond, isMetUnasked } from './hear-beyond';
import { hearRefused, hearWeight } from './hear-weight';

/** What wants no reading: small talk, a feeling, or a matter that no chart can decide. */
export function answerAside(speech: Speech): string | undefined {
  const { talk, question, texts, name } = speech;
  const { message } = question;
  const earlier = questionsBefore(speech);
  const refused = hearRefused(message, earlier);
  const beyond = refused ?? hearBeyond((asksWhy(message) && earlier.at(-1)) || message);
  if (beyond && (refused || isMetUnasked(beyond) || isQuestion(message))) {
    const advice = texts.asides.beyond[beyond];
    const [answer = '', ...help] = advice.split('\n\n');
    if (!wasSaid(talk, advice)) return advice;
    // Asked again, the answer stays, without the rest.
    return refused && ADVICE.test(message) && help.length > 0 ? help.join('\n\n') : answer;
  }
  const trouble = hearTrouble(message) ?? hearTroubleBefore(speech);
  const advice = trouble && chooseNew(speech, texts.troubles[trouble]);
  if (advice) return advice;
  const heard = hearAside(message);
  const aside = heard && heard !== 'guesses' ? heard : (hearWeightOf(speech) ?? heard);
  if (!aside) return undefined;
  const lines = texts.asides[aside];
  return typeof lines === 'string' ? fill(lines, { name }) : sayNext(speech, lines);
}

function hearWeightOf(speech: Speech) {
  const { message } = speech.question;
  const earlier = questionsBefore(speech).filter((one) => !asksWhy(one));
  return asksWhy(message)
    ? hearWeight(earlier.at(-1) ?? '', earlier.slice(0, -1))
    : hearWeight(message, earlier);
}

/** "Why?" and "What should I do?" are about what was told before. */
export const isAboutBefore = (message: string) =>
  asksWhy(message) || (ADVICE.test(message) && leansOnTalk(message));

function hearTroubleBefore(speech: Speech) {
  if (!isAboutBefore(speech.question.message)) return undefined;
  const told = questionsBefore(speech).findLast((message) => !isAboutBefore(message));
  return told ? hearTrouble(told) : undefined;
}
