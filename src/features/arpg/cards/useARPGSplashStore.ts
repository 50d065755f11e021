import { create } from "zustand";

type SplashState = { hasShownSplash: boolean; setHasShownSplash: (hasShownSplash: boolean) => void };

/** The game's picture comes once in each run of the app. */
export const useARPGSplashStore = create<SplashState>()((set) => ({
  hasShownSplash: false,
  setHasShownSplash: (hasShownSplash) => set({ hasShownSplash }),
}));
