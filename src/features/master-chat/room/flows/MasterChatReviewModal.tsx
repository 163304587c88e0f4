/*
 * Puts a whole-star rating into the shared review form. The form's props pass through as they are,
 * while onChangeRating is kept back for the stars, which show the form's rating and are disabled
 * while it is being submitted.
 */
import { ReviewModal, type ReviewModalProps, StarRatingInput } from '@/features/master/public/review-form';

export interface MasterChatReviewModalProps extends ReviewModalProps {
  onChangeRating: (value: number) => void;
}

/** Whoever opens it has asked the server whether the consultation may be reviewed. */
export const MasterChatReviewModal = ({ onChangeRating, ...form }: MasterChatReviewModalProps) => (
  <ReviewModal {...form} analytics="master-chat.master_chat_review_modal" testID="master-chat-review-modal">
    <StarRatingInput
      wholeStars={{ analytics: 'master-chat.master_chat_review_modal.select_star' }}
      value={form.rating}
      disabled={form.isSubmitting}
      onChange={onChangeRating}
    />
  </ReviewModal>
);
