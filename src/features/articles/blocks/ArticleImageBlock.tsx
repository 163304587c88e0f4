/*
 * Shows one article picture together with its loading, failed and caption states. The frame's size
 * is settled before the picture arrives, from the block or from a placeholder ratio, and in
 * intrinsic mode it changes to the picture's own ratio after loading. The picture stays mounted in
 * every state, because its load and error events are what move the status on.
 */
import type { ArticleImageBlock as ImageBlock } from '@orlavo/shared-types/article';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Text } from '@/ui/text/Text';
import { ArticleContentLoadingState } from '../rich-text/ArticleContentLoadingState';

/**
 * Used as they are in fixed mode; intrinsic mode takes the full width or, edge to edge, the
 * window's.
 */
const WIDTHS = { full: '100%', wide: '84%', compact: '68%' } as const;
const RATIOS = { '16:9': 16 / 9, '4:3': 4 / 3, '1:1': 1 };
/**
 * Width over height assumed for an edge-to-edge picture until its real size is known.
 */
const PORTRAIT = 9 / 16;

export interface ArticleImageBlockProps {
  block: ImageBlock;
  // "fixed" cuts the picture to the block's frame; "intrinsic" shows it whole, in its own proportions.
  displayMode?: 'fixed' | 'intrinsic';
  edgeToEdge?: boolean;
  flushEdges?: boolean;
  priority?: 'high' | 'normal';
}

/**
 * The key by address mounts a fresh `Frame` when the picture changes, so the status and ratio of
 * the former picture can't carry over to the new one.
 */
export const ArticleImageBlock = (props: ArticleImageBlockProps) => (
  <Frame key={props.block.imageUrl} {...props} />
);

function Frame({ block, displayMode = 'fixed', edgeToEdge, flushEdges, priority }: ArticleImageBlockProps) {
  const { t } = useTranslation('home');
  const { width: windowWidth } = useWindowDimensions();
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [ownRatio, setOwnRatio] = useState<number>();

  const blockRatio = RATIOS[block.aspectRatio];
  // In a window 390 wide, an edge-to-edge intrinsic picture first holds a frame about 693 high
  // (390 / (9 / 16)). If it then reports 1200 by 800, the ratio becomes 1.5 and the height 260.
  // After a failure the placeholder height stays. Fixed mode never looks at `ownRatio`, so its
  // frame doesn't move on loading.
  const size =
    displayMode === 'fixed'
      ? { width: WIDTHS[block.width], aspectRatio: blockRatio }
      : {
          width: edgeToEdge ? windowWidth : WIDTHS.full,
          aspectRatio: ownRatio ?? (edgeToEdge ? PORTRAIT : blockRatio),
        };

  return (
    <View
      aria-busy={status === 'loading'}
      style={[styles.frame, size, !flushEdges && styles.round]}
      testID={block.id}
    >
      <RemotePicture
        fromAnyHost
        url={block.imageUrl}
        fit={displayMode === 'fixed' ? 'cover' : 'contain'}
        priority={priority === 'high' ? priority : undefined}
        onLoad={({ width, height }) => {
          // A reported size of zero would give a ratio of 0, Infinity or NaN, so it is skipped and
          // the placeholder ratio stays; the picture still counts as loaded.
          if (width > 0 && height > 0) setOwnRatio(width / height);
          setStatus('loaded');
        }}
        onError={() => setStatus('failed')}
        style={StyleSheet.absoluteFill}
      />
      {status === 'loading' && (
        <ArticleContentLoadingState pointerEvents="none" containerStyle={StyleSheet.absoluteFill} />
      )}
      {status === 'failed' && (
        <View style={styles.cover}>
          <Text variant="footnote" weight="regular" style={styles.failure}>
            {t('article.imageLoadFailed')}
          </Text>
        </View>
      )}
      {status === 'loaded' && block.caption ? (
        <View style={styles.pill}>
          <Text variant="footnote" weight="regular" style={styles.caption}>
            {block.caption}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The picture and the failure cover are absolute and fill the frame. The caption pill is its one
 * child in the normal flow, so the frame's centring puts it in the middle of the picture.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  round: { borderRadius: 24 },
  cover: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(243, 232, 255, 0.94)',
  },
  failure: { color: PALETTE.inkMuted, textAlign: 'center' },
  pill: {
    maxWidth: '86%',
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: 'rgba(31, 24, 48, 0.7)',
  },
  caption: { color: PALETTE.white, textAlign: 'center' },
});
