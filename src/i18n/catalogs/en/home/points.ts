/**
 * Supplies the text of the points screen, where a user checks in daily, starts tasks and claims
 * beans for them. The wording follows that order: signInButton becomes checkedInButton after a
 * check-in, and a finished task goes from claimButton to completed, with a separate error for a
 * failed check-in, start or claim. streakLabelDay is only the number, shown with
 * streakLabelPrefix: "Days in a row" and 3. The rules state behaviour that has to hold, such as
 * same-day claiming and a streak that restarts after a missed day. Their bodies contain line
 * breaks, which the view must preserve.
 */
export const points = {
  pointsCenter: {
    screenTitle: 'Points Center',
    back: 'Back',
    instructionsButton: 'Rules',
    loading: 'Loading your beans…',
    myOrlavocoins: 'My beans',
    streakLabelPrefix: 'Days in a row',
    streakLabelDay: '{{days}}',
    signInButton: 'Check in',
    checkedInButton: 'Checked in today',
    rewardStatuses: {
      day: 'Day {{day}}',
      signed: 'Done',
    },
    taskCenterTitle: 'Today’s tasks',
    taskCenterSubtitle: 'Start one here, then come back for your beans',
    tasks: {
      liveRoomVisit: {
        title: 'Visit a room',
        description: 'Drop in on a live or party room',
        cta: 'Go',
      },
      masterProfileVisit: {
        title: 'Meet a master',
        description: 'Open a master’s profile',
        cta: 'Go',
      },
      dailyReading: {
        title: 'Daily reading',
        description: 'Read an article from the home page',
        cta: 'Read',
      },
    },
    claimButton: 'Claim',
    completed: 'Claimed',
    rewardModal: {
      title: 'Well done!',
      rewardLabel: 'Beans',
      ok: 'OK',
    },
    errors: {
      checkIn: 'Couldn’t check in. Please try again.',
      start: 'Couldn’t start the task. Please try again.',
      claim: 'Couldn’t claim the beans. Please try again.',
    },
    instructionsScreenTitle: 'Rules',
    instructions: {
      items: {
        core: {
          title: 'Earning beans',
          body: '【Check in】\nCheck in once a day. The calendar shows what each of the seven days brings.\n【Tasks】\nStart a task in the Points Center, do it, and come back to claim its beans. Visits from before you started don’t count.',
        },
        expiry: {
          title: 'What expires',
          body: 'Tasks are new every day, so claim their beans on the same day.\nIf you miss a check-in, your streak starts again.',
        },
        upgrade: {
          title: 'Changes',
          body: 'Tasks and rewards may change. The Points Center always shows the current ones.',
        },
      },
      signature: 'The ORLAVO team',
      footnote: 'Beans are not ORLAVO Coins, and have no cash value.',
    },
  },
};
