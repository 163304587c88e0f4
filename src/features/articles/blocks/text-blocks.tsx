// biome-ignore-all lint/suspicious/noArrayIndexKey: the pieces of a text never change their places
import {
  type ArticleCalloutBlock as Callout,
  type ArticleHeadingBlock as Heading,
  type ArticleParagraphBlock as Paragraph,
  parseArticleMarkdownBlocks,
} from '@orlavo/shared-types/article';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { splitBoldPieces } from './bold-pieces';

/**
 * Prints the text as it stands: bold markers are read in paragraphs and lists, not here.
 */
export const ArticleHeadingBlock = ({ block }: { block: Heading }) => (
  <Text role="heading" weight="bold" style={styles.heading}>
    {block.text}
  </Text>
);

/**
 * A block's text may hold several paragraphs and lists, which the shared parser separates. Any
 * piece that isn't a paragraph is drawn as a list and must therefore carry `items`. The gap of 12
 * lies between these pieces, inside the one block.
 */
export const ArticleParagraphBlock = ({ block }: { block: Paragraph }) => (
  <View style={styles.pieces}>
    {parseArticleMarkdownBlocks(block.text).map((piece, index) =>
      piece.type === 'paragraph' ? (
        <Prose key={index} text={piece.content} />
      ) : (
        <List key={index} items={piece.items} />
      ),
    )}
  </View>
);

/**
 * Title and description are both printed without reading any markers.
 */
export const ArticleCalloutBlock = ({ block }: { block: Callout }) => (
  <View style={styles.callout}>
    <Text variant="title3" weight="bold" style={styles.calloutTitle}>
      {block.title}
    </Text>
    <Text variant="subhead" weight="regular" style={styles.calloutText}>
      {block.description}
    </Text>
  </View>
);

/**
 * Sets each item in a row of its own, with the bullet in a fixed column of 12. The text can
 * shrink, so a long item wraps beside its bullet and not below it. Items pass through `Prose`, so
 * bold works here too.
 */
const List = ({ items }: { items: string[] }) => (
  <View style={styles.list}>
    {items.map((item, index) => (
      <View key={index} style={styles.item}>
        <Text style={styles.bullet}>•</Text>
        <Prose text={item} />
      </View>
    ))}
  </View>
);

/**
 * Nests the bold pieces inside one outer text, which lets them flow and wrap within the same
 * lines. "a **key** b" becomes the string "a ", a nested text "key" and the string " b"; the bare
 * strings take the outer style. An empty text gives no pieces and leaves the outer text empty.
 */
const Prose = ({ text }: { text: string }) => (
  <Text weight="regular" style={styles.prose}>
    {splitBoldPieces(text).map((piece, index) =>
      piece.isBold ? (
        <Text key={index} weight="medium" style={[styles.prose, styles.bold]}>
          {piece.text}
        </Text>
      ) : (
        piece.text
      ),
    )}
  </Text>
);

/**
 * The bullet has the line height of the prose, 28, despite its larger font, so it sits level with
 * the first line of its item.
 */
const styles = StyleSheet.create({
  heading: { paddingTop: 8, fontSize: 28, lineHeight: 34, letterSpacing: -0.4, color: PALETTE.ink },
  pieces: { paddingTop: 4, gap: 12 },
  prose: { flexShrink: 1, fontSize: 16, lineHeight: 28, letterSpacing: 0.1, color: PALETTE.inkMuted },
  bold: { color: PALETTE.ink },
  list: { gap: 8 },
  item: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  bullet: { width: 12, fontSize: 18, lineHeight: 28, color: PALETTE.brand },
  callout: {
    padding: 20,
    gap: 10,
    borderRadius: 28,
    borderWidth: 1,
    borderColor: PALETTE.fieldEdge,
    backgroundColor: PALETTE.brandTint,
  },
  calloutTitle: { lineHeight: 26, color: PALETTE.ink },
  calloutText: { color: PALETTE.inkMuted },
});
