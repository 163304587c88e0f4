/*
 * Answers a request for insight content with three suggested questions and, for a daily fortune, a
 * sign. The route hands `write` to `once` under a key made of the person and the request id.
 * `write` ranks the areas by score, fills the question forms of the locale and takes one form of
 * each kind.
 */
import { createHash, randomUUID } from 'node:crypto';
import {
  type FortuneInsightAiRequest,
  fortuneInsightAiRequestSchema,
  fortuneInsightAiResponseSchema,
} from '@orlavo/shared-types/chat';
import { FORTUNE_TASK_DIMENSIONS } from '@orlavo/shared-types/fortune-task';
import { read, reply } from '../../contract';
import type { Sandbox } from '../../domain';
import { once } from '../../store';
import { signFor } from './signs';
import { WORDS } from './words';

export default function fortuneInsightRoutes({ api, store, signedIn }: Sandbox) {
  api.post('/chat/fortune-insight-content', async (c) => {
    const person = signedIn(c);
    const request = await read(c, fortuneInsightAiRequestSchema);
    // The person's id is part of the key, so equal request ids from two people stay apart.
    const content = await once(store, `fortune-insight:${person.id}:${request.requestId}`, () =>
      write(request),
    );
    return reply(c, fortuneInsightAiResponseSchema, content);
  });
}

function write({
  profileId,
  businessDate,
  period,
  locale,
  previousQuestions,
  fortune: { metrics },
}: FortuneInsightAiRequest) {
  const words = WORDS[locale];
  // The first byte of the hash, 0 to 255: the same for one profile, date and period.
  const lot = createHash('sha256').update([profileId, businessDate, period].join()).digest().readUInt8(0);
  // Sorts a copy, because `sort` would reorder the shared constant. The highest score comes first.
  const ranked = [...FORTUNE_TASK_DIMENSIONS].sort((a, b) => metrics[b] - metrics[a]);
  const questions = words.questions.map((forms, kind) => {
    // The third kind also gets the weakest area, without effect, as its forms have no `{area}`.
    const area = words.areas[ranked.at(kind === 0 ? 0 : -1) ?? 'love'];
    const choices = forms.map((form) => form.replace('{area}', area).replace('{when}', words.when[period]));
    // Compares filled texts, so the same form about another area or period counts as new.
    const asked = choices.findIndex((question) => previousQuestions.includes(question));
    // After an asked question comes the next form, wrapping round: index 2 of three leads to 0.
    // Otherwise the lot decides: 200 takes index 2 of three.
    return choices[(asked < 0 ? lot : asked + 1) % choices.length] ?? '';
  });
  return {
    generationId: randomUUID(),
    questions,
    dailySign: period === 'daily' ? signFor(profileId, businessDate, locale) : '',
  };
}
