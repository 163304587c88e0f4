/*
 * Chinese templates for the talk around the answers, from greeting to grief, with placeholders
 * filled in by name.
 */
import type { Language } from '../../language';

/**
 * quoteOnce searches the talk for the longer piece beside {{quote}} in again, so that piece must
 * stay free of placeholders.
 */
export const talk: Language['talk'] = {
  hello: '你好，{{name}}。',
  thanks: '不客气，{{name}}。能帮上一点忙就好，记得回来告诉我后来怎么样了。',
  again: '你刚才说过“{{quote}}”，现在又回到这件事上，说明它很重要。',
  takesOver: '你问过{{colleague}}，“{{quote}}”',
  danger:
    '谢谢你告诉我。你现在扛着的东西，一个人扛太重了，而我能做的远远不够。\n\n请现在就拨打当地的急救电话或者心理援助热线，或者去找一个你信得过的人，把刚才的话原样告诉他。今晚不要一个人待着。\n\n你身边有没有现在就能联系上的人？',
  sorrow:
    '{{name}}，听到这个我很难过。没有哪张牌、哪张盘能让它变轻，我也不会假装有。\n\n今天你不用替所有人坚强。吃点热的，能睡就睡一会儿，找一个人说说你真正的感受。\n\n想跟我说说这个人吗？',
  thinking:
    '{{name}}问的是{{subject}}。{{fact}}我先说看到的，再给一个小小的建议，谁也说不准的事，我不会许诺。',
  longTitle: '给{{name}}的详细解读',
  longFacts: '你的生辰说了什么',
  longSteps: '可以做的小事',
  longTable: ['方面', '从这里开始'],
  longEnd: '合适的带走，不合适的放下。你比任何一张盘都更懂自己的生活。',
};
