import { type ComponentType, useEffect, useRef, useState } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { ModalLayer } from '@/ui/overlays/Portal';
import type { BirthDateTimePickerSheet } from './BirthDateTimePickerSheet';
import type { BirthDateTimePickerModalProps } from './types';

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

  useEffect(() => {
    void keepLoading(() => import('./BirthDateTimePickerSheet')).then((module) =>
      setSheet(() => module.BirthDateTimePickerSheet),
    );
  }, []);

  return sheet;
}
