// biome-ignore-all lint/suspicious/noArrayIndexKey: the parts of a text have no identity but their place
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { tw } from '@/ui/look/tw';
import { Text } from '@/ui/text/Text';
import { type MarkdownBlock, parseMarkdownBlocks, parseMarkdownSpans } from './parse-markdown';

/**
 * Names the places a caller can style. Boxes take view styles and texts take text styles, hence
 * two types.
 */
type BoxSlot = 'container' | 'codeBlock' | 'quoteContainer' | 'list' | 'listItem';
/**
 * Spells out nine names such as 'headingText'. The code builds them from a block's or span's kind,
 * so a new kind needs its name here.
 */
type TextSlot =
  `${'codeBlock' | 'heading' | 'quote' | 'listMarker' | 'list' | 'paragraph' | 'inlineCode' | 'bold' | 'italic'}Text`;

interface MarkdownTextProps {
  children: string;
  className?: string;
  classNames?: Partial<Record<BoxSlot | TextSlot, string>>;
  styles?: Partial<Record<BoxSlot, StyleProp<ViewStyle>> & Record<TextSlot, StyleProp<TextStyle>>>;
}

// The small part of Markdown in which masters describe their services. All else is shown as it was written.
export function MarkdownText({ children, className, classNames = {}, styles = {} }: MarkdownTextProps) {
  // The later entry wins, so an object in styles overrides the classes for the same slot.
  const box = (slot: BoxSlot) => [tw.style(classNames[slot]), styles[slot]];
  // Same lookup as box, kept apart so that the result has the type of a text style.
  const letters = (slot: TextSlot) => [tw.style(classNames[slot]), styles[slot]];

  // Plain parts go straight into the outer text. Marked parts get the slot's style first and their
  // own on top: bold in a heading takes headingText, then boldText, and so keeps the heading's
  // size.
  const renderInlineMarkdown = (slot: TextSlot, source: string) => (
    <Text style={letters(slot)}>
      {parseMarkdownSpans(source).map(({ kind, text }, index) =>
        kind === 'plain' ? (
          text
        ) : (
          // A text's parts don't know its face and its size.
          <Text key={index} style={[letters(slot), letters(`${kind}Text`)]}>
            {text}
          </Text>
        ),
      )}
    </Text>
  );

  function renderBlock(block: MarkdownBlock) {
    switch (block.kind) {
      case 'code':
        return (
          <View style={box('codeBlock')}>
            <Text style={letters('codeBlockText')}>{block.text}</Text>
          </View>
        );
      case 'heading':
      case 'paragraph':
        // The kind picks the slot: 'heading' gives 'headingText'. Spans are read here, whereas a
        // code block's text is shown without looking for markers.
        return renderInlineMarkdown(`${block.kind}Text`, block.text);
      case 'quote':
        return <View style={box('quoteContainer')}>{renderInlineMarkdown('quoteText', block.text)}</View>;
      case 'horizontal-rule':
        return <View style={own.rule} />;
      // Both list kinds end up here. Numbers come from the place in the list, as the parser has
      // dropped the written ones: '3) c' and '7) d' appear as 1. and 2.
      default:
        return (
          <View style={box('list')}>
            {block.items.map((item, index) => (
              <View key={index} style={[own.row, box('listItem')]}>
                <Text style={letters('listMarkerText')}>
                  {block.kind === 'ordered-list' ? `${index + 1}.` : '•'}
                </Text>
                <View style={own.item}>{renderInlineMarkdown('listText', item)}</View>
              </View>
            ))}
          </View>
        );
    }
  }

  // The className comes after the container slot and so overrides it.
  return (
    <View style={[box('container'), tw.style(className)]}>
      {parseMarkdownBlocks(children).map((block, index) => (
        <View key={index}>{renderBlock(block)}</View>
      ))}
    </View>
  );
}

/**
 * Layout that callers can't replace through a slot of its own, except that listItem is laid over
 * row. The item takes the remaining width, so wrapped lines stay beside the marker and don't run
 * under it.
 */
const own = StyleSheet.create({
  rule: { height: 1, marginVertical: 4, backgroundColor: PALETTE.edge },
  row: { flexDirection: 'row' },
  item: { flex: 1 },
});
