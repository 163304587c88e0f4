/**
 * Holds the English text of an introduction to natal charts: a hero heading, three explanatory
 * sections and a list of what a chart can reveal. The outer natalInfo key repeats the export name,
 * so spreading this object into a larger one still leaves its text under natalInfo, and a path
 * here starts at natalInfo.title. The section whatCanItReveal carries a title and no body, because
 * its content is the title and description pairs in revealItems; code that loops over the sections
 * must allow for that.
 */
export const natalInfo = {
  natalInfo: {
    actions: {
      back: 'Back',
    },
    title: 'Introduction to Star Maps',
    hero: {
      title: 'Universal Wisdom',
      subtitle: "Your soul's blueprint",
    },
    sections: {
      whatIsNatalChart: {
        title: 'What is a Natal Chart?',
        body: 'A natal chart is an astrological chart drawn from the celestial positions at the exact time of your birth. It records the precise locations of planets, zodiac signs, and houses in the sky at that moment. The natal chart is the foundation of astrology and acts like a life map, revealing your innate personality traits, talents, life challenges, and other important information.',
      },
      whatCanItReveal: {
        title: 'What can it reveal?',
      },
      secretOfLife: {
        title: 'The Secret of Your Life',
        body: "Understanding a person's inner and outer characteristics, predicting future trends, and exploring how a relationship may develop can all begin with a natal chart. The first step is to understand which elements it contains, what those elements mean, and how they relate to one another.",
      },
    },
    revealItems: {
      sunSign: {
        title: 'Sun Sign',
        description: 'Your core identity and vital essence.',
      },
      moonSign: {
        title: 'Moon Sign',
        description: 'Your emotional landscape and inner world.',
      },
      ascendant: {
        title: 'Ascendant',
        description: 'Your social mask and first impression.',
      },
    },
  },
};
