// The root layout renders the host once, after the pages: dialogs, sheets and menus stand in it.
export { ModalLayer, ModalLayerHost as PortalHost, ModalStage, PageModals } from '@/platform/modal';
