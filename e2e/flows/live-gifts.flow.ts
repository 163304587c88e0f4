import { answerPayment, CHEN, expect, flow, LIN } from '@orlavo/e2e';
import { WULAN } from '../../sandbox/people/masters';

const LANTERN = 52;

flow(
  'a viewer pays for a gift, which flies in the room of a real host and earns them something',
  { as: LIN.phoneNumber, size: 'small' },
  async ({ sandbox, invite, open, press, see, page }) => {
    await open('/tencent-business/anchor');
    await press('Start Live');
    await see('live-chat-input');
    await expect.poll(() => sandbox.livesOf(LIN.phoneNumber)[0]?.status).toBe('live');
    const [{ roomId, sessionId } = { roomId: '', sessionId: '' }] = sandbox.livesOf(LIN.phoneNumber);

    sandbox.setCoins(CHEN.phoneNumber, 60);
    const chen = await invite({ as: CHEN.phoneNumber });
    await chen.open(`/deeplink?g=${encodeURIComponent(`live/${roomId}/${sessionId}`)}`);
    await chen.press('live.audience.gift');
    await chen.press('live-gift-lantern');
    // The answer to the payment is lost, and the viewer is impatient.
    sandbox.next('POST /live-streaming/rooms/*/gifts/prepare', { loseAnswer: true });
    await chen.doubleTap('live_kit.gift.send');

    // It covers nothing of the chat, however small the phone.
    const isClearOfChat = page.waitForFunction(() => {
      const boxOf = (id: string) =>
        document.querySelector(`[data-testid="${id}"]`)?.getBoundingClientRect() ?? new DOMRect();
      const [notice, chat] = [boxOf('live-gift-toast'), boxOf('live-chat')];
      return notice.height > 0 && notice.bottom <= chat.top;
    });
    await Promise.all([see('live-gift-effect'), chen.see('live-gift-effect'), isClearOfChat]);
    await expect.poll(() => sandbox.coinsOf(CHEN.phoneNumber)).toBe(60 - LANTERN);
    expect(sandbox.livesOf(LIN.phoneNumber)[0]?.contributions).toMatchObject([{ giftCoins: LANTERN }]);

    await chen.press('live.audience.gift');
    await chen.see('Balance 8');
    await chen.press('live-gift-lantern');
    await chen.press('live_kit.gift.send');
    await chen.see('Insufficient ORLAVO Coins');
    expect(sandbox.coinsOf(CHEN.phoneNumber)).toBe(60 - LANTERN);
    await chen.press('payment.recharge_sheet.start_recharge');
    await answerPayment(chen.page);
    await chen.see('Balance 68');
    await press('live.rankings.charm.open');
    await see('520');
    await open('/user-earnings');
    await see('+26');
  },
);

flow(
  'a gift flies through a voice room for everybody who wants to see it',
  { as: LIN.phoneNumber },
  async ({ sandbox, invite, open, press, see, seeNo, hear }) => {
    sandbox.setCoins(LIN.phoneNumber, 60);
    await open('/party');
    await press('party-room-card-cerita-mimpi');
    await hear(WULAN);
    const chen = await invite({ as: CHEN.phoneNumber });
    await chen.open('/tencent-voice/audience?roomId=cerita-mimpi&sessionId=cerita-mimpi-1');
    await chen.press('voice_live.room.more');
    await chen.press('voice_live.settings.gift-effects');
    await chen.page.keyboard.press('Escape');

    await press('voice_live.room.gift');
    await press('live-gift-lantern');
    await press('live_kit.gift.send');
    await Promise.all([see('live-gift-effect'), chen.see('voice-live-gift-notice')]);
    await chen.see('Sent Lantern x1 to');
    await chen.seeNo('live-gift-effect');
    await expect.poll(() => sandbox.coinsOf(LIN.phoneNumber)).toBe(60 - LANTERN);
    await seeNo('voice-live-gift-notice');
  },
);
