/*
 * Shows the reward for finishing the whole mission and offers the way home. The amount and expiry
 * date come in as route params and are printed as given, so the caller has to format the date
 * first. Mounting the screen drops the cached mission status, and nothing here reads that status
 * again. The button leaves for the home tab and then asks for the feedback sheet.
 */
import { useEffect } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { layout } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useCustomerFeedbackBottomSheet } from "@/components/rewards/CustomerFeedbackBottomSheet";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { getWelcomeMissionPicture } from "@/features/welcomeMission/steps";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { rootQueryClient } from "@/services/query/rootQueryClient";

/**
 * Fixed, unlike the title picture, which scales with the window. 277 divided by the ratio of 1.385
 * used below is exactly 200, so change the two numbers together.
 */
const PICTURE_WIDTH = 277;

/**
 * With flexGrow the content fills the scroll view and sits in the middle when it is short, and it
 * can still grow and scroll on a small window or with large text.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingVertical: 16 },
  title: { marginBottom: 24 },
  picture: { marginBottom: 36 },
});

export default function WelcomeMissionClearScreen() {
  const { pebbitQuantity, pebbitExpiredAt } = useRootRoute<"WelcomeMissionClearScreen">().params;
  // The title picture takes 92% of this width: a window of 400 gives 368.
  const { width } = useWindowFrame();
  const navigation = useRootNavigation();
  const { showCustomerFeedbackBottomSheet } = useCustomerFeedbackBottomSheet();

  // The mission is over, so the home no longer shows it.
  useEffect(
    () => rootQueryClient.removeQueries({ queryKey: etcQueryKeys.getWelcomeMissionStatus.queryKey }),
    [],
  );

  // Navigation goes first, so the sheet is requested when the move to the home tab is already
  // under way. The sheet's promise is not awaited, because nothing follows it.
  function goHome() {
    navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} });
    void showCustomerFeedbackBottomSheet();
  }

  return (
    <ScreenLayout>
      <TopNavigation back />
      <ScrollView style={layout.flex} contentContainerStyle={styles.content}>
        <CommonImage
          uri={getWelcomeMissionPicture("clear_title")}
          width={width * 0.92}
          defaultAspectRatio={3}
          useFixedAspectRatio
          style={styles.title}
        />
        <CommonImage
          uri={getWelcomeMissionPicture("clear")}
          width={PICTURE_WIDTH}
          defaultAspectRatio={1.385}
          useFixedAspectRatio
          style={styles.picture}
        />
        <VStack alignItems="center" gap={8} ph={20}>
          <Typo leading="paragraph">미션을 모두 완료하셔서</Typo>
          <Typo size="xl" weight="bold">
            <Typo size="xl" weight="bold" fontColor="brand">{`페빗 ${pebbitQuantity}개`}</Typo>를 드릴게요!
          </Typo>
          <Typo size="xs" fontColor="lineGray2">{`(${pebbitExpiredAt}까지 사용 가능)`}</Typo>
          <Typo leading="paragraph">앞으로도 함께 즐거운 대화 나눠봐요</Typo>
        </VStack>
      </ScrollView>
      <BottomButton label="홈으로" onPress={goHome} />
    </ScreenLayout>
  );
}
