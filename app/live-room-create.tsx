export { LiveRoomCreateRedirect as default } from '@/features/shell/routes/redirects';
