/*
 * Provides the chat below it with the set of hidden message ids. MessageCheck renders nothing. It
 * runs the repeated asking while the room is in view, the app active and the network there, and
 * reports each changed set upwards. The answer is stored with the scope it belongs to, so it never
 * applies to another account, session or room.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useAppActive } from '@/core/foreground';
import { barrageMessageId, isBarrageTextMessage } from '@/features/live-kit/chat/barrage-message';
import {
  type BarrageVisibility,
  BarrageVisibilityProvider,
  MAX_DISPLAYED_BARRAGE_MESSAGES,
} from '@/features/live-kit/chat/barrage-visibility';
import { useBarrageState } from '@/features/live-kit/chat/use-barrage-state';
import { useIsOffline } from '@/platform/network-state';
import type { LiveAudienceFeed } from '../people/audience/use-live-audience-display';
import { readLiveRoomMessageVisibility } from '../server/live-room.service';
import { createMessageCheck } from './create-message-check';

interface LiveRoomMessageVisibilityProps {
  /** Without one, nothing is hidden. */
  feed: LiveAudienceFeed | undefined;
  /** The room in the SDK. */
  liveID: string | undefined;
  /** The room is in view. What was hidden stays hidden meanwhile. */
  active: boolean;
  children: ReactNode;
}

/**
 * One shared object, so the provider's value keeps its identity while nothing is known.
 */
const NOTHING: BarrageVisibility = { liveID: '', hiddenMessageIds: new Set() };

/** Around a live room's page: its chat leaves out what the moderation has hidden. */
export function LiveRoomMessageVisibility({
  feed,
  liveID,
  active,
  children,
}: LiveRoomMessageVisibilityProps) {
  const scope = feed && liveID ? [feed.accountId, feed.sessionId, liveID].join(':') : null;
  // Compared with the current scope while rendering. After a change of room the old answer is thus
  // ignored in the very first render, before an effect could clear it.
  const [known, setKnown] = useState({ scope, visibility: NOTHING });
  return (
    <BarrageVisibilityProvider value={known.scope === scope ? known.visibility : NOTHING}>
      {feed && liveID && (
        <MessageCheck
          key={scope}
          feed={feed}
          liveID={liveID}
          active={active}
          onChange={(hiddenMessageIds) => setKnown({ scope, visibility: { liveID, hiddenMessageIds } })}
        />
      )}
      {children}
    </BarrageVisibilityProvider>
  );
}

interface MessageCheckProps {
  feed: LiveAudienceFeed;
  liveID: string;
  active: boolean;
  onChange: (hidden: ReadonlySet<string>) => void;
}

function MessageCheck({ feed, liveID, active, onChange }: MessageCheckProps) {
  const { messageList } = useBarrageState(liveID);
  // The checker is made once, but its callbacks must see the newest props. Reading them through
  // this ref spares restarting the loop with each message.
  const latest = useRef({ feed, messageList, onChange });
  latest.current = { feed, messageList, onChange };

  const [start] = useState(() =>
    createMessageCheck({
      // Takes the newest displayable messages first and then drops what isn't text, so fewer ids
      // than the maximum may come out. Messages without an id fall away, and repeated ids count
      // once.
      getIds: () => [
        ...new Set(
          latest.current.messageList
            .slice(-MAX_DISPLAYED_BARRAGE_MESSAGES)
            .filter(isBarrageTextMessage)
            .flatMap((message) => barrageMessageId(message) ?? []),
        ),
      ],
      async read(messageIds, signal) {
        const { roomId, sessionId, password } = latest.current.feed;
        const request = { sessionId, messageIds, ...(password && { password }) };
        return (await readLiveRoomMessageVisibility(roomId, request, signal)).hiddenMessageIds;
      },
      onChange: (hidden) => latest.current.onChange(hidden),
    }),
  );
  const isOffline = useIsOffline();
  // The hook stands first, because after a false `active` the && would skip it and change the
  // order of hooks.
  const isWanted = useAppActive() && active && !isOffline;
  // start returns its own end, which serves as the cleanup. The hidden set lives on in the
  // checker, so a pause loses nothing.
  useEffect(() => (isWanted ? start() : undefined), [isWanted, start]);
  return null;
}
