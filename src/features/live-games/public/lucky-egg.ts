export { useEggOffer } from '../lucky-egg/use-egg-offer';
