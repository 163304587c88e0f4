/*
 * Supplies the Khmer wording for two linked screens: the application to become a master, and the
 * centre a master uses afterwards for orders, income, online status and prices. Most of it is
 * plain nested text that a screen looks up by key path. The document types and specialties are
 * taken from kmMasterLabels when the module loads, so this form shows the same names as the other
 * catalogs that read that object. The finished object goes straight into remaining.ts under the
 * key master, without passing through gather as the namespace imports there do.
 */
import { kmMasterLabels } from '../../labels/km';

/**
 * The terms entries are pieces of one sentence: prefix, separator, consultantEntry, agreement,
 * and, platformServiceNorms. The spaces inside separator and around the joining word are part of
 * the text; trimming them would run the pieces together. Some strings state policy, such as a
 * review of 1-3 working days and the acceptance of Malaysian and Chinese identity documents, so
 * they must change when the policy does. The overseas scope reads as Southeast Asia on screen,
 * narrower than its key suggests. Specialty options have separate messages for loading,
 * unavailable, changed and empty for the chosen region.
 */
export const master = {
  becomeAMaster: {
    title: 'ការបញ្ជាក់ជាគ្រូ',
    idTypes: kmMasterLabels.idTypes,
    specialties: kmMasterLabels.specialties,
    actions: {
      back: 'ត្រឡប់ក្រោយ',
      submit: 'ដាក់ស្នើ',
      submitting: 'កំពុងដាក់ស្នើ...',
      retry: 'ព្យាយាមម្ដងទៀត',
    },
    hero: {
      title: 'ចាប់ផ្ដើមដំណើរជួយអ្នកដទៃ',
      subtitleLineOne: 'បំពេញប្រវត្តិវិជ្ជាជីវៈរបស់អ្នក',
      subtitleLineTwo: 'ដើម្បីបម្រើអ្នកប្រើកាន់តែច្រើន។',
    },
    sections: {
      basicInfo: 'ព័ត៌មានមូលដ្ឋាន',
      serviceScope: 'តំបន់សេវាកម្ម',
      professionalSpecialties: 'ជំនាញវិជ្ជាជីវៈ',
      professionalBackground: 'ប្រវត្តិវិជ្ជាជីវៈ',
      certificates: 'វិញ្ញាបនបត្រ',
      certificationInstructions: 'ការណែនាំអំពីការបញ្ជាក់',
    },
    fields: {
      nickname: 'ឈ្មោះហៅក្រៅ',
      realName: 'ឈ្មោះពិត',
      idType: 'ប្រភេទឯកសារ',
      idNumber: 'លេខឯកសារ',
      professionalExperience: 'បទពិសោធន៍ (ឆ្នាំ)',
      introduction: 'ណែនាំខ្លួន',
      serviceIntroduction: 'ណែនាំសេវាកម្ម',
    },
    serviceScopes: {
      china: 'ចិន',
      overseas: 'អាស៊ីអាគ្នេយ៍',
      global: 'ទូទាំងពិភពលោក',
    },
    placeholders: {
      nickname: 'បញ្ចូលឈ្មោះហៅក្រៅ',
      select: 'សូមជ្រើសរើស',
      idNumber: 'បញ្ចូលលេខត្រឹមត្រូវ',
      introduction: 'បង្ហាញភាពពិសេសរបស់អ្នក',
      serviceIntroduction: 'រៀបរាប់សេវាកម្មឱ្យលម្អិត',
    },
    upload: {
      frontOfId: 'ផ្នែកខាងមុខ',
      backOfId: 'ផ្នែកខាងក្រោយ',
      upload: 'ផ្ទុកឡើង',
      uploading: 'កំពុងផ្ទុកឡើង...',
      uploaded: 'បានផ្ទុកឡើង',
      certificateFile: 'ឯកសារវិញ្ញាបនបត្រ',
      uploadCertificateImage: 'ផ្ទុករូបវិញ្ញាបនបត្រឡើង',
    },
    notes: {
      one: 'អ្នកអាចផ្ដល់ការពិគ្រោះបាន ក្រោយទទួលការបញ្ជាក់។',
      two: 'ត្រូវផ្ដល់ព័ត៌មានអត្តសញ្ញាណ និងគុណវុឌ្ឍិត្រឹមត្រូវ។',
      three: 'ការពិនិត្យចំណាយពេល 1-3 ថ្ងៃធ្វើការ។',
      four: 'អ្នកអាចប្ដូរតួនាទីបាន ក្រោយការអនុម័ត។',
      five: 'ទទួលយកឯកសារអត្តសញ្ញាណម៉ាឡេស៊ី និងចិន។',
    },
    terms: {
      accessibilityLabel: 'យល់ព្រមលក្ខខណ្ឌអ្នកប្រឹក្សា',
      prefix: 'ខ្ញុំបានអាន និងយល់ព្រមលើ',
      separator: ' ',
      consultantEntry: 'កិច្ចព្រមព្រៀងចូលរួម',
      agreement: 'របស់អ្នកប្រឹក្សា',
      and: ' និង ',
      platformServiceNorms: 'បទដ្ឋានសេវាកម្មវេទិកា',
    },
    feedback: {
      permissionIdImage: 'សូមអនុញ្ញាតឱ្យចូលប្រើរូបថត ដើម្បីជ្រើសរូបឯកសារ។',
      openPhotoLibraryFailed: 'មិនអាចបើកបណ្ណាល័យរូបថតបានទេ។',
      permissionCertificateImage: 'សូមអនុញ្ញាតឱ្យចូលប្រើរូបថត ដើម្បីជ្រើសរូបវិញ្ញាបនបត្រ។',
      uploadCertificateFailed: 'មិនអាចផ្ទុករូបវិញ្ញាបនបត្រឡើងបានទេ។',
      uploadBothIdPhotos: 'សូមផ្ទុករូបឯកសារទាំងសងខាង មុនពេលដាក់ស្នើ។',
      submitSuccess: 'បានដាក់ពាក្យដោយជោគជ័យ។',
      submitFailed: 'មិនអាចដាក់ពាក្យបានទេ។',
      specialtiesConfigUnavailable: 'មិនអាចបង្ហាញជម្រើសជំនាញបានទេ។ សូមព្យាយាមម្ដងទៀត។',
      specialtiesConfigLoading: 'កំពុងផ្ទុកជម្រើសជំនាញ...',
      specialtiesConfigChanged: 'ជម្រើសជំនាញបានផ្លាស់ប្ដូរ។ សូមពិនិត្យឡើងវិញ។',
      specialtiesEmptyForScope: 'គ្មានជម្រើសជំនាញសម្រាប់តំបន់នេះទេ។',
    },
  },
  masterCenter: {
    fallbackName: 'គ្រូ',
    actions: {
      back: 'ត្រឡប់ក្រោយ',
      notifications: 'ការជូនដំណឹង',
    },
    stats: {
      textOrders: 'ជជែក',
      voiceOrders: 'ការហៅ',
      followers: 'អ្នកតាមដាន',
      following: 'កំពុងតាមដាន',
    },
    income: {
      title: 'សមតុល្យសរុប',
      today: 'ថ្ងៃនេះ',
      consultationTab: 'ពិគ្រោះ',
      liveTab: 'ផ្សាយផ្ទាល់',
    },
    status: {
      online: 'អនឡាញ',
      offline: 'ក្រៅបណ្ដាញ',
    },
    sections: {
      serviceManagement: 'សេវាកម្មរបស់ខ្ញុំ',
    },
    links: {
      priceSettings: 'កំណត់តម្លៃ',
    },
    management: {
      textChat: 'ជជែកជាអក្សរ',
      voiceCall: 'ហៅជាសំឡេង',
    },
    wallet: {
      withdraw: 'ដកប្រាក់',
      viewDetails: 'ព័ត៌មានលម្អិត',
    },
    services: {
      language: 'ភាសា',
      settings: 'ការកំណត់',
    },
    errors: {
      updateTitle: 'មិនអាចប្ដូរស្ថានភាពសេវាកម្មបានទេ',
      updateBody: 'សូមព្យាយាមម្ដងទៀតបន្តិចទៀត។',
    },
  },
};
