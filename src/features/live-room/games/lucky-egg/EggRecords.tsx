/*
 * Lists the viewer's egg orders of one room in the shared records page, with a line for each gift
 * that allWonGifts finds in an order.
 */
import { useTranslation } from '@/i18n';
import { GameRecords } from '../pages/GameRecords';
import { useEggOrders } from './use-egg-panel';
import { allWonGifts } from './won-gifts';

interface EggRecordsProps {
  visible: boolean;
  roomId: string;
  onClose: () => void;
}

/** What the viewer has won in this room, the gift that comes with every egg included. */
export function EggRecords({ roomId, ...page }: EggRecordsProps) {
  // The gift's id serves as the key of its line, so allWonGifts has to name a gift only once per
  // order, with its quantity.
  const { t } = useTranslation('liveKit');
  return (
    <GameRecords
      {...page}
      name="lucky-egg.records"
      title={t('luckyEgg.records')}
      closeText={t('luckyEgg.close')}
      orders={useEggOrders(roomId, page.visible)}
      linesOf={(order) => allWonGifts(order).map((won) => ({ ...won, key: won.gift.giftId }))}
      timeFormat={{ dateStyle: 'medium', timeStyle: 'short' }}
      times="×"
      texts={{
        loading: t('luckyEgg.loading'),
        failed: t('luckyEgg.recordsNotLoaded'),
        more: t('luckyEgg.loadMore'),
        empty: t('luckyEgg.empty'),
      }}
    />
  );
}
