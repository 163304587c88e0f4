import { router } from 'expo-router';
import { useNavigationSingleFlight } from '@/ui/use-navigation-single-flight';

interface OpenOptions {
  masterId: string;
  initialMode?: 'text' | 'voice';
  masterRating?: number;
  orlavocoinCost?: number;
}

// There are no running consultations to resume yet: every opening leads to the page that begins one.
export function useOpenMasterTextConsultation() {
  const guard = useNavigationSingleFlight();
  const openTextConsultation = async (options: OpenOptions) => {
    const params = Object.fromEntries(Object.entries(options).filter(([, value]) => value !== undefined));
    guard(() => router.push({ pathname: '/master-chat/consult', params }));
  };
  return { openTextConsultation, isOpening: false };
}
