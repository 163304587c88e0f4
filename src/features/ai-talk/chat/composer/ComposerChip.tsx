import { memo, type RefObject } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { close } from '@/ui/pictures/glyphs/close';
import { personOutline } from '@/ui/pictures/glyphs/person-outline';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { ControlName } from './control-names';
import { COMPOSER_OUTLINES } from './outlines';

interface ComposerChipProps {
  kind: 'spread' | 'topic' | 'mode' | 'profile';
  name: ControlName;
  label: string;
  onPress: PressableProps['onPress'];
  clear?: PressableProps;
  picture?: ImageSourcePropType;
  isStrong: boolean;
  anchorRef?: RefObject<ViewInstance | null>;
  style?: StyleProp<ViewStyle>;
}

/** What the next question is about. Those with a menu stay whole; the other one shrinks. */
export const ComposerChip = memo(function ComposerChip({
  kind,
  name,
  label,
  onPress,
  clear,
  picture,
  isStrong,
  anchorRef,
  style,
}: ComposerChipProps) {
  const hasMenu = kind === 'spread' || kind === 'mode';
  return (
    <View ref={anchorRef} collapsable={false} style={[hasMenu ? styles.menuPlace : styles.place, style]}>
      <Pressable
        {...name}
        accessibilityRole="button"
        onPress={onPress}
        style={[
          styles.chip,
          { height: hasMenu ? 32 : 33 },
          COMPOSER_OUTLINES[isStrong ? 'strong' : 'light'],
          clear && styles.clearable,
        ]}
      >
        {picture && <Image source={picture} resizeMode="contain" style={styles.picture} />}
        {!hasMenu && <Glyph of={personOutline} size={20} color={PALETTE.brand} />}
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
        {hasMenu && <Glyph of={chevronDown} size={10} color={isStrong ? PALETTE.slate : '#8A8F9D'} />}
      </Pressable>
      {clear && (
        <Pressable accessibilityRole="button" hitSlop={8} style={styles.clear} {...clear}>
          <Glyph of={close} size={12} color={PALETTE.greyDark} />
        </Pressable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  place: { maxWidth: '70%', flexShrink: 1, minWidth: 0 },
  menuPlace: { maxWidth: '42%', flexShrink: 0 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 999,
    borderWidth: 1,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  clearable: { paddingRight: 30 },
  clear: {
    position: 'absolute',
    top: 7,
    right: 7,
    width: 19,
    height: 19,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(112, 110, 127, 0.14)',
  },
  picture: { width: 20, height: 20 },
  label: {
    flexShrink: 1,
    minWidth: 0,
    color: PALETTE.slate,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 20,
  },
});
