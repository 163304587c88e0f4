import type { Route } from 'playwright-core';
import { DAY_MS } from '../../sandbox/clock';
import { expect, flow, LIN, type Stage } from '../flow';

const TASK = 'home.fortune_insight.complete_fortune_task';
const QUESTION = 'home.fortune_insight.ask_ai_question';
const COMPLETE = 'POST /fortune-tasks/today/*/complete';
const TODAY = 'GET /fortune-tasks/today';
const CONTENT = 'POST /chat/fortune-insight-content';
const DANIEL = 'c0b7a95e3d284f61b8e46f0d7a2c1e53';
const AS_LIN = { as: LIN.phoneNumber, expectErrors: /status of (401|410|422|500|503)/ };

const timesAsked = ({ sandbox }: Stage, route: string) =>
  sandbox.requests.filter((request) => request.replace('/api', '').startsWith(route)).length;

flow(
  'raises the score with a task, unless the server refuses it or its day is over',
  { ...AS_LIN, motion: true },
  async (stage) => {
    const { open, press, see, seeNo, page, sandbox, checkAccessibility } = stage;
    const score = async () => Number(await page.getByTestId('fortune-insight-daily-score').textContent());
    const ticked = () => page.getByRole('checkbox', { checked: true }).count();
    await open('/fortune-insight');
    await see(QUESTION);
    await checkAccessibility();
    // A finished task turns the details to its dimension, and the tasks below stay under the finger.
    const heights = new Set<number | undefined>();
    for (const dimension of await page.getByTestId('home.fortune_insight.select_metric_category').all()) {
      await dimension.click();
      heights.add((await page.getByTestId('fortune-insight-detail').boundingBox())?.height);
    }
    expect(heights.size).toBe(1);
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
    const { open, press, see, find, page, sandbox } = stage;
    const scrollTop = () => page.getByTestId('fortune-insight-scroll').evaluate((list) => list.scrollTop);
    await open('/fortune-insight?period=weekly');
    sandbox.next('POST /chat/talk/conversations/*/analyses', { status: 422 });
    await press('home.fortune_insight.start_ai_chat');
    await expect
      .poll(() => find('chat-input').inputValue())
      .toContain('Please analyze my Weekly overall fortune');
    await press('chat-send-button');
    await see('Please analyze my Weekly overall fortune');
    await page.goBack();

    await see(QUESTION);
    // The pages are turned sideways, and the screen around them scrolls.
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, 100);
    await expect.poll(scrollTop).toBeGreaterThan(0);
    await page.getByTestId(QUESTION).last().scrollIntoViewIfNeeded();
    const place = await scrollTop();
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

  sandbox.next('POST /zhanbu/yunshi', { status: 503, times: 2 });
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

flow(
  "deals the new day's tasks at midnight, with one request",
  { ...AS_LIN, clock: true, motion: true },
  async (stage) => {
    const { open, press, see, settle, page, passTime } = stage;
    const ticked = () => page.getByRole('checkbox', { checked: true }).count();
    await open('/fortune-insight');
    await press(TASK);
    await see('LUCK UP');
    expect([await ticked(), timesAsked(stage, TODAY)]).toEqual([1, 1]);

    // An answer from before, read after, would tell the app of a device whose clock is wrong.
    await settle();
    await passTime(DAY_MS);
    await expect.poll(ticked).toBe(0);
    await settle();
    expect(timesAsked(stage, TODAY)).toBe(2);
  },
);

flow('asks for the tasks once on a device whose clock is ahead', AS_LIN, async (stage) => {
  const { open, see, settle, page } = stage;
  await page.clock.install({ time: Date.now() + 2 * DAY_MS });
  await open('/fortune-insight');
  await see(TASK);
  await see(QUESTION);
  await settle();
  expect(timesAsked(stage, TODAY)).toBe(1);
});

flow('lets a completed task overtake a refresh of the questions', AS_LIN, async (stage) => {
  const { open, press, see, settle, page } = stage;
  await open('/fortune-insight');
  await see(QUESTION);

  const slowRefresh = new Promise<Route>((hold) => {
    void page.route('**/chat/fortune-insight-content', (route) =>
      route.request().postDataJSON().refreshQuestions ? hold(route) : route.continue(),
    );
  });
  await press('home.fortune_insight.refresh_ai_questions');
  const refresh = await slowRefresh;
  await press(TASK);
  await expect.poll(() => timesAsked(stage, CONTENT)).toBe(2);
  await see(QUESTION);
  const current = await page.getByTestId(QUESTION).allInnerTexts();

  await refresh.fulfill({ json: { questions: ['Too late?'], generationId: crypto.randomUUID() } });
  await settle();
  expect(await page.getByTestId(QUESTION).allInnerTexts()).toEqual(current);
  expect(await page.getByTestId('home.fortune_insight.refresh_ai_questions').isEnabled()).toBe(true);
});

flow(
  'offers no question that the characters could not take',
  AS_LIN,
  async ({ open, see, seeNo, sandbox }) => {
    sandbox.next(CONTENT, { status: 200, body: { questions: ['Why?'], generationId: '7' } });
    await open('/fortune-insight');
    await see('New questions aren’t available');
    await seeNo(QUESTION);
  },
);
