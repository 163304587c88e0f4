import type { UserProfile } from '@orlavo/shared-types/profile';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkmark } from '@/ui/pictures/glyphs/checkmark';
import { close } from '@/ui/pictures/glyphs/close';
import { female } from '@/ui/pictures/glyphs/female';
import { male } from '@/ui/pictures/glyphs/male';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

const MALE_BLUE = '#3D8BFF';

export const SheetHeader = ({ title, ...closeButton }: PressableProps & { title: string }) => (
  <View style={styles.header}>
    <Text accessibilityRole="header" weight="semiBold" style={styles.title}>
      {title}
    </Text>
    <Pressable {...closeButton} accessibilityRole="button" hitSlop={8} style={styles.close} tapGroup="back">
      <Glyph of={close} size={20} color={closeButton.disabled ? PALETTE.edge : PALETTE.inkSoft} />
    </Pressable>
  </View>
);

export const SelectionRadio = ({ selected }: { selected: boolean }) =>
  selected ? (
    <Gradient colors={[PALETTE.brandLight, PALETTE.brandVivid]} style={styles.mark}>
      <Glyph of={checkmark} size={14} color={PALETTE.white} />
    </Gradient>
  ) : (
    <View style={[styles.mark, styles.ring]} />
  );

export const GenderMark = ({ gender }: Pick<UserProfile, 'gender'>) =>
  gender === 'male' ? (
    <Glyph of={male} size={14} color={MALE_BLUE} />
  ) : (
    <Glyph of={female} size={14} color={PALETTE.pink} />
  );

export const sheetStyles = StyleSheet.create({
  card: { padding: 12, borderRadius: 18, backgroundColor: PALETTE.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  texts: { flex: 1, minWidth: 0 },
  name: { flexShrink: 1, color: PALETTE.ink },
  note: { color: PALETTE.inkMuted },
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 36 },
  title: { flex: 1, color: PALETTE.ink, fontSize: 18, lineHeight: 26, textAlign: 'center' },
  close: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PALETTE.white,
  },
  mark: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  ring: { borderWidth: 1.5, borderColor: PALETTE.greyViolet },
});
