/*
 * Pins down which addresses the embedded browser accepts and which of them are told the user's id.
 */
import { expect, it } from 'vitest';
import { prepareAuthenticatedWebsite, validateEmbeddedWebsite } from './embedded-website';

// Parsing trims the text, lowercases scheme and host, and adds the final slash. The port stays in
// the url but not in the hostname. "example.com" has no scheme and so does not parse, whereas
// mailto parses and is refused for its scheme.
it.each([
  ['  HTTPS://Example.COM:8443 ', { hostname: 'example.com', url: 'https://example.com:8443/' }],
  ['example.com', 'invalid-url'],
  ['', 'invalid-url'],
  ['mailto:a@example.com', 'non-web-scheme'],
  ['javascript:alert(1)', 'non-web-scheme'],
])('checks the address %j', (text, expected) => {
  const result = validateEmbeddedWebsite(text);
  expect(result.ok ? result.website : result.reason).toEqual(expected);
});

// The last row has neither a usable address nor a visitor: the address is judged first.
it.each([
  ['https://orlavo.example/a?b=1', ' u 1 ', 'https://orlavo.example/a?b=1&userId=u+1'],
  ['https://orlavo.example/?userId=stranger&b=1&userId=other', 'me', 'https://orlavo.example/?userId=me&b=1'],
  ['http://orlavo.example/', 'me', 'http://orlavo.example/'],
  ['https://stranger.example/?b=1', 'me', 'https://stranger.example/?b=1'],
  ['https://example.com', '  ', 'missing-user-id'],
  ['https://example.com', null, 'missing-user-id'],
  ['nowhere', null, 'invalid-url'],
])('tells the page at %j that its visitor is %j', (text, userId, expected) => {
  const result = prepareAuthenticatedWebsite(text, userId);
  expect(result.ok ? result.website.url : result.reason).toBe(expected);
});
