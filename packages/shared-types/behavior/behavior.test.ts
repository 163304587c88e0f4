/*
 * Checks the point events and the user events through tables of rows, each holding a title, a
 * schema, an input and the expected outcome. The outcome is 'accepted', 'refused' or the exact
 * issues as pairs of path and message. Rows with issues depend on the wording in the schemas, so a
 * changed message has to be changed here too.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import { behaviorEventRequestSchema, behaviorEventSchema, userBehaviorEventSchema } from '.';

const environment = 'production';

describe('behaviour points', () => {
  // The path is empty because the rule belongs to the whole event. The cast keeps the pair a
  // tuple, which inference would otherwise widen to an array of strings.
  const wrongTarget = { issues: [['', 'target is only valid for points 4–8'] as [string, string]] };
  checkRecords([
    [
      'with a target',
      behaviorEventSchema,
      { pointId: 'sheet1.p04', target: 'astrology', environment },
      'accepted',
    ],
    [
      'a target elsewhere',
      behaviorEventSchema,
      { pointId: 'sheet1.p09', target: 'astrology', environment },
      wrongTarget,
    ],
    [
      'an unknown environment',
      behaviorEventSchema,
      { pointId: 'sheet1.p01', environment: 'staging' },
      'refused',
    ],
    [
      'any environment in a request',
      behaviorEventRequestSchema,
      { pointId: 'sheet1.p01', environment: 3 },
      'accepted',
    ],
    ['no environment in a request', behaviorEventRequestSchema, { pointId: 'sheet1.p01' }, 'accepted'],
  ]);
});

describe('user events', () => {
  // This base is valid as a visit, with neither `pointId` nor `value`, so each row below spreads
  // it and changes only what it tests. The pair 300 and 301 marks the upper limit of `value` from
  // both sides.
  const event = {
    eventId: '4f3c1f0e-9a4e-4c77-8a51-0d5d3f6f2b11',
    kind: 'visit',
    occurredAt: '2026-01-01T00:00:00.123Z',
    platform: 'android',
    environment,
  };
  const pointIssue: [string, string] = ['pointId', 'pointId is required only for point events'];
  const valueIssue: [string, string] = ['value', 'value is required only for live_duration'];
  checkRecords([
    ['a visit', userBehaviorEventSchema, event, 'accepted'],
    [
      'five minutes in a live room',
      userBehaviorEventSchema,
      { ...event, kind: 'live_duration', value: 300 },
      'accepted',
    ],
    ['longer', userBehaviorEventSchema, { ...event, kind: 'live_duration', value: 301 }, 'refused'],
    [
      'a point without its id',
      userBehaviorEventSchema,
      { ...event, kind: 'point' },
      { issues: [pointIssue] },
    ],
    [
      'a visit with the fields of others',
      userBehaviorEventSchema,
      { ...event, pointId: 'sheet1.p01', value: 1 },
      { issues: [pointIssue, valueIssue] },
    ],
    [
      'a local time',
      userBehaviorEventSchema,
      { ...event, occurredAt: '2026-01-01T00:00:00+08:00' },
      'refused',
    ],
  ]);
});
