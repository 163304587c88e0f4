/**
 * Builds the starting list of gifts from rows of slug, name and price in coins, ordered by rising
 * price from 1 to 2001. The entries hold no version, icon address or sort order, so they don't
 * satisfy the catalog item schema by themselves.
 */
const gift = (slug: string, name: string, priceCoins: number) => ({ slug, name, priceCoins });

/** What a new server sells. The app has an icon of its own for each. */
export const DEFAULT_LIVE_GIFT_CATALOG = [
  gift('spark-of-love', '爱的火花', 1),
  gift('heartbeat', '心动', 1),
  gift('rose-bouquet', '玫瑰花束', 6),
  gift('kissing-lips', '红唇之吻', 9),
  gift('egg-attack', '鸡蛋攻击', 11),
  gift('luxury-perfume', '奢华香水', 28),
  gift('glow-stick', '荧光棒', 28),
  gift('mystic-crystal', '神秘水晶', 38),
  gift('designer-bag', '名牌包', 68),
  gift('warm-hug', '温暖拥抱', 88),
  gift('lucky-lighthouse', '幸运灯塔', 99),
  gift('splendid-fireworks', '绚丽烟花', 268),
  gift('sports-car', '跑车', 288),
  gift('luxury-cruise', '豪华游轮', 588),
  gift('sky-rocket', '冲天火箭', 666),
  gift('regal-throne', '皇家宝座', 688),
  gift('supreme-crown', '至尊皇冠', 1001),
  gift('galaxy-heart', '银河之心', 1500),
  gift('private-jet', '私人飞机', 1888),
  gift('dream-castle', '梦幻城堡', 2001),
];
