/*
 * Holds the small layout pieces the debug pages are built from: a padded card, a label, a wrapping
 * row of buttons and a labelled value. They keep no state and only arrange what they are given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';
import { ListCard } from '../parts/ListCard';

export const DebugCard = ({ children }: { children: ReactNode }) => (
  <ListCard>
    <View style={styles.card}>{children}</View>
  </ListCard>
);

export const DebugLabel = ({ text }: { text: string }) => <Text style={styles.label}>{text}</Text>;

export const DebugButtons = ({ children }: { children: ReactNode }) => (
  <View style={styles.buttons}>{children}</View>
);

/**
 * The value is selectable, so a long ID or token can be copied by hand. Without a label only the
 * value is drawn, as for a bare status line.
 */
export const DebugValue = ({ label, value }: { label?: string; value: string }) => (
  <View>
    {label && <DebugLabel text={label} />}
    <Text selectable style={styles.value}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 10, padding: 16 },
  label: { color: PALETTE.inkMuted, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 13, lineHeight: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  value: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 14, lineHeight: 21 },
});
