/*
 * Finds out which trouble a message tells of, by testing it against pairs of patterns: one for the
 * person, one for what happened. A message that holds a wish is turned away first, unless it also
 * asks for advice. The rest is held against `TROUBLES` from top to bottom, and the first row whose
 * two patterns both match gives the result. The order of the rows is therefore part of the logic:
 * narrow troubles with a certain person stand before the broad ones that fit anybody.
 */
import { ADVICE } from '../verdicts/asked-words';
import { hearWish } from '../verdicts/wishes';
import { anyOf, words } from '../word-lists';
import { CHILD, COLLEAGUE, FRIEND, KIN, SPOUSE } from './people';
import type { Trouble } from './trouble-words';

/**
 * Matches at the start of every string, even an empty one, so in a row that uses it the second
 * pattern decides alone. Such a row catches whatever the rows above have let through and must stay
 * below those with the same words and a certain person. "Gone quiet" stands under both `quiet` and
 * `silence`: "My husband has gone quiet" stops at `quiet`, while "She has gone quiet" names no
 * partner and goes on to `silence`. Were `silence` first, it would take both.
 */
const ANYBODY = /^/;

/**
 * Kept as a string and not as a pattern, so that it can be joined with `UNFAIR` before `words`
 * gets it. Three rows share it: `colleagues`, `friends` and `kin`, so a new entry here widens all
 * of them. Harmless verbs stand only behind a negation: "doesn’t listen" fits, a bare "listen"
 * doesn't. Entries are parted by commas and may hold pieces of a regular expression. A backslash
 * is doubled, since the string literal would otherwise swallow it before `\p{L}` reaches the
 * pattern. Contractions are written with ’ throughout, and a new entry should keep to it.
 */
const QUARREL =
  'lazy, 懒, 不做家务, 不帮忙, malas, lười, ขี้เกียจ, ខ្ជិល, quarrel*, fight*, fought, argu*, get along, get on with, deal with, difficult, control*, critici[sz]e*, complain*, strict, toxic, angry, hate*, ignore*, (?:doesn’t|don’t|does not|do not|won’t|never) (?:like|listen|talk|speak|understand|accept|approve|respect|support|help|helps), 吵, 合不来, 嫌, 相处, 矛盾, 管我, 管太多, 控制, 唠叨, 挑剔, 不喜欢, 不理解, 不同意, 反对, 不听话, 冷战, 生气, gaduh, bergaduh, bertengkar, berantem, ribut, cerewet, mengawal, mengatur, ngatur*, marah*, (?:tak|tidak|nggak|gak) (?:suka|faham|paham|ngerti|setuju|dengar|merestui|restui\\p{L}*|restu), cãi*, mâu thuẫn, kiểm soát, khó tính, giận, không (?:thích|hiểu|nghe|đồng ý|chấp nhận), ทะเลาะ, ไม่ชอบ, ไม่เข้าใจ, ไม่ฟัง, ไม่ยอมรับ, จู้จี้, บ่น, ควบคุม, เข้ากันไม่ได้, โกรธ, ឈ្លោះ, មិនចូលចិត្ត, មិនយល់, មិនស្ដាប់, មិនយល់ព្រម, គ្រប់គ្រង, ខឹង';
/**
 * Wrongs that are heard from colleagues and friends, but not in the family: `kin` takes `QUARREL`
 * alone. "My boss stole my idea" fails the first four rows, as a boss is neither family, child nor
 * partner, and then fits `colleagues` by "boss" and "stole". "My brother stole my idea" has its
 * person in `kin` but no word of its list, so it passes that row by. Moving an entry from here to
 * `QUARREL` would make it count for family and partners too.
 */
const UNFAIR =
  'avoids me, avoiding me, 疏远, 躲着我, jauhkan diri, jauhi saya, ngejauh*, xa lánh, ตีตัวออกห่าง, ห่างเหิน, ឃ្លាតឆ្ងាយ, tengking*, ditengking, maki*, overtime, 加班, lembur, kerja lebih masa, thêm giờ, tăng ca, โอที, ថែមម៉ោង, credit, gossip*, behind my back, steal*, stole, bull(?:y|ies|ied), yell*, shout*, unfair*, betray*, stopped talking, stop talking, won’t talk, cut me off, 抢, 背后, 坏话, 针对, 骂, 背叛, 不理我, 绝交, 排挤, di belakang, umpat, mengumpat, ngomongin, gosip*, fitnah, memfitnah, khianat*, rampas, curi, mencuri, menjauh*, nói xấu, cướp công, sau lưng, phản bội, mắng, tránh mặt, นินทา, แย่ง, หักหลัง, ด่า, ไม่คุยกับ, និយាយដើម, ដណ្ដើម, ក្បត់, ស្ដី, មិននិយាយជាមួយ';

/** With whom, and what happened. The first that fits is the one. */
const TROUBLES: Record<Trouble, [who: RegExp, what: RegExp]> = {
  pressure: [
    KIN,
    words(
      'doesn’t let me, don’t let me, won’t let me, 不让我, tak izinkan, tak bagi saya, nggak izinin, nggak ngizinin, tidak mengizinkan, không cho mình, không cho tôi, ไม่ให้ฉัน, ไม่ยอมให้, មិនឱ្យខ្ញុំ, press*, push*, forc*, nag*, urg*, want me to, wants me to, keep asking, keeps asking, keep telling, keeps telling, 催, 逼, 要我, 让我相亲, desak*, mendesak*, paksa*, memaksa*, maksa*, dipaksa*, suruh*, menyuruh*, nyuruh*, giục, ép, thúc, bắt mình, bắt tôi, bắt em, บังคับ, กดดัน, เร่ง, อยากให้ฉัน, อยากให้ผม, อยากให้แต่งงาน, อยากให้มีแฟน, บ่นเรื่องแต่งงาน, បង្ខំ, ជំរុញ, ចង់ឱ្យខ្ញុំ',
    ),
  ],
  oneRoof: [
    KIN,
    words(
      'move in, moves in, moving in, moved in, live with, lives with, living with, stay with us, staying with us, under one roof, 搬来, 搬过来, 一起住, 同住, 住在一起, 和我们住, 跟我们住, 住我家, 住我们家, pindah ke rumah*, pindah tinggal, pindah masuk, pindah sini, tinggal dengan, tinggal sama, tinggal bersama, serumah, dọn đến, dọn về, dọn tới, ở chung, ở cùng, sống chung, ย้ายมา, ย้ายเข้ามา, อยู่ด้วย, อยู่กับ, រស់នៅជាមួយ, មកនៅ, នៅជាមួយ',
    ),
  ],
  pupil: [
    CHILD,
    words(
      '(?:doesn’t|won’t|refuses to|hates to|not) (?:study|learn|do (?:his|her|their) homework), lazy, hates school, cuts class*, skips (?:school|class), 逃课, ponteng, bolos*, trốn học, โดดเรียน, រត់សាលា, 不爱学习, 不想学, 不肯学, 不学习, 厌学, 不写作业, 成绩差, malas*, tak nak belajar, tidak mau belajar, nggak mau belajar, gak mau belajar, lười*, không chịu học, không thích học, ไม่ตั้งใจเรียน, ไม่ยอมเรียน, ขี้เกียจ, ไม่ชอบเรียน, ខ្ជិល, មិនចង់រៀន, មិនព្រមរៀន',
    ),
  ],
  quiet: [
    SPOUSE,
    words(`
      so quiet, gone quiet, went quiet, become quiet, silent, silence, silent treatment, ignores me,
      ignoring me, ignored me, diemin*, distant, cold to me, cold towards me, shuts me out, shut me out,
      closes up,
      (?:doesn’t|does not|don’t|won’t|never|barely|hardly|stopped|hasn’t) (?:talk*|speak*|spoken|say anything|open up)(?: to| with| at|$| any),
      不说话, 不跟我说话, 不和我说话, [不没]理我, 不吭声, 沉默, 冷暴力, 冷战, 冷淡, 没话说, 话越来越少, 不爱说话, 不沟通, diam, diamkan saya, diamkan aku,
      mendiamkan, senyap, membisu, dingin,
      (?:tak|tidak|nggak|gak|ga|jarang) (?:bercakap|cakap|berbual|bicara|ngomong|ngobrol), didiamin, didiemin,
      diem, cuek, im lặng, lặng im, ít nói, lạnh nhạt, lạnh lùng, chiến tranh lạnh,
      (?:không|chẳng|ít) (?:nói chuyện|nói gì|chịu nói|tâm sự), เงียบ, เย็นชา, ไม่คุย, ไม่พูด, ไม่ค่อยคุย,
      ไม่ค่อยพูด, เฉยชา, เมินเฉย, สงครามเย็น, ស្ងៀម, ស្ងាត់, មិននិយាយ, លែងនិយាយ, អត់និយាយ, ត្រជាក់ដាក់, ព្រងើយ
    `),
  ],
  colleagues: [COLLEAGUE, words(`${QUARREL}, ${UNFAIR}`)],
  friends: [FRIEND, words(`${QUARREL}, ${UNFAIR}`)],
  kin: [anyOf(KIN, SPOUSE), words(QUARREL)],
  ex: [
    words(
      'ex, my ex, 前任, 前男友, 前女友, mantan*, bekas kekasih, bekas teman lelaki, bekas teman wanita, người yêu cũ, แฟนเก่า, សង្សារចាស់, អតីតសង្សារ',
    ),
    words(
      'text*, messag*, call*, wrote, contact*, reach* out, came back, wants me back, wants to meet, 找我, 联系, 发消息, 回来找, 加我, 打电话, mesej, whatsapp, hubungi, menghubungi, ngechat, chat, nelpon, ngajak*, balikan, nhắn*, gọi*, liên lạc, quay lại, ทัก*, โทรมา, ติดต่อ, ขอคืนดี, ផ្ញើសារ, ទាក់ទង, ទូរសព្ទមក',
    ),
  ],
  heartbreak: [
    ANYBODY,
    words(
      'blocked me, 拉黑, 把我删了, block saya, blokir aku, diblokir, chặn mình, บล็อกฉัน, ប្លុកខ្ញុំ, broke up with me, dumped me, left me(?! on), we broke up, we split up, get over (?:him|her|them|my|a|the), move on, my ex got married, my ex is getting married, 前男友结婚, 前女友结婚, 前任结婚, mantanku nikah, mantanku menikah, người yêu cũ cưới, người yêu cũ lấy chồng, người yêu cũ lấy vợ, แฟนเก่าแต่งงาน, សង្សារចាស់រៀបការ, heartbroken, broken heart, miss my ex, 想念前任, 想前任, rindu bekas, kangen mantan, nhớ người yêu cũ, คิดถึงแฟนเก่า, នឹកសង្សារចាស់, 分手了, 被分手, 被甩, 甩了我, 失恋, 放不下, 忘不了, 忘记他, 忘记她, 走出来, putus cinta, baru putus, putus sama, putus dengan, diputusin, diputuskan, ditinggalkan, ditinggal pacar, kami putus, patah hati, lupakan dia, melupakan dia, chia tay rồi, vừa chia tay, mới chia tay, bị đá, thất tình, quên người yêu cũ, quên anh ấy, quên cô ấy, โดนทิ้ง, โดนเท, เลิกกันแล้ว, เพิ่งเลิก, อกหัก, มูฟออน, ลืมแฟนเก่า, ลืมเขา, បែកគ្នាហើយ, ទើបបែកគ្នា, ខូចចិត្ត, បំភ្លេចគេ, បំភ្លេចគាត់',
    ),
  ],
  silence: [
    ANYBODY,
    words(
      '(?:hasn’t|isn’t|won’t|doesn’t|not|stopped) (?:spoken|speaking|speak|talked|talking|talk) to me, 没理我, 不跟我讲话, (?:tak|tidak|nggak|gak) (?:bercakap|cakap|bicara|ngomong) (?:dengan|sama) (?:saya|aku), (?:không|chẳng) nói chuyện với (?:em|mình|tôi), មិននិយាយជាមួយខ្ញុំ, (?:doesn’t|don’t|won’t|isn’t|not|never|hasn’t|barely|hardly|rarely) (?:reply|replying|replied|texted|called|text back|texting back|answer(?! my question)|answering|answered|text me|call me|calls|texts|replies|answers|writes), no reply, on seen, on delivered, needs space, needs some space, need(?:s)? time alone, 需要空间, 想静静, 需要冷静, butuh waktu sendiri, perlukan ruang, (?:cuma|di|hanya) ?read, read doang, cần không gian, cần thời gian riêng, ขอเวลา, ขอพื้นที่, ត្រូវការពេលម្នាក់ឯង, gone quiet, went quiet, went silent, so quiet lately, so distant, cold to me, 沉默, 不说话, 不跟我说话, 忽冷忽热, senyap, diamkan saya, im lặng, lặng im, เย็นชา, ไม่คุยด้วย, ไม่คุยกับฉัน, ស្ងៀម, ស្ងាត់, លែងនិយាយ, (?:doesn’t|won’t|didn’t|hasn’t) (?:he|she|they) (?:reply|text|answer|write|call), left on read, leaves me on read, left me on read, ghost*, ignores me, ignoring me, 不回, 已读, 没回(?!答), 没联系我, 不联系我, 不理我, 冷淡, tak balas, tidak balas, nggak balas, gak balas, nggak dibalas, gak dibalas, tak reply, bluetick, cuek, tidak menjawab(?! pertanyaan), không trả lời(?! câu hỏi), không rep, chưa trả lời, đã xem, bị seen, lạnh nhạt, ไม่ตอบ(?!คำถาม), อ่านไม่ตอบ, หายเงียบ, เงียบหาย, เงียบไป, មិនឆ្លើយ(?!សំណួរ), អត់ឆ្លើយ, មើលហើយមិន',
    ),
  ],
  single: [
    ANYBODY,
    words(
      'still single, always single, why am i single, still not married, still unmarried, never had a boyfriend, never had a girlfriend, 还单身, 还是单身, 为什么我?单身, 为什么单身, 一直单身, 还没结婚, 没结婚, 还没对象, 没有对象, 没谈过恋爱, masih bujang, masih single, masih jomblo, kenapa (?:saya|aku) (?:bujang|single|jomblo), belum kahwin, belum berkahwin, belum nikah, belum menikah, vẫn độc thân, còn độc thân, vẫn ế, chưa lấy chồng, chưa lấy vợ, chưa có người yêu, ยังโสด, ทำไม\\S+โสด, ยังไม่แต่งงาน, ยังไม่มีแฟน, នៅលីវ, មិនទាន់រៀបការ, មិនទាន់មានសង្សារ',
    ),
  ],
  feelings: [
    ANYBODY,
    words(
      'do you think (?:he|she|they) (?:likes?|loves?|misses|miss), naksir*, serius (?:gak|nggak|tak), có để ý, thật lòng, មានអារម្មណ៍លើខ្ញុំ, does (?:he|she) (?:feel|think) (?:about|of|for) me, is (?:he|she) serious, 怎么看我, 怎么想我, 对我有没有意思, 对我有意思, 对我是什么感觉, fikir tentang saya, perasaan dia, perasaannya, pikir tentang aku, mikirin aku, serius sama aku, nghĩ gì về, nghĩ về mình, cảm thấy gì về mình, คิดยังไงกับ, คิดอะไรกับ, รู้สึกยังไงกับ, จริงจังกับ, គិតយ៉ាងណាចំពោះខ្ញុំ, មានអារម្មណ៍យ៉ាងណាចំពោះខ្ញុំ',
    ),
  ],
  lent: [
    words(
      'money, lent, loan, borrow*, owe*, 钱, wang, duit*, hutang, uang*, utang*, tiền, nợ, เงิน, หนี้, លុយ, បំណុល',
    ),
    words(
      'pay me back, pay back, paid me back, paid back, returned it, owes me, owe me, 不还, 没还, 欠我, tak bayar, tak pulangkan, belum bayar, nggak balik, gak balik, nggak dibalikin, nggak bayar, không trả, chưa trả, nợ mình, ไม่คืน, ไม่ใช้หนี้, ติดหนี้ฉัน, មិនសង, អត់សង, ជំពាក់ខ្ញុំ',
    ),
  ],
  setback: [
    ANYBODY,
    words(`
      got fired, was fired, been fired, fired me, lost my job, laid off, retrenched,
      failed (?:my|the|an|all my) (?:\\p{L}+ )?(?:exam*|test*|interview*|driving*), i failed, flunked,
      didn’t pass, got rejected, rejected me, was rejected, wasn’t accepted, didn’t get (?:in|the job),
      business failed, 被裁, 失业, 被开除, 丢了工作, 没考上, 没考好, 考砸, 挂科, 落榜, 被拒, 没被录取, (?:生意|投资|股票).?.?亏, kena buang kerja,
      dibuang kerja, kena berhenti kerja, hilang kerja,
      gagal (?:exam|periksa|peperiksaan|spm|ujian|interview|temu duga|sbmptn|utbk|tes|kuliah), diphk,
      (?:di|kena) phk, dipecat, kehilangan pekerjaan, (?:gak|nggak|tidak|tak) lulus, ditolak,
      (?:gak|nggak|tidak) keterima, bị sa thải, bị đuổi việc, mất việc, thất nghiệp, thi trượt, thi rớt,
      trượt rồi, rớt rồi, bị từ chối, làm ăn thua lỗ, โดนเลิกจ้าง, ถูกเลิกจ้าง, ตกงาน, โดนไล่ออก, ถูกไล่ออก,
      สอบตก, สอบไม่ติด, สอบไม่ผ่าน, ถูกปฏิเสธ, เจ๊ง, បញ្ឈប់ពីការងារ, បាត់ការងារ, ប្រឡងធ្លាក់, ធ្លាក់ប្រឡង,
      មិនជាប់, ត្រូវគេបដិសេធ
    `),
  ],
  badLuck: [
    ANYBODY,
    words(
      'bad luck, unlucky, goes wrong, going wrong, go wrong, went wrong, nothing works, i lost my (?:wallet|phone|keys|bag|passport), 不顺, 倒霉, 水逆, 走背运, nasib malang, malangnya, sial*, apes, gini-gini aja, gitu-gitu aja, xui*, đen đủi, không may, ดวงตก, ซวย, โชคร้าย, អាក្រក់ណាស់សំណាង, សំណាងអាក្រក់, ស៊យ',
    ),
  ],
};

/** What weighs on somebody, unless they want a month or a yes: "Will my parents accept him?" */
export function hearTrouble(message: string): Trouble | undefined {
  // This has to come before the search, because a wish can hold the very words of a trouble and
  // would otherwise be answered as one. `ADVICE` is the exception: a message that asks what to do
  // stays with its trouble even where `hearWish` finds something in it. Without any wish the
  // second test isn't run and the search goes ahead. The caller gets the same `undefined` here as
  // when no row fits, so it can't tell the two cases apart.
  if (hearWish(message) && !ADVICE.test(message)) return undefined;
  // `Object.keys` gives string keys in the order they are written, so the order in `TROUBLES` is
  // the order of precedence, and sorting the rows would change answers. The compiler demands a row
  // for each `Trouble` but doesn't watch their order. "My son is lazy" passes `pressure` and
  // `oneRoof`, where the person fits but not the deed, and stops at `pupil`. "My sister is lazy"
  // fails `pupil`, since a sister isn't in `CHILD`, and ends at `kin`. `every` needs both patterns
  // to match, wherever they stand in the message.
  return (Object.keys(TROUBLES) as Trouble[]).find((trouble) =>
    TROUBLES[trouble].every((heard) => heard.test(message)),
  );
}
