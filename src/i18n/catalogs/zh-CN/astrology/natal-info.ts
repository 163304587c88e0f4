/**
 * Introduces the natal chart in Chinese through a hero, three sections and three reveal items.
 * whatCanItReveal has a title but no body, because the sun, moon and ascendant entries in
 * revealItems answer its question. Code that walks the sections must therefore accept a missing
 * body.
 */
export const natalInfo = {
  natalInfo: {
    actions: {
      back: '返回',
    },
    title: '星图介绍',
    hero: {
      title: '宇宙智慧',
      subtitle: '你的灵魂蓝图',
    },
    sections: {
      whatIsNatalChart: {
        title: '什么是本命盘？',
        body: '本命盘是根据你出生那一刻的天空绘制的星盘，记录了行星、星座与宫位的精确位置。它是占星学的基础，如同一张人生地图，揭示你与生俱来的性格、天赋与人生课题。',
      },
      whatCanItReveal: {
        title: '它能揭示什么？',
      },
      secretOfLife: {
        title: '你人生的秘密',
        body: '了解一个人的内在与外在特质、预测未来的趋势、探索一段关系的走向，都可以从本命盘开始。第一步是认识它包含哪些元素、这些元素各代表什么，以及它们彼此如何关联。',
      },
    },
    revealItems: {
      sunSign: {
        title: '太阳星座',
        description: '代表你的核心身份与生命能量。',
      },
      moonSign: {
        title: '月亮星座',
        description: '代表你的情绪世界与内在感受。',
      },
      ascendant: {
        title: '上升星座',
        description: '代表你的社交面具与第一印象。',
      },
    },
  },
};
