/*
 * Draws a pressable banner with the number of ongoing consultations, a title and a chevron. It
 * keeps no state: the caller supplies the count and decides where a press leads.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { chatbubbleEllipsesOutline } from '@/ui/pictures/glyphs/chatbubble-ellipses-outline';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * The count is drawn as given, 0 included, so hiding the banner when nothing is ongoing is up to
 * the caller.
 */
export function OngoingConsultationsEntry({ count, onPress }: { count: number; onPress: () => void }) {
  const { t } = useTranslation('party');
  return (
    <Pressable
      role="button"
      analytics="party.master.ongoing_consultations.open"
      onPress={onPress}
      testID="ongoing-consultations-entry"
    >
      <Gradient
        colors={[PALETTE.white, PALETTE.brandTint]}
        style={styles.banner}
        testID="ongoing-consultations-entry-banner"
      >
        <Glyph of={chatbubbleEllipsesOutline} size={20} color={PALETTE.brand} />
        <Text variant="subhead" weight="bold" style={styles.count} testID="ongoing-consultations-entry-count">
          {count}
        </Text>
        <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.title}>
          {t('ongoingConsultations.entryTitle')}
        </Text>
        <Glyph of={chevronForward} size={16} color={PALETTE.inkMuted} />
      </Gradient>
    </Pressable>
  );
}

/**
 * The title's flex of 1 takes the free width and so pushes the chevron to the far edge. Its limit
 * of one line matters because the banner's height is fixed at 44.
 */
const styles = StyleSheet.create({
  banner: {
    height: 44,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: 14,
  },
  count: { color: PALETTE.brand },
  title: { flex: 1, color: PALETTE.ink },
});
