/*
 * Opens a long conversation, loads its older messages, and measures a long streamed answer on a
 * throttled processor. A short exchange goes first, before anything is throttled or counted.
 * Script time is the difference between two readings of a running counter, while the stall and the
 * sent message are timed by watchers that have to be in the page before the send button is
 * pressed.
 */
import type { Page } from 'playwright-core';
import { openVisitor } from '../../../e2e/visitor';
import { LIN } from '../../../sandbox/people/seed';
import { type Bench, type Figures, SLOWER_PROCESSOR } from '../measurement';
import { longestStall, watchStalls } from '../stalls';
import { timeUntilShown } from '../time-until-shown';

const MESSAGES = 500;
const PIECES = 500;
const PIECE_LENGTH = 10;
const PACE_MS = 10;
const QUESTION = 'What does this year hold for me?';

const PARAGRAPH = `## The week ahead

Your **day master** is *Yi* wood: it bends, and it grows. Rest more, and [read on](https://orlavo.tech).

- Work: one thing at a time
- Love: listen first

`;
/**
 * Cut to 500 × 10 = 5,000 characters, so that ten to a piece makes 500 pieces, the number by which
 * the script time is divided.
 */
const ANSWER = PARAGRAPH.repeat(PIECES).slice(0, PIECES * PIECE_LENGTH);

/** What it costs when a long answer comes into a long conversation, on a slow processor. */
export default async function measureTalk({ browser, sandbox }: Bench): Promise<Figures> {
  const id = sandbox.addTalk(LIN.phoneNumber, MESSAGES / 2);
  const { page, open, press, type, see, seeNo, close } = await openVisitor(
    browser,
    sandbox,
    { as: LIN.phoneNumber },
    '.cache/bench',
  );
  await open(`/ai-talk-chat?id=${id}`);
  await see('chat-timeline');
  await loadWholeTalk(page);
  sandbox.nextAnswer({ text: 'Hello.' });
  await type('chat-input', 'Hello');
  await press('chat-send-button');
  await seeNo('chat-send-button');
  await type('chat-input', QUESTION);

  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER_PROCESSOR });
  const readScriptTime = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    // The counter is in seconds: 0.35 becomes 350 ms.
    return 1000 * (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? 0);
  };

  await page.evaluate(watchStalls);
  // Not awaited here, because it resolves only after the press further down; waiting now would
  // hang.
  const msUntilSent = page.evaluate(timeUntilShown, {
    bubble: 'chat-user-message-bubble',
    message: QUESTION,
  });
  const before = await readScriptTime();
  sandbox.nextAnswer({ text: ANSWER, pieceLength: PIECE_LENGTH, paceMs: PACE_MS });
  await press('chat-send-button');
  // It has to be seen first. Before the answer begins it is absent too, and the wait for its end
  // could pass at once.
  await see('Stop generation');
  await seeNo('Stop generation');
  const scriptTime = (await readScriptTime()) - before;
  const stall = await page.evaluate(longestStall);
  const figures = {
    'piece of a long answer, ms of script': (scriptTime / PIECES).toFixed(1),
    'longest stall during a long answer, ms': stall.toFixed(0),
    'sent message on screen, ms': (await msUntilSent).toFixed(0),
  };
  await close();
  return figures;
}

async function loadWholeTalk(page: Page) {
  const link = page.getByTestId('chat.dialogue.older_messages');
  const timeline = page.getByTestId('chat-timeline');
  // Ten rounds of 50 for 500 messages. A round that finds no link for older messages only waits.
  for (let count = 0; count < MESSAGES; count += 50) {
    await timeline.evaluate((element) => element.scroll({ top: 0 }));
    await page.waitForTimeout(100);
    if ((await link.count()) > 0) await link.click();
    await page.waitForTimeout(200);
  }
  // Back to the end, where the new messages come in.
  await timeline.evaluate((element) => element.scroll({ top: element.scrollHeight }));
}
