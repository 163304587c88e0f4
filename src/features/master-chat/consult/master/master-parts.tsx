/*
 * Draws a master's avatar, rating and specialties alike on the card and in the profile sheet. The
 * parts take the consulted master whole and show its values as they come, so fallbacks for rating
 * and specialties are settled in useConsultedMaster.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { STAR_GOLD } from '@/features/master/public/review-form';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { star } from '@/ui/pictures/glyphs/star';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Text } from '@/ui/text/Text';
import type { ConsultedMaster } from './use-consulted-master';

interface Props {
  master: ConsultedMaster;
}

/**
 * Without a record the url is undefined and the fallback picture is there to stand in. Padding and
 * border add 4 on each side, so a size of 64 takes up 72.
 */
export const MasterAvatar = ({ master, size, isLit }: Props & { size: number; isLit: boolean }) => (
  <View style={[styles.ring, isLit && styles.litRing]}>
    <RemotePicture
      url={master.record?.avatarUrl}
      fallback={sharedAssets.avatar}
      style={{ width: size, height: size, borderRadius: size / 2 }}
    />
  </View>
);

export const Rating = ({ master }: Props) => (
  <View style={styles.rating}>
    <Glyph of={star} size={14} color={STAR_GOLD} />
    <Text variant="subhead" weight="semiBold" style={styles.number}>
      {master.rating}
    </Text>
  </View>
);

/**
 * An empty list yields false, which React doesn't render, so no empty row adds a gap in the
 * parent.
 */
export const Specialties = ({
  master,
  style,
  testID,
}: Props & { style?: StyleProp<ViewStyle>; testID?: string }) =>
  master.specialties.length > 0 && (
    <View style={[styles.chips, style]} testID={testID}>
      {master.specialties.map(({ id, label }) => (
        <Text key={id} variant="caption1" weight="medium" style={styles.chip}>
          {label}
        </Text>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  ring: {
    padding: 2,
    borderRadius: 100,
    borderWidth: 2,
    borderColor: PALETTE.edge,
    backgroundColor: PALETTE.white,
  },
  litRing: { borderColor: PALETTE.brandLight },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  number: { color: PALETTE.ink },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    color: PALETTE.brandDeep,
    backgroundColor: PALETTE.brandTint,
  },
});
