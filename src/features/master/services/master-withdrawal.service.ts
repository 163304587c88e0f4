/*
 * Fetches the withdrawal home data of one master, checking the id before the request and the
 * answer after it; a failed check rejects the promise.
 */
import {
  getMasterWithdrawHomeParamsSchema,
  getMasterWithdrawHomeResponseSchema,
} from '@orlavo/shared-types/master';
import { apiGet, apiPath, buildApiUrl } from '@/services/api';

export async function getMasterWithdrawHome(masterId: string) {
  const params = getMasterWithdrawHomeParamsSchema.parse({ masterId });
  const path = apiPath`/master/${params.masterId}/withdraw/home`;
  return getMasterWithdrawHomeResponseSchema.parse(await apiGet(buildApiUrl(path)));
}
