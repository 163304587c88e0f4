import { buildSettings } from './build-settings';

interface AppIdentity {
  applicationId: string | null;
  platform: string;
}

// WeChat signs people in to one build of the app only.
export const resolveWechatAuthSupport = ({ applicationId, platform }: AppIdentity): boolean =>
  platform === 'android' &&
  applicationId !== null &&
  applicationId === buildSettings.wechatSignInApplicationId;
