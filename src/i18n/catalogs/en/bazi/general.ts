/*
 * Builds a BaZi catalogue from two sources: English wording written here, and terms taken from the
 * shared BAZI_TERMS object. The birth section mixes both, while chart and flow come whole from
 * BAZI_TERMS and tabs from enBaziTabLabels. Those three are references, not copies, so a change
 * made to the shared objects at run time would show here as well. Unlike natalInfo, the export has
 * no outer key repeating its name, so a path starts directly at birth or chart. The patternCopy,
 * analysis and match wording is also written out in bazi.ts, and an edit in one place does not
 * reach the other.
 */
import { BAZI_TERMS } from '../../../labels/bazi-terms';
import { enBaziTabLabels } from '../../../labels/en';

/**
 * Order matters inside birth: the spread of BAZI_TERMS.birth comes first, so expand, collapse,
 * loading, patternCopy and analysis written after it win over shared keys of the same name. Moving
 * the spread to the end would reverse that. The spread is shallow, so a nested object such as
 * analysis replaces a shared one whole instead of merging with it; a key left out here is not
 * filled in from the shared terms. In analysis, a heading such as personality is paired with
 * personalityFallback for a reading that is not ready, but fiveElements has no fallback and
 * destinyFallback has no heading.
 */
export const general = {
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
    ...BAZI_TERMS.birth,
    expand: 'Expand',
    collapse: 'Collapse',
    loading: 'Loading...',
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
  },
  chart: BAZI_TERMS.chart,
  flow: BAZI_TERMS.flow,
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
