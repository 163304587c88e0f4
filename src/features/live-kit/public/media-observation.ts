export * from '../media-observation/media-observation';
export type { LiveMediaObservationScope, LiveMediaObservationSnapshot } from '../media-observation/snapshot';
