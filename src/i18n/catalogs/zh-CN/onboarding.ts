/**
 * Words the onboarding step that asks for a topic of interest. The title comes in three pieces so
 * that the middle one can stand out; joined, they read "你想先探索什么？". The progress text is fixed at
 * "1 / 2" and has no placeholders.
 */
export const onboarding = {
  interest: {
    actions: {
      continue: '继续',
      skip: '跳过',
    },
    description: '选择此刻对你最重要的主题。',
    progress: '1 / 2',
    title: {
      before: '你想先',
      highlight: '探索什么',
      after: '？',
    },
    options: {
      love: {
        title: '感情',
        description: '了解你的情感关系',
      },
      career: {
        title: '事业',
        description: '探索未来的发展方向',
      },
      wealth: {
        title: '财富',
        description: '发现潜在的财富机遇',
      },
      personalGrowth: {
        title: '个人成长',
        description: '发掘你的内在潜能',
      },
      currentStatus: {
        title: '当前状态',
        description: '看看近期正在发生什么变化',
      },
      comprehensive: {
        title: '综合探索',
        description: '从整体看见更完整的自己',
      },
    },
  },
};
