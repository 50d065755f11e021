/*
 * Presents the rewards of the programme as cards and, on confirmation, takes the user to the
 * screen with their own works. It closes itself through the sheet hook and moves on through the
 * root navigation. Whether it should appear at all is left to whoever opens it.
 */
import { Badge } from "@/components/common/design/Badge";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { ORIGINALS_IMAGE_URL } from "@/features/myContent/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Each `name` is both the badge label and the React key of its card, so two rewards can't share
 * one. The cards appear in the order of this array.
 */
const REWARDS = [
  {
    name: "콘텐츠 구매금",
    text: "타비오 오리지널에 선정되면 콘텐츠 구매금 30만원을 받을 수 있어요",
    imageUrl: ORIGINALS_IMAGE_URL.PURCHASE,
  },
  {
    name: "러닝 개런티",
    text: "타비오 오리지널에 사용된 유료 페빗의 5%를 현금으로 받을 수 있어요",
    imageUrl: ORIGINALS_IMAGE_URL.GUARANTEE,
  },
];

/** Introduces the originals programme to creators. */
export function TavioOriginalInfoBottomSheet() {
  const { hide } = useCustomScreenTrueSheet();
  const navigation = useRootNavigation();

  // Hides the sheet first and navigates once that has finished, so the screen change doesn't start
  // while `hide` is still pending. If `hide` rejects, the navigation doesn't happen.
  async function leave() {
    await hide();
    // Names the tab navigator and then the screen nested in it, which is how React Navigation
    // reaches a tab from outside that navigator.
    navigation.navigate("BottomTabNavigator", { screen: "MyContentScreen" });
  }

  return (
    <VStack ph={20} {...SheetStyle.normal} gap={24}>
      <VStack gap={8}>
        <Typo size="xl" weight="semibold" accessibilityRole="header">
          타비오 오리지널 안내
        </Typo>
        <Typo leading="paragraph" fontColor="lineGray1">
          아직 공개하지 않은 스토리가 있다면 타비오 오리지널에 도전해 보세요!
        </Typo>
      </VStack>
      <VStack gap={12}>
        {REWARDS.map(({ name, text, imageUrl }) => (
          <HStack key={name} borderColor="border" borderRadius={12} p={16} gap={12} alignItems="center">
            <VStack flex={1} gap={8} alignItems="flex-start">
              <Badge type="brand" label={name} />
              <Typo size="sm" leading="paragraph" weight="medium">
                {text}
              </Typo>
            </VStack>
            <Image uri={imageUrl} width={80} height={80} />
          </HStack>
        ))}
      </VStack>
      <Button fullWidth label="확인" onPress={() => void leave()} />
    </VStack>
  );
}
