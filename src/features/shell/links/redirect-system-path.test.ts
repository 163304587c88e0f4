import { describe, expect, it } from 'vitest';
import {
  subscribeVoiceRoomInviteIntent,
  type VoiceRoomInviteIntent,
} from '@/features/voice-live/public/room-invite';
import { redirectSystemPath } from './redirect-system-path';

const LONG_ID = 'a'.repeat(129);

describe('links that launch the app', () => {
  it.each([
    ['/deeplink?g=live/r_1/s-2', '/live-room-entry?roomId=r_1&businessDomain=live_streaming&sessionId=s-2'],
    ['/deeplink?g=live/r_1', '/deeplink?g=live/r_1'],
    ['/deeplink?g=live/r_1/s.2', '/live-room-entry'],
    ['/live-room?roomId=r9', '/live-room-entry?roomId=r9'],
    ['/live-room?roomId=bad%20id', '/live-room-entry'],
    [`/live-room?roomId=${LONG_ID}`, '/live-room-entry'],
    ['/party-room?roomId=x&businessDomain=live_streaming', '/live-room-entry'],
    ['/deeplink?g=room/abc/seat/3', '/?voiceRoomInviteRoomId=abc&voiceRoomInviteSeatIndex=3'],
    ['/deeplink?g=room//abc', '/?voiceRoomInviteRoomId=abc'],
    ['/deeplink?g=video-room/vid7', '/?voiceRoomInviteRoomId=vid7'],
    ['https://orlavo.example/deeplink?g=room%2Fabc', '/?voiceRoomInviteRoomId=abc'],
    ['orlavo://party-room?roomId=p1&seatIndex=2', '/?voiceRoomInviteRoomId=p1&voiceRoomInviteSeatIndex=2'],
    ['orlavo://video-room?roomId=v1&seatIndex=2', '/?voiceRoomInviteRoomId=v1'],
    ['/party-room?roomId=p1', '/party-room?roomId=p1'],
    ['/settings', '/settings'],
    ['orlavo://app/article?articleId=7', '/article?articleId=7'],
    ['http://[', 'http://['],
    ['orlavo://google-auth#id_token=a.b.c', '/'],
  ])('%s opens %s', (path, opened) => {
    expect(redirectSystemPath({ initial: true, path })).toBe(opened);
  });
});

it('hands an invitation to the running app and leaves the page in view as it is', () => {
  const received: VoiceRoomInviteIntent[] = [];
  const open = (path: string) => redirectSystemPath({ initial: false, path });

  expect(open('/deeplink?g=room/early')).toBeNull();
  open('/deeplink?g=room/abc/seat/12');
  subscribeVoiceRoomInviteIntent((intent) => received.push(intent));
  open('orlavo://party-room?roomId=p1&seatIndex=2');

  expect(received).toEqual([
    { roomId: 'abc', seatIndex: null },
    { roomId: 'p1', seatIndex: 2 },
  ]);
});

it("keeps the answer of Google's sign-in page out of the navigation", () => {
  expect(redirectSystemPath({ initial: false, path: 'orlavo://google-auth#id_token=a.b.c' })).toBeNull();
});
