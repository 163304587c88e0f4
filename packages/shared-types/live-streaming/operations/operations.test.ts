/*
 * Tests the limits that are easy to break in the operations schemas, through the index that
 * exports them. Most cases are rows of a name, a schema, an input and the expected outcome, which
 * checkRecords runs. An outcome is 'accepted', 'refused', a parsed value under gives, or a path
 * and message under issues. The last block calls the digital human schema and helper directly.
 */
import { describe, expect, test } from 'vitest';
import { checkRecords } from '../../testing/check-records';
import {
  desktopLiveCaptionStateSchema,
  desktopLiveMessageVisibilityRequestSchema,
  desktopLiveStartIntentRequestSchema,
  digitalHumanBackgroundImageSchema,
  digitalHumanVoiceSupportsLanguage,
  liveRobotAccountListQuerySchema,
  liveRobotAssignmentCreateRequestSchema,
  mcnLiveRoomCommandRequestSchema,
} from '.';

/**
 * Has valid version and variant digits, which z.uuid() checks. An arbitrary string in this shape
 * could fail and make a row be refused for the wrong reason.
 */
const uuid = '4f3c1f0e-9a4e-4c77-8a51-0d5d3f6f2b11';

describe('the desktop client', () => {
  // A valid start that the rows below spread and alter by one field, so that each refusal has a
  // single cause.
  const intent = {
    idempotencyKey: 'k',
    title: 'Moon',
    category: 'tarot',
    coverUrl: null,
    mediaMode: 'video',
    accessType: 'public',
  };
  // Lacks the speakerUserId and primaryTaskId that the full binding has. That difference decides
  // how many bindings a state may hold.
  const short = { taskId: 't', robotUserId: 'r' };
  const full = { ...short, speakerUserId: 's', primaryTaskId: 'p' };
  // Builds count bindings, with last in the final place: state(9, short) holds eight full ones and
  // one short. The rows show that a single short binding lowers the limit to nine, while 72 full
  // ones still pass.
  const state = (count: number, last: object = full) => ({
    enabled: true,
    revision: 0,
    phase: 'active',
    segments: [],
    translationBindings: [...Array.from({ length: count - 1 }, () => full), last],
  });
  const question = { sessionId: 's', messageIds: [], ownerEpoch: 1 };
  checkRecords([
    ['a start', desktopLiveStartIntentRequestSchema, intent, 'accepted'],
    ['a password', desktopLiveStartIntentRequestSchema, { ...intent, password: '' }, 'refused'],
    ['a voice room', desktopLiveStartIntentRequestSchema, { ...intent, mediaMode: 'voice' }, 'refused'],
    ['a field more', desktopLiveStartIntentRequestSchema, { ...intent, ownerEpoch: 1 }, 'refused'],
    ['what is hidden', desktopLiveMessageVisibilityRequestSchema, question, 'accepted'],
    ['and a password', desktopLiveMessageVisibilityRequestSchema, { ...question, password: '' }, 'refused'],
    ['nine tasks, one in short', desktopLiveCaptionStateSchema, state(9, short), 'accepted'],
    ['ten, one in short', desktopLiveCaptionStateSchema, state(10, short), 'refused'],
    ['72 in full', desktopLiveCaptionStateSchema, state(72), 'accepted'],
  ]);
});

describe('operators and robots', () => {
  const assignment = (...userIds: string[]) => ({ roomId: 'r', userIds, idempotencyKey: uuid });
  // The padded reason has four characters but two once trimmed, so its row fails if the length is
  // ever checked before trimming.
  const close = { action: 'force_close', requestId: uuid, sessionId: 's', reason: ' no ' };
  checkRecords([
    ['no reason', mcnLiveRoomCommandRequestSchema, close, 'refused'],
    ['a reason', mcnLiveRoomCommandRequestSchema, { ...close, reason: 'ads' }, 'accepted'],
    [
      'a message as well',
      mcnLiveRoomCommandRequestSchema,
      { ...close, reason: 'ads', messageId: 'm' },
      'refused',
    ],
    ['a list', liveRobotAccountListQuerySchema, { limit: '20' }, { gives: { limit: 20 } }],
    [
      'a robot twice',
      liveRobotAssignmentCreateRequestSchema,
      assignment('a', 'a'),
      { issues: [['userIds', 'userIds must be unique']] },
    ],
  ]);
});

describe('the background of a digital human', () => {
  // Each refused row departs from the first URL in one respect: scheme, query, fragment, user,
  // port or kind of host. The capitals in LOCAL check that letter case doesn't let a local name
  // through.
  test.each([
    ['https://media.example.com/a.webp', true],
    ['http://media.example.com/a.webp', false],
    ['https://media.example.com/a.webp?key=1', false],
    ['https://media.example.com/a.webp#a', false],
    ['https://user@media.example.com/a.webp', false],
    ['https://media.example.com:8443/a.webp', false],
    ['https://10.0.0.1/a.webp', false],
    ['https://[::1]/a.webp', false],
    ['https://media/a.webp', false],
    ['https://media.LOCAL/a.webp', false],
  ])('%s', (url, isTaken) => {
    // The size stays the same in every row, so the URL alone decides the result.
    const image = { url, width: 320, height: 1920 };
    expect(digitalHumanBackgroundImageSchema.safeParse(image).success).toBe(isTaken);
  });

  // Without a second argument the helper asks about Mandarin. A voice with no list passes for that
  // alone, and a voice that lists just en-US fails it, so Mandarin isn't added to a list that
  // exists.
  test('a voice speaks the languages that it names, or Mandarin', () => {
    expect(digitalHumanVoiceSupportsLanguage({})).toBe(true);
    expect(digitalHumanVoiceSupportsLanguage({}, 'en-US')).toBe(false);
    expect(digitalHumanVoiceSupportsLanguage({ languages: ['en-US'] })).toBe(false);
  });
});
