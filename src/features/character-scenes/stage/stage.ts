export const STAGE_WIDTH = 375;
export const STAGE_HEIGHT = 812;

export interface Size {
  width: number;
  height: number;
}

export const STAGE: Size = { width: STAGE_WIDTH, height: STAGE_HEIGHT };

/** A place on the stage, in its units. */
export interface Box extends Size {
  left: number;
  top: number;
}

export const box = (left: number, top: number, width: number, height: number): Box => ({
  left,
  top,
  width,
  height,
});

/** How a stage stands in the room it is given: whole, and in the middle. */
export interface StageFit {
  room: Size;
  stage: Size;
  scale: number;
}

export const fitStage = (room: Size, stage: Size): StageFit => ({
  room,
  stage,
  scale: Math.max(0.001, Math.min(room.width / stage.width, room.height / stage.height)),
});

export function toStagePoint({ room, stage, scale }: StageFit, x: number, y: number) {
  'worklet';
  return {
    x: (x - room.width / 2) / scale + stage.width / 2,
    y: (y - room.height / 2) / scale + stage.height / 2,
  };
}
