import { createContext, use, useLayoutEffect } from "react";
import type { ColorToken } from "@/components/common/design/tokens/colors";

type SetBackground = (color: ColorToken | undefined) => void;

export const SheetBackgroundContext = createContext<SetBackground | null>(null);

/** Colours the sheet like its content, below which it stays visible. */
export function useSheetBackground(color: ColorToken) {
  const setBackground = use(SheetBackgroundContext);
  useLayoutEffect(() => {
    setBackground?.(color);
    return () => setBackground?.(undefined);
  }, [setBackground, color]);
}
