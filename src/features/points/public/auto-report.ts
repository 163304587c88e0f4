export { type DetailReadyReport, usePointsCenterTaskAutoReport } from '../data/task-auto-report';
