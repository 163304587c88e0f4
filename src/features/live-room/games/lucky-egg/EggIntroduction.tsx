/*
 * Lays out what a viewer should know before buying: the price of one egg and where the gifts land,
 * then the prize pool, then the operators' own lines. All of it comes from the panel passed in, so
 * the page fetches nothing itself, and the remaining props go on to the shared page frame.
 */
import type { EnabledLuckyEggPanel } from '@orlavo/shared-types/lucky-egg';
import { useTranslation } from '@/i18n';
import { GamePage } from '../pages/GamePage';
import { Heading, PrizePool, RuleLines } from '../pages/introduction-parts';
import { numbered, readRules } from '../pages/rule-lines';

interface EggIntroductionProps {
  visible: boolean;
  /**
   * A rewardDestination other than 'backpack' is worded as going to the host.
   */
  panel: EnabledLuckyEggPanel;
  onClose: () => void;
}

/** What an egg costs and may hold, and what else the operators want to be known. */
export function EggIntroduction({ panel, ...page }: EggIntroductionProps) {
  const { t } = useTranslation('liveKit');
  return (
    <GamePage
      {...page}
      name="lucky-egg.introduction"
      title={t('luckyEgg.introduction')}
      closeText={t('luckyEgg.close')}
    >
      <Heading>{t('luckyEgg.rules')}</Heading>
      <RuleLines
        lines={numbered([
          t('luckyEgg.cost', { coins: panel.singlePriceCoins }),
          t('luckyEgg.chance'),
          t(panel.rewardDestination === 'backpack' ? 'luckyEgg.toBackpack' : 'luckyEgg.toHost'),
        ])}
      />
      <Heading>{t('luckyEgg.pool')}</Heading>
      <PrizePool prizes={panel.prizes} showsPity />
      <Heading>{t('luckyEgg.attention')}</Heading>
      <RuleLines lines={readRules(panel.rules)} />
    </GamePage>
  );
}
