/*
 * Slides the conversation history in from the left over a dimmed backdrop. The search, filter and
 * list parts all work on the one `ChatHistory` that the parent passes in; the drawer itself only
 * keeps which conversation is waiting for a confirmed deletion. A row asks for deletion, the
 * dialog confirms it, and only then is `onDelete` called.
 */
import { useEffect, useState } from 'react';
import { Animated, Keyboard, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useReducedMotion } from '@/platform/reduced-motion';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Pressable } from '@/ui/press/Pressable';
import { HistoryFilters } from './HistoryFilters';
import { HistoryHead } from './HistoryHead';
import { HistoryList } from './HistoryList';
import type { ChatHistory } from './use-chat-history';

/**
 * Reached from a window width of 422, which is this plus the free strip of 62.
 */
const MAX_WIDTH = 360;
// What stays free beside the panel, to press and leave.
const FREE_WIDTH = 62;
const OPENING_MS = 220;

/**
 * Takes the whole history state along with the screen's own callbacks, so the caller can spread
 * the one into the other.
 */
interface ChatHistoryDrawerProps extends ChatHistory {
  visible: boolean;
  onClose: () => void;
  onSelect: (id: string) => void;
  onNewConversation: () => void;
}

/**
 * The layer's own animation is off because the drawer moves and fades by itself.
 */
export const ChatHistoryDrawer = ({ visible, ...props }: ChatHistoryDrawerProps) => (
  <ModalLayer
    visible={visible}
    // The back key closes the keyboard first.
    onRequestClose={() => (Keyboard.isVisible() ? Keyboard.dismiss() : props.onClose())}
    animation="none"
  >
    <OpenDrawer {...props} />
  </ModalLayer>
);

/**
 * `onDelete` is taken out of `history` here, so the list below is handed only a way to ask for a
 * deletion.
 */
function OpenDrawer({
  onClose,
  onSelect,
  onNewConversation,
  onDelete,
  ...history
}: Omit<ChatHistoryDrawerProps, 'visible'>) {
  const { t } = useTranslation('chat');
  const { top, bottom } = useSafeAreaInsets();
  // A window of 390 gives a panel of 328; one of 430 would give 368 and is held at 360.
  const width = Math.min(MAX_WIDTH, useWindowDimensions().width - FREE_WIDTH);
  // One value drives both the fade of the whole layer and the slide of the panel. Halfway, at 0.5,
  // a panel of 328 stands 164 to the left of its place and everything is half opaque.
  const openness = useOpening();
  // The conversation that the dialog asks about; null keeps the dialog closed.
  const [pendingId, setPendingId] = useState<string | null>(null);

  return (
    <Animated.View
      accessibilityViewIsModal
      aria-label={t('talk.history')}
      style={[StyleSheet.absoluteFill, { opacity: openness }]}
    >
      <Pressable
        analytics="chat.talk.history.close"
        testID="talk-history-dismiss"
        accessibilityRole="button"
        accessibilityLabel={t('talk.close')}
        activeOpacity={1}
        onPress={onClose}
        style={styles.backdrop}
      />
      <Animated.View
        testID="talk-history-drawer"
        style={[
          styles.panel,
          { width, paddingTop: top + 12, paddingBottom: bottom + 16 },
          {
            transform: [
              { translateX: openness.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] }) },
            ],
          },
        ]}
      >
        <Gradient colors={['#FBF7FF', '#EEE4FC']} {...DOWNWARDS} style={StyleSheet.absoluteFill} />
        <HistoryHead
          query={history.query}
          onQueryChange={history.onQueryChange}
          onNewConversation={onNewConversation}
        />
        <HistoryFilters selectedRoleId={history.selectedRoleId} onRoleChange={history.onRoleChange} />
        <HistoryList {...history} onSelect={onSelect} onAskToDelete={setPendingId} />
      </Animated.View>
      <ConfirmationModal
        destructive
        visible={pendingId !== null}
        body={t('talk.deleteConfirm')}
        cancelLabel={t('talk.cancel')}
        confirmLabel={t('talk.delete')}
        confirmTestID="talk-history-delete-confirm"
        disabled={history.deletingId !== null}
        onCancel={() => setPendingId(null)}
        onConfirm={() => {
          // The dialog closes at once, without waiting for the deletion to end. Its `disabled`
          // flag is set while another deletion is still running.
          if (pendingId) onDelete(pendingId);
          setPendingId(null);
        }}
      />
    </Animated.View>
  );
}

/**
 * With reduced motion the value starts at 1, so the very first frame already shows the panel in
 * place. If that setting comes on while the drawer is opening, the effect runs again with a
 * duration of 0 and finishes the movement.
 */
function useOpening() {
  const isStill = useReducedMotion();
  const openness = useAnimatedValue(isStill ? 1 : 0);
  useEffect(() => {
    Animated.timing(openness, {
      toValue: 1,
      duration: isStill ? 0 : OPENING_MS,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [openness, isStill]);
  return openness;
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(30, 14, 56, 0.45)' },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    gap: 14,
    overflow: 'hidden',
    borderTopRightRadius: 28,
    borderBottomRightRadius: 28,
    boxShadow: '8px 0px 32px rgba(43, 12, 85, 0.24)',
  },
});
