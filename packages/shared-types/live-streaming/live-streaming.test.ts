import { expect, test } from 'vitest';
import {
  liveAudienceDisplayResponseSchema,
  liveStreamingCapabilitiesResponseSchema,
  liveStreamingProfilesLookupRequestSchema,
} from '.';

const id = 'a'.repeat(32);
const viewer = { providerUserId: id, displayName: 'Lin', avatarUrl: null };
const display = (...audiences: object[]) => ({
  roomId: 'r',
  sessionId: 's',
  expiresAt: '2026-01-05T08:00:00Z',
  audiences,
});

test.each([
  [true, liveStreamingCapabilitiesResponseSchema, { enabled: true, canBroadcast: false }],
  [false, liveStreamingCapabilitiesResponseSchema, { enabled: false, canBroadcast: true }],
  [false, liveStreamingProfilesLookupRequestSchema, { providerUserIds: [id.toUpperCase()] }],
  [true, liveAudienceDisplayResponseSchema, display(viewer)],
  [false, liveAudienceDisplayResponseSchema, display(viewer, { ...viewer, displayName: 'Yue' })],
  [false, liveAudienceDisplayResponseSchema, display({ ...viewer, displayName: '  ' })],
])('case %# is accepted: %s', (isAccepted, schema, value) => {
  expect(schema.safeParse(value).success).toBe(isAccepted);
});
