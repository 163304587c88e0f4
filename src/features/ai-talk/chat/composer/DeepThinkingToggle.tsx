import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Blur } from '@/platform/blur';
import { TextGradient } from '@/platform/text-gradient';
import { FONT_FAMILY } from '@/ui/fonts';
import { Glyph } from '@/ui/Glyph';
import { sparklesOutline } from '@/ui/glyphs/sparkles-outline';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { COMPOSER_OUTLINES } from './outlines';

interface DeepThinkingToggleProps {
  isOn: boolean;
  isStrong: boolean;
  onPress: () => void;
}

export const DeepThinkingToggle = memo(function DeepThinkingToggle({
  isOn,
  isStrong,
  onPress,
}: DeepThinkingToggleProps) {
  const { t } = useTranslation('chat');
  // On the smallest phones, the names beside it need the room.
  const hasLabel = useWindowDimensions().width >= 360;
  const label = hasLabel && (
    <Text numberOfLines={1} style={styles.label}>
      {t('composer.deepThinkingHint')}
    </Text>
  );
  return (
    <Pressable
      accessibilityLabel={t('composer.deepThinkingButton')}
      accessibilityRole="button"
      accessibilityState={{ selected: isOn }}
      analytics="chat.talk.composer.thinking"
      onPress={onPress}
      style={[styles.toggle, COMPOSER_OUTLINES[isStrong ? 'strong' : 'light'], isOn && styles.active]}
    >
      {isOn && <Blur intensity={10} tint="light" style={styles.blur} />}
      <Glyph of={sparklesOutline} size={20} color={isOn ? '#8D35FF' : '#334155'} />
      {isOn && label ? <TextGradient colors={['#C27AFF', '#8D35FF']}>{label}</TextGradient> : label}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  toggle: {
    height: 32,
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 999,
    borderWidth: 1,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  active: { borderColor: '#8D35FF', backgroundColor: 'rgba(160, 71, 255, 0.1)' },
  blur: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  label: { color: '#334155', fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 13, lineHeight: 20 },
});
