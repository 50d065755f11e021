/*
 * Shows a story's chat room to a guest, with intro, play guide, suggested replies and input. The
 * loaded story yields one starting set, which supplies the intro messages, the guide, the
 * suggestions and the baseSetId of the room to enter. The input, a pull, a model choice and a
 * suggestion all use enterRoom, whereas a press on the title opens the story's info screen
 * directly. The typed text and the visibility of the model sheet are kept here and passed down.
 */
import { useEffect, useState } from "react";
import { Keyboard } from "react-native";
import { GuestPreviewList, PreviewPlaceholder, useRoomGate } from "@/components/chat/GuestPreview";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import {
  GuestEpisodeChatHeader,
  GuestEpisodeChatInput,
  logGateEvent,
} from "@/components/storyChat/GuestEpisodeChatControls";
import {
  GuestEpisodeChatIntroMessage,
  GuestEpisodeChatPlayGuide,
  GuestEpisodeChatRecommendationList,
} from "@/components/storyChat/GuestEpisodeChatMessages";
import { useGetGuestChatModels } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import type { Story } from "@/features/content/records";
import { useGetStory } from "@/features/content/storyQueries";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * A story without a genre or creator is still logged, with those fields undefined. is_adult comes
 * from the story itself.
 */
const logStoryViewed = ({ _id, name, genre, creator, isAdult, visibility }: Story) =>
  Analytics.logEvent("view_character_chat_page", {
    character_genre: genre?.name,
    character_id: _id,
    character_name: name,
    chat_id: "",
    creator_id: creator?.zorliUid,
    creator_name: creator?.nickname,
    feature_name: "chat",
    is_adult: isAdult,
    service_detail: "chat",
    visibility,
  });

/** Preview of a story chat for guests. Every action asks them to sign in. */
export default function GuestEpisodeChatRoomScreen() {
  const { characterId, funnelId, ...route } = useRootRoute<"GuestEpisodeChatRoomScreen">().params;
  const visit = { characterId, funnelId };
  const navigation = useRootNavigation();
  const { isDark } = useColors();
  // The route's characterId is used as the story's id, and the hook returns the story under the
  // name character, hence the renaming.
  const { character: story, isLoadingCharacter, refetch } = useGetStory({ storyId: characterId });
  const { models, defaultModel } = useGetGuestChatModels(ModelServiceType.STORY, characterId);
  const [isModelSelectVisible, setIsModelSelectVisible] = useState(false);
  const [text, setText] = useState("");

  // Empty until the story has loaded, so that the lookups below yield undefined instead of
  // throwing.
  const sets = story?.startingSets ?? [];
  // Prefers the set that the route asks for and falls back to the first. With sets A and B, a
  // route with B's id gives B and an unknown id gives A; with no sets the result is undefined.
  const startingSet = sets.find(({ baseSetId }) => baseSetId === route.baseSetId) ?? sets[0];
  // The id of the set on show wins, so an unknown id from the route is replaced by the first
  // set's. Before the story has loaded, the route's id is used as it is.
  const baseSetId = startingSet?.baseSetId ?? route.baseSetId;
  // Spreading an undefined baseSetId adds no key, so the room's params hold one only when a set is
  // known.
  const enterRoom = useRoomGate({
    screen: "EpisodeChatScreen",
    params: { ...visit, ...(baseSetId && { baseSetId }) },
    text,
    logEvent: (eventName) => logGateEvent(eventName, visit),
  });

  useEffect(() => {
    // Skips the renders before the story arrives, then logs once for each new story object.
    if (story) logStoryViewed(story);
  }, [story]);

  return (
    <KeyboardScreenLayout
      stickyBottomBgColor="bgInput30"
      StickyBottomComponent={
        <GuestEpisodeChatInput {...visit} text={text} onChangeText={setText} enterRoom={enterRoom} />
      }
    >
      <GuestEpisodeChatHeader
        {...visit}
        title={story?.name ?? ""}
        baseSetId={baseSetId}
        availableModels={models}
        defaultModel={defaultModel}
        isModelSelectBottomSheetVisible={isModelSelectVisible}
        setIsModelSelectBottomSheetVisible={setIsModelSelectVisible}
        onBeforeOpenModelSelect={Keyboard.dismiss}
        onPressModel={() => {
          // The sheet is closed before the gate is called, so that it isn't left open behind what
          // follows.
          setIsModelSelectVisible(false);
          enterRoom("select_chat_mode_btn", { intendsChat: false });
        }}
        onPressTitle={() => {
          // This press doesn't pass through enterRoom, so its event has to be logged here.
          logGateEvent("click_character_info", visit);
          // Hands on the set on show, both by its baseSetId and by its _id; the latter is
          // undefined if no set was found.
          navigation.push("StoryInfoScreen", { ...visit, baseSetId, initialStartingSetId: startingSet?._id });
        }}
      />
      <GuestPreviewList
        // Remount with the story, since the list scrolls to its end only once.
        key={story?._id}
        mainColor={defaultModel?.styleProperties?.mainColor?.[isDark ? "dark" : "light"]}
        onPull={() => enterRoom("trigger_try_pull_autoplay")}
        intro={
          story ? (
            <GuestEpisodeChatIntroMessage
              story={story}
              startingSetMessages={startingSet?.initialMessages}
              model={defaultModel}
            />
          ) : (
            <PreviewPlaceholder
              title="스토리를 불러오지 못했어요"
              isLoading={isLoadingCharacter}
              onPressRetry={() => void refetch()}
            />
          )
        }
        footer={
          <VStack gap={12}>
            <GuestEpisodeChatPlayGuide playGuide={startingSet?.playGuide} />
            <GuestEpisodeChatRecommendationList
              recommendations={startingSet?.replySuggestions}
              onPressRecommendation={() => enterRoom("click_generate_recommend_answer")}
            />
          </VStack>
        }
      />
    </KeyboardScreenLayout>
  );
}
