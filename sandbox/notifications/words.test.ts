/*
 * Checks, with a store and no server, that a notice reaches both the push and the list in its
 * reader's language, while text written by hand comes through unchanged.
 */
import { expect, it } from 'vitest';
import { Clock } from '../clock';
import { noteLanguage } from '../people/reading-languages';
import { LIN } from '../people/seed';
import { boundDevices, lineTo, pushing } from '../push/deliveries';
import { Store } from '../store';
import { message, notificationsOf, notify, writtenFor } from './notifications';
import { asWritten, notice } from './words';

it('writes a notification and its push in their reader’s language, and leaves what was written by hand', () => {
  const store = new Store(new Clock('2026-03-02T01:00:00Z', (error) => expect(error).toBeUndefined()));
  store.get(pushing).isAskedFor = true;
  store.get(boundDevices).set(LIN.id, 'phone');
  noteLanguage(store, LIN.id, 'zh-CN');
  // The Chinese texts expected below show that this later header does not displace the zh-CN noted
  // before it.
  noteLanguage(store, LIN.id, 'en-US,en;q=0.9');

  const returned = notice('coinsReturned', { name: 'Chen', coins: 50 });
  notify(store, LIN.id, message('one', store.clock.iso(), returned));
  notify(store, LIN.id, message('two', store.clock.iso(), asWritten('Moon party', 'Bring tea.')));

  const texts = [
    { title: 'Orlavo币已退回', body: 'Chen没有回复，你的 50 Orlavo币已退回。' },
    { title: 'Moon party', body: 'Bring tea.' },
  ];
  expect(lineTo(store, 'phone').waiting).toMatchObject(texts);
  // The newest stands first, so the two come as "two", "one" and are turned round to match texts.
  // The slice leaves out LIN's seeded notifications.
  const listed = notificationsOf(store, LIN.id).slice(0, 2).reverse();
  expect(listed.map((item) => writtenFor(store, LIN.id, item))).toMatchObject(
    texts.map((text) => ({ ...text, content: text })),
  );
});
