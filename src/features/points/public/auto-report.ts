export { reportVisit, usePointsCenterTaskAutoReport } from '../data/task-auto-report';
