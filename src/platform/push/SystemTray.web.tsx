export { SystemTray } from './browser/SystemTray';
