import type { ChatDialogueState } from '../server/chat-dialogue.service';
import { mergeDialogueTimeline } from '../timeline/merge-dialogue-timeline';
import type { DialogueCore } from './core';

export function hasOlderPage({ fields, cache }: DialogueCore): boolean {
  return fields.olderCursor === undefined ? (cache.read()?.hasMore ?? false) : fields.olderCursor !== null;
}

export const createLoadMore = (core: DialogueCore) =>
  async function loadMore(): Promise<void> {
    const { olderCursor } = core.fields;
    const cursor = olderCursor === undefined ? core.cache.read()?.nextBeforeCursor : olderCursor;
    if (!cursor) return;
    await core.alone('isLoadingMore', true, async (isCurrent) => {
      core.set({ hasOlderPageError: false });
      try {
        const page = await core.cache.loadOlderPage(cursor);
        if (!isCurrent()) return;
        core.set({
          olderTimeline: mergeDialogueTimeline(core.fields.olderTimeline, page.timeline),
          // A server that names the same cursor again has nothing older.
          olderCursor: page.nextBeforeCursor === cursor ? null : page.nextBeforeCursor,
        });
      } catch {
        if (isCurrent()) core.set({ hasOlderPageError: true });
      }
    });
  };

/** The server's state holds the newest page only: what new turns push off it stays here. */
export function keepLeavingItems(core: DialogueCore, previous: ChatDialogueState, next: ChatDialogueState) {
  const [first] = next.timeline;
  if (!first || previous.timeline === next.timeline) return;
  const isGap = previous.timeline.every(({ sequence }) => sequence < first.sequence);
  if (isGap && next.hasMore) {
    // More has come than fits a page. Older pages are loaded again, up to where this one begins.
    core.set({ olderTimeline: [], olderCursor: undefined });
    return;
  }
  const leaving = previous.timeline.filter(({ sequence }) => sequence < first.sequence);
  core.set({ olderTimeline: mergeDialogueTimeline(core.fields.olderTimeline, leaving) });
}
