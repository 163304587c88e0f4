import { memo, type RefObject } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { FONT_FAMILY } from '@/ui/fonts';
import { Glyph } from '@/ui/Glyph';
import { chevronDown } from '@/ui/glyphs/chevron-down';
import { personOutline } from '@/ui/glyphs/person-outline';
import { Pressable, type PressableProps } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { COMPOSER_OUTLINES } from './outlines';

interface ComposerChipProps {
  kind: 'spread' | 'topic' | 'mode' | 'profile';
  label: string;
  onPress: PressableProps['onPress'];
  picture?: ImageSourcePropType;
  isStrong: boolean;
  anchorRef?: RefObject<View | null>;
}

/** What the next question is about. Those with a menu stay whole; the other one shrinks. */
export const ComposerChip = memo(function ComposerChip({
  kind,
  label,
  onPress,
  picture,
  isStrong,
  anchorRef,
}: ComposerChipProps) {
  const hasMenu = kind === 'spread' || kind === 'mode';
  return (
    <View ref={anchorRef} collapsable={false} style={hasMenu ? styles.menuPlace : styles.place}>
      <Pressable
        accessibilityRole="button"
        analytics={`chat.talk.composer.${kind}`}
        onPress={onPress}
        style={[styles.chip, { height: hasMenu ? 32 : 33 }, COMPOSER_OUTLINES[isStrong ? 'strong' : 'light']]}
        testID={`talk-composer-${kind}`}
      >
        {picture && <Image source={picture} resizeMode="contain" style={styles.picture} />}
        {!hasMenu && <Glyph of={personOutline} size={20} color="#8D35FF" />}
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
        {hasMenu && <Glyph of={chevronDown} size={10} color={isStrong ? '#334155' : '#8A8F9D'} />}
      </Pressable>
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
  picture: { width: 20, height: 20 },
  label: {
    flexShrink: 1,
    minWidth: 0,
    color: '#334155',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 20,
  },
});
