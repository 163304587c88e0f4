/*
 * Shows a round glass button with a message icon and an unread count at its corner. The count goes
 * both to the badge and into the spoken label.
 */
import { StyleSheet } from 'react-native';
import { DARK_GLASS } from '@/ui/buttons/BackButton';
import { PALETTE } from '@/ui/look/colors';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { Pressable } from '@/ui/press/Pressable';
import { UnreadBadge } from '@/ui/text/UnreadBadge';

interface NotificationButtonProps {
  accessibilityLabel: string;
  analytics?: string;
  /**
   * Read out after the label: "Messages" with 3 becomes "Messages, 3", while 0 leaves "Messages"
   * alone.
   */
  badgeCount: number;
  onPress: () => void;
}

export const NotificationButton = ({
  accessibilityLabel,
  analytics = 'profile.notification_button.open_notifications',
  badgeCount,
  onPress,
}: NotificationButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={badgeCount ? `${accessibilityLabel}, ${badgeCount}` : accessibilityLabel}
    analytics={analytics}
    hitSlop={6}
    tapGroup="back"
    onPress={onPress}
    style={styles.button}
  >
    <profileIcons.message width={22} height={22} color={PALETTE.white} />
    <UnreadBadge count={badgeCount} style={styles.badge} />
  </Pressable>
);

/**
 * DARK_GLASS is spread first, so the size and border given here win. The badge sticks out by 1 at
 * the top and right.
 */
const styles = StyleSheet.create({
  button: {
    ...DARK_GLASS,
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 0.5,
    borderColor: PALETTE.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: { position: 'absolute', top: -1, right: -1 },
});
