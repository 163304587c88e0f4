import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { sparklesOutline } from '@/ui/pictures/glyphs/sparkles-outline';
import { Text } from '@/ui/text/Text';
import { soulmateAssets } from '../soulmate-assets';
import type { PortraitState } from './create-portrait-loader';
import { Ornament } from './PortraitFrame';

interface RevealButtonProps {
  error: PortraitState['error'];
  disabled: boolean;
  loading: boolean;
  onPress: () => void;
}

/** The main button, between what went wrong and the disclaimer. */
export function RevealButton({ error, onPress, ...state }: RevealButtonProps) {
  const { t } = useTranslation('reports');
  const label = t(error ? 'actions.retry' : 'soulmate.generate');
  const sparkle = <Glyph of={sparklesOutline} size={16} color={PALETTE.white} />;
  return (
    <>
      {error && (
        <Text role="alert" variant="footnote" style={styles.error}>
          {t(`soulmate.errors.${error}`)}
        </Text>
      )}
      <GradientActionButton
        {...state}
        analytics="soulmate.preview.generate"
        accessibilityLabel={label}
        accessibilityHint={t('soulmate.profileNotice')}
        tapGroup="soulmate"
        onPress={() => onPress()}
        gradientStyle={styles.face}
      >
        <View style={styles.noise}>
          <Ornament source={soulmateAssets.unlockNoise} />
        </View>
        {sparkle}
        <Text variant="callout" weight="semiBold" style={styles.label}>
          {label}
        </Text>
        {sparkle}
      </GradientActionButton>
      <Text variant="caption1" style={styles.disclaimer}>
        {t('soulmate.disclaimer')}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  error: {
    padding: 8,
    borderRadius: 12,
    textAlign: 'center',
    color: PALETTE.danger,
    backgroundColor: PALETTE.white,
  },
  face: { minHeight: 52, gap: 8, overflow: 'hidden' },
  noise: { ...StyleSheet.absoluteFill, opacity: 0.4 },
  label: { flexShrink: 1, textAlign: 'center', color: PALETTE.white },
  disclaimer: { textAlign: 'center', color: PALETTE.inkMuted },
});
