const PAUSE_MS = 2000;

// For code without which the user can't go on: it is asked for until it is there.
export async function keepLoading<Module>(load: () => Promise<Module>): Promise<Module> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      console.warn('Code is missing, and asked for again', error);
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    }
  }
}
