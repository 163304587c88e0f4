import { type QueryClient, QueryObserver } from '@tanstack/react-query';
import { chatTalkKeys } from '../chat-talk-keys';
import { keepEqualParts, keepSameList } from '../same-content';
import type { ChatDialogueState } from '../server/chat-dialogue.service';

interface StateCacheSetup {
  queryClient: QueryClient;
  userId: string | null | undefined;
  conversationId: string;
  load: (beforeCursor?: string) => Promise<ChatDialogueState>;
}

export type StateCache = ReturnType<typeof createStateCache>;

/** The server's state of one conversation, as the query cache holds it. */
export function createStateCache({ queryClient, userId = null, conversationId, load }: StateCacheSetup) {
  const queryKey = chatTalkKeys.state(userId, conversationId);
  const read = () => queryClient.getQueryData<ChatDialogueState>(queryKey);
  const isOutdated = (next: ChatDialogueState) =>
    (read()?.conversation.revision ?? 0) > next.conversation.revision;

  const observer = new QueryObserver<ChatDialogueState>(queryClient, {
    queryKey,
    queryFn: async () => {
      const next = await load();
      return (isOutdated(next) && read()) || next;
    },
    enabled: Boolean(userId && conversationId),
    refetchOnWindowFocus: false,
    // What was asked when the connection broke may have been answered meanwhile.
    refetchOnReconnect: 'always',
    structuralSharing: (previous, next) =>
      keepEqualState(previous as ChatDialogueState | undefined, next as ChatDialogueState),
  });

  const write = (next: ChatDialogueState) => {
    queryClient.setQueryData<ChatDialogueState>(queryKey, next);
  };

  return {
    read,
    /** Takes the state as it is, even when its revision is lower. */
    write,
    /** Takes over a state that the server has given, unless a newer one is known. */
    apply(next: ChatDialogueState) {
      if (!isOutdated(next)) write(next);
    },
    markListsStale() {
      queryClient.invalidateQueries({ queryKey: chatTalkKeys.lists(userId) });
    },
    loadOlderPage: (cursor: string) =>
      queryClient.fetchQuery({ queryKey: [...queryKey, 'before', cursor], queryFn: () => load(cursor) }),
    subscribe: (listener: () => void) => observer.subscribe(listener),
    reload: async () => {
      await observer.refetch();
    },
    getStatus() {
      const { data, isError } = observer.getCurrentResult();
      if (isError) return 'error';
      return data ? 'loaded' : 'loading';
    },
  };
}

// The newest page moves on with every turn, so its items are recognised by their ids and not by their places.
function keepEqualState(previous: ChatDialogueState | undefined, next: ChatDialogueState): ChatDialogueState {
  if (!previous) return next;
  const known = new Map(previous.timeline.map((item) => [item.id, item]));
  const items = next.timeline.map((item) => keepEqualParts(known.get(item.id), item));
  const timeline = keepSameList(previous.timeline, items) as ChatDialogueState['timeline'];
  const base = timeline === previous.timeline ? previous : { ...previous, timeline };
  return keepEqualParts(base, { ...next, timeline });
}
