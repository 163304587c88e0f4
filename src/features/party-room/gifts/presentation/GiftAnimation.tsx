import { StyleSheet, View } from 'react-native';
import { useUserId } from '@/store/auth.store';
import { useLiveGiftPanelStore } from '../sending/panel-store';
import { LiveGiftAnimationPlayer } from './LiveGiftAnimationPlayer';
import { useLiveGiftPresentationStore } from './presentation-store';

interface GiftAnimationProps {
  /** In the window of the gift sheet, which covers the room. Its own giver sees the gift there. */
  isOverSheet?: boolean;
}

/** The room's animations, one at a time. */
export function GiftAnimation({ isOverSheet = false }: GiftAnimationProps) {
  const animation = useLiveGiftPresentationStore((state) => state.animationQueue[0]);
  const completeAnimation = useLiveGiftPresentationStore((state) => state.completeAnimation);
  const isSheetOpen = useLiveGiftPanelStore((panel) => panel.isVisible && !panel.isRechargeVisible);
  const isOwn = useUserId() === animation?.senderUserId;
  if (!animation || isOverSheet !== (isSheetOpen && isOwn)) return null;
  return (
    <View style={styles.layer}>
      <LiveGiftAnimationPlayer
        key={animation.key}
        animation={animation}
        onComplete={() => completeAnimation(animation.key)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
