import { type ComponentType, useEffect, useRef, useState } from 'react';
import { ModalLayer } from '@/ui/Portal';
import type { BirthDateTimePickerSheet } from './BirthDateTimePickerSheet';
import type { BirthDateTimePickerModalProps } from './types';

const RETRY_MS = 2000;

type Sheet = typeof BirthDateTimePickerSheet;

// Picks a date and a time of birth on wheels. The wheels and the lunar calendar are loaded while the page
// that offers them is already in use.
export function BirthDateTimePickerModal(props: BirthDateTimePickerModalProps) {
  const Sheet = useSheet();
  const opening = useOpeningCount(props.visible);
  return (
    <ModalLayer visible={props.visible} onRequestClose={props.onCancel}>
      {Sheet && <Sheet key={`${opening} ${props.initialCalendarType}`} {...props} />}
    </ModalLayer>
  );
}

// Each opening begins anew, also while the last one still fades.
function useOpeningCount(visible: boolean): number {
  const count = useRef(0);
  const wasVisible = useRef(false);
  if (visible && !wasVisible.current) count.current += 1;
  wasVisible.current = visible;
  return count.current;
}

function useSheet(): ComponentType<BirthDateTimePickerModalProps> | null {
  const [sheet, setSheet] = useState<Sheet | null>(null);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (sheet) return;
    const load = () =>
      import('./BirthDateTimePickerSheet').then(
        (module) => setSheet(() => module.BirthDateTimePickerSheet),
        () => setAttempt((count) => count + 1),
      );
    const timer = setTimeout(load, attempt > 0 ? RETRY_MS : 0);
    return () => clearTimeout(timer);
  }, [sheet, attempt]);

  return sheet;
}
