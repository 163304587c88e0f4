/*
 * Renders an article's HTML in a web view that takes the height of its content. The fragment gets
 * its media URLs resolved and is wrapped in a full document; a script inside posts the document's
 * height, and resize turns that message into the frame's height.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { resolveMediaUrlsIn } from '@/core/addresses/media-url';
import { useTranslation } from '@/i18n';
import { openExternalLink } from '@/platform/external-links';
import { SealedWebView } from '@/platform/web-view';
import { showErrorToast } from '@/store/toast.store';
import { ArticleContentLoadingState } from './ArticleContentLoadingState';
import { ARTICLE_RICH_TEXT_HEIGHT_SCRIPT, buildArticleRichTextHtml } from './rich-text-document';

/**
 * The frame's height until the first measurement, while it is still invisible.
 */
const FIRST_HEIGHT = 120;
// Markup that is measured in viewport heights grows with its frame, and would never stop.
const MAX_HEIGHT = 200_000;

/** As high as its document, so that the page scrolls the article. */
export const ArticleRichTextBlock = ({ html }: { html: string }) => <Document key={html} fragment={html} />;

/**
 * Keyed by its HTML, so another fragment mounts a new instance and the old height is not carried
 * over.
 */
function Document({ fragment }: { fragment: string }) {
  const { t } = useTranslation('home');
  const html = useMemo(() => buildArticleRichTextHtml(resolveMediaUrlsIn(fragment)), [fragment]);
  const [height, setHeight] = useState<number>();

  // '840' gives 840 and '250000' is held at 200000. Zero, a negative number or text without a
  // leading number is ignored, and the last height stays.
  function resize(message: string) {
    const posted = Number.parseInt(message, 10);
    if (posted > 0) setHeight(Math.min(posted, MAX_HEIGHT));
  }

  // The web view has to be mounted to measure itself, so it waits at opacity 0 under the loading
  // state instead of being left out.
  return (
    <View style={styles.block} testID="article-rich-text">
      {!height && <ArticleContentLoadingState containerStyle={styles.waiting} />}
      <SealedWebView
        html={html}
        script={ARTICLE_RICH_TEXT_HEIGHT_SCRIPT}
        title={t('article.fallbackTitle')}
        scrolls={false}
        onMessage={resize}
        onLink={(url) =>
          openExternalLink(url).catch(() => showErrorToast(t('article.errors.linkUnavailable')))
        }
        style={{ height: height ?? FIRST_HEIGHT, opacity: height ? 1 : 0 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', overflow: 'hidden' },
  waiting: { minHeight: 160 },
});
