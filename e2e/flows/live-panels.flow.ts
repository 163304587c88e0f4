/*
 * Takes a host and a guest through the panels of a live room. Chen asks for a seat with video, is
 * accepted, is muted by the host and cannot undo that before hanging up; then the host invites
 * another host. Both windows are checked when Chen joins and leaves the stage and when Mali
 * arrives.
 */
import { CHEN, flow, LIN } from '@orlavo/e2e';
import { MALI } from '../../sandbox/people/masters';

flow(
  'a host keeps a guest silent until they hang up, and then brings another host on the stage',
  { as: LIN.phoneNumber },
  async ({ sandbox, invite, open, press, type, see, watch, watchNo, page }) => {
    await open('/party');
    await press('party-fixed-live-button');
    await watch('self');
    await type('live-title', 'Tea at nine');
    await press('Start Live');
    await see('live-chat-input');

    // The default keeps an empty list from throwing here; the ids would then be undefined in the
    // link below.
    const [{ roomId, sessionId } = {}] = sandbox.livesOf(LIN.phoneNumber);
    const chen = await invite({ as: CHEN.phoneNumber });
    await chen.open(`/deeplink?g=${encodeURIComponent(`live/${roomId}/${sessionId}`)}`);
    await chen.watch(LIN);
    await chen.press('live.audience.co_guest');
    await chen.press('live_kit.seat_request.video');
    await press('live.anchor.link_guest');
    await press('live_kit.guests.accept');
    await Promise.all([watch(CHEN), chen.watch('self')]);
    await page.keyboard.press('Escape');

    // The guest's seat is taken to be the last on the stage, here and in Chen's own window.
    await page.getByTestId('live.stage.seat').last().click();
    await press('Manage');
    await press('live_kit.seat_action.microphone');
    await see('Muted Master Chen');
    await chen.page.getByTestId('live.stage.seat').last().click();
    await chen.press('Manage');
    await chen.press('live_kit.seat_action.microphone');
    await chen.see('Microphone disabled by anchor');
    await chen.press('live_kit.seat_action.hang_up');
    await chen.press('live_kit.confirm_dialog.confirm');
    await Promise.all([watchNo(CHEN), chen.watchNo('self')]);

    await press('live.anchor.link_host');
    await see('live_kit.hosts.invite');
    // Set up before the refresh that is to meet it. The candidates are already listed, and the
    // invitation must still work after the failure.
    sandbox.next('GET /live-streaming/rooms/*/cohost-candidates', { status: 503 });
    await press('live_kit.hosts.refresh');
    await see('Refresh failed');
    await press('live_kit.hosts.invite');
    await Promise.all([watch(MALI), chen.watch(MALI)]);
  },
);
