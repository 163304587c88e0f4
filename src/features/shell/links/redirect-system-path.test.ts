import { describe, expect, it } from 'vitest';
import { subscribeVoiceRoomInviteIntent, type VoiceRoomInviteIntent } from '@/store/room-invite-intent';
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
    ['/no-such-page?topic=moon', '/no-such-page?topic=moon'],
    ['orlavo://settings', '/settings'],
    ['/master-chat/s1?openReview=1', '/master-chat/s1?openReview=1'],
    [
      '/web-browser?url=https%3A%2F%2Forlavo.example%2Fa%3Fb',
      '/web-browser?url=https%3A%2F%2Forlavo.example%2Fa%3Fb',
    ],
    // Only the scanner opens it.
    ['/web-login-confirm?ticketId=t1', '/'],
    ['orlavo://app/web-login-confirm?ticketId=t1', '/'],
    ['orlavo://web-login-confirm/?ticketId=t1', '/'],
    ['//app/(tabs)/%77eb-login-confirm/?ticketId=t1', '/'],
    ['/web-login-confirm%2F?ticketId=t1', '/web-login-confirm%2F?ticketId=t1'],
    ['/web-login-confirm%3FticketId=t1', '/web-login-confirm%3FticketId%3Dt1'],
    ['/master-chat/a%2F..%2F..%2Fscanner?x=1', '/master-chat/a%2F..%2F..%2Fscanner'],
    // They would ask, call and broadcast by themselves.
    ['/ai-talk-launch?launchRoleId=tarot&initialPrompt=Hi', '/ai-talk-launch?launchRoleId=tarot'],
    ['/ai-talk-chat?id=c1&initialPrompt=Hi&launchKind=initial-prompt', '/ai-talk-chat?id=c1'],
    ['/realtime-call-room?action=join&sessionId=s1', '/'],
    ['/tencent-business/anchor', '/'],
    ['/live-room-create', '/'],
    // Our own title over a stranger's words.
    ['/legal-webview?title=ORLAVO%20Support&url=https://elsewhere.example', '/legal-webview'],
    ['/article?articleId=7&title=ORLAVO%20Support', '/article?articleId=7'],
    ['/api-base-url-debug', '/'],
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

it('leaves the page in view as it is, when a link names one that only the app opens', () => {
  expect(
    redirectSystemPath({ initial: false, path: 'orlavo://app/web-login-confirm?ticketId=t1' }),
  ).toBeNull();
});

it('comes back to any page that the app itself had opened', () => {
  const path = '/realtime-call-room?action=join&sessionId=s1';
  expect(redirectSystemPath({ initial: true, path, isOwn: true })).toBe(path);
});

it("keeps the answer of Google's sign-in page out of the navigation", () => {
  expect(redirectSystemPath({ initial: false, path: 'orlavo://google-auth#id_token=a.b.c' })).toBeNull();
});
