/**
 * Khmer wording for starting a paid consultation from a master's page, by text or by voice. The
 * two notices describe different billing: text is paid once for the whole consultation when the
 * question is sent and refunded if the master does not answer in time, while voice deducts coins
 * during a connected call and ends when they run out. The voice agreement line is built from
 * agreementPrefix, agreementName and agreementSuffix, so the name can stand apart. Other catalogs
 * in this folder also start at detail, and text-room.ts adds to detail.textChat, so combining them
 * needs a merge of nested keys.
 */
export const consult = {
  detail: {
    follow: {
      errorTitle: 'មិនអាចកែប្រែបានទេ',
      errorBody: 'សូមព្យាយាមម្ដងទៀតបន្តិចក្រោយ។',
    },
    profilePopup: {
      viewProfile: 'មើលប្រវត្តិរូប',
      country: {
        china: 'ចិន',
        malaysia: 'ម៉ាឡេស៊ី',
      },
    },
    states: {
      loading: 'កំពុងផ្ទុក...',
    },
    safety: {
      reportUserModalTitle: 'រាយការណ៍អ្នកប្រើនេះ',
      reportReason: {
        suspected_fraud: 'សង្ស័យថាបោកប្រាស់',
      },
    },
    textChat: {
      placeholder: 'សរសេរសំណួររបស់អ្នក',
      sending: 'កំពុងផ្ញើ...',
      retry: 'ព្យាយាមម្ដងទៀត',
      errorBody: 'មិនអាចបើកការពិគ្រោះនេះបានទេ។ សូមព្យាយាមម្ដងទៀត។',
      selfBody: 'អ្នកមិនអាចពិគ្រោះជាមួយខ្លួនឯងបានទេ។',
      profileRequired: 'សូមបំពេញប្រវត្តិរូបកំណើតមុនចាប់ផ្ដើម។',
      composer: {
        selectProfile: 'ជ្រើសប្រវត្តិរូប',
      },
      consult: {
        title: 'ពិគ្រោះតាមសារ',
        pricePerSession: '{{price}} / លើក',
        questionRequired: 'សូមសរសេរសំណួរជាមុនសិន។',
        paymentMethod: 'វិធីបង់ប្រាក់',
        orlavocoin: 'ORLAVO Coins',
        balance: 'សមតុល្យ',
        noticeTitle: 'គួរដឹង',
        relatedRules: 'វិធាននៃការពិគ្រោះ',
        consultNow: 'ពិគ្រោះឥឡូវ',
        noticeOne: 'អ្នកបង់តែម្ដងសម្រាប់ការពិគ្រោះទាំងមូល នៅពេលផ្ញើសំណួរ។',
        noticeTwo: 'បើគ្រូមិនឆ្លើយទាន់ពេល កាក់នឹងត្រូវប្រគល់ជូនវិញ។',
        noticeThree: 'គ្រូនឹងឃើញប្រវត្តិរូបកំណើតដែលអ្នកជ្រើស។',
        noticeFour: 'ការពិគ្រោះបញ្ចប់ នៅពេលអស់ចំនួនចម្លើយ ឬអស់ពេល។',
      },
    },
    voiceConsult: {
      pageTitle: 'ពិគ្រោះតាមសំឡេង',
      paymentTitle: 'វិធីបង់ប្រាក់',
      orlavocoin: 'ORLAVO Coins',
      balance: 'សមតុល្យ៖ {{amount}}',
      noticeTitle: 'គួរដឹង',
      agreementPrefix: 'ដោយហៅ អ្នកយល់ព្រមតាម',
      agreementName: 'កិច្ចព្រមព្រៀងពិគ្រោះតាមសំឡេង',
      agreementSuffix: '។',
      consultNow: 'ពិគ្រោះឥឡូវ',
      noticeOne: 'គិតថ្លៃតែនៅពេលការហៅបានភ្ជាប់ប៉ុណ្ណោះ។',
      noticeTwo: 'កាក់ត្រូវកាត់ក្នុងពេលហៅ តាមតម្លៃដែលបានបង្ហាញ។',
      noticeThree: 'ការហៅបញ្ចប់នៅពេលអស់កាក់។ អ្នកអាចបិទបានគ្រប់ពេល។',
      noticeFour: 'កុំប្រាប់ពាក្យសម្ងាត់ ឬបង់ប្រាក់ក្រៅ ORLAVO។',
    },
    consult: {
      unavailable: 'គ្រូមិនអាចទទួលការពិគ្រោះប្រភេទនេះបានទេនៅពេលនេះ។',
    },
  },
};
