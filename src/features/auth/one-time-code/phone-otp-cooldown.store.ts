import { create } from 'zustand';

interface PhoneOtpCooldownState {
  // When each number may ask for its next code, by calling code and digits.
  deadlines: Record<string, number>;
  setDeadline(key: string, deadline: number): void;
}

// In memory only: a restart of the app forgets every wait.
export const usePhoneOtpCooldownStore = create<PhoneOtpCooldownState>((set, get) => ({
  deadlines: {},
  setDeadline(key, deadline) {
    const { deadlines } = get();
    if (deadlines[key] === deadline) return;
    const now = Date.now();
    const running = Object.entries(deadlines).filter(([, time]) => time > now);
    set({ deadlines: { ...Object.fromEntries(running), [key]: deadline } });
  },
}));
