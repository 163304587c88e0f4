/**
 * Khmer text for the order list, covering consultations and tarot packs. Tabs and statuses use
 * different keys for the same state: tabs.onGoing and status.inProcess show identical wording, so
 * change them together. Tarot packs have their own pair, in use and used up, and a pack moves to
 * the second after its last reading. Its reserved label takes {{count}}, unlike the plain labels
 * beside it.
 */
export const myOrders = {
  myOrders: {
    title: 'ការបញ្ជាទិញរបស់ខ្ញុំ',
    orderNumber: 'លេខបញ្ជាទិញ',
    unassignedMaster: 'មិនមានគ្រូ',
    emptyTitle: 'មិនទាន់មានការបញ្ជាទិញ',
    emptyBody: 'ការជជែក និងការហៅជាមួយគ្រូនឹងបង្ហាញនៅទីនេះ។',
    actions: {
      back: 'ត្រឡប់',
      enter: 'ចូល',
      rate: 'វាយតម្លៃ',
    },
    categories: {
      consultations: 'ការពិគ្រោះ',
      aiServices: 'សេវា AI',
    },
    tabs: {
      all: 'ទាំងអស់',
      onGoing: 'កំពុងដំណើរការ',
      completed: 'បានបញ្ចប់',
      cancelled: 'បានបោះបង់',
    },
    status: {
      inProcess: 'កំពុងដំណើរការ',
      completed: 'បានបញ្ចប់',
      cancelled: 'បានបោះបង់',
    },
    service: {
      textChat: 'ជជែកជាអក្សរ',
      voiceCall: 'ហៅជាសំឡេង',
    },
    tarot: {
      tag: 'តារ៉ូ',
      tabs: {
        inUse: 'កំពុងប្រើ',
        usedUp: 'ប្រើអស់ហើយ',
      },
      status: {
        inUse: 'កំពុងប្រើ',
        usedUp: 'ប្រើអស់ហើយ',
      },
      reserved: 'បានកក់ {{count}}',
      purchased: 'បានទិញ',
      used: 'បានប្រើ',
      remaining: 'នៅសល់',
      emptyActiveTitle: 'គ្មានកញ្ចប់កំពុងប្រើ',
      emptyActiveBody: 'កញ្ចប់តារ៉ូដែលអ្នកទិញនឹងបង្ហាញនៅទីនេះ។',
      emptyExhaustedTitle: 'គ្មានកញ្ចប់ប្រើអស់',
      emptyExhaustedBody: 'កញ្ចប់នឹងផ្លាស់មកទីនេះក្រោយការមើលចុងក្រោយ។',
    },
  },
};
