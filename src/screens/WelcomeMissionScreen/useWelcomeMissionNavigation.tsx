/*
 * Drives the mission's single button and what follows a claim. A press either claims a finished
 * step or opens the place where the current one is done. A claim reloads the mission status and
 * the balances; then a step before the last opens a bottom sheet, while the last one replaces the
 * screen with the one for the finished mission. The exported hook ties these together, and the
 * recent chats it loads on focus decide where the story steps lead.
 */
import { useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import dayjs from "dayjs";
import { useEffect } from "react";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { getUniqueChatList } from "@/features/storyChat/queries";
import { useEpisodeChatNavigation } from "@/features/storyChat/useEpisodeChatNavigation";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { refreshBalances } from "@/features/wallet/balance";
import { getWelcomeMissionPicture, WELCOME_MISSION_TOTAL_STEPS } from "@/features/welcomeMission/steps";
import {
  postWelcomeMissionComplete,
  useGetWelcomeMission,
  useUpdateWelcomeMissionStatus,
  useWelcomeMissionStore,
} from "@/features/welcomeMission/welcomeMission";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { WelcomeMissionProgressBar } from "./WelcomeMissionProgress";

/**
 * Spread into the events logged here and also exported for the screen, so that both send the same
 * screen and service names.
 */
export const MISSION_EVENT = {
  feature_name: "",
  screen_name: "WelcomeMissionScreen",
  service_detail: "welcome_mission",
};

/** Recently played stories. Refetches when the screen gets focus. */
function useGetRecentChatList() {
  const isFocused = useIsScreenFocused();
  const userProfile = useUserProfileStore((state) => state.userProfile);
  // The query is disabled and never loads on mount; the effect below is what triggers it.
  const { data, isLoading, refetch } = useQuery({ ...homeQueryKeys.getRecentChatList, enabled: false });
  useEffect(() => {
    // Waits for both focus and a profile. Coming back from a story asks again, so the newest
    // answer decides which chat the button continues.
    if (isFocused && userProfile) void refetch();
  }, [isFocused, userProfile, refetch]);
  return { chatList: getUniqueChatList(data?.chats), isLoading };
}

type Props = {
  step: number;
  /**
   * May be missing from the claim's answer, and is then shown as 0.
   */
  pebbitQuantity?: number;
  pebbitExpiredAt: string;
  /**
   * Gets the step back, and has to hide the sheet, since the component cannot close itself.
   */
  onClose: (step: number) => void;
};

/** Shown after claiming a step. The second step's reward pays for the third. */
function WelcomeMissionBottomSheet({ step, pebbitQuantity = 0, pebbitExpiredAt, onClose }: Props) {
  // Step 2 shows amount, expiry date and picture. Other steps ignore those values and show the bar
  // instead, which counts the step just claimed: step 3 highlights three labels.
  const isPaid = step === 2;
  return (
    <VStack alignItems="center" ph={20} pt={40} pb={8} gap={24}>
      <VStack alignItems="center" gap={12}>
        <Typo size="xl" weight="bold" role="heading">
          <Typo size="xl" weight="bold" fontColor={isPaid ? "brand" : "primary"}>
            {step}단계
          </Typo>
          {" 미션 성공!"}
        </Typo>
        {isPaid ? (
          <>
            <Typo leading="paragraph" textAlign="center">
              다음 미션에 필요한
              <Typo leading="paragraph" weight="bold">{` 페빗 ${pebbitQuantity}개`}</Typo>를 드렸어요.
              {"\n"}다음 미션에 바로 도전하세요.
            </Typo>
            <Typo size="xs" fontColor="lineGray2">{`(${pebbitExpiredAt}까지 사용 가능)`}</Typo>
          </>
        ) : (
          <Typo leading="paragraph">바로 다음 미션에 도전하세요</Typo>
        )}
      </VStack>
      {isPaid ? (
        <Image uri={getWelcomeMissionPicture("2_clear")} width={100} height={80} />
      ) : (
        <WelcomeMissionProgressBar completedStep={step} />
      )}
      <Button label="확인" fullWidth onPress={() => onClose(step)} />
    </VStack>
  );
}

/** Claims a completed step. The last step has a screen of its own instead of the sheet. */
function usePostCompleteWelcomeMission() {
  const queryClient = useQueryClient();
  const { updateMissionStatus } = useUpdateWelcomeMissionStatus();
  const { handleErrorWithToast } = useApiErrorHandler();
  const sheet = useCustomScreenTrueSheet();

  return useMutation({
    mutationFn: postWelcomeMissionComplete,
    // The mutation stays pending while this runs, so the button keeps loading until the status
    // reload has ended. Were the reload allowed to reject, the mutation would count as failed and
    // onError would show a message for a paid step.
    async onSuccess({ cash }, { completedStep }) {
      // The step has been paid, so ignore a failed refetch.
      await updateMissionStatus().catch(() => {});
      // Only the sheet is skipped here. The status has been reloaded by now, and onSettled still
      // refreshes the balances.
      if (completedStep === WELCOME_MISSION_TOTAL_STEPS) return;
      // Uses the step that was sent with the claim, since the reloaded status may already be one
      // further. Opening is not awaited, so the mutation can finish while the sheet is up.
      void sheet.show({
        Component: (
          <WelcomeMissionBottomSheet
            step={completedStep}
            pebbitQuantity={cash?.quantity}
            pebbitExpiredAt={dayjs(cash?.expiredAt).format("YYYY.MM.DD")}
            onClose={(step) => {
              Analytics.logEvent("click_welcome_mission_reward_btn", { ...MISSION_EVENT, step_num: step });
              void sheet.hide();
            }}
          />
        ),
        trueSheetProps: { detents: ["auto"], accessibilityLabel: `${completedStep}단계 미션 성공` },
      });
    },
    onError(error) {
      handleErrorWithToast(error);
      // The server may have processed the claim.
      void updateMissionStatus().catch(() => {});
    },
    // Covers failures too, because a claim whose answer got lost may still have changed the
    // balance. The braceless void returns nothing, so the mutation does not wait for the refresh.
    onSettled: () => void refreshBalances(queryClient),
  });
}

const ALL_DONE_EVENT = "click_welcome_mission_all_done_btn";

/** Action of the mission's button: opens the current step, or claims it when complete. */
export function useWelcomeMissionNavigation() {
  const navigation = useRootNavigation();
  const toast = useToast();
  const openEpisodeChat = useEpisodeChatNavigation();
  const { data } = useGetWelcomeMission();
  const attendedOn = useWelcomeMissionStore(({ mission4CompleteDate }) => mission4CompleteDate);
  const { chatList } = useGetRecentChatList();
  const { mutateAsync: claim, isPending } = usePostCompleteWelcomeMission();
  // Falls back to step 1 while there is no data, and isComplete is then false, so an early press
  // can open a step but never claim one.
  const currentStep = data?.currentStep ?? 1;
  const isComplete = data?.status === "COMPLETE";
  const log = (name: string) => Analytics.logEvent(name, { ...MISSION_EVENT, step_num: currentStep });

  // The steps 2, 3 and 5 share this. It takes the first chat of the list; an empty list leaves
  // chat undefined and leads to the home tab, where a story can be picked.
  function goToStory() {
    const [chat] = chatList;
    if (chat) openEpisodeChat({ characterId: chat.story._id, chatId: chat._id, funnelId: "undefined" });
    else navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} });
  }
  // Keyed by step number. The table is rebuilt on each render, so its entries see the latest chat
  // list.
  const destinations: Record<number, () => void> = {
    1: () =>
      navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: { name: "전체 랭킹" } }),
    2: goToStory,
    3: goToStory,
    4: () => navigation.navigate("MegaTalkScreen", { from: "welcome_mission", initialTabKey: "free" }),
    5: goToStory,
    6: () => navigation.navigate("PersonalizedSettingsScreen"),
  };

  // Logs first, then claims, so the events count attempts and not paid claims. The other analytics
  // service hears only about the last step.
  async function handleMissionComplete() {
    const isLast = currentStep === WELCOME_MISSION_TOTAL_STEPS;
    log(isLast ? ALL_DONE_EVENT : "click_welcome_mission_next_step");
    if (isLast) AirbridgeController.trackEvent(ALL_DONE_EVENT);
    try {
      // Returns once the mutation's own onSuccess is through, that is after the status reload. A
      // rejected claim skips everything below.
      const { cash } = await claim({ completedStep: currentStep });
      if (!isLast) return;
      // Takes this screen out of the history, so going back from the final one does not lead here.
      // The date is formatted now, because that screen prints it unchanged; a missing amount
      // becomes 0.
      navigation.replace("WelcomeMissionClearScreen", {
        pebbitExpiredAt: dayjs(cash?.expiredAt).format("YYYY.MM.DD"),
        pebbitQuantity: cash?.quantity ?? 0,
      });
    } catch {
      // `usePostCompleteWelcomeMission` has shown the error.
    }
  }

  function onPressMissionButton() {
    if (isComplete) {
      void handleMissionComplete();
      return;
    }
    // Step 5 opens on the calendar day after step 4 was completed, by the device's clock. It is
    // not a wait of 24 hours: completed at 22:00, it opens at midnight, two hours later. Without a
    // stored date the check is passed. It stands before the log call, so a blocked press is not
    // counted as a start.
    if (currentStep === 5 && attendedOn && dayjs(attendedOn).isSame(dayjs(), "day")) {
      toast({ title: "내일 도전할 수 있어요" });
      return;
    }
    log("click_welcome_mission_start");
    // The optional call covers a step number without an entry: nothing opens, and nothing is
    // thrown.
    destinations[currentStep]?.();
  }

  return { currentStep, isComplete, isClaiming: isPending, onPressMissionButton };
}
