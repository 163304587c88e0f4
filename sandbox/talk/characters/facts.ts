import type { ChatRoleId } from '@orlavo/shared-types/chat';
import type { UserProfile } from '@orlavo/shared-types/profile';
import { comparePair, readBirth } from './birth';
import { describeBirth, fill } from './describe';
import type { Language } from './language';

/** What a character can tell from the births in question. `own` says whether the first is the user's. */
export function tellBirths(
  texts: Language,
  roleId: ChatRoleId,
  [first, second]: UserProfile[],
  isOwn: boolean,
): string[] {
  const { chart } = texts;
  if (!first) return [chart.unknownBirth];
  const birth = readBirth(first);
  const values = describeBirth(texts, birth);
  if (second) {
    const other = readBirth(second);
    const name = roleId === 'zodiac' ? 'sign' : 'master';
    return [
      fill(chart.pair, {
        name: first.name,
        one: values[name],
        other: second.name,
        two: describeBirth(texts, other)[name],
      }),
      chart.pairs[comparePair(birth, other)],
    ];
  }
  if (!isOwn) return [fill(chart.someone, { ...values, name: first.name })];
  const balance = roleId === 'bazi' ? [fill(chart.balance, values)] : [];
  return [fill(chart.facts[roleId], values), ...balance];
}

/** What a character has long thought about: the questions that they propose themselves. */
export function answerOwnQuestion(
  texts: Language,
  roleId: ChatRoleId,
  question: string,
  profile: UserProfile | undefined,
): string | undefined {
  const { questions, answers = [] } = texts.characters[roleId];
  const answer = answers[questions.indexOf(question.trim())];
  if (!answer?.includes('{{')) return answer;
  return profile && fill(answer, describeBirth(texts, readBirth(profile)));
}

/** The same birth as each craft sees it. */
export const tellAllCrafts = (texts: Language, profile: UserProfile): string[] => {
  const values = describeBirth(texts, readBirth(profile));
  const { zodiac, bazi, vedic, tarot } = texts.chart.facts;
  return [zodiac, bazi, texts.chart.balance, vedic, tarot].map((fact) => fill(fact, values));
};
