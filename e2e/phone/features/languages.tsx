import { jest } from '@jest/globals';
import { expect, inOneWorld } from '@orlavo/phone';

inOneWorld('reads no language that nobody is shown', async () => {
  const KHMER = '@/i18n/catalogs/km/remaining';
  jest.isolateModules(() => {
    jest.doMock(KHMER, () => {
      throw new Error('Khmer is read');
    });
    const { appI18n } = require('@/i18n/instance') as typeof import('@/i18n/instance');
    expect(appI18n.t('common:cancel')).toBe('Cancel');
    expect(() => appI18n.t('common:cancel', { lng: 'km' })).toThrow('Khmer is read');
  });
  jest.dontMock(KHMER);
});
