/**
 * Khmer text for the onboarding step that asks which topic matters most to the user. The title is
 * cut into before, highlight and after so the middle can be styled; joined without spaces they
 * read as one question. Progress is the fixed text "1 / 2", so it must be edited by hand if the
 * number of steps changes.
 */
export const onboarding = {
  interest: {
    actions: {
      continue: 'បន្ត',
      skip: 'រំលង',
    },
    description: 'ជ្រើសរើសអ្វីដែលសំខាន់បំផុតសម្រាប់អ្នកនៅពេលនេះ។',
    progress: '1 / 2',
    title: {
      before: 'តើអ្នកចង់',
      highlight: 'ស្វែងយល់មុន',
      after: '?',
    },
    options: {
      love: {
        title: 'ស្នេហា',
        description: 'យល់ពីទំនាក់ទំនងរបស់អ្នក',
      },
      career: {
        title: 'អាជីព',
        description: 'ស្វែងយល់ពីផ្លូវអនាគតរបស់អ្នក',
      },
      wealth: {
        title: 'ហិរញ្ញវត្ថុ',
        description: 'រកឃើញឱកាសហិរញ្ញវត្ថុ',
      },
      personalGrowth: {
        title: 'អភិវឌ្ឍខ្លួន',
        description: 'បញ្ចេញសក្តានុពលរបស់អ្នក',
      },
      currentStatus: {
        title: 'ស្ថានភាព',
        description: 'មើលអ្វីដែលកំពុងផ្លាស់ប្ដូរ',
      },
      comprehensive: {
        title: 'ទិដ្ឋភាពរួម',
        description: 'មើលរូបភាពទាំងមូល',
      },
    },
  },
};
