import { DAY_MS } from '../../sandbox/clock';
import { expect, flow, LIN } from '../flow';

const TASK = 'home.fortune_insight.complete_fortune_task';
const QUESTION = 'home.fortune_insight.ask_ai_question';
const COMPLETE = 'POST /fortune-tasks/today/*/complete';
const CONTENT = 'POST /chat/fortune-insight-content';
const DANIEL = 'c0b7a95e3d284f61b8e46f0d7a2c1e53';
const AS_LIN = { as: LIN.phoneNumber, expectErrors: /status of (410|500|503)/ };

flow(
  'raises the score with a task, unless the server refuses it or its day is over',
  AS_LIN,
  async (stage) => {
    const { open, press, see, seeNo, page, sandbox, checkAccessibility } = stage;
    const score = async () => Number(await page.getByTestId('fortune-insight-daily-score').textContent());
    const ticked = () => page.getByRole('checkbox', { checked: true }).count();
    await open('/fortune-insight');
    await see(QUESTION);
    await checkAccessibility();
    const before = await score();

    sandbox.next(COMPLETE, { status: 500 });
    await press(TASK);
    await see('That task wasn’t saved');
    expect([await score(), await ticked()]).toEqual([before, 0]);

    sandbox.hold(COMPLETE);
    await press(TASK);
    await expect.poll(score).toBe(before + 1);
    sandbox.release(COMPLETE);
    await see('LUCK UP');
    const dimension = (await page.getByTestId(TASK).first().innerText()).trim().split('\n').at(-1);
    expect(await page.getByTestId('fortune-insight-detail').innerText()).toContain(`${dimension} Fortune`);
    await seeNo('fortune-task-celebration');

    await sandbox.advanceClock(DAY_MS);
    await page.getByTestId(TASK).last().click();
    await see('A new day has begun');
    await expect.poll(ticked).toBe(0);
  },
);

flow(
  'hands the fortune and a question to the characters, and returns to its place',
  AS_LIN,
  async (stage) => {
    const { open, press, see, page } = stage;
    const scrollTop = () => page.getByTestId('fortune-insight-scroll').evaluate((list) => list.scrollTop);
    await open('/fortune-insight?period=weekly');
    await press('home.fortune_insight.start_ai_chat');
    await see('Please analyze my Weekly overall fortune');
    await page.goBack();

    await see(QUESTION);
    await page.getByTestId(QUESTION).last().scrollIntoViewIfNeeded();
    const place = await scrollTop();
    expect(place).toBeGreaterThan(0);
    const question = await page.getByTestId(QUESTION).first().innerText();
    await press(QUESTION);
    await page.getByTestId('fortune-insight-scroll').waitFor({ state: 'hidden' });
    await see(question);
    await page.goBack();
    await expect.poll(scrollTop).toBe(place);
  },
);

flow('keeps the rest of the page while the tasks, the questions or a period fail', AS_LIN, async (stage) => {
  const { open, press, see, seeNo, page, sandbox } = stage;
  const questions = () => page.getByTestId(QUESTION).allInnerTexts();
  sandbox.serveFortuneTasks('out-of-stock');
  await open('/fortune-insight');
  await see('Today’s tasks are still being prepared');
  sandbox.serveFortuneTasks('legacy');
  await see(QUESTION);
  await press('home.fortune_insight.retry_fortune_tasks');
  await see(TASK);

  await see(QUESTION);
  const first = await questions();
  sandbox.next(CONTENT, { status: 503 });
  await press('home.fortune_insight.refresh_ai_questions');
  await see('New questions aren’t available');
  expect(await questions()).toEqual(first);
  await press('home.fortune_insight.refresh_ai_questions');
  await expect.poll(questions).not.toEqual(first);
  await seeNo('New questions aren’t available');

  sandbox.next('POST /zhanbu/yunshi', { status: 503 });
  await press('Annual');
  await press('home.fortune_insight.retry');
  await see('fortune-insight-annual-score');
});

flow('shows a linked relative without tasks, until the list chooses somebody else', AS_LIN, async (stage) => {
  const { open, press, see, seeNo, settle, page } = stage;
  await open(`/fortune-insight?profileId=${DANIEL}`);
  await see('Daniel');
  await see(QUESTION);
  await seeNo('Lucky tasks');

  await press('home.home_user_profiles_button.open_profile_picker');
  await page.waitForURL(/user-profiles/);
  await settle();
  await press('Lin Yue');
  await see(TASK);
});
