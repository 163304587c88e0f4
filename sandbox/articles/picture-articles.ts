/*
 * Holds the articles that are told in pictures, written out as data. Each one has a title in seven
 * languages and a list of panels, and each panel pairs a picture with a heading and a text in
 * English and Chinese. None has rich text, so toDetail gives them the content mode "image" and
 * links to one drawn page per panel. The pages are drawn on request by drawPanel, while the same
 * words, stripped of their bars, supply the summary and the search.
 */
import { type Article, type Panel, titles } from './article';

/**
 * Builds one panel from a picture's path without its ending and the words in both languages, each
 * as "heading|text". The part before the slash matters beyond finding the file: "tarot/" gives the
 * upright frame of 294 by 510, anything else the flat one of 612 by 340.
 */
function panel(picture: string, english: string, chinese: string): Panel {
  // The cast is needed because split promises no number of parts, and it also keeps the compiler
  // from noticing a wrong one. Write exactly one bar in each text: "Death|It is about a chapter"
  // gives the pair of "Death" and the rest.
  const words = (both: string) => both.split('|') as [string, string];
  // The ending is added here, so 'tarot/13' becomes "tarot/13.webp"; a path that already had one
  // would get it twice.
  return { picture: `${picture}.webp`, words: { en: words(english), 'zh-CN': words(chinese) } };
}

/**
 * The order of the panels is the order of the pages, and a panel's place is its number in the page
 * address. An article's id also names its cover, so 'three-cards' needs articles/three-cards.webp
 * among the media. Titles are split by position into English, Chinese, Malay, Indonesian, Thai,
 * Vietnamese and Khmer, so a missing bar moves the later ones into the wrong language. The
 * readCount is a starting value, and the views are counted on a copy.
 */
export const PICTURE_ARTICLES: Article[] = [
  {
    id: 'three-cards',
    tag: 'tarot',
    readCount: 10_950,
    title: titles(
      'Your first three-card reading|你的第一次三张牌占卜|Bacaan tiga kad pertama anda|Bacaan tiga kartu pertamamu|เปิดไพ่สามใบครั้งแรก|Trải bài ba lá đầu tiên|ការមើលបៀបីសន្លឹកលើកដំបូង',
    ),
    panels: [
      panel(
        'tarot/0',
        'First: what was|Ask an open question and lay three cards. The left one is the road behind you. The Fool here says that you set out on trust.',
        '第一张：过去|问一个开放的问题，摆出三张牌。左边是你走过的路。愚人在这里，说明你是凭着信任出发的。',
      ),
      panel(
        'tarot/9',
        'Second: what is|The middle card is where you stand. Describe it before you look it up. The Hermit has stopped to think, and so should you.',
        '第二张：现在|中间是你此刻的位置。先描述画面，再去查牌义。隐士停下来思考，你也可以。',
      ),
      panel(
        'tarot/19',
        'Third: what may be|The last card is where this road leads if nothing changes. Now read all three as one sentence: a leap, a pause, and daylight.',
        '第三张：未来|最后一张，是照这样走下去的方向。把三张连成一句话：出发，停顿，然后天亮。',
      ),
    ],
  },
  {
    id: 'five-elements',
    tag: 'wuxing',
    readCount: 6630,
    title: titles(
      'The five elements in pictures|图解五行|Lima unsur dalam gambar|Lima unsur dalam gambar|ธาตุทั้งห้าในภาพ|Ngũ hành qua hình ảnh|ធាតុទាំងប្រាំក្នុងរូបភាព',
    ),
    panels: [
      panel(
        'articles/day-master',
        'Wood feeds Fire|Wood is spring, and the urge to begin. When you are stuck, borrow some: take a walk, or start badly.',
        '木生火|木是春天，是想要开始的冲动。卡住的时候借一点木气：出去走走，先做起来再说。',
      ),
      panel(
        'articles/sun-sign',
        'Fire makes Earth|Fire is summer, and being seen. It warms a room, and burns out if nobody brings more wood.',
        '火生土|火是夏天，是被人看见。它能温暖一屋子人，可没人添柴就会燃尽。',
      ),
      panel(
        'articles/changing-jobs',
        'Earth bears Metal|Earth is the turn of each season: meals, habits, promises kept. Too much of it turns into worry.',
        '土生金|土是四季之交：三餐、习惯、说到做到。土太多，就成了思虑。',
      ),
      panel(
        'articles/life-path',
        'Metal carries Water|Metal is autumn, and the clean cut. It knows what to keep and how to say no.',
        '金生水|金是秋天，是干脆的取舍。它知道留下什么，也懂得说不。',
      ),
      panel(
        'articles/moon-dreams',
        'Water grows Wood|Water is winter, and rest. Nothing seems to happen, and the next spring is being made.',
        '水生木|水是冬天，是休息。看似什么都没发生，下一个春天正在酝酿。',
      ),
    ],
  },
  {
    id: 'evening-ritual',
    tag: 'healing',
    readCount: 1520,
    title: titles(
      'Ten minutes to put the day down|十分钟，把今天放下|Sepuluh minit untuk menutup hari|Sepuluh menit untuk menutup hari|สิบนาทีเพื่อวางวันนี้ลง|Mười phút khép lại một ngày|ដប់នាទីដើម្បីបញ្ចប់ថ្ងៃ',
    ),
    panels: [
      panel(
        'articles/calm-bedroom',
        'Leave one lamp on|Put out the others, and lay your phone face down. Make something warm, and hold it with both hands.',
        '只留一盏灯|关掉其余的灯，把手机扣在桌上。泡一杯热的，用两只手捧着。',
      ),
      panel(
        'articles/long-distance',
        'Write three lines|One thing that went well, one that hurt, and one that can wait until tomorrow. Then fold the paper.',
        '写三行字|一件顺利的事，一件难过的事，一件可以留给明天的事。写完，把纸折起来。',
      ),
      panel(
        'articles/moon-dreams',
        'Breathe out slowly|In for four, out for six, ten times over. If you lose count, that is the sleep arriving.',
        '慢慢呼气|吸气数四下，呼气数六下，做十次。要是数乱了，那是睡意来了。',
      ),
    ],
  },
  {
    id: 'feared-cards',
    tag: 'tarot',
    readCount: 8270,
    title: titles(
      'Three cards you needn’t fear|三张不必害怕的牌|Tiga kad yang tidak perlu ditakuti|Tiga kartu yang tak perlu ditakuti|ไพ่สามใบที่ไม่ต้องกลัว|Ba lá bài không đáng sợ|បៀបីសន្លឹកដែលមិនគួរខ្លាច',
    ),
    panels: [
      panel(
        'tarot/13',
        'Death|It is about a chapter, not a life. Something is over, and you probably know what. The card lets you stop carrying it.',
        '死神|它说的是一个阶段，而不是生命。有件事已经结束，你多半心里有数。现在可以放下了。',
      ),
      panel(
        'tarot/15',
        'The Devil|A habit that pays you a little and costs you a lot. The chain is looser than it feels. Name it, and it loosens more.',
        '恶魔|一个给你一点甜头、却让你付出很多的习惯。锁链比你以为的松，说出它的名字，它就更松了。',
      ),
      panel(
        'tarot/16',
        'The Tower|Only what was badly built comes down. It is loud and it is brief, and the very next card is the Star.',
        '高塔|倒下的，只是本来就不牢的东西。动静很大，却很短暂，而下一张牌就是星星。',
      ),
    ],
  },
];
