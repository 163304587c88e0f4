/**
 * Khmer wording for the VIP centre, whose popup announces benefits still being prepared.
 */
export const vip = {
  vipCenter: {
    title: 'មជ្ឈមណ្ឌល VIP',
    popupTitle: 'អ្វីពិសេសជិតមកដល់ហើយ',
    popupBody: 'យើងកំពុងរៀបចំអត្ថប្រយោជន៍ VIP។ សូមត្រឡប់មកមើលម្ដងទៀតឆាប់ៗ។',
  },
};
