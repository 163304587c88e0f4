import { getDeviceLocales } from '@/platform/app-info';

export const isMainlandChinaRegion = (): boolean => getDeviceLocales()[0]?.regionCode?.toUpperCase() === 'CN';
