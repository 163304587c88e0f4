/*
 * Supplies the Thai text for identity verification, from filling in the form and uploading both
 * document sides to the review result. Document type names come from the shared master labels, so
 * they match the certification form.
 */
import { thMasterLabels } from '../../../labels/th';

/**
 * `details` and `fields` name the same three facts but with different lengths: `details` uses
 * short labels, `fields` fuller ones. Only pending and verified have a status description;
 * rejection has a separate title outside `statuses`, so looking it up there finds nothing.
 */
export const identity = {
  identityVerification: {
    title: 'ยืนยันตัวตน',
    loading: 'กำลังโหลดข้อมูลการยืนยัน...',
    statusTitle: 'สถานะการยืนยัน',
    statuses: {
      pending: 'กำลังตรวจสอบ',
      verified: 'ยืนยันแล้ว',
    },
    statusDescriptions: {
      pending: 'เราได้รับเอกสารแล้วและกำลังตรวจสอบ คุณไม่ต้องทำอะไรเพิ่มเติม',
      verified: 'ยืนยันตัวตนของคุณเรียบร้อยแล้ว คุณไม่ต้องทำอะไรเพิ่มเติม',
    },
    rejectionTitle: 'ไม่ผ่านการอนุมัติ',
    actions: {
      back: 'กลับ',
      retry: 'ลองอีกครั้ง',
      submit: 'ส่งเพื่อตรวจสอบ',
      submitting: 'กำลังส่ง...',
    },
    details: {
      realName: 'ชื่อ',
      documentType: 'เอกสาร',
      idNumber: 'หมายเลข',
    },
    fields: {
      realName: 'ชื่อจริง',
      documentType: 'ประเภทเอกสาร',
      idNumber: 'หมายเลขเอกสาร',
    },
    placeholders: {
      realName: 'ตามที่ปรากฏในเอกสาร',
      documentType: 'เลือกเอกสาร',
      idNumber: 'กรอกหมายเลข',
    },
    documentTypes: thMasterLabels.idTypes,
    uploads: {
      front: 'ด้านหน้า',
      back: 'ด้านหลัง',
      uploading: 'กำลังอัปโหลด...',
      uploaded: 'อัปโหลดแล้ว',
    },
    errors: {
      loadFailed: 'โหลดข้อมูลการยืนยันไม่สำเร็จ',
      photoPermission: 'โปรดอนุญาตให้เข้าถึงรูปภาพเพื่อเลือกรูป',
      uploadFailed: 'อัปโหลดรูปไม่สำเร็จ โปรดลองอีกครั้ง',
      requiredFields: 'โปรดกรอกชื่อและหมายเลขเอกสาร',
      uploadBothImages: 'โปรดเพิ่มรูปเอกสารทั้งสองด้าน',
      submitFailed: 'ส่งเอกสารไม่สำเร็จ โปรดลองอีกครั้ง',
    },
  },
};
