import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useEffect, useEffectEvent } from "react";

const PARTS = ["headerSize", "totalSize", "footerSize"] as const;

/** Tells the height of a list's content whenever it changes; the list's own event for it is missing in browsers. */
export function useContentHeight(
  listRef: RefObject<LegendListRef | null>,
  onChange: (height: number) => void,
) {
  const tell = useEffectEvent(() => {
    const state = listRef.current?.getState();
    if (state) onChange(state.contentLength);
  });
  useEffect(() => {
    tell();
    const state = listRef.current?.getState();
    const endings = PARTS.map((part) => state?.listen(part, () => tell()));
    return () => {
      for (const end of endings) end?.();
    };
  }, [listRef]);
}
