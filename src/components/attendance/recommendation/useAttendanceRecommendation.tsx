/*
 * Fetches a recommendation after an attendance, offers it in a bottom sheet and navigates
 * according to the answer. Two or more stories lead to a choice between the first two, a single
 * story to a plain offer. The sheets resolve with a value passed to `dismiss`, and each flow
 * compares it before going anywhere. An `impId` made when the offer is built travels through the
 * events and on into navigation as `funnelId`, which ties the visit to the impression.
 */
import { useQueryClient } from "@tanstack/react-query";
import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import { getAttendanceRecommendation } from "@/features/attendance/attendance";
import type { Story } from "@/features/content/records";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";
import { useEpisodeChatNavigation } from "@/features/storyRooms/useEpisodeChatNavigation";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { uuid } from "@/lib/uuid";
import { unionLogger } from "@/services/logging/unionLogger";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { BalanceGameRecommendContent } from "./BalanceGameRecommendContent";
import type { RecommendedItem } from "./RecommendedItem";
import { StoryRecommendContent } from "./StoryRecommendContent";

/**
 * Event titles by position: the first story is treated as one to continue, the second as a popular
 * one. The length also sets how many stories a choice needs.
 */
const TITLES = ["지난 작품 이어보기", "지금 핫한 작품 보러가기"];
const PLACE = { type: "attendance", subtype: "getAttendanceRecommendation" };

/** After an attendance: something to read, and the way there. */
export function useAttendanceRecommendation() {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const openEpisodeChat = useEpisodeChatNavigation();

  // Opens the chat of a story by the shortest way available: the `chatId` on the story, else a
  // chat looked up by story id, else the story's info page.
  async function goOnReading({ impId: funnelId, story }: RecommendedItem) {
    const characterId = story._id;
    if (story.chatId) {
      openEpisodeChat({ characterId, chatId: story.chatId, funnelId });
      return;
    }
    // A failed lookup is treated like having no chat, so the user still lands on the info page.
    const chat = await queryClient
      .fetchQuery(chatQueryKeys.getChatByStoryId(characterId))
      .catch(() => undefined);
    if (chat?._id)
      openEpisodeChat({ baseSetId: chat.story.baseSetId, characterId, chatId: chat._id, funnelId });
    else navigation.navigate("StoryInfoScreen", { characterId, funnelId });
  }

  async function offerChoice(stories: Story[], expiredAt: string) {
    // Pairs titles with stories by index and drops positions without a story. Built once, outside
    // the `content` callback, so the ids and the array stay the same while the sheet re-renders.
    const items = TITLES.flatMap((title, index) => {
      const story = stories[index];
      return story ? [{ impId: uuid(), story, title }] : [];
    });
    const chosenId = await showSnackBottomSheet({
      content: ({ dismiss }) => (
        <BalanceGameRecommendContent items={items} expiredAt={expiredAt} dismiss={dismiss} />
      ),
    });
    // A result that matches no item, as when the sheet is closed without a choice, ends the flow
    // here.
    const chosen = items.find(({ story }) => story._id === chosenId);
    if (!chosen) return;
    // Compared by identity: the first item is the one to continue reading, so it may go straight
    // into a chat. The other opens its info page.
    if (chosen === items[0]) await goOnReading(chosen);
    else navigation.navigate("StoryInfoScreen", { characterId: chosenId, funnelId: chosen.impId });
  }

  async function offerStory(story: Story, expiredAt: string) {
    // Created before the sheet opens, so the impression, the click and the navigation share one
    // id.
    const impId = uuid();
    const answer = await showSnackBottomSheet({
      content: ({ dismiss }) => (
        <StoryRecommendContent story={story} expiredAt={expiredAt} impId={impId} dismiss={dismiss} />
      ),
    });
    if (answer === "confirmed")
      navigation.navigate("StoryInfoScreen", { characterId: story._id, funnelId: impId });
  }

  /** Settles when the sheet is closed, or at once without one. A failure is nobody's business but ours. */
  async function showAttendanceRecommendation(expiredAt: string) {
    // Reads the store once at call time instead of subscribing, because the profile matters just
    // for this call.
    const { userProfile } = useUserProfileStore.getState();
    // Returns without a sheet for these users, so the caller goes on at once to its next step.
    if (userProfile?.canReceiveMarketingPushReward) return;
    try {
      const { stories, story } = (await getAttendanceRecommendation(userProfile?.gender ?? "none")) ?? {};
      // A list with fewer than two stories is not offered as a choice; the flow then falls back to
      // `story`, and logs a warning if that is absent too.
      if (stories && stories.length >= TITLES.length) await offerChoice(stories, expiredAt);
      else if (story) await offerStory(story, expiredAt);
      else unionLogger.warn("[attendance] getAttendanceRecommendation returned empty story", PLACE);
    } catch (error) {
      unionLogger.warn("[attendance] getAttendanceRecommendation failed", { error, ...PLACE });
    }
  }
  return { showAttendanceRecommendation };
}
