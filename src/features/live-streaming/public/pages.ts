export { LiveHomePage } from '../lists/LiveHomePage';
export { LiveListPage } from '../lists/LiveListPage';
export { LiveEndPage } from '../room/LiveEndPage';
