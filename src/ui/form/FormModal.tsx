/*
 * Shows a titled card with a close button over a dimmed screen, for short forms. ModalLayer gets
 * the visibility, KeyboardInputOverlay places the card and takes taps beside it, and the children
 * follow the title row. The modal does not hide itself: onClose only tells the caller, who must
 * then set visible to false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { KeyboardInputOverlay } from '@/ui/form/KeyboardInputOverlay';
import { PALETTE } from '@/ui/look/colors';
import { GlassModalSurface } from '@/ui/look/GlassModalSurface';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Glyph } from '@/ui/pictures/Glyph';
import { close } from '@/ui/pictures/glyphs/close';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface FormModalProps {
  visible: boolean;
  title: string;
  testID: string;
  closeButton: Pick<PressableProps, 'accessibilityLabel' | 'analytics' | 'testID'>;
  /**
   * Turns off the close button, taps beside the card and the layer's own close request together,
   * for instance while a form is being sent.
   */
  closeDisabled?: boolean;
  bottomOffset?: number;
  onCardLayout?: ViewProps['onLayout'];
  onClose: () => void;
  children: ReactNode;
}

/**
 * What is left in overlay goes whole to KeyboardInputOverlay, so a bottomOffset that is not given
 * falls back to the default there. onRequestClose checks closeDisabled itself because it does not
 * pass through a Pressable that could be disabled.
 */
export const FormModal = ({
  visible,
  title,
  closeButton,
  onCardLayout,
  children,
  ...overlay
}: FormModalProps) => (
  <ModalLayer visible={visible} onRequestClose={() => !overlay.closeDisabled && overlay.onClose()}>
    <KeyboardInputOverlay {...overlay} backdropColor="rgba(24, 8, 48, 0.5)">
      <GlassModalSurface onLayout={onCardLayout} style={styles.card}>
        <View style={styles.head}>
          <Text variant="heading" weight="semiBold" accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Pressable
            {...closeButton}
            accessibilityRole="button"
            disabled={overlay.closeDisabled}
            hitSlop={10}
            onPress={overlay.onClose}
          >
            <Glyph of={close} color={PALETTE.inkMuted} />
          </Pressable>
        </View>
        {children}
      </GlassModalSurface>
    </KeyboardInputOverlay>
  </ModalLayer>
);

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 360, alignSelf: 'center', gap: 14, padding: 20, borderRadius: 24 },
  head: { flexDirection: 'row', gap: 12 },
  title: { flex: 1, color: PALETTE.ink },
});
