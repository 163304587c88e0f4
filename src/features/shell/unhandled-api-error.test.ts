import { expect, it } from 'vitest';
import { ApiError } from '@/services/api';
import { useToastStore } from '@/store/toast.store';
import { handleUnhandledApiError } from './unhandled-api-error';

it.each([
  [{ status: 503 }, 'Something went wrong. Please try again shortly.'],
  [{ code: 'ECONNABORTED' }, 'Request timed out. Please try again shortly.'],
  [{ code: 'ERR_NETWORK' }, 'Please check your network and try again.'],
])('%j is shown as "%s"', (details, text) => {
  handleUnhandledApiError(new ApiError('no answer', details));
  expect(useToastStore.getState().toast).toMatchObject({ message: text, variant: 'error' });
});
