import { Text, type TextProps } from '@/ui/text/Text';
import { NOTE_TEXT } from './row-looks';

// Degrees complete the sign before them, and a dash says that there is nothing.
const NOTE = /\d+°.*|^-$/;

export function CellText({ children, ...props }: TextProps & { children: string }) {
  const [note] = NOTE.exec(children) ?? [];
  return (
    <Text {...props} variant="caption1">
      {note ? children.slice(0, -note.length) : children}
      {note && (
        <Text className={NOTE_TEXT} variant="caption1">
          {note}
        </Text>
      )}
    </Text>
  );
}
