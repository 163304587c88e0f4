/*
 * Words the identity check from form and photo upload to the review result. Document type names
 * come from the shared master labels, so editing them there changes them here too. The name has
 * two labels: "姓名" under details and "真实姓名" under fields. A rejection has a title of its own and
 * no entry among the statuses. The errors separate missing fields from missing photos, as both
 * sides of the document are asked for.
 */
import { zhCNMasterLabels } from '../../../labels/zh-CN';

export const identity = {
  identityVerification: {
    title: '实名认证',
    loading: '正在加载认证信息...',
    statusTitle: '认证状态',
    statuses: {
      pending: '审核中',
      verified: '已认证',
    },
    statusDescriptions: {
      pending: '资料已收到，正在审核，请耐心等待。',
      verified: '你的身份已确认，无需其他操作。',
    },
    rejectionTitle: '认证未通过',
    actions: {
      back: '返回',
      retry: '重试',
      submit: '提交审核',
      submitting: '提交中...',
    },
    details: {
      realName: '姓名',
      documentType: '证件类型',
      idNumber: '证件号码',
    },
    fields: {
      realName: '真实姓名',
      documentType: '证件类型',
      idNumber: '证件号码',
    },
    placeholders: {
      realName: '请与证件保持一致',
      documentType: '请选择证件类型',
      idNumber: '请输入证件号码',
    },
    documentTypes: zhCNMasterLabels.idTypes,
    uploads: {
      front: '证件正面',
      back: '证件背面',
      uploading: '上传中...',
      uploaded: '已上传',
    },
    errors: {
      loadFailed: '认证信息加载失败。',
      photoPermission: '请允许访问相册以选择照片。',
      uploadFailed: '照片上传失败，请重试。',
      requiredFields: '请填写姓名和证件号码。',
      uploadBothImages: '请上传证件正反两面的照片。',
      submitFailed: '提交失败，请重试。',
    },
  },
};
