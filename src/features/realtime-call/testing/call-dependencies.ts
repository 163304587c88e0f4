/*
 * Builds the dependencies of a call for tests: a real hang-up helper and media service are set
 * over a service and a kit loader that the test supplies, while telemetry and the callbacks are
 * stubs. Crash and failure reports go into one shared `records` array, handed back beside the
 * dependencies, so a test can look at it after the call has run.
 */
import { vi } from 'vitest';
import { getErrorMessage } from '@/core/failure';
import { systemClock } from '@/core/time/clock';
import { createHangUps } from '../hang-up/create-hang-ups';
import { TencentRtcService } from '../media/TencentRtcService';
import type { RtcKit } from '../media/types';
import type { CallDependencies } from '../session/dependencies';

export const REFUSAL = 'No microphone';

/** What a device remembers of hung-up calls. */
export function createHangUpRecord() {
  let ids: string[] = [];
  return {
    get: () => ids,
    update(change: (held: string[]) => string[] | null) {
      // A change that returns null empties the record instead of leaving the old ids in place.
      ids = change(ids) ?? [];
    },
  };
}

/** What a call is given in a test. `records` are the names of its crash records. */
export function callDependencies(userId: string, service: object, loadKit: () => Promise<RtcKit>) {
  const records: string[] = [];
  // Both reporters in `telemetry` use this, so their names land in one list in the order of the
  // calls, and further arguments are dropped.
  const record = async (name: string) => void records.push(name);
  const dependencies = {
    userId,
    clock: systemClock,
    service: service as CallDependencies['service'],
    hangUps: createHangUps({
      record: createHangUpRecord(),
      clock: systemClock,
      end: (service as CallDependencies['service']).endRealtimeCallSession,
      onHeardLate() {},
    }),
    media: new TencentRtcService(loadKit),
    telemetry: {
      logRealtimeCallAnalyticsEvent: async () => {},
      logRealtimeCallCrashlyticsBreadcrumb: async () => {},
      recordRealtimeCallCrashlyticsError: record,
      reportRealtimeCallFailure: record,
      hasRealtimeCallCrashlyticsErrorBeenRecorded: () => false,
      toRealtimeCallAnalyticsErrorParams: () => ({}),
    },
    getCaptionLanguage: vi.fn<CallDependencies['getCaptionLanguage']>(() => 'en-US'),
    consumeJoinPayload: vi.fn<CallDependencies['consumeJoinPayload']>(() => null),
    ensureMicrophone: vi.fn(async () => {}),
    // An error counts as a microphone failure only if its message equals `REFUSAL`.
    readMicrophoneFailure: (error) => (getErrorMessage(error) === REFUSAL ? 'microphone' : undefined),
    onSettled: vi.fn(),
    onEnded: vi.fn<CallDependencies['onEnded']>(),
    tellHowItEnded: vi.fn<CallDependencies['tellHowItEnded']>(),
    logRoomDebugEvent() {},
  } satisfies CallDependencies;
  return { dependencies, records };
}
