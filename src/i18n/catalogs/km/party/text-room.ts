import { general as chat } from '../chat/general';

export const textRoom = {
  detail: {
    textChat: {
      connecting: 'កំពុងភ្ជាប់...',
      emptyBody: 'សូមជម្រាបសួរ ហើយសួរសំណួររបស់អ្នក។',
      sendMessage: 'ផ្ញើសារ',
      thinking: 'កំពុងវាយ...',
      blocked: 'មិនបានផ្ញើទេ ព្រោះមានម្ខាងបានទប់ស្កាត់ម្ខាងទៀត។',
      failed: 'មិនបានផ្ញើ',
      errorTitle: 'មិនអាចជជែកបានទេ',
      openChart: 'បើកតារាង',
      openChartA11y: 'បើកតារាងក្នុងសារនេះ',
      openChartLabel: '{{mode}} របស់ {{names}}',
      openChartProfileSeparator: ' និង ',
      composer: {
        chartModeButton: 'ជ្រើសប្រភេទតារាង',
        selectProfilePair: 'ជ្រើសប្រវត្តិរូប (2 នាក់)',
        clearSelectedProfile: 'សម្អាតប្រវត្តិរូបដែលបានជ្រើស',
        chartModes: chat.composer.chartModes,
      },
      consultationCard: {
        status: {
          waiting_reply: 'កំពុងរង់ចាំចម្លើយ',
          in_progress: 'កំពុងពិគ្រោះ',
          ended: 'បានបញ្ចប់',
        },
        body: {
          waiting_reply: 'សំណួរបានទៅដល់ហើយ។ គ្រូនឹងឆ្លើយក្នុងពេលឆាប់ៗ។',
          in_progress: 'ការពិគ្រោះបានបើកសម្រាប់សំណួរ និងចម្លើយ។',
          ended: 'ការពិគ្រោះនេះបានបញ្ចប់ហើយ។',
        },
        deadline: 'បើករហូតដល់ {{value}}',
        deadlineRemaining: 'នៅសល់ {{hours}} ម៉ោង {{minutes}} នាទី',
        firstReplyRemaining: 'ចម្លើយដំបូងក្នុងរយៈពេល {{minutes}}:{{seconds}}',
        firstReplyAwaitingConfirmation: 'កំពុងពិនិត្យចម្លើយដំបូង...',
        firstReplyTimedOut: 'គ្រូមិនបានឆ្លើយទាន់ពេលទេ ដូច្នេះកាក់ត្រូវបានប្រគល់ជូនវិញ។',
        remainingRepliesBadge: 'នៅសល់ {{count}} ចម្លើយ',
        remainingRepliesBadge_one: 'នៅសល់ {{count}} ចម្លើយ',
        end: 'បញ្ចប់',
        reportAndBlock: 'រាយការណ៍ និងទប់ស្កាត់',
        confirmLeave: {
          unfinishedBody: 'បញ្ចប់ការពិគ្រោះឥឡូវនេះឬ? ពេលដែលនៅសល់នឹងបាត់បង់។',
          cancel: 'បន្តជជែក',
          confirm: 'បញ្ចប់',
        },
      },
      messageMenu: {
        copy: 'ចម្លង',
        report: 'រាយការណ៍',
        reportSuccessTitle: 'បានផ្ញើរបាយការណ៍',
        reportSuccessBody: 'សូមអរគុណ។ យើងនឹងពិនិត្យមើល។',
        reportErrorTitle: 'មិនអាចផ្ញើរបាយការណ៍បានទេ',
        reportErrorBody: 'សូមព្យាយាមម្ដងទៀតបន្តិចទៀត។',
        acknowledge: 'យល់ព្រម',
      },
      replyPlaceholder: 'សរសេរចម្លើយរបស់អ្នក',
      endFailed: 'មិនអាចបញ្ចប់ការពិគ្រោះបានទេ។ សូមព្យាយាមម្ដងទៀត។',
      historyFailed: 'មិនអាចផ្ទុកសារមុនៗបានទេ។',
    },
  },
  voiceRoom: {
    errors: {
      blacklistLimitReached: 'បញ្ជីទប់ស្កាត់របស់អ្នកពេញហើយ។ សូមដោះការទប់ស្កាត់នរណាម្នាក់សិន។',
    },
  },
};
