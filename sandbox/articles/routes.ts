/*
 * Serves the articles: the full list, the most read, a choice by ids, a paged search, the single
 * article and the count of its views. A media route beside them draws the panel pages that the
 * article details link to. All of them read the same shelf of the store, so a counted view shows
 * in the next list and can change the order of the most read.
 */
import {
  articleByIdsQuerySchema,
  articleByIdsResponseSchema,
  articleDetailResponseSchema,
  articleHotResponseSchema,
  articleListResponseSchema,
  articleLocaleSchema,
  articleSearchQuerySchema,
  articleSearchResponseSchema,
  articleViewResponseSchema,
} from '@orlavo/shared-types/article';
import { z } from 'zod';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { articles, findArticles, knownArticle, toDetail, toListItem } from './articles';
import { drawPanel } from './draw-panel';

/**
 * Read apart from the search query, so one request is parsed by two schemas. Without a locale the
 * reader gets English.
 */
const localeQuerySchema = z.object({ locale: articleLocaleSchema.default('en') });

export default function articleRoutes({ api, media, store }: Sandbox) {
  api.get('/articles', (c) =>
    reply(c, articleListResponseSchema, { items: store.get(articles).map(toListItem) }),
  );

  api.get('/articles/hot', (c) => {
    // Copied first, since sort works in place and would reorder the stored list for the other
    // routes.
    const mostRead = [...store.get(articles)].sort((one, other) => other.readCount - one.readCount);
    return reply(c, articleHotResponseSchema, { items: mostRead.slice(0, 5).map(toListItem) });
  });

  api.get('/articles/by-ids', (c) => {
    const { ids } = readQuery(c, articleByIdsQuerySchema);
    // The answer keeps the order of the store, not that of the ids, and ids that match nothing are
    // left out.
    const found = store.get(articles).filter(({ id }) => ids.includes(id));
    return reply(c, articleByIdsResponseSchema, { items: found.map(toListItem) });
  });

  api.get('/articles/search', (c) => {
    const { q, page, pageSize } = readQuery(c, articleSearchQuerySchema);
    const found = findArticles(store, q, readQuery(c, localeQuerySchema).locale);
    // With 45 found, page 2 of 20 takes places 20 to 39 and has more, as 45 > 40. A page past the
    // end is empty but still gives the total.
    return reply(c, articleSearchResponseSchema, {
      items: found.slice((page - 1) * pageSize, page * pageSize).map(toListItem),
      page,
      pageSize,
      total: found.length,
      hasMore: found.length > page * pageSize,
    });
  });

  // Stands after /hot, /by-ids and /search, which this pattern would match as ids too.
  api.get('/articles/:id', (c) => {
    const { locale } = readQuery(c, localeQuerySchema);
    return reply(c, articleDetailResponseSchema, toDetail(knownArticle(store, c.req.param('id')), locale));
  });

  api.post('/articles/:id/view', (c) => {
    const article = knownArticle(store, c.req.param('id'));
    // Changes the stored article itself, which is what makes the count last.
    article.readCount += 1;
    return reply(c, articleViewResponseSchema, { articleId: article.id, readCount: article.readCount });
  });

  media.get('/articles/panels/:id/:language/:index/panel.svg', async (c) => {
    const { id, language, index } = c.req.param();
    // An index that is no number or lies past the last panel finds nothing, as does an article
    // without panels, and ends in a 404. An unknown article is refused by knownArticle before
    // that.
    const panel = knownArticle(store, id).panels?.[Number(index)];
    if (!panel) return c.notFound();
    const headers = { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' };
    return c.body(await drawPanel(panel, language), 200, headers);
  });
}
