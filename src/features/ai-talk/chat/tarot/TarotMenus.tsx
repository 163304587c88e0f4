/*
 * Shows one floating menu that serves two choices, the spread and the topic. The parent owns which
 * menu is open and where each is anchored; a pick goes straight to the draw's selectSpread or
 * selectTopic.
 */
import { chatTarotSpreadCatalog } from '@orlavo/shared-types/chat';
import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { useTranslation } from '@/i18n';
import { FloatingMenu } from '@/ui/menus/FloatingMenu';
import { TAROT_TOPIC_IDS } from './tarot-selection';
import type { TarotDraw } from './use-tarot-draw';

export type TarotMenu = 'spread' | 'topic';
export type TarotChoice = Pick<TarotDraw, 'selection' | 'selectSpread' | 'selectTopic'>;

interface TarotMenusProps {
  openMenu: TarotMenu | null;
  choice: TarotChoice;
  onClose: () => void;
  anchors: Record<TarotMenu, RefObject<ViewInstance | null>>;
}

/** How many cards, and what about. */
export function TarotMenus({ openMenu, choice, onClose, anchors }: TarotMenusProps) {
  const { t } = useTranslation('chat');
  // While nothing is open, the menu still needs an anchor and options, so it borrows those of the
  // spread. Visibility depends on openMenu itself.
  const menu = openMenu ?? 'spread';
  const countCards = (count: number) => (count === 1 ? t('tarot.oneCard') : t('tarot.cardCount', { count }));
  // The menu works with string ids, while the selection holds numbers. Topic 3 goes in as '3', is
  // compared with String(topicId), and comes back through Number as 3.
  const options = {
    spread: chatTarotSpreadCatalog.map(({ spreadId, cardCount }) => ({
      id: String(spreadId),
      label: t('tarot.spreadOption', {
        name: t(`tarot.spreads.spread${spreadId}`),
        cardCount: countCards(cardCount),
      }),
    })),
    topic: TAROT_TOPIC_IDS.map((id) => ({
      id: String(id),
      label: t(`tarot.topics.topic${id}`),
    })),
  };
  const { spreadId, topicId } = choice.selection;
  return (
    <FloatingMenu
      anchorRef={anchors[menu]}
      itemHeight={52}
      itemTextNumberOfLines={2}
      maxHeight={336}
      onClose={onClose}
      onSelect={(id) => (menu === 'topic' ? choice.selectTopic : choice.selectSpread)(Number(id))}
      options={options[menu]}
      placement="above"
      placementKey={openMenu}
      selectedValue={String(menu === 'topic' ? topicId : spreadId)}
      showItemSeparators
      visible={openMenu !== null}
      width={240}
    />
  );
}
