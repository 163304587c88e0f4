import { memoizeLast } from '../memoize-last';
import { mergeDialogueTimeline } from '../timeline/merge-dialogue-timeline';
import { type RenderedMessage, toRenderedMessage } from '../timeline/rendered-message';
import type { DialogueCore } from './core';

const NO_ITEMS: [] = [];

/** Gives the bubbles of the conversation. An unchanged one stays the same object, and so does an unchanged list. */
export function createMessageList(core: DialogueCore): () => readonly RenderedMessage[] {
  const mergeServerItems = memoizeLast(mergeDialogueTimeline);
  const addLocalItems = memoizeLast(mergeDialogueTimeline);
  const toBubbles = memoizeLast((items: ReturnType<typeof mergeDialogueTimeline>) =>
    items.flatMap(toRenderedMessage),
  );
  return () => {
    const { olderTimeline, transients } = core.fields;
    const newest = core.cache.read()?.timeline ?? NO_ITEMS;
    return toBubbles(addLocalItems(mergeServerItems(olderTimeline, newest), transients));
  };
}
