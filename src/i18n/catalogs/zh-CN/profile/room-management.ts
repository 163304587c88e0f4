/**
 * Words room management: the blacklist and the record of actions taken in rooms. Most recorded
 * actions come in pairs of doing and undoing, while remove stands alone. The heading shows use
 * against the limit, so a count of 3 and a max of 50 give "已拉黑（3/50）". The footer states 10 rooms
 * as fixed text, which has to follow any change of that number.
 */
export const roomManagement = {
  liveRoomManagement: {
    titles: {
      home: '房间管理',
      blacklist: '黑名单',
      records: '管理记录',
    },
    home: {
      about: '让房间保持友好：查看你拉黑的人，以及每个房间的处理记录。',
      blacklist: '黑名单',
      records: '管理记录',
    },
    actions: {
      back: '返回',
      retry: '重试',
      block: '拉黑',
      unblock: '解除',
    },
    errors: {
      loadFailed: '加载失败，请重试。',
      updateBlacklistFailed: '黑名单更新失败，请重试。',
    },
    records: {
      empty: '暂无管理记录。',
      footer: '仅显示最近10场房间的记录。',
      sessionFallback: '较早的房间',
      host: '嘉宾',
    },
    recordActions: {
      chatMute: '禁言',
      chatUnmute: '解除禁言',
      micBan: '禁止上麦',
      micUnban: '允许上麦',
      messageHide: '隐藏消息',
      messageUnhide: '显示消息',
      remove: '移出房间',
      globalBlock: '拉黑',
      globalUnblock: '解除拉黑',
    },
    blacklist: {
      heading: '已拉黑（{{count}}/{{max}}）',
      empty: '你还没有拉黑任何人。',
      noMore: '没有更多了。',
      unblockSuccess: '已解除拉黑。',
    },
  },
};
