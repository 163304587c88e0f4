/*
 * Names the people a trouble can be about, as one pattern for each circle, in several languages.
 * The circles overlap, so the order of the rows that use them settles which one counts.
 */
import { words } from '../word-lists';

/**
 * The lookahead after ลูก keeps out ลูกค้า, a customer, and ลูกน้อง, a subordinate.
 */
export const KIN = words(
  '催婚, 逼婚, parent*, mother*, father*, mum, mom, mum’s, mom’s, dad, sister*, brother*, in-law*, in laws, family, relatives, aunt*, uncle*, grandm*, grandf*, son, daughter*, children, kids, 爸, 妈, 父母, 父亲, 母亲, 家里, 家人, 长辈, 亲戚, 婆婆, 公公, 公婆, 岳父, 岳母, 丈母娘, 姐, 妹, 哥, 弟, 儿子, 女儿, 孩子, ibu*, mak, emak, mama*, ayah*, bapa, ortu*, bapak*, papa*, orang tua*, mertua*, keluarga*, kakak*, adik*, abang*, anak*, bố, mẹ, cha, gia đình, họ hàng, chị gái, em gái, anh trai, em trai, con trai, con gái, พ่อ, แม่, ครอบครัว, ที่บ้าน, ญาติ, พี่สาว, น้องสาว, พี่ชาย, น้องชาย, ลูก(?!ค้า|น้อง), ឪពុក, ម្ដាយ, ម៉ាក់, គ្រួសារ, ក្មេក, បងស្រី, បងប្រុស, ប្អូន, កូន',
);
export const CHILD = words(
  'son, daughter, child, children, kid, kids, 儿子, 女儿, 孩子, anak*, con mình, con tôi, con em, con trai, con gái, ลูก(?!ค้า|น้อง), កូន',
);
export const COLLEAGUE = words(
  'boss, manager, supervisor, colleague*, co-worker*, coworker*, teammate*, 老板, 领导, 上司, 同事, 主管, bos, bosku, majikan, atasan*, rakan sekerja, rekan kerja*, teman kantor*, teman kerja*, sếp, đồng nghiệp, quản lý, หัวหน้า, เจ้านาย, เพื่อนร่วมงาน, ថៅកែ, ប្រធាន, មិត្តរួមការងារ',
);
/**
 * The lookbehind leaves 男朋友 and 女朋友 to `SPOUSE`, as both end in the word for a friend.
 */
export const FRIEND = words(
  'friend, friends, bestie, temen*, sobat*, roommate*, flatmate*, housemate*, 室友, 舍友, bạn cùng phòng, รูมเมท, (?<!男|女)朋友, 闺蜜, 兄弟, kawan*, sahabat*, teman*, bạn thân, bạn mình, bạn bè, เพื่อน, មិត្ត',
);

/**
 * "We argue" names nobody but is taken as said of a couple. A "business partner" is kept out by
 * the lookbehind.
 */
export const SPOUSE = words(
  'husband, wife, partner(?<!business partner), boyfriend, girlfriend, fianc*, we (?:fight|argue|quarrel|always fight|always argue), we’re fighting, 老公, 老婆, 丈夫, 妻子, 男朋友, 女朋友, 男友, 女友, 我们(?=.?.?吵), suami*, isteri*, istri*, pacar*, pasangan*, kekasih*, kami (?:bergaduh|bertengkar|berantem), chồng, vợ, bạn trai, bạn gái, người yêu, สามี, ภรรยา, แฟน, เมีย, ប្ដី, ប្រពន្ធ, សង្សារ',
);
