import { msMasterLabels } from '../../../labels/master';

export const consultation = { skills: msMasterLabels.specialties };
