import { latePart } from '@/ui/late-part';

export const NewcomerOffer = latePart(async () => (await import('../home/NewcomerOffer')).NewcomerOffer);
