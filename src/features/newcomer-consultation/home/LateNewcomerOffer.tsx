/*
 * Loads the offer through a dynamic import and gives LatePart an empty box of the banner's height
 * when an offer is expected.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { LatePart } from '@/ui/states/LatePart';
import { isOfferExpected } from './expected-offer';

/**
 * Has to equal the height of the banner in NewcomerBenefitBadge.
 */
const BANNER_HEIGHT = 44;

const load = async () => (await import('./NewcomerOffer')).NewcomerOffer;

export const LateNewcomerOffer = memo(() => (
  <LatePart load={load}>{isOfferExpected() && <View style={{ height: BANNER_HEIGHT }} />}</LatePart>
));
