/*
 * Draws a round, blurred button with an icon that calls the caller's onPress; it holds no state of
 * its own.
 */
import { StyleSheet } from 'react-native';
import { Blur } from '@/platform/blur';
import { PALETTE } from '@/ui/look/colors';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';

interface HomeUserProfilesButtonProps {
  accessibilityLabel: string;
  analytics?: AnalyticsId;
  onPress?: () => void;
}

/**
 * The props are spread after the role and the analytics name, which are thus defaults a caller may
 * replace, and before hitSlop and style, which are fixed. The label is required because the button
 * shows no text.
 */
export const HomeUserProfilesButton = (props: HomeUserProfilesButtonProps) => (
  <Pressable
    accessibilityRole="button"
    analytics="astrology.home_user_profiles_button.open_profile_picker"
    {...props}
    hitSlop={10}
    style={styles.button}
  >
    <Blur intensity={24} style={StyleSheet.absoluteFill} />
    <profileIcons.editUser width={22} height={22} color={PALETTE.inkSoft} />
  </Pressable>
);

/**
 * A radius of 20 on a side of 40 makes the circle, and the hidden overflow cuts the blur to it.
 */
const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 20,
    borderWidth: 0.5,
    borderColor: PALETTE.white,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
