import type { Page } from 'playwright-core';
import type { PayChoice } from '../sandbox/payments/pay-page';

/** The page of the store or of a wallet, which lies over the app. */
export const paymentPage = (page: Page) => page.getByTestId('payment-page').contentFrame();

/** Presses one of its buttons, and waits until it has gone. */
export async function answerPayment(page: Page, choice: PayChoice = 'pay'): Promise<void> {
  await paymentPage(page).locator(`#${choice}`).click();
  await page.getByTestId('payment-page').waitFor({ state: 'detached' });
}
