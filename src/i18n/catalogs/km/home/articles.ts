/**
 * Supplies Khmer text for reading and searching articles. The article errors separate an article
 * that cannot be viewed now, an incoming link that lacks the article's information, and a link
 * that will not open. The search texts likewise keep an empty result, which suggests other words,
 * apart from a failed load, which offers a retry.
 */
export const articles = {
  article: {
    fallbackTitle: 'អត្ថបទ',
    loadingFallback: 'កំពុងផ្ទុកអត្ថបទ…',
    imageLoadFailed: 'មិនអាចផ្ទុករូបភាពនេះបានទេ។',
    errors: {
      title: 'មិនអាចបើកអត្ថបទបានទេ',
      detailUnavailable: 'អត្ថបទនេះមិនអាចមើលបាននៅពេលនេះទេ។',
      missingInformation: 'តំណនេះខ្វះព័ត៌មានអត្ថបទ។',
      linkUnavailable: 'មិនអាចបើកតំណបានទេ។',
    },
    actions: {
      retry: 'ព្យាយាមម្ដងទៀត',
      back: 'ត្រឡប់',
    },
  },
  search: {
    screenTitle: 'ស្វែងរក',
    placeholder: 'ស្វែងរកអត្ថបទ',
    clearInput: 'សម្អាតពាក្យស្វែងរក',
    cancel: 'បោះបង់',
    historyTitle: 'ការស្វែងរកថ្មីៗ',
    clearHistory: 'សម្អាត',
    hotTitle: 'អានច្រើនជាងគេ',
    emptyTitle: 'រកមិនឃើញអត្ថបទទេ',
    emptyBody: 'សាកល្បងពាក្យផ្សេងមើល!',
    errorTitle: 'មិនអាចផ្ទុកលទ្ធផលបានទេ។ សូមព្យាយាមម្ដងទៀត។',
    retry: 'ព្យាយាមម្ដងទៀត',
  },
};
