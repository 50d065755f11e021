/*
 * Remembers whether the tooltip about character options has been shown. The flag starts as false
 * and is persisted under its own storage key, so it can outlast the running app.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type TooltipState = {
  isCharacterOptionInfoTooltipShown: boolean;
  setCharacterOptionInfoTooltipShown: (isShown: boolean) => void;
};

export const useArpgCharacterOptionTooltipStore = create<TooltipState>()(
  typedPersist(
    (set) => ({
      isCharacterOptionInfoTooltipShown: false,
      // The setter also accepts false, which resets the flag.
      setCharacterOptionInfoTooltipShown: (isCharacterOptionInfoTooltipShown) =>
        set({ isCharacterOptionInfoTooltipShown }),
    }),
    { name: STORAGE_KEY.ARPG_CHARACTER_OPTION_INFO_TOOLTIP_SHOWN },
  ),
);
