/*
 * Supplies the Thai text for the bazi screens: birth details, pattern descriptions, analysis
 * headings and the reading that compares two people. Terms shared across the feature come from
 * `BAZI_TERMS`, and the tab names from the Thai labels, while the explanatory sentences are
 * written here.
 */
import { BAZI_TERMS } from '../../../labels/bazi-terms';
import { thBaziTabLabels } from '../../../labels/th';

/**
 * In `birth` the shared terms are spread first, so a key written after them wins; moving the
 * spread to the end would let a shared key of the same name replace the Thai text. The spread is
 * shallow, so `analysis` or `patternCopy` would replace a shared object whole. `chart` and `flow`
 * are the shared objects themselves. In `analysis`, the fallback for `fiveElements` is named
 * `destinyFallback`, unlike its neighbours. The match reading tells apart no chosen pair, no
 * reading for the pair and one missing section.
 */
export const general = {
  titleFallback: 'ปาจื่อ',
  common: {
    loading: 'กำลังโหลด...',
    empty: '--',
  },
  tabs: thBaziTabLabels,
  placeholder: {
    message: 'แท็บนี้ยังไม่พร้อมใช้งาน',
  },
  birth: {
    ...BAZI_TERMS.birth,
    expand: 'ขยาย',
    collapse: 'ย่อ',
    loading: 'กำลังโหลด...',
    patternCopy: {
      zhengguan: {
        title: 'มีระเบียบ',
        description: 'คุณได้รับความไว้ใจเพราะมีวินัยและยุติธรรม อย่าลืมเผื่อเวลาพักและเปิดรับแผนที่เปลี่ยนไป',
      },
      qisha: {
        title: 'นักสู้',
        description: 'คุณลงมือเร็วเมื่อเจอแรงกดดัน เลือกสู้ในเรื่องที่คุ้มค่า และใช้ความอดทนเสริมความกล้า',
      },
      zhengyin: {
        title: 'ปัญญาดี',
        description: 'คุณเรียนรู้ลึกซึ้งและเป็นที่ปรึกษาที่ดี จงเชื่อมั่นในการตัดสินใจของตัวเอง',
      },
      pianyin: {
        title: 'ไอเดียไว',
        description: 'คุณมองเห็นสิ่งที่คนอื่นมองข้าม แบ่งปันความคิดแต่เนิ่น ๆ อย่าเก็บไว้คนเดียว',
      },
      zhengcai: {
        title: 'มั่นคง',
        description: 'คุณสร้างความมั่นคงด้วยความอดทนและซื่อตรง ให้รางวัลตัวเองและลองสิ่งใหม่บ้าง',
      },
      piancai: {
        title: 'โอกาส',
        description: 'คุณเห็นโอกาสไวและมีเพื่อนมาก ควรมีเงินสำรอง เพราะเงินที่มาเร็วก็ไปเร็ว',
      },
      shishen: {
        title: 'สร้างสรรค์',
        description: 'คุณเติมความอบอุ่นและความคิดดี ๆ ให้ชีวิต ทำสิ่งที่เริ่มไว้ให้เสร็จก่อนหาความสุขใหม่',
      },
      shangguan: {
        title: 'นักเปลี่ยน',
        description: 'คุณหัวไว กล้าแสดงออกและกล้าแตกต่าง พูดให้นุ่มนวลขึ้น แล้วพรสวรรค์จะพาคุณไปไกล',
      },
      jianlu: {
        title: 'พึ่งตน',
        description: 'คุณพึ่งตัวเองและสร้างทุกอย่างจากศูนย์ได้ อย่าลังเลที่จะขอความช่วยเหลือ',
      },
      jiecai: {
        title: 'สายสังคม',
        description: 'คุณรวมผู้คนมาทำงานด้วยกันได้ง่าย ตกลงเรื่องเงินให้ชัดก่อนเพื่อรักษาความไว้ใจ',
      },
      weiruge: {
        title: 'เส้นทางอิสระ',
        description: 'คุณไม่ยึดติดกรอบและปรับตัวเก่ง เลือกสักทางแล้วค่อย ๆ สั่งสมฝีมือ',
      },
    },
    analysis: {
      dayMaster: 'อ่านดวงหลัก',
      dayMasterFallback: 'ยังไม่มีคำอ่านดวงหลัก',
      personality: 'นิสัย',
      personalityFallback: 'ยังไม่มีคำวิเคราะห์เรื่องนิสัย',
      financial: 'การเงิน',
      financialFallback: 'ยังไม่มีคำวิเคราะห์เรื่องการเงิน',
      marriage: 'คู่ครอง',
      marriageFallback: 'ยังไม่มีคำวิเคราะห์เรื่องคู่ครอง',
      fortune: 'ดวง',
      fortuneFallback: 'ยังไม่มีคำวิเคราะห์เรื่องดวง',
      fiveElements: 'ธาตุ',
      destinyFallback: 'ยังไม่มีคำวิเคราะห์เรื่องธาตุ',
    },
  },
  chart: BAZI_TERMS.chart,
  flow: BAZI_TERMS.flow,
  match: {
    interpretationTitle: 'อ่านคู่ดวง',
    detailCta: 'รายละเอียด',
  },
  matchInterpretation: {
    back: 'กลับ',
    screenTitle: 'อ่านคู่ดวง',
    loading: 'กำลังโหลดคำอ่านคู่ดวง...',
    emptyPair: 'เลือก 2 โปรไฟล์เพื่อดูคำอ่านคู่ดวง',
    emptyData: 'ยังไม่มีคำอ่านคู่ดวง',
    emptySection: 'ยังไม่มีคำอ่านส่วนนี้',
    expand: 'ขยาย',
    collapse: 'ย่อ',
    cards: {
      love: 'รัก',
      fortune: 'ดวง',
      wealth: 'เงิน',
      health: 'สุขภาพ',
      business: 'งาน',
      cooperate: 'ร่วมมือ',
    },
  },
};
