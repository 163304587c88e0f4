import type { LiveSummonGiftDelivery, SummonLiveGiftResponse } from '@orlavo/shared-types/live-summon';
import { countGifts } from '../reward/won-gifts';

/** What was drawn, without the gift that comes with every draw. */
export const drawnGifts = ({ results }: Pick<SummonLiveGiftResponse, 'results'>) =>
  countGifts(results.map(({ delivery }) => delivery));

export const allDeliveries = ({
  results,
  arrowDelivery,
}: SummonLiveGiftResponse): LiveSummonGiftDelivery[] => [
  ...results.map(({ delivery }) => delivery),
  ...(arrowDelivery ? [arrowDelivery] : []),
];
