/*
 * Pins down which scanned texts count as a login code: one table of accepted addresses, and one of
 * refusals that each differ from a good address in a single respect.
 */
import { expect, it } from 'vitest';
import { parseWebLoginQrPayload } from './qr-payload';

/**
 * The prefix and 32 letters or digits, since the four characters are repeated 8 times.
 */
const ID = `wlt_${'aZ09'.repeat(8)}`;

it.each([
  `https://www.orlavo.example/en-sg/web-login/?t=${ID}`,
  `https://ORLAVO.example:8443/zh-cn/web-login?from=poster&t=${ID}&t=other#code`,
])('takes %s for a login', (text) => {
  // The second address shows that host capitals, the port, other parameters and the fragment don't
  // matter, and that the first of two tickets counts.
  expect(parseWebLoginQrPayload(text)).toEqual({ ticketId: ID });
});

it.each([
  ['plain text', ID],
  ['an open connection', `http://www.orlavo.example/en-sg/web-login/?t=${ID}`],
  ['a user name', `https://www.orlavo.example@orlavo.example/en-sg/web-login/?t=${ID}`],
  ['a foreign host', `https://www.orlavo.example.stranger.example/en-sg/web-login/?t=${ID}`],
  ['a longer path', `https://www.orlavo.example/en-sg/web-login/more?t=${ID}`],
  ['a locale in capitals', `https://www.orlavo.example/EN-SG/web-login/?t=${ID}`],
  ['a locale without a web site', `https://www.orlavo.example/km-kh/web-login/?t=${ID}`],
  ['no ticket', 'https://www.orlavo.example/en-sg/web-login/'],
  ['an empty ticket before a good one', `https://www.orlavo.example/en-sg/web-login/?t=&t=${ID}`],
  ['a ticket that is too long', `https://www.orlavo.example/en-sg/web-login/?t=${ID}a`],
  ['a ticket with a sign', `https://www.orlavo.example/en-sg/web-login/?t=${ID.slice(0, -1)}-`],
])('refuses %s', (_what, text) => {
  expect(parseWebLoginQrPayload(text)).toBeNull();
});
