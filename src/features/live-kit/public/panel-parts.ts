export { PanelButton } from '../panels/PanelButton';
export { PanelScroll } from '../panels/PanelScroll';
export { PanelTitle } from '../panels/PanelTitle';
export { PersonRow } from '../panels/PersonRow';
