/**
 * Supplies Khmer text for earning points through daily check-ins and tasks. The tasks share the
 * fields title, description and cta, so one row layout fits them all. The rules text makes
 * promises the feature has to keep: a visit made before starting a task does not count, points are
 * claimed the same day, and a missed day restarts the streak. Its bodies contain \n, so line
 * breaks must survive display. The myOrlavocoins label speaks of points, which the footnote
 * separates from coins and cash. The streakLabelDay text is the bare number: 5 days gives "5".
 */
export const points = {
  pointsCenter: {
    screenTitle: 'មជ្ឈមណ្ឌលពិន្ទុ',
    back: 'ត្រឡប់',
    instructionsButton: 'ច្បាប់',
    loading: 'កំពុងផ្ទុកពិន្ទុ…',
    myOrlavocoins: 'ពិន្ទុរបស់ខ្ញុំ',
    streakLabelPrefix: 'ចំនួនថ្ងៃជាប់គ្នា',
    streakLabelDay: '{{days}}',
    signInButton: 'ចុះវត្តមាន',
    checkedInButton: 'បានចុះវត្តមានថ្ងៃនេះ',
    rewardStatuses: {
      day: 'ថ្ងៃទី{{day}}',
      signed: 'រួច',
    },
    taskCenterTitle: 'កិច្ចការថ្ងៃនេះ',
    taskCenterSubtitle: 'ចាប់ផ្ដើមនៅទីនេះ រួចត្រឡប់មកទទួលពិន្ទុ',
    tasks: {
      liveRoomVisit: {
        title: 'ចូលមើលបន្ទប់',
        description: 'ចូលបន្ទប់ផ្សាយផ្ទាល់ ឬបន្ទប់សំឡេង',
        cta: 'ទៅ',
      },
      masterProfileVisit: {
        title: 'ស្គាល់គ្រូ',
        description: 'បើកមើលប្រវត្តិរូបគ្រូ',
        cta: 'ទៅ',
      },
      dailyReading: {
        title: 'អានប្រចាំថ្ងៃ',
        description: 'អានអត្ថបទពីទំព័រដើម',
        cta: 'អាន',
      },
    },
    claimButton: 'ទទួល',
    completed: 'បានទទួល',
    rewardModal: {
      title: 'ល្អណាស់!',
      rewardLabel: 'ពិន្ទុ',
      ok: 'យល់ព្រម',
    },
    errors: {
      checkIn: 'ចុះវត្តមានមិនបានទេ។ សូមព្យាយាមម្ដងទៀត។',
      start: 'ចាប់ផ្ដើមកិច្ចការមិនបានទេ។ សូមព្យាយាមម្ដងទៀត។',
      claim: 'ទទួលពិន្ទុមិនបានទេ។ សូមព្យាយាមម្ដងទៀត។',
    },
    instructionsScreenTitle: 'ច្បាប់',
    instructions: {
      items: {
        core: {
          title: 'របៀបសន្សំពិន្ទុ',
          body: '【ចុះវត្តមាន】\nចុះវត្តមានមួយថ្ងៃម្ដង។ ប្រតិទិនបង្ហាញរង្វាន់ទាំងប្រាំពីរថ្ងៃ។\n【កិច្ចការ】\nចាប់ផ្ដើមកិច្ចការនៅមជ្ឈមណ្ឌលពិន្ទុ បំពេញវា រួចត្រឡប់មកទទួលពិន្ទុ។ ការចូលមើលមុនពេលចាប់ផ្ដើមមិនត្រូវបានរាប់ទេ។',
        },
        expiry: {
          title: 'សុពលភាព',
          body: 'កិច្ចការផ្លាស់ប្ដូររាល់ថ្ងៃ សូមទទួលពិន្ទុក្នុងថ្ងៃនោះ។\nបើខកខានមួយថ្ងៃ ការរាប់នឹងចាប់ផ្ដើមឡើងវិញ។',
        },
        upgrade: {
          title: 'ការផ្លាស់ប្ដូរ',
          body: 'កិច្ចការ និងរង្វាន់អាចផ្លាស់ប្ដូរ។ មជ្ឈមណ្ឌលពិន្ទុតែងបង្ហាញព័ត៌មានថ្មីបំផុត។',
        },
      },
      signature: 'ក្រុមការងារ ORLAVO',
      footnote: 'ពិន្ទុមិនមែនជា ORLAVO Coins ហើយមិនអាចប្ដូរជាសាច់ប្រាក់បានទេ។',
    },
  },
};
