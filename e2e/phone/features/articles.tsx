import { expect, LIN, onPhone, opens, shows } from '@orlavo/phone';
import { router } from 'expo-router';
import { queryClient } from '@/core/query-client';
import { ArticleDetailRenderer } from '@/features/articles/blocks/ArticleDetailRenderer';
import { ARTICLES_QUERY_KEY } from '@/features/articles/public/list';
import { getStoredArticleDetail, getStoredArticles } from '@/features/articles/server/article-cache';
import { HomeScreen } from '@/features/home/attic/classic/HomeScreen';
import { recordLiveRoomHistory } from '@/features/viewing-history/public/rooms';
import { useLocaleStore } from '@/store/locale.store';

const as = LIN.phoneNumber;

opens('/article?articleId=three-cards');
opens('/article?articleId=..');

onPhone('finds an article and opens it', { as }, async ({ open, press, type, see }) => {
  await open('/home-search');
  await type('home.search.input', 'Saturn');
  await press('home.search.open_result');
  await see('article-rich-text');
});

onPhone('drops an article’s answer in a language that was left', { as }, async ({ open, see, sandbox }) => {
  const reads = await sandbox.readsOfArticle('the-star');
  await open('/moments');
  await sandbox.hold('GET /articles/the-star');
  router.navigate('/article?articleId=the-star');
  await see('article-loading');
  await useLocaleStore.getState().setLocale('zh-CN');
  await sandbox.release();
  await see('星星牌');
  expect(getStoredArticleDetail('the-star', 'en')).toBeNull();
  expect(await sandbox.readsOfArticle('the-star')).toBe(reads + 1);
});

shows('the classic home, whose list learns of a reading', <HomeScreen />, async (phone) => {
  await phone.see('home.home_article_card.open_article');
  const [first] = getStoredArticles('en') ?? [];
  await phone.press(String(first?.title.en));
  await phone.settle();
  const read = { id: first?.id, readCount: Number(first?.readCount) + 1 };
  expect(getStoredArticles('en')?.[0]).toMatchObject(read);
  expect(queryClient.getQueryData<unknown[]>([...ARTICLES_QUERY_KEY, 'en'])?.[0]).toMatchObject(read);
});

shows(
  'every kind of an article’s blocks',
  <ArticleDetailRenderer
    blocks={[
      { id: 'a', type: 'heading', text: 'The Star' },
      { id: 'b', type: 'paragraph', text: 'A **slow** mending\n\n- Rest\n* Water' },
      { id: 'c', type: 'callout', title: 'Tonight', description: 'Look up.' },
      {
        id: 'd',
        type: 'image',
        imageUrl: 'https://orlavo.example/a.webp',
        caption: 'Sky',
        width: 'wide',
        aspectRatio: '4:3',
      },
      { id: 'e', type: 'richText', html: '<p>Not here</p>' },
    ]}
  />,
  ({ see }) => see('Water'),
);

onPhone('checks in', { as }, async ({ open, press, see }) => {
  await open('/points-center');
  await press('points-check-in');
  await see('Well done!');
});

onPhone('shows a room that was visited', { as }, async ({ open, see }) => {
  recordLiveRoomHistory({
    roomId: 'moonlight-tarot',
    title: 'Moonlight tarot',
    category: '',
    coverUrl: null,
    mediaMode: 'video',
  });
  await open('/moments');
  await see('Moonlight tarot');
});
