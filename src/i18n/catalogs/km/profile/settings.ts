/**
 * Khmer text for settings, the language screen and the about page. The about sections form an
 * array, so they are found by position and their order matters; adding one in the middle shifts
 * those after it. The last section says readings are for reflection and entertainment and do not
 * replace medical, legal or financial advice, so keep that meaning when rewording.
 */
export const settings = {
  settings: {
    title: 'ការកំណត់',
    rows: {
      accountManagement: 'ការគ្រប់គ្រងគណនី',
      messageNotifications: 'សារ',
      marketingNotifications: 'ព័ត៌មាន និងការផ្ដល់ជូន',
      aboutUs: 'អំពី ORLAVO',
      userAgreement: 'កិច្ចព្រមព្រៀងអ្នកប្រើ',
      privacyPolicy: 'គោលការណ៍ឯកជនភាព',
      versionInformation: 'កំណែ',
    },
    logout: 'ចាកចេញ',
    confirmLogout: {
      title: 'ចាកចេញឬ?',
      body: 'ប្រវត្តិរូប និងកាក់របស់អ្នកនៅតែមានក្នុងគណនី។',
    },
    actions: {
      cancel: 'បោះបង់',
      confirm: 'ចាកចេញ',
    },
  },
  languageScreen: {
    title: 'ភាសា',
  },
  about: {
    title: 'អំពី ORLAVO',
    heroTitle: 'ORLAVO',
    heroBody: 'ហោរាសាស្ត្រ តារ៉ូ និងប៉ាជី ជាមួយអ្នកដែលអានវាជាមួយអ្នក។',
    sections: [
      {
        title: 'មេឃផ្ទាល់ខ្លួនរបស់អ្នក',
        body: 'ជោគវាសនាប្រចាំថ្ងៃ តារាង និងការទស្សន៍ទាយ គណនាពីថ្ងៃ ម៉ោង និងទីកន្លែងកំណើតរបស់អ្នក។',
      },
      {
        title: 'តែងតែមានអ្នកឱ្យសួរ',
        body: 'ជជែកជាមួយតួអង្គ AI គ្រប់ពេល ឬពិគ្រោះជាមួយគ្រូតាមសារ ឬសំឡេង។',
      },
      {
        title: 'ស្ដាប់ដោយចិត្ត តែកុំជឿទាំងស្រុង',
        body: 'ការទស្សន៍ទាយសម្រាប់ពិចារណា និងកម្សាន្ត មិនជំនួសដំបូន្មានវេជ្ជសាស្ត្រ ច្បាប់ ឬហិរញ្ញវត្ថុទេ។',
      },
    ],
  },
};
