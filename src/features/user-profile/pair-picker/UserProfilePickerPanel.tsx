/*
 * Lets the user pick two stored profiles and hands them to the caller in the order picked. The
 * caller owns the picked ids: a press on a card sends togglePick through setSelectedIds, and the
 * new ids come back as props to mark the cards, fill the summary and enable the confirm button.
 * The profiles are read from the user profile store, so a server answer that changes them redraws
 * the list. While an empty list may just not have loaded yet, useProfilesLoad supplies what stands
 * in its place.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { router } from 'expo-router';
import { useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isolateText } from '@/core/text/isolate-text';
import type { TextKey } from '@/i18n';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { FADE_HEIGHT, FadeAbove } from '@/ui/look/FadeAbove';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { InsetPageHeader } from '@/ui/page/headers';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { StateAction } from '@/ui/states/StateAction';
import { Text } from '@/ui/text/Text';
import { getUserProfileDisplayName } from '../labels/user-profile-display';
import { AddUserProfileButton } from '../profile-list/AddUserProfileButton';
import { useProfilesLoad } from '../profile-list/use-profiles-load';
import { sortUserProfiles } from '../store/own-and-sorted';
import { useUserProfileStore } from '../store/user-profile.store';
import { PairProfileCard } from './PairProfileCard';
import { isPair, togglePick } from './pick-pair';

interface UserProfilePickerPanelProps {
  mode: string;
  // In the order in which they were picked.
  selectedIds: readonly string[];
  /**
   * Takes a function of the previous ids, so that quick presses build on each other: from A,
   * pressing B and C before a redraw still gives A,B and then B,C.
   */
  setSelectedIds: (change: (ids: readonly string[]) => readonly string[]) => void;
  /**
   * Called by the back button alone. Confirming doesn't call it, so onConfirm has to leave the
   * page itself.
   */
  onClose: () => void;
  onConfirm: (profiles: UserProfile[]) => void;
  testID?: string;
}

/**
 * Any other mode, 'bazi-match' included, falls back to the bazi title where the header is drawn.
 */
const MODE_TITLES: Record<string, TextKey<'profile'>> = {
  synastry: 'profilePicker.modeTitles.synastry',
  composite: 'profilePicker.modeTitles.composite',
};

// Two people for a pair reading.
export function UserProfilePickerPanel({
  mode,
  selectedIds,
  setSelectedIds,
  onClose,
  onConfirm,
  testID = 'user-profile-picker-panel',
}: UserProfilePickerPanelProps) {
  const { t } = useTranslation('profile');
  const { bottom } = useSafeAreaInsets();
  const profiles = useUserProfileStore((store) => store.profiles);
  const sortedProfiles = useMemo(() => sortUserProfiles(profiles), [profiles]);
  const navigateOnce = useNavigationSingleFlight();
  // Calling the hook also starts the load. The placeholder is null once the load has succeeded or
  // there are profiles; an empty list then offers to create the first one.
  const { placeholder } = useProfilesLoad();

  const addProfile = () => navigateOnce(() => router.push('/user-profile-edit'));
  // Shared by the empty list and the footer: with no profile the empty state offers it, with
  // exactly one the footer does, and from two on the header button is what remains.
  const addition = {
    analytics: 'user-profile.user_profile_picker_panel.add_profile',
    label: t('editProfile.addTitle'),
    onPress: addProfile,
  };

  // Somebody who was picked may have been deleted since.
  const picked = selectedIds.flatMap((id) => profiles.find((profile) => profile.id === id) ?? []);
  // Empty while nobody is picked, which leaves the count to stand alone in the summary.
  const names = picked
    .map((profile) => isolateText(getUserProfileDisplayName(profile)))
    .join(t('profilePicker.selectedNamesSeparator'));

  // extraData passes the picks to the FlatList, whose data stays the same when a card is pressed.
  // The foot adds 16 to the bottom inset, so an inset of 34 gives 50.
  return (
    <View style={styles.panel} testID={testID}>
      <InsetPageHeader
        accessibilityLabel={t('profilePicker.actions.back')}
        backButtonAnalytics="user-profile.user_profile_picker_panel.back"
        onBackPress={onClose}
        title={t(MODE_TITLES[mode] ?? 'profilePicker.modeTitles.baziMatch')}
        rightSlot={
          <AddUserProfileButton accessibilityLabel={t('editProfile.addTitle')} onPress={addProfile} />
        }
      />
      <View style={styles.summary}>
        <Text numberOfLines={1} ellipsizeMode="tail" style={styles.summaryText}>
          {t('profilePicker.selectedSummary', { count: selectedIds.length })}
          {names && `\u00A0 ${names}`}
        </Text>
      </View>
      <FlatList
        // A keyboard from the page beneath may still be on its way out.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.cards}
        data={sortedProfiles}
        extraData={selectedIds}
        keyExtractor={({ id }) => id}
        ListEmptyComponent={
          placeholder ?? <Empty title={t('userProfiles.createFirstProfile')} action={addition} />
        }
        // A pair can't be made yet.
        ListFooterComponent={
          profiles.length === 1 ? (
            <View style={styles.add}>
              <StateAction compact {...addition} />
            </View>
          ) : undefined
        }
        renderItem={({ item, index }) => (
          <PairProfileCard
            profile={item}
            index={index}
            isPicked={selectedIds.includes(item.id)}
            onPress={() => setSelectedIds((ids) => togglePick(ids, item.id))}
          />
        )}
        showsVerticalScrollIndicator={false}
        style={styles.list}
      />
      <View style={[styles.foot, { paddingBottom: bottom + 16 }]}>
        <FadeAbove />
        <GradientActionButton
          accessibilityLabel={t('profilePicker.actions.confirmAccessibility')}
          analytics="user-profile.user_profile_picker_panel.confirm_selection"
          disabled={!isPair(selectedIds)}
          label={t('profilePicker.actions.confirm')}
          onPress={() => navigateOnce(() => onConfirm(picked))}
        />
      </View>
    </View>
  );
}

/**
 * The cards' bottom padding equals the fade's height, so that the last card can be scrolled clear
 * of it; flexGrow lets the content fill a list with few or no cards.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  summary: {
    marginHorizontal: 16,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: 'rgba(160, 71, 255, 0.1)',
  },
  summaryText: {
    color: PALETTE.brandDeep,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 14,
    lineHeight: 20,
  },
  list: { flex: 1 },
  cards: { flexGrow: 1, paddingTop: 14, paddingBottom: FADE_HEIGHT, paddingHorizontal: 16, gap: 12 },
  add: { alignItems: 'center' },
  foot: { paddingTop: 8, paddingHorizontal: 16 },
});
