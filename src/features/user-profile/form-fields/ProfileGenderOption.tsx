/*
 * Draws one gender as a radio button with a glyph and a label. It doesn't know about its siblings:
 * the caller says which one is active and has to keep it to one at a time.
 */
import { StyleSheet } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { female } from '@/ui/pictures/glyphs/female';
import { male } from '@/ui/pictures/glyphs/male';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface ProfileGenderOptionProps {
  active: boolean;
  analytics: AnalyticsId;
  gender: string;
  label: string;
  onPress: () => void;
  testID?: string;
}

/**
 * When active, `color` is the edge, `tint` the background, and `ink` the glyph and the label.
 */
const MALE = { glyph: male, color: '#6CD2FF', ink: '#0A5F8F', tint: '#DFF4FF' };
const FEMALE = { glyph: female, color: PALETTE.pink, ink: '#A81A5E', tint: '#FFE4F1' };

export const ProfileGenderOption = ({
  active,
  analytics,
  gender,
  label,
  onPress,
  testID,
}: ProfileGenderOptionProps) => {
  // The prop is a plain string, so anything but exactly 'male' gets the other look.
  const look = gender === 'male' ? MALE : FEMALE;
  // Glyph and label share one colour. Inactive options are both muted, and only the glyph and the
  // label tell them apart.
  const color = active ? look.ink : PALETTE.inkMuted;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ selected: active, checked: active }}
      analytics={analytics}
      onPress={onPress}
      style={[
        styles.option,
        active && { borderWidth: 2, borderColor: look.color, backgroundColor: look.tint },
      ]}
      testID={testID}
    >
      <Glyph of={look.glyph} size={18} color={color} />
      <Text adjustsFontSizeToFit minimumFontScale={0.8} numberOfLines={1} style={[styles.label, { color }]}>
        {label}
      </Text>
    </Pressable>
  );
};

/**
 * `flex: 1` gives options in the same row equal widths. Height and width don't come from the
 * content, so the thicker edge of an active option grows inwards and its neighbours stay put.
 */
const styles = StyleSheet.create({
  option: {
    flex: 1,
    height: 48,
    paddingHorizontal: 12,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: PALETTE.fieldEdge,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  label: { flexShrink: 1, minWidth: 0, fontSize: 14, fontWeight: '600', lineHeight: 20 },
});
