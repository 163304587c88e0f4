import type { Sandbox } from '../domain';
import { callConnected, invitationChanged, isInProgress, sidesOf } from './calls';
import { enterAsCast, pickUp, talk } from './playing';
import { signalingSocketsOf } from './signaling';

const PICKS_UP_AFTER_MS = 3000;

/** The seeded masters answer their phone, unless somebody has signed in as them. */
export default function castOfCalls({ store, clock }: Sandbox) {
  invitationChanged.on(store, (call) => {
    const isPlayed =
      call.master.manner === 'answers' && signalingSocketsOf(store, call.callee.person).length === 0;
    if (call.status === 'pending' && isPlayed)
      clock.after(PICKS_UP_AFTER_MS, () => call.status === 'pending' && pickUp(store, call));
    for (const side of sidesOf(call)) {
      // On a later turn: everybody hears of the answer before anybody hears of the connection.
      if (side.isCast && isInProgress(call))
        clock.after(0, () => isInProgress(call) && enterAsCast(store, call, side));
    }
  });

  callConnected.on(store, (call) => {
    for (const side of sidesOf(call)) if (side.isCast) talk(store, call, side);
  });
}
