import type { screen } from '@testing-library/react-native';
import { StyleSheet, type TextProps, type TextStyle } from 'react-native';

export type Page = ReturnType<typeof screen.toJSON> | string;

/** A text, or a field to write in, as the phone is handed it. */
interface NativeText {
  isField: boolean;
  letters: string;
  props: TextProps;
  style: TextStyle;
  /** The families of the whole and its parts. */
  faces: string[];
}

const lettersOf = (node: Page): string => {
  if (typeof node === 'string') return node;
  return (node?.children ?? []).map(lettersOf).join('');
};

function facesOf(node: Page): string[] {
  if (!node || typeof node === 'string') return [];
  const { fontFamily } = StyleSheet.flatten<TextStyle>(node.props.style) ?? {};
  return [...(fontFamily ? [fontFamily] : []), ...node.children.flatMap(facesOf)];
}

/** All texts of a page. The parts of a text belong to it. */
export function textsOf(page: Page): NativeText[] {
  if (!page || typeof page === 'string') return [];
  const { type, props } = page;
  if (type !== 'Text' && type !== 'TextInput') return page.children.flatMap(textsOf);
  const isField = type === 'TextInput';
  const letters = isField ? String(props.value || props.placeholder || '') : lettersOf(page);
  return [{ isField, letters, props, style: StyleSheet.flatten(props.style) ?? {}, faces: facesOf(page) }];
}
