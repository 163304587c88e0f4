/*
 * Opens the parameters screen with the whole request serialized into one route param, which the
 * request parser can read back.
 */
import { router } from 'expo-router';
import { serializeZodiacParametersRequest, type ZodiacParametersRequest } from './parameters-request';

export function pushZodiacParametersRoute(request: ZodiacParametersRequest): void {
  router.navigate({
    pathname: '/zodiac/parameters',
    params: { request: serializeZodiacParametersRequest(request) },
  });
}
