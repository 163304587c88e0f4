/*
 * Turns through the characters of the talk page, starts conversations with them, and finds,
 * deletes and launches conversations. A character counts as chosen once its start button is
 * enabled, so atRest is the point at which the flows wait between two gestures. The sandbox
 * supplies the failures, and the page's own requests and addresses show what was started.
 */
import { expect, flow, LIN } from '@orlavo/e2e';
import type { Page } from 'playwright-core';

/** The character on whose page the pages have come to rest: only there can a conversation start. */
const atRest = async (page: Page, roleId: string) => {
  // The list has to follow the order of the start buttons on the page. An id outside it gives -1,
  // and nth(-1) means the last button, so pass one of these five.
  const index = ['orlavo', 'tarot', 'vedic', 'zodiac', 'bazi'].indexOf(roleId);
  await expect.poll(() => page.getByTestId('talk-home-start').nth(index).isEnabled()).toBe(true);
};

/**
 * Playwright refuses a click when several elements match, so this also demands that no more than
 * one character can be started.
 */
const startHere = (page: Page) => page.locator('[data-testid="talk-home-start"]:enabled').click();

flow('turns the characters by finger, mouse, wheel and keys', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, see, settle, page } = stage;
  await open('/ai-talk');
  await see('talk-home-role-orlavo');
  await atRest(page, 'orlavo');
  await press('talk-home-role-zodiac');
  await atRest(page, 'zodiac');

  // Playwright's touchscreen offers taps but no drags, so the finger is moved through the DevTools
  // protocol, which ties this flow to Chromium.
  const touches = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    touches.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 400 }] });
  await touch('touchStart', 330);
  // The finger goes 270 pixels to the left in 14 moves, and that turns one page: from zodiac to
  // bazi.
  for (let x = 320; x >= 60; x -= 20) await touch('touchMove', x);
  await touch('touchEnd');
  await atRest(page, 'bazi');

  await page.mouse.move(80, 400);
  await page.mouse.down();
  await page.mouse.move(320, 400, { steps: 10 });
  // Pages that are held don't come to rest, however long the hand keeps still.
  await settle();
  expect(await page.locator('[data-testid="talk-home-start"]:enabled').count()).toBe(0);
  await page.mouse.up();
  await atRest(page, 'zodiac');

  // Sideways or upright, the wheel turns one page: -300 across goes back from zodiac to vedic, 100
  // down goes forward again.
  await page.mouse.wheel(-300, 0);
  await atRest(page, 'vedic');
  await page.mouse.wheel(0, 100);
  await atRest(page, 'zodiac');
  await page.keyboard.press('ArrowLeft');
  await atRest(page, 'vedic');

  await page.reload();
  await atRest(page, 'vedic');
});

flow(
  'starts with the chosen character, and again after a failure',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, see, page, sandbox } = stage;
    const created: { conversationId: string; initialRoleId: string }[] = [];
    // Keeps the body of each creation request, so that the failed attempt and its repetition can
    // be compared.
    page.on('request', (request) => {
      if (request.method() === 'POST' && request.url().endsWith('/chat/talk/conversations')) {
        created.push(request.postDataJSON());
      }
    });
    await open('/');
    await press('new-home-character-orlavo');
    await press('talk-home-role-bazi');
    await atRest(page, 'bazi');
    sandbox.next('POST /chat/talk/conversations', { status: 503 });
    await startHere(page);
    await see('Network error, please try again later');
    await startHere(page);
    await page.waitForURL(/ai-talk-chat\?id=.*launchKind=manual/);
    expect(created).toHaveLength(2);
    // The second attempt must send the same conversationId as the first, so that trying again
    // doesn't ask for another conversation.
    expect(created[1]).toEqual(created[0]);
    expect(created[0]?.initialRoleId).toBe('bazi');

    await page.goBack();
    await atRest(page, 'bazi');
    await press('talk-home-close');
    await see('new-home-character-orlavo');
  },
);

flow('finds, reopens and deletes past conversations', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, type, see, seeNo, page } = stage;
  const rows = page.locator('[data-testid^="talk-history-item-"]');
  await open('/ai-talk?history=1');
  // Waits for at least three rows, so that the single row left by the filter shows a real
  // narrowing.
  await rows.nth(2).waitFor();
  await press('talk-history-filter-tarot');
  await expect.poll(() => rows.count()).toBe(1);
  const title = await rows.innerText();

  await press('talk-history-filter-all');
  // Eight characters in capitals test that a part of the title is enough and that case doesn't
  // matter.
  await type('talk-history-search', title.slice(0, 8).toUpperCase());
  await expect.poll(() => rows.allInnerTexts()).toEqual([title]);
  await rows.click();
  await page.waitForURL(/launchKind=resume/);

  await press('talk-chat-history');
  // Takes the id from the address, so the conversation deleted is the one that is open behind the
  // drawer. Its input has to disappear with it.
  await press(`talk-history-delete-${new URL(page.url()).searchParams.get('id')}`);
  await press('talk-history-delete-confirm');
  await see('This conversation was deleted');
  await page.keyboard.press('Escape');
  await seeNo('talk-history-drawer');
  await seeNo('chat-input');
  await page.goBack();

  await press('talk-home-history');
  // The search from before is still in force, and its one match is gone. A cleared search would
  // list the remaining conversations.
  await see('No matching conversations');
  await page.keyboard.press('Escape');
  await press('talk-home-close');
  await see('new-home-character-orlavo');
});

flow(
  'opens a conversation from a link, whatever went wrong first',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, see, page, sandbox } = stage;
    sandbox.next('POST /chat/talk/conversations', { status: 503 });
    await open('/ai-talk-launch?launchRoleId=vedic');
    await see('Network error, please try again later');
    await press('talk-direct-launch-retry');
    await page.waitForURL(/ai-talk-chat/);
    await see('Raz');
  },
);
