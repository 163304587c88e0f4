/*
 * Turns a list of article blocks into a column, choosing a component by each block's type. The
 * image options are handed to image blocks alone and leave the text blocks as they are. Block ids
 * serve as React keys, so they must be unique within one article.
 */
import type { ArticleBlock } from '@orlavo/shared-types/article';
import { View } from 'react-native';
import { ArticleImageBlock, type ArticleImageBlockProps } from './ArticleImageBlock';
import { ArticleCalloutBlock, ArticleHeadingBlock, ArticleParagraphBlock } from './text-blocks';

interface ArticleDetailRendererProps {
  blocks: readonly ArticleBlock[];
  imageDisplayMode?: ArticleImageBlockProps['displayMode'];
  imageEdgeToEdge?: boolean;
  imageFlushEdges?: boolean;
  /**
   * Sets the space between blocks to 0 instead of 20, so that pictures can join without a seam.
   */
  noGap?: boolean;
}

export function ArticleDetailRenderer({
  blocks,
  imageDisplayMode,
  imageEdgeToEdge,
  imageFlushEdges,
  noGap,
}: ArticleDetailRendererProps) {
  // The first image loads with high priority even when text comes before it. Without images this
  // is undefined and unused.
  const firstImage = blocks.find(({ type }) => type === 'image');

  function draw(block: ArticleBlock) {
    switch (block.type) {
      case 'heading':
        return <ArticleHeadingBlock key={block.id} block={block} />;
      case 'paragraph':
        return <ArticleParagraphBlock key={block.id} block={block} />;
      case 'callout':
        return <ArticleCalloutBlock key={block.id} block={block} />;
      case 'image':
        return (
          <ArticleImageBlock
            key={block.id}
            block={block}
            displayMode={imageDisplayMode}
            edgeToEdge={imageEdgeToEdge}
            flushEdges={imageFlushEdges}
            priority={block.id === firstImage?.id ? 'high' : 'normal'}
          />
        );
      // A type not handled above draws nothing and leaves the other blocks standing.
      default:
        return null;
    }
  }

  return <View style={{ gap: noGap ? 0 : 20 }}>{blocks.map(draw)}</View>;
}
