import { toDeviceClock } from '@/core/time/server-time';
import { storedRecord } from '@/store/stored/stored-record';

/** Until when the free call that this user was last offered can be used, so that the home keeps its banner's place. */
const offeredUntil = storedRecord({
  key: 'newcomer-consultation.offered-until',
  lifetime: 'session',
  read: (stored) => (typeof stored === 'string' ? stored : null),
});

export const isOfferExpected = () => toDeviceClock(offeredUntil.get()) > Date.now();

export function expectOffer(until: string | null) {
  try {
    if (offeredUntil.get() !== until) offeredUntil.set(until);
  } catch {
    // The banner comes late next time.
  }
}
