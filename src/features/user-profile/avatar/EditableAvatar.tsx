/*
 * Makes the user's avatar a button for changing it, with a camera badge at its corner. The picture
 * falls back to initials, or to a silhouette when the name is blank, and an upload turns the badge
 * to dots.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Pressable } from '@/ui/press/Pressable';
import { getUserProfileInitials } from '../labels/profile-labels';
import { AvatarCameraBadge } from './AvatarCameraBadge';
import { UserProfileAvatar } from './UserProfileAvatar';

interface EditableAvatarProps {
  name: string;
  avatarUrl?: string;
  isUploading: boolean;
  onPress: () => void;
}

const SIZE = 76;

export function EditableAvatar({ name, avatarUrl, isUploading, onPress }: EditableAvatarProps) {
  const { t } = useTranslation('profile');
  const initials = getUserProfileInitials(name);
  const label = t('editProfile.labels.changeAvatar');
  // The spoken label adds the initials only when they stand in for the picture. A name of spaces
  // alone counts as blank here and in the choice of the fallback.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={avatarUrl || !name.trim() ? label : `${label}, ${initials}`}
      accessibilityState={{ busy: isUploading }}
      analytics="user-profile.edit_user_profile.change_avatar"
      onPress={onPress}
      style={styles.avatar}
    >
      <UserProfileAvatar
        avatarUrl={avatarUrl}
        fallbackVariant={name.trim() ? 'initials' : 'formPerson'}
        initials={initials}
        size={SIZE}
      />
      <View style={styles.badge}>
        <AvatarCameraBadge loading={isUploading} />
      </View>
    </Pressable>
  );
}

/**
 * The negative offsets let the badge stick out by 6 to the right and 4 below the 76 by 76 avatar.
 */
const styles = StyleSheet.create({
  avatar: { width: SIZE, height: SIZE },
  badge: { position: 'absolute', right: -6, bottom: -4 },
});
