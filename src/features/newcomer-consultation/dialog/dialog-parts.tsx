/*
 * Supplies the parts that dialogs are built from: a blurred and dimmed layer, a card on top of it,
 * centred texts and a row for buttons. CardDialog chooses the light or dark colours and provides
 * them to its children, and the texts read them from there. Backdrop provides no colours, so texts
 * placed on it without a card use those of their surroundings.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Blur } from '@/platform/blur';
import { GlassModalSurface } from '@/ui/look/GlassModalSurface';
import { DARK_SHEET, LIGHT_SHEET, SheetColors, useSheetColors } from '@/ui/look/sheet-colors';
import { Text, type TextProps } from '@/ui/text/Text';

interface DialogProps {
  testID: string;
  blur?: number;
  children: ReactNode;
}

/**
 * The order is the stacking: blur at the bottom, the dimming over it, the children on top.
 * Children are centred unless their own margins move them.
 */
export const Backdrop = ({ testID, blur = 10, children }: DialogProps) => (
  <View style={styles.layer} testID={testID}>
    <Blur intensity={blur} tint="dark" style={StyleSheet.absoluteFill} />
    <View style={styles.dim} />
    {children}
  </View>
);

interface CardDialogProps extends DialogProps {
  // Over a call.
  onDark?: boolean;
}

/**
 * The near-white background is left out over a call, where it would hide the dark surface under
 * light texts.
 */
export const CardDialog = ({ onDark, children, ...backdrop }: CardDialogProps) => (
  <Backdrop {...backdrop}>
    <GlassModalSurface onDark={onDark} style={[styles.card, !onDark && styles.white]}>
      <SheetColors value={onDark ? DARK_SHEET : LIGHT_SHEET}>{children}</SheetColors>
    </GlassModalSurface>
  </Backdrop>
);

/**
 * The style is set after the caller's props, so a style passed to a title is replaced, not merged.
 */
export const DialogTitle = (props: TextProps) => (
  <Text
    role="heading"
    variant="heading"
    weight="semiBold"
    {...props}
    style={[styles.centred, { color: useSheetColors().text }]}
  />
);

/**
 * The caller's style comes last and wins. DialogAlert relies on this to put its danger colour over
 * the soft one.
 */
export const DialogText = ({ style, ...props }: TextProps) => (
  <Text
    variant="subhead"
    weight="regular"
    {...props}
    style={[styles.centred, { color: useSheetColors().soft }, style]}
  />
);

export const DialogAlert = (props: TextProps) => (
  <DialogText role="alert" {...props} style={[styles.alert, { color: useSheetColors().danger }]} />
);

export const ButtonRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.buttons}>{children}</View>
);

/**
 * For two children that share a ButtonRow equally. The zero minimum width lets a long label shrink
 * instead of widening its half.
 */
export const HALF_ROW = { flex: 1, minWidth: 0 };

/**
 * The card takes 88% of the width up to 340: on a window of 360 that is about 317, and on one of
 * 400 the limit applies.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(15, 8, 32, 0.5)' },
  card: { width: '88%', maxWidth: 340, padding: 22, gap: 12, borderRadius: 24 },
  white: { backgroundColor: 'rgba(255, 255, 255, 0.97)' },
  centred: { textAlign: 'center' },
  alert: { fontSize: 13, lineHeight: 20 },
  buttons: { marginTop: 8, flexDirection: 'row', gap: 12 },
});
