/*
 * Provides a set of styles for Markdown whose keys are slot names of MarkdownText. A key must
 * match its slot exactly to have an effect.
 */
import { StyleSheet } from 'react-native';
import { MONOSPACE } from '@/platform/fonts';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';

/**
 * The base for running text; styles that spread it override single values after it.
 */
const body = { color: PALETTE.inkSoft, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 16, lineHeight: 24 };
/**
 * Carries no size, so bold words keep that of the text around them.
 */
const strong = { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsMedium };

export const markdownStyles = StyleSheet.create({
  container: { gap: 10 },
  paragraphText: body,
  headingText: { ...body, ...strong },
  boldText: strong,
  italicText: { fontStyle: 'italic' },
  inlineCodeText: { fontFamily: MONOSPACE, fontSize: 15 },
  codeBlock: {
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: PALETTE.fieldEdge,
    backgroundColor: PALETTE.brandTint,
  },
  codeBlockText: { ...body, fontFamily: MONOSPACE, fontSize: 14, lineHeight: 22 },
  quoteContainer: { paddingLeft: 10, borderLeftWidth: 2, borderLeftColor: PALETTE.brand },
  quoteText: body,
  list: { gap: 6 },
  listMarkerText: { ...body, minWidth: 18, marginRight: 2, color: PALETTE.brand },
  listText: body,
});
