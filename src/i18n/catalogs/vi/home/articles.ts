/**
 * Provides the Vietnamese text for the article reader and article search. Search keeps "nothing
 * found" (emptyTitle, emptyBody) apart from "request failed" (errorTitle, retry). Article errors
 * likewise separate an unavailable article from a link that lacks article information.
 */
export const articles = {
  article: {
    fallbackTitle: 'Bài viết',
    loadingFallback: 'Đang tải bài viết…',
    imageLoadFailed: 'Không tải được ảnh này.',
    errors: {
      title: 'Không mở được bài viết',
      detailUnavailable: 'Bài viết này hiện chưa xem được.',
      missingInformation: 'Liên kết thiếu thông tin bài viết.',
      linkUnavailable: 'Không mở được liên kết.',
    },
    actions: {
      retry: 'Thử lại',
      back: 'Quay lại',
    },
  },
  search: {
    screenTitle: 'Tìm kiếm',
    placeholder: 'Tìm bài viết',
    clearInput: 'Xóa nội dung tìm',
    cancel: 'Hủy',
    historyTitle: 'Tìm kiếm gần đây',
    clearHistory: 'Xóa',
    hotTitle: 'Đọc nhiều nhất',
    emptyTitle: 'Không tìm thấy bài viết',
    emptyBody: 'Hãy thử từ khóa khác nhé!',
    errorTitle: 'Không tải được kết quả. Vui lòng thử lại.',
    retry: 'Thử lại',
  },
};
