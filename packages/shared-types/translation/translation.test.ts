/*
 * Checks how the translation schemas treat outer spaces, blank text and the default source
 * language.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import { translateTextRequestSchema, translateTextResponseSchema } from '.';

describe('translation', () => {
  const answer = { translatedText: ' Hello ', targetLanguage: 'en', provider: 'azure' };
  // The first text has 5002 characters with its spaces and still passes, so trimming comes before
  // the limit of 5000. The answer ' Hello ' must come back unchanged.
  checkRecords([
    [
      'from any language',
      translateTextRequestSchema,
      { text: ` ${'a'.repeat(5000)} `, targetLanguage: 'km' },
      { gives: { text: 'a'.repeat(5000), sourceLanguage: 'auto', targetLanguage: 'km' } },
    ],
    ['blank', translateTextRequestSchema, { text: ' ', targetLanguage: 'km' }, 'refused'],
    ['an answer keeps its spaces', translateTextResponseSchema, answer, { gives: answer }],
    [
      'an empty answer',
      translateTextResponseSchema,
      { ...answer, translatedText: ' ' },
      { issues: [['translatedText', 'Translated text is required']] },
    ],
  ]);
});
