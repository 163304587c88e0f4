/**
 * Names the chart types, tabs and date fields of the astrology screens in Chinese. The same key
 * can read differently by place: synastry is "比较盘" among the quick actions but "合盘" in the
 * switcher, so a term has to be changed place by place. The pair tabs tell the two directions
 * apart as A and B. Natal tabs include planets and angles, which the synastry tabs leave out.
 */
export const charts = {
  quickActions: {
    natal: '本命盘',
    synastry: '比较盘',
    composite: '组合盘',
    transit: '行运盘',
    progressed: '次限盘',
    solarArc: '太阳弧盘',
    solarReturn: '日返盘',
    lunarReturn: '月返盘',
    reports: '报告',
    more: '更多',
  },
  astrologyHome: {
    switcher: {
      synastry: '合盘',
      synastryChart: '星盘合盘',
      bazi: '八字',
      baziCompatibility: '八字合盘',
    },
    pairTabs: {
      synastryA: '比较盘 A',
      synastryB: '比较盘 B',
      composite: '组合盘',
    },
    profileNeeded: {
      title: '先完善出生资料，才能查看星盘',
      action: '完善我的档案',
    },
    noSubject: '缺少这张星盘所需的出生资料。',
    unknownPlace: '找不到这个出生地，请在出生档案里从列表中重新选择。',
  },
  natalTabs: {
    overview: '概览',
    houses: '宫位',
    planets: '行星',
    aspects: '相位',
    angles: '四轴',
  },
  synastryTabs: {
    overview: '概览',
    houses: '宫位',
    aspects: '相位',
  },
  natalDisclaimer: '星盘呈现的是倾向，而非定数。内容仅供自我探索与娱乐，不能代替医疗、法律或财务建议。',
  parameters: {
    title: '参数',
    chart: {
      unavailable: '暂时无法绘制这张星盘。',
      innerRing: '内圈',
      outerRing: '外圈',
    },
  },
  transit: {
    dateLabel: '行运时间',
  },
  progressed: {
    dateLabel: '次限推运至',
  },
  solarArc: {
    dateLabel: '太阳弧推运至',
  },
  solarReturn: {
    dateLabel: '日返参考时间',
  },
  lunarReturn: {
    dateLabel: '月返参考时间',
  },
  datePicker: {
    cancel: '取消',
    selectDate: '选择日期',
    selectTime: '选择时间',
    done: '完成',
  },
};
