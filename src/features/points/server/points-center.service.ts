/*
 * Talks to the points center's endpoints and parses each answer with a shared schema before a
 * caller gets it. A call therefore rejects when the request fails, and also when the answer
 * doesn't fit.
 */
import {
  type PointsCenterCompleteTaskRequest,
  type PointsCenterTaskCode,
  pointsCenterActivateTaskResponseSchema,
  pointsCenterCheckInResponseSchema,
  pointsCenterClaimTaskResponseSchema,
  pointsCenterCompleteTaskRequestSchema,
  pointsCenterCompleteTaskResponseSchema,
  pointsCenterResponseSchema,
} from '@orlavo/shared-types/points-center';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';

const taskUrl = (assignmentId: string, action: 'activate' | 'complete' | 'claim') =>
  buildApiUrl(apiPath`/points-center/tasks/${assignmentId}/${action}`);

export const getPointsCenter = async () =>
  lenient(pointsCenterResponseSchema).parse(await apiGet(buildApiUrl('/points-center')));

export const checkInPointsCenter = async () =>
  lenient(pointsCenterCheckInResponseSchema).parse(await apiPost(buildApiUrl('/points-center/check-in')));

/**
 * The answer is parsed after the post, so a rejection doesn't prove that the server did nothing.
 */
export const activatePointsCenterTask = async (assignmentId: string) =>
  pointsCenterActivateTaskResponseSchema.parse(await apiPost(taskUrl(assignmentId, 'activate')));

export async function completePointsCenterTask(
  assignmentId: string,
  request: PointsCenterCompleteTaskRequest,
) {
  // An invalid request throws here, before anything is sent.
  const body = pointsCenterCompleteTaskRequestSchema.parse(request);
  return pointsCenterCompleteTaskResponseSchema.parse(await apiPost(taskUrl(assignmentId, 'complete'), body));
}

export const claimPointsCenterTask = async (assignmentId: string) =>
  pointsCenterClaimTaskResponseSchema.parse(await apiPost(taskUrl(assignmentId, 'claim')));

/**
 * Names the branch of the home texts for a task: live_room_visit gives liveRoomVisit, from which
 * the title key home:pointsCenter.tasks.liveRoomVisit.title is built. Any code not named here gets
 * the dailyReading texts.
 */
export function getPointsCenterTaskContentKey(taskCode: PointsCenterTaskCode) {
  if (taskCode === 'live_room_visit') return 'liveRoomVisit';
  return taskCode === 'master_profile_visit' ? 'masterProfileVisit' : 'dailyReading';
}
