/*
 * Builds the shared hangUps object from a list of strings stored for the session, the system
 * clock, the request that ends a call session, and refreshAfterLateEnd as its onHeardLate
 * callback.
 */
import { z } from 'zod';
import { systemClock } from '@/core/time/clock';
import { listOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';
import { endRealtimeCallSession } from '../server/realtime-call.service';
import { createHangUps } from './create-hang-ups';
import { refreshAfterLateEnd } from './refresh-after-call';

export const hangUps = createHangUps({
  record: storedRecord({ key: 'realtime-call.hung-up', lifetime: 'session', read: listOf(z.string()) }),
  clock: systemClock,
  end: endRealtimeCallSession,
  onHeardLate: refreshAfterLateEnd,
});
