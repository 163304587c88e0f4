/*
 * Lets the user pick the profiles for a report and hands their ids over on confirmation. The
 * choice is a draft inside the sheet, started afresh at each opening, so closing without
 * confirming leaves the parent's choice alone. At each render the draft is reconciled with the
 * profiles in the store, and the cards, the button and `onConfirm` all work with that result.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sortUserProfiles } from '@/features/user-profile/public/order';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Text } from '@/ui/text/Text';
import { ProfileOption } from './ProfileOption';
import {
  normalizeReportProfileCount,
  reconcileReportProfileSelection,
  toggleReportProfileSelection,
} from './profile-selection';
import { REPORT_UNLOCK_TAP_GROUP } from './ReportUnlockButton';
import { SheetHeader, sheetStyles } from './sheet-parts';

// The handle, the header and the button.
const FRAME_HEIGHT = 166;

interface ReportProfileSelectorSheetProps {
  visible: boolean;
  /** Read each time the sheet opens. */
  initialSelectedProfileIds: string[];
  /**
   * Normalized before use; what counts below is `required`, not this raw number.
   */
  requiredProfileCount: number;
  /** The sheet doesn't close by itself. */
  onConfirm: (profileIds: string[]) => void;
  onClose: () => void;
}

export function ReportProfileSelectorSheet(props: ReportProfileSelectorSheetProps) {
  const { visible, initialSelectedProfileIds, onConfirm, onClose } = props;
  const { t } = useTranslation('reports');
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const profiles = sortUserProfiles(useUserProfileStore((state) => state.profiles));
  const required = normalizeReportProfileCount(props.requiredProfileCount);

  const [chosenIds, setChosenIds] = useState(initialSelectedProfileIds);
  const [wasVisible, setWasVisible] = useState(visible);
  // Setting state during render makes React run the component again before it paints, so an old
  // draft never flashes up as it could with an effect. The second run finds both values equal and
  // stops there. Closing leaves the draft alone, so the marks don't change while the sheet goes
  // away.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setChosenIds(initialSelectedProfileIds);
  }
  const availableIds = profiles.map(({ id }) => id);
  // Derived and not stored, so a change of the profiles in the store is taken in without an
  // effect. The confirm button stays disabled until the length equals `required`.
  const selectedIds = reconcileReportProfileSelection(chosenIds, availableIds, required);

  // An empty group draws no card. A press toggles from `selectedIds` and not from `chosenIds`, so
  // the next draft starts from what the user sees.
  const renderCard = (group: UserProfile[], testID: string) =>
    group.length > 0 && (
      <View style={[sheetStyles.card, styles.stack]} testID={testID}>
        {group.map((profile) => (
          <ProfileOption
            key={profile.id}
            profile={profile}
            isSingleChoice={required === 1}
            selected={selectedIds.includes(profile.id)}
            onPress={() => setChosenIds(toggleReportProfileSelection(selectedIds, profile.id, required))}
          />
        ))}
      </View>
    );

  // The first default profile gets a card to itself, and the others share the second. Without a
  // default profile, `own` is undefined and they all go into the second card.
  const own = profiles.find(({ defaultUserProfile }) => defaultUserProfile);
  const others = profiles.filter((profile) => profile !== own);
  // The list may take 86% of the window less the frame, but counts with at least 320. A height of
  // 800 gives 688 - 166 = 522; a height of 300 gives 258, raised to 320, and so 154.
  const maxHeight = Math.max(320, Math.round(0.86 * height)) - FRAME_HEIGHT;
  return (
    <BottomSheet visible={visible} onClose={onClose}>
      <View
        style={[styles.stack, styles.content, { paddingBottom: bottom + 16 }]}
        testID="report-profile-selector-content"
      >
        <SheetHeader
          title={t('profileSelector.title')}
          accessibilityLabel={t('profileSelector.close')}
          analytics="reports.profile_selector.close"
          onPress={onClose}
          testID="report-profile-selector-close"
        />
        <SheetScrollView bounces={false} style={{ maxHeight }} contentContainerStyle={styles.stack}>
          {profiles.length === 0 && (
            <Text variant="subhead" style={[sheetStyles.note, styles.empty]}>
              {t('profileSelector.empty')}
            </Text>
          )}
          {renderCard(own ? [own] : [], 'report-profile-selector-default-card')}
          {renderCard(others, 'report-profile-selector-other-card')}
        </SheetScrollView>
        <GradientActionButton
          accessibilityLabel={t('profileSelector.confirmAccessibility')}
          analytics="reports.profile_selector.confirm"
          disabled={selectedIds.length !== required}
          label={t('profileSelector.confirm')}
          onPress={() => onConfirm(selectedIds)}
          // The button that pays lies right under this one.
          tapGroup={REPORT_UNLOCK_TAP_GROUP}
          testID="report-profile-selector-confirm"
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  stack: { gap: 12 },
  content: { paddingHorizontal: 16 },
  empty: { paddingVertical: 28, textAlign: 'center' },
});
