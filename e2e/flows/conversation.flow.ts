/*
 * These flows talk to the AI characters: plain questions, charts, Tarot draws and a long history.
 * The sandbox is told what to answer before the press that asks for it, since the answer is taken
 * as soon as the question arrives. Where a passing state must be seen, a cue holds the analysis
 * back until the window has shown it. Most flows then wait for the send button to go before they
 * reload, leave or look at the composer.
 */
import { answerPayment, CHEN, cue, expect, flow, LIN } from '@orlavo/e2e';
import type { Page } from 'playwright-core';

const as = LIN.phoneNumber;
const ANALYSES = 'POST /chat/talk/conversations/*/analyses';

/** Where a message stands in the window. */
const topOf = async (page: Page, text: string) =>
  (await page.getByText(text, { exact: true }).boundingBox())?.y ?? Number.NaN;

flow('asks, breaks lines, and reports an answer', { as }, async (stage) => {
  const { open, press, type, see, seeNo, find, page, sandbox } = stage;
  await open('/ai-talk-launch?launchRoleId=zodiac');
  await type('chat-input', 'One');
  // A suggested question goes first, and leaves what is being written.
  sandbox.nextAnswer({ text: 'It is a good day.' });
  await press('talk-empty-question-0');
  await see('It is a good day.');
  // The next question is sent with Enter, so the running answer has to be finished first.
  await seeNo('Stop generation');
  // The caret goes behind the kept draft "One". Shift+Enter then breaks the line, and the plain
  // Enter further down sends both parts as one question.
  await find('chat-input').press('End');
  await page.keyboard.press('Shift+Enter');
  await page.keyboard.type('and two');
  sandbox.nextAnswer({ text: 'Look at **the Moon**.\n\n| Sign | Luck |\n|---|---|\n| Aries | good |' });
  await page.keyboard.press('Enter');
  await see('One and two');
  // Seen without its asterisks, so the Markdown was rendered and not shown as it came.
  await see('Look at the Moon.');
  await seeNo('chat-send-button');
  expect(await find('chat-input').inputValue()).toBe('');

  const answer = page.getByText('Look at the Moon.');
  await answer.hover();
  await page.mouse.down();
  await see('chat-ai-response-message-menu-report');
  await page.mouse.up();
  await press('chat-ai-response-message-menu-report');
  await press('chat-ai-response-report-reason-fraud');
  // The first submission fails. After the notice is closed, the same form is submitted again
  // without choosing the reason a second time.
  sandbox.next('POST /safety/reports/ai-responses', { status: 503 });
  await press('chat-ai-response-report-submit-button');
  await press('Close');
  await press('chat-ai-response-report-submit-button');
  await see('The AI response has been reported.');
  await seeNo('chat-ai-response-report-modal');
});

flow('asks what a link brings, once', { as }, async ({ open, reload, see, seeNo, page, sandbox }) => {
  sandbox.nextAnswer({ text: 'It is near.' });
  await open('/ai-talk-launch?initialPrompt=Where%20is%20my%20luck%3F');
  await see('It is near.');
  await seeNo('chat-send-button');
  await reload();
  await see('It is near.');
  // The address still carries the question when the page reloads, and asking it again would make
  // this 2.
  expect(await page.getByText('Where is my luck?').count()).toBe(1);
});

flow('takes what was chosen for the first question into its conversation', { as }, async (stage) => {
  const { open, press, type, see, seeNo, find, page, sandbox } = stage;
  await open('/ai-talk-chat');
  await press('chat.chat.toggle_fortune_mode_menu');
  await press('Vedic Astrology');
  await press('chat-vedic-profile-button');
  await press('Daniel');
  await press('chat.chat.toggle_deep_thinking');
  await type('chat-input', 'Who is he?');
  // The question waits for its chart, and is still about Daniel when it is sent again.
  sandbox.next(ANALYSES, { status: 422 });
  // The analysis is refused, so the question is not lost but comes back into the field, next to a
  // draft of the chart it needs.
  await page.keyboard.press('Enter');
  await see('dialogue-analysis-draft');
  await expect.poll(() => find('chat-input').inputValue()).toBe('Who is he?');
  // The analysis ends when the cue is given, and that happens after the preparing notice was seen.
  // Without the cue the notice could be gone before the check looks.
  const seen = cue();
  sandbox.nextAnalysis({ until: seen });
  sandbox.nextAnswer({ text: 'He is a river.' });
  await press('chat-send-button');
  await see('chat-analysis-preparing');
  seen.give();
  await see('He is a river.');
  await seeNo('chat-send-button');
  // Profile and deep thinking were chosen before the conversation existed, and must still hold
  // once it does.
  expect(await find('talk-composer-profile').textContent()).toBe('Daniel');
  expect(await find('chat.talk.composer.thinking').getAttribute('aria-pressed')).toBe('true');

  await open('/ai-talk-chat');
  await press('chat.chat.toggle_fortune_mode_menu');
  await press('Tarot');
  await press('chat-tarot-spread-button');
  await press('One-card reading · 1 card');
  await press('chat.chat.send_suggested_question');
  await press('tarot-draw-auto');
  await see('Your Tarot cards');
  // The spread was chosen before the first question too, so the automatic draw must stop at one
  // card.
  expect(await page.getByTestId(/^chat-tarot-card-image-/).count()).toBe(1);
});

flow('a character recommends another one, who takes over', { as }, async (stage) => {
  const { open, press, type, see, seeNo, page, sandbox } = stage;
  await open('/');
  await press('new-home-character-orlavo');
  // The selector matches nothing until the button is enabled, which makes the click wait for that.
  await page.locator('[data-testid="talk-home-start"]:enabled').click();
  await type('chat-input', 'Will I find love?');
  sandbox.nextAnswer({ text: 'My colleagues know more.' });
  await press('chat-send-button');
  await see('My colleagues know more.');
  // Choosing the recommended character brings an answer by itself, with no new question typed, so
  // it has to be queued before the press.
  sandbox.nextAnswer({ text: 'Let me look at your sky.' });
  await press('talk-recommendation-select-zodiac');
  await see('Zozezur joined the conversation');
  await see('Let me look at your sky.');
  await seeNo('chat-send-button');
  await type('chat-input', 'And when?');
  sandbox.nextAnswer({ text: 'In spring.' });
  await press('chat-send-button');
  await see('In spring.');
});

flow('reads the own chart, and another one after a confirmation', { as }, async (stage) => {
  const { open, press, type, see, seeNo, reload, page, sandbox } = stage;
  await open('/ai-talk-launch?launchRoleId=bazi');
  const seen = cue();
  sandbox.nextAnalysis({ until: seen });
  await type('chat-input', 'Can you read my birth chart?');
  sandbox.nextAnswer({ text: 'You are a tree.' });
  await press('chat-send-button');
  await see('chat-analysis-preparing');
  seen.give();
  await see('You are a tree.');
  await seeNo('chat-send-button');

  await press('talk-composer-mode');
  await press('Bazi Match');
  await press('Lin Yue');
  await press('Daniel');
  await press('user-profile.user_profile_picker_panel.confirm_selection');
  // A match of two people is not read at once: it stands as a draft until it is confirmed, and the
  // confirmation sends a ready-made question.
  await see('dialogue-analysis-draft');
  sandbox.nextAnswer({ text: 'You suit each other.' });
  await press('chat.dialogue.confirm_new_analysis');
  await see('Please give me an overview based on this chart (Bazi Match).');
  await see('You suit each other.');
  await see('Lin Yue & Daniel');
  await seeNo('chat-send-button');

  // A day in milliseconds, after which the analysis has expired. The question typed next gets no
  // answer until a new analysis is confirmed, so its answer is queued just before that.
  await sandbox.advanceClock(24 * 3_600_000);
  await type('chat-input', 'And next year?');
  await press('chat-send-button');
  await see('This analysis expired.');
  await see('Chat without analysis');
  await press('talk-composer-mode');
  // The conversation names Bazi Match as well, so the click is limited to the menu.
  await page.getByRole('menu').getByText('Bazi Match').click();
  sandbox.nextAnswer({ text: 'Next year, too.' });
  await press('chat.dialogue.confirm_new_analysis');
  await see('Next year, too.');
  await seeNo('Chat without analysis');
  // This time nobody asks anything: the expiry has to show when the conversation is loaded again.
  await sandbox.advanceClock(24 * 3_600_000);
  await reload();
  await see('This analysis has expired.');
});

flow('draws cards for a question, and buys more readings', { as: CHEN.phoneNumber }, async (stage) => {
  const { open, press, type, see, seeNo, page, sandbox } = stage;
  // Returns with the ring open and no card chosen, which both the manual and the automatic draw
  // start from.
  const draw = async (question: string) => {
    await type('chat-input', question);
    await press('chat-send-button');
    await see('Choose your first card');
  };
  await open('/ai-talk-launch?launchRoleId=tarot');
  await draw('Shall I go?');
  // A drag turns the ring and picks nothing.
  await page.mouse.move(200, 720);
  // Fifteen pixels with the button down have to count as a drag. Taken as a click, they would fill
  // the first slot.
  await page.mouse.down();
  await page.mouse.move(215, 720, { steps: 3 });
  await page.mouse.up();
  await see('Choose your first card');
  for (const [index, x] of [120, 200, 280].entries()) {
    await page.mouse.click(x, 740);
    // Waiting for the slot before the next click keeps the clicks from overtaking the card that is
    // still being placed.
    await see(`tarot-draw-slot-card-${index}`);
  }
  await see('Your Tarot Reading');
  // Leaving the draw and resuming it must keep the three cards, as it is confirmed without picking
  // again.
  await press('tarot-draw-back');
  await press('talk-tarot-resume');
  sandbox.nextAnswer({ text: 'Go.' });
  await press('tarot-draw-confirm');
  await see('Your Tarot cards');
  await see('Go.');

  // With the draw above these make three readings, after which the button to unlock more appears.
  for (const question of ['By train?', 'On Monday?']) {
    await draw(question);
    sandbox.nextAnswer({ text: `Yes. ${question}` });
    await press('tarot-draw-auto');
    await seeNo('tarot-reading-draw-overlay');
    await see(`Yes. ${question}`);
    await seeNo('chat-send-button');
  }
  await see('tarot-unlock-readings-button');
  await press('chat-header-new-conversation');
  await see('talk-empty-content');
  await press('tarot-unlock-readings-button');
  await press('+10 Readings');
  await press('tarot-purchase-button');
  await press('recharge-package-620');
  await press('tarot.billing.recharge.start_recharge');
  await answerPayment(page);
  await see('Recharge successful.');
  // The order is carried out and its answer is lost. The coins have already gone from 620 to 360
  // while the window is still checking.
  sandbox.next('POST /chat/tarot/pack-orders', { loseAnswer: true });
  await press('tarot-purchase-button');
  await see('checking this payment');
  expect(sandbox.coinsOf(CHEN.phoneNumber)).toBe(620 - 260);
  // Pressing again must find the same order: the balance stays at 360, where a second purchase
  // would leave 100.
  await press('tarot-purchase-button');
  await see('Purchase successful');
  expect(sandbox.coinsOf(CHEN.phoneNumber)).toBe(620 - 260);
  await seeNo('tarot-unlock-readings-button');
  // That the ring opens once more shows that the bought readings can be used.
  await draw('And back?');
});

flow('keeps its place in a long conversation', { as }, async (stage) => {
  const { open, press, see, seeNo, find, page, sandbox } = stage;
  await open(`/ai-talk-chat?id=${sandbox.addTalk(as, 60)}`);
  await see('Question 60');
  await page.getByText('Load more').waitFor({ state: 'attached' });
  const timeline = find('chat-timeline');
  // At the top of what is loaded stands question 36, so the first page holds the last 25 of the
  // 60.
  await timeline.evaluate((element) => element.scroll({ top: 0 }));
  await see('Question 36');
  const place = await topOf(page, 'Question 36');
  await press('Load more');
  await expect.poll(() => page.getByText('Question 35', { exact: true }).count()).toBe(1);
  // Older questions are added above, yet question 36 may move by less than half a pixel. If it had
  // no box, topOf would give NaN and the check would fail.
  expect(await topOf(page, 'Question 36')).toBeCloseTo(place, 0);
  // A list that kept the whole conversation in the document would have 60 of these.
  expect(await page.getByTestId('chat-user-message-bubble').count()).toBeLessThan(30);
  await press('chat.chat.scroll_to_latest_message');
  await see('Question 60');
  await seeNo('Question 36');
});
