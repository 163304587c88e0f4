/**
 * Labels the voice room test list. The texts sit directly on the object, without a wrapping key.
 */
export const tencentVoice = {
  title: 'Voice room test list',
  create: 'Create voice room',
  empty: 'No voice rooms are live.',
  refresh: 'Refresh',
  back: 'Back',
  unavailable: 'Voice rooms are not enabled on this server.',
  failed: 'Could not load rooms. Please retry.',
  permission: 'Microphone permission is required to host a voice room.',
};
