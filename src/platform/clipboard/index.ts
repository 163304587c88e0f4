import * as Clipboard from 'expo-clipboard';

// Answers whether the text is on the clipboard now.
export async function copyText(text: string): Promise<boolean> {
  try {
    return await Clipboard.setStringAsync(text);
  } catch {
    return false;
  }
}
