/*
 * Shows the store's current toast, reads it out and fades it in and out. The store decides which
 * toast is current, while a local copy keeps the last one drawn until its fade has ended. One
 * animated value drives opacity, shift and scale together. What was last announced is kept outside
 * the component, so a new mount doesn't repeat it.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';
import { announce } from '@/platform/screen-reader';
import { drawToasts, type Toast, useToastStore } from '@/store/toast.store';
import { PALETTE } from '../look/colors';
import { FONT_FAMILY } from '../look/fonts';
import { useAnimatedValue } from '../look/use-animated-value';
import { Glyph } from '../pictures/Glyph';
import { checkmarkCircle } from '../pictures/glyphs/checkmark-circle';
import { closeCircle } from '../pictures/glyphs/close-circle';
import { Text } from '../text/Text';
import { InviteCopiedToast } from './InviteCopiedToast';

const FADE_IN_MS = 220;
const FADE_OUT_MS = 160;

// The host is mounted anew whenever a modal layer comes or goes.
let announced: Toast | null = null;

/** Draws whatever the app and its live rooms have to say, over every page and every modal layer. */
export function ToastHost() {
  const toast = useToastStore((state) => state.toast);
  // Stays until it has faded out.
  const [shown, setShown] = useState<Toast | null>(null);
  const presence = useAnimatedValue(0);

  useEffect(() => {
    if (!toast) {
      // The callback also runs when a new toast interrupts the fade. By then the new toast is both
      // shown and in the store, so it is kept; after an undisturbed fade the store holds null and
      // the old one is dropped. The updater form matters, as the value captured by this effect
      // could be out of date.
      Animated.timing(presence, { toValue: 0, duration: FADE_OUT_MS, useNativeDriver: NATIVE_DRIVER }).start(
        () => setShown((current) => (current === useToastStore.getState().toast ? current : null)),
      );
      return;
    }
    setShown(toast);
    // Compared by identity, so a new toast with the same words is read again. A title "Saved" and
    // a message "Done" are read as "Saved. Done", and a missing part leaves no stray full stop.
    if (toast !== announced) announce([toast.title, toast.message].filter(Boolean).join('. '));
    announced = toast;
    // Starts the entrance from the beginning even if another toast was still in view.
    presence.setValue(0);
    Animated.timing(presence, { toValue: 1, duration: FADE_IN_MS, useNativeDriver: NATIVE_DRIVER }).start();
  }, [toast, presence]);
  // Runs on mount rather than for each toast, and React takes what it returns as the cleanup.
  useEffect(drawToasts, []);

  if (!shown) return null;
  // Maps the fade onto another range: halfway through, the shift is -4 and the scale 0.99.
  const between = (from: number, to: number) =>
    presence.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <View style={styles.host} testID="app-toast-host">
      <Animated.View
        role="alert"
        style={[
          styles.motion,
          { opacity: presence, transform: [{ translateY: between(-8, 0) }, { scale: between(0.98, 1) }] },
        ]}
      >
        {shown.variant === 'invite-copied' ? (
          <InviteCopiedToast toast={shown} />
        ) : (
          <ToastPill toast={shown} />
        )}
      </Animated.View>
    </View>
  );
}

const GLYPHS = { success: checkmarkCircle, error: closeCircle };

function ToastPill({ toast: { message, variant } }: { toast: Toast }) {
  // The comparison narrows variant to the keys of GLYPHS. Any other variant is drawn without an
  // icon and with slightly wider padding.
  const glyph = variant === 'success' || variant === 'error' ? GLYPHS[variant] : null;
  return (
    <View style={[styles.pill, !glyph && styles.plainPill]} testID="app-toast-card">
      {glyph && <Glyph of={glyph} size={16} color={PALETTE.white} testID="app-toast-icon" />}
      <Text style={styles.message} testID="app-toast-message">
        {message}
      </Text>
    </View>
  );
}

/**
 * The host fills the window, so it has to let touches through to whatever lies below.
 */
const styles = StyleSheet.create({
  host: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
  motion: { maxWidth: '100%' },
  pill: {
    minHeight: 44,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 28,
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,0.12)',
    backgroundColor: '#111111',
    boxShadow: '0 8px 16px rgba(24,11,41,0.08)',
  },
  plainPill: { paddingHorizontal: 16 },
  message: {
    flexShrink: 1,
    color: PALETTE.white,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
  },
});
