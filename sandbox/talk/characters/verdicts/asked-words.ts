import { anyOf, whole, words } from '../word-lists';
import type { LuckyThing } from './verdict-words';

/** The kind of answer that a question wants. */
export type Wish =
  | 'who'
  | 'year'
  | 'month'
  | 'hour'
  | 'day'
  | 'either'
  | 'yesNo'
  | 'will'
  | 'is'
  | 'feared'
  | 'card'
  | 'fullMoon'
  | 'retrograde'
  | 'luck'
  | 'outlook';

export const NAMED: Partial<Record<Wish, RegExp>> = {
  who: anyOf(
    /^(and |so )?who(?!\p{L})/u,
    words(
      'who will, who is, who can, who could, who should, who would, whom, what kind of person, what sort of person, what kind of man, what kind of woman, what kind of guy, what kind of girl, what is he like, what is she like, what does he look like, what does she look like, will (?:he|she|they) look like, will (?:he|she|they) be like, 谁, 什么样的人, 长什么样, 长啥样, 什么样的男人, 什么样的女人, 怎样的男人, 怎样的人, siapa, siapakah, orang seperti apa, rupa dia, orangnya gimana, jodoh(?:ku| saya)? (?:kayak|kaya|seperti|macam) (?:gimana|apa|mana), cowok seperti apa, cewek seperti apa, lelaki macam mana, wanita macam mana, orang yang macam mana, ai sẽ, là ai, ai là, ai đang, ai có thể, gặp ai, người như thế nào, người thế nào, trông thế nào, ใคร, คนแบบไหน, หน้าตาเป็น, ผู้ชายแบบไหน, ผู้หญิงแบบไหน, អ្នកណា, នរណា, មនុស្សបែបណា',
    ),
  ),
  year: words('which year, what year, 哪一年, 哪年, 几年份, tahun berapa, tahun mana, năm nào, ปีไหน, ឆ្នាំណា'),
  month: words(
    'which month, what month, best month, ^(?:a |any )?(?:good|lucky) month (?:to|for), what time of year, what time of the year, 几月, 哪个月, 哪月, 哪几个月, 什么月份, bulan apa, bulan mana, bulan berapa, tháng nào, tháng mấy, เดือนไหน, เดือนอะไร, เดือนใด, ខែណា, ខែអ្វី, ខែមួយណា',
  ),
  hour: words(
    'what time, which hour, what hour, 几点, 什么时辰, 哪个时辰, pukul berapa, jam berapa, mấy giờ, giờ nào, กี่โมง, เวลาไหน, ម៉ោងប៉ុន្មាន, ម៉ោងណា',
  ),
  day: words(
    'which day, what day, the day(?! \\p{L}), best day, ^(?:a |any )?(?:good|lucky) (?:day|date)s? (?:to|for), next (?:good|lucky) day, auspicious da(?:y|te)s?, 吉日, [个有]好日子, ^hari baik, ^ngày (?:tốt|đẹp), xem ngày, ฤกษ์, ^ថ្ងៃល្អ, is my lucky day, 幸运日是, 哪天, 哪一天, 几号, 星期几, hari apa, hari mana, tanggal berapa, ngày nào, hôm nào, thứ mấy, วันไหน, วันที่เท่าไร, ថ្ងៃណា, ថ្ងៃមួយណា',
  ),
  fullMoon: words(
    'next full moon, the full moon, 下次满月, 什么时候满月, 月圆, bulan purnama, trăng tròn, พระจันทร์เต็มดวง, ព្រះច័ន្ទពេញវង់',
  ),
  /** Of Mercury: when it begins or ends, and whether it is now. */
  retrograde:
    /(when|until|how long|^is)(?!\p{L}).*(mercury|retrograde)|(水逆|水星逆行).*(什么时候|几时|何时|多久|哪天|吗)|(什么时候|几时|何时|哪天).*(水逆|水星逆行)|(bila|kapan|sampai).*(merkuri|utarid|retrograd)|(merkuri|utarid|retrograd).*(bila|kapan|sampai)|sao thủy.*(khi nào|bao giờ|bao lâu)|(khi nào|bao giờ).*sao thủy|ดาวพุธ.*(เมื่อไ|ตอนไหน|วันไหน|ไหม)|ភពពុធ.*(ពេលណា|ថ្ងៃណា|ទេ)/iu,
  card: words(
    'read (?:the|my) cards, 看牌, ดูไพ่, xem bài, bacakan kad, bacakan kartu, មើលបៀ, draw a card, draw me a card, pull a card, pick a card, card of the day, card for today, (?:draw|pull|pick) (?:me )?(?:some|two|three|\\d+) cards, 抽张牌, 抽[一两三几\\d]张, 抽个牌, 今天的牌, cabut kad, cabut (?:satu|tiga|3) kad, ambilkan kartu, ambil (?:satu|tiga|3) kartu, rút (?:một|ba|3) lá, bốc (?:một|ba|3) lá, rút bài, เปิดไพ่, จับไพ่, បើកបៀ, ចាប់បៀ',
  ),
};
/** What brings luck at a time. */
export const LUCKY: Record<LuckyThing, RegExp> = {
  jewel: words(
    'crystal*, gem, gemstone*, which stone, what stone, jewel*, bracelet*, 水晶, 宝石, 首饰, 手链, 戴什么, batu permata, batu apa, perhiasan, gelang, đá phong thủy, đá gì, trang sức, vòng tay, หินมงคล, หินอะไร, เครื่องประดับ, อัญมณี, គ្រឿងអលង្ការ, ត្បូង',
  ),
  colour: words(
    'colour*, color*, what should i wear, what to wear, what do i wear, 颜色, 什么色, 幸运色, 穿什么, 该穿, warna, pakai apa, pakai baju apa, màu, mặc gì, สีอะไร, สีไหน, สีมงคล, ใส่อะไร, ពណ៌, ស្លៀកពាក់អ្វី, ស្លៀកពាក់អី',
  ),
  number: words(
    'lucky number*, and (?:the|my) number, 数字呢, 号码呢, 幸运数字, 幸运号码, nombor bertuah, angka keberuntungan, nombornya, angkanya, nomornya, nomor keberuntungan, con số may mắn, số may mắn, còn con số, còn số, เลขนำโชค, เลขมงคล, เลขล่ะ, លេខសំណាង, ចុះលេខ',
  ),
  direction: words(
    '^(?:and )?where\\??$, ^di ?mana\\??$, ^在?哪里?[?？]?$, ^ở đâu\\??$, ^ที่ไหน$, ^នៅឯណា\\??$, lucky direction*, which direction, what direction, 朝哪, หันไปทางไหน, where should i go, where should i travel, where should we go, where to go, where can i go, where (?:will|can|do|did) (?:i|we) meet, where can i find, where will i find, 吉方, 什么方位, 哪个方位, 哪个方向, 去哪里, 去哪儿, 去哪, 在哪里遇, 在哪遇, 哪里能遇, arah mana, arah bertuah, pergi ke mana, pergi mana, jumpa di mana, ketemu di mana, ketemunya di mana, bertemu di mana, berjumpa di mana, hướng nào, đi đâu, gặp ở đâu, gặp nhau ở đâu, ทิศไหน, ไปเที่ยวไหน, ไปที่ไหน, ไปไหนดี, เจอที่ไหน, เจอกันที่ไหน, พบกันที่ไหน, ទិសណា, ទៅណា, ជួបនៅឯណា, ជួបគ្នានៅឯណា, ជួបគ្នានៅណា, ទៅទីណា',
  ),
  food: words(
    'what (?:should|can|do|shall) (?:i|we) (?:eat|cook|have|drink|order), what to (?:eat|cook|drink|order), food (?:should|can) i, lucky food*, 吃什么, 吃啥, makan apa, masak apa, ăn gì, nấu gì, กินอะไร, ទានអ្វី, ញ៉ាំអ្វី, ញ៉ាំអី, ហូបអី',
  ),
};
export const WHEN = anyOf(
  words(
    'how long, take long, at what age, ^(?:the )?(?:good|best|right) time (?:to|for), what(?: is|’s) (?:a|the) (?:good|best|right) time, (?<!你)几岁, 要很久, (?<!kamu |awak |anda )umur berapa, (?<!bạn )mấy tuổi, (?<!คุณ)อายุเท่าไ, เวลานาน, how many (?:days|weeks|months|years), 几年才, 还要几年, 还要多少年, berapa tahun lagi, berapa bulan lagi, กี่ปี, กี่เดือน, อีกกี่, ប៉ុន្មានឆ្នាំទៀត, ប៉ុន្មានខែទៀត, 什么时候, 何时, 啥时候, 几时, 多久, kapan, berapa lama, bilakah, khi nào, bao giờ, lúc nào, bao lâu, เมื่อไร, เมื่อไหร่, ตอนไหน, ช่วงไหน, นานแค่ไหน, ពេលណា, អង្កាល់, យូរប៉ុណ្ណា',
  ),
  // Not as in "what does it mean when a crow calls?"
  /(^|(?<!\p{L})(and|but|so|then|know|exactly) )when(?!\p{L}| (is|are|was|were) (?!a good|the best|the right|it best))|(?<!\p{L})when (will|should|shall|can|could|would|do|does|is (a good|the best|the right|it best|my (next|lucky|best)))(?!\p{L})/u,
  /(^|[,.;?!] *)bila(?!\p{L})|(?<!\p{L})bila (masa|waktu|saya patut|sesuai|boleh|nak)(?!\p{L})/u,
);
/** What takes longer than a day to come. */
export const GREAT = anyOf(
  words(
    'rich, 发财, kaya, giàu, รวย, លុយច្រើន, marry, married, marriage, wedding*, baby, house, move, moving, meet, find, new job, 婚, 脱单, 嫁, 娶, 遇到, 遇见, 找到, 跳槽, 换工作, 买房, 搬家, 孩子, 对象, 正缘, 桃花, (?:new|next) (?:boyfriend|girlfriend), pacar baru, người yêu mới, แฟนใหม่, សង្សារថ្មី, kahwin, berkahwin, nikah, menikah, jodoh, rumah, pindah, kết hôn, cưới, đám cưới, lấy chồng, lấy vợ, lập gia đình, mua nhà, chuyển nhà, chuyển việc, แต่งงาน, เนื้อคู่, ซื้อบ้าน, ย้าย, រៀបការ, ទិញផ្ទះ, កូន',
  ),
  // "When will I …?" waits for what comes, "when should I …?" chooses a day.
  /(when|how long) will|(什么时候|何时|几时)(我|他|她)?(才|会|能)|(bila|kapan) .*(akan|dapat|bisa|punya)(?!\p{L})|(khi nào|bao giờ) .*(mới|sẽ|có)(?!\p{L})|จะ.*(เมื่อไ|ตอนไหน)|เมื่อไ[\p{L}\p{M}]*จะ|នឹង.*ពេលណា|ពេលណា.*នឹង/u,
);

/** Asks openly, so that neither yes nor no would answer. */
export const OPEN = words(
  'what, how, why, which, where, 什么, 怎么, 怎样, 为什么, 如何, 哪, 多少, apa(?! (?:aku|saya|dia|kami|kita|ini)(?!\\p{L})), apakah yang, bagaimana, ngapain, kenapa, mengapa, macam mana, mana, berapa, gimana, điều gì, cái gì, gì, nào, sao, vì sao, thế nào, ở đâu, อะไร, ทำไม, อย่างไร, ยังไง, เป็นไง, ไงบ้าง, แบบไหน, ที่ไหน, អ្វី, ម៉េច, យ៉ាងណា',
);
export const YES_NO = anyOf(
  words(
    'if i should, whether i should, whether to, yes or no, a good time to, the right time to, a bad time to, a good month (?:to|for), a good year (?:to|for), should i, should we, shall i, can i(?! ask), can we, could i(?! ask), may i(?! ask), must i, is it time, is it a good, is it wise, is it too, is this a, is this the, ^(?:and |so )?is (?:today|tomorrow|now), 是还是不是, 该不该, 要不要, 能不能, 可不可以, 行不行, 适不适合, ya atau tidak, patutkah, patut saya, patut ke, patut tak, perlu tak, elok tak, boleh tak, elok ke, okey ke, perlukah, bolehkah, boleh saya, boleh aku, wajarkah, adakah ini, adakah hari ini, adakah sekarang, haruskah, sebaiknya aku, sebaiknya saya, apakah ini, apakah hari ini, apakah sekarang, apakah sebaiknya, apa aku harus, apa saya harus, apa aku perlu, apa aku boleh, có hay không, có nên, có phải lúc, ดีไหม, ได้ไหม, បានទេ, ល្អទេ',
  ),
  /(?<!\p{L})is .{2,24} (good|right|suitable|ok|okay) (for|to) (?!me(?!\p{L}))/u,
  /(该|可以|可信|靠谱|值得|适合|合适|(?<!你)能).*吗|có hợp (?!làm).*không|(cocok|sesuai|bagus) .*(nggak|gak|tidak|tak)\s*\??$|(harus|patut|perlu|boleh|sebaiknya) .*(nggak|gak|tak|tidak)\s*\??$|(sesuai|bagus|elok) tak|(nên|được).*không\s*\??$|(ควร|เหมาะ|เวลาที่ดี).*(ไหม|มั้ย|หรือเปล่า|หรือไม่|หรือยัง)|(គួរ|ល្អសម្រាប់).*ទេ/,
);
export const WILL = anyOf(
  words(
    'can we (?:survive|make it|last), will this work, apa aku akan, apa aku bakal, apa dia bakal, apa saya akan, apa kami akan, apa aku bisa, am i going to, are we going to, is he going to, is she going to, is it going to, will i, will we, will he, will she, will they, will it, will my, will things, will 20\\d\\d, will (?:this|next) (?:week|month|year), 会不会, akankah, adakah saya akan, adakah dia akan, apakah aku akan, apakah saya akan, apakah dia akan, apa dia, adakah dia, adakah kami, adakah rakan*, adakah pasangan*, liệu',
  ),
  /会.*吗|能不?能?.{0,3}(上岸|找到|遇到|升职|加薪|考上|通过|过吗|成功|发财|复合|得到|拿到|赢|结婚|脱单)|có (đậu|đỗ|quay lại|trở lại|về|trúng|thành công|gặp|cưới) ?.*không\s*\??$|có (\p{L}+ )?được .*không\s*\??$|sẽ.*không\s*\??$|(?<!เหมาะ)จะ.*(ไหม|มั้ย|หรือเปล่า)|នឹង.*ទេ/u,
  // "Does he like me?"
  /(?<!\p{L})(does|do|is|are) .*(?<!\p{L})(like|love|miss|into|about) me(?!\p{L})|[爱欢想]我吗|(喜不喜欢|爱不爱|想不想)我|(ชอบ|รัก|คิดถึง)(ฉัน|ผม|เรา)(ไหม|มั้ย|หรือเปล่า)|(suka|cinta|sayang|rindu|kangen)( sama| pada| dengan)? (aku|saya|padaku)(?!\p{L})|(ស្រឡាញ់|ស្រលាញ់|នឹក|ចូលចិត្ត)ខ្ញុំ.*ទេ/u,
);
/** Any other question that yes or no would answer: "Is he angry with me?" */
export const CLOSED =
  /^(and |so |but |ok |then )*(is|are|does|do|did|has|have|had|will|would|could|isn’t|aren’t|doesn’t|don’t) (?!(you|u)(?!\p{L}))|吗\s*[？?]?\s*$|是不是|有没有|^(adakah|apa(kah)? (dia|ia|kami|kita|aku|ini|itu|bos|pacar|teman|suami|istri)(ku|nya)?(?!\p{L})) .*\?|(?<!\p{L})(tak|nggak|gak|ga)( ya| sih| nih)?\s*\??$|(?<!\p{L})ke\s*\??$|(?<!\p{L})(kah|ya|kan|sih|à|hả)\s*\?$|(không|chưa)\s*\?$|(?<!\p{L})(có|còn) .+(không|chưa)\s*$|(ไหม|มั้ย|หรือเปล่า|รึเปล่า|หรือยัง)|(?<!(មិន|អត់|គ្មាន|លែង).*)ទេ\s*[?？]?$|(បាន|មាន).*អត់\s*[?？]?$/iu;
export const EITHER =
  /(?<=hari ini|esok) ke (?=esok|hari|lusa)|which (one )?(should|shall|do) i|(选|挑)哪|yang mana (patut|harus|sebaiknya)|chọn cái nào|เลือกอันไหน|យកមួយណា|(?<!\p{L})(or(?! not)|atau(?! tidak| tak)|hay(?! không)|hoặc)(?!\p{L})|(?<=[该要选].*)还是|还是(?=明天|后天|明晚|周|下周|下个|下月|明年|[\d一二三四五六七八九十]+月)|หรือ(?!เปล่า|ไม่|ยัง)|ឬ(?!ទេ|អត់|នៅ)/iu;
/** "Tea or coffee?", "打工还是创业": two things and no more. 还是 also says that something is as before. */
export const TWO_THINGS =
  /^[^,.]+(?<!\p{L})(or(?! not)|atau(?! tidak| tak)|hay(?! không)|hoặc)(?!\p{L})[^,.]+[?？]\s*$|^[^，。我你他她最一都]{1,8}还是(?![不没算很要会有想这那老])[^，。]{1,8}$|^[^\s]{2,24}(หรือ(?!เปล่า|ไม่|ยัง)|ឬ(?!ទេ|អត់|នៅ))[^\s]{2,24}$/iu;
export const DECIDES = words(
  'should i, i should, whether to, should we, shall i, better, 更好, 比较好, choose, 该, 要, 选, patut*, perlu*, pilih, haruskah, sebaiknya, lebih baik, nên, chọn, ควร, เลือก, ดี, គួរ, ជ្រើស',
);
/** What nobody hopes for: a yes would be bad news. */
export const BAD_NEWS = words(
  'marriage over, relationship over, is it over, angry, mad at, hate, hates, fire me, fired, sack*, lay me off, fail, leave me, lose, lost, break up, dump*, reject*, forget*, forgot*, ignor*, lying, lie to, late, bad luck, not (?:love|like) me, doesn’t (?:love|like) me, 生气, 讨厌, 恨, 开除, 裁, 失败, 离开我, 分手, 离婚, 拒绝, 忘了, 骗我, 倒霉, (?<!爱)不爱我, (?<!喜)不喜欢我, 犯太岁, 很差, marah*, benci*, pecat*, buang saya, gagal, tinggalkan, meninggalkan, putus, cerai, menolak, lupa*, bohong*, (?:tak|tidak|nggak|gak) (?:suka|sayang|cinta), giận, ghét, sa thải, đuổi việc, thất bại, bỏ mình, bỏ em, bỏ anh, chia tay, từ chối, quên, không thích, không yêu, hết yêu, โกรธ, เกลียด, ไล่ออก, สอบตก, ทิ้งฉัน, ทิ้งเรา, เลิกกับ, เลิกกัน, ปฏิเสธ, ลืม, โกหก, (?<!หรือ)ไม่ชอบ, (?<!หรือ)ไม่รัก, หมดรัก, ខឹង, ស្អប់, បណ្ដេញ, បរាជ័យ, បោះបង់, បែកគ្នា, បដិសេធ, ភ្លេច, កុហក, មិនចូលចិត្ត, មិនស្រឡាញ់',
);
/** What two people are to each other stands in both their charts. */
export const PAIR = words(
  'match, the one for me, right for me, the one(?! \\p{L}), compatible, get along, get on with, 合得来, 般配, 合不合, 合吗, 配吗, 我们俩?合适, 我[和跟]\\S+合适, 星座(?:最|更|比较)?[合配], serasi, cocok dengan, hợp nhau, hợp với, เข้ากัน, ราศี\\S+เข้ากับ, ត្រូវគ្នា',
);
export const AND =
  /^(and |so )?(what about|how about|and|then|那|dan|lalu|kalau|bagaimana (dengan|kalau)|macam mana dengan|còn|thế còn|vậy|แล้ว|ចុះ)|呢[？?]?$|ล่ะ[?？]?$|thì sao\s*\??$/giu;

/** Wants to know more about the answer before: its reason, its meaning, or which part of it counts. */
export const WHY = whole(
  'is (?:it|this|that) a (?:good|bad) card, (?:这|这张)?是?好牌吗, (?:这张牌)好吗, why, why not, why so, why is that, how come, how so, really, seriously, are you sure, you sure, how do you know(?: all)?(?: this| that)?, is (?:that|this|it) (?:certain|sure|true), what do you mean, what does (?:that|this)(?: card)? mean, meaning, explain, explain that, explain it, prove it, says who, i don’t understand, i do not understand, i don’t get it, huh, which one, which one is better, which is better, which is best, why (?:the|that|this|not|then)(?: \\p{L}+)?(?: \\p{L}+)?, 为什么, 为啥, 为什么呢, 怎么说, 真的, 真的吗, 真的假的, 你确定, 你确定吗, 确定吗, (?:这张牌)?什么意思, 啥意思, 怎么讲, 何以见得, 不懂, 没看懂, 看不懂, 听不懂, 没听懂, 说人话, 说清楚, 解释一下, 凭什么, 哪个更好, 哪个好, 哪个, kenapa, mengapa, sebab apa, apa maksudnya, apa maksud kad ini, apa arti kartu ini, apa maksud anda, maksudnya, maksudnya apa, apa maksudmu, betul ke, betulkah, pasti ke, anda pasti, tak faham, yang mana, yang mana satu, yang mana lebih baik, mana lebih baik, mana yang lebih baik, serius, beneran, yakin, kamu yakin, masa sih, yang bener aja, yang benar saja, masa, kok bisa, kok gitu, nggak ngerti, gak ngerti, nggak paham, gak paham, jelaskan, terangkan, tại sao, vì sao, sao vậy, sao thế, sao lại thế, thật không, thật à, thật hả, chắc không, bạn chắc không, bạn có chắc không, ý bạn là gì, ý là sao, nghĩa là sao, lá này nghĩa là gì, là sao, không hiểu, mình không hiểu, cái nào, cái nào tốt hơn, ทำไม, ทำไมเหรอ, ทำไมล่ะ, จริงเหรอ, จริงไหม, แน่ใจไหม, แน่ใจเหรอ, แน่ใจนะ, หมายความว่าไง, หมายความว่ายังไง, หมายความว่าอย่างไร, (?:ไพ่นี้|ไพ่ใบนี้)?แปลว่าอะไร, ไม่เข้าใจ, ไม่รู้เรื่อง, งง, อันไหน, อันไหนดีกว่า, ហេតុអ្វី, ម៉េចអញ្ចឹង, ពិតមែនទេ, ពិតមែន, មែនទេ, ប្រាកដទេ, មានន័យថាម៉េច, មានន័យដូចម្ដេច, មិនយល់, មិនយល់ទេ, មួយណា, មួយណាល្អជាង, (?=[?？])',
);

/** Brings a whole fortune along, as the home hands it over. */
export const OF_FORTUNE = words(
  'analy[sz]e my \\p{L}+ overall fortune, 整体运势帮我分析, analisis nasib, analisis peruntungan*, phân tích vận trình, วิเคราะห์ดวง, វិភាគរាសី',
);
/** Wants to be told what to do. */
export const ADVICE = words(
  'get over him, get over her, get over them, get over it, what would you do, any advice, advice, tips, suggest*, what should i, what can i, what do i do, what shall i, how do i, how can i, how should i, how to, what now, 怎么办, 你会怎么做, 换作是你, 建议, 怎么做, 该说什么, 说什么好, 该做什么, 我能做什么, 怎样才能, 怎么才能, 如何, nasihat, saran, apa yang patut, apa yang perlu, apa patut saya, apa yang harus, aku harus apa, harus gimana, harus bagaimana, harus bilang apa, nak cakap apa, patut cakap apa, bagaimana cara*, bagaimana saya, bagaimana aku, macam mana nak, gimana cara*, lời khuyên, làm sao, làm thế nào, nên làm gì, phải làm gì, làm gì, nên nói gì, คำแนะนำ, ทำยังไง, ทำอย่างไร, ควรทำอะไร, ต้องทำอะไร, พูดอะไรดี, พูดยังไงดี, ทำไงดี, ដំបូន្មាន, យោបល់, ធ្វើម៉េច, ធ្វើយ៉ាងណា, ធ្វើដូចម្ដេច, គួរធ្វើអ្វី, គួរនិយាយអ្វី',
);

/** Takes what the character has offered. */
export const YES = whole(
  'yes+, yes please, yeah, yep, yup, sure, please, go on, tell me, tell me more, of course, 好啊, 要, 想, 想知道, 继续, 说吧, 可以, 当然, ya, ya boleh, boleh, nak, mahu, mau, teruskan, lanjut, tentu, có, có chứ, kể đi, tiếp đi, nói đi, muốn, เอา, อยาก, อยากรู้, เล่าต่อ, ต่อเลย, ได้เลย, ใช่, បាទ, ចាស, ចង់, បន្ត, ចង់ដឹង',
);

/** The question is about somebody, and not about the world. */
export const SOMEONE = words(
  'i, me, my, we, us, our, he, she, him, her, his, they, them, 我, 他, 她, 们, saya, aku, kami, kita, dia, \\p{L}+ku, mình, tôi, em, anh, chị, cô ấy, người, bạn ấy, ฉัน, ผม, หนู, เรา, เขา, แฟน, ខ្ញុំ, យើង, គាត់, គេ',
);
/** The two who ask. */
export const WE = words('we, us, 我们, kami, kita, chúng mình, tụi mình, เรา, យើង');

/** "Is 2027 a good year?" wants to hear how it will be. */
export const GOOD_TIME = words(
  '(?:year|month|week) (?:be )?good(?! to| for (?!me)), (?:今年|明年|本月|这个月|下个月|这周|下周)好吗, (?:tahun|bulan|minggu) (?:ini|depan) (?:baik|bagus|elok|okey|oke), (?:ปี|เดือน|สัปดาห์|อาทิตย์)(?:นี้|หน้า)ดีไหม, (?:ឆ្នាំ|ខែ|សប្ដាហ៍)(?:នេះ|ក្រោយ)ល្អទេ, good (?:year|month|week)(?! to| for (?!me)), good day for me, lucky year, lucky month, 好年, 好不好, tahun yang baik, tahun yang bagus, năm tốt, ปีที่ดี, ឆ្នាំល្អ',
);
/** The month that was talked of. */
export const THAT_MONTH = words(
  'that month, 那个月, 那月, bulan itu, bulan tersebut, tháng đó, tháng ấy, เดือนนั้น, ខែនោះ, ខែហ្នឹង',
);
/** "Why Sunday?" */
export const WHY_WORD =
  /^(but |and )?(why|how come)(?!\p{L})|^(为什么|为啥|干嘛|kenapa|mengapa|tại sao|vì sao|sao |ทำไม|ហេតុអ្វី)/iu;

/** "Tomorrow's horoscope" wants to hear it, in however few words. */
export const FORTUNE = words(
  'horoscope, my fortune, 运势, 运程, ดูดวง(?!ปาจื้อ|จีน|ไพ่), ดวงวันนี้, ดวงพรุ่งนี้, ramalan*, horoskop, tử vi, vận trình, ជោគជតា',
);

/** Asks without a question mark. */
export const REQUEST = words(
  'សុំលេខ, cho xin, cho em xin, am i, give me, tell me, show me, pick me, 给我, 告诉我, beri saya, bagi saya, beritahu saya, kasih aku, kasih tahu, cho mình xin, nói cho mình, ขอเลข, บอกหน่อย, ប្រាប់ខ្ញុំ',
);
