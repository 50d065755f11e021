/*
 * Combines the builder's draft with the way out of its screens. The store collects the player's
 * choices across the steps, and `leaveBuilder` goes back in the history and then resets the
 * navigation stack to the target. The two are independent: leaving doesn't clear the draft, so a
 * caller that wants an empty one must call `reset`.
 */
import { CommonActions, type NavigationState } from "@react-navigation/native";
import { create } from "zustand";
import { goBackInHistory } from "@/platform/browserHistory";
import type { AppParamList } from "@/services/navigation/routes";
import { rootNavigation } from "@/services/navigation/useRootNavigation";
import type { ARPGTraitCounts } from "./records/game";

export type ARPGChoice = { id: string; name: string };
export type ARPGTraitLevel = keyof ARPGTraitCounts;
/**
 * Text for each level, as typed into a field; an empty string means no entry.
 */
export type ARPGTraitTexts = Record<ARPGTraitLevel, string>;

type Draft = {
  name: string;
  brood: ARPGChoice;
  classCategory: ARPGChoice;
  /**
   * The only optional field; it starts as `undefined`, unlike the empty strings elsewhere.
   */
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

const NO_CHOICE = { id: "", name: "" };
/**
 * Shared by blessing and penalty, which is harmless only as long as updates copy the object.
 */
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
  // Built from the current state, so successive updates to different levels don't overwrite each
  // other.
  updateBlessing: (level, value) => set(({ blessing }) => ({ blessing: { ...blessing, [level]: value } })),
  updatePenalty: (level, value) => set(({ penalty }) => ({ penalty: { ...penalty, [level]: value } })),
  // Merged into the state, which leaves the setters in place. `concept` is listed in the empty
  // draft explicitly, as a missing key would keep its old value.
  reset: () => set(EMPTY_DRAFT),
}));

/**
 * These must match the route names in the navigator; a step missing here would be kept in the
 * stack.
 */
const STEPS = [
  "ARPGCharacterBuilderFirstScreen",
  "ARPGCharacterBuilderSecondScreen",
  "ARPGCharacterBuilderThirdScreen",
  "ARPGCharacterBuilderFourthScreen",
];
const isStep = ({ name }: { name: string }) => STEPS.includes(name);

type Next<Name extends keyof AppParamList> = { name: Name; params: AppParamList[Name]; key?: string };

/** Replaces the builder's steps in the stack with another screen. */
export async function leaveBuilder<Name extends keyof AppParamList>(next: Next<Name>) {
  const { routes = [] } = rootNavigation.getState() ?? {};
  // The difference is the number of steps on top. For two screens followed by three steps it is 5
  // - 1 - 1 = 3; if no other screen exists, -1 makes it the whole stack.
  await goBackInHistory(routes.length - 1 - routes.findLastIndex((route) => !isStep(route)));
  // A fresh read, since going back may already have removed routes.
  const state = rootNavigation.getState();
  if (!state) return;
  // Steps deeper in the stack are removed as well, not only those on top.
  const kept = state.routes.filter((route) => !isStep(route) && route.key !== next.key);
  // If the same screen is already below, update it instead of adding another.
  const below = kept.at(-1)?.name === next.name ? kept.slice(0, -1) : kept;
  // The existing route keeps its key and takes the new params.
  const top = below === kept ? next : { ...kept.at(-1), params: next.params };
  // `below.length` is the position of `top`, so the target is focused.
  rootNavigation.dispatch(
    CommonActions.reset({ ...state, index: below.length, routes: [...below, top] } as NavigationState),
  );
}
