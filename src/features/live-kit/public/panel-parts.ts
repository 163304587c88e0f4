export { useAfterSheet } from '../dialogs/use-after-sheet';
export { PanelButton } from '../panels/PanelButton';
export { PanelScroll } from '../panels/PanelScroll';
export { PanelTile } from '../panels/PanelTile';
export { PanelTitle } from '../panels/PanelTitle';
export { PersonRow } from '../panels/PersonRow';
