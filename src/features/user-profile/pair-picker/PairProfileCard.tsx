/*
 * Draws one profile as a checkbox card for picking. The card keeps no state: `isPicked` sets both
 * its look and the checked state told to screen readers, and a press calls `onPress`, which leaves
 * it to the parent whether the pick changes.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { StyleSheet } from 'react-native';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { Pressable } from '@/ui/press/Pressable';
import { SelectionBadge } from '../form-fields/SelectionBadge';
import { getUserProfileDisplayName } from '../labels/user-profile-display';
import { ProfileSummary } from '../profile-list/ProfileSummary';

interface PairProfileCardProps {
  profile: UserProfile;
  index: number;
  isPicked: boolean;
  onPress: () => void;
}

export function PairProfileCard({ profile, index, isPicked, onPress }: PairProfileCardProps) {
  // The star shows special attention but is no button of its own: a tap on it counts as a tap on
  // the card. The default profile gets no star.
  const StarIcon = profile.specialAttention ? profileIcons.favorite2 : profileIcons.notFavorite;
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={getUserProfileDisplayName(profile)}
      accessibilityState={{ checked: isPicked }}
      analytics="user-profile.user_profile_picker_panel.toggle_profile"
      onPress={onPress}
      style={[styles.card, isPicked && styles.pickedCard]}
    >
      <SelectionBadge selected={isPicked} />
      <ProfileSummary profile={profile} index={index} />
      {!profile.defaultUserProfile && <StarIcon width={20} height={20} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.9)',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  pickedCard: { borderColor: '#B98AF0', backgroundColor: 'rgba(255, 255, 255, 0.85)' },
});
