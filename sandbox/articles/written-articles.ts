/*
 * Builds the sandbox's list of articles, each with rich text in several languages. English and
 * Chinese are written out in the list with their pictures in place, while the other languages come
 * as bare text from tables keyed by article id. On import the list is mapped once: the tables are
 * looked up for each article, pictures are added to what is found, and the result is joined with
 * the article's own two languages. The article id ties this together, being both the key in the
 * tables and the name of the cover picture.
 */
import type { AppLocale } from '@orlavo/shared-types/locales';
import { mediaUrl } from '../media';
import { type Article, titles, type Written } from './article';
import { id } from './words/id';
import { km } from './words/km';
import { ms } from './words/ms';
import { th } from './words/th';
import { vi } from './words/vi';

/**
 * The parameter hides the imported table of the same name, so here id is an article's id:
 * 'sun-sign' asks mediaUrl for articles/sun-sign.webp. The empty alt marks the picture as
 * decoration, which screen readers pass over.
 */
const cover = (id: string) => `<p><img alt="" src="${mediaUrl(`articles/${id}.webp`)}"></p>`;
/**
 * Three pictures at 31% take 93% of the width and leave a little room, while a fourth would bring
 * it to 124% and wrap. They are joined without a space because white space between inline images
 * takes up width too.
 */
const cards = (...numbers: number[]) =>
  `<p>${numbers.map((number) => `<img alt="" style="width:31%" src="${mediaUrl(`tarot/${number}.webp`)}">`).join('')}</p>`;

/**
 * The type asks for each app locale that Written does not name, so a locale added to AppLocale
 * stops the type check here until it has a table. The shorthand names become the keys, and those
 * keys end up as the locales in richText, so an import can't be renamed without spelling out its
 * old key.
 */
const TRANSLATIONS: Record<Exclude<AppLocale, keyof Written<string>>, Record<string, string>> = {
  ms,
  id,
  th,
  vi,
  km,
};

/**
 * Gives a translated text its pictures either at the place it marks or at the top, not both. The
 * Malay 'the-star' has the marker after its first paragraph and gets the cards there; the Malay
 * 'moon-dreams' has none and gets its cover in front.
 */
function illustrate(articleId: string, text: string) {
  // With a string as its pattern, replace changes the first match only, so a second marker would
  // stay visible in the text. The same three numbers stand in the English and Chinese texts of
  // 'the-star', so a change here has to be made there as well.
  const illustrated = text.replace('{{cards}}', cards(16, 17, 18));
  // An unchanged text means that no marker was found, because the cards are never equal to the
  // marker they replace.
  return illustrated === text ? cover(articleId) + text : illustrated;
}

/**
 * Collects one article's texts from across the tables into an object keyed by locale, ready to be
 * spread into richText. An id that matches no key in any table gives an empty object and no error,
 * so ids must be spelt here exactly as in the tables.
 */
const translationsOf = (articleId: string) =>
  Object.fromEntries(
    Object.entries(TRANSLATIONS).flatMap(([locale, texts]) => {
      const text = texts[articleId];
      // flatMap drops the empty array, so a locale without a text gets no key at all instead of
      // one that holds undefined. An empty text counts as missing too and gets no cover.
      return text ? [[locale, illustrate(articleId, text)]] : [];
    }),
  );

/**
 * The added type holds each entry to the languages that Written requires. cover and cards are
 * called while this list is being built, so they must stay above it. Each title packs seven
 * languages into one string, parted by bars and in the same order throughout: English, Chinese,
 * Malay, Indonesian, Thai, Vietnamese, Khmer.
 */
const ARTICLES: (Article & { richText: Written<string> })[] = [
  {
    id: 'the-star',
    tag: 'tarot',
    readCount: 12_480,
    title: titles(
      'The Star: hope after a storm|星星牌：风雨之后的希望|Kad Bintang: harapan selepas ribut|Kartu Bintang: harapan setelah badai|ไพ่ดวงดาว ความหวังหลังพายุ|Lá Ngôi Sao: hy vọng sau cơn bão|សន្លឹកផ្កាយ៖ ក្តីសង្ឃឹមក្រោយព្យុះ',
    ),
    richText: {
      en: `<p>In the deck the Star comes straight after the Tower. Something has fallen, the dust has settled, and for the first time in a while you can see the sky.</p>${cards(16, 17, 18)}
<h3>What it promises</h3><p>Not rescue, and not speed. The Star is the card of <strong>slow mending</strong>: the first good night’s sleep, the first meal that tastes of something.</p>
<ul><li><b>In love:</b> say the plain thing. You no longer need armour.</li><li><b>At work:</b> go back to what you liked about it at the start.</li><li><b>Reversed:</b> the hope is there, but you are too tired to feel it. Rest first.</li></ul>
<blockquote>Ask yourself tonight: what small thing is already better than it was a month ago?</blockquote>`,
      'zh-CN': `<p>在整副牌里，星星紧跟在高塔之后。有些东西倒下了，尘埃落定，你终于又看得见天空。</p>${cards(16, 17, 18)}
<h3>它许诺什么</h3><p>不是拯救，也不是速成。星星说的是<strong>慢慢复原</strong>：第一个安稳的觉，第一顿吃得出味道的饭。</p>
<ul><li><b>感情：</b>把话直说，你已经不需要盔甲。</li><li><b>工作：</b>回到最初让你喜欢它的那件事。</li><li><b>逆位：</b>希望还在，只是你太累了。先休息。</li></ul>
<blockquote>今晚问问自己：有哪件小事，已经比一个月前好了一点？</blockquote>`,
    },
  },
  {
    id: 'moon-dreams',
    tag: 'dreams',
    readCount: 3260,
    title: titles(
      'Why we dream of the moon|我们为什么会梦见月亮|Mengapa kita bermimpi tentang bulan|Mengapa kita memimpikan bulan|ทำไมเราจึงฝันถึงพระจันทร์|Vì sao ta mơ thấy trăng|ហេតុអ្វីយើងយល់សប្តិឃើញព្រះច័ន្ទ',
    ),
    richText: {
      en: `${cover('moon-dreams')}<p>The moon is the one thing that everybody we miss can see as well. No wonder the old dream books read it as home, mother and reunion.</p>
<h3>Which moon was it?</h3><ul><li><b>Full:</b> something is ready. Stop polishing it.</li><li><b>A thin crescent:</b> a wish you haven’t told anybody yet.</li><li><b>Behind clouds:</b> you are deciding with half the facts.</li><li><b>On water:</b> you may love the picture more than the person.</li></ul>
<p>Before you look anything up, write down <em>how you felt</em> on waking. The feeling is the message; the moon is its envelope.</p>`,
      'zh-CN': `${cover('moon-dreams')}<p>我们想念的人，抬头看见的是同一个月亮。难怪古老的梦书总把它解作家、母亲与团圆。</p>
<h3>你梦见的是哪一种？</h3><ul><li><b>满月：</b>事情已经成熟，不必再改了。</li><li><b>新月：</b>一个还没说出口的心愿。</li><li><b>云中月：</b>你在只知道一半的时候做决定。</li><li><b>水中月：</b>你爱的也许是想象，而不是那个人。</li></ul>
<p>查解梦之前，先写下<em>醒来时的感觉</em>。感觉才是信，月亮只是信封。</p>`,
    },
  },
  {
    id: 'sun-sign',
    tag: 'horoscope',
    readCount: 864,
    title: titles(
      'You are more than your sun sign|你不只是你的太阳星座|Anda lebih daripada zodiak matahari|Kamu lebih dari zodiak mataharimu|คุณเป็นมากกว่าราศีเกิด|Bạn không chỉ là cung Mặt Trời|អ្នកមិនត្រឹមតែជារាសីកំណើតទេ',
    ),
    richText: {
      en: `${cover('sun-sign')}<p>A shy Leo? An untidy Virgo? One person in twelve shares your sun sign, so astrologers always begin with three things.</p>
<ol><li><b>The sun</b> is what you are growing towards. It changes sign once a month.</li><li><b>The moon</b> is what you need in order to feel safe. It moves on every two or three days.</li><li><b>The rising sign</b> is how you enter a room. It changes about every two hours, which is why your time of birth matters.</li></ol>
<p>Open your natal chart and find all three. Where they disagree is usually the most interesting thing about you.</p>`,
      'zh-CN': `${cover('sun-sign')}<p>害羞的狮子座？不爱收拾的处女座？每十二个人就有一个和你同星座，所以占星师总是先看三样东西。</p>
<ol><li><b>太阳</b>是你想成为的样子，每月换一个星座。</li><li><b>月亮</b>是你的安全感，两三天就换一次。</li><li><b>上升</b>是你给人的第一印象，大约两小时一换，所以出生时间很重要。</li></ol>
<p>打开本命盘，找到这三个位置。它们彼此矛盾的地方，往往正是你最有意思的地方。</p>`,
    },
  },
  {
    id: 'day-master',
    tag: 'bazi',
    readCount: 9310,
    title: titles(
      'Meet your Day Master|认识你的日主|Kenali Tuan Hari anda|Kenali Penguasa Harimu|รู้จักธาตุประจำตัวของคุณ|Làm quen với Nhật chủ của bạn|ស្គាល់ធាតុប្រចាំខ្លួនរបស់អ្នក',
    ),
    richText: {
      en: `${cover('day-master')}<p>A bazi chart has eight characters, and only one of them is you: the upper one of the day pillar. The other seven are your weather.</p>
<ul><li><b>甲 乙, Wood:</b> the tall tree and the vine.</li><li><b>丙 丁, Fire:</b> the sun and the candle.</li><li><b>戊 己, Earth:</b> the mountain and the field.</li><li><b>庚 辛, Metal:</b> the axe and the jewel.</li><li><b>壬 癸, Water:</b> the river and the rain.</li></ul>
<h3>“Weak” is not an insult</h3><p>It only says that the season of your birth gives your element little help. Such people tend to do best in good company, and a strong Day Master with a hard job to do.</p>`,
      'zh-CN': `${cover('day-master')}<p>八字有八个字，只有一个是你自己：日柱上面的那个天干。其余七个，是你所处的天气。</p>
<ul><li><b>甲乙木：</b>大树与藤萝。</li><li><b>丙丁火：</b>太阳与烛光。</li><li><b>戊己土：</b>高山与田园。</li><li><b>庚辛金：</b>斧钺与珠玉。</li><li><b>壬癸水：</b>江河与雨露。</li></ul>
<h3>“身弱”不是坏话</h3><p>它只是说，出生的季节没怎么帮到你的五行。身弱的人适合结伴而行，身强的人则需要一件难做的事。</p>`,
    },
  },
  {
    id: 'calm-bedroom',
    tag: 'fengshui',
    readCount: 5720,
    title: titles(
      'A calmer bedroom in one afternoon|一个下午，让卧室安静下来|Bilik tidur lebih tenang dalam satu petang|Kamar lebih tenang dalam satu sore|จัดห้องนอนให้สงบในบ่ายเดียว|Phòng ngủ an yên trong một buổi chiều|រៀបបន្ទប់គេងឱ្យស្ងប់ក្នុងមួយរសៀល',
    ),
    richText: {
      en: `${cover('calm-bedroom')}<p>Most bedroom feng shui comes down to one question: can the animal in you stop keeping watch? You need to buy nothing.</p>
<ol><li>Put the head of the bed against a <b>solid wall</b>.</li><li>Lie so that you can <b>see the door</b> without being in line with it.</li><li>Turn the mirror away, so that nothing moves in it at night.</li><li>Take work out of the room, or at least cover it.</li></ol>
<blockquote>In a small rented room, do the last one only. It is the one you will feel.</blockquote>`,
      'zh-CN': `${cover('calm-bedroom')}<p>卧室风水，说到底只问一件事：你的身体能不能放下戒备？什么都不用买。</p>
<ol><li>床头靠<b>实墙</b>。</li><li>躺下时<b>看得见门</b>，但不正对着门。</li><li>把镜子转开，夜里不要有影子晃动。</li><li>把工作请出房间，至少拿块布盖上。</li></ol>
<blockquote>如果只是一间小小的出租屋，就只做最后一条。它最见效。</blockquote>`,
    },
  },
  {
    id: 'life-path',
    tag: 'numerology',
    readCount: 2140,
    title: titles(
      'Work out your life path number|算一算你的生命灵数|Kira nombor laluan hidup anda|Hitung angka jalan hidupmu|คำนวณเลขเส้นทางชีวิตของคุณ|Tính con số chủ đạo của bạn|គណនាលេខផ្លូវជីវិតរបស់អ្នក',
    ),
    richText: {
      en: `${cover('life-path')}<p>Add up every digit of your birthday, and again until one is left. 14 March 1995 makes 32, and 3 + 2 makes <strong>5</strong>.</p>
<ol><li>begins things</li><li>keeps the peace</li><li>tells the story</li><li>builds to last</li><li>needs an open door</li><li>looks after everybody</li><li>asks why</li><li>gets it done</li><li>gives it away</li></ol>
<hr><p>Every gift has its tired form. When a 6 is worn out, caring turns into controlling. What does yours turn into?</p>`,
      'zh-CN': `${cover('life-path')}<p>把生日的每个数字相加，一直加到只剩一位。1995 年 3 月 14 日得 32，3 加 2 就是 <strong>5</strong>。</p>
<ol><li>开路的人</li><li>调和的人</li><li>讲故事的人</li><li>打地基的人</li><li>向往自由的人</li><li>照顾大家的人</li><li>追问到底的人</li><li>把事做成的人</li><li>乐于给予的人</li></ol>
<hr><p>每种天赋都有疲惫时的样子。6 号累了，关心就会变成控制。你的呢？</p>`,
    },
  },
  {
    id: 'long-distance',
    tag: 'longDistance',
    readCount: 7480,
    title: titles(
      'Staying close from far away|隔着很远，也能很近|Kekal rapat walau berjauhan|Tetap dekat meski berjauhan|ไกลแค่ไหนก็ใกล้กันได้|Xa mặt mà không cách lòng|នៅឆ្ងាយតែចិត្តនៅជិត',
    ),
    richText: {
      en: `${cover('long-distance')}<p>The Cowherd and the Weaver Girl meet once a year, on a bridge of magpies. What keeps them going is that <strong>they know the date</strong>.</p>
<ul><li>Never end a visit without planning the next.</li><li>Share the dull things. Closeness is made of lunches and late buses.</li><li>Don’t quarrel in writing. Call, even for five minutes.</li><li>Keep a full life where you are, so that you have something to tell.</li></ul>
<p>No chart can say whether the distance is worth it. “Where do we want to live in two years?” can.</p>`,
      'zh-CN': `${cover('long-distance')}<p>牛郎织女一年只在鹊桥上见一次。让他们撑下去的，是<strong>知道下一次是哪天</strong>。</p>
<ul><li>每次告别之前，先约好下一次。</li><li>多分享无聊的小事，亲密是午饭和晚点的公交攒出来的。</li><li>不要用文字吵架，哪怕只打五分钟电话。</li><li>把自己的日子过满，才有话可说。</li></ul>
<p>值不值得，命盘说不准。问一句“两年后我们想住在哪里”，就知道了。</p>`,
    },
  },
  {
    id: 'changing-jobs',
    tag: 'career',
    readCount: 4090,
    title: titles(
      'Saturn returns: stay or change jobs?|土星回归：留下，还是换工作？|Zuhal kembali: kekal atau tukar kerja?|Saturnus kembali: bertahan atau pindah kerja?|ดาวเสาร์ย้อนกลับ อยู่ต่อหรือเปลี่ยนงาน|Sao Thổ trở về: ở lại hay đổi việc?|ផ្កាយសៅរ៍ត្រឡប់មកវិញ៖ នៅ ឬប្តូរការងារ?',
    ),
    richText: {
      en: `${cover('changing-jobs')}<p>Saturn takes about twenty-nine years to come back to where it stood at your birth. Astrologers call it an inspection: what you chose at twenty is tested for whether it bears weight.</p>
<h3>Three questions before you resign</h3><ol><li>Am I tired of the work, or just tired?</li><li>Do I want the life of the person ten years ahead of me?</li><li>Can I try the new thing on a few Saturdays first?</li></ol>
<blockquote>Saturn has nothing against leaving. It only dislikes leaving without a plan.</blockquote>`,
      'zh-CN': `${cover('changing-jobs')}<p>土星大约二十九年回到你出生时的位置。占星师把它看作一次验收：二十岁时的选择，究竟承不承得住重量。</p>
<h3>辞职前的三个问题</h3><ol><li>我是厌倦了这份工作，还是只是累了？</li><li>比我早十年的那位前辈，他的生活我想要吗？</li><li>新的方向，能不能先用几个周六试一试？</li></ol>
<blockquote>土星并不反对离开，它只是不喜欢没有计划的离开。</blockquote>`,
    },
  },
];

/**
 * richText has to follow the article's spread, or the article's own two languages would replace
 * the joined set. Within it the article's own texts come last, so they would win if a table ever
 * held the same locale. Each entry is a new object with a new richText, which leaves ARTICLES as
 * it was written.
 */
export const WRITTEN_ARTICLES: Article[] = ARTICLES.map((article) => ({
  ...article,
  richText: { ...translationsOf(article.id), ...article.richText },
}));
