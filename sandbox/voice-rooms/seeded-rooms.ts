/** The ids of the rooms that are open from the start, which their headers show. */
export const ROOMS = {
  teaAndStars: '880001',
  oneCard: '880002',
  nightSky: '880003',
  luckyColours: '880004',
  fullHouse: '880005',
  goodDays: '880006',
  dreamDiary: '880007',
  nightMarket: '880008',
  eveningBreeze: '880009',
  twoPillars: '880010',
  dreamsByLamplight: '880011',
};
