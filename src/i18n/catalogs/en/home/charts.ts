/**
 * Holds the labels for the chart screens: the shortcuts, the tabs, the date captions and the
 * messages for a chart that cannot be shown. The dateLabel texts, such as "The sky on" and
 * "Directed to", are unfinished phrases that need a date straight after them, so they do not read
 * well alone. synastryTabs has no planets or angles, so code that walks the natalTabs keys cannot
 * be reused on it unchanged. Among the messages, profileNeeded offers an action, noSubject reports
 * missing birth details and unknownPlace a birth place that was not found.
 */
export const charts = {
  quickActions: {
    natal: 'Natal',
    synastry: 'Synastry',
    composite: 'Composite',
    transit: 'Transit',
    progressed: 'Progressed',
    solarArc: 'Solar Arc',
    solarReturn: 'Solar Return',
    lunarReturn: 'Lunar Return',
    reports: 'Reports',
    more: 'More',
  },
  astrologyHome: {
    switcher: {
      synastry: 'Synastry',
      synastryChart: 'Synastry Chart',
      bazi: 'Bazi',
      baziCompatibility: 'Bazi Match',
    },
    pairTabs: {
      synastryA: 'Synastry A',
      synastryB: 'Synastry B',
      composite: 'Composite',
    },
    profileNeeded: {
      title: 'Charts begin with your birth details',
      action: 'Complete my profile',
    },
    noSubject: 'This chart needs birth details that are missing.',
    unknownPlace: "The birth place couldn't be found. Please choose it from the list in the birth profile.",
  },
  natalTabs: {
    overview: 'Overview',
    houses: 'Houses',
    planets: 'Planets',
    aspects: 'Aspects',
    angles: 'Angles',
  },
  synastryTabs: {
    overview: 'Overview',
    houses: 'Houses',
    aspects: 'Aspects',
  },
  natalDisclaimer:
    'A chart shows leanings, not certainties. Read it for reflection and enjoyment, never in place of medical, legal or financial advice.',
  parameters: {
    title: 'Parameters',
    chart: {
      unavailable: "This chart can't be drawn right now.",
      innerRing: 'Inner ring',
      outerRing: 'Outer ring',
    },
  },
  transit: {
    dateLabel: 'The sky on',
  },
  progressed: {
    dateLabel: 'Progressed to',
  },
  solarArc: {
    dateLabel: 'Directed to',
  },
  solarReturn: {
    dateLabel: 'Solar return for',
  },
  lunarReturn: {
    dateLabel: 'Lunar return for',
  },
  datePicker: {
    cancel: 'Cancel',
    selectDate: 'Select date',
    selectTime: 'Select time',
    done: 'Done',
  },
};
