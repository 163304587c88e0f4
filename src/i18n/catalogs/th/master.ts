/*
 * Supplies the Thai text for two stages of a master's work: applying for certification, then
 * running the service from the master centre. The identity document types and specialties come
 * from the shared label module, so the application form shows the same wording as other catalogs
 * that reference those objects. The remaining strings are literals grouped by screen area.
 */
import { thMasterLabels } from '../../labels/th';

/**
 * The `terms` pieces are joined in order around separately rendered agreement names: prefix,
 * separator, `consultantEntry`, `agreement`, `and`, `platformServiceNorms`. The spaces inside
 * `separator` and `and` are therefore part of the sentence, and trimming them would run the names
 * together. The `overseas` scope reads as Southeast Asia in Thai, so the key is broader than the
 * label users see. The specialty messages separate four situations: options that cannot be shown,
 * options still loading, options that changed and need checking again, and a scope that has none.
 * `uploadBothIdPhotos` states that both sides of the document are needed before submitting.
 */
export const master = {
  becomeAMaster: {
    title: 'การรับรองอาจารย์',
    idTypes: thMasterLabels.idTypes,
    specialties: thMasterLabels.specialties,
    actions: {
      back: 'ย้อนกลับ',
      submit: 'ส่งใบสมัคร',
      submitting: 'กำลังส่ง...',
      retry: 'ลองอีกครั้ง',
    },
    hero: {
      title: 'เริ่มเส้นทางแห่งการเยียวยา',
      subtitleLineOne: 'กรอกโปรไฟล์วิชาชีพของคุณ',
      subtitleLineTwo: 'เพื่อดูแลผู้ใช้ได้มากขึ้น',
    },
    sections: {
      basicInfo: 'ข้อมูลพื้นฐาน',
      serviceScope: 'พื้นที่ให้บริการ',
      professionalSpecialties: 'ความเชี่ยวชาญ',
      professionalBackground: 'ประวัติวิชาชีพ',
      certificates: 'ใบรับรอง',
      certificationInstructions: 'คำแนะนำการรับรอง',
    },
    fields: {
      nickname: 'ชื่อที่ใช้แสดง',
      realName: 'ชื่อจริง',
      idType: 'ประเภทเอกสาร',
      idNumber: 'หมายเลขเอกสาร',
      professionalExperience: 'ประสบการณ์ (ปี)',
      introduction: 'แนะนำตัว',
      serviceIntroduction: 'แนะนำบริการ',
    },
    serviceScopes: {
      china: 'จีน',
      overseas: 'เอเชียตะวันออกเฉียงใต้',
      global: 'ทั่วโลก',
    },
    placeholders: {
      nickname: 'กรอกชื่อที่ใช้ให้คำปรึกษา',
      select: 'โปรดเลือก',
      idNumber: 'กรอกหมายเลขที่ถูกต้อง',
      introduction: 'บอกเล่าเสน่ห์เฉพาะตัวของคุณ',
      serviceIntroduction: 'อธิบายบริการโดยละเอียด',
    },
    upload: {
      frontOfId: 'ด้านหน้าเอกสาร',
      backOfId: 'ด้านหลังเอกสาร',
      upload: 'อัปโหลด',
      uploading: 'กำลังอัปโหลด...',
      uploaded: 'อัปโหลดแล้ว',
      certificateFile: 'ไฟล์ใบรับรอง',
      uploadCertificateImage: 'อัปโหลดรูปใบรับรอง',
    },
    notes: {
      one: 'ให้คำปรึกษาได้หลังผ่านการรับรอง',
      two: 'ต้องให้ข้อมูลตัวตนและคุณวุฒิที่ถูกต้อง',
      three: 'ใช้เวลาตรวจสอบ 1-3 วันทำการ',
      four: 'สลับบทบาทได้หลังได้รับอนุมัติ',
      five: 'รองรับเอกสารประจำตัวของมาเลเซียและจีน',
    },
    terms: {
      accessibilityLabel: 'ยอมรับข้อกำหนดของที่ปรึกษา',
      prefix: 'ฉันได้อ่านและยอมรับ',
      separator: ' ',
      consultantEntry: 'ข้อตกลงการเข้าร่วม',
      agreement: 'ของที่ปรึกษา',
      and: ' และ ',
      platformServiceNorms: 'มาตรฐานบริการของแพลตฟอร์ม',
    },
    feedback: {
      permissionIdImage: 'โปรดอนุญาตให้เข้าถึงรูปภาพเพื่อเลือกรูปเอกสาร',
      openPhotoLibraryFailed: 'เปิดคลังรูปภาพไม่สำเร็จ',
      permissionCertificateImage: 'โปรดอนุญาตให้เข้าถึงรูปภาพเพื่อเลือกรูปใบรับรอง',
      uploadCertificateFailed: 'อัปโหลดรูปใบรับรองไม่สำเร็จ',
      uploadBothIdPhotos: 'โปรดอัปโหลดรูปเอกสารทั้งสองด้านก่อนส่ง',
      submitSuccess: 'ส่งใบสมัครเรียบร้อยแล้ว',
      submitFailed: 'ส่งใบสมัครไม่สำเร็จ',
      specialtiesConfigUnavailable: 'ไม่สามารถแสดงตัวเลือกความเชี่ยวชาญ โปรดลองอีกครั้ง',
      specialtiesConfigLoading: 'กำลังโหลดตัวเลือกความเชี่ยวชาญ...',
      specialtiesConfigChanged: 'ตัวเลือกความเชี่ยวชาญเปลี่ยนแปลง โปรดตรวจสอบอีกครั้ง',
      specialtiesEmptyForScope: 'ไม่มีตัวเลือกความเชี่ยวชาญสำหรับพื้นที่นี้',
    },
  },
  masterCenter: {
    fallbackName: 'อาจารย์',
    actions: {
      back: 'ย้อนกลับ',
      notifications: 'การแจ้งเตือน',
    },
    stats: {
      textOrders: 'แชท',
      voiceOrders: 'การโทร',
      followers: 'ผู้ติดตาม',
      following: 'ติดตาม',
    },
    income: {
      title: 'ยอดคงเหลือทั้งหมด',
      today: 'วันนี้',
      consultationTab: 'ปรึกษา',
      liveTab: 'ไลฟ์',
    },
    status: {
      online: 'ออนไลน์',
      offline: 'ออฟไลน์',
    },
    sections: {
      serviceManagement: 'บริการของฉัน',
    },
    links: {
      priceSettings: 'ตั้งราคา',
    },
    management: {
      textChat: 'แชทข้อความ',
      voiceCall: 'โทรด้วยเสียง',
    },
    wallet: {
      withdraw: 'ถอนเงิน',
      viewDetails: 'รายละเอียด',
    },
    services: {
      language: 'ภาษา',
      settings: 'การตั้งค่า',
    },
    errors: {
      updateTitle: 'อัปเดตสถานะบริการไม่สำเร็จ',
      updateBody: 'โปรดลองอีกครั้งในอีกสักครู่',
    },
  },
};
