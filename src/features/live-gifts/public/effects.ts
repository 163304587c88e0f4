export { GiftEffectHost } from '../effects/GiftEffectHost';
export { giftEventKey } from '../effects/gift-effect';
export { createKeyMemory } from '../effects/key-memory';
export { useGiftEffectQueue } from '../effects/use-gift-effect-queue';
