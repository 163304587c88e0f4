/*
 * Checks what the browser's Back does while something lies over a page, and where it leads from
 * the first page of a visit. Each flow opens an address directly, so the history before it holds
 * nothing of the app. A layer has to take one Back for itself, and the page beneath takes the
 * next.
 */
import { expect, flow, LIN } from '@orlavo/e2e';

const as = LIN.phoneNumber;

flow('closes a dialog with the browser’s Back, and only then the page', { as }, async (stage) => {
  const { open, press, see, seeNo, page } = stage;
  await open('/settings');
  await press('Account Management');
  await press('Delete account');
  await see('profile.account_management.confirm_delete_account');
  await page.goBack();
  await seeNo('profile.account_management.confirm_delete_account');
  await see('Linked accounts');
  // The address must be unchanged, since the first Back belongs to the dialog.
  expect(page.url()).toContain('/account-management');

  await page.goBack();
  await seeNo('Linked accounts');
  await see('Privacy Policy');
});

flow('closes a drawer on the first page, and doesn’t hold the visitor after that', { as }, async (stage) => {
  const { open, press, see, seeNo, page } = stage;
  await open('/ai-talk-launch?launchRoleId=zodiac');
  await press('talk-chat-history');
  await see('talk-history-search');
  await page.goBack();
  await seeNo('talk-history-search');
  await see('chat-input');

  await page.goBack();
  // The tab was blank before the visit. Reaching that blank page with one more Back shows that the
  // drawer left no extra entry behind.
  await page.waitForURL('about:blank');
});

flow('leads home, and not out of the app, after a Back to the first page', { as }, async (stage) => {
  const { open, press, see, page } = stage;
  await open('/party');
  await press('party-search-button');
  await page.waitForURL('**/search?tab=party');
  await page.goBack();
  // From here the history holds nothing earlier of the app, so a tab that went home by stepping
  // back could end on the blank page.
  await press('app.tabs.select_tab.profile');
  await see('Lin Yue');
  await press('app.tabs.select_tab.index');
  await see('app.tabs.select_tab.profile');
  await page.waitForURL('/');
});

flow(
  'closes the home’s menu, and leaves the page where it is',
  { as },
  async ({ open, press, see, seeNo, page }) => {
    await open('/');
    await press('new_home.header.menu');
    await see('new_home.header_menu.scan');
    await page.goBack();
    await seeNo('new_home.header_menu.scan');
    await see('new_home.header.menu');
  },
);

flow('leads home from the report that ends the first steps', { as }, async ({ open, see, page }) => {
  // Opened directly, the report has no home page behind it in the history, yet Back must lead
  // there.
  await open('/report-preview?flow=onboarding&reportType=career_2026');
  await see('reports.preview.purchase');
  await page.goBack();
  await page.waitForURL('/');
});
