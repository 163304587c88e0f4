export { ReportModal, type ReportModalProps, type ReportReason } from '../form/ReportModal';
export { ReviewModal, type ReviewModalProps } from '../reviews/ReviewModal';
export { StarRatingInput } from '../reviews/StarRatingInput';
