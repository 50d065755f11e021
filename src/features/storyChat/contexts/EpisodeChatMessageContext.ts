import { createContext } from "react";
import type { ChatMessage } from "@/features/storyChat/records";
import { createContextHook } from "@/lib/createContextHook";

/** One turn of the list: a message, or the versions of one answer, newest first. */
export type MessageGroup = ChatMessage[];

export type EpisodeChatMessageState = {
  /** The version on screen. */
  message: ChatMessage;
  selectedIndex: number;
  messageGroupLength: number;
  isMostRecentMessage: boolean;
  /** Waiting lines stand in place of the text. */
  showStreamLoading: boolean;
  /** The turn's footer offers to continue, reroll and compare. */
  showSocketAction: boolean;
  hasSituationImage: boolean;
  isContextMenuDisabled: boolean;
};

export type EpisodeChatMessageAction = {
  onPressBranch: () => void;
  onPressDelete: () => void;
  onPressEdit: () => void;
  onPressCopy: () => void;
  onPressPartialCopy: () => void;
  onPressReroll: () => void;
  onPressShowRerollBottomSheet: () => void;
};

export const EpisodeChatMessageStateContext = createContext<EpisodeChatMessageState | null>(null);
export const EpisodeChatMessageActionContext = createContext<EpisodeChatMessageAction | null>(null);

export const useEpisodeChatMessageState = createContextHook(
  EpisodeChatMessageStateContext,
  "useEpisodeChatMessageState must be used within EpisodeChatMessageProvider",
);
export const useEpisodeChatMessageAction = createContextHook(
  EpisodeChatMessageActionContext,
  "useEpisodeChatMessageAction must be used within EpisodeChatMessageProvider",
);
