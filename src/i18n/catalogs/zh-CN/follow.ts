/**
 * Supplies the Simplified Chinese texts for following people: the follower and following lists,
 * the unfollow dialog and the prompt for live alerts. actions.unfollow reads as the state "已关注",
 * while the dialog's button takes its "取消关注" from confirmUnfollow. The livePush prompt presents
 * alerts as a separate choice, off by default after a follow.
 */
export const follow = {
  livePush: {
    promptTitle: '开启开播提醒？',
    promptBody: '已关注该主播。是否单独开启这位主播的开播通知？默认关闭，可在关注列表随时修改。',
    notNow: '暂不开启',
    enable: '开启提醒',
    switchLabel: '关注主播开播提醒',
    errorTitle: '设置失败',
    errorBody: '暂时无法更改开播提醒，请稍后重试。',
  },
  relationships: {
    title: '粉丝/关注',
  },
  common: {
    emptyBio: '暂未填写个人介绍。',
  },
  actions: {
    cancel: '取消',
    confirmUnfollow: '取消关注',
    failedBody: '请重试。',
    failedTitle: '无法更新关注状态',
    follow: '关注',
    messageUser: '给{{name}}发消息',
    ok: '好的',
    unfollow: '已关注',
    unfollowConfirmBody: '取消后，对方将从你的关注列表中移除。',
    unfollowConfirmTitle: '确认取消关注？',
  },
  followers: {
    title: '粉丝',
    loading: '正在加载粉丝...',
    error: '暂时无法加载粉丝列表。',
    empty: '暂时还没有粉丝。',
    retry: '重试',
    actions: {
      back: '返回',
    },
  },
  following: {
    title: '关注',
    loading: '正在加载关注列表...',
    error: '暂时无法加载关注列表。',
    empty: '你还没有关注任何人。',
    retry: '重试',
    actions: {
      back: '返回',
    },
  },
};
