/*
 * Builds the Chinese texts of the BaZi pages from local wording and shared labels. The tabs, chart
 * and flow branches are taken whole from the label modules, so they are edited there. birth
 * instead spreads the shared terms first and adds its own keys after them, which makes a local key
 * win over a shared one of the same name.
 */
import { BAZI_TERMS } from '../../../labels/bazi-terms';
import { zhCNBaziTabLabels } from '../../../labels/zh-CN';

/**
 * The spread in birth is shallow: a shared nested object with the same key as a local one is
 * replaced, not combined. The patternCopy keys are romanised identifiers, and each entry needs
 * both title and description. In analysis most headings pair with a key ending in Fallback, such
 * as personality and personalityFallback, but fiveElements and destinyFallback stand alone, so
 * fallback keys can't be derived by adding the suffix. In matchInterpretation, emptyPair means
 * that no two profiles are chosen, emptyData that the whole reading is absent, and emptySection
 * that one part is.
 */
export const general = {
  titleFallback: '八字',
  common: {
    loading: '加载中...',
    empty: '--',
  },
  tabs: zhCNBaziTabLabels,
  placeholder: {
    message: '该标签内容暂未开放。',
  },
  birth: {
    ...BAZI_TERMS.birth,
    expand: '展开',
    collapse: '收起',
    loading: '加载中...',
    patternCopy: {
      zhengguan: {
        title: '职场优等生',
        description:
          '自律可靠型，做事有章法、重信誉，适合管理与公共事务。需留意别把自己绷得太紧，适度放松才能走得更远。',
      },
      qisha: {
        title: '狠人战斗机',
        description:
          '果敢行动型，抗压力强、敢闯敢拼，适合创业与危机处理。需收一收锋芒，三思而后行，才能把冲劲化为胜势。',
      },
      zhengyin: {
        title: '学霸小福星',
        description:
          '温和好学型，领悟力强、贵人缘好，适合教育、研究与咨询。注意别过度依赖他人的意见，要相信自己的判断。',
      },
      pianyin: {
        title: '灵感小天才',
        description:
          '灵感洞察型，思路独特、直觉敏锐，适合策划与技术研究。警惕想得太多、做得太少，好点子要及时落地。',
      },
      zhengcai: {
        title: '稳健小财主',
        description:
          '踏实积累型，勤恳细致、善于打理，适合财务、运营与实业。需避免过分保守，偶尔也给自己一点尝试的空间。',
      },
      piancai: {
        title: '锦鲤暴发户',
        description:
          '机遇捕手型，嗅觉灵敏、人脉广阔，适合销售、贸易与投资。警惕钱财来得快去得也快，记得为自己留足储备。',
      },
      shishen: {
        title: '快乐干饭人',
        description:
          '乐享创作型，品味好、亲和力强，适合美食、艺术与内容创作。注意别贪图安逸，先把手头的事做完再享受。',
      },
      shangguan: {
        title: '叛逆艺术家',
        description:
          '才华外放型，反应快、表达力强，适合设计、演艺与自媒体。需留意言语的分寸，少一分锋利，路就宽一分。',
      },
      jianlu: {
        title: '天生神力怪',
        description:
          '自力更生型，意志坚定、能从零做起，适合创业与专业技术。注意别事事独自硬扛，适时求助反而更有力量。',
      },
      jiecai: {
        title: '拓荒社交牛',
        description:
          '人脉开拓型，讲义气、善于组队，适合团队协作与市场拓展。警惕合伙中的钱财纠纷，先把账目讲清再谈感情。',
      },
      weiruge: {
        title: '自由野路子',
        description:
          '自由多变型，不受框架约束、适应力强，适合跨界与自由职业。需先选定一个方向深耕，避免样样浅尝辄止。',
      },
    },
    analysis: {
      dayMaster: '日主命理解读',
      dayMasterFallback: '日主解读暂未准备好。',
      personality: '性格分析',
      personalityFallback: '性格分析暂未准备好。',
      financial: '财运分析',
      financialFallback: '财运分析暂未准备好。',
      marriage: '姻缘分析',
      marriageFallback: '姻缘分析暂未准备好。',
      fortune: '运势分析',
      fortuneFallback: '运势分析暂未准备好。',
      fiveElements: '五行分析',
      destinyFallback: '命运分析暂未准备好。',
    },
  },
  chart: BAZI_TERMS.chart,
  flow: BAZI_TERMS.flow,
  match: {
    interpretationTitle: '生辰合盘解读',
    detailCta: '详情',
  },
  matchInterpretation: {
    back: '返回',
    screenTitle: '生辰合盘解读',
    loading: '合盘解读加载中...',
    emptyPair: '请先选择两位档案后查看合盘解读。',
    emptyData: '合盘解读暂未准备好。',
    emptySection: '该项解读暂未准备好。',
    expand: '展开',
    collapse: '收起',
    cards: {
      love: '爱情',
      fortune: '运势',
      wealth: '财运',
      health: '健康',
      business: '生意',
      cooperate: '合作',
    },
  },
};
