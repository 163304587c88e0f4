/*
 * Draws the small label that marks a fortune mode as free; a passed style comes last and so wins
 * over its own.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';

export function FreeBadge({ style, testID }: { style?: TextStyle; testID?: string }) {
  const { t } = useTranslation('chat');
  return (
    <Text numberOfLines={1} style={[styles.badge, style]} testID={testID}>
      {t('fortuneModeFreeBadge')}
    </Text>
  );
}

/**
 * Half the line height of 18 as radius makes the ends round, and the hidden overflow clips the
 * background to them.
 */
const styles = StyleSheet.create({
  badge: {
    flexShrink: 0,
    paddingHorizontal: 7,
    borderRadius: 9,
    overflow: 'hidden',
    color: PALETTE.white,
    backgroundColor: PALETTE.brand,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 10,
    lineHeight: 18,
  },
});
