import { CHEN, expect, flow, LIN, type Visitor } from '@orlavo/e2e';

/** Gifts let touches through. Here they don't, so that only what lies over them can be pressed. */
async function pressOverGifts({ page, see, press }: Visitor, name: string) {
  await see(name);
  const style = await page.addStyleTag({
    content: '[data-testid="live-gift-presentation-host"] { pointer-events: auto !important }',
  });
  await press(name);
  await style.evaluate((tag) => tag.parentNode?.removeChild(tag));
}

/** Counts the films that the window plays from their beginning. */
async function countFilms({ page }: Visitor) {
  await page.addInitScript(() => {
    const { play } = HTMLVideoElement.prototype;
    HTMLVideoElement.prototype.play = function () {
      const { dataset } = document.body;
      const count = () => Object.assign(dataset, { films: Number(dataset.films ?? 0) + 1 });
      if (this.currentTime === 0) this.addEventListener('playing', count, { once: true });
      return play.call(this);
    };
  });
  return () => page.evaluate(() => Number(document.body.dataset.films));
}

flow(
  "a guest's gifts show in the whole room, are paid once, and the host earns",
  { as: LIN.phoneNumber, expectErrors: /503/ },
  async (lin) => {
    const { sandbox } = lin;
    const chen = await lin.invite({ as: CHEN.phoneNumber });
    await chen.open('/party');
    await chen.press('party.party_feed.open_create_room');
    await chen.press('party-room-type-option-chat');
    await chen.press('party-room-type-continue');
    await chen.type('party-create-sheet-name-input', 'Moon and tea');
    await chen.press('party-create-sheet-category-chill');
    await chen.press('party-create-sheet-start-button');
    await chen.press('party-room-seat-3');
    await pressOverGifts(chen, 'party-room-seat-tooltip-lock');

    sandbox.setCoins(LIN.phoneNumber, 120);
    const filmsOfLin = await countFilms(lin);
    await lin.open('/party');
    await lin.press('Moon and tea');
    await lin.press('party-room-gift-button');
    await lin.press('live-gift-option-lantern');
    expect(await lin.find('live-gift-total').innerText()).toBe('52');
    await lin.checkAccessibility('live-gift-panel-sheet');
    /** What a gift shows passes by itself. */
    async function give(...shown: string[]) {
      const seen = Promise.all([lin, chen].flatMap((window) => shown.map((name) => window.see(name))));
      await lin.press('live-gift-send-button');
      await seen;
    }
    // The giver's sheet is still open: their gift plays over it.
    const overSheet = lin.page.getByRole('dialog').getByTestId('live-gift-vap-player').waitFor();
    await Promise.all([give('live-gift-paid-banner', 'live-gift-vap-player'), overSheet]);
    await expect.poll(filmsOfLin).toBe(1);
    // It goes on in the room, and over the sheet again.
    await lin.page.keyboard.press('Escape');
    await lin.press('party-room-gift-button');
    await lin.see('live-gift-send-button');
    expect(await filmsOfLin()).toBe(1);
    // On a slow machine, the next gift comes too late to be counted with the first.
    await Promise.all([lin, chen].map((window) => window.seeNo('live-gift-paid-banner')));
    sandbox.next('POST /voice-rooms/*/gifts', { loseAnswer: true });
    await give('live-gift-paid-banner');
    await expect.poll(() => sandbox.coinsOf(LIN.phoneNumber)).toBe(16);
    await lin.see('16');

    await lin.press('live-gift-send-button');
    await lin.see('recharge-package-sheet');
    await lin.page.keyboard.press('Escape');
    await lin.see('live-gift-panel-sheet');
    expect(sandbox.ledgerOf(LIN.phoneNumber).filter(({ reason }) => reason === 'live_gift')).toHaveLength(2);

    // The room's news of its end come before the answer, which alone says what it has earned.
    sandbox.hold('GET /voice-rooms/*', { status: 503 });
    sandbox.next('POST /voice-rooms/*/close', { actFirst: true, delayMs: 1000 });
    await chen.press('party-room-close-button');
    await pressOverGifts(chen, 'party-room-host-close-confirm-confirm');
    await chen.see('The room has closed');
    await chen.see('52');
  },
);
