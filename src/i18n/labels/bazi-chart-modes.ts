type BaziChartModeLabels = Record<'birth-cal' | 'paipan' | 'liupan' | 'hepan', string>;

// The bazi screen's tabs and the home page's entries open the chart modes, and are named after them.
export const baziTabLabels = (modes: BaziChartModeLabels) => ({
  'birth-cal': modes['birth-cal'],
  chart: modes.paipan,
  flow: modes.liupan,
  match: modes.hepan,
});

export const homeBaziChartEntryLabels = (modes: BaziChartModeLabels) => ({
  baziFlow: modes.liupan,
  baziChart: modes.paipan,
  birthCalendar: modes['birth-cal'],
  compatibility: modes.hepan,
});
