import type { ReactNode, Ref } from 'react';
import type { Animated, ScrollViewProps } from 'react-native';

export interface PagerHandle {
  scrollTo: (place: { x: number; animated: boolean }) => void;
}

export interface PagerProps
  extends Pick<
    ScrollViewProps,
    | 'onMomentumScrollEnd'
    | 'onScroll'
    | 'onScrollBeginDrag'
    | 'onScrollEndDrag'
    | 'onTouchCancel'
    | 'onTouchEnd'
    | 'onTouchStart'
    | 'scrollEnabled'
    | 'style'
    | 'testID'
  > {
  ref: Ref<PagerHandle>;
  pageWidth: number;
  // Follows the pages without a detour over the script.
  offset: Animated.Value;
  // Somebody takes hold of the pages, wherever they were moving to.
  onGrab: () => void;
  // A mouse drags the pages, or lets go. The scroll view tells that only of a finger.
  onHold: (isHeld: boolean) => void;
  // Somebody asks for the next or the previous page, or for a certain one, by another way than scrolling.
  onStep: (step: 1 | -1) => void;
  onTurn: (page: number) => void;
  // Whether the arrow keys are free to turn the pages.
  hasKeys: boolean;
  // The pages lie in a screen that scrolls up and down, which keeps the plain wheel for itself.
  isNested?: boolean;
  children: ReactNode;
}
