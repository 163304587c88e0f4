/*
 * Builds the Vietnamese Bazi text by combining literals written here with shared label objects.
 * The tabs, chart and flow entries are references to the imported objects, so a change to those
 * objects shows here and in every other place that uses them. The birth group instead copies the
 * shared terms and adds its own text. Pair matching has a short entry block, match, and a fuller
 * one, matchInterpretation, which separates three empty cases: no pair of profiles chosen, no
 * interpretation at all, and one section missing.
 */
import { BAZI_TERMS } from '../../../labels/bazi-terms';
import { viBaziTabLabels } from '../../../labels/vi';

/**
 * The spread comes first in birth, so expand, collapse, loading, patternCopy and analysis written
 * after it win over shared terms of the same name; moving the spread last would reverse that. It
 * is shallow, so a shared analysis object would be replaced whole, not merged. The patternCopy
 * keys are romanised pattern names and act as lookup ids, so translate the values and leave the
 * keys. In analysis, a heading pairs with a Fallback key, as personality does with
 * personalityFallback, except that fiveElements pairs with destinyFallback.
 */
export const general = {
  titleFallback: 'Bát Tự',
  common: {
    loading: 'Đang tải...',
    empty: '--',
  },
  tabs: viBaziTabLabels,
  placeholder: {
    message: 'Thẻ này chưa khả dụng.',
  },
  birth: {
    ...BAZI_TERMS.birth,
    expand: 'Mở rộng',
    collapse: 'Thu gọn',
    loading: 'Đang tải...',
    patternCopy: {
      zhengguan: {
        title: 'Kỷ luật',
        description:
          'Bạn được tin cậy nhờ kỷ luật và công bằng. Hãy dành chỗ cho nghỉ ngơi và những thay đổi bất ngờ.',
      },
      qisha: {
        title: 'Bản lĩnh',
        description:
          'Bạn hành động nhanh trước áp lực. Hãy chọn việc đáng đương đầu và để kiên nhẫn mài giũa lòng can đảm.',
      },
      zhengyin: {
        title: 'Trí tuệ',
        description:
          'Bạn học sâu và là chỗ dựa khi người khác cần lời khuyên. Hãy tin vào phán đoán của chính mình.',
      },
      pianyin: {
        title: 'Trực giác',
        description: 'Bạn nhận ra điều người khác bỏ lỡ. Hãy chia sẻ ý tưởng sớm, đừng chỉ giữ trong đầu.',
      },
      zhengcai: {
        title: 'Ổn định',
        description:
          'Bạn gây dựng sự ổn định bằng kiên nhẫn và chăm chỉ. Hãy tận hưởng thành quả và đôi khi thử điều mới.',
      },
      piancai: {
        title: 'Cơ hội',
        description:
          'Bạn sớm thấy cơ hội và dễ kết bạn. Hãy giữ khoản dự phòng, vì tiền đến nhanh cũng dễ đi nhanh.',
      },
      shishen: {
        title: 'Sáng tạo',
        description:
          'Bạn mang đến sự ấm áp và nhiều ý tưởng hay. Hãy làm xong việc đã bắt đầu trước khi tìm niềm vui mới.',
      },
      shangguan: {
        title: 'Đổi mới',
        description:
          'Bạn nhanh nhạy, giỏi biểu đạt và dám khác biệt. Lời nói mềm mỏng sẽ đưa tài năng của bạn đi xa hơn.',
      },
      jianlu: {
        title: 'Tự lập',
        description: 'Bạn tự lực và có thể dựng nghiệp từ tay trắng. Đừng ngại nhờ giúp đỡ sớm hơn.',
      },
      jiecai: {
        title: 'Kết nối',
        description:
          'Bạn dễ quy tụ mọi người cùng làm việc. Hãy rõ ràng chuyện tiền bạc trước để giữ trọn lòng tin.',
      },
      weiruge: {
        title: 'Lối tự do',
        description: 'Bạn không theo khuôn mẫu và dễ thích nghi. Hãy chọn một hướng đi và bền bỉ trau dồi.',
      },
    },
    analysis: {
      dayMaster: 'Luận giải Nhật chủ',
      dayMasterFallback: 'Luận giải Nhật chủ chưa sẵn sàng.',
      personality: 'Tính cách',
      personalityFallback: 'Phần luận tính cách chưa sẵn sàng.',
      financial: 'Tài lộc',
      financialFallback: 'Phần luận tài lộc chưa sẵn sàng.',
      marriage: 'Duyên phận',
      marriageFallback: 'Phần luận duyên phận chưa sẵn sàng.',
      fortune: 'Vận thế',
      fortuneFallback: 'Phần luận vận thế chưa sẵn sàng.',
      fiveElements: 'Ngũ hành',
      destinyFallback: 'Phần luận ngũ hành chưa sẵn sàng.',
    },
  },
  chart: BAZI_TERMS.chart,
  flow: BAZI_TERMS.flow,
  match: {
    interpretationTitle: 'Luận giải hợp bàn',
    detailCta: 'Chi tiết',
  },
  matchInterpretation: {
    back: 'Quay lại',
    screenTitle: 'Luận giải hợp bàn',
    loading: 'Đang tải luận giải hợp bàn...',
    emptyPair: 'Chọn 2 hồ sơ để xem luận giải hợp bàn.',
    emptyData: 'Luận giải hợp bàn chưa sẵn sàng.',
    emptySection: 'Phần luận giải này chưa sẵn sàng.',
    expand: 'Mở rộng',
    collapse: 'Thu gọn',
    cards: {
      love: 'Tình yêu',
      fortune: 'Vận',
      wealth: 'Tài lộc',
      health: 'Sức khỏe',
      business: 'Kinh doanh',
      cooperate: 'Hợp tác',
    },
  },
};
