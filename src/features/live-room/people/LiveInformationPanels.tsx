/*
 * Shows the sheet with information about a user or a room, as selected in `state`, and holds the
 * person a host wants to block. Choosing to block copies the host session into the target, so the
 * confirmation can notice when the session changes.
 */
import { useState } from 'react';
import { useUserId } from '@/store/auth.store';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { type BlockTarget, LiveBlockConfirmation } from './LiveBlockConfirmation';
import { LiveRoomInformation } from './LiveRoomInformation';
import { LiveUserInformation } from './LiveUserInformation';
import type { LiveInformationPanelsState } from './use-live-information-panels';

/** The room that the user hosts. */
export interface LiveHostSession {
  accountId: string;
  roomId: string;
  sessionId: string;
}

interface LiveInformationPanelsProps {
  state: LiveInformationPanelsState;
  /** On the server, once it is known. */
  roomId: string | undefined;
  hostSession?: LiveHostSession;
}

/** What a live room's page tells about a person or about itself. A host can also block somebody from here. */
export function LiveInformationPanels({ state, roomId, hostSession }: LiveInformationPanelsProps) {
  const { selection, visible, dismiss, didDismiss } = state;
  const userId = useUserId();
  const [blockTarget, setBlockTarget] = useState<BlockTarget | null>(null);
  // False while `roomId` is still unknown, so blocking is offered only once the page's room is
  // known to be the hosted one.
  const isHost =
    hostSession !== undefined && hostSession.accountId === userId && hostSession.roomId === roomId;
  // The confirmation stands beside the sheet, not in it, so it outlives the sheet's closing. Its
  // key gives each person a fresh dialog, and with it a new idempotency key. The key on the user's
  // information likewise keeps one person's state from showing for another.
  return (
    <>
      <BottomSheet onDark visible={visible} onClose={() => dismiss()} onDismiss={didDismiss}>
        {selection?.kind === 'user' && (
          <LiveUserInformation
            key={selection.user.userID}
            user={selection.user}
            onDismiss={dismiss}
            onBlock={isHost ? (targetUserId) => setBlockTarget({ ...hostSession, targetUserId }) : undefined}
          />
        )}
        {selection?.kind === 'room' && (
          <LiveRoomInformation room={selection.room} roomId={roomId} onClose={() => dismiss()} />
        )}
      </BottomSheet>
      {blockTarget && (
        <LiveBlockConfirmation
          key={blockTarget.targetUserId}
          target={blockTarget}
          hostSession={hostSession}
          onClose={() => setBlockTarget(null)}
        />
      )}
    </>
  );
}
