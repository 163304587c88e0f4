import { resolveWechatAuthSupport } from '@/core/wechat-support';
import { appInfo } from '@/platform/app-info';

// Null in builds that WeChat doesn't sign anybody in to.
export const getWechatLoginApplicationId = (): string | null =>
  resolveWechatAuthSupport(appInfo) ? appInfo.applicationId : null;
