import { create } from "zustand";
import { getCharacterCardsPath } from "@/features/arpg/api/postARPGCharacterCard";
import type { ARPGCharacterData, ARPGTraitCounts } from "@/features/arpg/records/game";
import { uuid } from "@/lib/uuid";
import { findReturned, takeReturned } from "@/services/http/orders";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

export type ARPGTraitLevel = keyof ARPGTraitCounts;
/** As the player typed them. */
export type ARPGTraitTexts = Record<ARPGTraitLevel, string>;

type Draft = {
  name: string;
  /** Ids, as that of the class. */
  brood: string;
  classCategory: string;
  concept?: string;
  blessing: ARPGTraitTexts;
  penalty: ARPGTraitTexts;
  /** Under it the character is bought, so that one draft is never paid twice. */
  creationKey: string;
};

type BuilderState = Draft & {
  setName: (name: string) => void;
  setBrood: (brood: string) => void;
  setClassCategory: (classCategory: string) => void;
  setConcept: (concept: string) => void;
  setBlessing: (blessing: ARPGTraitTexts) => void;
  setPenalty: (penalty: ARPGTraitTexts) => void;
  updateBlessing: (level: ARPGTraitLevel, value: string) => void;
  updatePenalty: (level: ARPGTraitLevel, value: string) => void;
  reset: () => void;
  /** At each entry into the builder: a character that was refused is there again, as it was. */
  begin: (gameId: string) => void;
};

const NO_POINTS = { high: "", medium: "", low: "" };
const createDraft = (): Draft => ({
  name: "",
  brood: "",
  classCategory: "",
  concept: undefined,
  blessing: NO_POINTS,
  penalty: NO_POINTS,
  creationKey: uuid(),
});

const toTexts = ({ high, medium, low }: ARPGTraitCounts): ARPGTraitTexts => ({
  high: String(high || ""),
  medium: String(medium || ""),
  low: String(low || ""),
});

/** What the player has entered into the character builder. The steps hand on their choices in their routes. */
export const useARPGCharacterBuilderStore = create<BuilderState>()((set, get) => ({
  ...createDraft(),
  setName: (name) => set({ name }),
  setBrood: (brood) => set({ brood }),
  setClassCategory: (classCategory) => set({ classCategory }),
  setConcept: (concept) => set({ concept }),
  setBlessing: (blessing) => set({ blessing }),
  setPenalty: (penalty) => set({ penalty }),
  updateBlessing: (level, value) => set(({ blessing }) => ({ blessing: { ...blessing, [level]: value } })),
  updatePenalty: (level, value) => set(({ penalty }) => ({ penalty: { ...penalty, [level]: value } })),
  reset: () => set(createDraft()),
  begin(gameId) {
    get().reset();
    const returned = findReturned<Omit<ARPGCharacterData, "gameId">>(getCharacterCardsPath(gameId));
    if (!returned) return;
    const { blessing, penalty, ...choices } = returned.data;
    const traits = { blessing: toTexts(blessing), penalty: toTexts(penalty) };
    set({ ...choices, ...traits, creationKey: takeReturned(returned.writeKey) });
  },
}));

// What somebody entered is not for who signs in after them.
useCurrentUserStore.subscribe(({ currentUser }, before) => {
  if (before.currentUser && currentUser?.id !== before.currentUser.id)
    useARPGCharacterBuilderStore.getState().reset();
});
