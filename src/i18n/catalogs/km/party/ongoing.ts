/**
 * Khmer text for consultations in progress, separating a wait for the first reply from an active
 * chat or call. In timeLeft, 90 minutes must arrive as hours 1 and minutes 30.
 */
export const ongoing = {
  ongoingConsultations: {
    title: 'ការពិគ្រោះកំពុងដំណើរការ',
    entryTitle: 'កំពុងពិគ្រោះ',
    loading: 'កំពុងផ្ទុកការពិគ្រោះ...',
    empty: 'ឥឡូវនេះគ្មានការពិគ្រោះទេ។',
    error: 'មិនអាចផ្ទុកការពិគ្រោះរបស់អ្នកបានទេ។',
    firstReplyPending: 'រង់ចាំចម្លើយដំបូង',
    waitingBody: 'គ្រូនឹងឆ្លើយឆាប់ៗ។',
    textActiveBody: 'ចុចដើម្បីបន្តជជែក។',
    voiceActive: 'កំពុងហៅជាសំឡេង',
    timeLeft: 'សល់ {{hours}} ម៉ោង {{minutes}} នាទី',
    backA11y: 'ត្រឡប់',
  },
};
