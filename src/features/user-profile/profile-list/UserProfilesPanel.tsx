/*
 * Lists the stored profiles and lets the user choose, add, edit or star one. Opening the panel
 * starts a load from the server; the rows come from the store, so they follow what the store
 * holds. A choice goes to the store if it is to persist, then to onSelect, and closes the panel.
 * Adding and editing open the same page, told apart by a profileId parameter.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { router } from 'expo-router';
import { useEffect, useMemo } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { InsetPageHeader } from '@/ui/page/headers';
import { commonImages } from '@/ui/pictures/images/common-images';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Text } from '@/ui/text/Text';
import { getUserProfileDisplayName } from '../labels/user-profile-display';
import { sortUserProfiles } from '../store/own-and-sorted';
import { useUserProfileStore } from '../store/user-profile.store';
import { AddUserProfileButton } from './AddUserProfileButton';
import { ProfileRow } from './ProfileRow';
import { useProfilesLoad } from './use-profiles-load';
import { useSpecialAttention } from './use-special-attention';

interface UserProfilesPanelProps {
  onClose: () => void;
  onSelect?: (profile: UserProfile) => void;
  // The chosen profile becomes the one that the whole app reads for.
  persistSelection?: boolean;
  // Names the panel; null names it after the first profile, whatever the app has selected.
  selectedProfileId?: string | null;
  testID?: string;
}

export function UserProfilesPanel({
  onClose,
  onSelect,
  persistSelection = true,
  selectedProfileId,
  testID = 'user-profiles-panel',
}: UserProfilesPanelProps) {
  const { t } = useTranslation('profile');
  const { bottom } = useSafeAreaInsets();
  const profiles = useUserProfileStore((store) => store.profiles);
  const storedSelectionId = useUserProfileStore((store) => store.selectedProfileId);
  const sortedProfiles = useMemo(() => sortUserProfiles(profiles), [profiles]);
  const navigateOnce = useNavigationSingleFlight();
  // One instance serves all rows and tracks pending ids by profile, so one star being saved leaves
  // the others usable.
  const specialAttention = useSpecialAttention();
  const { isKnownToBeEmpty: isEmpty, placeholder } = useProfilesLoad();

  // Only undefined falls back to the store's selection; null is kept, finds no profile and leaves
  // every row unmarked.
  const highlightedId = selectedProfileId === undefined ? storedSelectionId : selectedProfileId;
  // An id that isn't in the list also falls back to the first profile, which is then marked as
  // chosen. With no profiles this is undefined.
  const highlighted = sortedProfiles.find(({ id }) => id === highlightedId) ?? sortedProfiles[0];

  const addProfile = () => navigateOnce(() => router.push('/user-profile-edit'));
  const editProfile = (profileId: string) =>
    navigateOnce(() => router.push({ pathname: '/user-profile-edit', params: { profileId } }));

  // Waits until a finished load has confirmed that there are no profiles, so a list that is merely
  // still loading doesn't send the user to the edit page.
  useEffect(() => {
    if (isEmpty) navigateOnce(() => router.push('/user-profile-edit'));
  }, [isEmpty, navigateOnce]);

  // The store is told first, so that onSelect and onClose run after the selection was handed over.
  // With persistSelection false the app's selection is left alone.
  function choose(profile: UserProfile) {
    if (persistSelection) useUserProfileStore.getState().selectProfile(profile.id);
    onSelect?.(profile);
    onClose();
  }

  // The first stands on a card of its own, above that of all others.
  const drawRow = ({ item: profile, index }: { item: UserProfile; index: number }) => (
    <View
      style={[
        styles.row,
        index <= 1 && styles.top,
        (index === 0 || index === sortedProfiles.length - 1) && styles.bottom,
        index === 1 && styles.apart,
      ]}
    >
      <ProfileRow
        profile={profile}
        index={index}
        isChosen={highlightedId !== null && profile === highlighted}
        isDefault={profile.defaultUserProfile}
        isFavoritePending={specialAttention.pendingIds.has(profile.id)}
        onPress={() => choose(profile)}
        onEdit={() => editProfile(profile.id)}
        onToggleSpecialAttention={() => specialAttention.toggle(profile)}
      />
    </View>
  );
  const firstProfile = (
    <Pressable
      accessibilityRole="button"
      analytics="user-profile.user_profiles_panel.create_first_profile"
      onPress={addProfile}
      style={[styles.row, styles.top, styles.bottom, styles.firstProfile]}
    >
      <Image source={commonImages.emptyNoResults} style={styles.picture} />
      <Text className="text-center font-medium text-[#8D35FF]" variant="callout">
        {t('userProfiles.createFirstProfile')}
      </Text>
    </Pressable>
  );

  // drawRow is a new function at each render, which makes the FlatList redraw its rows when
  // pending or highlighted ids change while data doesn't. If it were memoized, it would have to
  // change with them.
  return (
    <View style={styles.panel} testID={testID}>
      <InsetPageHeader
        accessibilityLabel={t('userProfiles.actions.back')}
        backButtonAnalytics="user-profile.user_profiles_panel.back"
        onBackPress={onClose}
        title={getUserProfileDisplayName(highlighted) || t('userProfiles.titleFallback')}
        rightSlot={
          <AddUserProfileButton accessibilityLabel={t('editProfile.addTitle')} onPress={addProfile} />
        }
      />
      <FlatList
        data={sortedProfiles}
        keyExtractor={({ id }) => id}
        renderItem={drawRow}
        ListEmptyComponent={isEmpty ? firstProfile : (placeholder ?? undefined)}
        // A keyboard from the page beneath may still be on its way out.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.cards, { paddingBottom: bottom + 24 }]}
        showsVerticalScrollIndicator={false}
        windowSize={5}
      />
    </View>
  );
}

/**
 * With four profiles, row 0 gets top and bottom and is a card of its own; row 1 gets top and
 * apart, row 2 neither edge and row 3 bottom, which together look like one card. Of two profiles,
 * the second gets all three styles.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  cards: { flexGrow: 1, paddingTop: 8, paddingHorizontal: 16 },
  row: {
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.9)',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  top: { borderTopWidth: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  bottom: { borderBottomWidth: 1, borderBottomLeftRadius: 24, borderBottomRightRadius: 24 },
  apart: { marginTop: 14 },
  firstProfile: { alignItems: 'center', gap: 12, paddingVertical: 28, paddingHorizontal: 20 },
  picture: { width: 120, height: 120 },
});
