import { buildSettings } from '@/core/build-settings';
import { appInfo } from '@/platform/app-info';

const MAINLAND_APPLICATION_IDS = ['com.tirel58.app', 'cn.tirel58.app'];

// What mainland China's builds must show: everything, or on Huawei's store the AI model alone.
export function getShownFilings(applicationId = appInfo.applicationId): 'all' | 'model' | 'none' {
  if (!applicationId) return 'none';
  if (MAINLAND_APPLICATION_IDS.includes(applicationId)) return 'all';
  return applicationId === buildSettings.huaweiApplicationId ? 'model' : 'none';
}
