import { TarotQuotaExhaustedCard } from '@/features/tarot/public/quota-card';
import { useTranslation } from '@/i18n';
import { useTalk } from '../timeline/TalkContext';

/** No reading is left today, but more can be bought. */
export function MoreReadingsCard() {
  const { t } = useTranslation('chat');
  const { openCreditPacks } = useTalk();
  return (
    <TarotQuotaExhaustedCard
      title={t('tarot.billing.exhaustedTitle')}
      buttonLabel={t('tarot.billing.unlock')}
      onPress={openCreditPacks}
    />
  );
}
