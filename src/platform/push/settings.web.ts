import { showDialog } from '../dialogs';
import { keyValueStore } from '../key-value-store';
import type { NotificationSettings } from './types';

// The tray is part of the page, so the browser's own permission isn't needed. This one is given from the start.
const BLOCKED_KEY = 'push.blocked';

const ask = () =>
  new Promise<boolean>((resolve) => {
    const answer = (isAllowed: boolean) => () => {
      if (isAllowed) keyValueStore.remove(BLOCKED_KEY);
      else keyValueStore.set(BLOCKED_KEY, '1');
      resolve(isAllowed);
    };
    showDialog({
      title: 'Allow ORLAVO to send you notifications?',
      buttons: [
        { text: 'Don’t allow', style: 'cancel', onPress: answer(false) },
        { text: 'Allow', onPress: answer(true) },
      ],
    });
  });

export const notificationSettings: NotificationSettings = {
  hasRuntimePermission: true,
  areEnabled: async () => keyValueStore.get(BLOCKED_KEY) === null,
  requestPermission: ask,
  open: async () => void ask(),
  getApnsToken: async () => null,
  async setChannelNames() {},
};
