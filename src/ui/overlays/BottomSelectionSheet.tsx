/*
 * Lays out a bottom sheet with an optional title and description above its children, and scrolls
 * them when they outgrow the height limit. The limit follows the window's height, while visibility
 * belongs to the owner, who hears of a wish to close through onClose.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DARK_SHEET, LIGHT_SHEET } from '../look/sheet-colors';
import { Text } from '../text/Text';
import {
  BOTTOM_SHEET_HANDLE_HEIGHT,
  BottomSheet,
  type BottomSheetProps,
  SheetScrollView,
} from './BottomSheet';

/**
 * Wins over the share of the window when that is under about 372 high: at 360 the share would be
 * 310, so the limit is 320.
 */
const MIN_HEIGHT_LIMIT = 320;
const MAX_SHARE_OF_WINDOW = 0.86;

interface BottomSelectionSheetProps extends Pick<BottomSheetProps, 'onDismiss' | 'onDark'> {
  visible: boolean;
  onClose: () => void;
  title?: string;
  description?: string;
  // "push" keeps a sheet that is open already under this one, which every sheet does.
  stackBehavior?: 'push';
  children: ReactNode;
}

export function BottomSelectionSheet({
  visible,
  onClose,
  title,
  description,
  children,
  onDismiss,
  onDark,
}: BottomSelectionSheetProps) {
  // Picked from the constants because this component stands outside the SheetColors that
  // BottomSheet puts around its children.
  const { text, soft } = onDark ? DARK_SHEET : LIGHT_SHEET;
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // The limit covers the whole sheet, so the handle's 28 comes off before it reaches the scroll
  // view. A window 800 high gives 688, which leaves 660 for the content.
  const maxHeight = Math.max(MIN_HEIGHT_LIMIT, Math.round(MAX_SHARE_OF_WINDOW * window.height));

  return (
    <BottomSheet visible={visible} onClose={onClose} onDismiss={onDismiss} onDark={onDark}>
      <SheetScrollView
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={{ maxHeight: maxHeight - BOTTOM_SHEET_HANDLE_HEIGHT }}
        contentContainerStyle={[styles.content, { paddingBottom: 28 + bottom }]}
      >
        {title ? <Text style={[styles.title, { color: text }]}>{title}</Text> : null}
        {description ? <Text style={[styles.description, { color: soft }]}>{description}</Text> : null}
        {children}
      </SheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20 },
  title: { fontSize: 18, fontWeight: '700', lineHeight: 24, textAlign: 'center' },
  description: {
    marginTop: 8,
    marginBottom: 16,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
  },
});
