/*
 * Draws a pill button with a glyph and, where the screen has room, a label. The on state belongs
 * to the parent: `isOn` comes in, a press goes out through `onPress`, and nothing here remembers
 * it. The only local state is the hint, which a long press shows above the button until its timer
 * or a tap takes it down.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { TextGradient } from '@/platform/text-gradient';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { sparklesOutline } from '@/ui/pictures/glyphs/sparkles-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { ControlName } from './control-names';
import { COMPOSER_OUTLINES } from './outlines';
import { useHint } from './use-hint';

interface DeepThinkingToggleProps {
  name: ControlName;
  isOn: boolean;
  isStrong: boolean;
  /** It stands beside the spread and the topic, which both have long names. */
  isBesideTarot?: boolean;
  onPress: () => void;
}

/**
 * `memo` compares props by identity, so it skips renders only while the parent keeps `name` and
 * `onPress` the same objects.
 */
export const DeepThinkingToggle = memo(function DeepThinkingToggle({
  name,
  isOn,
  isStrong,
  isBesideTarot = false,
  onPress,
}: DeepThinkingToggleProps) {
  const { t } = useTranslation('chat');
  const hint = useHint();
  // On small phones, the names beside it need the room.
  const hasLabel = useWindowDimensions().width >= (isBesideTarot ? 390 : 360);
  // `false` on a narrow screen, so check it before wrapping it in the gradient. At a width of 375
  // the label shows, but beside the tarot controls, which ask for 390, only the glyph is left. The
  // accessibility label below doesn't depend on it.
  const label = hasLabel && (
    <Text numberOfLines={1} style={styles.label}>
      {t('composer.deepThinkingHint')}
    </Text>
  );
  // The hint stands outside the `Pressable` because the toggle hides its overflow and would cut it
  // off. Its `bottom` of 38 clears the toggle's height of 32 by 6.
  return (
    <View>
      {hint.isShown && (
        <View style={styles.hintPlace}>
          <Text numberOfLines={1} style={styles.hint}>
            {t('composer.deepThinkingButton')}
          </Text>
        </View>
      )}
      <Pressable
        {...name}
        accessibilityLabel={`${t('composer.deepThinkingHint')}, ${t('composer.deepThinkingButton')}`}
        accessibilityRole="button"
        accessibilityState={{ selected: isOn }}
        onLongPress={hint.show}
        onPress={() => {
          // Also clears the timer, so a hint from an earlier long press doesn't stay for the rest
          // of its 1800 ms.
          hint.hide();
          onPress();
        }}
        style={[styles.toggle, COMPOSER_OUTLINES[isStrong ? 'strong' : 'light'], isOn && styles.active]}
      >
        {isOn && <Blur intensity={10} tint="light" style={styles.blur} />}
        <Glyph of={sparklesOutline} size={20} color={isOn ? PALETTE.brand : PALETTE.slate} />
        {isOn && label ? <TextGradient colors={['#A24BFF', '#6B1FD0']}>{label}</TextGradient> : label}
      </Pressable>
    </View>
  );
});

const styles = StyleSheet.create({
  // Wider than the control, and in line with its end.
  hintPlace: {
    position: 'absolute',
    right: 0,
    bottom: 38,
    left: -120,
    alignItems: 'flex-end',
    pointerEvents: 'none',
  },
  hint: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 10,
    overflow: 'hidden',
    color: PALETTE.white,
    backgroundColor: PALETTE.brandDeep,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 12,
    lineHeight: 18,
  },
  toggle: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 999,
    borderWidth: 1,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  active: { borderColor: PALETTE.brand, backgroundColor: 'rgba(160, 71, 255, 0.1)' },
  blur: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  label: { color: PALETTE.slate, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 13, lineHeight: 20 },
});
