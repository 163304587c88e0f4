import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Blur } from '@/platform/blur';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { Sheet, type SheetProps } from '@/platform/sheet';
import { GlassModalSurface } from '../look/GlassModalSurface';
import { ROOM_SHEET } from '../look/room-look';
import { DARK_SHEET, LIGHT_SHEET, SheetColors } from '../look/sheet-colors';
import { Pressable } from '../press/Pressable';

export { SheetScrollView, type SheetScrollViewProps, useFirstField } from '@/platform/sheet';

export interface BottomSheetProps extends Omit<SheetProps, 'renderBackdrop'> {
  // Fills the sheet behind its content, in place of frosted white.
  surface?: ReactNode;
  // Over a dark room. What stands on it then takes the colours of `DARK_SHEET`.
  onDark?: boolean;
  // Leaves the page as it is, for a sheet whose effect shows there.
  showsPage?: boolean;
}

/** Rises from the lower edge over a dark, blurred page. A sheet opened later stands over this one. */
export const BottomSheet = ({
  onDark = false,
  surface = onDark && NIGHT,
  showsPage,
  children,
  ...props
}: BottomSheetProps) => (
  <Sheet {...props} renderBackdrop={showsPage ? renderClearBackdrop : renderBackdrop}>
    {surface ? (
      <View style={[styles.surface, styles.own]}>
        {surface}
        {onDark && <View style={[styles.surface, styles.rim]} />}
      </View>
    ) : (
      <GlassModalSurface style={styles.surface} />
    )}
    <View style={styles.handle} />
    <SheetColors value={onDark ? DARK_SHEET : LIGHT_SHEET}>{children}</SheetColors>
  </Sheet>
);

const NIGHT = <Gradient colors={ROOM_SHEET} {...DOWNWARDS} style={StyleSheet.absoluteFill} />;

const renderBackdrop = (close: () => void) => (
  <>
    <Blur intensity={10} tint="dark" style={StyleSheet.absoluteFill} />
    <Pressable accessible={false} activeOpacity={1} onPress={close} style={styles.scrim} />
  </>
);

const renderClearBackdrop = (close: () => void) => (
  <Pressable accessible={false} activeOpacity={1} onPress={close} style={StyleSheet.absoluteFill} />
);

const HANDLE = { height: 4, marginTop: 10, marginBottom: 14 };
/** What a sheet is higher than its content. */
export const BOTTOM_SHEET_HANDLE_HEIGHT = HANDLE.marginTop + HANDLE.height + HANDLE.marginBottom;

const styles = StyleSheet.create({
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(15, 23, 42, 0.42)' },
  surface: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    pointerEvents: 'none',
  },
  own: { overflow: 'hidden' },
  // Parts it from the dark sheet below.
  rim: { borderTopWidth: 1, borderColor: DARK_SHEET.edge },
  handle: {
    alignSelf: 'center',
    width: 48,
    ...HANDLE,
    borderRadius: 2,
    backgroundColor: '#C9C9D1',
  },
});
