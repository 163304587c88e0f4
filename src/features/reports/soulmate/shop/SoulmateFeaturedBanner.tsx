import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { star } from '@/ui/pictures/glyphs/star';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { SectionHeading } from '../../list/SectionHeading';
import { soulmateAssets } from '../soulmate-assets';

export function SoulmateFeaturedBanner({ onPreview }: { onPreview: () => void }) {
  const { t } = useTranslation('reports');
  return (
    <View style={styles.section} testID="reports-featured-section">
      <SectionHeading glyph={star}>{t('sections.featured')}</SectionHeading>
      <Pressable
        analytics="reports.screen.soulmate_featured"
        accessibilityRole="button"
        accessibilityLabel={t('soulmate.featuredAccessibility')}
        onPress={() => onPreview()}
        style={styles.frame}
        testID="reports-soulmate-featured"
      >
        <Image
          aria-hidden
          source={soulmateAssets.banner}
          resizeMode="contain"
          fadeDuration={0}
          style={styles.picture}
        />
        <Text variant="heading" weight="semiBold" numberOfLines={3} style={styles.title}>
          {t('soulmate.title')}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  frame: {
    aspectRatio: 343 / 121,
    justifyContent: 'center',
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: PALETTE.brandDeep,
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  title: { width: '54%', paddingLeft: 20, paddingBottom: 8, color: PALETTE.white },
});
