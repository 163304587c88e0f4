/**
 * Words the invitation page: the user's code, the friends who joined and sharing. Expand and
 * collapse labels carry the friend's name, so that branches can be told apart. The
 * shareAppUnavailable text says that the link has been copied, so it holds true only after a copy
 * that worked.
 */
export const inviteFriends = {
  inviteFriends: {
    title: '邀请好友',
    invited: '已邀请 {{count}} 位好友',
    guestName: 'ORLAVO 用户',
    shareCode: '把邀请码分享给好友',
    inviteCode: '我的邀请码',
    invitationHistory: '邀请记录',
    emptyHistory: '还没有好友通过你的邀请码加入。',
    shareWith: '分享到',
    actions: {
      back: '返回',
      share: '分享',
      copy: '复制',
      viewAll: '查看全部',
      retry: '重试',
      retryBranch: '加载失败，点击重试',
      loadMore: '加载更多',
      expandBranch: '展开{{name}}邀请的好友',
      collapseBranch: '收起{{name}}邀请的好友',
    },
    errors: {
      phoneRequired: '绑定手机号后即可获得邀请码。',
    },
    toasts: {
      codeCopied: '邀请码已复制。',
      codeCopyFailed: '邀请码复制失败，请重试。',
      copyFailed: '链接复制失败，请重试。',
      shareAppUnavailable: '无法打开该应用。链接已复制，可粘贴发送。',
      domesticShareUnavailable: '当前地区暂不支持分享，请复制邀请码发送给好友。',
    },
  },
};
