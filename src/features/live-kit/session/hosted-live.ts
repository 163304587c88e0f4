/** What the host's page notes of its live, and the page after the live's end falls back on. Only the resets clear it. */
export const hostedLive: { currentLiveID?: string; summaryData?: Record<string, unknown> } = {};
