export { ProfileSubPage } from '../components/ProfileSubPage';
