/*
 * Checks voice rooms mostly by who can be heard in which window. In the first flow Lin takes a
 * seat and the host mutes them; in the second Lin is the host and mutes Chen; in the third a
 * translated caption is read on a small phone. A mute takes the person off their seat, and in the
 * hosted room it closes their chat too, until it is lifted. The first two flows wait at the end
 * until the channels are empty.
 */
import { CHEN, expect, flow, LIN } from '@orlavo/e2e';
import { LIVE_MESSAGES } from '@orlavo/shared-types/relay';
import { actAs } from '../../sandbox/cast/actor';
import { WULAN } from '../../sandbox/people/masters';

flow(
  'speaks in a voice room until its host mutes them, and leaves nothing running',
  { as: LIN.phoneNumber },
  async (lin) => {
    const { open, press, see, seeNo, hear, hearNo, page, invite, sandbox } = lin;
    await open('/party');
    await press('party-room-card-cerita-mimpi');
    await hear(WULAN);
    await see('Welcome Lin Yue');
    const chen = await invite({ as: CHEN.phoneNumber });
    await chen.open('/tencent-voice/audience?roomId=cerita-mimpi&sessionId=cerita-mimpi-1');
    // Who has pressed nothing yet hears nobody.
    await chen.press('room-quick-comment-watching');

    await press('voice-seat-4');
    await page.getByRole('button', { name: 'Request a seat' }).click();
    await see('Requested');
    // Whether Lin's microphone works is judged from Chen's window, where their voice has to
    // arrive.
    await chen.hear(LIN);
    await press('voice_live.seat.microphone');
    await chen.hearNo(LIN);
    await press('voice_live.seat.microphone');
    await chen.hear(LIN);

    // The host has no window in this flow, so their action is called on the sandbox's store. It
    // only forbids messages by name, yet Lin must lose the seat and its microphone button as well.
    actAs(sandbox.store, WULAN).call('disableSendMessage', { userID: LIN.id, isDisable: true });
    await see('You were removed from the seat.');
    await seeNo('voice_live.seat.microphone');
    await chen.hearNo(LIN);

    await press('live-room-close-button');
    await page.getByRole('button', { name: 'Exit live room' }).click();
    await see('party-room-card-cerita-mimpi');
    await hearNo(WULAN);
    await expect.poll(() => sandbox.channelsOf(LIN.phoneNumber)).toEqual([]);
  },
);

flow(
  'hosts a voice room: invites a listener up, mutes them, and ends it for both',
  { as: LIN.phoneNumber },
  async (lin) => {
    const { open, press, see, seeNo, hear, hearNo, page, invite, sandbox } = lin;
    await open('/party');
    await press('party-fixed-live-button');
    await press('live-creation-mode-voice');
    await press('Start Live');
    await see('voice-seats');
    // The sandbox has to know that the live has started before a listener is sent to it.
    await expect.poll(() => sandbox.livesOf(LIN.phoneNumber)[0]?.sdkResult).toBe('started');
    const [{ roomId, sessionId } = { roomId: '', sessionId: '' }] = sandbox.livesOf(LIN.phoneNumber);
    const chen = await invite({ as: CHEN.phoneNumber });
    await chen.open(`/tencent-voice/audience?roomId=${roomId}&sessionId=${sessionId}`);
    // The tap serves as the press without which Chen would hear nobody, and being double it also
    // tries to send the comment twice. The count of messages further down allows only one.
    await chen.doubleTap('room-quick-comment-watching');
    await chen.hear(LIN);

    await press('voice_live.seat.manage');
    await press('voice_live.manager.invite');
    await press('voice_live.invite.send');
    await chen.see('Lin Yue invited you to speak.');
    await chen.press('live_kit.confirm_dialog.confirm');
    await hear(CHEN);
    await see('On Mic');
    // Read after Chen has been invited and heard, by which time a second copy of the comment would
    // have had a chance to arrive.
    const written = sandbox.livesOf(LIN.phoneNumber)[0]?.messages;
    expect(written?.filter((text) => text.startsWith('Just watching'))).toHaveLength(1);

    await press('voice_live.invite.view_profile');
    await press('live-profile-manage');
    await press('live-audience-action-mute');
    await chen.see('You were removed from the seat.');
    await hearNo(CHEN);
    expect(await chen.find('live-chat-input').isEditable()).toBe(false);

    // Chen may hear of it before the host's menu does.
    await seeNo('live-audience-action-mute');
    // The chat no longer remembers it by now.
    const messages = Array.from({ length: 1001 }, () => ({ messageType: 0, textContent: 'Hello' }));
    // With this many messages pushed in after the mute, the menu has to offer Unmute without
    // finding the mute in the chat.
    sandbox.push(LIN.phoneNumber, LIVE_MESSAGES, { liveID: `live-${sessionId}`, messages });
    await press('voice_live.invite.view_profile');
    await press('live-profile-manage');
    await press('Unmute');
    // Polled, because word of the change has to reach Chen's window first.
    await expect.poll(() => chen.find('live-chat-input').isEditable()).toBe(true);
    await seeNo('live-audience-action-mute');
    // Each Escape closes one layer: the invitations, then the seat requests beneath. Waiting in
    // between keeps the second key press from meeting the first layer.
    await page.keyboard.press('Escape');
    await seeNo('voice-invite-search');
    await page.keyboard.press('Escape');
    await seeNo('voice-seat-requests');
    await press('live-room-close-button');
    await page.getByRole('button', { name: 'Close Live' }).click();
    await chen.see('The room has ended. 00:');
    await expect.poll(() => sandbox.livesOf(LIN.phoneNumber)[0]?.status).toBe('closed');
    // Chen pressed nothing to leave, so the host's closing has to free both of them.
    for (const { phoneNumber } of [LIN, CHEN])
      await expect.poll(() => sandbox.channelsOf(phoneNumber)).toEqual([]);
  },
);

flow(
  'reads along on a small phone without losing sight of the seats',
  { as: LIN.phoneNumber, size: 'small' },
  async ({ open, press, see, seeNo, hear, find, page, sandbox }) => {
    await open('/party');
    await press('party-room-card-cerita-mimpi');
    await hear(WULAN);
    await press('voice_live.room.more');
    await press('voice_live.settings.translation');
    await page.keyboard.press('Escape');
    await seeNo('voice_live.settings.translation');
    sandbox.say(WULAN.id, {
      text: 'Mimpi apa?',
      language: 'id',
      translations: { en: 'What did you dream?' },
    });
    await see('What did you dream?');
    const [seats, card] = await Promise.all(
      ['voice-seats', 'live-caption-card'].map((name) => find(name).boundingBox()),
    );
    // The card must start at or below the lower edge of the seats: with seats at y 100 and 200
    // high, it needs a y of at least 300. A missing box cannot pass, since no seats make the bound
    // Infinity and no card leaves undefined to compare.
    expect(card?.y).toBeGreaterThanOrEqual((seats?.y ?? Infinity) + (seats?.height ?? 0));
  },
);
