/*
 * Has the server translate a text, checking both the request and the answer by the shared schemas.
 */
import {
  type TranslateTextInput,
  type TranslateTextResponse,
  translateTextRequestSchema,
  translateTextResponseSchema,
} from '@orlavo/shared-types/translation';
import { type ApiRequestOptions, apiPost, buildApiUrl } from '@/services/api';

export async function translateText(
  input: TranslateTextInput,
  options?: ApiRequestOptions,
): Promise<TranslateTextResponse> {
  // Throws before anything is sent. The comparison below uses this parsed request, not the raw
  // input.
  const request = translateTextRequestSchema.parse(input);
  const translation = translateTextResponseSchema.parse(
    await apiPost(buildApiUrl('/translation/text'), request, options),
  );
  // A well-formed answer can still be in another language.
  if (translation.targetLanguage !== request.targetLanguage) {
    throw new Error('Translation response target language does not match the request');
  }
  return translation;
}
