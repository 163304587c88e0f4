/*
 * Checks the contents of two report types and the forms in which a document can be ordered. Each
 * row hands checkRecords a title, a schema, an input and the expected outcome, which is
 * 'accepted', 'refused' or the value that parsing should give. Small builders make a valid base
 * that the rows then vary.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  LOVE_2026_REPORT_SECTION_KEYS,
  love2026ReportContentSchema,
  reportDocumentCreateRequestSchema,
  reportDocumentDebugCreateRequestSchema,
  reportTypeSchema,
  wealth2026ReportContentSchema,
} from '.';

describe('report contents', () => {
  // Each section has the number '1', so the accepted love row also shows that order is judged by
  // key and not by number.
  const section = (key: string) => ({ key, number: '1', title: 'Title', items: [] });
  const content = (keys: readonly string[], more = {}) => ({
    title: 'Love',
    subtitle: '2026',
    intro: [],
    keywords: [],
    sections: keys.map(section),
    ...more,
  });
  // The wealth row uses this one key twice and passes, whereas the love rows need their full list
  // of keys in order.
  const wealthKey = 'innateFortunePattern';
  checkRecords([
    ['an unknown report', reportTypeSchema, ' luck_2031 ', { gives: 'luck_2031' }],
    [
      'five sections in order',
      love2026ReportContentSchema,
      content(LOVE_2026_REPORT_SECTION_KEYS),
      { gives: content(LOVE_2026_REPORT_SECTION_KEYS) },
    ],
    [
      'in another order',
      love2026ReportContentSchema,
      content(LOVE_2026_REPORT_SECTION_KEYS.toReversed()),
      'refused',
    ],
    ['one too few', love2026ReportContentSchema, content(LOVE_2026_REPORT_SECTION_KEYS.slice(1)), 'refused'],
    [
      'wealth sections repeat as they like',
      wealth2026ReportContentSchema,
      content([wealthKey, wealthKey], { summary: { overallScore: 99.5 } }),
      'accepted',
    ],
    ['wealth needs its score', wealth2026ReportContentSchema, content([], { summary: {} }), 'refused'],
  ]);
});

describe('orders of a document', () => {
  // createdAt is no field of the snapshot schema. The expected values keep it, which pins that the
  // loose object passes unknown keys on.
  const person = {
    name: 'Mei',
    gender: 'female',
    birthTime: '1990-04-17T02:30Z',
    birthPlace: { address: 'Ipoh' },
    createdAt: 'travels along',
  };
  // Holds no person yet: as it stands it is the refused row 'for nobody', and the other order rows
  // add snapshots in one form or the other.
  const order = { purchaseId: 'b1', reportId: 'r1', reportType: 'love_2026', userId: 'u1' };
  const schema = reportDocumentCreateRequestSchema;
  // The first two rows expect the same value from different inputs. Three people exceed the
  // tuple's two places, and an order in both forms fails because each branch forbids the other's
  // key.
  checkRecords([
    [
      'for one person',
      schema,
      { ...order, profileSnapshot: person },
      { gives: { ...order, profileSnapshot: person, profileSnapshots: [person] } },
    ],
    [
      'for a list of one',
      schema,
      { ...order, profileSnapshots: [person] },
      { gives: { ...order, profileSnapshot: person, profileSnapshots: [person] } },
    ],
    ['for two', schema, { ...order, profileSnapshots: [person, person] }, 'accepted'],
    ['for three', schema, { ...order, profileSnapshots: [person, person, person] }, 'refused'],
    ['in both forms', schema, { ...order, profileSnapshot: person, profileSnapshots: [person] }, 'refused'],
    ['for nobody', schema, order, 'refused'],
    [
      'a trial with more',
      reportDocumentDebugCreateRequestSchema,
      { reportId: 'r1', profileId: 'p1', userId: 'u1' },
      'refused',
    ],
  ]);
});
