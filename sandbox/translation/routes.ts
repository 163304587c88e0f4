/*
 * Answers one request for a translation from a signed-in caller: a source of "auto" is settled
 * from the text's letters, and the language so found both steers translate and goes back in the
 * reply.
 */
import { translateTextRequestSchema, translateTextResponseSchema } from '@orlavo/shared-types/translation';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { languageOfLetters } from './letters';
import { translate } from './phrase-book';

/** Tells languages apart by their letters. */
export default function translation({ api, store, signedIn }: Sandbox) {
  api.post('/translation/text', async (c) => {
    signedIn(c);
    const { text, sourceLanguage, targetLanguage } = await read(c, translateTextRequestSchema);
    // A named source is taken at its word, whatever the letters say.
    const detectedLanguage = sourceLanguage === 'auto' ? languageOfLetters(text) : sourceLanguage;
    return reply(c, translateTextResponseSchema, {
      translatedText: translate(store, text, targetLanguage, detectedLanguage),
      targetLanguage,
      detectedLanguage,
      provider: 'azure',
    });
  });
}
