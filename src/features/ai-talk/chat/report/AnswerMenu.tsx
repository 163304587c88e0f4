import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/colors';
import { FONT_FAMILY } from '@/ui/fonts';
import { Glyph } from '@/ui/Glyph';
import { copyOutline } from '@/ui/glyphs/copy-outline';
import { flagOutline } from '@/ui/glyphs/flag-outline';
import { ModalLayer } from '@/ui/Portal';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import type { MenuAnchor } from '../timeline/ChatMessageBubble';
import { getAiResponseMessageMenuStyle } from './answer-menu-place';

interface AnswerMenuProps {
  /** None while it is closed. */
  anchor: MenuAnchor | undefined;
  onClose: () => void;
  onCopy: () => void;
  onReport: () => void;
}

export function AnswerMenu({ anchor, onClose, onCopy, onReport }: AnswerMenuProps) {
  const { t } = useTranslation('chat');
  const { width, height } = useWindowDimensions();
  return (
    <ModalLayer visible={anchor !== undefined} onRequestClose={onClose} animation="none">
      <Pressable
        accessible={false}
        activeOpacity={1}
        analytics="chat.chat.close_ai_response_menu"
        onPress={onClose}
        style={StyleSheet.absoluteFill}
        testID="chat-ai-response-message-menu-backdrop"
      />
      {anchor && (
        <View
          accessibilityRole="menu"
          style={[styles.menu, getAiResponseMessageMenuStyle(anchor, height, width)]}
          testID="chat-ai-response-message-menu"
        >
          <Pressable
            accessibilityRole="menuitem"
            analytics="chat.chat.copy_ai_response"
            onPress={onCopy}
            style={styles.item}
            testID="chat-ai-response-message-menu-copy"
          >
            <Glyph of={copyOutline} size={18} color={PALETTE.brandDeep} />
            <Text style={styles.label}>{t('report.menu.copy')}</Text>
          </Pressable>
          <Pressable
            accessibilityRole="menuitem"
            analytics="chat.chat.report_ai_response"
            onPress={onReport}
            style={styles.item}
            testID="chat-ai-response-message-menu-report"
          >
            <Glyph of={flagOutline} size={18} color={PALETTE.brandDeep} />
            <Text style={styles.label}>{t('report.menu.report')}</Text>
          </Pressable>
        </View>
      )}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: PALETTE.white,
    boxShadow: '0 8px 32px rgba(75, 28, 156, 0.22)',
  },
  item: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  label: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 15, lineHeight: 22 },
});
