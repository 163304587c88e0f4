/*
 * Runs translateText against a stubbed fetch, through the real API client.
 */
import { expect, it, vi } from 'vitest';
import { translateText } from '.';

it('refuses a translation into another language than it asked for', async () => {
  vi.stubGlobal('localStorage', { getItem: () => null });
  // Answers in Thai whatever is asked, so the request for "vi" below gets the wrong language.
  const server = vi.fn(async () =>
    Response.json({ translatedText: 'สวัสดี', targetLanguage: 'th', provider: 'azure' }),
  );
  vi.stubGlobal('fetch', server);
  expect(await translateText({ text: ' Hello ', targetLanguage: 'th' })).toMatchObject({
    translatedText: 'สวัสดี',
  });
  await expect(translateText({ text: 'Hello', targetLanguage: 'vi' })).rejects.toThrow('target language');

  // Forgets the two calls above, so that the last check counts only the overlong text.
  server.mockClear();
  await expect(translateText({ text: 'x'.repeat(5001), targetLanguage: 'th' })).rejects.toThrow();
  expect(server).not.toHaveBeenCalled();
});
