/**
 * Holds the Chinese texts for the inside of video and voice rooms. The two branches are worded
 * apart: a chat guest is "观众" in video but "听众" in voice. The toasts for a connecting chat and a
 * muted user, as well as the hidden-chat text, stand in both, so a change of wording has to be
 * made twice. Accessibility labels spell out the effect where a button's text is short, as
 * "为所有人关闭房间" does for "确定". The microphone labels name what a press does, not the present state.
 */
export const roomScreen = {
  hostProfile: {
    openA11y: '查看房主资料',
  },
  videoRoom: {
    a11y: {
      beauty: '美颜设置',
      share: '复制直播链接',
      settings: '直播设置',
      send: '发送消息',
      emoji: '打开表情',
    },
    chat: {
      guest: '观众',
      hidden: '房主已隐藏聊天',
      placeholder: '说点什么...',
      self: '我',
      send: '发送',
    },
    close: {
      cancel: '继续直播',
      cancelA11y: '继续直播',
      confirm: '结束直播',
      confirmEndA11y: '为所有人结束直播',
      endDescription: '要结束直播吗？所有人都会离开。',
    },
    errors: {
      close: '直播未能结束，请重试。',
      device: '摄像头或麦克风切换失败，请重试。',
      join: '进入直播失败，请重试。',
    },
    header: {
      fallbackTitle: '直播',
    },
    stage: {
      cameraOff: '摄像头已关闭',
      failed: '暂时无法显示画面',
      loading: '正在连接画面...',
      offline: '主播马上回来',
    },
    toast: {
      chatConnecting: '聊天正在连接，请稍后再试。',
      chatMuted: '房主已将你禁言。',
    },
  },
  voiceRoom: {
    a11y: {
      cancelEndRoom: '保持房间开放',
      cancelUnfollowHost: '继续关注房主',
      closeRoom: '离开或关闭房间',
      confirmEndRoom: '为所有人关闭房间',
      confirmUnfollowHost: '取消关注房主',
      dismissEmojiKeyboard: '收起键盘',
      dismissSeatControls: '关闭麦位菜单',
      inviteRoom: '邀请好友进房',
      microphoneMute: '关闭麦克风',
      microphoneUnmute: '打开麦克风',
      openAudience: '查看房间成员',
      openEmojiKeyboard: '打开表情',
      openSettings: '房间设置',
      sendHearts: '送出爱心',
      sendMessage: '发送消息',
    },
    actions: {
      cancel: '取消',
      confirm: '确定',
      send: '发送',
      unfollow: '取消关注',
    },
    chat: {
      guest: '听众',
      hidden: '房主已隐藏聊天',
      notSent: '未发送',
      placeholder: '说点什么...',
      self: '我',
    },
    endModal: {
      description: '要关闭房间吗？所有人都会离开。',
    },
    errors: {
      chatVisibility: '聊天设置失败，请重试。',
      clearChat: '清空聊天失败，请重试。',
      closeRoom: '房间未能关闭，请重试。',
      copyInvite: '链接复制失败，请重试。',
      hostMuted: '房主已关闭你的麦克风。',
      lockedSeatUnavailable: '该麦位已锁定。',
      micBan: '禁麦失败，请重试。',
      seatLeave: '下麦失败，请重试。',
      seatLock: '麦位设置失败，请重试。',
      seatMute: '麦克风切换失败，请重试。',
      seatRemoveUser: '未能将对方抱下麦，请重试。',
    },
    labels: {
      lockedSeat: '已锁定',
    },
    status: {
      emptyRoom: '正在等待房间...',
    },
    toast: {
      chatConnecting: '聊天正在连接，请稍后再试。',
      chatMuted: '房主已将你禁言。',
      micBanSuccess: '已禁麦。',
      seatRemoveSuccess: '已将对方抱下麦。',
    },
    unfollowModal: {
      description: '要取消关注该房主吗？对方开房时你将不再收到提醒。',
    },
  },
};
