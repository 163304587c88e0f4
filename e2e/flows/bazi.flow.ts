/*
 * Reads a birth chart, moves through its cycles of luck, matches two people and corrects a gender.
 * Held requests make the failure and the loading overlay last long enough to be seen. The last
 * flow compares the same cycle before and after the edit, which shows that the chart is worked out
 * anew.
 */
import { expect, flow, LIN } from '@orlavo/e2e';

const AS_LIN = { as: LIN.phoneNumber };

flow('reads her pillars after a failure, and turns to another year', AS_LIN, async (stage) => {
  const { open, press, see, seeNo, sandbox } = stage;
  sandbox.hold('POST /bazi/jingsuan', { status: 503 });
  await open('/bazi');
  await see('bazi.bazi_screen.retry');
  sandbox.release();
  await press('bazi.bazi_screen.retry');
  await see('乙酉日主');
  // The terms are Chinese, sentences are in her language.
  await see('What helps you');
  await see('For reflection and pleasure.');

  await stage.checkAccessibility();
  await press('bazi-tab-chart');
  await see('八字生辰：丙子 壬辰 乙酉 庚辰');

  await press('bazi-tab-flow');
  await see('flow-liushi-item-0');
  // Without a status the request just waits, so the overlay stays until the release.
  sandbox.hold('POST /gongju/liurishi');
  await press('flow-dayun-item-1');
  await see('flow-liuri-overlay');
  sandbox.release();
  await seeNo('flow-liuri-overlay');
  // After the change of cycle, the first item of each finer row must be the chosen one.
  for (const row of ['liunian', 'liuyue', 'liuri', 'liushi']) await see(`flow-${row}-glyph-0-active-surface`);
});

flow('matches two people in the order picked, and reads on', AS_LIN, async (stage) => {
  const { open, press, see, page } = stage;
  await open('/bazi?tab=match');
  await see('乙酉日主');
  await press('bazi-tab-match');
  for (const name of ['Daniel', 'Lin Yue']) await page.getByRole('checkbox', { name }).click();
  await press('user-profile.user_profile_picker_panel.confirm_selection');
  // The second person picked is the one named after 与, so the order of the clicks matters.
  await see('与 Lin Yue');
  await see('五行对比');
  await stage.checkAccessibility();
  await press('match-interpretation-trigger');
  await press('Expand');
  await see('Collapse');
  // The tables are Chinese, the reading is in the reader's language.
  await see('This is about home and money.');
  await press('bazi.bazi_match_interpretation.back');
  await see('五行对比');
});

flow('runs the luck the other way once her gender is corrected', AS_LIN, async (stage) => {
  const { open, press, find, page } = stage;
  await open('/bazi?tab=flow');
  const firstCycle = () => find('flow-dayun-glyph-1').innerText();
  // Her month pillar is 壬辰. In the cycle of sixty, 辛卯 stands before it and 癸巳 after it, so the
  // first luck cycle tells which way the luck runs.
  await expect.poll(firstCycle).toMatch(/辛\s+卯/);
  await press('bazi.bazi_page_header.open_profile_picker');
  await page.getByRole('button', { name: /Edit.*Lin Yue/ }).click();
  // Without exact, 'Male' would also match 'Female'.
  await page.getByRole('radio', { name: 'Male', exact: true }).click();
  await press('user-profile.edit_user_profile.save');
  await page.waitForURL('/user-profiles');
  await page.goBack();
  await expect.poll(firstCycle).toMatch(/癸\s+巳/);
});
