import { create } from "zustand";
import type { ARPGTraitCounts } from "@/features/arpg/records/game";
import { uuid } from "@/lib/uuid";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

export type ARPGChoice = { id: string; name: string };
export type ARPGTraitLevel = keyof ARPGTraitCounts;
/** As the player typed them. */
export type ARPGTraitTexts = Record<ARPGTraitLevel, string>;

type Draft = {
  name: string;
  brood: ARPGChoice;
  classCategory: ARPGChoice;
  concept?: string;
  blessing: ARPGTraitTexts;
  penalty: ARPGTraitTexts;
  /** Under it the character is bought, so that one draft is never paid twice. */
  creationKey: string;
};

type BuilderState = Draft & {
  setName: (name: string) => void;
  setBrood: (brood: ARPGChoice) => void;
  setClassCategory: (classCategory: ARPGChoice) => void;
  setConcept: (concept: string) => void;
  setBlessing: (blessing: ARPGTraitTexts) => void;
  setPenalty: (penalty: ARPGTraitTexts) => void;
  updateBlessing: (level: ARPGTraitLevel, value: string) => void;
  updatePenalty: (level: ARPGTraitLevel, value: string) => void;
  reset: () => void;
  /** The character could not be made: the next entry into the builder finds all as it was. */
  hasFailed: boolean;
  keepAfterFailure: (creationKey: string) => void;
  /** At each entry into the builder. A draft whose character exists by now is done, whatever its answer was. */
  begin: (existingNames?: string[]) => void;
};

const NOTHING = { id: "", name: "" };
const NO_POINTS = { high: "", medium: "", low: "" };
const createDraft = (): Draft => ({
  name: "",
  brood: NOTHING,
  classCategory: NOTHING,
  concept: undefined,
  blessing: NO_POINTS,
  penalty: NO_POINTS,
  creationKey: uuid(),
});

/** What the player has entered into the character builder. The steps hand on their choices in their routes. */
export const useARPGCharacterBuilderStore = create<BuilderState>()((set, get) => ({
  ...createDraft(),
  hasFailed: false,
  setName: (name) => set({ name }),
  setBrood: (brood) => set({ brood }),
  setClassCategory: (classCategory) => set({ classCategory }),
  setConcept: (concept) => set({ concept }),
  setBlessing: (blessing) => set({ blessing }),
  setPenalty: (penalty) => set({ penalty }),
  updateBlessing: (level, value) => set(({ blessing }) => ({ blessing: { ...blessing, [level]: value } })),
  updatePenalty: (level, value) => set(({ penalty }) => ({ penalty: { ...penalty, [level]: value } })),
  reset: () => set({ ...createDraft(), hasFailed: false }),
  keepAfterFailure: (creationKey) => creationKey === get().creationKey && set({ hasFailed: true }),
  begin: (existingNames = []) =>
    get().hasFailed && !existingNames.includes(get().name) ? set({ hasFailed: false }) : get().reset(),
}));

// What somebody entered is not for who signs in after them.
useCurrentUserStore.subscribe(({ currentUser }, before) => {
  if (before.currentUser && currentUser?.id !== before.currentUser.id)
    useARPGCharacterBuilderStore.getState().reset();
});
