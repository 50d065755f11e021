/*
 * Keeps small zustand stores with one boolean and its setter each, so a screen can ask whether a
 * splash, tooltip, guide or warning still has to appear. The splash flag lives in memory and
 * starts at false with each launch. The other stores go through typedPersist, each under its own
 * STORAGE_KEY name, so that one flag can't overwrite another. A component reads the flag to decide
 * what to render and calls the setter once the user has dealt with it.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type SplashState = { hasShownSplash: boolean; setHasShownSplash: (hasShownSplash: boolean) => void };

/** The splash screen is shown once per app start. */
export const useARPGSplashStore = create<SplashState>()((set) => ({
  hasShownSplash: false,
  // Kept out of typedPersist on purpose: a stored true would suppress the splash on the next start
  // too.
  setHasShownSplash: (hasShownSplash) => set({ hasShownSplash }),
}));

type TooltipState = {
  isCharacterOptionInfoTooltipShown: boolean;
  setCharacterOptionInfoTooltipShown: (isShown: boolean) => void;
};

/**
 * The empty first call is zustand's curried form: it fixes the state type while the middleware's
 * types are still inferred.
 */
export const useArpgCharacterOptionTooltipStore = create<TooltipState>()(
  typedPersist(
    (set) => ({
      isCharacterOptionInfoTooltipShown: false,
      setCharacterOptionInfoTooltipShown: (isCharacterOptionInfoTooltipShown) =>
        set({ isCharacterOptionInfoTooltipShown }),
    }),
    { name: STORAGE_KEY.ARPG_CHARACTER_OPTION_INFO_TOOLTIP_SHOWN },
  ),
);

type TraitGuideState = {
  isTraitGuideBlocked: boolean;
  setTraitGuideBlocked: (isBlocked: boolean) => void;
};

export const useArpgTraitGuideStore = create<TraitGuideState>()(
  typedPersist(
    (set) => ({
      isTraitGuideBlocked: false,
      // Replaces this one field; zustand merges it into the state, so the setter itself survives.
      setTraitGuideBlocked: (isTraitGuideBlocked) => set({ isTraitGuideBlocked }),
    }),
    { name: STORAGE_KEY.ARPG_TRAIT_GUIDE_BLOCKED },
  ),
);

type WarningState = {
  isContentsWarningBlocked: boolean;
  setContentsWarningBlocked: (isBlocked: boolean) => void;
};

/** Whether the content warning was shown on this device. */
export const useArpgContentsWarningStore = create<WarningState>()(
  typedPersist(
    (set) => ({
      isContentsWarningBlocked: false,
      setContentsWarningBlocked: (isContentsWarningBlocked) => set({ isContentsWarningBlocked }),
    }),
    { name: STORAGE_KEY.ARPG_CONTENTS_WARNING_BLOCKED },
  ),
);

type InterveneGuideState = {
  isInterveneGuideBlocked: boolean;
  setInterveneGuideBlocked: (isBlocked: boolean) => void;
};

/** Whether the intervention guide was shown on this device. */
export const useArpgInterveneGuideStore = create<InterveneGuideState>()(
  typedPersist(
    (set) => ({
      isInterveneGuideBlocked: false,
      setInterveneGuideBlocked: (isInterveneGuideBlocked) => set({ isInterveneGuideBlocked }),
    }),
    { name: STORAGE_KEY.ARPG_INTERVENE_GUIDE_BLOCKED },
  ),
);
