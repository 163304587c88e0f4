/*
 * Builds three paragraphs from one fortune: the whole with its first reason, then the best and the
 * worst area. The fortune is opened once to rank the areas by score, and each paragraph comes from
 * an outlook verdict on the same horizon.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { AREAS } from '../../../home/fortunes/months';
import type { Subject } from '../language';
import type { Speech } from '../speech';
import type { Answered } from './answer-wish';
import { SCORES } from './fortune-fields';
import { giveVerdict } from './give-verdict';
import { hearHorizon } from './horizons';
import { askedIn, openCharts } from './open-charts';
import { dayIn } from './times';

/** For somebody who brings the whole fortune of a time: why it is so, its strongest part, and the one to care for. */
export function readFortune(speech: Speech, profile: UserProfile): Answered {
  const { question, texts } = speech;
  const asked = askedIn(speech, profile);
  const horizon = hearHorizon(question.message) ?? { period: 'daily', ahead: 0 };
  const askFor = (subject: Subject) => ({ ...asked, wish: 'outlook' as const, subject, horizon });
  const look = (subject: Subject) => giveVerdict(askFor(subject));
  // The subject makes no difference here, as fortuneOn returns the scores of all areas together.
  const info = openCharts(askFor('self')).fortuneOn(dayIn(horizon, asked.now), horizon.period);
  const whole = look('self');
  // A sorted copy leaves the shared AREAS as it is; equal scores keep its order.
  const ranked = AREAS.toSorted((one, other) => info[SCORES[other]] - info[SCORES[one]]);
  const [best = 'love', worst = 'money'] = [ranked[0], ranked.at(-1)];
  const paragraphs = [
    [whole.answer, whole.why[0] ?? ''],
    ...[best, worst].map((area) => {
      const { answer, from } = look(area);
      // Only the weakest area of a single day ends with something to do.
      const isTask = area === worst && horizon.period === 'daily';
      const step = isTask ? (texts.subjects[area].steps.at(-1) ?? '') : '';
      return [answer, ...from, step];
    }),
  ];
  return { subject: 'today', paragraphs };
}
