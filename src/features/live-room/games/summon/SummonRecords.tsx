import { useTranslation } from '@/i18n';
import { GameRecords } from '../pages/GameRecords';
import { useSummonOrders } from './use-summon-game';

interface SummonRecordsProps {
  visible: boolean;
  roomId: string;
  onClose: () => void;
}

/** What the viewer has drawn in this room, draw by draw. */
export function SummonRecords({ roomId, ...page }: SummonRecordsProps) {
  const { t } = useTranslation('liveKit');
  return (
    <GameRecords
      {...page}
      name="live-summon.records"
      params={{ roomId }}
      title={t('summon.recordsTitle')}
      closeText={t('summon.close')}
      orders={useSummonOrders(roomId, page.visible)}
      linesOf={({ results }) => results.map(({ index, delivery }) => ({ ...delivery, key: index }))}
      timeFormat={{ month: 'short', day: 'numeric', hour: '2-digit', minute: '2-digit' }}
      times="x"
      texts={{
        loading: t('summon.loading'),
        failed: t('summon.recordsNotLoaded'),
        more: t('summon.more'),
        empty: t('summon.recordsEmpty'),
      }}
      emptyAction={{
        label: t('summon.summonNow'),
        analytics: { name: 'live-summon.records.summon', params: { roomId } },
        onPress: page.onClose,
      }}
    />
  );
}
