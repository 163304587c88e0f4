/*
 * Counts the components that render while a call is going on. The render counter is set up before
 * the room opens, and is read only once the billing countdown is on screen.
 */
import { watchRenders } from '../../../e2e/renders';
import { openVisitor } from '../../../e2e/visitor';
import { LIN } from '../../../sandbox/people/seed';
import type { Bench, Figures } from '../measurement';

/** A second of a call should render its two clocks, and nothing else of the room. */
export default async function measureCallClock({ browser, sandbox }: Bench): Promise<Figures> {
  const { page, open, see, close } = await openVisitor(
    browser,
    sandbox,
    { as: LIN.phoneNumber },
    '.cache/bench',
  );
  const countRenders = await watchRenders(page, 'realtime-call-room-call-timer');
  // The call is placed and picked up in the sandbox first, so the page joins one that is already
  // answered.
  const sessionId = sandbox.placeCall(LIN.phoneNumber, 'aisyah');
  sandbox.pickUpCall(LIN.phoneNumber);
  await open(`/realtime-call-room?action=join&sessionId=${sessionId}`);
  await see('realtime-call-room-billing-countdown');
  const renders = await countRenders();
  await close();
  sandbox.hangUp(LIN.phoneNumber);
  return { "components rendered in a tick of the call's clock": String(renders) };
}
