import { RELAY_CODE } from '@orlavo/shared-types/relay';
import type { NativeResponse } from '../types';

/** What the door does itself, by name. An operation that throws is answered as invalid. */
export type Operations = Record<string, (params: unknown) => NativeResponse | Promise<NativeResponse>>;

export const succeed = (data?: unknown): NativeResponse => ({ code: RELAY_CODE.ok, message: '', data });

export const isSuccess = ({ code }: NativeResponse) => code === RELAY_CODE.ok;
