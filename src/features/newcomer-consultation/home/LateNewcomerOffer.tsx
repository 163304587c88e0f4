import { LatePart } from '@/ui/LatePart';

const load = async () => (await import('./NewcomerOffer')).NewcomerOffer;

export const LateNewcomerOffer = () => <LatePart load={load} />;
