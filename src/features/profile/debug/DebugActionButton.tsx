/*
 * Draws the button shared by the debug cards, in a filled or an outlined look. A disabled button
 * is dimmed as well as unpressable.
 */
import { StyleSheet } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface DebugActionButtonProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  analytics: string;
  testID?: string;
  /**
   * Doubles as a key into `styles`, so a new variant needs a style of the same name.
   */
  variant?: 'primary' | 'secondary';
}

/**
 * What isn't destructured, such as `onPress` and `analytics`, is passed straight on. The spread
 * stands first so that the role, disabled state and style set here win.
 */
export const DebugActionButton = ({
  label,
  variant = 'primary',
  disabled = false,
  ...props
}: DebugActionButtonProps) => (
  <Pressable
    {...props}
    accessibilityRole="button"
    disabled={disabled}
    style={[styles.button, styles[variant], disabled && styles.disabled]}
  >
    <Text style={[styles.label, variant === 'secondary' && styles.darkLabel]}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    paddingHorizontal: 18,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  primary: { flexGrow: 1, backgroundColor: PALETTE.charcoal },
  secondary: { minWidth: 118, borderWidth: 1, borderColor: '#D6CFE3', backgroundColor: PALETTE.white },
  disabled: { opacity: 0.5 },
  label: { color: PALETTE.white, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 14, lineHeight: 20 },
  darkLabel: { color: PALETTE.charcoal },
});
