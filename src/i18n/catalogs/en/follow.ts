/**
 * Holds the text for following people: the follow button, the unfollow dialog, both lists and the
 * live reminder prompt. The button key actions.unfollow reads "Following" because it shows the
 * current state, while the dialog's confirming button uses confirmUnfollow, "Unfollow"; swapping
 * them would mislead the user. The followers and following groups have the same keys, so one list
 * view can serve both. The livePush text says that reminders are separate from following and off
 * by default, which the behaviour has to match.
 */
export const follow = {
  livePush: {
    promptTitle: 'Enable live reminders?',
    promptBody:
      'You now follow this host. Enable a separate live-start notification for this host? It is off by default and can be changed in Following.',
    notNow: 'Not now',
    enable: 'Enable',
    switchLabel: 'Followed host live reminders',
    errorTitle: 'Unable to update',
    errorBody: 'Could not change live reminders. Please try again later.',
  },
  relationships: {
    title: 'Followers / Following',
  },
  common: {
    emptyBio: 'No introduction yet.',
  },
  actions: {
    cancel: 'Cancel',
    confirmUnfollow: 'Unfollow',
    failedBody: 'Please try again.',
    failedTitle: 'Unable to update follow status',
    follow: 'Follow',
    messageUser: 'Message {{name}}',
    ok: 'OK',
    unfollow: 'Following',
    unfollowConfirmBody: 'This person will be removed from your Following list.',
    unfollowConfirmTitle: 'Unfollow this person?',
  },
  followers: {
    title: 'Followers',
    loading: 'Loading followers...',
    error: 'Unable to load followers right now.',
    empty: 'No followers yet.',
    retry: 'Try again',
    actions: {
      back: 'Back',
    },
  },
  following: {
    title: 'Following',
    loading: 'Loading following...',
    error: 'Unable to load following right now.',
    empty: 'You are not following anyone yet.',
    retry: 'Try again',
    actions: {
      back: 'Back',
    },
  },
};
