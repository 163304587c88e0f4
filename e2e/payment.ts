import type { Page } from 'playwright-core';
import type { PayChoice } from '../sandbox/payments/pay-page';

/** The page of the store or of a wallet, which lies over the app. */
export const paymentPage = (page: Page) => page.getByTestId('payment-page').contentFrame();

/** Presses one of its buttons, and waits until it has gone. */
export async function answerPayment(page: Page, choice: PayChoice = 'pay'): Promise<void> {
  const button = paymentPage(page).locator(`#${choice}`);
  await button.waitFor();
  // In Chrome, a real press can miss the frame: when its window is behind another one, or when it has just opened.
  await button.dispatchEvent('click');
  await page.getByTestId('payment-page').waitFor({ state: 'detached' });
}
