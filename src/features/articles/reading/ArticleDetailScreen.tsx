/*
 * Shows one article under a header with a back button, in a scrolling page. `Body` picks one of
 * three forms in a fixed order: a waiting card while loading, a card with rich text, or otherwise
 * the article's pictures joined edge to edge. The pictures go through the same block renderer as
 * other articles, after being wrapped as image blocks. The screen fetches nothing; its caller
 * supplies the detail and the loading flag.
 */
import type { ArticleBlock, ArticleDetailResponse } from '@orlavo/shared-types/article';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { InsetPageHeader } from '@/ui/page/headers';
import { Text } from '@/ui/text/Text';
import { ArticleDetailRenderer } from '../blocks/ArticleDetailRenderer';
import { ArticleContentLoadingState } from '../rich-text/ArticleContentLoadingState';
import { ArticleRichTextBlock } from '../rich-text/ArticleRichTextBlock';

interface ArticleDetailScreenProps {
  detail?: ArticleDetailResponse | null;
  /**
   * Wins over `detail`: while true, the waiting card shows even if an article is already there.
   */
  isLoading?: boolean;
  onPressBack: () => void;
  /**
   * Stands in for the article's own title while that is missing or empty.
   */
  title?: string;
}

/**
 * The safe area pads the left and right edges alone, so the top and bottom insets aren't added
 * here.
 */
export function ArticleDetailScreen({ onPressBack, ...body }: ArticleDetailScreenProps) {
  const { t } = useTranslation('home');
  return (
    <AppBackground>
      <SafeAreaView edges={['left', 'right']} style={styles.page}>
        <InsetPageHeader accessibilityLabel={t('article.actions.back')} onBackPress={onPressBack} />
        <ScrollView focusable bounces={false} overScrollMode="never" showsVerticalScrollIndicator={false}>
          <Body {...body} />
        </ScrollView>
      </SafeAreaView>
    </AppBackground>
  );
}

function Body({ detail, isLoading, title }: Omit<ArticleDetailScreenProps, 'onPressBack'>) {
  // `||` and not `??`, so an empty title also falls back to the one passed in.
  const heading = detail?.title || title;
  if (isLoading) {
    return (
      <View style={styles.card}>
        <ArticleContentLoadingState containerStyle={styles.waiting} />
      </View>
    );
  }
  // Needs both the mode and some text: an article marked as rich text whose text is empty goes on
  // to the pictures below.
  if (detail?.contentMode === 'richText' && detail.richText) {
    return (
      <View style={styles.card}>
        {heading ? (
          <View style={styles.header}>
            <View style={styles.bar} />
            <Text role="heading" variant="title3" weight="semiBold" numberOfLines={3} style={styles.title}>
              {heading}
            </Text>
          </View>
        ) : null}
        <ArticleRichTextBlock html={detail.richText} />
      </View>
    );
  }
  // The pictures are treated as one long figure, named by the heading, which isn't drawn in this
  // form. With no gap and no rounded corners they meet without a seam. Without a detail the figure
  // is empty.
  return (
    <View role="figure" aria-label={heading}>
      <ArticleDetailRenderer
        blocks={detail?.contentImageUrls.map(toImageBlock) ?? []}
        imageDisplayMode="intrinsic"
        imageEdgeToEdge
        imageFlushEdges
        noGap
      />
    </View>
  );
}

/**
 * The id comes from the position, so the same address used twice still gives two distinct keys.
 * `width` and `aspectRatio` satisfy the block's type but don't shape the result: intrinsic,
 * edge-to-edge pictures take the window's width and their own ratio.
 */
const toImageBlock = ({ url }: { url: string }, index: number): ArticleBlock => ({
  id: `content-image-${index + 1}`,
  type: 'image',
  imageUrl: url,
  caption: null,
  width: 'full',
  aspectRatio: '16:9',
});

/**
 * The waiting area is at least 240 high, so the card has a body before its content arrives. The
 * bar keeps its height of 24 beside a title that may run to three lines.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  card: {
    marginTop: 18,
    marginHorizontal: 16,
    marginBottom: 48,
    padding: 18,
    borderRadius: 28,
    borderWidth: 1,
    borderColor: PALETTE.white,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  waiting: { minHeight: 240 },
  header: { flexDirection: 'row', gap: 16, marginBottom: 20 },
  bar: { width: 4, height: 24, marginTop: 2, borderRadius: 2, backgroundColor: PALETTE.brand },
  title: { flex: 1, color: PALETTE.ink },
});
