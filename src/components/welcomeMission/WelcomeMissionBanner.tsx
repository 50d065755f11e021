/*
 * Draws the home's entry to the welcome mission and leads to its screen. The sign-in state and the
 * mission's status choose between an invitation to start, a row with the current step, and
 * nothing. Both cards get the same press handler, which logs the click before it navigates.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { useGetRewardPebbitQuantity } from "@/features/wallet/costs";
import { getWelcomeMissionPicture } from "@/features/welcomeMission/steps";
import { useGetWelcomeMission } from "@/features/welcomeMission/welcomeMission";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { WelcomeMissionProgressCard } from "./WelcomeMissionProgressCard";

/**
 * As high as the thumbnail, so the picture fills the card from top to bottom.
 */
const HEIGHT = 80;

/**
 * The heading is a picture, so the link carries a label of its own, with the same reward as the
 * visible text.
 */
function StartCard({ onPress }: { onPress: () => void }) {
  // Picks the lettering that suits the theme.
  const { isDark } = useColors();
  const { quantity } = useGetRewardPebbitQuantity("welcomeMission6");
  return (
    <HStack.Pressable
      role="link"
      aria-label={`웰컴 미션 시작하기, 미션 완료시 페빗 ${quantity}개`}
      onPress={onPress}
      alignItems="center"
      justifyContent="space-between"
      height={HEIGHT}
      pr={12}
      borderRadius={12}
      overflow="hidden"
      bgColor="yellowForeground"
    >
      <Image uri={getWelcomeMissionPicture("home_thumbnail")} width={110} height={80} />
      <VStack alignItems="center" gap={4} flexShrink={1}>
        <Image
          uri={getWelcomeMissionPicture(isDark ? "home_text_dark" : "home_text_light")}
          width={140}
          height={40}
        />
        <Typo size="xs">
          {"미션 완료시 "}
          <Typo size="xs" weight="bold" fontColor="brand">{`페빗 ${quantity}개`}</Typo>
        </Typo>
      </VStack>
      <ThemedIcon width={24} color="lineGray2">
        <ChevronRight />
      </ThemedIcon>
    </HStack.Pressable>
  );
}

/** Opens the welcome mission. Shown to new users and guests. */
export default function WelcomeMissionBanner() {
  const navigation = useRootNavigation();
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data } = useGetWelcomeMission();
  // Until there is data, a click is logged as step 1.
  const step = data?.currentStep ?? 1;

  function open() {
    Analytics.logEvent("click_welcome_mission_banner", {
      feature_name: "",
      screen_name: "HomeScreen",
      service_detail: "welcome_mission",
      step_num: step,
    });
    navigation.navigate("WelcomeMissionScreen");
  }

  // A guest gets the start card whatever data holds. A signed-in user gets it only for
  // NOT_STARTED, so it doesn't flash up while the mission is still loading.
  if (!isSignedIn || data?.status === "NOT_STARTED") return <StartCard onPress={open} />;
  // Signed in but without data, the banner takes no place at all.
  return data ? (
    <WelcomeMissionProgressCard isSummary step={step} metadata={data.metadata} onPress={open} />
  ) : null;
}
