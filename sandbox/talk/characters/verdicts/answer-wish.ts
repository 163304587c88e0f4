import type { UserProfile } from '@orlavo/shared-types/profile';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { HELP, hearMatter, hearSomebody, isRest } from '../hearing';
import type { Subject } from '../language';
import { chooseNew, questionsBefore, quoteOnce, type Speech, wasSaid } from '../speech';
import { giveVerdict } from './give-verdict';
import { hearHorizon, hearWish } from './wishes';
import { VERDICT_WORDS } from './words';

export interface Verdict {
  subject: Subject;
  sentences: string[];
}

/** When to see a doctor, and whether, isn't for the stars to say. */
const isForStars = (message: string) => ![undefined, 'health'].includes(hearMatter(message));

/** What is said to a question that wants a month, an hour, a yes or a person; nothing to any other. */
export function answerWish(
  speech: Speech,
  profile: UserProfile,
  language: TranslationLanguage,
): Verdict | undefined {
  const { talk, question, texts } = speech;
  const { message, timeZone = 'UTC' } = question;
  const earlier = questionsBefore(speech);
  const wish = hearWish(message, earlier);
  const isOfDay = wish === 'luck';
  const isOpen = !isOfDay && !HELP.test(message) && !hearMatter(message) && isRest(message);
  const origin = (isOpen && earlier.findLast(isForStars)) || '';
  const subject = isOfDay ? 'today' : (hearMatter(origin || message) ?? hearSomebody(message) ?? 'self');
  if (!wish || subject === 'health') return undefined;

  const roleId = talk.conversation.currentRoleId;
  const isLongAgo = origin && origin !== earlier.at(-1);
  const now = new Date(talk.clock.now());
  const horizon = hearHorizon(message);
  const isNew = (line: string) => !wasSaid(talk, line);
  const verdict = giveVerdict({ wish, horizon, subject, profile, roleId, language, now, timeZone, isNew });
  if (verdict.length === 0) return undefined;
  const sentences = [
    chooseNew(speech, VERDICT_WORDS[language].begins[roleId]),
    isLongAgo ? quoteOnce(talk, texts.talk.again, origin) : '',
    ...verdict,
  ];
  return { subject, sentences };
}
