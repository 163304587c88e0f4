/*
 * Shows one article, chosen by the articleId and title in the route, as a loading article, the
 * article itself or a failure page with a retry. useArticleDetail supplies the detail, which
 * counts as an article only if it has something to draw. Beside the display, one effect records
 * the id in the viewing history without waiting for the load, and another reports the article to
 * the points task once it can be shown.
 */
import type { ArticleDetailResponse } from '@orlavo/shared-types/article';
import { Stack, useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePointsCenterTaskAutoReport } from '@/features/points/public/auto-report';
import { recordArticleHistoryId } from '@/features/viewing-history/public/articles';
import { useTranslation } from '@/i18n';
import { OverlayBackButtonAnchor } from '@/ui/buttons/OverlayBackButtonAnchor';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { normalizeArticleLocale } from '../server/article-locale';
import { ArticleDetailScreen } from './ArticleDetailScreen';
import { useArticleDetail } from './use-article-detail';

/**
 * A repeated route parameter arrives as an array and an absent one as undefined; both become ''. A
 * string such as ' 42 ' becomes '42'.
 */
const textOf = (parameter: unknown) => (typeof parameter === 'string' ? parameter.trim() : '');
const goBack = () => goBackOr('/');

/**
 * Image mode needs at least one URL and rich text needs more than blanks. Any other mode is
 * refused, which ends on the failure page.
 */
const isRenderable = ({ contentMode, contentImageUrls, richText }: ArticleDetailResponse) =>
  contentMode === 'image'
    ? contentImageUrls.length > 0
    : contentMode === 'richText' && Boolean(richText?.trim());

export function ArticleWebViewScreen() {
  const { t, i18n } = useTranslation('home');
  const parameters = useLocalSearchParams();
  const id = textOf(parameters.articleId);
  const title = textOf(parameters.title) || t('article.fallbackTitle');
  const { status, detail, retry } = useArticleDetail(id, normalizeArticleLocale(i18n.language));
  const { reportTaskOnDetailReady } = usePointsCenterTaskAutoReport(i18n.language);
  // A resolved detail that cannot be drawn becomes null here, so LoadFailed appears instead of an
  // empty article.
  const article = detail && isRenderable(detail) ? detail : null;

  useEffect(() => {
    recordArticleHistoryId(id);
  }, [id]);

  // The hook makes a new detail object for the server's answer and for a new read count, so this
  // can run more than once for one article. A failed report is dropped and leaves the screen as it
  // is.
  useEffect(() => {
    if (!article) return;
    reportTaskOnDetailReady({
      sourceId: article.id,
      sourceType: 'article',
      targetDomain: 'article_detail',
    }).catch(() => {});
  }, [article, reportTaskOnDetailReady]);

  return (
    <>
      <Stack.Screen options={{ title }} />
      {article || status === 'loading' ? (
        <ArticleDetailScreen detail={article} isLoading={!article} title={title} onPressBack={goBack} />
      ) : (
        <AppBackground>
          <View style={styles.page}>
            <LoadFailed
              analytics="home.article_web_view.retry_load_article"
              title={t('article.errors.title')}
              message={t(id ? 'article.errors.detailUnavailable' : 'article.errors.missingInformation')}
              retryLabel={t('article.actions.retry')}
              onRetry={retry}
            />
          </View>
          <OverlayBackButtonAnchor accessibilityLabel={t('article.actions.back')} onBackPress={goBack} />
        </AppBackground>
      )}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
