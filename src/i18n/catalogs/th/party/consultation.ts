import { thMasterLabels } from '../../../labels/th';

export const consultation = { skills: thMasterLabels.specialties };
