export { NatalInfoScreen as default } from '@/features/astrology/natal-info/NatalInfoScreen';
