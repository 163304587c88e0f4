/*
 * Opens pages as a visitor, waits until their content stands, and then runs checkAccessibility on
 * what is shown. The plain pages come from a table, one flow for each entry. The conversation and
 * the sign-in have flows of their own, because their later states appear only after a press.
 */
import { expect, flow, LIN, NEW_PHONE_NUMBER } from '@orlavo/e2e';

const as = LIN.phoneNumber;

// Each page, and something on it that comes last.
const PAGES = {
  '/profile': '2,680',
  '/edit-my-info': 'profile.edit_my_info.name',
  '/settings': 'Sign out',
  '/account-management': 'lin.yue@example.com',
  '/terms-of-service': 'Eligibility',
  '/user-profiles': 'Daniel',
  '/user-profile-edit': 'Special attention',
  '/ai-talk': 'A calm listener',
};

for (const [path, content] of Object.entries(PAGES)) {
  flow(`lets everybody use ${path}`, { as }, async ({ open, see, checkAccessibility }) => {
    await open(path);
    // The last thing on the page is awaited first, or the check could pass on a half-drawn page.
    await see(content);
    await checkAccessibility();
  });
}

flow('lets everybody hold a conversation', { as }, async ({ open, press, see, checkAccessibility }) => {
  await open('/ai-talk-launch?launchRoleId=orlavo');
  await see('talk-empty-question-0');
  await checkAccessibility();
  await press('talk-empty-question-0');
  await see('chat-reply-paragraph');
  await checkAccessibility();
  await press('talk-chat-history');
  await see('talk-history-search');
  await checkAccessibility();
});

flow('lets everybody sign in and begin, in their language', { locale: 'th' }, async (stage) => {
  const { open, press, see, find, page, invite, checkAccessibility } = stage;
  await open('/login');
  await see('auth.terms_agreement_gate.agree_terms');
  expect(await page.locator('html').getAttribute('lang')).toBe('th');
  await checkAccessibility();

  // The focus reaches the panel while it is still sliding in.
  await stage.settle();
  // The function asks for a new frame until the field exists and holds the focus. evaluate returns
  // after the first try, so the loop is still running when the next press opens the panel.
  await page.evaluate(function focusAtOnce() {
    const field = document.querySelector<HTMLElement>('[data-testid="auth.login_phone_panel.phone_number"]');
    field?.focus();
    if (document.activeElement !== field) requestAnimationFrame(focusAtOnce);
  });
  await press('auth.terms_agreement_gate.agree_terms');
  await see('auth.login_phone_panel.phone_number');
  // Browsers scroll a focused field into view, which can push a sliding panel out of place. A left
  // edge above 0 shows that the back button still stands on the screen.
  const panelLeft = async () => (await find('auth.login_phone_panel.back').boundingBox())?.x;
  await stage.settle();
  expect(await panelLeft()).toBeGreaterThan(0);
  await checkAccessibility();

  const newcomer = await invite({ as: NEW_PHONE_NUMBER });
  await newcomer.open('/');
  await newcomer.see('Career');
  await newcomer.checkAccessibility();
});
