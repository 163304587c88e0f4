import {
  type TranslationLanguage,
  translateTextRequestSchema,
  translateTextResponseSchema,
} from '@orlavo/shared-types/translation';
import { read, reply } from '../contract';
import type { Sandbox } from '../server';

const SCRIPTS: [RegExp, TranslationLanguage][] = [
  [/\p{Script=Han}/u, 'zh-CN'],
  [/\p{Script=Thai}/u, 'th'],
  [/\p{Script=Khmer}/u, 'km'],
  [/[ăđơưạảấầẩẫậắằẳẵặẹẻẽếềểễệỉịọỏốồổỗộớờởỡợụủứừửữựỳỵỷỹ]/i, 'vi'],
];

/** The language that these letters belong to. English, Malay and Indonesian share theirs. */
export const languageOfLetters = (text: string): TranslationLanguage =>
  SCRIPTS.find(([letters]) => letters.test(text))?.[1] ?? 'en';

/** Tells languages apart by their letters, and marks a text as translated instead of translating it. */
export default function translation({ api, signedIn }: Sandbox) {
  api.post('/translation/text', async (c) => {
    signedIn(c);
    const { text, sourceLanguage, targetLanguage } = await read(c, translateTextRequestSchema);
    const detectedLanguage = sourceLanguage === 'auto' ? languageOfLetters(text) : sourceLanguage;
    return reply(c, translateTextResponseSchema, {
      translatedText: detectedLanguage === targetLanguage ? text : `[${targetLanguage}] ${text}`,
      targetLanguage,
      detectedLanguage,
      provider: 'azure',
    });
  });
}
