/*
 * Supplies the text of the BaZi screens as one nested object: the reading of a birth chart, the
 * chart table, the flow table and the match reading. The text is mixed, with English for the
 * general interface and the longer readings, and Chinese for the technical terms and some
 * fallbacks. Tab labels are not written here but shared by reference from the labels module, so a
 * change there shows here too. Double-brace names are slots that the caller fills, and each has to
 * keep its exact spelling or its value has nowhere to go.
 */
import { enBaziTabLabels } from '../../labels/en';

/**
 * Key spelling matters in birth: patternCopy uses lowercase keys such as zhengguan, while
 * tenGodLabels uses zhengGuan, so a key from one misses in the other. The sets differ too: jianlu
 * and weiruge exist only in patternCopy, biJian only in tenGodLabels. With dayLabel 甲 and name
 * Ann, titleWithDayLabel gives "甲日主 · Ann"; titleWithoutDayLabel avoids a dangling separator when
 * there is no label. The key mainStar reads 干神 in chart.rows but 主星 in flow.rows, so the two row
 * sets are not interchangeable. In matchInterpretation, emptyPair asks for two profiles, emptyData
 * covers a whole missing reading and emptySection a single one.
 */
export const bazi = {
  titleFallback: 'BaZi',
  common: {
    loading: 'Loading...',
    empty: '--',
  },
  tabs: enBaziTabLabels,
  placeholder: {
    message: 'This tab is not available yet.',
  },
  birth: {
    titleWithDayLabel: '{{dayLabel}}日主 · {{name}}',
    titleWithoutDayLabel: '{{name}}',
    patternFallbackTitle: '八字格局',
    patternSummaryFallback: '--',
    patternDetailFallback: '格局说明暂未准备好。',
    constitutionFallbackTitle: '体质类型',
    constitutionDetailFallback: '体质说明暂未准备好。',
    favorableLabel: '喜用',
    unfavorableLabel: '忌用',
    tenGodsTitle: '十神占比',
    noticeFallback: '说明：当前内容仅供娱乐参考。',
    expand: 'Expand',
    collapse: 'Collapse',
    dayMasterBadge: '日主',
    loading: 'Loading...',
    subtitle: {
      summary: '日主五行为[{{dayMaster}}]，同类为[{{tonglei}}]，异类为[{{yilei}}]。',
      empty: '生辰数据暂未准备好。',
    },
    patternCopy: {
      zhengguan: {
        title: 'Orderly Achiever',
        description:
          'You earn trust through discipline, fairness and steady work. Leave some room for rest and for plans that change.',
      },
      qisha: {
        title: 'Bold Fighter',
        description:
          'You act fast under pressure and face what others avoid. Choose your battles, and let patience sharpen your courage.',
      },
      zhengyin: {
        title: 'Wise Support',
        description:
          'You learn deeply, and people feel safe asking you for advice. Trust your own judgement before waiting for approval.',
      },
      pianyin: {
        title: 'Intuitive Mind',
        description:
          'You notice hidden patterns and find answers others miss. Share your ideas early, so they do not stay in your head.',
      },
      zhengcai: {
        title: 'Steady Wealth',
        description:
          'You build security with care, patience and honest effort. Enjoy what you earn, and take a small risk now and then.',
      },
      piancai: {
        title: 'Opportunity Wealth',
        description:
          'You spot chances early and make friends wherever you go. Keep a reserve, because quick gains can leave as quickly.',
      },
      shishen: {
        title: 'Joyful Creator',
        description:
          'You bring warmth, taste and good ideas to everyday life. Finish what you start before the next pleasure calls you.',
      },
      shangguan: {
        title: 'Rebel Artist',
        description:
          'You are quick, expressive and never afraid to be different. Soften your words, and your talent will travel further.',
      },
      jianlu: {
        title: 'Self Starter',
        description:
          'You rely on your own strength and build things from nothing. Ask for help sooner, since no one needs to do it all.',
      },
      jiecai: {
        title: 'Social Builder',
        description:
          'You gather people easily and turn friendships into projects. Agree on money first, so that the trust stays intact.',
      },
      weiruge: {
        title: 'Free Path',
        description:
          'You do not fit one mould, and you adapt wherever life leads. Pick a direction for a while and let your skills grow.',
      },
    },
    tenGodLabels: {
      biJian: '比肩',
      jieCai: '劫财',
      shiShen: '食神',
      shangGuan: '伤官',
      pianYin: '偏印',
      zhengYin: '正印',
      qiSha: '七杀',
      zhengGuan: '正官',
      pianCai: '偏财',
      zhengCai: '正财',
    },
    smallFacts: {
      starSign: '【星宿】',
      yearNaYin: '【年柱纳音】',
      lifeGua: '【命卦】',
      siLingDetail: '（司令：{{value}}）',
    },
    analysis: {
      dayMaster: 'Day Master Reading',
      dayMasterFallback: 'Day Master reading is not ready.',
      personality: 'Personality',
      personalityFallback: 'Personality analysis is not ready.',
      financial: 'Wealth',
      financialFallback: 'Wealth analysis is not ready.',
      marriage: 'Relationship',
      marriageFallback: 'Relationship analysis is not ready.',
      fortune: 'Fortune',
      fortuneFallback: 'Fortune analysis is not ready.',
      fiveElements: 'Five Elements',
      destinyFallback: 'Destiny analysis is not ready.',
    },
    elements: {
      metal: '金',
      wood: '木',
      water: '水',
      fire: '火',
      earth: '土',
      metalWater: '金水',
      woodFireEarth: '木火土',
    },
  },
  chart: {
    introTitle: '排盘',
    solarLabel: '出生公历：{{value}}',
    lunarLabel: '出生农历：{{value}}',
    birthPillarsLabel: '八字生辰：{{value}}',
    emptyState: {
      loading: '排盘信息加载中...',
      empty: '暂无排盘信息。',
    },
    rows: {
      year: '年柱',
      month: '月柱',
      day: '日柱',
      hour: '时柱',
      mainStar: '干神',
      heavenlyStem: '天干',
      earthlyBranch: '地支',
      hiddenStem: '藏干',
      secondaryStar: '支神',
      nayin: '纳音',
      void: '空亡',
      phase: '地势',
      selfSeat: '自坐',
      shensha: '神煞',
    },
    notes: {
      qiyun: '起运',
      jiaoyun: '交运',
    },
  },
  flow: {
    introTitle: '流盘',
    introBody: '按大运、流年、流月、流日、流时逐级切换，查看当期运势层如何叠加到本命四柱之上。',
    columns: {
      year: '年柱',
      month: '月柱',
      day: '日柱',
      hour: '时柱',
      dayun: '大运',
      liunian: '流年',
      liuyue: '流月',
      liuri: '流日',
      liushi: '流时',
    },
    rows: {
      mainStar: '主星',
      heavenlyStem: '天干',
      earthlyBranch: '地支',
      hiddenStem: '藏干',
      phase: '地势',
      selfSeat: '自坐',
    },
    sections: {
      dayun: '大运',
      liunian: '流年',
      liuyue: '流月',
      liuri: '流日',
      liushi: '流时',
      qiyun: '起运：{{value}}',
    },
    notes: {
      heavenlyStem: '天干留意',
      earthlyBranch: '地支留意',
    },
    emptyState: {
      loading: '流盘数据加载中...',
      empty: '暂无流盘信息。',
    },
  },
  match: {
    interpretationTitle: 'Match Reading',
    detailCta: 'Details',
  },
  matchInterpretation: {
    back: 'Back',
    screenTitle: 'Match Reading',
    loading: 'Loading match reading...',
    emptyPair: 'Select two profiles to view the match reading.',
    emptyData: 'Match reading is not ready.',
    emptySection: 'This reading is not ready.',
    expand: 'Expand',
    collapse: 'Collapse',
    cards: {
      love: 'Love',
      fortune: 'Fortune',
      wealth: 'Wealth',
      health: 'Health',
      business: 'Business',
      cooperate: 'Cooperation',
    },
  },
};
