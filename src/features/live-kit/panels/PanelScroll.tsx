import { type ReactNode, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SheetScrollView } from '@/ui/overlays/BottomSheet';

interface PanelScrollProps {
  /** The end of the content is in view, or nearly so. */
  onNearEnd?: () => void;
  children: ReactNode;
}

const SHARE_OF_WINDOW = 0.6;
const LEAST_HEIGHT = 180;
const NEAR = 0.1;

/** What a panel lists. It grows with its content, up to a good part of the window. */
export function PanelScroll({ onNearEnd, children }: PanelScrollProps) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const place = useRef({ top: 0, view: 0, content: 0 });

  function follow(change: Partial<typeof place.current>) {
    Object.assign(place.current, change);
    const { top, view, content } = place.current;
    if (view > 0 && content > 0 && content - top - view <= view * NEAR) onNearEnd?.();
  }

  return (
    <SheetScrollView
      onLayout={({ nativeEvent }) => follow({ view: nativeEvent.layout.height })}
      onContentSizeChange={(_, content) => follow({ content })}
      onScroll={({ nativeEvent }) => follow({ top: nativeEvent.contentOffset.y })}
      style={{ minHeight: LEAST_HEIGHT, maxHeight: height * SHARE_OF_WINDOW }}
      contentContainerStyle={{ flexGrow: 1, paddingHorizontal: 20, paddingBottom: bottom + 20 }}
    >
      {children}
    </SheetScrollView>
  );
}
