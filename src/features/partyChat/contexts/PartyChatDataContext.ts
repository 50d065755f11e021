import { createContext } from "react";
import type {
  PartyChatEmoji,
  PartyChatStatus,
  PartyChatUserStatus,
  PartyChatUserTurnStatus,
} from "@/features/partyChat/records";
import { createContextHook } from "@/lib/createContextHook";

/** What events and reports tell of the party's story. */
export type PartyChatCharacterInfo = {
  /** The names, joined by commas. */
  characterCategory: string;
  characterGenre?: string;
  characterId: string;
  characterName: string;
  characterTarget?: string;
  creatorId: string;
  creatorName: string;
  isOwner: boolean;
  promptCategory?: string;
  situationImageCount: number;
  startingSetCount: number;
  visibility: string;
};

/** The open room, from the server's records. It changes neither while somebody types nor while an answer grows. */
export type PartyChatDataState = {
  /** Why nobody can play here; shown over the input. */
  blockedText?: string;
  characterInfo: PartyChatCharacterInfo;
  chatModelId: string;
  currentMemberCount: number;
  deprecateAnnouncementId?: string;
  emojis: PartyChatEmoji[];
  funnelId?: string;
  /** False when the party's mode was retired. */
  isChatModelAvailable?: boolean;
  isManager: boolean;
  managerUserId: string;
  partyChatId: string;
  partyChatSettingId: string;
  /** Missing until the party's record is there. */
  partyChatStatus?: PartyChatStatus;
  partyChatTitle: string;
  replacementChatModelId?: string;
  storyImageUrl: string;
  storyTitle: string;
  userPartyChatId: string;
  userStatus: PartyChatUserStatus;
  /** What is typed goes out as talk among the members; always before the start. */
  userTalkEnabled: boolean;
  userTalkViewEnabled: boolean;
  userTurnStatus: PartyChatUserTurnStatus;
};

export const PartyChatDataContext = createContext<PartyChatDataState | null>(null);

export const usePartyChatDataState = createContextHook(
  PartyChatDataContext,
  "usePartyChatDataState must be used within PartyChatDataProvider",
);
