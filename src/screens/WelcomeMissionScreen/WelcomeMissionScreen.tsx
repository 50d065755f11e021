/*
 * Puts the mission screen together: a dark header with the balance chip, a banner, and a card
 * whose body follows the mission status. The status comes from a query, or from a constant for
 * guests, and renderContent picks one of five bodies from it in a fixed order. Starting the
 * mission is handled here, while opening and claiming steps is left to
 * useWelcomeMissionNavigation. That hook also reports a running claim, which keeps the body in
 * place until the claim has settled.
 */
import { StatusBar } from "expo-status-bar";
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import { useEffect } from "react";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { hitSlop, useSafeBottomInset } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { LoadingText } from "@/components/common/visuals/ShimmerSkeleton";
import { useGateAction } from "@/features/session/useGateAction";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useGetPebbitInfo } from "@/features/wallet/balance";
import type { WelcomeMissionStatus } from "@/features/welcomeMission/records";
import { getWelcomeMissionPicture, WELCOME_MISSION_TOTAL_STEPS } from "@/features/welcomeMission/steps";
import { useGetWelcomeMission, usePostWelcomeMissionStart } from "@/features/welcomeMission/welcomeMission";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { MISSION_EVENT, useWelcomeMissionNavigation } from "./useWelcomeMissionNavigation";
import { WelcomeMissionProgress, WelcomeMissionStart } from "./WelcomeMissionProgress";

/**
 * The limit itself counts as a tablet. A window of 700 gives a banner of 245 (35%), while one of
 * 400 gives 368 (92%).
 */
const TABLET_MIN_WIDTH = 700;
const BANNER_RATIO = 1.84;

function WelcomeMissionTopBanner() {
  const { width } = useWindowFrame();
  // Decides both the share of the width and whether the fixed ratio is enforced, which happens
  // only below the limit.
  const isTablet = width >= TABLET_MIN_WIDTH;
  return (
    <VStack alignItems="center" pv={12}>
      <CommonImage
        uri={getWelcomeMissionPicture("banner_app")}
        width={width * (isTablet ? 0.35 : 0.92)}
        defaultAspectRatio={BANNER_RATIO}
        useFixedAspectRatio={!isTablet}
        loadingBackgroundColor="blackAllMode"
        noAnimation
      />
    </VStack>
  );
}

const START_EVENT = "click_welcome_mission_start";
/**
 * Stands in for the server's record when the user is a guest. NOT_STARTED leads to the start body,
 * so a guest sees the offer without waiting for the query.
 */
const GUEST_MISSION: WelcomeMissionStatus = {
  currentStep: 1,
  status: "NOT_STARTED",
  totalStep: WELCOME_MISSION_TOTAL_STEPS,
};

/**
 * Shows the balance and opens the wallet screen. It is not rendered for guests.
 */
function PebbitChip() {
  const navigation = useRootNavigation();
  const { quantity, isPending } = useGetPebbitInfo();
  // Stays undefined while the balance is pending. The text then has no content to show, and the
  // accessibility label falls back to the bare word without a number.
  const count = isPending ? undefined : formatNumberWithCommas(quantity);
  return (
    <HStack.Pressable
      role="link"
      aria-label={count ? `페빗 ${count}개` : "페빗"}
      hitSlop={hitSlop.small}
      alignItems="center"
      gap={4}
      ph={10}
      pv={6}
      borderRadius={16}
      bgColor="rgba(255, 255, 255, 0.15)"
      onPress={() => navigation.navigate("MegaTalkScreen", { from: "welcome_mission" })}
    >
      <PebbitIcon width={16} height={16} />
      <LoadingText size="sm" weight="semibold" leading="none" fontColor="whiteAllMode" barWidth={32}>
        {count}
      </LoadingText>
    </HStack.Pressable>
  );
}

export default function WelcomeMissionScreen() {
  const navigation = useRootNavigation();
  const { bottom } = useSafeBottomInset();
  const isFocused = useIsScreenFocused();
  // The gate is given this screen as its redirect target, so that a guest who passes it can come
  // back to the mission.
  const { isGuest, runGate } = useGateAction({ defaultRedirectUrl: { screen: "WelcomeMissionScreen" } });
  // Undefined as long as no profile is loaded, which renderContent must tell apart from false.
  const isNewbie = useUserProfileStore(({ userProfile }) => userProfile?.isNewbie);
  const { data, isError, isFetching, refetch } = useGetWelcomeMission();
  const { mutate: start, isPending: isStarting } = usePostWelcomeMissionStart();
  // Step and completion come from the hook, while status and metadata come from the record below.
  // The guest constant never mixes with them, because NOT_STARTED returns before the progress
  // body.
  const { currentStep, isComplete, isClaiming, onPressMissionButton } = useWelcomeMissionNavigation();
  // For guests the query result is ignored altogether, including its error.
  const record = isGuest ? GUEST_MISSION : data;

  const stepNumber = record?.currentStep ?? 1;
  // Needed as a dependency of its own. If the loaded step is 1, stepNumber does not change, and
  // without this flag the effect would not run again. If step 3 loads, both change in the same
  // render and one further event is logged.
  const isKnown = record !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: log again when the status has loaded
  useEffect(() => {
    Analytics.logEvent("view_welcome_mission_page", { ...MISSION_EVENT, step_num: stepNumber });
  }, [stepNumber, isKnown]);

  // A guest is sent to the gate and nothing is logged or started. For others both analytics
  // services get the event before the request goes out, so it counts presses and not successful
  // starts.
  function pressStart() {
    if (isGuest) {
      runGate();
      return;
    }
    Analytics.logEvent(START_EVENT, MISSION_EVENT);
    AirbridgeController.trackEvent(START_EVENT);
    start();
  }

  // The order of the checks matters. The newcomer check comes first and tests for false strictly,
  // so a missing profile does not lock anyone out. An error is shown only when there is no record,
  // which keeps the loaded mission visible when a later refetch fails.
  function renderContent() {
    // Claiming the last step resets `isNewbie`. Keep the content until the next screen opens.
    if (isNewbie === false && !isClaiming)
      return (
        <EmptyCase
          title="웰컴 미션은 새로 오신 분께 열려 있어요"
          buttonLabel="홈으로"
          onPressButton={() =>
            navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} })
          }
          style={{ flex: 1, justifyContent: "center" }}
        />
      );
    if (!record && isError)
      return <ListFailure title="미션을 불러오지 못했어요" isRetrying={isFetching} onRetry={refetch} />;
    if (!record) return <ListLoading />;
    // Each remaining status, COMPLETE among them, goes to the progress body, which tells finished
    // from unfinished through isComplete.
    if (record.status === "NOT_STARTED")
      return <WelcomeMissionStart isStarting={isStarting} onPressStartWelcomeMission={pressStart} />;
    return (
      <WelcomeMissionProgress
        isComplete={isComplete}
        currentStep={currentStep}
        metadata={record.metadata}
        isClaiming={isClaiming}
        onPressMissionButton={onPressMissionButton}
      />
    );
  }

  // The light status bar is mounted only while the screen has focus, so it does not keep its style
  // over a screen opened on top. The screen's own bottom inset is turned off and the card pads
  // itself instead: an inset of 34 gives 50, and the card's colour reaches the lower edge.
  return (
    <ScreenLayout bgColor="blackAllMode" bottomInset={false}>
      {isFocused ? <StatusBar style="light" /> : null}
      <TopNavigation
        LeftElement={
          <ThemedIcon.Pressable
            width={24}
            color="whiteAllMode"
            hitSlop={hitSlop.small}
            role="button"
            aria-label="뒤로 가기"
            onPress={navigation.goBack}
          >
            <ChevronLeft />
          </ThemedIcon.Pressable>
        }
        RightElement={isGuest ? null : <PebbitChip />}
      />
      <WelcomeMissionTopBanner />
      <VStack
        flex={1}
        bgColor="card"
        borderTopLeftRadius={24}
        borderTopRightRadius={24}
        overflow="hidden"
        pb={bottom + 16}
      >
        {renderContent()}
      </VStack>
    </ScreenLayout>
  );
}
