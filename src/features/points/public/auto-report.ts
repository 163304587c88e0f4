export { reportVisit, usePointsCenterTaskAutoReport } from '../server/task-auto-report';
