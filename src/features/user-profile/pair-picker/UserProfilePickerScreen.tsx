/*
 * Holds the picked ids for the pair picker and, on confirmation, opens the chart page that the
 * route's mode asks for. The two profiles travel there as a serialized route parameter.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { AppBackground } from '@/ui/look/AppBackground';
import { leavePage } from '../leave-page';
import { buildBaziScreenRouteParams, serializeBaziRoutePairProfiles } from './route-pair';
import { UserProfilePickerPanel } from './UserProfilePickerPanel';

type PairMode = 'synastry' | 'composite' | 'bazi-match';

/**
 * A missing, repeated or unknown mode counts as 'synastry'.
 */
const toPairMode = (value: unknown): PairMode =>
  value === 'composite' || value === 'bazi-match' ? value : 'synastry';

export function UserProfilePickerScreen() {
  const router = useRouter();
  const mode = toPairMode(useLocalSearchParams().mode);
  const [selectedIds, setSelectedIds] = useState<readonly string[]>([]);

  // Uses replace, so that going back from the chart doesn't return to the picker. /bazi gets a
  // tab, /zodiac the mode, which by then can only be 'synastry' or 'composite'.
  function openChart(profiles: UserProfile[]) {
    if (mode === 'bazi-match') {
      router.replace({ pathname: '/bazi', params: buildBaziScreenRouteParams('match', profiles) });
      return;
    }
    const selectedProfiles = serializeBaziRoutePairProfiles(profiles);
    router.replace({ pathname: '/zodiac', params: { mode, selectedProfiles } });
  }

  return (
    <AppBackground>
      <UserProfilePickerPanel
        mode={mode}
        selectedIds={selectedIds}
        setSelectedIds={setSelectedIds}
        onClose={leavePage}
        onConfirm={openChart}
      />
    </AppBackground>
  );
}
