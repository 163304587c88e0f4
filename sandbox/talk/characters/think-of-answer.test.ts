import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { expect, it } from 'vitest';
import { Clock } from '../../clock';
import { WORDS } from '../../fortune-insight/words';
import { personById } from '../../people/people';
import { LIN } from '../../people/seed';
import { Store } from '../../store';
import { addToTimeline, startTalk } from '../talk';
import { thinkOfAnswer } from './think-of-answer';

const FAREWELLS: Record<TranslationLanguage, string> = {
  en: 'Thank you',
  'zh-CN': '谢谢',
  ms: 'Terima kasih',
  id: 'Makasih ya',
  th: 'ขอบคุณ',
  vi: 'Cảm ơn bạn',
  km: 'អរគុណ',
};

const sentencesIn = (text: string) =>
  text.split(/\n+|(?<=[.!?。！？។])\s*/).filter((sentence) => sentence.length > 6);

it.each(Object.keys(FAREWELLS) as TranslationLanguage[])(
  'answers in %s all that the fortune proposes to ask, and says nothing twice',
  (locale) => {
    const clock = new Clock('2026-12-28T03:00:00Z', (error) => expect(error).toBeUndefined());
    const store = new Store(clock);
    const lin = personById(store, LIN.id);
    if (!lin) throw new Error('Nobody asks');
    const talk = startTalk(store, lin, { conversationId: 'asks', initialRoleId: 'orlavo', locale });
    const { questions, areas, when } = WORDS[locale];
    const asked = questions.flat().map((question, index) => {
      const area = [areas.love, areas.career, areas.wealth][index % 3] ?? '';
      return question.replace('{area}', area).replace('{when}', index % 2 ? when.weekly : when.daily);
    });

    const answers = [...asked, FAREWELLS[locale]].map((content, index) => {
      const sid = String(index);
      const written = { kind: 'message', id: sid, sid, authorRoleId: 'orlavo', status: 'completed' } as const;
      addToTimeline(talk, { ...written, role: 'user', content, analysisId: null });
      const answer = thinkOfAnswer(store, talk, { sid, message: content, analysisId: null, locale });
      addToTimeline(talk, { ...written, role: 'assistant', content: answer.text, analysisId: null });
      expect(answer).toMatchObject({ language: locale, text: expect.stringMatching(/\S/) });
      return answer.text;
    });
    const said = answers.flatMap(sentencesIn);
    expect(said.filter((sentence, index) => said.indexOf(sentence) < index)).toEqual([]);
    expect(answers.at(-1)).toContain(lin.name);
  },
);
