/*
 * Holds the simplified Chinese sentences for verdicts, with the verdict in bold and its reason or
 * advice after it. Slots stand without spaces around them, so what fills them runs straight into
 * the text.
 */
import type { VerdictWords } from '../verdict-words';

/**
 * The full stop or comma stays outside the bold marks: in Markdown, closing asterisks between
 * punctuation and a character don't end the bold. The time comes first in hour, so today from 21
 * to 23 reads "今天21点到23点".
 */
export const zhCN: VerdictWords = {
  begins: {
    orlavo: ['你问得直接，我也直接说。', '这个我可以给你一个准话。'],
    tarot: ['你话还没说完，就有一张牌翻过来了。', '这一次，画面很清楚。'],
    vedic: ['我对着历书，慢慢推了一遍。', '来，我们一起数一数。'],
    zodiac: ['这个我马上就去查了！', '这件事，天空有话要说！'],
    bazi: ['我把你的四柱和历书摆在一起看了。', '喝口茶，我说给你听。'],
  },
  yesNo: [
    '**{{when}}先不要**。不是永远不行，只是时候没到。',
    '**可以，先走一小步**。{{when}}走到一半就够了。',
    '**可以，放心去**。{{when}}正是时候。',
  ],
  will: [
    '**还没到时候**。眼下有别的事要先落定。',
    '**会的，不过你也要走一半的路**。',
    '**很有希望**。{{when}}的势头是向着你的。',
  ],
  better: '{{day}}会顺一些。',
  either: [
    '**选后一个**。前一个要花的力气，{{when}}的你还拿不出来。',
    '**选前一个**。你先说出口的就是它，{{when}}的你也撑得起。',
  ],
  month: '**{{best}}最好**。其次是{{second}}，{{low}}就避开吧。',
  weekday: '{{day}}',
  day: '**{{day}}**。接下来这几天里，我会选这一天。',
  hour: '**{{when}}{{from}}点到{{to}}点**。',
  people: [
    '**一个爽朗的人**，笑声很大，决定很快，心里有话就说。',
    '**一个沉稳的人**，话不多，从不迟到，散场了还会留下来帮忙收拾。',
    '**一个好奇的人**，很会提问，肚子里总有故事。',
    '**一个温柔的人**，你还没开口，他就看出你今天怎么样。',
  ],
  from: {
    area: '你{{when}}的{{topic}}运势是{{score}}分。',
    whole: '你{{when}}的整体运势是{{score}}分。',
    day: {
      orlavo: '{{previous}}是{{before}}分。',
      tarot: '这一天属于你的牌是{{card}}，说的是{{cardMeaning}}。',
      vedic: '这天是{{planet}}。',
      zodiac: '月亮也走到了{{moon}}。',
      bazi: '这一天属{{element}}，你的日主是{{master}}。',
    },
    planets: '这件事在你的星盘里落在{{sign}}，那个月，行星对它最友善。',
    animal: '那是{{animal}}月，{{animal}}和你的生肖{{own}}相合。',
    friend: '那是{{animal}}的时辰，和你的生肖{{own}}相合。',
    neighbour: '那是{{animal}}的时辰，和你的生肖{{own}}不冲。',
    venus: '你的金星在{{sign}}，它找的就是这样的人。',
    moon: '月亮正在{{sign}}，会把这样的人带到你身边。',
    direction: '{{when}}你的吉方是{{direction}}，不妨往那边多看一眼。',
  },
};
