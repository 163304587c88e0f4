/*
 * Works out, from the current route and the onboarding state, where a user should be and whether
 * the user may leave. The function is given everything it needs and does no navigation, so the
 * caller has to act on the decision. Route checks come first, then the resume and editing cases,
 * and the target and the release flags are built from them. A report waiting to be resumed takes
 * precedence over the stage.
 */
import type { OnboardingState } from '@orlavo/shared-types/onboarding';
import { firstParam } from '@/core/route-params';
import { isOnboardingAppEntryReady } from '../state/use-onboarding-state';
import {
  isAppEntryPath,
  isAuthEntryPath,
  isOnboardingFlowRoute,
  type RouteParams,
  type RouteTarget,
} from './onboarding-routes';

type Stage = OnboardingState['stage'];

export interface OnboardingGateInputs {
  path: string;
  params: RouteParams;
  state: OnboardingState | null;
  ownsPersonalProfile: boolean;
  draftInterest: string | null;
  resumeReportType: string | null;
  hasSkippedLocally: boolean;
}

interface OnboardingGateDecision {
  // Where the open stage wants the user.
  target: RouteTarget | null;
  // Where a user goes whom onboarding has released.
  appEntry: RouteTarget;
  // The user already stands where the stage wants.
  isOwnerRoute: boolean;
  // The user may move freely: filling in the step's forms, or reading the free report.
  isAtWork: boolean;
  isEditingDuringInterest: boolean;
  isReleased: boolean;
  // Also after a restart, nothing is left to lead the user to.
  isOver: boolean;
  isLoginEntry: boolean;
  // The route may be held back and given again after onboarding.
  isForeignRoute: boolean;
  isFlowRoute: boolean;
}

/**
 * Without a loaded stage, just the flagged preview counts. Stages not listed, such as 'skipped'
 * and 'completed', own no route.
 */
function isOwnerRouteOf(stage: Stage | undefined, path: string, isFlowRoute: boolean): boolean {
  // The detail page counts with or without the flow flag, the preview only with it.
  const isAtReport = path === '/report-detail' || (path === '/report-preview' && isFlowRoute);
  switch (stage) {
    case undefined:
      return path === '/report-preview' && isFlowRoute;
    case 'interest_selection':
      return path === '/onboarding-interest';
    case 'profile_entry':
      return (
        path === '/onboarding-interest' ||
        ((path === '/user-profile-edit' || path === '/location-search') && isFlowRoute)
      );
    case 'report_generating':
      return path === '/onboarding-report-generating' || isAtReport;
    case 'report_preview':
      return path === '/onboarding-report-preview' || isAtReport;
    default:
      return false;
  }
}

/**
 * Keeps a voice room invitation alive through onboarding. Ids are trimmed, and a seat without a
 * room is dropped: ' room1 ' and ' 2 ' give 'room1' and '2', but a blank room id gives plain
 * '/(tabs)'.
 */
function appEntryRoute(params: RouteParams): RouteTarget {
  const roomId = firstParam(params.voiceRoomInviteRoomId)?.trim();
  const seatIndex = firstParam(params.voiceRoomInviteSeatIndex)?.trim();
  if (!roomId) return '/(tabs)';
  return {
    pathname: '/(tabs)',
    params: {
      voiceRoomInviteRoomId: roomId,
      ...(seatIndex && { voiceRoomInviteSeatIndex: seatIndex }),
    },
  };
}

export function decideOnboardingRoute(inputs: OnboardingGateInputs): OnboardingGateDecision {
  const { path, params, state, resumeReportType, hasSkippedLocally } = inputs;
  const stage = state?.stage;
  const isGuided = state?.experienceVariant === 'guided';
  // Linking a phone uses the login page too, but isn't a sign-in. It counts as a foreign route
  // below.
  const isLoginEntry = isAuthEntryPath(path) && firstParam(params.mode) !== 'account-link-phone';
  const isFlowRoute = isOnboardingFlowRoute(path, params);
  const isEarlyStage = stage === 'interest_selection' || stage === 'profile_entry';
  // Owning a profile cancels the target of the first two stages only; a report stage still leads
  // to its report.
  const ownsProfileEarly = inputs.ownsPersonalProfile && isEarlyStage;

  const isResumeEligible =
    isGuided && resumeReportType !== null && ['available', 'reserved'].includes(state.benefit.status);
  // Also while the free report is being written: the gift counts as used before the report can be opened.
  const isOnResumePreview =
    isGuided &&
    resumeReportType !== null &&
    path === '/report-preview' &&
    isFlowRoute &&
    firstParam(params.reportType) === resumeReportType;
  // The stage is still 'interest_selection' here, so isOwnerRouteOf says no for these forms.
  // isAtWork is what tells the caller that the user is rightly there.
  const isEditingDuringInterest =
    stage === 'interest_selection' &&
    inputs.draftInterest !== null &&
    (path === '/user-profile-edit' || path === '/location-search') &&
    isFlowRoute;

  // The resume check has to stand first: it applies even to users who own a profile or have
  // skipped, but just from the app entry or the login page. Both early stages lead to the interest
  // page. A report stage needs an id and a type; with either missing there is no target.
  function findTarget(): RouteTarget | null {
    if (isResumeEligible && resumeReportType !== null && (isAppEntryPath(path) || isLoginEntry)) {
      return { pathname: '/report-preview', params: { flow: 'onboarding', reportType: resumeReportType } };
    }
    if (!isGuided || ownsProfileEarly || hasSkippedLocally) return null;
    if (isEarlyStage) return '/onboarding-interest';
    const report = stage === 'report_generating' || stage === 'report_preview' ? state.report : null;
    if (!report?.reportId || !report.reportType) return null;
    const { reportId, reportType } = report;
    return { pathname: '/report-preview', params: { flow: 'onboarding', reportId, reportType } };
  }

  // Readiness, release and being over differ. A local skip releases the user once the state is
  // loaded, but doesn't make onboarding over, and neither does readiness while a report can be
  // resumed.
  const isReady = isOnboardingAppEntryReady(state, inputs.ownsPersonalProfile);
  return {
    target: findTarget(),
    appEntry: appEntryRoute(params),
    isOwnerRoute: isOnResumePreview || isOwnerRouteOf(stage, path, isFlowRoute),
    isAtWork: isEditingDuringInterest || isOnResumePreview,
    isEditingDuringInterest,
    isReleased: isReady || (state !== null && hasSkippedLocally),
    isOver: isReady && !isResumeEligible && !isOnResumePreview,
    isLoginEntry,
    isForeignRoute: !isAppEntryPath(path) && !isLoginEntry && !isFlowRoute,
    isFlowRoute,
  };
}
