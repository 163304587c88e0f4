/*
 * Tests stored records together with what builds on them: the field readers, the stores they back
 * and the clearing at sign-out. One record named 'search' serves most tests, with the device wiped
 * and the same user signed in before each. Changes of user and of window are played by hand.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { z } from 'zod';
import { create } from 'zustand';
import { keyValueStore } from '@/platform/key-value-store';
import { signInAs, wipeDevice } from '../testing/device';
import { keepStored } from './keep-stored';
import { removeSessionRecords } from './session-records';
import { fieldsOf, listOf, valueOr } from './stored-fields';
import { storedRecord } from './stored-record';

const read = fieldsOf({ terms: listOf(z.string()), page: valueOr(z.number(), 1) });
const EMPTY = { terms: [], page: 1 };
const LINS = { terms: ['moon'], page: 2 };

const search = storedRecord({ key: 'search', lifetime: 'session', version: 3, read });

/**
 * isBusy isn't a field of the record, so it must never be written.
 */
function openStore() {
  const store = create(() => ({ ...read(undefined), isBusy: false }));
  keepStored(store, search);
  return store;
}

let page: EventTarget;
/**
 * Stands in for the event by which a browser tells a page that another window changed its storage.
 */
const tellOfOtherWindow = () =>
  page.dispatchEvent(Object.assign(new Event('storage'), { key: 'orlavo.kv.search' }));

beforeEach(() => {
  page = new EventTarget();
  // The stores are never unsubscribed, so a new target for each test keeps its events from those
  // of earlier tests. Unbound, the method would lose its target.
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page));
  wipeDevice();
  signInAs('lin');
});

// The 7 and the "x" cost only themselves. The second record has no version and is still read, as
// this reader doesn't look at it.
it.each([
  ['{"state":{"terms":["moon",7],"page":"x"},"version":3}', { terms: ['moon'], page: 1 }],
  ['{"state":{"terms":{},"page":4}}', { terms: [], page: 4 }],
  ['{broken', EMPTY],
  ['null', EMPTY],
])('loses only what is damaged in %s', (text, expected) => {
  keyValueStore.set('search', text);
  expect(search.get()).toEqual(expected);
});

it("never gives a user another's record, also one from before the marks", () => {
  // Written past the record, so it has no owner's mark. The first get marks it as lin's, which is
  // what hides it from chen.
  keyValueStore.set('search', JSON.stringify({ state: LINS }));
  expect(search.get()).toEqual(LINS);
  signInAs('chen');
  expect(search.get()).toEqual(EMPTY);
  search.update((stored) => ({ ...stored, page: 5 }));
  expect(search.get()).toEqual({ terms: [], page: 5 });
});

it('keeps through a sign-out only what must outlive it, and takes no late write', () => {
  const payment = storedRecord({ key: (userId) => `payment.${userId}`, lifetime: 'user', read });
  const device = storedRecord({ key: 'device', lifetime: 'device', read });
  for (const record of [search, payment, device]) record.set(LINS);
  signInAs(null);
  removeSessionRecords();
  // Nobody is signed in, so this writes nothing.
  search.set(LINS);
  expect(keyValueStore.keys()).toEqual(['payment.lin', 'device']);
  signInAs('chen');
  expect([payment.get(), device.get()]).toEqual([EMPTY, LINS]);
  signInAs('lin');
  expect(payment.get()).toEqual(LINS);
});

it('fills a store at once, and follows its user', () => {
  search.set(LINS);
  const store = openStore();
  expect(store.getState()).toMatchObject(LINS);
  signInAs(null);
  expect(store.getState()).toMatchObject(EMPTY);
  // The sign-out emptied the store but not the device, so the terms come back from there.
  signInAs('lin');
  store.setState({ page: 3, isBusy: true });
  expect(keyValueStore.get('search')).toBe('{"state":{"terms":["moon"],"page":3},"version":3}');
});

it("doesn't overwrite another window's change with an older copy", () => {
  const [one, other] = [openStore(), openStore()];
  one.setState({ terms: ['moon'] });
  // This store still has no terms in memory, but writes only the page, so 'moon' stays.
  other.setState({ page: 2 });
  expect(search.get()).toEqual(LINS);
  tellOfOtherWindow();
  // Had the event not brought 'moon' in, this would store 'sun' alone.
  other.setState(({ terms }) => ({ terms: [...terms, 'sun'] }));
  expect(search.get()).toEqual({ terms: ['moon', 'sun'], page: 2 });
});
