/*
 * Shows a link to a legal document inside a sentence and hands the document to the caller when
 * pressed.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { LegalDocument } from '@/features/legal/public/document-page';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';

export interface LegalLinkProps {
  document: LegalDocument;
  onOpen: (document: LegalDocument) => void;
  // The type of the sentence that the link stands in.
  style: StyleProp<TextStyle>;
  children: ReactNode;
}

/**
 * The link's own style comes last, so its colour and font win, while size and line height stay
 * those of the sentence.
 */
export const LegalLink = ({ document, onOpen, style, children }: LegalLinkProps) => (
  <Text accessibilityRole="link" onPress={() => onOpen(document)} style={[style, styles.link]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  link: { color: PALETTE.brandDeep, fontFamily: FONT_FAMILY.poppinsMedium },
});
