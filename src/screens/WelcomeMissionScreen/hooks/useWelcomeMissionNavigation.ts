/*
 * Turns a press on the mission button into a claim or a move to the screen where the step is done.
 * The current step and its completion are read from the mission query. A finished step goes
 * through the claim mutation, whose pending state is returned for the button, and the last claim
 * then replaces this screen. An unfinished step is looked up in a table of destinations.
 */
import dayjs from "dayjs";
import { useToast } from "@/components/common/popups/useToast";
import { useEpisodeChatNavigation } from "@/features/storyRooms/useEpisodeChatNavigation";
import { WELCOME_MISSION_TOTAL_STEPS } from "@/features/welcomeMission/steps";
import { useGetWelcomeMission, useWelcomeMissionStore } from "@/features/welcomeMission/welcomeMission";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { MISSION_EVENT } from "./MISSION_EVENT";
import { useGetRecentChatList } from "./useGetRecentChatList";
import { usePostCompleteWelcomeMission } from "./usePostCompleteWelcomeMission";

const ALL_DONE = "click_welcome_mission_all_done_btn";

/** What the mission's one button does: it leads to the step that is under way, and claims a finished one. */
export function useWelcomeMissionNavigation() {
  const navigation = useRootNavigation();
  const toast = useToast();
  const openEpisodeChat = useEpisodeChatNavigation();
  const { data } = useGetWelcomeMission();
  const attendedOn = useWelcomeMissionStore(({ mission4CompleteDate }) => mission4CompleteDate);
  const { chatList } = useGetRecentChatList();
  const { mutateAsync: claim, isPending } = usePostCompleteWelcomeMission();
  // Until the status has loaded this is step 1, not complete.
  const currentStep = data?.currentStep ?? 1;
  const isComplete = data?.status === "COMPLETE";
  const log = (name: string) => Analytics.logEvent(name, { ...MISSION_EVENT, step_num: currentStep });

  // Continues the first chat of the list, or opens the home tab when the list is empty.
  function goToStory() {
    const [chat] = chatList;
    if (chat) openEpisodeChat({ characterId: chat.story._id, chatId: chat._id, funnelId: "undefined" });
    else navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} });
  }
  const destinations: Record<number, () => void> = {
    1: () =>
      navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: { name: "전체 랭킹" } }),
    2: goToStory,
    3: goToStory,
    4: () => navigation.navigate("MegaTalkScreen", { from: "welcome_mission", initialTabKey: "free" }),
    5: goToStory,
    6: () => navigation.navigate("PersonalizedSettingsScreen"),
  };

  // Resolves even when the claim fails, so the press handler can call it without waiting.
  async function handleMissionComplete() {
    const isLast = currentStep === WELCOME_MISSION_TOTAL_STEPS;
    log(isLast ? ALL_DONE : "click_welcome_mission_next_step");
    if (isLast) AirbridgeController.trackEvent(ALL_DONE);
    try {
      // Resolves after the status reload; isLast was worked out before, from the step being
      // claimed.
      const { cash } = await claim({ completedStep: currentStep });
      if (!isLast) return;
      // Replaces the mission screen, so going back does not return to it.
      navigation.replace("WelcomeMissionClearScreen", {
        pebbitExpiredAt: dayjs(cash?.expiredAt).format("YYYY.MM.DD"),
        pebbitQuantity: cash?.quantity ?? 0,
      });
    } catch {
      // The claim itself tells about its failure.
    }
  }

  function onPressMissionButton() {
    if (isComplete) {
      void handleMissionComplete();
      return;
    }
    // Step 5 has to wait for the calendar day after step 4. Step 4 done at 23:50 blocks until
    // midnight, and at 00:10 the button works. A blocked press logs nothing.
    if (currentStep === 5 && attendedOn && dayjs(attendedOn).isSame(dayjs(), "day")) {
      toast({ title: "내일 도전할 수 있어요" });
      return;
    }
    log("click_welcome_mission_start");
    // A step outside 1 to 6 has no entry, and the press then leads nowhere.
    destinations[currentStep]?.();
  }

  return { currentStep, isComplete, isClaiming: isPending, onPressMissionButton };
}
