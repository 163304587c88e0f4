/*
 * Keeps the summary of each live as the native side pushes it, for components to read by live ID.
 * There are no operations, so data flows one way, from push to store to hook.
 */
import { PerLiveStore } from '../stores/per-live-store';
import { fieldReaders, readJson } from '../stores/pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from '../stores/use-per-live-accessor';

/**
 * Undefined until a push arrives. The type is `unknown`, so readers must check the shape
 * themselves.
 */
interface LiveSummaryState {
  /** What the native side counted, once a live has ended. */
  summaryData: unknown;
}

export const summary = perLiveAccessor({
  store: new PerLiveStore<LiveSummaryState>('LiveSummaryStore', { summaryData: undefined }),
  fields: fieldReaders<LiveSummaryState>({ summaryData: (pushed) => readJson<unknown>(pushed, {}) }),
  operations: {},
  // Listeners for the summary can also be added without a room, as the flag below says.
  forRoom: ({ add, removeAll }) => ({ addLiveSummaryListener: add, removeLiveSummaryListener: removeAll }),
  listensWithoutRoom: true,
});

export const useLiveSummaryState = (liveID: string | undefined) => usePerLiveAccessor(summary, liveID);
