/*
 * Tests what sharing does on the phone, step by step, for the download link and for profile
 * invitations. The mocks write each toast, copy, opened address and created invitation into one
 * list, so a test checks the order as well as the steps. Two switches make copying or opening
 * fail.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { renderHook } from '@/core/testing/render-hook';
import { shareDownloadLink } from '../friends/invite-sharing';
import { normalizeInvitationLocale, shareInvitation } from '../profile-invitation/share-invitation';
import { useProfileInvitationShare } from '../profile-invitation/use-profile-invitation-share';

/**
 * Vitest moves vi.mock calls above the imports, so the state that their factories use must be
 * hoisted as well.
 */
const phone = vi.hoisted(() => ({ did: [] as string[], copies: true, opens: true }));

vi.mock('@/i18n', () => ({ appI18n: { t: (key: string) => key.split('toasts.')[1] } }));
vi.mock('@/store/toast.store', () => ({ showInfoToast: (text: string) => phone.did.push(text) }));
// The push returns the new length, so a copy that works gives true; with copies off, nothing is
// recorded and the answer is false.
vi.mock('@/platform/clipboard', () => ({ copyText: async () => phone.copies && phone.did.push('copy') > 0 }));
vi.mock('@/platform/external-links', () => ({
  openExternalLink: async (url: string) => (phone.opens ? phone.did.push(url) : Promise.reject(new Error())),
}));
vi.mock('../profile-invitation/profile-invitation.service', () => ({
  createProfileInvitation: async () => phone.did.push('create') && { shareUrl: 'https://o.example/a' },
}));

// Each test gets a new list. The mocks read phone.did when called, so they write to the new one.
beforeEach(() => void Object.assign(phone, { did: [], copies: true, opens: true }));

it.each([
  ['facebook', {}, ['copy', 'fb://feed']],
  ['whatsapp', {}, ['copy', expect.stringMatching(/^whatsapp:\/\/send\?text=http.*%2Fen-sg%2Fdownload%2F$/)]],
  ['tiktok', { opens: false }, ['copy', 'shareAppUnavailable']],
  ['instagram', { copies: false }, ['copyFailed']],
] as const)('hands the download link to %s on a phone with %o', async (channel, flaw, steps) => {
  Object.assign(phone, flaw);
  await shareDownloadLink(channel);
  expect(phone.did).toEqual(steps);
});

// Unlike the download link, a profile invitation reaches WhatsApp without a copy first. If an app
// fails to open, the answer is still true as long as the link was copied.
it.each([
  ['whatsapp', {}, true, ['whatsapp://send?text=https%3A%2F%2Fo.example%2Fa']],
  ['whatsapp', { opens: false }, true, ['copy', 'platformUnavailable']],
  ['facebook', { opens: false }, true, ['copy', 'copied.facebook']],
  ['instagram', { copies: false }, false, ['copyFailed']],
] as const)('hands a profile invitation to %s on a phone with %o', async (channel, flaw, isDone, steps) => {
  Object.assign(phone, flaw);
  expect(await shareInvitation(channel, 'en')).toBe(isDone);
  expect(phone.did).toEqual(['create', ...steps]);
});

// Both calls start before a render. The second joins the first, so there is one invitation and no
// trace of WhatsApp.
it('makes one invitation for two quick choices', async () => {
  const hook = renderHook(useProfileInvitationShare);
  const { open, share } = await hook.render({ locale: 'en' });
  await hook.act(open);
  const after = await hook.act(() => Promise.all([share('facebook'), share('whatsapp')]));
  expect(phone.did).toEqual(['create', 'copy', 'copied.facebook', 'fb://']);
  expect(after).toMatchObject({ isSheetOpen: false, isSharing: false });
});

// "zh-HK" names no script and isn't one of the listed Chinese tags, so it falls back to English.
it('chooses the language of an invitation', () => {
  const tags = ['zh-Hant-HK', 'zh-HK', ' ZH ', 'ms-MY'];
  expect(tags.map(normalizeInvitationLocale)).toEqual(['zh-TW', 'en', 'zh-CN', 'ms']);
});
