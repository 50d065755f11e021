import { createContext, use, useLayoutEffect } from "react";
import type { ColorToken } from "@/components/common/design/tokens/colors";

type SetBackground = (color: ColorToken | undefined) => void;

export const SheetBackgroundContext = createContext<SetBackground | null>(null);

/** For a content of another colour than its sheet: colours the sheet too, which shows below the content. */
export function useSheetBackground(color: ColorToken) {
  const setBackground = use(SheetBackgroundContext);
  useLayoutEffect(() => {
    setBackground?.(color);
    return () => setBackground?.(undefined);
  }, [setBackground, color]);
}
