/**
 * Khmer additions to detail.textChat for an open consultation: replying, ending and loading
 * history.
 */
export const textRoom = {
  detail: {
    textChat: {
      messageMenu: {
        acknowledge: 'យល់ព្រម',
      },
      replyPlaceholder: 'សរសេរចម្លើយរបស់អ្នក',
      endFailed: 'មិនអាចបញ្ចប់ការពិគ្រោះបានទេ។ សូមព្យាយាមម្ដងទៀត។',
      historyFailed: 'មិនអាចផ្ទុកសារមុនៗបានទេ។',
    },
  },
};
