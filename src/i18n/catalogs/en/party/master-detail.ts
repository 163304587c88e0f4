/**
 * Words a master's detail page in English: its sections, actions, reviews and the results of
 * reporting or blocking. The safety texts keep the direction of a block apart: blockedByMe tells
 * the user how to undo it, while blockedByMaster offers no way out. Everything sits under detail,
 * a key that the consult and text-room texts also use, so a new text here needs a path that
 * neither of them holds.
 */
export const masterDetail = {
  detail: {
    a11y: {
      more: 'More actions',
    },
    actions: {
      report: 'Report',
      block: 'Block',
      unblock: 'Unblock',
      readMore: 'Read more',
      viewAll: 'View all',
      writeReview: 'Write a review',
    },
    methods: {
      newcomerFree: 'First call free',
      unavailable: 'Unavailable',
    },
    sections: {
      about: 'About',
      specialties: 'Specialties',
      services: 'Services',
      reviews: 'Reviews',
    },
    stats: {
      rating: 'Rating',
    },
    states: {
      noReviews: 'No reviews yet.',
    },
    review: {
      anonymous: 'Anonymous',
      failed: "Your review wasn't sent. Please try again.",
    },
    safety: {
      reported: 'Thank you. We will look into your report.',
      blocked: 'Master blocked.',
      unblocked: 'Master unblocked.',
      blockedByMe: 'You blocked this master. Unblock them to consult again.',
      blockedByMaster: "You can't consult this master.",
      blockLimit: 'Your blocked list is full. Unblock someone first.',
      failed: "That didn't work. Please try again.",
    },
  },
};
