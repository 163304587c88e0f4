/**
 * Supplies the English texts of the interest step, the first of two by its progress text. The
 * title is cut into before, highlight and after so that the middle part can be styled by itself;
 * joined, they read "What would you like to explore first?". The space after "to" and the line
 * breaks, also the one in "Compre-\nhensive", are part of the layout.
 */
export const onboarding = {
  interest: {
    actions: {
      continue: 'Continue',
      skip: 'Skip',
    },
    description: 'Choose what matters most to you right now.',
    progress: '1 / 2',
    title: {
      before: 'What would you like\nto ',
      highlight: 'explore first',
      after: '?',
    },
    options: {
      love: {
        title: 'Love',
        description: 'Understand your connections',
      },
      career: {
        title: 'Career',
        description: 'Explore your future path',
      },
      wealth: {
        title: 'Wealth',
        description: 'Discover financial opportunities',
      },
      personalGrowth: {
        title: 'Personal Growth',
        description: 'Unlock your potential',
      },
      currentStatus: {
        title: 'Current Status',
        description: "See what's changing now",
      },
      comprehensive: {
        title: 'Compre-\nhensive',
        description: 'Explore the bigger picture',
      },
    },
  },
};
