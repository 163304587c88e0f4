/**
 * Words the order list for consultations and for tarot packs. The tab onGoing and the status
 * inProcess name the same stage with different keys, so a tab's key can't serve to look up a
 * status; for tarot the keys inUse and usedUp do match. The empty texts use active and exhausted
 * for those same two tarot states. With count 2, reserved reads "2 reserved".
 */
export const myOrders = {
  myOrders: {
    title: 'My Orders',
    orderNumber: 'Order No.',
    unassignedMaster: 'Master unavailable',
    emptyTitle: 'No orders here',
    emptyBody: 'Your chats and calls with masters appear here.',
    actions: {
      back: 'Back',
      enter: 'Enter',
      rate: 'Rate',
    },
    categories: {
      consultations: 'Consultations',
      aiServices: 'AI Services',
    },
    tabs: {
      all: 'All',
      onGoing: 'Ongoing',
      completed: 'Completed',
      cancelled: 'Cancelled',
    },
    status: {
      inProcess: 'In process',
      completed: 'Completed',
      cancelled: 'Cancelled',
    },
    service: {
      textChat: 'Text Chat',
      voiceCall: 'Voice Call',
    },
    tarot: {
      tag: 'Tarot',
      tabs: {
        inUse: 'In use',
        usedUp: 'Used up',
      },
      status: {
        inUse: 'In use',
        usedUp: 'Used up',
      },
      reserved: '{{count}} reserved',
      purchased: 'Purchased',
      used: 'Used',
      remaining: 'Remaining',
      emptyActiveTitle: 'No pack in use',
      emptyActiveBody: 'Tarot packs that you buy appear here.',
      emptyExhaustedTitle: 'No pack used up',
      emptyExhaustedBody: 'A pack moves here after its last reading.',
    },
  },
};
