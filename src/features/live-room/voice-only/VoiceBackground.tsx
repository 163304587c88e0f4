import { VoiceRoomBackground } from '@/features/rooms/public/background';
import { partyRoomImages } from '@/ui/pictures/images/party-room-images';

/** Behind every voice room and where one is set up, and behind every room that has no picture yet. */
export const VoiceBackground = () => <VoiceRoomBackground source={partyRoomImages.backgrounds.voiceChat} />;
