/*
 * Brings together what an episode chat needs and provides it once complete. The route decides
 * where it starts: with a `chatId` the room is loaded, without one a room is created first and its
 * ID written into the route, which sets off the same loading. Until room, story info and current
 * model are all there, nothing is rendered, so the children never meet a half-filled state.
 * Sorting, editing and the flag for suggestions are local state, changed through a separate action
 * context.
 */
import { useMutation } from "@tanstack/react-query";
import { type ReactNode, useEffect, useEffectEvent, useMemo, useRef, useState } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { episodeChatDraftKey, restoreGuestDraft } from "@/features/chat/drafts";
import { getCurrentChatModel, useGetChatModelV3 } from "@/features/chat/models";
import { ChatMessageListSortOrder, ModelServiceType } from "@/features/chat/records";
import { useNewChatToast } from "@/features/chat/settings";
import { Analytics } from "@/services/analytics/Analytics";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { postChat } from "./api";
import {
  type EpisodeChatCharacterInfo,
  type EpisodeChatDataAction,
  EpisodeChatDataActionContext,
  type EpisodeChatDataState,
  EpisodeChatDataStateContext,
} from "./contexts/EpisodeChatDataContext";
import { useGetEpisodeChat } from "./queries";
import type { ChatMessage, ChatRoomInfo } from "./records";
import { useGetEpisodeChatCharacterInfo } from "./storyInfo";

function useLogRoomOpened(chatId: string | undefined, info: EpisodeChatCharacterInfo | undefined) {
  // As an effect event, this reads the latest `info` without making the effect depend on it.
  const log = useEffectEvent(() => {
    if (!info || !chatId) return;
    Analytics.logEvent("view_character_chat_page", {
      character_genre: info.characterGenre,
      character_id: info.characterId,
      character_name: info.characterName,
      chat_id: chatId,
      creator_id: info.creatorId,
      creator_name: info.creatorName,
      feature_name: "chat",
      is_adult: info.isAdult,
      service_detail: "chat",
      visibility: info.visibility,
    });
  });
  // The effect depends on the ID and not on the object, so refetched info for the same story
  // doesn't log a second view.
  const storyId = info?.characterId;
  useEffect(() => {
    // Waits for both IDs. In a new room the story may be known first; the event then follows when
    // the route receives its `chatId`.
    if (storyId && chatId) log();
  }, [storyId, chatId]);
}

/** Whether messages can be branched into new rooms. */
const useStoryChatBranchPayload = () => useVariant(UNLEASH_TOGGLE_KEY.STORY_CHAT_BRANCH).enabled;

/** Creates a room if the route has none. `mutate`'s callbacks don't run after the screen has unmounted. */
function useCreateRoom() {
  const { params } = useRootRoute<"EpisodeChatScreen">();
  const { characterId, baseSetId, chatId, chatProfileId, isFromOnboardingRecommendation } = params;
  const navigation = useRootNavigation();
  const showNewChatToast = useNewChatToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutate } = useMutation({ mutationFn: postChat });
  // Allows one request per mounted screen. Effects can run again, as in React's Strict Mode, and
  // each further request would create another room.
  const hasRequested = useRef(false);

  function openRoom({ _id, maxOutputSettings }: ChatRoomInfo) {
    // True as soon as one setting differs from `"default"`; an empty list gives false.
    void showNewChatToast(
      maxOutputSettings.some(({ maxOutputMultiplier }) => maxOutputMultiplier !== "default"),
    );
    // Runs before the route changes, so the draft has its place under the room's key when the
    // loaded room renders its input.
    restoreGuestDraft({ screen: "EpisodeChatScreen", characterId, draftKey: episodeChatDraftKey(_id) });
    // Changes the present route and opens no new screen. The new ID starts the room's query, and
    // the effect below then finds a `chatId` and creates nothing.
    navigation.setParams("EpisodeChatScreen", { chatId: _id });
  }

  const create = useEffectEvent(() => {
    if (hasRequested.current) return;
    hasRequested.current = true;
    // The route calls the story's ID `characterId`, while the request expects it as `storyId`.
    const room = {
      storyId: characterId,
      baseSetId,
      chatProfileId,
      isFromOnboardingRecommendation,
      isAutoRecommendUserNextMessage: true,
    };
    mutate(room, {
      onSuccess: openRoom,
      onError(error) {
        handleErrorWithToast(error);
        // Without a room this screen would stay blank, so it is left. `hasRequested` remains set,
        // and another attempt needs a newly opened screen.
        navigation.goBack();
      },
    });
  });

  useEffect(() => {
    if (!chatId) create();
  }, [chatId]);
}

/** Loads the room, its story and the chat models before it renders its children. */
export function EpisodeChatDataProvider({ children }: { children: ReactNode }) {
  const { params } = useRootRoute<"EpisodeChatScreen">();
  // `chatId` is undefined while a new room is being created, so `chat` and the values taken from
  // it are missing until then.
  const { chat } = useGetEpisodeChat(params.chatId);
  const { models } = useGetChatModelV3(ModelServiceType.STORY, chat?.story._id, { throwOnError: true });
  const info = useGetEpisodeChatCharacterInfo({ ...params, name: chat?.story.name });
  const isBranchingEnabled = useStoryChatBranchPayload();
  const [sortOrder, setSortOrder] = useState<ChatMessageListSortOrder>(ChatMessageListSortOrder.DESC);
  const [editingMessage, setEditingMessage] = useState<ChatMessage | null>(null);
  const [isGeneratingRecommendMessages, setIsGeneratingRecommendMessages] = useState(false);

  // Has to stand above the early return: a new room is created precisely while there is nothing to
  // render.
  useCreateRoom();
  useLogRoomOpened(params.chatId, info);

  // Stable, so that rows don't rerender.
  const action = useMemo<EpisodeChatDataAction>(
    () => ({
      // The setters of `useState` keep their identity, so the empty dependency list can't leave an
      // outdated one in here.
      clearEditingState: () => setEditingMessage(null),
      setEditingMessage,
      setIsGeneratingRecommendMessages,
      setSortOrder,
    }),
    [],
  );

  const currentChatModel = chat && getCurrentChatModel(models, chat);
  // Covers loading as well as the time before a new room has its ID.
  if (!chat || !info || !currentChatModel) return null;

  // Takes the starting set out of `characterInfo`, so that children find it in one place,
  // `selectedStartingSet`, where the room's own set comes first.
  const { selectedStartingSet: currentStartingSet, ...characterInfo } = info;
  // The story may have been updated since the room was created.
  const selectedStartingSet = chat.story.startingSet ?? currentStartingSet;
  // The route's `baseSetId` wins over that of the starting set: with "x" in the route and "y" in
  // the set, children get "x". Optional fields of the room become plain booleans, so a missing one
  // reads as `false`.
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

  // `action` stays the same object for the provider's lifetime, so components that use just the
  // actions aren't rerendered when the state changes.
  return (
    <EpisodeChatDataActionContext value={action}>
      <EpisodeChatDataStateContext value={state}>{children}</EpisodeChatDataStateContext>
    </EpisodeChatDataActionContext>
  );
}
