import type { IVariant } from "unleash-proxy-client";
import { create } from "zustand";

export type Toggle = IVariant & {
  /** The toggle is on; `enabled` says that one of its variants applies. */
  feature_enabled: boolean;
};

/** What the running client knows. Sheets and dialogs lie outside the provider's tree and read it too. */
export const useTogglesStore = create<{
  toggles: Record<string, Toggle>;
  /** Asks for them now, before their time has come. */
  reload: () => Promise<void>;
}>()(() => ({ toggles: {}, reload: async () => {} }));
