/*
 * Runs one draw from loading the reading to handing it over. load fills the reading, choose and
 * chooseAll collect deck positions until there are as many as cards, and complete passes the
 * reading on.
 */
import type { TarotReading } from '@orlavo/shared-types/chat';
import { useEffect, useRef, useState } from 'react';
import { DECK_SIZE } from './places';

type Loading = 'loading' | 'failed' | 'ready';

interface DrawInputs {
  isVisible: boolean;
  loadReading: (redraw: boolean) => Promise<TarotReading>;
  onComplete: (reading: TarotReading) => Promise<boolean | undefined>;
}

/** One draw: the server has dealt the cards, and the user finds them in the deck. */
export function useDraw({ isVisible, loadReading, onComplete }: DrawInputs) {
  const [reading, setReading] = useState<TarotReading | null>(null);
  const [loading, setLoading] = useState<Loading>('loading');
  const [chosen, setChosen] = useState<readonly number[]>([]);
  const [completion, setCompletion] = useState<'open' | 'running' | 'failed'>('open');
  const isMounted = useRef(true);
  // Outlives hiding, so showing the overlay again doesn't deal again.
  const hasBegun = useRef(false);

  async function load(redraw: boolean) {
    setLoading('loading');
    setCompletion('open');
    try {
      const next = await loadReading(redraw);
      if (!isMounted.current) return;
      setReading(next);
      setChosen([]);
      setLoading('ready');
    } catch {
      if (isMounted.current) setLoading('failed');
    }
  }

  useEffect(() => {
    // Set again here because React's Strict Mode runs the cleanup once and then the effect anew,
    // with the same ref.
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the cards are dealt once
  useEffect(() => {
    if (!isVisible || hasBegun.current) return;
    hasBegun.current = true;
    void load(false);
  }, [isVisible]);

  // Zero until a reading is there, so choose adds nothing before that.
  const count = reading?.cards.length ?? 0;
  return {
    reading,
    loading,
    chosen,
    isComplete: count > 0 && chosen.length === count,
    completion,
    // Works on the newest picks, so two quick taps can't add a card twice or exceed the count.
    choose: (deckIndex: number) =>
      setChosen((now) => (now.length < count && !now.includes(deckIndex) ? [...now, deckIndex] : now)),
    /** Lets chance find the cards that are missing. */
    chooseAll() {
      const deck = Array.from({ length: DECK_SIZE }, (_, index) => index);
      const left = deck.filter((index) => !chosen.includes(index)).sort(() => Math.random() - 0.5);
      // The user's own picks stay in front: with 2 of 5 chosen, 3 are added.
      setChosen([...chosen, ...left.slice(0, count - chosen.length)]);
    },
    retry: () => load(false),
    redraw: () => load(true),
    async complete() {
      if (!reading || completion === 'running') return;
      setCompletion('running');
      // A rejection counts as false. Any other answer, undefined included, leaves completion at
      // running, so the buttons stay disabled.
      const isDone = await onComplete(reading).catch(() => false);
      if (isDone === false && isMounted.current) setCompletion('failed');
    },
  };
}

export type Draw = ReturnType<typeof useDraw>;
