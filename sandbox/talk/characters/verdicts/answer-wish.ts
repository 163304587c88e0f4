import type { UserProfile } from '@orlavo/shared-types/profile';
import { isAngry } from '../asides/hear-aside';
import { hearBeyond } from '../asides/hear-beyond';
import { HELP, hearMatter, hearSomebody } from '../hearing';
import type { Subject } from '../language';
import { chooseNew, craftIn, questionsBefore, type Speech, sayNext, wasSaid } from '../speech';
import { THAT_MONTH } from './asked-words';
import { giveVerdict } from './give-verdict';
import { hearHorizon } from './horizons';
import { askedIn } from './open-charts';
import { hearDays, takeTime } from './take-time';
import { asksWhy, hearLuckyThing, hearTime, hearWish, isFollowUp, isQuestion, leansOnTalk } from './wishes';

export interface Answered {
  subject: Subject;
  paragraphs: string[][];
}

/** How the body will be, and what becomes of it, isn't for the stars to say; how it is treated today is. */
const isForStars = (message: string) =>
  ![undefined, 'health'].includes(hearMatter(message)) && !hearBeyond(message);

/** "I have an interview tomorrow" wants to hear how that day looks. */
function tellsOfPlan(message: string): boolean {
  const { ahead = 0, weekday, isWeekend } = hearHorizon(message) ?? {};
  return !isQuestion(message) && isForStars(message) && (ahead > 0 || weekday !== undefined || !!isWeekend);
}

/** Reads a question in the light of those before it, and answers it by the chart. */
function read(speech: Speech, message: string, earlier: string[], profile: UserProfile) {
  const wish = hearWish(message, earlier) ?? (tellsOfPlan(message) ? 'outlook' : undefined);
  // "How is my day?" is about all of it.
  const isWhole = wish === 'luck' || (wish === 'outlook' && !isFollowUp(message));
  const isLeaning = leansOnTalk(message) || THAT_MONTH.test(message);
  const isOpen = !isWhole && !HELP.test(message) && !hearMatter(message) && isLeaning;
  // "And next month?" goes back over other such questions, but not beyond one with a matter of its own.
  const before = isOpen ? earlier.findLast((one) => hearMatter(one) || !leansOnTalk(one)) : undefined;
  const origin = before && isForStars(before) ? before : '';
  const subject =
    wish === 'luck' ? 'today' : (hearMatter(origin || message) ?? hearSomebody(message) ?? 'self');
  if (!wish || (subject === 'health' && wish !== 'outlook')) return undefined;
  const asked = {
    ...askedIn(speech, profile),
    wish,
    subject,
    horizon: hearTime(message, earlier),
    thing: hearLuckyThing(message),
  };
  const horizon = asked.horizon ?? takeTime(asked, message, earlier);
  return { subject, ...giveVerdict({ ...asked, horizon, days: hearDays(message, asked.now) }) };
}

/** What is said to a question that wants a month, an hour, a yes or a person, or the reason of one; nothing to any other. */
export function answerWish(speech: Speech, profile: UserProfile): Answered | undefined {
  const { talk, question, texts } = speech;
  const { message } = question;
  const earlier = questionsBefore(speech).filter((one) => !asksWhy(one) && !isAngry(one));
  const isNew = (line: string) => !wasSaid(talk, line);
  const { begins, explains } = texts.verdicts;

  if (asksWhy(message)) {
    const last = earlier.at(-1);
    const said = last && read(speech, last, earlier.slice(0, -1), profile);
    if (!said) return undefined;
    const reasons = said.why.filter(isNew).slice(0, 2);
    // Who has heard them all is told once more what it was read from.
    return {
      subject: said.subject,
      paragraphs: [
        [sayNext(speech, explains), ...(reasons.length > 0 ? reasons : [said.from[0] || said.answer])],
      ],
    };
  }
  const said = read(speech, message, earlier, profile);
  if (!said) return undefined;
  const from = said.from.filter(isNew);
  const opens = begins[craftIn(speech)];
  return {
    subject: said.subject,
    paragraphs: [
      [
        opens.every(isNew) ? chooseNew(speech, opens) : '',
        said.answer,
        ...(isNew(said.answer) ? from : said.why.filter(isNew).slice(0, 1)),
      ],
    ],
  };
}
