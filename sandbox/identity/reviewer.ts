import { type Store, shelf } from '../store';

const REVIEW_MS = 45_000;

/** Looks at identity checks and at masters' applications. With a reason, refuses them. */
export const reviewer = shelf(() => ({ rejectionReason: null as string | null }));

export function review(store: Store, decide: (rejectionReason: string | null) => void) {
  store.clock.after(REVIEW_MS, () => decide(store.get(reviewer).rejectionReason));
}
