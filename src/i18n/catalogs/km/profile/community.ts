/**
 * Khmer text for showing, saving and sharing a community QR code. The mainland group is labelled
 * as WeChat and the overseas one as WhatsApp. A refused photo permission has its own toast because
 * the user can fix it, unlike a general save failure.
 */
export const community = {
  community: {
    loading: 'កំពុងផ្ទុក…',
    error: 'សហគមន៍មិនអាចប្រើបានទេ។',
    empty: 'មិនទាន់មានកូដ QR សហគមន៍ទេ។',
    hint: 'កំពុងប្រើទូរសព្ទនេះ? រក្សាទុករូបភាព រួចជ្រើសវាពីរូបថតរបស់អ្នកពេលស្កេន។',
    groupLabel: {
      mainland: 'ក្រុម WeChat',
      overseas: 'ក្រុម WhatsApp',
    },
    actions: {
      back: 'ត្រឡប់',
      retry: 'ព្យាយាមម្ដងទៀត',
      save: 'រក្សាទុករូប',
      saving: 'កំពុងរក្សាទុក…',
      share: 'ចែករំលែក',
      sharing: 'កំពុងចែករំលែក…',
      shareDialogTitle: 'ចែករំលែកកូដ QR សហគមន៍',
    },
    toasts: {
      saved: 'បានរក្សាទុកក្នុងរូបថតរបស់អ្នក។',
      permissionDenied: 'មិនអាចរក្សាទុកកូដ QR បានទេ។ សូមអនុញ្ញាតឱ្យចូលប្រើរូបថត។',
      saveFailed: 'មិនអាចរក្សាទុកកូដ QR បានទេ។',
      shareFailed: 'មិនអាចចែករំលែកកូដ QR បានទេ។',
    },
  },
};
