import { createContext } from "react";
import type {
  PartyChatEmoji,
  PartyChatStatus,
  PartyChatUserStatus,
  PartyChatUserTurnStatus,
} from "@/features/partyChat/records";
import { createContextHook } from "@/lib/createContextHook";

/** The party's story for events and reports. */
export type PartyChatCharacterInfo = {
  /** Comma-separated names. */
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

/** The open room's server data. It doesn't change while typing or streaming. */
export type PartyChatDataState = {
  /** Why the party can't be played. Shown above the input. */
  blockedText?: string;
  characterInfo: PartyChatCharacterInfo;
  chatModelId: string;
  currentMemberCount: number;
  deprecateAnnouncementId?: string;
  emojis: PartyChatEmoji[];
  funnelId?: string;
  /** False if the party's model was removed. */
  isChatModelAvailable?: boolean;
  isManager: boolean;
  managerUserId: string;
  partyChatId: string;
  partyChatSettingId: string;
  /** Undefined while loading. */
  partyChatStatus?: PartyChatStatus;
  partyChatTitle: string;
  replacementChatModelId?: string;
  storyImageUrl: string;
  storyTitle: string;
  userPartyChatId: string;
  userStatus: PartyChatUserStatus;
  /** Messages are sent as user talk. Always true before the start. */
  userTalkEnabled: boolean;
  userTalkViewEnabled: boolean;
  userTurnStatus: PartyChatUserTurnStatus;
};

export const PartyChatDataContext = createContext<PartyChatDataState | null>(null);

export const usePartyChatDataState = createContextHook(
  PartyChatDataContext,
  "usePartyChatDataState must be used within PartyChatDataProvider",
);
