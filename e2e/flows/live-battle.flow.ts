import { CHEN, expect, flow, LIN, type Visitor } from '@orlavo/e2e';
import { pkOf } from '../../sandbox/live/pk';
import { knownLiveRoom } from '../../sandbox/live/rooms';
import { MEI } from '../../sandbox/people/friends';
import { MALI } from '../../sandbox/people/masters';

const SCORE = 'live-battle-info';

async function goLive({ open, press, type, see, watch }: Visitor, title: string) {
  await open('/party');
  await press('party-fixed-live-button');
  await watch('self');
  await type('live-title', title);
  await press('Start Live');
  await see('live-chat-input');
}

async function askForBattle({ press, see }: Visitor) {
  await press('live-battle-button');
  await press('live-battle-invite');
  await see('live-battle-cancel');
}

flow(
  'two hosts come together, battle for gifts before a viewer, and again until one of them leaves',
  { as: LIN.phoneNumber },
  async (lin) => {
    const { sandbox, invite, press, see, watch } = lin;
    const liveOf = (phoneNumber: string) => sandbox.livesOf(phoneNumber)[0];
    const battle = () => pkOf(sandbox.store, knownLiveRoom(sandbox.store, liveOf(LIN.phoneNumber)?.roomId));
    const chen = await invite({ as: CHEN.phoneNumber });
    await Promise.all([goLive(lin, 'Tea at nine'), goLive(chen, 'Stars at ten')]);
    for (const { phoneNumber } of [LIN, CHEN])
      await expect.poll(() => liveOf(phoneNumber)?.status).toBe('live');
    const { roomId, sessionId } = liveOf(LIN.phoneNumber) ?? {};
    const mei = await invite({ as: String(MEI.phoneNumber), size: 'small' });
    await mei.open(`/tencent-business/audience?roomId=${roomId}&sessionId=${sessionId}`);

    await press('live.anchor.link_host');
    await press('live_kit.hosts.invite');
    await chen.press('tencent-live-co-host-invitation-confirm-confirm');
    await Promise.all([watch(CHEN), chen.watch(LIN), mei.watch(CHEN)]);

    await askForBattle(lin);
    await chen.press('live_streaming.pk.reject');
    await see('The other host declined the PK invitation');
    await askForBattle(lin);
    await chen.see('live_streaming.pk.accept');
    await press('live-battle-cancel');
    await chen.seeNo('live_streaming.pk.accept');
    await askForBattle(lin);
    await chen.press('live_streaming.pk.accept');
    await Promise.all([lin, chen, mei].map((visitor) => visitor.see(SCORE)));
    await expect.poll(() => battle()?.status).toBe('active');

    sandbox.setCoins(String(MEI.phoneNumber), 52);
    await mei.press('live.audience.gift');
    await mei.press('live-gift-lantern');
    const isClearOfScore = mei.page.waitForFunction((score) => {
      const boxOf = (place: string) =>
        document.querySelector(place)?.getBoundingClientRect() ?? new DOMRect();
      const notice = boxOf('[data-testid="live-gift-toast"]');
      return notice.height > 0 && notice.bottom <= boxOf(`[data-testid="${score}"] > *`).top;
    }, SCORE);
    await mei.press('live_kit.gift.send');
    await isClearOfScore;
    for (const visitor of [lin, chen, mei]) {
      await expect.poll(() => visitor.find(SCORE).innerText()).toContain('52');
      await visitor.find(SCORE).getByRole('button', { name: MEI.name }).waitFor();
    }
    const [battleBox, chatBox] = await Promise.all(
      [mei.find(SCORE).locator('> *').first(), mei.find('live-chat')].map((part) => part.boundingBox()),
    );
    expect(chatBox?.y).toBeGreaterThanOrEqual((battleBox?.y ?? 0) + (battleBox?.height ?? 0) - 1);

    await press('live-battle-button');
    await press('live_kit.action_sheet.select');
    await expect.poll(() => battle()?.status).toBe('completed');
    await Promise.all([lin, chen, mei].map((visitor) => visitor.seeNo(SCORE)));

    await askForBattle(chen);
    await press('live_streaming.pk.accept');
    await Promise.all([lin, mei].map((visitor) => visitor.see(SCORE)));
    await chen.press('live-room-close-button');
    await chen.see('Minimize live room');
    await chen.page.getByRole('button', { name: 'Close Live' }).last().click();
    await Promise.all([lin, mei].map((visitor) => visitor.watchNo(CHEN)));
    await Promise.all([lin, mei].map((visitor) => visitor.seeNo(SCORE)));
    await see('live.anchor.link_host');
    expect(battle()?.endedAt).not.toBeNull();
  },
);

flow('a host mutes another, and parting ends their battle first', { as: LIN.phoneNumber }, async (lin) => {
  const { sandbox, press, see, seeNo, watch, watchNo, page } = lin;
  await goLive(lin, 'Tea at nine');
  await expect.poll(() => sandbox.livesOf(LIN.phoneNumber)[0]?.status).toBe('live');
  await press('live.anchor.link_host');
  await press('live_kit.hosts.invite');
  await watch(MALI);
  await askForBattle(lin);
  await see(SCORE);
  for (const next of ['Unmute this host', 'Mute this host']) {
    await press('live.stage.seat');
    await press('live-profile-manage');
    await press('live_kit.hosts.mute');
    await see(next);
    await page.keyboard.press('Escape');
    await seeNo(next);
  }
  await press('tencent-live-exit-co-host');
  await press('live_kit.action_sheet.select');
  await watchNo(MALI);
  await seeNo(SCORE);
  const room = knownLiveRoom(sandbox.store, sandbox.livesOf(LIN.phoneNumber)[0]?.roomId);
  expect(pkOf(sandbox.store, room)?.status).toBe('completed');
});
