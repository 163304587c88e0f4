/*
 * Follows a viewer through visits to a live room. The first flow watches, chats, likes and
 * follows, gets over a lost connection, minimizes the room, leaves it and returns by way of the
 * history. The second takes a seat beside the host and loses it when the live ends. Both check
 * that the viewer is in no channel after leaving.
 */
import { expect, flow, LIN } from '@orlavo/e2e';
import { MALI } from '../../sandbox/people/masters';

flow(
  'watches a live room from the party tab, leaves nothing running, and finds it again in Moments',
  { as: LIN.phoneNumber },
  async (visitor) => {
    const { open, press, type, see, seeNo, hear, hearNo, watch, watchNo, goOffline, goOnline } = visitor;
    const { page, sandbox } = visitor;
    await open('/party');
    await see('party-room-card-moonlight-tarot');
    // The wait begins before the press that opens the room, or an early heartbeat would be missed.
    // A heartbeat that reports another state than playing is passed over.
    const watchIsCounted = page.waitForRequest(
      (request) =>
        request.url().endsWith('/engagement/heartbeat') && request.postDataJSON().playbackState === 'playing',
    );
    await press('party-room-card-moonlight-tarot');
    await watch(MALI);
    await watchIsCounted;
    sandbox.say(MALI.id, { text: 'The moon is in Libra tonight.', lengthMs: 60_000 });
    await hear(MALI);

    await type('live-chat-input', 'Good evening');
    await page.keyboard.press('Enter');
    await see('Good evening');
    // Typed without choosing the field again, so the input must have kept the focus after the
    // first message.
    await page.keyboard.type('Is it late there?');
    await page.keyboard.press('Enter');
    await see('Is it late there?');
    await press('live_kit.like.send');
    const followersAreCounted = page.waitForRequest('**/live-streaming/profiles/*');
    await press('live_streaming.header.follow');
    await followersAreCounted;
    await press('Not now');
    await see('followed the host');
    await seeNo('live_streaming.header.follow');
    // After the break the picture has to be there without the viewer joining again by hand.
    await goOffline();
    await see('You’re offline');
    await goOnline();
    await seeNo('You’re offline');
    await watch(MALI);

    await press('live-room-close-button');
    await page.getByRole('button', { name: 'Minimize live room' }).click();
    await see('party-room-card-moonlight-tarot');
    // Spoken only after minimizing, so hearing it shows that the room is still joined and not that
    // an old sound is running out.
    sandbox.say(MALI.id, { text: 'It moves on tomorrow.', lengthMs: 60_000 });
    await hear(MALI);
    await press('tencent-live-mini-window-gesture-hit-area');
    await watch(MALI);

    await press('live-room-close-button');
    await see('Minimize live room');
    // Set up before the exit that causes it. The response is awaited and not just the request,
    // because its status is checked below.
    const watchHasEnded = page.waitForResponse('**/engagement/release');
    await page.getByRole('button', { name: 'Exit live room' }).last().click();
    await see('party-room-card-moonlight-tarot');
    expect((await watchHasEnded).ok()).toBe(true);
    await Promise.all([hearNo(MALI), watchNo(MALI)]);
    await expect.poll(() => sandbox.channelsOf(LIN.phoneNumber)).toEqual([]);

    await press('Me');
    await press('profile.utility.history');
    await press('Moonlight tarot');
    await watch(MALI);
  },
);

flow(
  'joins the host on screen, and stands up when the live ends',
  { as: LIN.phoneNumber },
  async ({ open, press, type, see, seeNo, watch, watchNo, page, sandbox }) => {
    await open('/party');
    await press('party-room-card-moonlight-tarot');
    await watch(MALI);
    await see('live-host-to-come');
    await press('live.audience.co_guest');
    await press('live_kit.seat_request.video');
    await watch('self');
    await seeNo('live-host-to-come');
    // Polled, since the sandbox may learn of the devices after the viewer sees their own picture.
    // The whole entry is compared, so a seat with its microphone off would not pass.
    await expect
      .poll(() => sandbox.membersOfLive(LIN.phoneNumber))
      .toContainEqual({
        userID: LIN.id,
        microphone: true,
        camera: true,
      });

    // As the moderation would answer.
    await page.route('**/messages/visibility', async (route) => {
      // Each message asked about comes back as hidden, so the one sent below has to appear first
      // and then go.
      const { sessionId, messageIds } = route.request().postDataJSON();
      await route.fulfill({ json: { roomId: 'moonlight-tarot', sessionId, hiddenMessageIds: messageIds } });
    });
    await type('live-chat-input', 'Call me at home');
    await page.keyboard.press('Enter');
    await see('Call me at home');
    await seeNo('Call me at home');

    sandbox.endLive('moonlight-tarot');
    // Said on the page that the viewer finds themselves on.
    await page.waitForURL('**/party**');
    await see('Live has ended');
    // Nobody switches the camera off by hand; the end of the live has to do it.
    await watchNo('self');
    await expect.poll(() => sandbox.channelsOf(LIN.phoneNumber)).toEqual([]);
  },
);
