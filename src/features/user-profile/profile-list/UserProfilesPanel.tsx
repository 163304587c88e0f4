import type { UserProfile } from '@orlavo/shared-types/profile';
import { router } from 'expo-router';
import { useEffect, useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { InsetPageHeader } from '@/ui/headers';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { useNavigationSingleFlight } from '@/ui/use-navigation-single-flight';
import { useUserProfileStore } from '../store/user-profile.store';
import { getUserProfileDisplayName } from '../utils/user-profile-display';
import { sortUserProfiles } from '../utils/user-profile-list';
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
  const specialAttention = useSpecialAttention();
  const { isKnownToBeEmpty: isEmpty, placeholder } = useProfilesLoad();

  const highlightedId = selectedProfileId === undefined ? storedSelectionId : selectedProfileId;
  const highlighted = sortedProfiles.find(({ id }) => id === highlightedId) ?? sortedProfiles[0];

  const addProfile = () => navigateOnce(() => router.push('/user-profile-edit'));
  const editProfile = (profileId: string) =>
    navigateOnce(() => router.push({ pathname: '/user-profile-edit', params: { profileId } }));

  useEffect(() => {
    if (isEmpty) navigateOnce(() => router.push('/user-profile-edit'));
  }, [isEmpty, navigateOnce]);

  function choose(profile: UserProfile) {
    if (persistSelection) useUserProfileStore.getState().selectProfile(profile.id);
    onSelect?.(profile);
    onClose();
  }

  const drawRow = (profile: UserProfile, index: number) => (
    <ProfileRow
      key={profile.id}
      profile={profile}
      index={index}
      isDefault={profile.defaultUserProfile}
      isFavoritePending={specialAttention.pendingIds.has(profile.id)}
      onPress={() => choose(profile)}
      onEdit={() => editProfile(profile.id)}
      onToggleSpecialAttention={() => specialAttention.toggle(profile)}
    />
  );
  const [firstRow, ...otherRows] = sortedProfiles.map(drawRow);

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
      <ScrollView
        contentContainerStyle={[styles.cards, { paddingBottom: bottom + 24 }]}
        showsVerticalScrollIndicator={false}
      >
        {firstRow && <View style={styles.card}>{firstRow}</View>}
        {isEmpty && (
          <Pressable
            accessibilityRole="button"
            analytics="user-profile.user_profiles_panel.create_first_profile"
            onPress={addProfile}
            style={[styles.card, styles.firstProfile]}
          >
            <Text className="text-center font-medium text-[#8D35FF]" variant="callout">
              {t('userProfiles.createFirstProfile')}
            </Text>
          </Pressable>
        )}
        {placeholder}
        {otherRows.length > 0 && <View style={styles.card}>{otherRows}</View>}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  cards: { flexGrow: 1, paddingTop: 8, paddingHorizontal: 16, gap: 14 },
  card: {
    borderRadius: 24,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.9)',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  firstProfile: { paddingVertical: 28, paddingHorizontal: 20 },
});
