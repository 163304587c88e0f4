/**
 * Khmer text for inviting friends by code and browsing who joined, where a branch can be opened to
 * show whom {{name}} invited. Copy failures are worded separately for the code and for the link.
 * The shareAppUnavailable text says the link is already copied, so it is true only after a
 * successful copy. An account without a phone number gets phoneRequired instead of a code.
 */
export const inviteFriends = {
  inviteFriends: {
    title: 'អញ្ជើញមិត្តភក្តិ',
    invited: 'បានអញ្ជើញមិត្ត {{count}} នាក់',
    guestName: 'អ្នកប្រើ ORLAVO',
    shareCode: 'ចែករំលែកកូដជាមួយមិត្ត',
    inviteCode: 'កូដអញ្ជើញរបស់អ្នក',
    invitationHistory: 'ប្រវត្តិអញ្ជើញ',
    emptyHistory: 'មិនទាន់មាននរណាចូលរួមដោយប្រើកូដរបស់អ្នកទេ។',
    shareWith: 'ចែករំលែកតាម',
    actions: {
      back: 'ត្រឡប់',
      share: 'ចែករំលែក',
      copy: 'ចម្លង',
      viewAll: 'មើលទាំងអស់',
      retry: 'ព្យាយាមម្ដងទៀត',
      retryBranch: 'ផ្ទុកមិនបាន។ ព្យាយាមម្ដងទៀត',
      loadMore: 'មើលបន្ថែម',
      expandBranch: 'បង្ហាញអ្នកដែល {{name}} បានអញ្ជើញ',
      collapseBranch: 'លាក់អ្នកដែល {{name}} បានអញ្ជើញ',
    },
    errors: {
      phoneRequired: 'ភ្ជាប់លេខទូរស័ព្ទទៅគណនី ដើម្បីទទួលបានកូដអញ្ជើញ។',
    },
    toasts: {
      codeCopied: 'បានចម្លងកូដអញ្ជើញ។',
      codeCopyFailed: 'មិនអាចចម្លងកូដបានទេ។ សូមព្យាយាមម្ដងទៀត។',
      copyFailed: 'មិនអាចចម្លងតំណបានទេ។ សូមព្យាយាមម្ដងទៀត។',
      shareAppUnavailable: 'មិនអាចបើកកម្មវិធីនោះបានទេ។ តំណត្រូវបានចម្លងរួច អ្នកអាចបិទភ្ជាប់វាបាន។',
      domesticShareUnavailable: 'មិនទាន់អាចចែករំលែកក្នុងតំបន់របស់អ្នកបានទេ។ សូមចម្លងកូដជំនួសវិញ។',
    },
  },
};
