/*
 * Draws one step of the welcome mission, either as a compact row or as a tall card with a
 * description. The step number selects title, description and icon from a table made with the
 * attendance reward and the mission's metadata. Both layouts share that lookup and the icon tile.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { useGetRewardPebbitQuantity } from "@/features/wallet/costs";
import type { WelcomeMissionStatus } from "@/features/welcomeMission/records";
import { getWelcomeStepData } from "@/features/welcomeMission/steps";

type Props = {
  /**
   * Printed as given and also used as the key into the step table, so the two can't be shifted
   * against each other.
   */
  step: number;
  /**
   * Without it the tall card is disabled and serves for display only.
   */
  onPress?: () => void;
  /** A single row, for the home. */
  isSummary?: boolean;
  metadata?: WelcomeMissionStatus["metadata"];
};

/**
 * The same 80 as the start card in WelcomeMissionBanner, so the home doesn't jump when one
 * replaces the other.
 */
const SUMMARY_HEIGHT = 80;

/**
 * The uri is undefined for a step outside the table; the picture's size is given either way.
 */
function StepIcon({ uri }: { uri?: string }) {
  return (
    <VStack bgColor="bgInput80" borderRadius={8} p={4}>
      <Image uri={uri} width={38} height={38} />
    </VStack>
  );
}

export function WelcomeMissionProgressCard({ step, onPress, isSummary = false, metadata }: Props) {
  const { quantity } = useGetRewardPebbitQuantity("attendance");
  // A step the table lacks gives undefined instead of an error, hence data?. below: the number
  // still shows, the title stays empty.
  const data = getWelcomeStepData(quantity, metadata)[step];
  if (isSummary) {
    return (
      <HStack.Pressable
        role="link"
        aria-label={`웰컴 미션 ${step}단계 ${data?.title ?? ""}`}
        onPress={onPress}
        alignItems="center"
        gap={12}
        ph={16}
        height={SUMMARY_HEIGHT}
        borderRadius={12}
        bgColor="secondary"
      >
        <StepIcon uri={data?.iconUrl} />
        <VStack flex={1} gap={4}>
          <Typo size="xs" weight="semibold">
            {"웰컴 미션 "}
            <Typo size="xs" weight="semibold" fontColor="brand">
              {step}단계
            </Typo>
          </Typo>
          <Typo size="sm" weight="semibold" numberOfLines={2}>
            {data?.title}
          </Typo>
        </VStack>
        <ThemedIcon width={20} color="lineGray2">
          <ChevronRight />
        </ThemedIcon>
      </HStack.Pressable>
    );
  }
  // A minimum height, not a fixed one, lets a long title or description stretch the card.
  return (
    <VStack.Pressable
      disabled={!onPress}
      onPress={onPress}
      minHeight={184}
      p={20}
      gap={16}
      borderRadius={16}
      bgColor="bgInput50"
    >
      <HStack justifyContent="space-between" alignItems="flex-start" gap={12}>
        <VStack flex={1} gap={8}>
          <Typo size="sm" weight="semibold" fontColor="brand">
            미션 {step}
          </Typo>
          <Typo size="lg" leading="paragraph" weight="semibold">
            {data?.title}
          </Typo>
        </VStack>
        <StepIcon uri={data?.iconUrl} />
      </HStack>
      <Divider />
      <Typo size="sm" leading="paragraph" fontColor="lineGray1">
        {data?.description}
      </Typo>
    </VStack.Pressable>
  );
}
