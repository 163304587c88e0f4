export { useServerDeadlineCountdown } from '../room/use-server-deadline-countdown';
