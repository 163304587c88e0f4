/*
 * Supplies the Vietnamese text for two stages of a consultant's path: applying for certification
 * (becomeAMaster) and running the service afterwards (masterCenter). Identity types and
 * specialties come from the shared viMasterLabels by reference, so their wording is edited there
 * and a change reaches other users of those labels. The feedback group follows the application
 * through photo permission, uploads, the specialty list and submission. That list has four
 * separate states: unavailable, loading, changed since the user chose, and empty for the chosen
 * scope.
 */
import { viMasterLabels } from '../../labels/vi';

/**
 * Several texts are fragments. The two hero subtitle lines form one sentence, and the terms
 * entries build one consent line, where consultantEntry and agreement together read "Thỏa thuận
 * gia nhập của tư vấn viên". The spaces in separator and around and are part of the text; trimming
 * them would run words together. The key overseas displays Southeast Asia, so go by the value when
 * matching scopes to wording. The notes state a 1-3 working day wait and the accepted identity
 * documents as plain text, so they need editing when those rules change.
 */
export const master = {
  becomeAMaster: {
    title: 'Chứng nhận chuyên gia',
    idTypes: viMasterLabels.idTypes,
    specialties: viMasterLabels.specialties,
    actions: {
      back: 'Quay lại',
      submit: 'Gửi',
      submitting: 'Đang gửi...',
      retry: 'Thử lại',
    },
    hero: {
      title: 'Bắt đầu hành trình chữa lành',
      subtitleLineOne: 'Hoàn thiện hồ sơ chuyên môn',
      subtitleLineTwo: 'để phục vụ nhiều người hơn.',
    },
    sections: {
      basicInfo: 'Thông tin cơ bản',
      serviceScope: 'Phạm vi phục vụ',
      professionalSpecialties: 'Lĩnh vực chuyên môn',
      professionalBackground: 'Kinh nghiệm nghề nghiệp',
      certificates: 'Chứng chỉ',
      certificationInstructions: 'Hướng dẫn chứng nhận',
    },
    fields: {
      nickname: 'Biệt danh',
      realName: 'Họ tên thật',
      idType: 'Loại giấy tờ',
      idNumber: 'Số giấy tờ',
      professionalExperience: 'Kinh nghiệm (năm)',
      introduction: 'Giới thiệu bản thân',
      serviceIntroduction: 'Giới thiệu dịch vụ',
    },
    serviceScopes: {
      china: 'Trung Quốc',
      overseas: 'Đông Nam Á',
      global: 'Toàn cầu',
    },
    placeholders: {
      nickname: 'Nhập biệt danh tư vấn',
      select: 'Vui lòng chọn',
      idNumber: 'Nhập số giấy tờ hợp lệ',
      introduction: 'Hãy cho thấy nét riêng của bạn',
      serviceIntroduction: 'Mô tả chi tiết dịch vụ',
    },
    upload: {
      frontOfId: 'MẶT TRƯỚC',
      backOfId: 'MẶT SAU',
      upload: 'TẢI LÊN',
      uploading: 'ĐANG TẢI LÊN...',
      uploaded: 'ĐÃ TẢI LÊN',
      certificateFile: 'TỆP CHỨNG CHỈ',
      uploadCertificateImage: 'Tải ảnh chứng chỉ lên',
    },
    notes: {
      one: 'Bạn có thể tư vấn sau khi được chứng nhận.',
      two: 'Cần cung cấp thông tin danh tính và chuyên môn hợp lệ.',
      three: 'Thời gian xét duyệt là 1-3 ngày làm việc.',
      four: 'Bạn có thể đổi vai trò sau khi được duyệt.',
      five: 'Hỗ trợ giấy tờ của Malaysia và Trung Quốc.',
    },
    terms: {
      accessibilityLabel: 'Đồng ý điều khoản tư vấn viên',
      prefix: 'Tôi đã đọc và đồng ý với',
      separator: ' ',
      consultantEntry: 'Thỏa thuận gia nhập',
      agreement: 'của tư vấn viên',
      and: ' và ',
      platformServiceNorms: 'Quy chuẩn dịch vụ nền tảng',
    },
    feedback: {
      permissionIdImage: 'Hãy cho phép truy cập ảnh để chọn ảnh giấy tờ.',
      openPhotoLibraryFailed: 'Không mở được thư viện ảnh.',
      permissionCertificateImage: 'Hãy cho phép truy cập ảnh để chọn ảnh chứng chỉ.',
      uploadCertificateFailed: 'Không tải được ảnh chứng chỉ lên.',
      uploadBothIdPhotos: 'Hãy tải lên cả hai mặt giấy tờ trước khi gửi.',
      submitSuccess: 'Đã gửi hồ sơ đăng ký.',
      submitFailed: 'Không gửi được hồ sơ đăng ký.',
      specialtiesConfigUnavailable: 'Chưa có danh sách chuyên môn. Vui lòng thử lại.',
      specialtiesConfigLoading: 'Đang tải danh sách chuyên môn...',
      specialtiesConfigChanged: 'Danh sách chuyên môn đã đổi. Hãy xem lại lựa chọn.',
      specialtiesEmptyForScope: 'Không có chuyên môn nào cho phạm vi này.',
    },
  },
  masterCenter: {
    fallbackName: 'Chuyên gia',
    actions: {
      back: 'Quay lại',
      notifications: 'Thông báo',
    },
    stats: {
      textOrders: 'Tin nhắn',
      voiceOrders: 'Cuộc gọi',
      followers: 'Người theo dõi',
      following: 'Đang theo dõi',
    },
    income: {
      title: 'Tổng số dư',
      today: 'hôm nay',
      consultationTab: 'Tư vấn',
      liveTab: 'Live',
    },
    status: {
      online: 'Trực tuyến',
      offline: 'Ngoại tuyến',
    },
    sections: {
      serviceManagement: 'Dịch vụ của tôi',
    },
    links: {
      priceSettings: 'Đặt giá',
    },
    management: {
      textChat: 'Nhắn tin',
      voiceCall: 'Gọi thoại',
    },
    wallet: {
      withdraw: 'Rút tiền',
      viewDetails: 'Chi tiết',
    },
    services: {
      language: 'Ngôn ngữ',
      settings: 'Cài đặt',
    },
    errors: {
      updateTitle: 'Không cập nhật được trạng thái',
      updateBody: 'Vui lòng thử lại sau giây lát.',
    },
  },
};
