/*
 * Shows an item as a strip that floats near the top of the screen and opens on a press. It tells
 * its caller when it has first been laid out and when it is pressed; hiding the strip is left to
 * the caller. The body is the visible text, while the title is heard through the accessibility
 * label.
 */
import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Blur } from '@/platform/blur';
import { withoutSecondTap } from '@/platform/modal';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { MarketingSceneIcon } from './MarketingSceneIcon';
import { resolveMarketingPresentation } from './presentation';

interface MarketingTopNoticeProps {
  item: MarketingContentItem;
  onShown: () => void;
  onOpen: () => void;
}

export function MarketingTopNotice({ item, onShown, onOpen }: MarketingTopNoticeProps) {
  const { top } = useSafeAreaInsets();
  const { iconKey, title, body } = resolveMarketingPresentation(item);
  // Kept in a ref, as it has to outlive renders and needn't cause one. It lasts as long as the
  // mounted component, so another item shown in the same instance doesn't call onShown again
  // unless it comes with a new key.
  const hasLayout = useRef(false);

  // Layout is reported again when the size or place changes, as on rotation, so later reports are
  // let pass.
  function noteLayout() {
    if (!hasLayout.current) onShown();
    hasLayout.current = true;
  }

  return (
    <View onLayout={noteLayout} style={[styles.place, { top: top + 8 }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${title}: ${body}`}
        analytics={{ name: 'marketing.inbox.notice.open', params: { deliveryId: item.deliveryId } }}
        onPress={withoutSecondTap(onOpen)}
        style={styles.card}
      >
        <Blur isUnderWords intensity={30} tint="light" style={StyleSheet.absoluteFill} />
        <View style={styles.face}>
          <MarketingSceneIcon iconKey={iconKey} />
          <Text role="status" variant="footnote" weight="medium" numberOfLines={2} style={styles.body}>
            {body}
          </Text>
        </View>
      </Pressable>
    </View>
  );
}

/**
 * The card cuts the blur to its rounded corners, while the shadow belongs to the outer view; both
 * use radius 20 so that their outlines match. The face is slightly see-through, which lets the
 * blur behind it show.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 16,
    right: 16,
    zIndex: 500,
    borderRadius: 20,
    boxShadow: '0 6px 20px rgba(75, 28, 156, 0.18)',
  },
  card: { height: 64, borderRadius: 20, borderWidth: 1, borderColor: PALETTE.white, overflow: 'hidden' },
  face: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.86)',
  },
  body: { flex: 1, color: PALETTE.ink },
});
