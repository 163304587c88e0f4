const MARGIN_ABOVE_INSET = 16;

interface FooterMeasures {
  hasFooter: boolean;
  height: number;
  bottomInset: number;
  // The caller's own padding, which then leaves nothing to the keyboard.
  bottomPadding?: number;
}

/**
 * The footer's padding, the part of it that vanishes behind an open keyboard, and how far what is left
 * stands above the keyboard.
 */
export function layOutFormFooter({ hasFooter, height, bottomInset, bottomPadding }: FooterMeasures) {
  const covered = hasFooter && bottomPadding === undefined ? bottomInset : 0;
  return {
    paddingBottom: bottomPadding ?? bottomInset + MARGIN_ABOVE_INSET,
    covered,
    lift: hasFooter ? Math.max(0, height - covered) : 0,
  };
}
