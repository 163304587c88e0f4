import type { Issue, ReporterOptions } from 'knip';

/** What stays though nothing here uses it, by its reason. Whatever else is unused goes. */
const OFFERED = {
  'The server answers it, and no screen asks yet': `
    callExperimentalAPI clearDirectConversations fetchDailyFortune fetchZodiacFortune getDirectConversation
    listDirectConversations listRealtimeCallSessions loadFollowStats updateLiveInfo
    backToOnboardingInterest submitOnboardingPersonalProfile updateOnboardingInterest
    useMarkAllNotificationsRead useMarkNotificationRead useMasterWithdrawBankAccounts useMyEntitlements
    useReleaseTarotUsage useReserveTarotUsage useUserEarningsRecord`,
  'Completes a family whose other members are used': `
    buildLunarReturnRequest buildProgressedRequest buildSolarArcRequest buildSolarReturnRequest
    MASTER_WITHDRAW_BANK_ACCOUNTS_QUERY_KEY MASTER_WITHDRAW_BANKS_QUERY_KEY
    MASTER_WITHDRAW_HISTORY_QUERY_KEY MASTER_WITHDRAW_HOME_QUERY_KEY
    buildChatContextFingerprint buildFortuneProfileFingerprint createReportPreviewUrl
    getUserProfileLocationDisplayAddress isChinaAndroidDeviceRegion isReportPreviewUrlAllowed
    localizeBaziCompactDisplayValues formatVoiceBillingRate
    normalizeReportWebBaseUrl peekFortuneInsightChatReturn
    resetVoiceRoomManagementOverlayStore selectCurrentDailyFortune selectDailyFortuneRequestState
    selectUnifiedFortuneRequestState LegacyTencentRoomRedirect TAROT_DRAW_REDUCED_MOTION_MS textVariants useColorScheme
    GuestApplicationNoResponseReason TimPushLiveBinding VideoRoomRtcService VoiceRoomRealtimeSubscription`,
};

const offered = new Set(Object.values(OFFERED).flatMap((names) => names.trim().split(/\s+/)));

/** A namespace that is handed on whole hides which of its members are called. */
const isHandedOn = ({ parentSymbol }: Issue) => parentSymbol !== undefined;

export default function leaveOffered({ issues, counters, ...rest }: ReporterOptions): ReporterOptions {
  for (const kind of ['exports', 'types'] as const) {
    for (const found of Object.values(issues[kind])) {
      for (const [key, issue] of Object.entries(found)) {
        if (!offered.has(issue.symbol) && !isHandedOn(issue)) continue;
        delete found[key];
        counters[kind] -= 1;
      }
    }
  }
  return { ...rest, issues, counters };
}
