/*
 * Asks for a room password in a bottom sheet: the outer component lays out the heading, the
 * closing controls and the colours, and the inner one holds the entry itself. The digits live with
 * the owner, not here. What is typed goes out through onChange, comes back as value, and only then
 * may be sent through onSubmit. A transparent text field lies over a row of drawn boxes: the field
 * takes the typing and the focus, the boxes show the digits and a caret of their own. The owner's
 * status decides whether the entry is open, refused or locked.
 */
import { VOICE_ROOM_PASSWORD_LENGTH, voiceRoomPasswordSchema } from '@orlavo/shared-types/voice-room';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { OWN_FOCUS } from '@/ui/form/FieldFrame';
import { TextField } from '@/ui/form/TextField';
import { PALETTE } from '@/ui/look/colors';
import { DARK_SHEET, LIGHT_SHEET, useSheetColors } from '@/ui/look/sheet-colors';
import { BottomSheet, SheetScrollView, useFirstField } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { alertCircle } from '@/ui/pictures/glyphs/alert-circle';
import { close } from '@/ui/pictures/glyphs/close';
import { lockClosed } from '@/ui/pictures/glyphs/lock-closed';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';

/** After "tooManyTries" even the right password doesn't count for a while. */
export type RoomPasswordStatus = 'default' | 'incorrect' | 'tooManyTries' | 'joining';

interface RoomPasswordSheetProps {
  visible: boolean;
  /**
   * Held by the owner. The boxes draw just what comes back here, so an owner that ignores onChange
   * shows no new digit.
   */
  value: string;
  status: RoomPasswordStatus;
  /** Over a dark room. */
  onDark?: boolean;
  /**
   * Gets the whole text, not the last key, and only when it differs from value, is all digits and
   * fits the length. An empty string arrives when the field is cleared.
   */
  onChange: (value: string) => void;
  /** With the last digit, or the button. */
  onSubmit: () => void;
  /**
   * Called by the cross, by the button at the bottom and by the sheet's own closing. The owner has
   * to turn visible off itself.
   */
  onCancel: () => void;
}

/**
 * Text keys of the two statuses that count as a refusal. They serve both the alert and the field's
 * accessibility hint.
 */
const REFUSALS = {
  incorrect: 'roomAccessPassword.incorrect',
  tooManyTries: 'auth:loginOtp.tooManyTries',
} as const;

/**
 * Slot indexes from 0, one for each digit, so that the row follows the shared length.
 */
const SLOTS = Array.from({ length: VOICE_ROOM_PASSWORD_LENGTH }, (_, slot) => slot);
/**
 * An empty text passes, or the last digit could not be deleted. The length is checked here as well
 * as by the field's maxLength.
 */
const isDigits = (text: string) => /^\d*$/.test(text) && text.length <= VOICE_ROOM_PASSWORD_LENGTH;

/** Asks for the six digits that open a private room. */
export function RoomPasswordSheet({ visible, onDark, onCancel, ...entry }: RoomPasswordSheetProps) {
  const { t } = useTranslation('party');
  // The bottom padding is the inset plus 8, but at least 20: an inset of 34 gives 42, an inset of
  // 0 gives 20.
  const { bottom } = useSafeAreaInsets();
  const { text, soft, accent, chosen } = onDark ? DARK_SHEET : LIGHT_SHEET;
  return (
    <BottomSheet onDark={onDark} visible={visible} onClose={onCancel} staysOpen>
      <SheetScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: Math.max(20, bottom + 8) }]}
        testID="room-password-sheet"
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('roomAccessPassword.close')}
          analytics="party.room_password.close"
          hitSlop={10}
          onPress={onCancel}
          style={styles.close}
        >
          <Glyph of={close} size={24} color={soft} />
        </Pressable>
        <View style={[styles.lock, { backgroundColor: chosen }]}>
          <Glyph of={lockClosed} size={24} color={accent} />
        </View>
        <Text
          accessibilityRole="header"
          variant="title3"
          weight="semiBold"
          style={[styles.heading, { color: text }]}
        >
          {t('roomAccessPassword.title')}
        </Text>
        <Text variant="subhead" style={[styles.subtitle, { color: soft }]}>
          {t('roomAccessPassword.subtitle')}
        </Text>
        <PasswordEntry {...entry} visible={visible} />
        <Pressable
          accessibilityRole="button"
          analytics="party.room_password.cancel"
          onPress={onCancel}
          style={styles.cancel}
        >
          <Text variant="callout" weight="medium" style={{ color: soft }}>
            {t('roomAccessPassword.cancel')}
          </Text>
        </Pressable>
      </SheetScrollView>
    </BottomSheet>
  );
}

function PasswordEntry({
  visible,
  value,
  status,
  onChange,
  onSubmit,
}: Omit<RoomPasswordSheetProps, 'onDark' | 'onCancel'>) {
  const { t } = useTranslation('party');
  const { text, soft, accent, danger, raised, edge } = useSheetColors();
  const [isFocused, setFocused] = useState(false);
  const [caret, setCaret] = useState(0);
  // The slot to be filled next, kept inside the row. With "123" and the caret at its end it is
  // index 3, the fourth box; with all digits in, the caret stands one past the last box and is
  // held back to it. The value's length also counts, because the caret may still be that of a
  // longer text when the owner empties the value.
  const activeSlot = Math.min(caret, value.length, SLOTS.length - 1);
  const isJoining = status === 'joining';
  // Null for "default" and "joining". Anything else turns every box to the danger colour and shows
  // the alert.
  const refusal = status === 'incorrect' || status === 'tooManyTries' ? REFUSALS[status] : null;
  const isWrong = refusal !== null;
  // Judged by the shared schema, not by counting digits. It opens the button and lets the last
  // digit send.
  const isComplete = voiceRoomPasswordSchema.safeParse(value).success;

  // The keyboard goes with the sheet, not after it.
  const input = useRef<TextInputInstance>(null);
  const firstField = useFirstField(input);
  useEffect(() => {
    // Also runs on the first render, where a sheet that starts hidden has nothing to lose by it.
    if (!visible) input.current?.blur();
  }, [visible]);

  // The last digit sends them all. It is sent once the owner has taken it.
  const isJustTyped = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what was typed is sent by itself
  useEffect(() => {
    // Runs after the render with the new value, so the owner's onSubmit from that render already
    // knows the last digit. Calling it straight from the typing would send the digits before it. A
    // complete value that the owner sets by itself isn't sent, since nothing marked it as typed.
    if (isJustTyped.current && isComplete) onSubmit();
    // Cleared after every change, so that a later value from the owner doesn't pass for typed.
    isJustTyped.current = false;
  }, [value]);

  function type(text: string) {
    // Text that equals the value must stop here: it changes nothing, so the effect wouldn't run
    // and the mark would stay set for a later change. A text with a letter in it is dropped as a
    // whole, not stripped.
    if (!visible || isJoining || text === value || !isDigits(text)) return;
    // Set before onChange, so that the mark stands by the time the new value's effect reads it.
    isJustTyped.current = true;
    onChange(text);
  }

  return (
    <>
      <View {...OWN_FOCUS}>
        <View style={styles.slots}>
          {SLOTS.map((slot) => {
            // A refusal hides the active box and its caret, because all the boxes are marked then.
            const isActive = isFocused && !isWrong && slot === activeSlot;
            const isMarked = isActive || isWrong;
            return (
              <View
                key={slot}
                style={[
                  styles.slot,
                  { borderColor: edge, backgroundColor: raised },
                  isMarked && { borderWidth: 2, borderColor: isWrong ? danger : accent },
                ]}
              >
                {isActive && !value[slot] && <View style={[styles.caret, { backgroundColor: accent }]} />}
                <Text variant="title3" weight="semiBold" style={{ color: isWrong ? danger : text }}>
                  {value[slot] ?? ''}
                </Text>
              </View>
            );
          })}
        </View>
        <TextField
          ref={input}
          {...firstField}
          accessibilityLabel={t('roomAccessPassword.passwordAccessibilityLabel')}
          accessibilityHint={t(refusal ?? 'roomAccessPassword.help')}
          autoComplete="off"
          autoCorrect={false}
          caretHidden
          editable={!isJoining}
          importantForAutofill="no"
          inputMode="numeric"
          maxLength={VOICE_ROOM_PASSWORD_LENGTH}
          onBlur={() => setFocused(false)}
          onChangeText={type}
          onFocus={() => setFocused(true)}
          onSelectionChange={({ nativeEvent }) => setCaret(nativeEvent.selection.end)}
          returnKeyType="done"
          selectionColor="transparent"
          style={styles.input}
          testID="room-password-input"
          value={value}
        />
      </View>
      {refusal && (
        <View style={styles.alert}>
          <Glyph of={alertCircle} size={18} color={danger} />
          <Text role="alert" variant="footnote" weight="medium" style={[styles.wrongText, { color: danger }]}>
            {t(refusal)}
          </Text>
        </View>
      )}
      {!isJoining && (
        <Text variant="footnote" style={[styles.help, { color: soft }]}>
          {t('roomAccessPassword.help')}
        </Text>
      )}
      <GradientActionButton
        analytics="party.room_password.submit"
        label={t('roomAccessPassword.join')}
        disabled={!isComplete}
        loading={isJoining}
        loadingContent={
          <View style={styles.joining}>
            <ActivityIndicator color={PALETTE.white} size="small" />
            <Text variant="callout" weight="semiBold" style={styles.joiningLabel}>
              {t('roomAccessPassword.joining')}
            </Text>
          </View>
        }
        onPress={onSubmit}
        style={styles.join}
      />
    </>
  );
}

/**
 * The input fills the same wrapper as the slots and has to stay transparent in text and
 * background, or its own digits would show over the drawn ones.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 24 },
  close: { alignSelf: 'flex-end' },
  lock: {
    alignSelf: 'center',
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
  },
  heading: { marginTop: 12, textAlign: 'center' },
  subtitle: { marginTop: 4, marginBottom: 20, textAlign: 'center' },
  slots: { flexDirection: 'row', gap: 8 },
  slot: {
    flex: 1,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
  caret: { position: 'absolute', width: 2, height: 22, borderRadius: 1 },
  input: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    backgroundColor: 'transparent',
    fontSize: 16,
  },
  alert: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, marginTop: 12 },
  wrongText: { flexShrink: 1 },
  help: { marginTop: 12, textAlign: 'center' },
  join: { marginTop: 20 },
  joining: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  joiningLabel: { color: PALETTE.white },
  cancel: { minHeight: 48, alignItems: 'center', justifyContent: 'center', marginTop: 4 },
});
