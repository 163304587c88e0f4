export { GiftEffectHost } from '../effects/GiftEffectHost';
export { type GiftEffect, giftEffectKind, giftEventKey, giftResourceVersion } from '../effects/gift-effect';
export { createKeyMemory } from '../effects/key-memory';
export { useGiftEffectQueue } from '../effects/use-gift-effect-queue';
