/**
 * Supplies the English texts for the video live, the voice room and the link to a host's profile.
 * The two room groups are parallel but not interchangeable: the visible send label is chat.send
 * for video and actions.send for voice, and the question before ending is close.endDescription for
 * video and endModal.description for voice. The a11y groups describe the effect of a control, so
 * they may say more than its visible label, as "End the live for everyone" does beside "End live".
 * Among the voice errors, hostMuted and lockedSeatUnavailable state a condition and, unlike the
 * rest, don't ask for another try.
 */
export const roomScreen = {
  hostProfile: {
    openA11y: 'Open host profile',
  },
  videoRoom: {
    a11y: {
      beauty: 'Beauty settings',
      share: 'Copy the link to this live',
      settings: 'Live settings',
      send: 'Send message',
      emoji: 'Open emoji',
    },
    chat: {
      guest: 'Guest',
      hidden: 'The host has hidden the chat',
      placeholder: 'Hi...',
      self: 'Me',
      send: 'Send',
    },
    close: {
      cancel: 'Stay',
      cancelA11y: 'Stay in the live',
      confirm: 'End live',
      confirmEndA11y: 'End the live for everyone',
      endDescription: 'End the live? Everyone will leave it.',
    },
    errors: {
      close: "The live couldn't be ended. Please try again.",
      device: "The camera or microphone couldn't be switched. Please try again.",
      join: 'Unable to join the live. Please try again.',
    },
    header: {
      fallbackTitle: 'Live',
    },
    stage: {
      cameraOff: 'The camera is off',
      failed: "The video isn't available right now",
      loading: 'Connecting the video...',
      offline: 'The host will be right back',
    },
    toast: {
      chatConnecting: 'The chat is still connecting. Please try again in a moment.',
      chatMuted: 'The host turned off your chat.',
    },
  },
  voiceRoom: {
    a11y: {
      cancelEndRoom: 'Keep the room open',
      cancelUnfollowHost: 'Keep following the host',
      closeRoom: 'Leave or close the room',
      confirmEndRoom: 'Close the room for everyone',
      confirmUnfollowHost: 'Unfollow the host',
      dismissEmojiKeyboard: 'Close the keyboard',
      dismissSeatControls: 'Close the seat menu',
      inviteRoom: 'Invite people to the room',
      microphoneMute: 'Mute your microphone',
      microphoneUnmute: 'Unmute your microphone',
      openAudience: 'See who is here',
      openEmojiKeyboard: 'Open emoji',
      openSettings: 'Room settings',
      sendHearts: 'Send a heart',
      sendMessage: 'Send message',
    },
    actions: {
      cancel: 'Cancel',
      confirm: 'Confirm',
      send: 'Send',
      unfollow: 'Unfollow',
    },
    chat: {
      guest: 'Guest',
      hidden: 'The host has hidden the chat',
      notSent: 'Not sent',
      placeholder: 'Hi...',
      self: 'Me',
    },
    endModal: {
      description: 'Close the room? Everyone will leave it.',
    },
    errors: {
      chatVisibility: "The chat couldn't be changed. Please try again.",
      clearChat: "The chat couldn't be cleared. Please try again.",
      closeRoom: "The room couldn't be closed. Please try again.",
      copyInvite: "The link couldn't be copied. Please try again.",
      hostMuted: 'The host has muted your microphone.',
      lockedSeatUnavailable: 'This seat is locked.',
      micBan: "The microphone couldn't be banned. Please try again.",
      seatLeave: "You couldn't leave the seat. Please try again.",
      seatLock: "The seat couldn't be changed. Please try again.",
      seatMute: "The microphone couldn't be switched. Please try again.",
      seatRemoveUser: "This person couldn't be taken off the seat. Please try again.",
    },
    labels: {
      lockedSeat: 'Locked',
    },
    status: {
      emptyRoom: 'Waiting for the room...',
    },
    toast: {
      chatConnecting: 'The chat is still connecting. Please try again in a moment.',
      chatMuted: 'The host turned off your chat.',
      micBanSuccess: 'Microphone banned.',
      seatRemoveSuccess: 'Taken off the seat.',
    },
    unfollowModal: {
      description: "Unfollow this host? You won't hear when they open a room.",
    },
  },
};
