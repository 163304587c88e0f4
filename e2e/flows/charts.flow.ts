/*
 * Walks through the astrology charts as a customer, a master and a newcomer. Charts are switched
 * by tabs, drags and addresses, and countOf reads the sandbox's request log to tell a kept chart
 * from one that was calculated again. The sandbox also delays or spoils answers, which brings up
 * the skeletons, errors and races that a quick answer would hide. Pair charts need two people,
 * chosen through pickPair or carried in the link.
 */
import { CHEN, expect, flow, LIN, NEW_PHONE_NUMBER, type Stage } from '@orlavo/e2e';
import { profilesOf } from '../../sandbox/profiles/profiles';

const AS_LIN = { as: LIN.phoneNumber };
const tab = (mode: string) => `zodiac-tab-quickActions.${mode}`;
const CONFIRM_PAIR = 'user-profile.user_profile_picker_panel.confirm_selection';
const SYNASTRY_ITEM = 'astrology.bottom_mode_switcher.synastry';
const BAZI_ITEM = 'astrology.bottom_mode_switcher.bazi';
const DATE = 'astrology.astrology_date_time_picker_card.open_date_picker';
const TIME = 'astrology.astrology_date_time_picker_card.open_time_picker';

/**
 * Counts from the start of the flow, including requests that were aborted later, so the expected
 * numbers add up over the steps.
 */
const countOf = ({ sandbox }: Stage, chart: string) =>
  sandbox.requests.filter((request) => request === `POST /astrology/${chart}`).length;

/**
 * Starts at a fixed point that has to lie on the chart, so the page must be scrolled accordingly.
 * The ten steps give the page a movement to follow instead of a single jump.
 */
async function drag({ page }: Stage, dx: number, dy = 0) {
  await page.mouse.move(195, 330);
  await page.mouse.down();
  await page.mouse.move(195 + dx, 330 + dy, { steps: 10 });
  await page.mouse.up();
}

async function pickPair({ press, page }: Stage) {
  for (const name of ['Lin Yue', 'Daniel']) await page.getByRole('checkbox', { name }).click();
  await press(CONFIRM_PAIR);
}

flow('reads her natal chart, and walks through the others', AS_LIN, async (stage) => {
  const { open, press, see, find, checkAccessibility, page } = stage;
  await open('/zodiac');
  await see('natal-object-Sun');
  await checkAccessibility();

  // Lin was born soon after sunrise: her Sun stands just above the ascendant, on the left.
  const [sun, ascendant] = await Promise.all(
    ['natal-object-Sun', 'natal-house-label-1'].map((id) => find(id).boundingBox()),
  );
  // The positions are in pixels from the top left of the window. A missing ascendant counts as 0,
  // which no visible Sun lies above, so the check fails instead of passing by accident.
  expect(sun?.x).toBeLessThan(130);
  expect(sun?.y).toBeLessThan(ascendant?.y ?? 0);

  await press('detail-tab-planets');
  // The dot doesn't match a line break, so Sun and Aries have to stand on the same line.
  await expect.poll(() => find('Detail tab-pager').innerText()).toMatch(/Sun.*Aries/);
  await press('Open natal info');
  await see('What is a Natal Chart?');
  await checkAccessibility();
  await press('astrology.natal_info.back');

  await see('native-natal-chart');
  // Scrolls back to the top, because drag starts at a fixed height where the chart has to be.
  await page.mouse.wheel(0, -2000);
  // The order is that of the pages, one drag to the left for each. The 20 pixels downwards check
  // that a slightly slanted drag still turns the page.
  for (const mode of ['transit', 'progressed', 'solar-arc', 'solar-return', 'lunar-return']) {
    await drag(stage, -120, 20);
    await see(`native-${mode}-chart`);
  }
  await checkAccessibility();
  await press('astrology-chart-parameters-trigger');
  await expect.poll(() => new URL(page.url()).pathname).toBe('/zodiac/parameters');
});

flow('leads from a birth place that nobody knows to its correction', AS_LIN, async (stage) => {
  const { open, press, type, see, sandbox } = stage;
  // Changes the stored profiles before the page loads. An address without coordinates gives the
  // chart no place to calculate with.
  for (const profile of profilesOf(sandbox.store, LIN)) profile.birthPlace = { address: 'Kampung Seberang' };
  await open('/zodiac');
  await see("The birth place couldn't be found.");
  await press('astrology.astrology_screen.retry');
  await press('user-profile.edit_user_profile.open_birth_place');
  await type('user-profile.location_search.query', 'Chongqing');
  // Picks the search result by the coordinates it shows, which tell it apart from places with a
  // similar name.
  await press('29.5603, 106.5577');
  await press('user-profile.edit_user_profile.save');
  await see('natal-object-Sun');
});

flow('drops the request of a chart she leaves, and keeps one that came', AS_LIN, async (stage) => {
  const { open, press, see, sandbox, page } = stage;
  await open('/zodiac/natal');
  await see('native-natal-chart');
  sandbox.hold('POST /astrology/transit');
  await press(tab('transit'));
  await see('astrology-content-skeleton');
  // The request has to have reached the sandbox before she leaves; otherwise there would be
  // nothing to abort.
  await expect.poll(() => countOf(stage, 'transit')).toBe(1);
  const aborted = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/transit'));
  await press(tab('natal'));
  await aborted;
  sandbox.release();

  for (const mode of ['transit', 'natal', 'transit']) {
    await press(tab(mode));
    await see(`native-${mode}-chart`);
  }
  // Natal was asked for once, on opening. Transit was asked for twice: the aborted request, and
  // the first turn of the loop. The later turns add nothing, as both charts have been kept.
  expect([countOf(stage, 'natal'), countOf(stage, 'transit')]).toEqual([1, 2]);
});

flow('moves a transit to another day, but not by a picker that she cancels', AS_LIN, async (stage) => {
  const { open, press, see, seeNo, find, page } = stage;
  const wheels = page.getByRole('spinbutton');
  await open('/zodiac/transit');
  await see('native-transit-chart');
  const time = await find(TIME).innerText();

  await press(TIME);
  // Moves the hour to a value it doesn't have yet: at 00 the first position would change nothing,
  // so the last is taken. Cancelling then has a real change to throw away.
  await wheels.first().press(time.startsWith('00') ? 'End' : 'Home');
  await press('common.birth_date_time_picker_modal.cancel');
  await seeNo('common.birth_date_time_picker_modal.cancel');

  await press(DATE);
  await wheels.first().press('Home');
  await expect.poll(() => wheels.first().getAttribute('aria-valuetext')).toBe('1900');
  await press('common.birth_date_time_picker_modal.confirm_current_picker');
  await see('1900-');
  await see('native-transit-chart');
  expect(await find(TIME).innerText()).toBe(time);
  // One request for opening and one for the confirmed day; the cancelled picker caused none.
  expect(countOf(stage, 'transit')).toBe(2);
});

flow(
  'says so when a chart fails or cannot be drawn',
  { ...AS_LIN, expectErrors: /503/ },
  async ({ open, press, see, sandbox }) => {
    sandbox.hold('POST /astrology/**', { status: 503 });
    await open('/zodiac/natal');
    await see('load-failed');
    await press(tab('transit'));
    // The date stays within reach although the chart failed.
    await see(DATE);
    await see('load-failed');

    sandbox.release();
    // Comes after the release, so that the retry gets an answer, but one whose wheel can't be
    // drawn. The aspects are still offered.
    sandbox.nextChart('missing-cusp');
    await press('astrology.astrology_screen.retry');
    await see('astrology-chart-unavailable-state');
    await see('detail-tab-aspects');
  },
);

flow('compares two people, and finds them again behind the bazi charts', AS_LIN, async (stage) => {
  const { open, press, see, seeNo, find, checkAccessibility, page } = stage;
  await open('/zodiac?mode=synastry');
  await see('user-profile-picker-panel');
  await seeNo(BAZI_ITEM);
  await pickPair(stage);
  await see('Lin Yue & Daniel');
  await see('Inter Ring：Daniel');
  await checkAccessibility();
  await drag(stage, -120);
  await see('Inter Ring：Lin Yue');

  const scrolled = () => find('zodiac-page').evaluate(({ scrollTop }) => scrollTop);
  await page.mouse.wheel(0, 60);
  await expect.poll(scrolled).toBe(60);
  await press(BAZI_ITEM);
  // An inert attribute reads as an empty text when present and as null when absent, hence the test
  // against null. The hidden panel stays in the document, and that is how the scroll position of
  // 60 survives.
  await expect.poll(() => page.getByTestId('host-astrology-panel').getAttribute('inert')).not.toBeNull();
  await press(SYNASTRY_ITEM);
  await expect.poll(() => page.getByTestId('host-bazi-panel').getAttribute('inert')).not.toBeNull();
  expect(await scrolled()).toBe(60);

  await press('zodiac-tab-composite');
  await see('native-composite-chart');
  // Swapping the rings and going to the bazi charts and back haven't led to a second calculation.
  expect(countOf(stage, 'synastry')).toBe(1);
});

flow('keeps the switcher when she closes the picker of a pair route', AS_LIN, async (stage) => {
  const { open, press, see, settle, page } = stage;
  await open('/zodiac/synastry');
  await see('user-profile-picker-panel');
  await settle();
  await page.keyboard.press('Escape');
  // The switcher has to work after the picker was dismissed. Coming back without a chosen pair
  // opens the picker anew.
  await press(BAZI_ITEM);
  await settle();
  await press(SYNASTRY_ITEM);
  await see('user-profile-picker-panel');
});

flow('clips the aspects of a chart that opens over another', AS_LIN, async (stage) => {
  const { open, press, see, find } = stage;
  await open('/zodiac/natal');
  await see('native-natal-chart');
  await press(SYNASTRY_ITEM);
  await pickPair(stage);
  await see('native-synastry-chart');
  const hasOwnClip = await find('native-synastry-chart').evaluate((wheel) => {
    // Cuts the id out of url(#id): five characters in front, one behind. If two wheels in the
    // document shared an id, getElementById would give the first one's clip, which lies outside
    // this wheel; a missing clip gives null, and contains(null) is false.
    const id = wheel.querySelector('[clip-path]:has(line)')?.getAttribute('clip-path')?.slice(5, -1);
    return wheel.contains(document.getElementById(id ?? ''));
  });
  expect(hasOwnClip).toBe(true);
});

flow(
  "shows a master his clients' charts, and no way to others",
  { as: CHEN.phoneNumber },
  async ({ open, press, see, seeNo, checkAccessibility }) => {
    const birthPlace = { address: 'Ipoh', latitude: 4.6, longitude: 101.09, timezone: 'Asia/Kuala_Lumpur' };
    const clients = [
      { id: 'ana', name: '100% Ana', gender: 'female', birthTime: '1990-05-17T08:30+08:00', birthPlace },
      { id: 'ben', name: 'Ben', gender: 'male', birthTime: '1988-11-02T23:05+08:00', birthPlace },
    ];
    // The people are encoded twice, by encodeURIComponent and again by URLSearchParams, so a %
    // travels as %2525 and the reader has to decode twice.
    const link = (mode: string, consultationScope: string, people: unknown[]) =>
      `/zodiac/${mode}?${new URLSearchParams({ consultationScope, lockProfiles: 'true', selectedProfiles: encodeURIComponent(JSON.stringify(people)) })}`;

    await open(link('transit', 'single', clients.slice(0, 1)));
    await see('native-transit-chart');
    await see('100% Ana');
    // Locked to the given people, the page offers neither the profiles, nor the bazi charts, nor a
    // pair chart.
    for (const way of ['User Profiles', BAZI_ITEM, tab('synastry')]) await seeNo(way);

    await open(link('synastry', 'pair', clients));
    await see('Inner ring: 100% Ana');
    await press('synastry-chart-toggle-b');
    await see('Inner ring: Ben');
    await checkAccessibility();

    await open(link('synastry', 'pair', [null, null]));
    await see('This chart needs birth details');
  },
);

flow(
  'leads a newcomer from a link into the onboarding, with no prompt over it',
  { as: NEW_PHONE_NUMBER },
  async ({ open, see, seeNo, settle, sandbox, page }) => {
    // The chart page learns first that there is no profile.
    sandbox.hold('GET /onboarding/state');
    await open('/zodiac');
    await see('astrology.astrology_screen.complete_profile');
    sandbox.release();
    await expect.poll(() => new URL(page.url()).pathname).toBe('/onboarding-interest');
    // A prompt might come up late, so its absence is checked after the page has settled.
    await settle();
    await seeNo('profile-completion-prompt-confirm');
  },
);
