import { createStore } from 'zustand/vanilla';
import type { BarrageListToast } from '@/features/live-kit/chat/GiftToasts';

export interface GiftNotice extends BarrageListToast {
  giftID: string;
  giftName: string;
  count: number;
  /** What all of them have cost. */
  coins: number;
}

export type GiftNotices = ReturnType<typeof createGiftNotices>;

const isSameGiving = (one: GiftNotice, other: GiftNotice) =>
  Boolean(one.senderUserID) && one.senderUserID === other.senderUserID && one.giftID === other.giftID;

/**
 * Who has given what in a live room. The first few are shown, each for its time; behind them the dearest comes first.
 * Equal gifts of one person are counted together.
 */
export function createGiftNotices(places: number) {
  const store = createStore<{ notices: readonly GiftNotice[] }>(() => ({ notices: [] }));

  return {
    store,

    add(gift: GiftNotice, describe: (count: number) => string) {
      const { notices } = store.getState();
      const shown = notices.slice(0, places);
      const waiting = notices.slice(places);
      // What is shown counts on, and stays as long again, unless that keeps others waiting.
      const counted = (waiting.length > 0 ? waiting : shown).find((notice) => isSameGiving(notice, gift));
      const count = gift.count + (counted?.count ?? 0);
      const coins = gift.coins + (counted?.coins ?? 0);
      const notice = { ...gift, id: counted?.id ?? gift.id, count, coins, desc: describe(count) };

      if (counted && shown.includes(counted)) {
        store.setState({ notices: shown.map((one) => (one === counted ? notice : one)) });
        return;
      }
      const others = waiting.filter((one) => one !== counted);
      const dearer = others.filter((one) => one.coins >= coins);
      const cheaper = others.filter((one) => one.coins < coins);
      store.setState({ notices: [...shown, ...dearer, notice, ...cheaper] });
    },

    close: ({ id }: Pick<GiftNotice, 'id'>) =>
      store.setState(({ notices }) => ({ notices: notices.filter((one) => one.id !== id) })),
  };
}
