export { cue } from './cue';
export { openDoors } from './doors/open-doors';
export * from './flow';
export { fortuneOfLin } from './fortune';
export { look } from './look';
export { answerPayment, paymentPage } from './payment';
export { signInByPhone } from './sign-in';
export type { Visitor } from './visitor';
export type { AppWindow } from './window';
