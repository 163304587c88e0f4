import { useCallback, useState } from 'react';

export interface RoomPerson {
  userId: string;
  name: string;
  avatarUrl: string | null;
}

type Overlay =
  | 'audience'
  | 'host'
  | 'person'
  | 'management'
  | 'settings'
  | 'invite'
  | 'exit'
  | 'close'
  | 'unfollow'
  | 'beauty';

/** What lies over the room: one thing at a time. Whoever it is about stays known while one gives way to another. */
export function useRoomOverlays(ownUserId?: string) {
  const [open, setOpen] = useState<Overlay | null>(null);
  const [person, setPerson] = useState<RoomPerson | null>(null);
  const [chosenSeat, setChosenSeat] = useState<number | null>(null);
  const [settingsRequests, setSettingsRequests] = useState(0);
  // The rows of the chat hold on to it.
  const showPerson = useCallback(
    (next: RoomPerson) => {
      // The user knows themselves.
      if (next.userId === ownUserId) return;
      setPerson(next);
      setOpen('person');
    },
    [ownUserId],
  );
  return {
    open,
    person,
    /** From which the invitations were opened, if it was from a seat. */
    chosenSeat,
    settingsRequests,
    show: setOpen,
    close: () => setOpen(null),
    /** For what ends late: something else may be open by then. */
    closeOnly: (overlay: Overlay) => setOpen((current) => (current === overlay ? null : current)),
    showPerson,
    showInvite(seatIndex: number | null = null) {
      setChosenSeat(seatIndex);
      setOpen('invite');
    },
    showSettings() {
      setSettingsRequests((count) => count + 1);
      setOpen('settings');
    },
  };
}

export type RoomOverlays = ReturnType<typeof useRoomOverlays>;
