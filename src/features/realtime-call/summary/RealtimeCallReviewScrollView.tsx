import { KeyboardAwareScrollView, type KeyboardAwareScrollViewProps } from '@/platform/keyboard';

interface RealtimeCallReviewScrollViewProps extends KeyboardAwareScrollViewProps {
  /** What stands under the field, and stays above the keyboard with it. */
  reviewActionsHeight?: number;
}

export const RealtimeCallReviewScrollView = ({
  reviewActionsHeight = 0,
  ...props
}: RealtimeCallReviewScrollViewProps) => (
  <KeyboardAwareScrollView
    bottomOffset={Math.max(32, reviewActionsHeight + 16)}
    bounces={false}
    keyboardDismissMode="on-drag"
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    {...props}
  />
);
