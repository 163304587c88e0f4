declare module 'react-native-web/dist/exports/UIManager' {
  type Report = (x: number, y: number, width: number, height: number, left: number, top: number) => void;

  const UIManager: { measure(node: HTMLElement | null, report: Report): void };
  export default UIManager;
}
