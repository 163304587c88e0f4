/*
 * Shows the recommended articles under a decorated heading, in the rows that buildArticleRows
 * makes of them. Covers are prefetched in an effect as soon as a list arrives, apart from
 * rendering. A press reports the article's id and its localized title to the caller, which does
 * the navigation.
 */
import type { ArticleListItem } from '@orlavo/shared-types/article';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import {
  buildArticleRows,
  formatArticleReadCount,
  getArticleCategoryLabel,
  getLocalizedArticleTitle,
  HomeArticleCard,
} from '@/features/articles/public/list';
import { useTranslation } from '@/i18n';
import { Path, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';
import { homeAssets } from '@/ui/pictures/images/home';
import { Text } from '@/ui/text/Text';
import { prefetchArticleCoverImages } from './prefetch-covers';

interface RecommendedArticlesProps {
  /**
   * While undefined, the heading shows with no rows beneath it and nothing is prefetched.
   */
  articles?: ArticleListItem[];
  locale: string;
  onOpen: (article: { articleId: string; title: string }) => void;
}

export function RecommendedArticles({ articles, locale, onOpen }: RecommendedArticlesProps) {
  const { t } = useTranslation('home');
  // Runs again when the array's identity changes, not only its content. Prefetching is a mere head
  // start, so its failure is swallowed and the cards render regardless.
  useEffect(() => {
    if (articles) prefetchArticleCoverImages(articles).catch(() => {});
  }, [articles]);

  // The decoration comes before the title and so is painted behind it. An article alone in its row
  // gets the featured card; those sharing a row get compact ones.
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <View style={styles.decoration}>
          <Image source={homeAssets.luckyTasksInfo.accent} resizeMode="stretch" style={styles.bar} />
          <Svg width={9} height={12} viewBox="0 0 9 12" style={styles.smile}>
            <Path
              d="M2 10.5Q9 8 7 1.5"
              fill="none"
              stroke={PALETTE.brandSoft}
              strokeWidth={2}
              strokeLinecap="round"
            />
          </Svg>
        </View>
        <Text role="heading" variant="title3" weight="bold" style={styles.title}>
          {t('recommendationSection.title')}
        </Text>
      </View>
      {buildArticleRows(articles ?? []).map((row) => (
        <View key={row[0]?.id} style={styles.row}>
          {row.map((article) => {
            // Worked out once, so the card and the page opened from it receive the same title.
            const title = getLocalizedArticleTitle(article.title, locale);
            return (
              <HomeArticleCard
                key={article.id}
                coverImageUrl={article.coverImageUrl}
                title={title}
                tag={getArticleCategoryLabel(article.tag, t, locale)}
                readCountLabel={formatArticleReadCount(article.readCount)}
                displayStyle={row.length === 1 ? 'featured' : 'compact'}
                onPress={() => onOpen({ articleId: article.id, title })}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
}

/**
 * The heading is only as wide as its title because of alignSelf, so the bar fits any translation.
 * The right offset of -14 carries bar and smile 14 points past the title's end, and pointerEvents
 * keeps them from taking touches.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  heading: { alignSelf: 'flex-start' },
  decoration: { position: 'absolute', top: 12, left: 0, right: -14, pointerEvents: 'none' },
  bar: { width: '100%', height: 18 },
  smile: { position: 'absolute', top: 0, right: 0 },
  title: { color: PALETTE.ink },
  row: { flexDirection: 'row', gap: 7 },
});
