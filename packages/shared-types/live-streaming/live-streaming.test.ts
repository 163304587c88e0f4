/*
 * Pins down what the live streaming schemas accept, refuse or change, along with two plain
 * functions, the agent resolver and the alert parser. Most groups build one valid record and then
 * spread a single change over it, so that a refusal can be traced to that change. The rows handed
 * to checkRecords hold a title, a schema, an input and the expected outcome: accepted, refused,
 * the exact issues, or the parsed value. The schemas come through the folder's index, so its
 * exports are exercised too.
 */
import { describe, expect, test } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  liveAudienceDisplayResponseSchema,
  liveCoHostCandidatesSchema,
  liveInteractionTranscriptItemSchema,
  liveInteractionTranscriptRequestSchema,
  livePkIntentSchema,
  liveRoomCharmRankingScopeSchema,
  liveRoomContributionRankingScopeSchema,
  liveRoomDiscoveryQuerySchema,
  liveRoomEngagementHeartbeatResponseSchema,
  liveRoomSnapshotSchema,
  liveRoomStartIntentRequestSchema,
  liveStreamingCapabilitiesResponseSchema,
  liveStreamingProfilesLookupRequestSchema,
  parseLiveRoomViolationAlert,
  resolveLiveInteractionAgentId,
} from '.';

/**
 * Lower case matters: the same 32 characters in capitals are the refused case of the profile
 * lookup.
 */
const id = 'a'.repeat(32);
const uuid = '4f3c1f0e-9a4e-4c77-8a51-0d5d3f6f2b11';
/**
 * A fixed time, so that the results do not depend on the day the tests run.
 */
const now = '2026-01-05T08:00:00Z';

describe('people', () => {
  const viewer = { providerUserId: id, displayName: 'Lin', avatarUrl: null };
  // Takes any number of people, so a row can show one person or the same one twice.
  const display = (...audiences: object[]) => ({ roomId: 'r', sessionId: 's', expiresAt: now, audiences });
  const capabilities = liveStreamingCapabilitiesResponseSchema;
  // The repeated person differs in displayName, which proves that uniqueness goes by
  // providerUserId and not by the whole record. The issue is reported on the list, not on the
  // second entry.
  checkRecords([
    ['a viewer', capabilities, { enabled: true, canBroadcast: false }, 'accepted'],
    ['a host while live is off', capabilities, { enabled: false, canBroadcast: true }, 'refused'],
    [
      'an id in capitals',
      liveStreamingProfilesLookupRequestSchema,
      { providerUserIds: [id.toUpperCase()] },
      'refused',
    ],
    [
      'a person twice',
      liveAudienceDisplayResponseSchema,
      display(viewer, { ...viewer, displayName: 'Yue' }),
      { issues: [['audiences', 'Audience IDs must be unique']] },
    ],
    [
      'a name of blanks',
      liveAudienceDisplayResponseSchema,
      display({ ...viewer, displayName: '  ' }),
      'refused',
    ],
  ]);
});

describe('rooms', () => {
  // With its two blanks the key is 130 characters long. It passes because trimming comes before
  // the limit of 128.
  const intent = {
    idempotencyKey: ` ${'k'.repeat(128)} `,
    title: 'Moon',
    category: 'tarot',
    coverUrl: null,
    mediaMode: 'video',
    accessType: 'public',
  };
  const trimmed = { ...intent, idempotencyKey: 'k'.repeat(128) };
  const start = liveRoomStartIntentRequestSchema;
  const snapshot = {
    roomId: 'r',
    sessionId: 's',
    operationId: 'o',
    operationStatus: 'running',
    status: 'live',
    version: 1,
    startedAt: null,
    endedAt: null,
  };
  // Requests and answers treat unknown fields differently: a start with an extra roomId is
  // refused, while a snapshot loses the extra field and passes. The page limit arrives as text in
  // a query, so '50' has to come out as the number 50, and an empty query as 20.
  checkRecords([
    ['a start', start, intent, { gives: trimmed }],
    ['a key that leads out of a path', start, { ...intent, idempotencyKey: '..' }, 'refused'],
    ['an open address', start, { ...intent, coverUrl: 'http://a.example/a.webp' }, 'refused'],
    ['a field more', start, { ...intent, roomId: 'r' }, 'refused'],
    [
      'a public room with a password',
      start,
      { ...intent, password: '123456' },
      { issues: [['password', 'Only private rooms accept a password']] },
    ],
    [
      'a private room',
      start,
      { ...intent, accessType: 'private', password: '123456' },
      { gives: { ...trimmed, accessType: 'private', password: '123456' } },
    ],
    ['an answer with a field more', liveRoomSnapshotSchema, { ...snapshot, a: 1 }, { gives: snapshot }],
    ['a page as long as usual', liveRoomDiscoveryQuerySchema, {}, { gives: { limit: 20 } }],
    ['a page written as text', liveRoomDiscoveryQuerySchema, { limit: '50' }, { gives: { limit: 50 } }],
    ['too long a page', liveRoomDiscoveryQuerySchema, { limit: '51' }, 'refused'],
  ]);
});

describe('boards', () => {
  // The end is the only moving part. Exactly 86,400,000 milliseconds after the start is accepted,
  // and one more is refused.
  const day = (endsAt: string) => ({
    kind: 'rolling_24h',
    startsAt: '2025-03-01T00:00:00Z',
    endsAt,
    excludesStart: true,
    includesEnd: true,
  });
  // Shanghai is eight hours ahead of UTC, so its December starts at 16:00 UTC on 30 November and
  // ends at 16:00 UTC on 31 December. One bound is written with milliseconds and the other
  // without, so the check has to compare instants rather than texts.
  const charm = {
    kind: 'calendar_month',
    month: '2025-12',
    period: 'last_month',
    timezone: 'Asia/Shanghai',
    startsAt: '2025-11-30T16:00:00Z',
    endsAt: '2025-12-31T16:00:00.000Z',
    status: 'finalized',
  };
  // The last row breaks three rules at once and expects three issues, so the schema must not stop
  // at the first one. Its period stays "last_month", which is why "provisional" is wrong there.
  checkRecords([
    ['a day', liveRoomContributionRankingScopeSchema, day('2025-03-02T00:00:00Z'), 'accepted'],
    [
      'a day and a millisecond',
      liveRoomContributionRankingScopeSchema,
      day('2025-03-02T00:00:00.001Z'),
      { issues: [['endsAt', 'Contribution scope must span exactly 24 hours']] },
    ],
    ['a month over the new year', liveRoomCharmRankingScopeSchema, charm, 'accepted'],
    [
      'another month by the calendar of UTC',
      liveRoomCharmRankingScopeSchema,
      { ...charm, startsAt: '2025-12-01T00:00:00Z', endsAt: '2026-01-01T00:00:00Z', status: 'provisional' },
      {
        issues: [
          ['startsAt', 'Charm scope must start at Shanghai midnight on the first of its month'],
          ['endsAt', 'Charm scope must end at Shanghai midnight on the first of the next month'],
          ['status', 'Current month is provisional and settled last month is finalized'],
        ],
      },
    ],
  ]);
});

describe('battles', () => {
  // Three minutes is the accepted length that the first two rows share, which leaves the list of
  // rooms as the only difference between them.
  const intent = (participantRoomIds: string[], durationSeconds = 180) => ({
    idempotencyKey: uuid,
    participantRoomIds,
    durationSeconds,
  });
  const host = { displayName: 'Lin', avatarUrl: null };
  // The empty title is deliberate input: a candidate without one still passes.
  const candidate = {
    roomId: 'r',
    sessionId: 's',
    providerRoomId: 'p',
    providerUserId: 'u',
    hostUserId: 'h',
    title: '',
    host,
  };
  // The extra field sits inside host, which shows that strictness reaches the nested record as
  // well.
  checkRecords([
    ['eight rooms', livePkIntentSchema, intent([...'abcdefgh']), 'accepted'],
    ['a room twice', livePkIntentSchema, intent(['a', 'a']), 'refused'],
    ['four minutes', livePkIntentSchema, intent(['a'], 240), 'refused'],
    ['a co-host', liveCoHostCandidatesSchema, { items: [candidate] }, 'accepted'],
    [
      'a co-host with a field more',
      liveCoHostCandidatesSchema,
      { items: [{ ...candidate, host: { ...host, a: 1 } }] },
      'refused',
    ],
  ]);
});

describe('watching', () => {
  // The lease runs for one minute from receivedAt, and 20,000 accepted milliseconds go with one
  // point. The rows below upset one of these relations at a time, or two in the case of the reset.
  const receipt = {
    roomId: 'r',
    sessionId: 's',
    hostUserId: 'h',
    leaseId: uuid,
    receivedAt: now,
    expiresAt: '2026-01-05T08:01:00Z',
    status: 'accepted',
    sequence: 1,
    acceptedMs: 20_000,
    watchPoints: 1,
  };
  const schema = liveRoomEngagementHeartbeatResponseSchema;
  // A deadline equal to the receipt time is refused, so it has to be strictly later. The reset row
  // keeps its 20,000 milliseconds, so the rule about points without an interval stays out of its
  // issues.
  checkRecords([
    ['a point', schema, receipt, 'accepted'],
    [
      'time after a reset, and no time to the deadline',
      schema,
      { ...receipt, status: 'reset', expiresAt: now },
      {
        issues: [
          ['expiresAt', 'Lease deadline must follow the original receipt time'],
          ['acceptedMs', 'Reset accepts no elapsed time'],
        ],
      },
    ],
    [
      'a point for nothing',
      schema,
      { ...receipt, acceptedMs: 0 },
      { issues: [['watchPoints', 'No interval earns no watching points']] },
    ],
  ]);
});

describe('transcripts', () => {
  const item = (sourceText: string) => ({
    taskGeneration: 't',
    segmentId: 's',
    sourceText,
    sourceLanguage: 'zh-CN',
    capturedAt: 0,
    isCompleted: true,
  });
  // The character takes three bytes in UTF-8, so one sentence holds 6000 bytes. Three make 18,000
  // and leave room for the keys below 20,480; four make 24,000 and do not fit.
  const batch = (count: number) => ({
    sessionId: 's',
    clientId: 'c',
    leaseId: 'l',
    collectorEpoch: 0,
    policyEpoch: 0,
    requestSequence: 1,
    items: Array.from({ length: count }, () => item('月'.repeat(2000))),
  });
  // 2000 of these emoji are 4000 UTF-16 units, so this row would fail if the limit were read from
  // length.
  checkRecords([
    ['as many emoji as letters', liveInteractionTranscriptItemSchema, item('🌙'.repeat(2000)), 'accepted'],
    [
      'one more',
      liveInteractionTranscriptItemSchema,
      item('🌙'.repeat(2001)),
      { issues: [['sourceText', 'Text too long']] },
    ],
    ['three long sentences', liveInteractionTranscriptRequestSchema, batch(3), 'accepted'],
    [
      'four',
      liveInteractionTranscriptRequestSchema,
      batch(4),
      { issues: [['', 'Transcript batch too large']] },
    ],
  ]);

  // 37 stands for any other agent and must come through as it is.
  test('the retired agent has a successor', () => {
    expect([undefined, 38, 37].map((agent) => resolveLiveInteractionAgentId(agent))).toEqual([71, 71, 37]);
  });
});

describe('violation alerts', () => {
  const issuedAt = Date.parse(now);
  // The ids in scope repeat those of the room and its binding below. The row with session 'q'
  // breaks that match and gets nothing shown.
  const alert = {
    version: '1.0',
    messageSource: 'live_background',
    messageType: 'violation_alert',
    content: {
      violationType: 'Advertising',
      violationTime: now,
      violationContent: 'A phone number',
      handleSuggestion: 'Take it down',
    },
    scope: { roomId: 'r', sessionId: 's', providerRoomId: 'p', sdkAppId: 1 },
    alertId: uuid,
    issuedAt: now,
  };
  // The sender equals monitorMessageUserId of the binding. Changing it to 'u' is enough to have
  // the alert refused.
  const message = { senderUserId: 'lm_a_b', providerRoomId: 'p', businessId: 'violation_alert' };
  const binding = { sdkAppId: 1, providerRoomId: 'p', monitorMessageUserId: 'lm_a_b' };
  const room = { roomId: 'r', sessionId: 's', binding };

  // The columns are title, data, changes to the message, age of the alert in milliseconds, and
  // whether it is shown. Both ends of the window are inclusive: five minutes old and 30 seconds
  // ahead still pass, one millisecond beyond either does not.
  test.each([
    ['a text', JSON.stringify(alert), {}, 300_000, true],
    ['a record', alert, {}, -30_000, true],
    ['an old one', alert, {}, 300_001, false],
    ['one from the future', alert, {}, -30_001, false],
    ['one from a viewer', alert, { senderUserId: 'u' }, 0, false],
    ['one for an earlier session', { ...alert, scope: { ...alert.scope, sessionId: 'q' } }, {}, 0, false],
    ['3000 characters of 9000 bytes', '月'.repeat(3000), {}, 0, false],
    ['no JSON', '{', {}, 0, false],
    ['nothing', undefined, {}, 0, false],
  ])('%s', (_what, data, changes, ageMs, isShown) => {
    // A refusal is null and not an exception, even for broken JSON or missing data. The age is
    // added to issuedAt to make the current time given to the parser.
    const result = parseLiveRoomViolationAlert({ ...message, ...changes, data }, room, issuedAt + ageMs);
    expect(result !== null).toBe(isShown);
  });
});
