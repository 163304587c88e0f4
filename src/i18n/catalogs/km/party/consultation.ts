import { kmMasterLabels } from '../../../labels/km';

export const consultation = { skills: kmMasterLabels.specialties };
