import { expect, flow, LIN } from '@orlavo/e2e';

flow(
  'picks cards by hand, and keeps them when others can’t be drawn',
  { as: LIN.phoneNumber, expectErrors: /503/, motion: true },
  async (stage) => {
    const { open, press, type, see, seeNo, page, sandbox, screenshot, checkAccessibility } = stage;
    await open('/ai-talk-launch?launchRoleId=tarot');
    await type('chat-input', 'Shall I go?');
    await press('chat-send-button');
    await see('tarot-draw-shuffle');
    await see('Choose your first card');
    await page.mouse.click(200, 740);
    await see('tarot-draw-slot-card-0');
    await screenshot('tarot-choosing');

    await press('tarot-draw-back');
    await seeNo('tarot-reading-draw-overlay');
    await press('talk-tarot-resume');
    await see('Choose card 2');
    // Where a card has left, the one beneath it is picked.
    for (const index of [1, 2]) {
      await expect
        .poll(() => page.getByTestId('tarot-draw-fan').evaluate((fan) => getComputedStyle(fan).opacity))
        .toBe('1');
      await page.mouse.click(200, 740);
      await see(`tarot-draw-slot-card-${index}`);
    }
    await see('Your Tarot Reading');
    await checkAccessibility('tarot-reading-draw-overlay');
    await screenshot('tarot-revealed');
    const cards = await page.getByTestId('tarot-draw-slots').textContent();

    sandbox.hold('POST /chat/**', { status: 503 });
    await press('tarot-draw-redraw');
    await see('Unable to draw cards. Please try again.');
    expect(await page.getByTestId('tarot-draw-slots').textContent()).toBe(cards);

    // Others are drawn, and nobody hears of it before these are confirmed.
    sandbox.release();
    sandbox.hold('GET /chat/**', { status: 503 });
    sandbox.next('POST /chat/**', { status: 503, actFirst: true });
    await press('tarot-draw-redraw');
    await see('Unable to draw cards. Please try again.');
    sandbox.release();
    await press('Reveal My Reading');
    await see('Choose your first card');
    await press('Auto Draw');
    await see('chat-answer-bubble-latest');
  },
);

flow(
  'draws the largest spread for somebody who wants less motion',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, type, see, page, screenshot } = stage;
    await open('/ai-talk-launch?launchRoleId=tarot');
    await press('talk-composer-spread');
    await page.getByRole('menu').getByText(/13/).click();
    await type('chat-input', 'How is my year?');
    await press('chat-send-button');
    await see('Choose your first card');
    // By keyboard, the cards on both sides of the ring's beginning.
    for (let index = 0; index < 13; index++) {
      await page.getByTestId(`tarot-draw-deck-card-hit-${(100 + index) % 106}`).press('Enter');
      await see(`tarot-draw-slot-card-${index}`);
    }
    await see('Your Tarot Reading');
    await screenshot('tarot-largest-spread');
  },
);

flow(
  'helps whoever is in danger before any cards',
  { as: LIN.phoneNumber },
  async ({ open, press, type, see, seeNo }) => {
    await open('/ai-talk-launch?launchRoleId=tarot');
    await type('chat-input', 'I don’t want to live any more');
    await press('chat-send-button');
    await see('emergency number');
    await seeNo('tarot-reading-draw-overlay');
  },
);
