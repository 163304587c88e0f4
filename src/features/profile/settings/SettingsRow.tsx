/*
 * One line of the settings: a glyph and label drawn by ListRow, then an optional value and a
 * chevron.
 */
import { StyleSheet } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph, type GlyphShapes } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { Text } from '@/ui/text/Text';
import { ListRow } from '../parts/ListCard';

interface SettingsRowProps {
  glyph: GlyphShapes;
  label: string;
  value?: string;
  hidesChevron?: boolean;
  isLast: boolean;
  onPress?: () => void;
  disabled?: boolean;
  suppressPressFeedback?: boolean;
  testID?: string;
}

/**
 * A row without onPress is disabled even if `disabled` isn't set. An activeOpacity of 1 keeps the
 * row from fading under the finger, while undefined leaves the choice to ListRow. An empty value
 * renders nothing.
 */
export const SettingsRow = ({
  value,
  hidesChevron = false,
  disabled = false,
  suppressPressFeedback = false,
  ...row
}: SettingsRowProps) => (
  <ListRow
    {...row}
    activeOpacity={suppressPressFeedback ? 1 : undefined}
    analytics="profile.settings.open_row"
    disabled={disabled || !row.onPress}
  >
    {value ? <Text style={styles.value}>{value}</Text> : null}
    {!hidesChevron && <Glyph of={chevronForward} size={16} color={PALETTE.edge} />}
  </ListRow>
);

const styles = StyleSheet.create({
  value: { color: PALETTE.inkMuted, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 14, lineHeight: 22 },
});
