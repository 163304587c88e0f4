/*
 * Bundles two imported pictures into one object, to be picked by name.
 */
import insightMascot from '@/assets/tarot/billing/insight-mascot.webp';
import packCardBack from '@/assets/tarot/billing/pack-card-back.webp';

export const tarotBillingImages = { insightMascot, packCardBack };
