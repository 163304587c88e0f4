/*
 * Lets the user pick one profile for the call. Unlike the pair selector it keeps no draft: a
 * selection is written to the composer store at once, and onSelect itself doesn't leave the
 * screen.
 */
import { UserProfilesPanel } from '@/features/user-profile/public/profile-list';
import { AppBackground } from '@/ui/look/AppBackground';
import { leaveRealtimeCallRoom as goBack } from '../room/leave-room';
import { useRealtimeCallComposerStore } from './composer.store';

export function RealtimeCallSingleProfileSelectorScreen() {
  const { selectedSingleProfileId, setSelectedSingleProfileId } = useRealtimeCallComposerStore();
  return (
    <AppBackground>
      <UserProfilesPanel
        persistSelection={false}
        selectedProfileId={selectedSingleProfileId}
        onSelect={({ id }) => setSelectedSingleProfileId(id)}
        onClose={goBack}
        testID="realtime-call-room-user-profile-picker"
      />
    </AppBackground>
  );
}
