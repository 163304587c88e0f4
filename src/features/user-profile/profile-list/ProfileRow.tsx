/*
 * Draws one person in the profile list: a summary to choose the person by, a star for special
 * attention and an edit button. The three are pressables side by side, not nested, so a press on
 * an icon doesn't also choose the row. The row keeps no state of its own; what it shows comes from
 * its props, and presses go back through the callbacks.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { Pressable } from '@/ui/press/Pressable';
import { getUserProfileDisplayName } from '../labels/user-profile-display';
import { ProfileSummary } from './ProfileSummary';

interface ProfileRowProps {
  profile: UserProfile;
  index: number;
  isChosen: boolean;
  /**
   * The default profile gets no star, so its special attention can't be changed from this row.
   */
  isDefault: boolean;
  isFavoritePending: boolean;
  onPress: () => void;
  onEdit: () => void;
  onToggleSpecialAttention: () => void;
}

export function ProfileRow({
  profile,
  index,
  isChosen,
  isDefault,
  isFavoritePending,
  onPress,
  onEdit,
  onToggleSpecialAttention,
}: ProfileRowProps) {
  const { t } = useTranslation('profile');
  const name = getUserProfileDisplayName(profile);
  // Follows the profile passed in, so a press alone doesn't turn the star; it turns when a changed
  // profile arrives.
  const StarIcon = profile.specialAttention ? profileIcons.favorite2 : profileIcons.notFavorite;
  // Each icon is 20 wide with a hitSlop of 12 on either side, which makes 44 to press.
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ selected: isChosen }}
        analytics="user-profile.user_profiles_panel.open_profile"
        onPress={onPress}
        style={styles.summary}
      >
        <ProfileSummary profile={profile} index={index} isChosen={isChosen} />
      </Pressable>
      {!isDefault && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('editProfile.labels.specialAttention')}
          accessibilityState={{ selected: profile.specialAttention, disabled: isFavoritePending }}
          analytics="user-profile.user_profiles_panel.toggle_special_attention"
          disabled={isFavoritePending}
          hitSlop={12}
          onPress={onToggleSpecialAttention}
          testID={`favorite-profile-${profile.id}`}
        >
          <StarIcon width={20} height={20} />
        </Pressable>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('userProfiles.actions.editProfile', { name })}
        analytics="user-profile.user_profiles_panel.edit_profile"
        hitSlop={12}
        onPress={onEdit}
        testID={`edit-profile-${profile.id}`}
      >
        <profileIcons.edit width={20} height={20} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 18, paddingRight: 16 },
  summary: { flex: 1, minWidth: 0, paddingVertical: 14, paddingLeft: 16 },
});
