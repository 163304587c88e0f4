/**
 * Labels the detail page of a master, from its sections and reviews to reporting and blocking. The
 * two block directions read differently: blockedByMe tells the user to unblock first, whereas
 * blockedByMaster offers no step to take. Its detail root key also heads the consult and text-room
 * texts.
 */
export const masterDetail = {
  detail: {
    a11y: {
      more: '更多操作',
    },
    actions: {
      report: '举报',
      block: '拉黑',
      unblock: '取消拉黑',
      readMore: '展开',
      viewAll: '查看全部',
      writeReview: '写评价',
    },
    methods: {
      newcomerFree: '新人免费',
      unavailable: '暂不可用',
    },
    sections: {
      about: '简介',
      specialties: '擅长领域',
      services: '服务介绍',
      reviews: '用户评价',
    },
    stats: {
      rating: '评分',
    },
    states: {
      noReviews: '暂无评价。',
    },
    review: {
      anonymous: '匿名用户',
      failed: '评价未能提交，请重试。',
    },
    safety: {
      reported: '感谢反馈，我们会尽快核实。',
      blocked: '已拉黑该达人。',
      unblocked: '已取消拉黑。',
      blockedByMe: '你已拉黑该达人，取消拉黑后才能咨询。',
      blockedByMaster: '你暂时无法咨询该达人。',
      blockLimit: '黑名单已满，请先移除部分用户。',
      failed: '操作未成功，请重试。',
    },
  },
};
