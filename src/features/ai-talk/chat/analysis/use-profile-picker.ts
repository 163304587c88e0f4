import { useState } from 'react';
import { useRequirePersonalProfile } from '@/features/user-profile/public/requirement';
import type { AnalysisChoice } from './use-analysis-choice';

/** The page on which profiles are chosen, for those who have one of their own. */
export function useProfilePicker() {
  const requirePersonalProfile = useRequirePersonalProfile();
  const [picker, setPicker] = useState<'single' | 'pair' | null>(null);
  return {
    picker,
    openPicker({ requiredCount }: Pick<AnalysisChoice, 'requiredCount'>) {
      if (!requirePersonalProfile()) return;
      setPicker(requiredCount === 2 ? 'pair' : 'single');
    },
    /** Where no analyses are offered, anybody may be chosen. */
    openSinglePicker: () => setPicker('single'),
    closePicker: () => setPicker(null),
  };
}
