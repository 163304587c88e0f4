/*
 * Offers to copy or to report an answer, in a context menu placed next to the point that was
 * pressed. The anchor decides the place, and the window size keeps the menu within the screen.
 * What the two items do is left to the callbacks, which also have to close the menu, since
 * pressing an item calls nothing else here.
 */
import { useWindowDimensions } from 'react-native';
import { useTranslation } from '@/i18n';
import { ContextMenu, ContextMenuItem } from '@/ui/menus/ContextMenu';
import { copyOutline } from '@/ui/pictures/glyphs/copy-outline';
import { flagOutline } from '@/ui/pictures/glyphs/flag-outline';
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
  // Read through the hook so that a rotation places the menu anew. The place function takes the
  // height before the width; both are numbers, so the compiler wouldn't notice a swap.
  const { width, height } = useWindowDimensions();
  return (
    <ContextMenu
      backdrop={{
        analytics: 'chat.chat.close_ai_response_menu',
        testID: 'chat-ai-response-message-menu-backdrop',
      }}
      onClose={onClose}
      place={anchor && getAiResponseMessageMenuStyle(anchor, height, width)}
      testID="chat-ai-response-message-menu"
    >
      <ContextMenuItem
        analytics="chat.chat.copy_ai_response"
        glyph={copyOutline}
        label={t('report.menu.copy')}
        onPress={onCopy}
        testID="chat-ai-response-message-menu-copy"
      />
      <ContextMenuItem
        analytics="chat.chat.report_ai_response"
        glyph={flagOutline}
        label={t('report.menu.report')}
        onPress={onReport}
        testID="chat-ai-response-message-menu-report"
      />
    </ContextMenu>
  );
}
