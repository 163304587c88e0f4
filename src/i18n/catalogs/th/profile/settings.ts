/**
 * Provides the Thai text for the settings list, the language screen and the about page under three
 * separate top-level keys. The logout dialog draws on two groups: its title and body are in
 * confirmLogout, its buttons in actions. The about sections form an array without ids, so their
 * order is their only identity; the last one says readings do not replace medical, legal or
 * financial advice.
 */
export const settings = {
  settings: {
    title: 'การตั้งค่า',
    rows: {
      accountManagement: 'การจัดการบัญชี',
      messageNotifications: 'ข้อความ',
      marketingNotifications: 'ข่าวสารและข้อเสนอ',
      aboutUs: 'เกี่ยวกับ ORLAVO',
      userAgreement: 'ข้อตกลงผู้ใช้',
      privacyPolicy: 'นโยบายความเป็นส่วนตัว',
      versionInformation: 'เวอร์ชัน',
    },
    logout: 'ออกจากระบบ',
    confirmLogout: {
      title: 'ออกจากระบบไหม?',
      body: 'โปรไฟล์และเหรียญของคุณจะยังอยู่ในบัญชี',
    },
    actions: {
      cancel: 'ยกเลิก',
      confirm: 'ออกจากระบบ',
    },
  },
  languageScreen: {
    title: 'ภาษา',
  },
  about: {
    title: 'เกี่ยวกับ ORLAVO',
    heroTitle: 'ORLAVO',
    heroBody: 'โหราศาสตร์ ไพ่ทาโรต์ และปาจื่อ พร้อมผู้คนที่ร่วมอ่านไปกับคุณ',
    sections: [
      {
        title: 'ท้องฟ้าที่เป็นของคุณ',
        body: 'ดวงรายวัน ผังดวง และคำทำนาย คำนวณจากวัน เวลา และสถานที่เกิดของคุณ',
      },
      {
        title: 'มีคนให้ถามเสมอ',
        body: 'คุยกับตัวละคร AI ได้ทุกเวลา หรือปรึกษาอาจารย์ผ่านข้อความหรือเสียง',
      },
      {
        title: 'รับฟังด้วยใจ แต่ไม่ต้องเชื่อทั้งหมด',
        body: 'คำทำนายมีไว้ให้คิดและเพลิดเพลิน ใช้แทนคำแนะนำทางการแพทย์ กฎหมาย หรือการเงินไม่ได้',
      },
    ],
  },
};
