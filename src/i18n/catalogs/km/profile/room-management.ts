/**
 * Khmer text for a host's block list and the history of moderation in past rooms. In the heading,
 * a count of 3 with a max of 50 shows as 3/50. The footer's limit of 10 recent rooms is written
 * into the sentence, so it must be edited if that limit changes. Most recordActions come in pairs
 * of applying and lifting a measure; remove has no opposite.
 */
export const roomManagement = {
  liveRoomManagement: {
    titles: {
      home: 'គ្រប់គ្រងបន្ទប់',
      blacklist: 'អ្នកដែលបានទប់ស្កាត់',
      records: 'ប្រវត្តិគ្រប់គ្រង',
    },
    home: {
      about: 'រក្សាបន្ទប់របស់អ្នកឱ្យរួសរាយ៖ មើលអ្នកដែលអ្នកបានទប់ស្កាត់ និងអ្វីដែលបានធ្វើក្នុងបន្ទប់នីមួយៗ។',
      blacklist: 'អ្នកដែលបានទប់ស្កាត់',
      records: 'ប្រវត្តិគ្រប់គ្រង',
    },
    actions: {
      back: 'ត្រឡប់',
      retry: 'ព្យាយាមម្ដងទៀត',
      block: 'ទប់ស្កាត់',
      unblock: 'ឈប់ទប់ស្កាត់',
    },
    errors: {
      loadFailed: 'មិនអាចផ្ទុកបានទេ។ សូមព្យាយាមម្ដងទៀត។',
      updateBlacklistFailed: 'មិនអាចធ្វើបច្ចុប្បន្នភាពបញ្ជីបានទេ។ សូមព្យាយាមម្ដងទៀត។',
    },
    records: {
      empty: 'មិនទាន់មានប្រវត្តិទេ។',
      footer: 'បង្ហាញតែបន្ទប់ 10 ចុងក្រោយរបស់អ្នក។',
      sessionFallback: 'បន្ទប់មុន',
      host: 'ភ្ញៀវ',
    },
    recordActions: {
      chatMute: 'បិទការជជែក',
      chatUnmute: 'អនុញ្ញាតការជជែក',
      micBan: 'ហាមមីក្រូហ្វូន',
      micUnban: 'អនុញ្ញាតមីក្រូហ្វូន',
      messageHide: 'លាក់សារ',
      messageUnhide: 'បង្ហាញសារ',
      remove: 'ដកចេញពីបន្ទប់',
      globalBlock: 'បានទប់ស្កាត់',
      globalUnblock: 'បានឈប់ទប់ស្កាត់',
    },
    blacklist: {
      heading: 'បានទប់ស្កាត់ ({{count}}/{{max}})',
      empty: 'អ្នកមិនទាន់ទប់ស្កាត់នរណាទេ។',
      noMore: 'អស់ហើយ។',
      unblockSuccess: 'បានឈប់ទប់ស្កាត់។',
    },
  },
};
