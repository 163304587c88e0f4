/**
 * Supplies the Vietnamese text for the chart shortcuts, the astrology home, chart tabs and the
 * date picker. The natal view has five tab labels and the synastry view three, so planets and
 * angles cannot be looked up in synastryTabs. Each dateLabel is a lead-in that ends just before a
 * date, as in "Bầu trời vào ngày" followed by the day. Missing birth details (noSubject) and a
 * birthplace that cannot be found (unknownPlace) have separate texts because the user corrects
 * them differently.
 */
export const charts = {
  quickActions: {
    natal: 'Bản mệnh',
    synastry: 'So sánh lá số',
    composite: 'Tổng hợp',
    transit: 'Quá cảnh',
    progressed: 'Tiến trình',
    solarArc: 'Cung Mặt Trời',
    solarReturn: 'Hồi quy Mặt Trời',
    lunarReturn: 'Hồi quy Mặt Trăng',
    reports: 'Báo cáo',
    more: 'Thêm',
  },
  astrologyHome: {
    switcher: {
      synastry: 'So sánh lá số',
      synastryChart: 'Lá số cặp đôi',
      bazi: 'Bát Tự',
      baziCompatibility: 'Hợp Bát Tự',
    },
    pairTabs: {
      synastryA: 'So sánh A',
      synastryB: 'So sánh B',
      composite: 'Tổng hợp',
    },
    profileNeeded: {
      title: 'Lá số bắt đầu từ thông tin sinh của bạn',
      action: 'Hoàn thiện hồ sơ',
    },
    noSubject: 'Còn thiếu thông tin sinh cho lá số này.',
    unknownPlace: 'Không tìm thấy nơi sinh này. Hãy chọn lại từ danh sách trong hồ sơ ngày sinh.',
  },
  natalTabs: {
    overview: 'Tổng quan',
    houses: 'Nhà',
    planets: 'Hành tinh',
    aspects: 'Góc chiếu',
    angles: 'Các trục',
  },
  synastryTabs: {
    overview: 'Tổng quan',
    houses: 'Nhà',
    aspects: 'Góc chiếu',
  },
  natalDisclaimer:
    'Lá số cho thấy xu hướng, không phải điều chắc chắn. Hãy đọc để chiêm nghiệm và giải trí, không thay cho lời khuyên y tế, pháp lý hay tài chính.',
  parameters: {
    title: 'Thông số',
    chart: {
      unavailable: 'Hiện chưa thể vẽ lá số này.',
      innerRing: 'Vòng trong',
      outerRing: 'Vòng ngoài',
    },
  },
  transit: {
    dateLabel: 'Bầu trời vào ngày',
  },
  progressed: {
    dateLabel: 'Tiến trình đến ngày',
  },
  solarArc: {
    dateLabel: 'Cung Mặt Trời đến ngày',
  },
  solarReturn: {
    dateLabel: 'Hồi quy Mặt Trời cho ngày',
  },
  lunarReturn: {
    dateLabel: 'Hồi quy Mặt Trăng cho ngày',
  },
  datePicker: {
    cancel: 'Hủy',
    selectDate: 'Chọn ngày',
    selectTime: 'Chọn giờ',
    done: 'Xong',
  },
};
