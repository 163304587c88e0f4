/*
 * Draws the payment page for a store or wallet and the small page that reports the result. The
 * payer's choice is posted to the address the page came from, and the route there replies with
 * another page, which replaces this one in place. The result travels as JSON in a data attribute,
 * and a script passes it to the parent window, limited to the same origin. The payment page
 * therefore has to lie in a frame of the app.
 */
import { html } from 'hono/html';
import { z } from 'zod';
import { page } from '../web-page';

/**
 * The keys are the provider names that callers pass to payPage; the color goes into the style of
 * the Pay button.
 */
const PAYEES = {
  google: { name: 'Google Play', color: '#01875f' },
  alipay: { name: 'Alipay', color: '#1266db' },
  wechat: { name: 'WeChat Pay', color: '#058540' },
};

/**
 * These values must match the buttons below, since each button submits its own value as the
 * choice.
 */
export const payChoiceSchema = z.enum(['pay', 'cancel', 'fail', 'pay-silently', 'pay-later']);
export type PayChoice = z.infer<typeof payChoiceSchema>;

/** Asks for the money. The choice is posted to the page's own address. */
export function payPage(provider: keyof typeof PAYEES, title: string, price: string) {
  const { name, color } = PAYEES[provider];
  // Escape works as a click on Cancel, so it posts a choice like the other buttons. The cash
  // button is left out unless the provider is google.
  return page(
    name,
    html`<style>
        body { padding-block: 12px; text-align: center; }
        .price { font-size: 34px; font-weight: 700; line-height: 1.2; }
        #pay { border: 0; border-radius: 26px; background: ${color}; color: #fff; font-weight: 700; text-align: center; }
        #cancel { border-radius: 26px; text-align: center; }
        .cancel { padding: 4px; font-size: 13px; }
      </style>
      <p>${title}</p>
      <p class="price">${price}</p>
      <form method="post">
        <button class="choice" name="choice" id="pay" value="pay">Pay</button>
        <button class="choice" name="choice" id="cancel" value="cancel">Cancel</button>
        <small>This is the sandbox: no money moves.</small>
        <button class="cancel" name="choice" id="fail" value="fail">Let the payment fail</button>
        <button class="cancel" name="choice" id="pay-silently" value="pay-silently">Pay, and tell the app nothing</button>
        ${provider === 'google' && html`<button class="cancel" name="choice" id="pay-later" value="pay-later">Pay in cash at a shop</button>`}
      </form>
      <script>
        onkeydown = ({ key }) => key === 'Escape' && document.getElementById('cancel').click();
        // A form that sends itself leaves a page behind, which the app's next Back would lead to.
        onsubmit = async (event) => {
          event.preventDefault();
          const body = new URLSearchParams({ choice: event.submitter.value });
          const answer = await (await fetch(location.href, { method: 'POST', body })).text();
          document.open();
          document.write(answer);
          document.close();
        };
      </script>`,
  );
}

/** Ends the payment: tells the app, whose page it lies in. */
export const answerPage = (answer: object) =>
  html`<!doctype html><body data-answer="${JSON.stringify(answer)}">
    <script>parent.postMessage(JSON.parse(document.body.dataset.answer), location.origin)</script>
  </body>`;
