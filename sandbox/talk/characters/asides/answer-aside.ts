import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { type Beyond, hearBeyond } from '../beyond';
import { fill } from '../describe';
import { questionsBefore, type Speech, sayNext, wasSaid } from '../speech';
import { ADVICE } from '../verdicts/asked-words';
import { isQuestion, leansOnTalk } from '../verdicts/wishes';
import { hearAside } from './hear-aside';
import { hearFamily } from './hear-family';
import { ASIDE_WORDS } from './words';

/** Whoever only tells of these is answered too. */
const TOLD = new Set<Beyond>(['urgent', 'harm', 'death']);

/** What wants no reading: small talk, a feeling, or a matter that no chart can decide. */
export function answerAside(speech: Speech, language: TranslationLanguage): string | undefined {
  const { talk, question, name } = speech;
  const { message } = question;
  const texts = ASIDE_WORDS[language];
  const beyond = hearBeyond(message);
  if (beyond && (TOLD.has(beyond) || isQuestion(message))) {
    const advice = texts.beyond[beyond];
    // Asked again, the answer stays, without the rest.
    return wasSaid(talk, advice) ? advice.split('\n', 1).join() : advice;
  }
  // "What should I do?" is about what was told before.
  const told = ADVICE.test(message) && leansOnTalk(message) && questionsBefore(speech).at(-1);
  const aside = (told && hearFamily(told)) || hearAside(message);
  if (!aside) return undefined;
  const lines = texts[aside];
  return typeof lines === 'string' ? fill(lines, { name }) : sayNext(speech, lines);
}
