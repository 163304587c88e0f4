export { newcomerConsultationAssets } from '../assets';
