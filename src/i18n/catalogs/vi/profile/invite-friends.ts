/**
 * Carries the invitation page's texts, including the branches that show whom each friend invited
 * in turn. codeCopyFailed concerns the invite code and copyFailed the link, so each must follow
 * its own action. shareAppUnavailable says that the link has already been copied, which is true
 * only if the copy succeeded before the message appears. retryBranch reports the failed load and
 * offers the retry in one label.
 */
export const inviteFriends = {
  inviteFriends: {
    title: 'Mời bạn bè',
    invited: 'Đã mời {{count}} người bạn',
    guestName: 'Người dùng ORLAVO',
    shareCode: 'Chia sẻ mã với bạn bè',
    inviteCode: 'Mã mời của bạn',
    invitationHistory: 'Lịch sử mời',
    emptyHistory: 'Chưa có ai tham gia bằng mã của bạn.',
    shareWith: 'Chia sẻ qua',
    actions: {
      back: 'Quay lại',
      share: 'Chia sẻ',
      copy: 'Sao chép',
      viewAll: 'Xem tất cả',
      retry: 'Thử lại',
      retryBranch: 'Không tải được. Thử lại',
      loadMore: 'Xem thêm',
      expandBranch: 'Hiện những người {{name}} đã mời',
      collapseBranch: 'Ẩn những người {{name}} đã mời',
    },
    errors: {
      phoneRequired: 'Hãy liên kết số điện thoại với tài khoản để nhận mã mời.',
    },
    toasts: {
      codeCopied: 'Đã sao chép mã mời.',
      codeCopyFailed: 'Không sao chép được mã. Vui lòng thử lại.',
      copyFailed: 'Không sao chép được liên kết. Vui lòng thử lại.',
      shareAppUnavailable:
        'Không mở được ứng dụng đó. Liên kết đã được sao chép, bạn có thể dán ở bất kỳ đâu.',
      domesticShareUnavailable: 'Khu vực của bạn chưa hỗ trợ chia sẻ. Hãy sao chép mã mời.',
    },
  },
};
