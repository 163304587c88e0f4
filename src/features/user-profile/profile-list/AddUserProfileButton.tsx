/*
 * Draws the round add button that the pair picker and the profile list put in their headers; where
 * a press leads is up to the onPress they pass.
 */
import { CircularBackgroundContainer } from '@/ui/look/CircularBackgroundContainer';
import { profileIcons } from '@/ui/pictures/images/profile-icons';

interface AddUserProfileButtonProps {
  accessibilityLabel: string;
  onPress: () => void;
}

export const AddUserProfileButton = ({ accessibilityLabel, onPress }: AddUserProfileButtonProps) => (
  <CircularBackgroundContainer
    accessibilityLabel={accessibilityLabel}
    analytics="user-profile.add_user_profile_button.add_profile"
    onPress={onPress}
  >
    <profileIcons.addUser width={24} height={24} />
  </CircularBackgroundContainer>
);
