import { create } from "zustand";

type SplashState = { hasShownSplash: boolean; setHasShownSplash: (hasShownSplash: boolean) => void };

/** The splash screen is shown once per app start. */
export const useARPGSplashStore = create<SplashState>()((set) => ({
  hasShownSplash: false,
  setHasShownSplash: (hasShownSplash) => set({ hasShownSplash }),
}));
