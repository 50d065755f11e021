import { useEffect, useId } from "react";
import { create } from "zustand";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

/** Who goes first when several have something to say. */
const ORDER = { playGuide: 0, model: 1, shortcut: 2 };

type Tip = { id: string; place: number };
const useTipsStore = create<{ tips: Tip[] }>()(() => ({ tips: [] }));

/** A room shows one tip at a time. True when it is this one's turn. */
export function useTipTurn(name: keyof typeof ORDER, isWanted: boolean): boolean {
  const id = useId();
  const isWaiting = useIsScreenFocused() && isWanted;
  useEffect(() => {
    if (!isWaiting) return;
    const tip = { id, place: ORDER[name] };
    useTipsStore.setState(({ tips }) => ({ tips: [...tips, tip].sort((a, b) => a.place - b.place) }));
    return () => useTipsStore.setState(({ tips }) => ({ tips: tips.filter((each) => each !== tip) }));
  }, [id, name, isWaiting]);
  return useTipsStore(({ tips }) => tips[0]?.id === id);
}
