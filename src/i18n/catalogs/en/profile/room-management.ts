/**
 * Words the screens where a host sees blocked people and past moderation. The recordActions come
 * in pairs of an action and its reversal, except remove, which has none. The footer has the number
 * 10 written into it, so it must change together with the number of rooms listed. With count 3 and
 * max 100, the heading reads "Blocked (3/100)".
 */
export const roomManagement = {
  liveRoomManagement: {
    titles: {
      home: 'Room Management',
      blacklist: 'Blocked People',
      records: 'Moderation History',
    },
    home: {
      about: 'Keep your rooms friendly: see whom you have blocked, and what was done in each room.',
      blacklist: 'Blocked people',
      records: 'Moderation history',
    },
    actions: {
      back: 'Back',
      retry: 'Retry',
      block: 'Block',
      unblock: 'Unblock',
    },
    errors: {
      loadFailed: "This couldn't be loaded. Please try again.",
      updateBlacklistFailed: 'Unable to update your blocked list. Please try again.',
    },
    records: {
      empty: 'No moderation yet.',
      footer: 'Only your latest 10 rooms are shown.',
      sessionFallback: 'Earlier room',
      host: 'Guest',
    },
    recordActions: {
      chatMute: 'Chat muted',
      chatUnmute: 'Chat allowed',
      micBan: 'Microphone banned',
      micUnban: 'Microphone allowed',
      messageHide: 'Messages hidden',
      messageUnhide: 'Messages shown',
      remove: 'Removed from the room',
      globalBlock: 'Blocked',
      globalUnblock: 'Unblocked',
    },
    blacklist: {
      heading: 'Blocked ({{count}}/{{max}})',
      empty: "You haven't blocked anyone.",
      noMore: "That's everyone.",
      unblockSuccess: 'Unblocked.',
    },
  },
};
