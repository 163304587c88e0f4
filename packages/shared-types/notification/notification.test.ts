/*
 * Runs tables of sample records against the notification schemas. Each row gives a name, a schema,
 * an input and what is expected: acceptance, refusal, an exact output under "gives", or path and
 * message pairs under "issues". The samples build on each other by spreading, from legacy to
 * newest to withdrawal, so a change to an early one reaches the later ones and their rows.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  businessPushDataSchema,
  compatibleNotificationItemSchema,
  notificationItemV3Schema,
  notificationPageQuerySchema,
} from '.';

/**
 * Doubles as the expected output further down: it is what remains of a newer item that can't be
 * read in full.
 */
const legacy = {
  id: 'n1',
  title: 'Not approved',
  body: 'See why',
  category: 'account',
  isRead: false,
  readAt: null,
  createdAt: '2026-01-01T00:00:00Z',
};
const review = { masterId: 'm1', reviewId: 'r1' };
/**
 * The title and body appear twice, at the top and in content, and have to agree. The same ids go
 * into action and resource for the same reason.
 */
const newest = {
  ...legacy,
  schemaVersion: 3,
  content: { title: 'Not approved', body: 'See why', imageUrl: null },
  contentMetadata: { source: 'human_authored' },
  expiresAt: null,
  type: 'master_review_rejected',
  action: { type: 'open_master_review', ...review },
  resource: { type: 'master_review', ...review },
};
const withdrawal = {
  ...newest,
  type: 'withdrawal_failed',
  action: { type: 'open_withdraw_history' },
  resource: { type: 'withdrawal', withdrawalId: 'w1', status: 'failed' },
};

// The third broken record proves that the cross-field checks are independent: isRead is true with
// a null readAt, "Approved" differs from "Not approved", and "r2" differs from "r1", yet one parse
// reports all three issues.
describe('the newest items', () => {
  checkRecords([
    ['a review', notificationItemV3Schema, newest, { gives: newest }],
    ['without its resource', notificationItemV3Schema, { ...newest, resource: null }, 'accepted'],
    ['a withdrawal', notificationItemV3Schema, withdrawal, 'accepted'],
    [
      'fields that disagree',
      notificationItemV3Schema,
      { ...newest, isRead: true, title: 'Approved', resource: { ...newest.resource, reviewId: 'r2' } },
      {
        issues: [
          ['readAt', 'Read state must be derived from readAt'],
          ['content.title', 'Content title must match the legacy title field'],
          ['resource', 'Action and resource identifiers must match'],
        ],
      },
    ],
    [
      'a failed withdrawal that succeeded',
      notificationItemV3Schema,
      { ...withdrawal, resource: { ...withdrawal.resource, status: 'succeeded' } },
      { issues: [['resource.status', 'Withdrawal notification type and status must match']] },
    ],
  ]);
});

// The compatible schema has two ways out. An item with known values keeps its fields even if
// isRead and readAt disagree, while an unknown type or a foreign image host reduces it to the
// legacy fields. If those are bad too, as with a blank title, the item is refused.
describe('older and newer items', () => {
  const readWithoutTime = { ...newest, isRead: true };
  const withImage = (imageUrl: string) => ({ ...newest, content: { ...newest.content, imageUrl } });
  checkRecords([
    [
      'an untidy item keeps its fields',
      compatibleNotificationItemSchema,
      readWithoutTime,
      { gives: readWithoutTime },
    ],
    [
      'an unknown type leaves the basics',
      compatibleNotificationItemSchema,
      { ...newest, type: 'gift' },
      { gives: legacy },
    ],
    [
      'a picture from elsewhere too',
      compatibleNotificationItemSchema,
      withImage('https://example.com/a.png'),
      { gives: legacy },
    ],
    [
      'a picture of ours',
      notificationItemV3Schema,
      withImage('https://notification-images.orlavo.tech/a.png'),
      'accepted',
    ],
    ['an item without a title', compatibleNotificationItemSchema, { ...legacy, title: ' ' }, 'refused'],
  ]);
});

describe('pages and pushes', () => {
  // The version is the text "3" here, whereas the items above carry the number 3.
  const push = { kind: 'business', schemaVersion: '3', notificationId: 'n1', type: 'marketing' };
  checkRecords([
    ['a page by default', notificationPageQuerySchema, {}, { gives: { limit: 50 } }],
    [
      'a foreign cursor',
      notificationPageQuerySchema,
      { cursor: 'a+b' },
      { issues: [['cursor', 'Invalid notification cursor encoding']] },
    ],
    ['a push', businessPushDataSchema, push, 'accepted'],
    ['a push that opens any route', businessPushDataSchema, { ...push, route: '/wallet' }, 'refused'],
    ['a push with an unknown field', businessPushDataSchema, { ...push, url: 'x' }, 'refused'],
  ]);
});
