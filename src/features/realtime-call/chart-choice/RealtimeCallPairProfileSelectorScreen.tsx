/*
 * Lets the user pick the profiles for a pair reading during a call. The picks live in local state
 * and reach the composer store only on confirmation, so closing the screen discards them.
 */
import { useEffect, useState } from 'react';
import type { ContextMode } from '@/features/message-context/public/context';
import { UserProfilePickerPanel } from '@/features/user-profile/public/pair-picker';
import { AppBackground } from '@/ui/look/AppBackground';
import { leaveRealtimeCallRoom as goBack } from '../room/leave-room';
import { useRealtimeCallComposerStore } from './composer.store';

/**
 * A mode that isn't listed here, or no mode at all, falls back to synastry in the picker.
 */
const PICKER_MODES: Partial<Record<ContextMode, string>> = { hepan: 'bazi-match', composite: 'composite' };

export function RealtimeCallPairProfileSelectorScreen() {
  const { selectedChatProfileMode, selectedPairProfileIds, setSelectedPairProfileIds } =
    useRealtimeCallComposerStore();
  const [pickedIds, setPickedIds] = useState(selectedPairProfileIds);
  // Starts the draft again from the store whenever the stored ids change while the screen is
  // mounted.
  useEffect(() => setPickedIds(selectedPairProfileIds), [selectedPairProfileIds]);

  return (
    <AppBackground>
      <UserProfilePickerPanel
        mode={(selectedChatProfileMode && PICKER_MODES[selectedChatProfileMode]) ?? 'synastry'}
        selectedIds={pickedIds}
        setSelectedIds={setPickedIds}
        onClose={goBack}
        onConfirm={(profiles) => {
          setSelectedPairProfileIds(profiles.map(({ id }) => id));
          goBack();
        }}
        testID="realtime-call-room-user-profile-picker"
      />
    </AppBackground>
  );
}
