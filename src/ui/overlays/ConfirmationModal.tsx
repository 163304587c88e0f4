/*
 * Asks the user to confirm or cancel something, on a card centred over the dimmed window. It keeps
 * no state: a press only calls onCancel or onConfirm, and the owner then changes visible, disabled
 * or failure to show what came of it. While disabled is set, neither button can be pressed and a
 * spinner takes the place of the confirm label. The names for analytics and for tests are derived
 * from optional prefixes.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '../look/colors';
import { FONT_FAMILY } from '../look/fonts';
import { GlassModalSurface } from '../look/GlassModalSurface';
import { DARK_SHEET } from '../look/sheet-colors';
import { Pressable } from '../press/Pressable';
import { ActivityIndicator } from '../states/ActivityIndicator';
import { Text } from '../text/Text';
import { DialogLayer } from './DialogLayer';

interface ConfirmationModalProps {
  visible: boolean;
  /**
   * Without it the heading is left out, and the body loses the margin of 20 that parts the two.
   */
  title?: string;
  body: string;
  // Why the last press has come to nothing.
  failure?: string;
  cancelLabel: string;
  /**
   * Also the button's spoken name when a11y is absent. It has to be given explicitly, as the
   * visible text is gone while the spinner turns.
   */
  confirmLabel: string;
  /**
   * Serves both the Cancel button and the dialog's own request to close. A touch beside the card
   * does nothing, since closesBeside is not passed on.
   */
  onCancel: () => void;
  /**
   * The card stays after this call. Setting disabled while the work runs keeps a second press from
   * starting it again.
   */
  onConfirm: () => void;
  // While what was confirmed is under way.
  disabled?: boolean;
  // Confirming takes something away for good.
  destructive?: boolean;
  // Over a dark room.
  onDark?: boolean;
  /**
   * Replaces the derived id on the confirm button alone. The other parts still follow
   * testIDPrefix.
   */
  confirmTestID?: string;
  // Begins the names under which the presses are counted.
  analyticsPrefix?: string;
  // Whole names in its place.
  analytics?: { cancel: string; confirm: string };
  // What a screen reader says in place of the labels.
  a11y?: { cancel: string; confirm: string };
  // Begins the test ids of the parts.
  testIDPrefix?: string;
}

export const ConfirmationModal = ({
  visible,
  title,
  body,
  failure,
  cancelLabel,
  confirmLabel,
  onCancel,
  onConfirm,
  disabled = false,
  destructive = false,
  onDark = false,
  confirmTestID,
  analyticsPrefix,
  analytics,
  a11y,
  testIDPrefix,
}: ConfirmationModalProps) => {
  // Whole names come first, then the prefix, then the shared names. For cancel, a prefix of
  // "room.leave" gives "room.leave.cancel_confirmation", and with neither prop the press counts as
  // "common.confirmation_modal.cancel".
  const counted = (press: 'cancel' | 'confirm') =>
    analytics?.[press] ??
    (analyticsPrefix ? `${analyticsPrefix}.${press}_confirmation` : `common.confirmation_modal.${press}`);
  // A prefix of "leave" names the title "leave-confirm-title" and the confirm button
  // "leave-confirm-confirm". Without a prefix the parts get no test id.
  const part = (name: string) => testIDPrefix && `${testIDPrefix}-confirm-${name}`;
  return (
    <DialogLayer visible={visible} onRequestClose={onCancel} margin={32} testID={part('modal')}>
      <GlassModalSurface onDark={onDark} style={styles.card} testID={part('card')}>
        {title ? (
          <Text style={[styles.title, onDark && darkStyles.words]} testID={part('title')}>
            {title}
          </Text>
        ) : null}
        <Text
          style={[styles.body, title ? styles.bodyUnderTitle : null, onDark && darkStyles.words]}
          testID={part('body')}
        >
          {body}
        </Text>
        {failure ? (
          <Text role="alert" style={[styles.failure, onDark && darkStyles.failure]}>
            {failure}
          </Text>
        ) : null}
        <View style={styles.buttons}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={a11y?.cancel}
            activeOpacity={1}
            analytics={counted('cancel')}
            disabled={disabled}
            onPress={onCancel}
            style={styles.button}
            testID={part('cancel')}
          >
            <View style={[styles.face, styles.cancel, onDark && darkStyles.cancel]}>
              <Text
                {...SHRINKING_LINE}
                style={[styles.label, styles.cancelLabel, onDark && darkStyles.words]}
              >
                {cancelLabel}
              </Text>
            </View>
          </Pressable>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={a11y?.confirm ?? confirmLabel}
            activeOpacity={1}
            analytics={counted('confirm')}
            disabled={disabled}
            onPress={onConfirm}
            style={styles.button}
            testID={confirmTestID ?? part('confirm')}
          >
            <Gradient
              colors={destructive ? [PALETTE.danger, PALETTE.danger] : [PALETTE.brand, PALETTE.brandSoft]}
              style={[styles.face, disabled && styles.disabled]}
            >
              {disabled ? (
                <ActivityIndicator aria-hidden size="small" color={PALETTE.white} />
              ) : (
                <Text {...SHRINKING_LINE} style={[styles.label, styles.confirmLabel]}>
                  {confirmLabel}
                </Text>
              )}
            </Gradient>
          </Pressable>
        </View>
      </GlassModalSurface>
    </DialogLayer>
  );
};

/**
 * Keeps a long label on one line within the fixed height of the button. The text may shrink from
 * 14 to 11.9, and is cut off beyond that.
 */
const SHRINKING_LINE = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.85 };

/**
 * The dialog's margin of 32 on each side leaves the card 311 in a window 375 wide. At 430 it would
 * leave 366, so maxWidth holds the card at 340. The buttons share their row equally, whatever the
 * length of their labels, because each has flex 1 and a minWidth of 0.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 340,
    borderRadius: 16,
    paddingHorizontal: 26,
    paddingTop: 30,
    paddingBottom: 28,
  },
  title: {
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 20,
    fontWeight: '600',
    lineHeight: 24,
    textAlign: 'center',
  },
  body: {
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
  },
  bodyUnderTitle: { marginTop: 20 },
  failure: { marginTop: 12, color: PALETTE.danger, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  buttons: { marginTop: 24, flexDirection: 'row', gap: 12 },
  button: { flex: 1, minWidth: 0, borderRadius: 20 },
  face: {
    height: 44,
    borderRadius: 20,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cancel: { borderWidth: 1, borderColor: PALETTE.disabled },
  disabled: { opacity: 0.7 },
  // As in OrlavoButton, the padding keeps the marks above and below the letters.
  label: { fontSize: 14, lineHeight: 18, textAlign: 'center', paddingVertical: 4, marginVertical: -4 },
  cancelLabel: { color: PALETTE.slate, fontFamily: FONT_FAMILY.poppinsRegular },
  confirmLabel: { color: PALETTE.white, fontFamily: FONT_FAMILY.poppinsMedium },
});

/**
 * These come after the light styles in each style array, since the later entry wins. The confirm
 * button has no entry, as its colours are the same on both grounds.
 */
const darkStyles = StyleSheet.create({
  words: { color: DARK_SHEET.text },
  failure: { color: DARK_SHEET.danger },
  cancel: { borderColor: DARK_SHEET.edge },
});
