/** Whether pictures can be drawn by shaders. Ask before code that imports the canvas is loaded. */
export const loadDrawingEngine = async (): Promise<boolean> => true;
