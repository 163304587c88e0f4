export { LiveEndPage } from '../pages/LiveEndPage';
export { LiveHomePage } from '../pages/LiveHomePage';
export { LiveListPage } from '../pages/LiveListPage';
