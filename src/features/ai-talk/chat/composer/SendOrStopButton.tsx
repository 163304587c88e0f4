/*
 * One button serves both sending and stopping: `isStreaming` picks its label, its picture and the
 * callback that a press reaches. It keeps no state, so the parent has to switch `isStreaming` for
 * the button to change. On mounting it also asks for the device's time zone at an idle moment.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getDeviceTimeZone } from '@/core/time/device-time-zone';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { whenIdle } from '@/platform/idle';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { arrowUp } from '@/ui/pictures/glyphs/arrow-up';
import { Pressable } from '@/ui/press/Pressable';
import type { ControlName } from './control-names';

interface SendOrStopButtonProps {
  name: ControlName;
  isStreaming: boolean;
  /**
   * Blocks stopping as well as sending, since it is passed on whatever `isStreaming` says. For an
   * answer that can be stopped, it must be false during streaming.
   */
  disabled: boolean;
  onSend: () => void;
  onStop: () => void;
}

export function SendOrStopButton({ name, isStreaming, disabled, onSend, onStop }: SendOrStopButtonProps) {
  const { t } = useTranslation('chat');
  // A question names the time zone, and the first use of dates takes a device long: the press would stand still.
  useEffect(() => whenIdle(getDeviceTimeZone), []);
  // `name` is spread first, so the label set here wins over an `accessibilityLabel` within it.
  return (
    <Pressable
      {...name}
      accessibilityLabel={t(isStreaming ? 'stopGenerating' : 'sendMessage')}
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      disabled={disabled}
      hitSlop={8}
      onPress={isStreaming ? onStop : onSend}
      tapGroup="send"
    >
      <Gradient
        colors={[PALETTE.brandLight, PALETTE.brand]}
        style={[styles.face, disabled && styles.disabled]}
      >
        {isStreaming ? <View style={styles.stop} /> : <Glyph of={arrowUp} size={18} color={PALETTE.white} />}
      </Gradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.4 },
  face: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  stop: { width: 11, height: 11, borderRadius: 3, backgroundColor: PALETTE.white },
});
