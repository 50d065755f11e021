/*
 * Defines the data of an open story chat room and shares it through two React contexts, one for
 * the state and one for its setters. With the split, a component that only needs setters doesn't
 * render again for each state change, as long as the provider keeps the action object the same.
 * Both contexts are read through hooks that name the required provider in their message.
 */
import { createContext } from "react";
import type { ChatMessageListSortOrder, ChatModel } from "@/features/chat/records";
import type { ContentVisibility, StartingSet } from "@/features/content/records";
import type { ChatMessage } from "@/features/storyChat/records";
import { createContextHook } from "@/lib/createContextHook";

/** The story's data for the room and its events. */
export type EpisodeChatCharacterInfo = {
  characterId: string;
  characterName: string;
  characterCategory: string;
  characterGenre: string;
  characterTarget: string;
  creatorId: string;
  creatorName: string;
  isAdult: boolean;
  isOwner: boolean;
  isSafetyBlocked: boolean;
  /** The story can't be played. */
  isProhibited: boolean;
  profileImage: string;
  promptCategory: string;
  selectedStartingSet?: StartingSet;
  situationImageCount: number;
  startingSetCount: number;
  startingSets: StartingSet[];
  status: string;
  visibility: ContentVisibility;
};

export type EpisodeChatDataState = {
  baseSetId?: string;
  /**
   * The selected starting set is left out because the state has its own field for it below.
   * Reading it through `characterInfo` is a type error, so there is one place to look.
   */
  characterInfo: Omit<EpisodeChatCharacterInfo, "selectedStartingSet">;
  chatId: string;
  chatModels: ChatModel[];
  currentChatModel: ChatModel;
  deprecateAnnouncementId?: string;
  /**
   * Null while no message is being edited.
   */
  editingMessage: ChatMessage | null;
  endingName?: string;
  /**
   * Logged as `funnel_id` when a situation image is done or has failed.
   */
  funnelId?: string;
  hasEnding: boolean;
  hasParameters: boolean;
  isAutoRecommendUserNextMessage: boolean;
  isBranchingEnabled: boolean;
  isChatModelAvailable: boolean;
  isGeneratingRecommendMessages: boolean;
  isUsingUsernote: boolean;
  replacementChatModelId?: string;
  selectedStartingSet?: StartingSet;
  snapshotId: string;
  sortOrder: ChatMessageListSortOrder;
  title: string;
};

export type EpisodeChatDataAction = {
  clearEditingState: () => void;
  setEditingMessage: (message: ChatMessage | null) => void;
  setIsGeneratingRecommendMessages: (isGenerating: boolean) => void;
  setSortOrder: (order: ChatMessageListSortOrder) => void;
};

/**
 * Null stands for a missing provider, so it can be told apart from real state.
 */
export const EpisodeChatDataStateContext = createContext<EpisodeChatDataState | null>(null);
export const EpisodeChatDataActionContext = createContext<EpisodeChatDataAction | null>(null);

export const useEpisodeChatDataState = createContextHook(
  EpisodeChatDataStateContext,
  "useEpisodeChatDataState must be used within EpisodeChatDataProvider",
);
export const useEpisodeChatDataAction = createContextHook(
  EpisodeChatDataActionContext,
  "useEpisodeChatDataAction must be used within EpisodeChatDataProvider",
);
