import type { ReactElement } from 'react';
import { useCallback, useRef, useState } from 'react';
import type { LiveInfo } from '@/features/live-kit/live-list/live-list-store';
import type { LiveUser } from '@/features/live-kit/session/live-user';

/** What a host's menu about somebody offers beside its own entries. */
export interface ManageActions {
  block: { icon: ReactElement; label: string; onPress: () => void; testID: string };
}

export interface LivePerson extends LiveUser {
  /** The room is theirs. */
  isAnchor?: boolean;
  /** For whoever may manage them. Called once the sheet has gone. */
  onManage?: (actions?: ManageActions) => void;
}

export type LiveRoomDetails = Pick<LiveInfo, 'liveID'> &
  Partial<Pick<LiveInfo, 'liveName' | 'coverURL' | 'isPublicVisible'>> & { audienceCount?: number };

type LiveSelection = { kind: 'user'; user: LivePerson } | { kind: 'room'; room: LiveRoomDetails };

/** Which sheet about somebody, or about the room, is open on a live room's page. */
export function useLiveInformationPanels() {
  const [{ selection, visible }, setState] = useState<{ selection: LiveSelection | null; visible: boolean }>(
    NOTHING,
  );
  const afterwards = useRef<(() => void) | undefined>(undefined);

  const show = useCallback((next: LiveSelection) => {
    afterwards.current = undefined;
    setState({ selection: next, visible: true });
  }, []);
  return {
    selection,
    visible,
    showUser: useCallback((user: LivePerson) => show({ kind: 'user', user }), [show]),
    showRoom: useCallback((room: LiveRoomDetails) => show({ kind: 'room', room }), [show]),
    /** What is given runs once the sheet has gone, unless another has been opened. */
    dismiss: useCallback((then?: () => void) => {
      afterwards.current = then;
      setState((state) => ({ ...state, visible: false }));
    }, []),
    /** The sheet has gone. */
    didDismiss: useCallback(() => {
      const then = afterwards.current;
      afterwards.current = undefined;
      setState((state) => (state.visible ? state : NOTHING));
      then?.();
    }, []),
  };
}

export type LiveInformationPanelsState = ReturnType<typeof useLiveInformationPanels>;

const NOTHING = { selection: null, visible: false };
