/*
 * Lets a caller overwrite an article's markup in the sandbox's store and read its count of reads.
 */
import type { Sandbox } from '../domain';
import { knownArticle } from './articles';

export default function articleSwitches({ store }: Sandbox) {
  return {
    /** Gives an article this markup, whatever it holds. */
    rewriteArticle(id: string, html: string) {
      knownArticle(store, id).richText = { en: html, 'zh-CN': html };
    },
    readsOfArticle: (id: string) => knownArticle(store, id).readCount,
  };
}

/**
 * Merging into Switches keeps its type in step with these methods.
 */
declare module '../domain' {
  interface Switches extends ReturnType<typeof articleSwitches> {}
}
