export { LateNewcomerOffer as NewcomerOffer } from '../home/LateNewcomerOffer';
