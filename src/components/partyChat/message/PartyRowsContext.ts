import { createContext } from "react";
import type { PartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { createContextHook } from "@/lib/createContextHook";

/** What rows know of their room. It stays the same from turn to turn, so that they aren't drawn again with each. */
export type PartyRows = Pick<
  PartyChatDataState,
  "isManager" | "managerUserId" | "storyImageUrl" | "storyTitle"
> & {
  /** Only the newest answer can be asked for again. */
  newestAnswerId?: string;
};

export const PartyRowsContext = createContext<PartyRows | null>(null);
export const usePartyRows = createContextHook(PartyRowsContext);
