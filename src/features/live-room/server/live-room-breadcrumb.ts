import { crashReporter } from '@/platform/crash-reporter';

/** Goes along with the next crash report. */
export const recordLiveRoomBreadcrumb = (
  area: 'host-sync' | 'audience-playback',
  message: string,
  data: Record<string, unknown>,
): void => crashReporter.addBreadcrumb({ category: `tencent-live.${area}`, message, level: 'info', data });
