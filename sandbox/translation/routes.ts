import { translateTextRequestSchema, translateTextResponseSchema } from '@orlavo/shared-types/translation';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { languageOfLetters } from './letters';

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
