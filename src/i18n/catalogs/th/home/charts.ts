/**
 * Supplies the Thai text for the astrology chart screens: chart names, tabs, date picking and the
 * messages shown when a chart has no usable birth data. The natal tabs include planets and angles,
 * which the synastry tabs leave out. Each `dateLabel` is an unfinished phrase that expects a date
 * after it, and its wording follows the chart: transits are "on" a date, progressions and solar
 * arcs run "up to" one, and returns are "for" one. `noSubject` covers absent birth data, while
 * `unknownPlace` asks the user to pick the birthplace again from the list.
 */
export const charts = {
  quickActions: {
    natal: 'ผังกำเนิด',
    synastry: 'ผังเปรียบเทียบ',
    composite: 'ผังรวม',
    transit: 'ดาวจร',
    progressed: 'ผังโปรเกรส',
    solarArc: 'โซลาร์อาร์ก',
    solarReturn: 'สุริยะคืนรอบ',
    lunarReturn: 'จันทร์คืนรอบ',
    reports: 'รายงาน',
    more: 'เพิ่มเติม',
  },
  astrologyHome: {
    switcher: {
      synastry: 'ผังเปรียบเทียบ',
      synastryChart: 'ผังเปรียบเทียบ',
      bazi: 'ปาจื่อ',
      baziCompatibility: 'ผังคู่ปาจื่อ',
    },
    pairTabs: {
      synastryA: 'ผังคู่ A',
      synastryB: 'ผังคู่ B',
      composite: 'ผังรวม',
    },
    profileNeeded: {
      title: 'กรอกข้อมูลวันเกิดก่อนดูผังดวง',
      action: 'กรอกโปรไฟล์ของฉัน',
    },
    noSubject: 'ยังไม่มีข้อมูลวันเกิดสำหรับผังนี้',
    unknownPlace: 'ไม่พบสถานที่เกิดนี้ โปรดเลือกใหม่จากรายการในโปรไฟล์วันเกิด',
  },
  natalTabs: {
    overview: 'ภาพรวม',
    houses: 'เรือน',
    planets: 'ดาว',
    aspects: 'มุมสัมพันธ์',
    angles: 'แกนหลัก',
  },
  synastryTabs: {
    overview: 'ภาพรวม',
    houses: 'เรือน',
    aspects: 'มุมสัมพันธ์',
  },
  natalDisclaimer:
    'ผังดวงบอกแนวโน้ม ไม่ใช่สิ่งที่แน่นอน ใช้เพื่อทบทวนตนเองและความบันเทิง ไม่ใช้แทนคำแนะนำทางการแพทย์ กฎหมาย หรือการเงิน',
  parameters: {
    title: 'ข้อมูลผัง',
    chart: {
      unavailable: 'ยังวาดผังนี้ไม่ได้ในขณะนี้',
      innerRing: 'วงใน',
      outerRing: 'วงนอก',
    },
  },
  transit: {
    dateLabel: 'ดาวจร ณ วันที่',
  },
  progressed: {
    dateLabel: 'โปรเกรสถึงวันที่',
  },
  solarArc: {
    dateLabel: 'โซลาร์อาร์กถึงวันที่',
  },
  solarReturn: {
    dateLabel: 'สุริยะคืนรอบสำหรับวันที่',
  },
  lunarReturn: {
    dateLabel: 'จันทร์คืนรอบสำหรับวันที่',
  },
  datePicker: {
    cancel: 'ยกเลิก',
    selectDate: 'เลือกวันที่',
    selectTime: 'เลือกเวลา',
    done: 'เสร็จสิ้น',
  },
};
