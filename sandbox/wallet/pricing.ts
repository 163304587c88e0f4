/** What a consultation costs and how it is counted. A master's own price takes the place of `unitCoins`. */
export const PRICING = {
  voice: { unitCoins: 10, stepMinutes: 1 },
  text: { unitCoins: 50, maxMasterReplies: 10, validDurationHours: 24 },
};

/** Of what a customer has paid. */
export const MASTERS_SHARE = 0.7;
