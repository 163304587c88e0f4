/*
 * Runs the shared mishaps at the Google store and adds one of its own: a purchase that the store
 * fails to finish must not block the next.
 */
import { expect, flow, LIN } from '@orlavo/e2e';
import { mishapsAt, SUCCESS, shopAt } from './mishaps';

mishapsAt('google');

flow(
  'sells anew after a purchase that the store could not finish',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, see, pay, sandbox } = shopAt(stage, 'google');
    sandbox.failNextInStore('finish');
    await open('/my-wallet');
    await pay();
    await see(SUCCESS);
    await pay();
    // 2,680 to start with and two payments of 60.
    await see('2,800');
    expect(sandbox.paymentsMade()).toHaveLength(2);
  },
);
