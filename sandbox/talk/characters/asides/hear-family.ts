/*
 * Finds out whether a message tells of trouble at home, and which kind: being pressed, sharing a
 * roof, or not getting on. A message with a wish but no call for advice is turned away first. Then
 * the set phrases for marriage pressure are tried, and after them a trouble counts only beside a
 * word for a relative. The keys returned are also the names of reply lists in the word files.
 */
import { firstHeard, words } from '../hearing';
import { ADVICE } from '../verdicts/asked-words';
import { hearWish } from '../verdicts/wishes';

/**
 * Commas part the entries, so choices inside one entry are written with |. The Thai word for child
 * is barred before the endings that turn it into “customer” or “subordinate”.
 */
const KIN = words(
  'parent*, mother*, father*, mum, mom, mum’s, mom’s, dad, sister*, brother*, in-law*, in laws, family, relatives, aunt*, uncle*, grandm*, grandf*, son, daughter*, children, kids, 爸, 妈, 父母, 父亲, 母亲, 家里, 家人, 长辈, 亲戚, 婆婆, 公公, 公婆, 岳父, 岳母, 丈母娘, 姐, 妹, 哥, 弟, 儿子, 女儿, 孩子, ibu*, mak, emak, mama*, ayah*, bapa, bapak*, papa*, orang tua*, mertua*, keluarga*, kakak*, adik*, abang*, anak*, bố, mẹ, cha, gia đình, họ hàng, chị gái, em gái, anh trai, em trai, con trai, con gái, พ่อ, แม่, ครอบครัว, ที่บ้าน, ญาติ, พี่สาว, น้องสาว, พี่ชาย, น้องชาย, ลูก(?!ค้า|น้อง), ឪពុក, ម្ដាយ, ម៉ាក់, គ្រួសារ, ក្មេក, បងស្រី, បងប្រុស, ប្អូន, កូន',
);
/**
 * Each names the pressing and the marriage in one word, so no relative has to be mentioned.
 */
const URGED_TO_MARRY = words('催婚, 逼婚');

const TROUBLES = {
  pressure: words(
    'press*, push*, forc*, nag*, urg*, want me to, wants me to, keep asking, keeps asking, keep telling, keeps telling, 催, 逼, 要我, 让我相亲, desak*, mendesak*, paksa*, memaksa*, maksa*, dipaksa*, suruh*, menyuruh*, nyuruh*, giục, ép, thúc, bắt mình, bắt tôi, bắt em, บังคับ, กดดัน, เร่ง, อยากให้ฉัน, อยากให้ผม, บ่นเรื่องแต่งงาน, បង្ខំ, ជំរុញ, ចង់ឱ្យខ្ញុំ',
  ),
  oneRoof: words(
    'move in, moves in, moving in, moved in, live with, lives with, living with, stay with us, staying with us, under one roof, 搬来, 搬过来, 一起住, 同住, 住在一起, 和我们住, 跟我们住, 住我家, 住我们家, pindah*, tinggal dengan, tinggal sama, tinggal bersama, serumah, dọn đến, dọn về, dọn tới, ở chung, ở cùng, sống chung, ย้ายมา, ย้ายเข้ามา, อยู่ด้วย, อยู่กับ, រស់នៅជាមួយ, មកនៅ, នៅជាមួយ',
  ),
  kin: words(
    'quarrel*, fight*, fought, argu*, get along, get on with, deal with, difficult, control*, critici[sz]e*, complain*, strict, toxic, angry, hate*, ignore*, (?:doesn’t|don’t|does not|do not|won’t|never) (?:like|listen|talk|speak|understand|accept|approve|respect|support), 吵, 合不来, 相处, 矛盾, 管我, 管太多, 控制, 唠叨, 挑剔, 不喜欢, 不理解, 不同意, 反对, 不听话, 冷战, 生气, gaduh, bergaduh, bertengkar, berantem, ribut, cerewet, mengawal, mengatur, ngatur*, marah*, (?:tak|tidak|nggak|gak) (?:suka|faham|paham|ngerti|setuju|dengar|merestui|restu), cãi*, mâu thuẫn, kiểm soát, khó tính, giận, không (?:thích|hiểu|nghe|đồng ý|chấp nhận), ทะเลาะ, ไม่ชอบ, ไม่เข้าใจ, ไม่ฟัง, ไม่ยอมรับ, จู้จี้, ควบคุม, เข้ากันไม่ได้, โกรธ, ឈ្លោះ, មិនចូលចិត្ត, មិនយល់, មិនស្ដាប់, មិនយល់ព្រម, គ្រប់គ្រង, ខឹង',
  ),
};
/**
 * Taken from the table, so a new key there joins the type by itself.
 */
export type FamilyTrouble = keyof typeof TROUBLES;

/** What is hard in a family, unless a month or a yes is wanted: "Will my parents accept him?" */
export function hearFamily(message: string): FamilyTrouble | undefined {
  // A wish that also matches ADVICE goes on, because advice is what the family replies give.
  if (hearWish(message) && !ADVICE.test(message)) return undefined;
  // Has to come before the KIN test: “被催婚了” names no relative, so the next line would give
  // undefined although 催 stands under pressure.
  if (URGED_TO_MARRY.test(message)) return 'pressure';
  // “My boss is strict” holds a trouble but no relative, and gives undefined.
  return KIN.test(message) ? firstHeard(TROUBLES, message) : undefined;
}
