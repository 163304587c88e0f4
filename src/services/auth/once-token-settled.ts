import { type ComponentType, lazy } from 'react';
import { tokenSettled } from './session-refresh';

/** For what runs beside the pages and is bound to the access token: it suspends until the token has settled. */
export const onceTokenSettled = <Props extends object>(Part: ComponentType<Props>) =>
  lazy(() => tokenSettled().then(() => ({ default: Part })));
