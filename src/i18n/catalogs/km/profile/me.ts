/*
 * Supplies the Khmer text for the user's own profile page. Zodiac names are borrowed from account,
 * so the page and the profile editor share one list.
 */
import { account } from './account';

/**
 * The zodiac value is read while this module loads, so account must already be initialised; an
 * import from account back to this module could break that. The masterCard keys not_applied and
 * pending are status codes, with the same title but a different subtitle and action. The
 * userEarnings part here complements the one in earnings.ts.
 */
export const me = {
  me: {
    notifications: 'សារ',
    edit: 'កែ',
    bioPrompt: 'និយាយអ្វីមួយអំពីខ្លួនអ្នក',
    zodiac: account.editMyInfo.zodiac,
    stats: {
      followers: 'អ្នកតាមដាន',
      following: 'កំពុងតាមដាន',
    },
    masterCard: {
      not_applied: {
        title: 'ក្លាយជាគ្រូ',
        subtitle: 'ទស្សន៍ទាយឱ្យអ្នកដទៃ និងរកចំណូល',
        actionLabel: 'ដាក់ពាក្យ',
      },
      pending: {
        title: 'ក្លាយជាគ្រូ',
        subtitle: 'យើងកំពុងពិនិត្យពាក្យសុំរបស់អ្នក',
        actionLabel: 'កំពុងពិនិត្យ',
      },
    },
    liveEarningsCard: {
      title: 'ចំណូលពីការផ្សាយ',
    },
    walletCard: {
      title: 'កាបូបលុយ',
      actionLabel: 'បញ្ចូលកាក់',
    },
    service: {
      title: 'កន្លែងរបស់ខ្ញុំ',
      rows: {
        myOrders: 'ការបញ្ជាទិញ',
        personalProfile: 'ព័ត៌មានខ្ញុំ',
        myVouchers: 'ប័ណ្ណ',
        myReports: 'របាយការណ៍',
        scan: 'ស្កេន',
        inviteCode: 'អញ្ជើញមិត្តភក្តិ',
        history: 'អន្តរកម្មដែលបានចូល',
        liveRoomManagement: 'បន្ទប់ផ្សាយរបស់ខ្ញុំ',
        community: 'សហគមន៍',
        language: 'ភាសា',
        settings: 'ការកំណត់',
      },
    },
    pendingModal: {
      title: 'កំពុងពិនិត្យពាក្យសុំរបស់អ្នក',
      body: 'យើងអានពាក្យសុំនីមួយៗដោយយកចិត្តទុកដាក់ ហើយនឹងប្រាប់អ្នកភ្លាមៗពេលមានលទ្ធផល។',
      confirm: 'យល់ព្រម',
    },
  },
  userEarnings: {
    screen: {
      title: 'ចំណូលពីការផ្សាយផ្ទាល់',
    },
    card: {
      withdraw: 'ដកប្រាក់',
    },
  },
};
