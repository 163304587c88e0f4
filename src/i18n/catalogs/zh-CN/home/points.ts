/**
 * Words the points center: daily check-in, daily tasks, claiming and the rules page. A task reads
 * as start, finish, then come back to claim, and the rules say that browsing before the start does
 * not count, so the subtitle and the rules must keep telling the same story. Rule bodies carry
 * their line breaks as \n inside the string. streakLabelDay is the bare number, since
 * streakLabelPrefix holds the words, while rewardStatuses.day wraps its number: day 3 gives "第3天".
 */
export const points = {
  pointsCenter: {
    screenTitle: '积分中心',
    back: '返回',
    instructionsButton: '规则',
    loading: '正在加载积分…',
    myOrlavocoins: '我的积分',
    streakLabelPrefix: '连续签到天数',
    streakLabelDay: '{{days}}',
    signInButton: '立即签到',
    checkedInButton: '今日已签到',
    rewardStatuses: {
      day: '第{{day}}天',
      signed: '已签',
    },
    taskCenterTitle: '今日任务',
    taskCenterSubtitle: '在这里开始任务，完成后回来领取积分',
    tasks: {
      liveRoomVisit: {
        title: '逛逛直播间',
        description: '进入任意直播间或语音房',
        cta: '去看看',
      },
      masterProfileVisit: {
        title: '认识一位达人',
        description: '查看任意达人的主页',
        cta: '去看看',
      },
      dailyReading: {
        title: '每日阅读',
        description: '从首页进入并阅读文章',
        cta: '去阅读',
      },
    },
    claimButton: '领取',
    completed: '已领取',
    rewardModal: {
      title: '领取成功',
      rewardLabel: '积分',
      ok: '好的',
    },
    errors: {
      checkIn: '签到未成功，请重试。',
      start: '任务未能开始，请重试。',
      claim: '领取未成功，请重试。',
    },
    instructionsScreenTitle: '积分规则',
    instructions: {
      items: {
        core: {
          title: '如何获得积分',
          body: '一、每日签到\n每天可签到一次，七天的奖励见签到日历。\n二、每日任务\n先在积分中心开始任务，完成后回来领取积分。开始任务之前的浏览不计入。',
        },
        expiry: {
          title: '有效期',
          body: '任务每天更新，请在当天领取奖励。\n漏签后，连续签到天数将重新计算。',
        },
        upgrade: {
          title: '规则更新',
          body: '任务和奖励可能调整，以积分中心的显示为准。',
        },
      },
      signature: 'ORLAVO 团队',
      footnote: '积分不同于钱包余额，不可兑换现金。',
    },
  },
};
