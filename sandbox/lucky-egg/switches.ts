import type { Sandbox } from '../domain';
import { luckyEgg } from './game';

export default function luckyEggSwitches({ store }: Sandbox) {
  return {
    /** What the next eggs hold, such as 'lotus'. */
    fillEggs: (...giftIds: string[]) => {
      store.get(luckyEgg).nextPrizes.push(...giftIds);
    },
    /** The operators change the price of an egg, or take the game away with null. */
    changeEggPrice: (coins: number | null) => {
      const game = store.get(luckyEgg);
      game.isOn = coins !== null;
      if (coins !== null) game.singlePriceCoins = coins;
      game.version++;
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof luckyEggSwitches> {}
}
