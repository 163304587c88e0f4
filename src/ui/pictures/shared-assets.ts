/*
 * Holds the media that don't belong to a single feature table: backgrounds, the splash picture,
 * the avatar and one piece of audio.
 */
import appBackground from '@/assets/app-background.png';
import avatar from '@/assets/avatar.webp';
import homeBackground from '@/assets/Background.webp';
import appBackgroundShining from '@/assets/bg-shining.png';
import heroIllustration from '@/assets/hero-illustration.webp';
import orlavoOtp from '@/assets/orlavo-otp.webp';
import masterVoiceCallHoldMusic from '@/assets/realtime-call/master-voice-call-hold-music.mp3';
import realtimeCallRoomBackground from '@/assets/realtime-call/room-background.webp';
import launchSplash from '@/assets/splash-screen.png';

/**
 * The hold music is an mp3, so not every entry can go to an image view. profileImages takes its
 * avatar from here.
 */
export const sharedAssets = {
  avatar,
  appBackground,
  appBackgroundShining,
  homeBackground,
  launchSplash,
  heroIllustration,
  masterVoiceCallHoldMusic,
  orlavoOtp,
  realtimeCallRoomBackground,
};
