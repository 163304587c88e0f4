import { msMasterLabels } from '../../../labels/ms';

export const consultation = { skills: msMasterLabels.specialties };
