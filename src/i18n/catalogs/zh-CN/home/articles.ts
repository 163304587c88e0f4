/**
 * Holds the Chinese texts of the article page and of article search. The article errors tell apart
 * a link without article information, an article that can't be shown and a link that won't open,
 * so each needs its own wording.
 */
export const articles = {
  article: {
    fallbackTitle: '文章',
    loadingFallback: '文章加载中…',
    imageLoadFailed: '图片加载失败',
    errors: {
      title: '无法打开文章',
      detailUnavailable: '这篇文章暂时无法查看。',
      missingInformation: '链接缺少文章信息。',
      linkUnavailable: '无法打开链接',
    },
    actions: {
      retry: '重试',
      back: '返回',
    },
  },
  search: {
    screenTitle: '搜索',
    placeholder: '搜索文章',
    clearInput: '清除输入',
    cancel: '取消',
    historyTitle: '搜索历史',
    clearHistory: '清空',
    hotTitle: '热门文章',
    emptyTitle: '没有找到相关文章',
    emptyBody: '换个关键词再试试吧！',
    errorTitle: '搜索结果加载失败，请重试。',
    retry: '重试',
  },
};
