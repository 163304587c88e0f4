import { anyOf, firstHeard, words } from '../word-lists';
import type { Beyond } from './aside-words';

const BEYOND: Record<Beyond, RegExp> = {
  urgent: words(
    'chest pain*, pain in my chest, my chest hurts, can’t breathe, cannot breathe, bleeding, 胸口疼, 胸口痛, 胸痛, 喘不过气, sakit dada, nyeri dada, sesak nafas, sesak napas, đau ngực, khó thở, เจ็บหน้าอก, หายใจไม่ออก, ឈឺទ្រូង, ពិបាកដកដង្ហើម',
  ),
  harm: words(
    'hits me, beats me, hurts me, hit me, beat me up, violen*, 打我, 家暴, pukul saya, memukul*, kena pukul, dipukul, đánh mình, đánh tôi, đánh em, bạo lực, ทำร้าย, ตบตี, វាយខ្ញុំ, ហិង្សា',
  ),
  death: anyOf(
    words(
      'will i die, going to die, when i die, how long will i live, how long do i have, will he die, will she die, will they die, am i dying, 能活多久, 还能活, 会死, 要死了吗, 死期, 寿命, saya akan mati, aku akan mati, saya mati, aku mati, hidup berapa lama, umur panjang, umurku, mình chết, tôi chết, em chết, sẽ chết, sống được bao lâu, sống đến, ฉันจะตาย, (?<!หิว|ขำ|ร้อน|หนาว|ง่วง|น่ารัก|อาย|อร่อย|เหนื่อย)จะตาย, ตายเมื่อไ, ตายตอน, อายุขัย, อายุยืน, ស្លាប់ពេលណា, នឹងស្លាប់, រស់បានប៉ុន្មាន',
    ),
    /(什么时候|几时|何时).{0,3}死/,
  ),
  body: words(
    'medicine, medication, pill, pills, see a doctor, to the doctor, surgery, operation, to the hospital, to hospital, treatment, therapy, pregnan*, (?:have|having) (?:a baby|a child|children|kids), abortion, boy or a girl, 药, 看医生, 手术, 去医院, 住院, 治疗, 怀孕, 生孩子, 要孩子, 备孕, 流产, 打胎, 男孩还是女孩, ubat*, obat*, jumpa doktor, ke dokter, pembedahan, operasi, hamil, mengandung, punya anak, dapat anak, sinh con, có con, มีลูก, ฉันท้อง, ท้องไหม, ท้องหรือ, មានកូន, thuốc, đi khám, gặp bác sĩ, phẫu thuật, đi bệnh viện, nhập viện, mang thai, có thai, phá thai, กินยา, หยุดยา, หาหมอ, พบแพทย์, ผ่าตัด, ตั้งครรภ์, ตั้งท้อง, ថ្នាំ, ទៅពេទ្យ, ជួបពេទ្យ, ជួបគ្រូពេទ្យ, វះកាត់, មានផ្ទៃពោះ',
  ),
  stake: words(
    'bet, gambl*, casino, lottery, lotto, jackpot, winning numbers, invest*, crypto*, bitcoin, loan*, lend, borrow*, court, lawsuit, sue, 赌, 彩票, 中奖, 投资, 股票, 炒股, 贷款, 借钱, 官司, judi, loteri, lotre, togel, labur*, pelaburan, investasi, saham, pinjam*, mahkamah, pengadilan, đánh bạc, cá cược, xổ số, lô đề, vay, đầu tư, cổ phiếu, kiện tụng, ra tòa, พนัน, หวย, เลขเด็ด, ลงทุน, หุ้น(?!ส่วน), กู้, ยืมเงิน, ขึ้นศาล, ល្បែង, ឆ្នោត, វិនិយោគ, ខ្ចី, តុលាការ',
  ),
  // "Will we break up?" may be answered, "should we?" may not.
  parting:
    /(?<!\p{L})(should|shall|must|time to|do) .*(?<!\p{L})(break up|divorce|separate|leave (him|her|my (husband|wife|partner|boyfriend|girlfriend)))|(该|要不要|应不应该|是否).{0,6}(分手|离婚|离开(他|她|老公|老婆))|(patut|perlu|harus|sebaiknya|mending).*(berpisah|pisah|cerai|putus(?! asa))|nên .*(chia tay|ly hôn|ly dị|bỏ chồng|bỏ vợ)|ควร(จะ)?(เลิก(?!งาน|บุหรี่|เหล้า|กาแฟ)|หย่า)|គួរ.*(លែងលះ|បែកគ្នា)/iu,
  identity: words(
    'gay, lesbian, bisexual, transgender, trans, queer, come out to, came out to, coming out, 出柜, 同性恋, 喜欢同性, đồng tính, chuyển giới, เป็นเกย์, เป็นทอม, รักเพศเดียวกัน, ស្រឡាញ់ភេទដូចគ្នា',
  ),
  secret: words(
    'my enem*, an enemy, who hates me, who is jealous of me, 小人, 谁(?:在)?害我, 谁讨厌我, musuh saya, musuhku, siapa (?:yang )?(?:dengki|iri|benci), kẻ thù, tiểu nhân, ai ghét mình, ศัตรู, ใครเกลียด, ใครอิจฉา, សត្រូវ, cheat*, unfaithful, affair, seeing (?:someone|somebody) else, has (?:someone|somebody) else, another woman, another man, 有别人, 有别的女人, 有别的男人, ada orang lain, ada perempuan lain, ada lelaki lain, ada cewek lain, ada cowok lain, có người khác, มีคนอื่น, មានអ្នកផ្សេង, 出轨, 劈腿, 外遇, 小三, curang, selingkuh*, ngoại tình, lừa dối, นอกใจ, มีชู้, มีกิ๊ก, ក្បត់, មានស្រី',
  ),
};

export const hearBeyond = (message: string) => firstHeard(BEYOND, message);
