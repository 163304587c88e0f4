/*
 * Offers to copy a message, and to report it if it came from the peer, in a menu placed by the
 * bubble's frame. The caller owns the state: a null menu gives a null place, and closing goes
 * through onClose.
 */
import { useWindowDimensions } from 'react-native';
import { useTranslation } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { ContextMenu, ContextMenuItem } from '@/ui/menus/ContextMenu';
import { copyOutline } from '@/ui/pictures/glyphs/copy-outline';
import { flagOutline } from '@/ui/pictures/glyphs/flag-outline';
import type { MasterChatRoomMessage } from '../state/room-message';
import { getMeasuredMessageMenuStyle, type OpenMenu } from './menu-place';

interface MessageMenuProps {
  menu: OpenMenu | null;
  onClose: () => void;
  onReport: (message: MasterChatRoomMessage) => void;
}

export function MessageMenu({ menu, onClose, onReport }: MessageMenuProps) {
  const { t } = useTranslation('party');
  const view = useWindowDimensions();
  return (
    <ContextMenu
      backdrop={{ analytics: 'master-chat.master_chat.close_message_menu' }}
      onClose={onClose}
      place={menu && getMeasuredMessageMenuStyle(menu, view)}
    >
      <ContextMenuItem
        analytics="master-chat.master_chat.copy_message"
        glyph={copyOutline}
        label={t('detail.textChat.messageMenu.copy')}
        onPress={() => {
          // A text of nothing but spaces isn't copied, and the menu stays open. Any other text is
          // copied as it stands, untrimmed, and the menu closes without waiting for the clipboard.
          if (!menu?.message.text.trim()) return;
          void copyText(menu.message.text);
          onClose();
        }}
      />
      {menu?.message.sender === 'peer' && (
        <ContextMenuItem
          analytics="master-chat.master_chat.report_message"
          glyph={flagOutline}
          label={t('detail.textChat.messageMenu.report')}
          onPress={() => {
            // Closing first doesn't lose the message: menu is still the value of this render, even
            // after the caller has set its state to null.
            onClose();
            onReport(menu.message);
          }}
        />
      )}
    </ContextMenu>
  );
}
