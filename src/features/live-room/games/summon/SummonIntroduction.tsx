import type { LiveSummonPanelPrize } from '@orlavo/shared-types/live-summon';
import { useTranslation } from '@/i18n';
import { GamePage } from '../pages/GamePage';
import { Heading, PrizePool, RuleLines } from '../pages/introduction-parts';
import { numbered } from '../pages/rule-lines';

const INSTRUCTIONS = [
  'summon.instructions.cost',
  'summon.instructions.chance',
  'summon.instructions.giving',
  'summon.instructions.many',
] as const;

const LEGAL = [
  'summon.legal.time',
  'summon.legal.gifts',
  'summon.legal.rewards',
  'summon.legal.conduct',
  'summon.legal.organiser',
] as const;

interface SummonIntroductionProps {
  visible: boolean;
  roomId: string;
  prizes: readonly LiveSummonPanelPrize[];
  onClose: () => void;
}

/** How the game goes, how likely each prize is, and its terms. */
export function SummonIntroduction({ roomId, prizes, ...page }: SummonIntroductionProps) {
  const { t } = useTranslation('liveKit');
  return (
    <GamePage
      {...page}
      name="live-summon.introduction"
      params={{ roomId }}
      title={t('summon.introduction')}
      closeText={t('summon.close')}
    >
      <RuleLines lines={numbered(INSTRUCTIONS.map((key) => t(key)))} />
      <Heading>{t('summon.successRate')}</Heading>
      <PrizePool prizes={prizes} testID="summon-introduction-prize" />
      <Heading>{t('summon.legalStatement')}</Heading>
      <RuleLines lines={numbered(LEGAL.map((key) => t(key)))} />
    </GamePage>
  );
}
