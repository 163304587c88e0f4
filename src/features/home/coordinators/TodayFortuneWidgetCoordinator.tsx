import { useFortuneModeStore } from '@/store/fortune-mode.store';
import { useLocaleStore } from '@/store/locale.store';
import { useFortuneTasks } from '../tasks/use-fortune-tasks';

/** There is no widget to feed yet. Reading the tasks remembers the user's choice of mode, on whichever page it is made. */
export function TodayFortuneWidgetCoordinator() {
  const mode = useFortuneModeStore((state) => state.selectedMode);
  useFortuneTasks(
    mode,
    useLocaleStore((state) => state.locale),
    false,
  );
  return null;
}
