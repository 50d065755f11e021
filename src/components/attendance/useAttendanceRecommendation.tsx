/*
 * Offers stories in a bottom sheet after an attendance and navigates to the one the user picks.
 * `showAttendanceRecommendation` loads the recommendation and opens a sheet with two stories or
 * with one; each sheet resolves with the value that its content passes to `dismiss`. An offered
 * story gets its impression id before the sheet opens. That id goes into the impression event, the
 * click event and, as `funnelId`, the navigation, which ties the three together.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import { getAttendanceRecommendation } from "@/features/attendance/attendance";
import type { Story } from "@/features/content/records";
import { chatQueryKeys } from "@/features/storyChat/queries";
import { useEpisodeChatNavigation } from "@/features/storyChat/useEpisodeChatNavigation";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { uuid } from "@/lib/uuid";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { unionLogger } from "@/services/unionLogger";
import {
  AttendanceStoryRecommendBalanceGameSheetContent,
  AttendanceStoryRecommendSheetContent,
} from "./AttendanceStoryRecommendSheet";

/** `title` is sent with events only. */
type RecommendedItem = { impId: string; story: Story; title: string };

/**
 * Shared by impression and click events, so both carry the same fields and the same `imp_id`; a
 * click adds just `button_type`.
 */
const getAttendanceRecommendationEventParams = ({ impId, story, title }: RecommendedItem) => ({
  character_genre: story.genre?.name,
  character_id: story._id,
  character_name: story.name,
  feature_name: "character",
  gendone_count: story.paidMessageCount,
  imp_id: impId,
  is_for_funnel: true,
  last_gendone_at: story.messagedAt,
  service_detail: "pebbit",
  title,
});

type StoryRecommendContentProps = {
  story: Story;
  expiredAt: string;
  impId: string;
  dismiss: (result: string) => void;
};

/**
 * Event title of the sheet with one story; the sheet with two takes its titles from `TITLES`. As a
 * module constant it needs no place in the effect's dependencies.
 */
const title = "출석 페빗 지급 완료";

function StoryRecommendContent({ story, expiredAt, impId, dismiss }: StoryRecommendContentProps) {
  // `showStory` creates `impId` once before the sheet opens, so a re-render of the content doesn't
  // log the impression again.
  useEffect(() => {
    Analytics.logEvent(
      "imp_pebbit_daily_attendance_modal",
      getAttendanceRecommendationEventParams({ impId, story, title }),
    );
  }, [impId, story]);
  return (
    <AttendanceStoryRecommendSheetContent
      story={story}
      expiredAt={expiredAt}
      onPressGoToStory={() => {
        Analytics.logEvent("click_pebbit_daily_attendance_modal_btn", {
          ...getAttendanceRecommendationEventParams({ impId, story, title }),
          button_type: "confirm",
        });
        dismiss("confirmed");
      }}
    />
  );
}

type BalanceGameRecommendContentProps = {
  items: RecommendedItem[];
  expiredAt: string;
  dismiss: (storyId: string) => void;
};

function BalanceGameRecommendContent({ items, expiredAt, dismiss }: BalanceGameRecommendContentProps) {
  // `items` is built outside the sheet's content and stays the same array across re-renders.
  // Building it while rendering would log the impressions each time.
  useEffect(() => {
    for (const item of items)
      Analytics.logEvent("imp_pebbit_daily_attendance_modal", getAttendanceRecommendationEventParams(item));
  }, [items]);
  return (
    <AttendanceStoryRecommendBalanceGameSheetContent
      stories={items.map(({ story }) => story)}
      expiredAt={expiredAt}
      onSelectStory={({ _id }) => {
        // The sheet hands back a story, but the event needs the impression id and title stored
        // with it. A story that isn't among the items is not logged and leaves the sheet open.
        const item = items.find(({ story }) => story._id === _id);
        if (!item) return;
        Analytics.logEvent("click_pebbit_daily_attendance_modal_btn", {
          ...getAttendanceRecommendationEventParams(item),
          button_type: "confirm",
        });
        dismiss(_id);
      }}
    />
  );
}

/**
 * Paired with the recommended stories by index. The length is also the minimum number of stories
 * for the two-story sheet.
 */
const TITLES = ["지난 작품 이어보기", "지금 핫한 작품 보러가기"];
const LOG_CONTEXT = { type: "attendance", subtype: "getAttendanceRecommendation" };

/** Recommends a story after the attendance. */
export function useAttendanceRecommendation() {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const openEpisodeChat = useEpisodeChatNavigation();

  async function openStory({ impId: funnelId, story }: RecommendedItem) {
    const characterId = story._id;
    if (story.chatId) {
      openEpisodeChat({ characterId, chatId: story.chatId, funnelId });
      return;
    }
    // A failed lookup counts as no chat and leads to the info screen. Without this catch the error
    // would reach `showAttendanceRecommendation`, be logged as a failed recommendation, and
    // nothing would open.
    const chat = await queryClient
      .fetchQuery(chatQueryKeys.getChatByStoryId(characterId))
      .catch(() => undefined);
    if (chat?._id)
      openEpisodeChat({ baseSetId: chat.story.baseSetId, characterId, chatId: chat._id, funnelId });
    else navigation.navigate("StoryInfoScreen", { characterId, funnelId });
  }

  async function showBalanceGame(stories: Story[], expiredAt: string) {
    // Takes one story for each title: of five stories, the first two become items and the rest are
    // ignored. The caller checks that there are enough, which keeps `items[0]` tied to the first
    // title.
    const items = TITLES.flatMap((title, index) => {
      const story = stories[index];
      return story ? [{ impId: uuid(), story, title }] : [];
    });
    const chosenId = await showSnackBottomSheet({
      content: ({ dismiss }) => (
        <BalanceGameRecommendContent items={items} expiredAt={expiredAt} dismiss={dismiss} />
      ),
    });
    // A result that is no item's story id, as when the sheet closes without a choice, opens
    // nothing.
    const chosen = items.find(({ story }) => story._id === chosenId);
    if (!chosen) return;
    // Only the first item may continue a chat; the second goes straight to its info screen.
    if (chosen === items[0]) await openStory(chosen);
    else navigation.navigate("StoryInfoScreen", { characterId: chosenId, funnelId: chosen.impId });
  }

  async function showStory(story: Story, expiredAt: string) {
    const impId = uuid();
    const answer = await showSnackBottomSheet({
      content: ({ dismiss }) => (
        <StoryRecommendContent story={story} expiredAt={expiredAt} impId={impId} dismiss={dismiss} />
      ),
    });
    if (answer === "confirmed")
      navigation.navigate("StoryInfoScreen", { characterId: story._id, funnelId: impId });
  }

  /** Resolves when the sheet closes. Without a recommendation, or if loading it fails, no sheet opens. */
  async function showAttendanceRecommendation(expiredAt: string) {
    // Reads the profile at the time of the call, without subscribing the component to the store.
    const { userProfile } = useUserProfileStore.getState();
    if (userProfile?.canReceiveMarketingPushReward) return;
    try {
      // A nullish response becomes an empty object and reaches the warning below instead of
      // throwing.
      const { stories, story } = (await getAttendanceRecommendation(userProfile?.gender ?? "none")) ?? {};
      // A list with a single story doesn't qualify, so `story` is tried next. The awaits keep
      // errors from the sheets and the navigation inside this try.
      if (stories && stories.length >= TITLES.length) await showBalanceGame(stories, expiredAt);
      else if (story) await showStory(story, expiredAt);
      else unionLogger.warn("[attendance] getAttendanceRecommendation returned empty story", LOG_CONTEXT);
    } catch (error) {
      unionLogger.warn("[attendance] getAttendanceRecommendation failed", { error, ...LOG_CONTEXT });
    }
  }
  return { showAttendanceRecommendation };
}
