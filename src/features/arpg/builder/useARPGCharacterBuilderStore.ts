/*
 * Holds the character builder's input in one shared store, so that its screens can fill in the
 * same draft. Setters replace a whole field, the two update methods change one level of a trait
 * group, and `reset` returns to the empty draft. Nothing here persists the draft.
 */
import { create } from "zustand";
import type { ARPGTraitCounts } from "@/features/arpg/records/game";

export type ARPGChoice = { id: string; name: string };
export type ARPGTraitLevel = keyof ARPGTraitCounts;
/**
 * Points are kept as text, one entry per level, so an untouched field can be empty instead of 0.
 */
export type ARPGTraitTexts = Record<ARPGTraitLevel, string>;

type Draft = {
  name: string;
  brood: ARPGChoice;
  classCategory: ARPGChoice;
  concept?: string;
  blessing: ARPGTraitTexts;
  penalty: ARPGTraitTexts;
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
};

/**
 * An empty id stands for "nothing chosen yet". The object is shared by two fields, so it must be
 * replaced, not mutated.
 */
const NO_CHOICE = { id: "", name: "" };
const NO_POINTS = { high: "", medium: "", low: "" };
const EMPTY_DRAFT: Draft = {
  name: "",
  brood: NO_CHOICE,
  classCategory: NO_CHOICE,
  concept: undefined,
  blessing: NO_POINTS,
  penalty: NO_POINTS,
};

/** Draft of the character builder. */
export const useARPGCharacterBuilderStore = create<BuilderState>()((set) => ({
  ...EMPTY_DRAFT,
  setName: (name) => set({ name }),
  setBrood: (brood) => set({ brood }),
  setClassCategory: (classCategory) => set({ classCategory }),
  setConcept: (concept) => set({ concept }),
  setBlessing: (blessing) => set({ blessing }),
  setPenalty: (penalty) => set({ penalty }),
  // Copies the other levels first: setting `high` to "2" leaves `medium` and `low` as they were.
  updateBlessing: (level, value) => set(({ blessing }) => ({ blessing: { ...blessing, [level]: value } })),
  updatePenalty: (level, value) => set(({ penalty }) => ({ penalty: { ...penalty, [level]: value } })),
  // `set` merges, so the draft fields are overwritten while the methods stay.
  reset: () => set(EMPTY_DRAFT),
}));
