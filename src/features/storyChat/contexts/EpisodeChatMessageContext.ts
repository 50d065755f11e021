import { createContext } from "react";
import type { ChatMessage } from "@/features/storyChat/records";
import { createContextHook } from "@/lib/createContextHook";

/** A message, or the versions of one answer, newest first. */
export type MessageGroup = ChatMessage[];

export type EpisodeChatMessageState = {
  /** The selected version. */
  message: ChatMessage;
  selectedIndex: number;
  messageGroupLength: number;
  isMostRecentMessage: boolean;
  /** Shows loading texts instead of the message. */
  showStreamLoading: boolean;
  /** Shows the buttons to continue, reroll and compare. */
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
