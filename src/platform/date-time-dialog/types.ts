/**
 * Asks for one day or clock time, starting from value.
 */
export interface DateTimeDialogRequest {
  mode: 'date' | 'time';
  value: Date;
  onChange: (event: { type: string }, value: Date) => void;
  minimumDate?: Date;
  maximumDate?: Date;
}
