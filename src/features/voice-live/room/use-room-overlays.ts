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

interface InviteSeats {
  /** For which the invitations are. */
  target: number | null;
  /** Which a copied link names. */
  link: number | null;
}

/** What lies over the room: one thing at a time. Whoever it is about stays known while one gives way to another. */
export function useRoomOverlays(ownUserId?: string) {
  const [open, setOpen] = useState<Overlay | null>(null);
  const [person, setPerson] = useState<RoomPerson | null>(null);
  const [inviteSeats, setInviteSeats] = useState<InviteSeats>({ target: null, link: null });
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
    inviteSeats,
    settingsRequests,
    show: setOpen,
    close: () => setOpen(null),
    /** For what ends late: something else may be open by then. */
    closeOnly: (overlay: Overlay) => setOpen((current) => (current === overlay ? null : current)),
    showPerson,
    showInvite(seats: InviteSeats) {
      setInviteSeats(seats);
      setOpen('invite');
    },
    showSettings() {
      setSettingsRequests((count) => count + 1);
      setOpen('settings');
    },
  };
}

export type RoomOverlays = ReturnType<typeof useRoomOverlays>;
