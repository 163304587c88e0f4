/*
 * Exercises the cross-field rules of task creation, the jump path of a new banner and the matching
 * of countries. Each task case lays its changes over one valid draft and compares the message of
 * the first issue, so an expected undefined means that the task parsed.
 */
import { expect, test } from 'vitest';
import {
  createAdminHomeBannerRequestSchema,
  createMarketingTaskSchema,
  matchesMarketingCountry,
} from './operations';

/**
 * ' global ' and 'GLOBAL' both become GLOBAL and collapse to one code, so the unchanged task also
 * covers trimming and deduplication. Its title passes with a line break at the end, while a case
 * below shows that one in the middle is refused.
 */
const TASK = {
  name: 'Gift',
  content: { title: 'A gift\n', body: 'For you' },
  channels: ['popup'],
  targetCountries: [' global ', 'GLOBAL'],
  targetUserIds: ['lin'],
  jump: { page: 'home', fallbackPage: 'home' },
  sendMode: 'draft',
  requestId: 'one',
};
const room = { page: 'live_room', fallbackPage: 'home' };

test.each([
  [{}, undefined],
  [{ content: { title: 'A\ngift', body: 'For you' } }, 'Invalid title'],
  [{ jump: room }, 'Live room target required'],
  [{ targetCountries: ['GLOBAL', 'MY'] }, 'GLOBAL cannot be combined with country codes'],
  [{ targetCountries: ['SG'], excludedCountries: ['MY'] }, 'Country exclusions require GLOBAL targeting'],
  [{ sendMode: 'scheduled' }, 'Scheduled time required'],
  [{ scenario: 'live_started', jump: { ...room, params: { hostUserId: 'chen' } } }, undefined],
  [
    { scenario: 'daily_draw', jump: { ...room, params: { roomId: 'tea' } } },
    'Jump page is not available for this marketing scenario',
  ],
])('a task with %j', (changes, message) => {
  // The spread is shallow: a case that gives `jump` or `content` replaces the whole object, not
  // single fields of it.
  expect(createMarketingTaskSchema.safeParse({ ...TASK, ...changes }).error?.issues[0]?.message).toBe(
    message,
  );
});

test('only an internal banner has a path, and it must have one', () => {
  const banner = { title: 'Gift', coverImageUrl: 'https://a.example/a.png', coverImageObjectKey: 'a' };
  const read = (jumpType: string, jumpPath: string) =>
    createAdminHomeBannerRequestSchema.safeParse({ ...banner, jumpType, jumpPath }).data;
  // The given '/home' is dropped because the jump type is 'none'; status and countries were not
  // sent and come from the defaults.
  expect(read('none', '/home')).toMatchObject({
    jumpPath: null,
    status: 'hidden',
    targetCountries: ['GLOBAL'],
  });
  expect(read('internal', ' ')).toBeUndefined();
});

// Without a country the exclusion cannot apply, so GLOBAL still reaches the user but a list of SG
// does not. An empty target list counts as no restriction.
test.each([
  [' my ', ['GLOBAL'], false],
  [undefined, ['GLOBAL'], true],
  [undefined, ['SG'], false],
  ['SG', [], true],
])('%s among %j, Malaysia excluded', (country, targetCountries, isReached) => {
  expect(matchesMarketingCountry(country, { targetCountries, excludedCountries: ['MY'] })).toBe(isReached);
});
