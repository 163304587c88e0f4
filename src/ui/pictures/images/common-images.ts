/*
 * Gathers bundled pictures under one typed object, named by their use.
 */
import emptyNoResults from '@/assets/common/empty-state/no-results.webp';
import inviteLinkCopied from '@/assets/common/invite-link-copied.webp';

export const commonImages = {
  emptyNoResults,
  inviteLinkCopied,
} as const;
