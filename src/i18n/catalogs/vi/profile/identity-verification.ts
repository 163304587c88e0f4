/*
 * Holds the texts for verifying a user's identity: the form, photos of both document sides, the
 * outcome and the errors. The document type names come by reference from the shared labels and are
 * edited there.
 */
import { viMasterLabels } from '../../../labels/vi';

/**
 * details and fields use the same three keys with different wording, such as the short "Số"
 * against the full "Số giấy tờ", so they aren't interchangeable. statuses and statusDescriptions
 * need matching keys, or a state would show a title without its explanation; a refusal has
 * rejectionTitle instead. actions.back means going back, while uploads.back is the reverse side of
 * the document.
 */
export const identity = {
  identityVerification: {
    title: 'Xác minh danh tính',
    loading: 'Đang tải thông tin xác minh...',
    statusTitle: 'Trạng thái xác minh',
    statuses: {
      pending: 'Đang xét duyệt',
      verified: 'Đã xác minh',
    },
    statusDescriptions: {
      pending: 'Chúng tôi đã nhận và đang kiểm tra giấy tờ. Bạn không cần làm gì thêm.',
      verified: 'Danh tính của bạn đã được xác nhận. Bạn không cần làm gì thêm.',
    },
    rejectionTitle: 'Chưa được duyệt',
    actions: {
      back: 'Quay lại',
      retry: 'Thử lại',
      submit: 'Gửi xét duyệt',
      submitting: 'Đang gửi...',
    },
    details: {
      realName: 'Họ tên',
      documentType: 'Giấy tờ',
      idNumber: 'Số',
    },
    fields: {
      realName: 'Họ tên thật',
      documentType: 'Loại giấy tờ',
      idNumber: 'Số giấy tờ',
    },
    placeholders: {
      realName: 'Như trên giấy tờ',
      documentType: 'Chọn giấy tờ',
      idNumber: 'Nhập số giấy tờ',
    },
    documentTypes: viMasterLabels.idTypes,
    uploads: {
      front: 'Mặt trước',
      back: 'Mặt sau',
      uploading: 'Đang tải lên...',
      uploaded: 'Đã tải lên',
    },
    errors: {
      loadFailed: 'Không tải được thông tin xác minh.',
      photoPermission: 'Hãy cho phép truy cập ảnh để chọn ảnh.',
      uploadFailed: 'Chưa tải được ảnh lên. Vui lòng thử lại.',
      requiredFields: 'Hãy nhập họ tên và số giấy tờ.',
      uploadBothImages: 'Hãy thêm ảnh cả hai mặt giấy tờ.',
      submitFailed: 'Chưa gửi được giấy tờ. Vui lòng thử lại.',
    },
  },
};
