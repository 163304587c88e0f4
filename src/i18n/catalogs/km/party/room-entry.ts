export const roomEntry = {
  voiceRoom: {
    a11y: {
      acceptInvite: 'ទទួលការអញ្ជើញ',
      dismissInvite: 'បិទការអញ្ជើញ',
      expandMinimizedRoom: 'ត្រឡប់ទៅបន្ទប់',
      exitMinimizedRoom: 'ចាកចេញពីបន្ទប់',
    },
    errors: {
      activeRoomCreationBlocked: 'សូមចាកចេញពីបន្ទប់បច្ចុប្បន្នសិន។',
      hostActiveRoomJoinBlocked: 'សូមបិទបន្ទប់របស់អ្នក មុនចូលបន្ទប់ផ្សេង។',
      inviteLoad: 'មិនអាចបើកការអញ្ជើញនេះបានទេ។',
    },
    inviteSheet: {
      copy: 'អ្នកត្រូវបានអញ្ជើញឱ្យអង្គុយនៅ {{roomTitle}}។',
      defaultRoomTitle: 'បន្ទប់នេះ',
      accept: 'ចូលរួមឥឡូវ',
      joinCopy: 'អ្នកត្រូវបានអញ្ជើញចូល {{roomTitle}}។',
      join: 'ចូលឥឡូវ',
    },
    permission: {
      microphoneTitle: 'ត្រូវការសិទ្ធិប្រើមីក្រូហ្វូន',
      microphoneBody: 'សូមអនុញ្ញាតមីក្រូហ្វូនក្នុងការកំណត់ ដើម្បីឱ្យអ្នកដទៃឮអ្នក។',
      openSettings: 'បើកការកំណត់',
      cancel: 'បោះបង់',
    },
    toast: {
      blockedHostRoom: 'អ្នកបានទប់ស្កាត់ម្ចាស់បន្ទប់នេះ។ សូមដោះការទប់ស្កាត់ ដើម្បីចូល។',
      removedByBlock: 'អ្នកមិនអាចចូលបន្ទប់នេះបានទេ។',
      removedFromRoom: 'ម្ចាស់បន្ទប់បានដកអ្នកចេញពីបន្ទប់នេះ។',
    },
  },
};
