/*
 * Loads the create sheet together with the function that creates a room, and keeps both in state,
 * so later openings need no import. Visibility lives in the party UI store. If either import
 * fails, the store is set back to closed and a toast says why.
 */
import { type ComponentProps, type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { showErrorToast } from '@/store/toast.store';
import { useFailureText } from '@/ui/states/use-failure-text';
import type { PartyCreateSheet } from './PartyCreateSheet';
import { closePartyCreateSheet, usePartyUiStore } from './party-ui.store';
import type { CreateRoom } from './use-room-draft';

interface Creation {
  Sheet: ComponentType<ComponentProps<typeof PartyCreateSheet>>;
  create: CreateRoom;
}

/** Few who look at the rooms open one: the sheet's code comes when it is first asked for. */
export function PartyCreation() {
  const isVisible = usePartyUiStore((state) => state.isCreateSheetVisible);
  const [creation, setCreation] = useState<Creation>();
  // Closing after a failed load turns this false, so the next opening turns it true again and the
  // import is tried once more.
  const isNeeded = isVisible && !creation;
  const describe = useFailureText();
  // An effect event sees the latest describe without making it a dependency, which could run the
  // import again.
  const giveUp = useEffectEvent((error: unknown) => {
    closePartyCreateSheet();
    showErrorToast(describe(error));
  });
  useEffect(() => {
    if (!isNeeded) return;
    Promise.all([import('./PartyCreateSheet'), import('./create-room')]).then(
      ([{ PartyCreateSheet }, { createRoomAndEnter }]) =>
        setCreation({ Sheet: PartyCreateSheet, create: createRoomAndEnter }),
      giveUp,
    );
  }, [isNeeded]);
  if (!creation) return null;
  return (
    <creation.Sheet visible={isVisible} onClose={closePartyCreateSheet} onCreateRoom={creation.create} />
  );
}
