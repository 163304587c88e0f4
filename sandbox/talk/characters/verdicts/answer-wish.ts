import type { UserProfile } from '@orlavo/shared-types/profile';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { fill } from '../describe';
import { hearSubject } from '../hearing';
import type { Subject } from '../language';
import { chooseNew, questionsBefore, type Speech, shorten, wasSaid } from '../speech';
import { giveVerdict } from './give-verdict';
import { hearHorizon, hearWish } from './wishes';
import { VERDICT_WORDS } from './words';

export interface Verdict {
  subject: Subject;
  sentences: string[];
}

/** "Today" and "should I" say nothing of the matter itself. */
const hearMatter = (message: string): Subject | undefined => {
  const subject = hearSubject(message);
  return subject === 'today' || subject === 'decision' ? undefined : subject;
};

const LONGEST_REST = 32;
/** "And when?" leaves out what it is about. A Chinese character says as much as three letters. */
const isRest = (message: string) => message.replace(/\p{Script=Han}/gu, '***').length <= LONGEST_REST;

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
  const origin = (!hearMatter(message) && isRest(message) && earlier.findLast(hearMatter)) || '';
  const subject = hearMatter(origin || message) ?? 'self';
  // When to see a doctor, and whether, isn't for the stars to say.
  if (!wish || subject === 'health') return undefined;

  const roleId = talk.conversation.currentRoleId;
  const isLongAgo = origin && origin !== earlier.at(-1);
  const remembered = isLongAgo ? fill(texts.talk.again, { quote: shorten(origin) }) : '';
  const now = new Date(talk.clock.now());
  const horizon = hearHorizon(message);
  const sentences = [
    chooseNew(speech, VERDICT_WORDS[language].begins[roleId]),
    wasSaid(talk, remembered) ? '' : remembered,
    ...giveVerdict({ wish, horizon, subject, profile, roleId, language, now, timeZone }),
  ];
  return { subject, sentences };
}
