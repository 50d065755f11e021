/*
 * Collects what the story chat screen needs from the route, the room query, the chat models and
 * the story's character info, and hands it down through two contexts. State and actions travel
 * separately, so a component that reads only the actions isn't rendered again because a message is
 * being edited or the sort order flips. Children mount once room, info and current model are all
 * present. Until then the hooks still run, and one of them may create the missing room.
 */
import { type ReactNode, useMemo, useState } from "react";
import { getCurrentChatModel, useGetChatModelV3 } from "@/features/chat/models";
import { ChatMessageListSortOrder, ModelServiceType } from "@/features/chat/records";
import {
  type EpisodeChatDataAction,
  EpisodeChatDataActionContext,
  type EpisodeChatDataState,
  EpisodeChatDataStateContext,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatMessage } from "@/features/storyRooms/records";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useCreateMissingRoom } from "./useCreateMissingRoom";
import { useGetEpisodeChat } from "./useGetEpisodeChat";
import { useGetEpisodeChatCharacterInfo } from "./useGetEpisodeChatCharacterInfo";
import { useLogRoomOpened } from "./useLogRoomOpened";
import { useStoryChatBranchPayload } from "./useStoryChatBranchPayload";

/** Loads the room with its story and chat modes; what lies inside may take them as present. */
export function EpisodeChatDataProvider({ children }: { children: ReactNode }) {
  const { params } = useRootRoute<"EpisodeChatScreen">();
  const { chat } = useGetEpisodeChat(params.chatId);
  // The story id comes from the room, so this hook gets undefined until the room has loaded.
  const { models } = useGetChatModelV3(ModelServiceType.STORY, chat?.story._id, { throwOnError: true });
  const info = useGetEpisodeChatCharacterInfo({ ...params, name: chat?.story.name });
  const isBranchingEnabled = useStoryChatBranchPayload();
  const [sortOrder, setSortOrder] = useState<ChatMessageListSortOrder>(ChatMessageListSortOrder.DESC);
  const [editingMessage, setEditingMessage] = useState<ChatMessage | null>(null);
  const [isGeneratingRecommendMessages, setIsGeneratingRecommendMessages] = useState(false);

  useCreateMissingRoom();
  useLogRoomOpened(params.chatId, info);

  // Rows depend on these actions, so they never change.
  const action = useMemo<EpisodeChatDataAction>(
    () => ({
      // React keeps the identity of useState setters, so the empty dependency list holds no stale
      // function.
      clearEditingState: () => setEditingMessage(null),
      setEditingMessage,
      setIsGeneratingRecommendMessages,
      setSortOrder,
    }),
    [],
  );

  const currentChatModel = chat && getCurrentChatModel(models, chat);
  // Hooks have to stay above this return: React needs the same ones on each render, and the first
  // renders usually have no room yet.
  if (!chat || !info || !currentChatModel) return null;

  // The starting set is taken out of info, so characterInfo doesn't carry a second one that could
  // differ from the room's.
  const { selectedStartingSet: newest, ...characterInfo } = info;
  // The story's page may have come to another version.
  const selectedStartingSet = chat.story.startingSet ?? newest;
  // For baseSetId the route wins over the chosen starting set. Boolean() and the false defaults
  // turn absent fields into plain flags.
  const state: EpisodeChatDataState = {
    baseSetId: params.baseSetId ?? selectedStartingSet?.baseSetId,
    characterInfo,
    chatId: chat._id,
    chatModels: models,
    currentChatModel,
    deprecateAnnouncementId: chat.deprecateAnnouncementId,
    editingMessage,
    endingName: chat.endingName,
    funnelId: params.funnelId,
    hasEnding: Boolean(chat.story.hasEnding),
    hasParameters: Boolean(chat.story.hasStat),
    isAutoRecommendUserNextMessage: chat.isAutoRecommendUserNextMessage ?? false,
    isBranchingEnabled,
    isChatModelAvailable: chat.isChatModelAvailable,
    isGeneratingRecommendMessages,
    isUsingUsernote: Boolean(chat.story.userNote?.content),
    replacementChatModelId: chat.replacementChatModelId,
    selectedStartingSet,
    snapshotId: chat.story.snapshotId,
    sortOrder,
    title: chat.title,
  };

  return (
    <EpisodeChatDataActionContext value={action}>
      <EpisodeChatDataStateContext value={state}>{children}</EpisodeChatDataStateContext>
    </EpisodeChatDataActionContext>
  );
}
