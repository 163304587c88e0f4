import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PALETTE } from '../look/colors';
import { Text } from '../text/Text';
import { BottomSheet, type BottomSheetProps, SheetScrollView } from './BottomSheet';

const MIN_HEIGHT_LIMIT = 320;
const MAX_SHARE_OF_WINDOW = 0.86;
// The handle above the content, with its margins.
const HANDLE_HEIGHT = 28;

interface BottomSelectionSheetProps extends Pick<BottomSheetProps, 'onDismiss'> {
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
}: BottomSelectionSheetProps) {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const maxHeight = Math.max(MIN_HEIGHT_LIMIT, Math.round(MAX_SHARE_OF_WINDOW * window.height));

  return (
    <BottomSheet visible={visible} onClose={onClose} onDismiss={onDismiss}>
      <SheetScrollView
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={{ maxHeight: maxHeight - HANDLE_HEIGHT }}
        contentContainerStyle={[styles.content, { paddingBottom: 28 + bottom }]}
      >
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {description ? <Text style={styles.description}>{description}</Text> : null}
        {children}
      </SheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20 },
  title: { color: PALETTE.ink, fontSize: 18, fontWeight: '700', lineHeight: 24, textAlign: 'center' },
  description: {
    marginTop: 8,
    marginBottom: 16,
    color: PALETTE.inkMuted,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
  },
});
