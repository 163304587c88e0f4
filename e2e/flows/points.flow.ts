/*
 * Checks how beans are earned on the points page, by the daily check-in and by a reading task.
 * Both flows first call watchPoints, which fills an array from the page's analytics requests, and
 * later compare it with the points expected. The balance starts at 120 and a reward adds 10, so
 * 130 shows that a double tap paid once.
 */
import { expect, flow, LIN, type Visitor } from '@orlavo/e2e';
import { DAY_MS } from '../../sandbox/clock';

const as = LIN.phoneNumber;

/**
 * The returned array goes on filling as requests are sent, so call this before opening the page
 * and poll the array. A request adds its first match from p16 to p19; other points are ignored.
 */
function watchPoints({ page }: Pick<Visitor, 'page'>) {
  const points: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/behavior-analytics/events'))
      points.push(...(request.postData()?.match(/sheet1\.p1[6-9]/) ?? []));
  });
  return points;
}

flow(
  'checks in once a day, and says so when it can’t',
  { as, expectErrors: /503/, clock: true },
  async (stage) => {
    const { open, press, doubleTap, see, seeNo, settle, page, sandbox, passTime, checkAccessibility } = stage;
    const points = watchPoints(stage);
    sandbox.hold('GET /points-center', { status: 503 });
    await open('/points-center');
    await see('load-failed');
    sandbox.release();
    await press('home.points_center.retry');
    await see('120');
    await checkAccessibility();

    sandbox.next('POST /points-center/check-in', { status: 503 });
    await press('points-check-in');
    await see('Couldn’t check in');
    // A trial click waits until the button can be pressed again without pressing it; otherwise the
    // double tap could fall on a button still busy with the failed attempt.
    await page.getByTestId('points-check-in').click({ trial: true });
    await doubleTap('points-check-in');
    await see('Beans +10');
    await press('points-reward-ok');
    await seeNo('points-reward');
    await see('Checked in today');
    await see('130');
    await expect.poll(() => points).toEqual(['sheet1.p18', 'sheet1.p19']);

    // The page stays open overnight.
    await passTime(DAY_MS);
    await page.locator('[data-testid="points-check-in"]:enabled').waitFor();

    // A late answer waits for the reader of the rules to come back.
    sandbox.hold('POST /points-center/check-in');
    await press('points-check-in');
    await press('home.points_center.open_instructions');
    await see('Earning beans');
    await checkAccessibility();
    // The answer must land while the instructions are on top, so settle comes before going back.
    sandbox.release();
    await settle();
    await press('Back');
    await see('points-reward');
  },
);

flow('starts the reading task, reads by way of the banners, and claims its beans', { as }, async (stage) => {
  const { open, press, doubleTap, see, seeNo, page } = stage;
  const points = watchPoints(stage);
  // The home ignores a press that follows another within a second, and its banners move on by themselves.
  const pressBanner = (title: string) =>
    expect
      .poll(async () => {
        // Clicking inside the page skips the wait for a banner to stand still. A missing banner is
        // no error: the poll tries again until the path leaves the home.
        await page
          .getByRole('button', { name: title })
          .evaluateAll(([banner]: HTMLElement[]) => banner?.click());
        return new URL(page.url()).pathname;
      })
      .not.toBe('/');
  await open('/');
  await pressBanner('A gift every day');
  await press('points-task-article_open');
  await page.waitForURL('/');

  await pressBanner('Stories of the stars');
  const counted = page.waitForResponse(/\/complete$/);
  await page.getByTestId('home.search.open_hot_article').getByText('Meet your Day Master').click();
  // Leaving the article before this answer could leave the task without its completion.
  await counted;
  await page.getByRole('button', { name: 'Back' }).click();
  await page.waitForURL('/home-search');
  await press('home.search.cancel_search');
  await page.waitForURL('/');

  await pressBanner('A gift every day');
  await see('Claim');
  // The button that started the task now claims it.
  await doubleTap('points-task-article_open');
  await see('Beans +10');
  await page.keyboard.press('Escape');
  await seeNo('points-reward');
  await see('Claimed');
  await see('130');
  await seeNo('Couldn’t claim');

  await press('points-task-master_profile_visit');
  await page.waitForURL(/\/party\?surface=master/);
  await expect.poll(() => points).toEqual(['sheet1.p16']);
});
