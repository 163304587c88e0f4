const DECLINED = [
  /(?:不用|不要|先别|不想|无需)\s*(?:看|分析|解读|排)/,
  /\b(?:don't|do not|without)\s+(?:read|analy[sz]e|interpret)/i,
];

const OWN_CHART = [
  /(?:看|分析|解读|排一下).{0,8}(?:我的|我自己的).{0,4}(?:八字|命盘)/u,
  /(?:帮我|给我|为我|替我)\s*(?:看(?:看|一下)?|分析|解读|排(?:个|一下)?)\s*(?:我的?\s*)?(?:八字|命盘)/,
  /\b(?:read|analy[sz]e|interpret|look at)\s+(?:at\s+)?my\s+(?:ba\s?zi|four pillars?|birth chart)/i,
];

/** Whether somebody asks for their own chart, and doesn't just mention one. */
export const asksForOwnChart = (question: string): boolean =>
  OWN_CHART.some((pattern) => pattern.test(question)) && !DECLINED.some((pattern) => pattern.test(question));
