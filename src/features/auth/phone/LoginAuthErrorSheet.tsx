/*
 * Shows an error in a sheet at the bottom of a dimmed modal layer, with a close button, a title,
 * an optional body and one main action. It keeps no state: the parent sets visible and has to
 * change it in response to the callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { useWindowInsets } from '@/platform/strip-below';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Glyph } from '@/ui/pictures/Glyph';
import { closeCircle } from '@/ui/pictures/glyphs/close-circle';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * The part of the bottom inset that stays below the sheet; whatever exceeds it is taken back by a
 * negative margin.
 */
const BOTTOM_MARGIN = 14;

interface LoginAuthErrorSheetProps {
  title: string;
  /**
   * Missing or empty, it takes no space; the sheet's minimum height still applies.
   */
  body?: string;
  actionLabel: string;
  onAction: () => void;
  /**
   * Also called when the system asks the layer to close, such as by Android's back button. Without
   * it, closing does the same as the main action, so pass it where the two must differ.
   */
  onClose?: () => void;
  visible: boolean;
}

export function LoginAuthErrorSheet({
  title,
  body,
  actionLabel,
  onAction,
  onClose = onAction,
  visible,
}: LoginAuthErrorSheetProps) {
  const { bottom } = useWindowInsets();
  // With a bottom inset of 34 the margin is -(34 - 14) = -20, which moves the sheet 20 further
  // down. An inset of 14 or less gives 0, so the sheet is never lifted.
  return (
    <ModalLayer visible={visible} onRequestClose={onClose}>
      <View style={styles.layer}>
        <View style={[styles.sheet, { marginBottom: -Math.max(0, bottom - BOTTOM_MARGIN) }]}>
          <View style={styles.header}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={title}
              analytics="auth.login_auth_error_sheet.close"
              hitSlop={10}
              onPress={onClose}
              style={styles.close}
            >
              <Glyph of={closeCircle} size={36} color="#FF526D" />
            </Pressable>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          </View>
          {body ? <Text style={styles.body}>{body}</Text> : null}
          <GradientActionButton
            analytics="auth.login_auth_error_sheet.retry"
            colors={[PALETTE.brandLight, PALETTE.brandVivid]}
            label={actionLabel}
            onPress={onAction}
            style={styles.action}
          />
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    minHeight: 342,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    paddingHorizontal: 24,
    paddingTop: 40,
    paddingBottom: 40,
    backgroundColor: '#FBFAFF',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  close: { borderRadius: 18 },
  title: {
    flex: 1,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 20,
    lineHeight: 28,
  },
  body: {
    marginTop: 20,
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    lineHeight: 25,
  },
  action: { marginTop: 48 },
});
