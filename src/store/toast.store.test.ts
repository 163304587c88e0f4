/*
 * Drives the toast store through its exported functions and reads the outcome back from its state.
 * The store and its id counter live on from case to case and only the toast is hidden in between,
 * so ids are compared with one taken earlier in the same case.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  clearToast,
  hideToast,
  registerToastPresenter,
  showErrorToast,
  showSuccessToast,
  showToast,
  useToastStore,
} from './toast.store';

vi.mock('@/i18n', () => ({ appI18n: { t: (key: string) => key } }));

const current = () => useToastStore.getState().toast;

beforeEach(hideToast);

describe('the display time', () => {
  // 2500.5 is rounded to 2501. Infinity and NaN count as no duration, so the five letters of
  // "Saved" decide and give 2200.
  it.each([
    [1000, 2000],
    [5000, 3800],
    [2500.5, 2501],
    [Number.POSITIVE_INFINITY, 2200],
    [Number.NaN, 2200],
  ])('asked for as %d is %d', (duration, shown) => {
    showToast({ message: 'Saved', duration });
    expect(current()?.duration).toBe(shown);
  });

  // The limits are exclusive, and the spaces around the text must not count: 24 letters would
  // otherwise measure 28 and get 2800.
  it.each([
    [24, 2200],
    [25, 2800],
    [48, 2800],
    [49, 3200],
  ])('of a message of %d characters is %d', (length, shown) => {
    showToast({ message: `  ${'a'.repeat(length)}  ` });
    expect(current()?.duration).toBe(shown);
  });
});

it('keeps the toast that is up when it is asked for again, and replaces it by any other', () => {
  const first = showSuccessToast('Saved');
  const shown = current();
  expect(showSuccessToast('Saved', 3000)).toBe(first);
  expect(current()).toBe(shown);

  expect(showErrorToast('Saved')).toBe(first + 1);
  expect(current()?.variant).toBe('error');

  hideToast();
  expect(showErrorToast('Saved')).toBe(first + 2);
});

// `push` returns the new length, so `> 0` accepts and `< 0` refuses. A toast taken by a presenter
// uses up an id although the store stays empty.
it('lets the newest presenter take a toast', () => {
  const asked: string[] = [];
  const removeOlder = registerToastPresenter(() => asked.push('older') > 0);
  const removeNewer = registerToastPresenter(({ message }) => {
    asked.push('newer');
    return message === 'mine';
  });

  removeOlder();
  const id = showToast({ message: 'for the app' });
  expect(current()?.id).toBe(id);
  hideToast();
  const removeNewest = registerToastPresenter(() => asked.push('newest') < 0);
  expect(showToast({ message: 'mine' })).toBe(id + 1);
  expect(asked).toEqual(['newer', 'newest', 'newer']);
  expect(current()).toBeNull();

  removeNewer();
  removeNewest();
  showToast({ message: 'mine' });
  expect(current()?.message).toBe('mine');
});

it('clears a toast by its own id only', () => {
  const id = showToast({ message: 'Saved' });
  clearToast(id + 1);
  expect(current()).not.toBeNull();
  clearToast(id);
  expect(current()).toBeNull();
});
