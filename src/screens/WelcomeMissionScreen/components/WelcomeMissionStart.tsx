/*
 * Presents the offer before the mission begins: the number of steps, an empty bar, the reward and
 * the start button. The reward amount is looked up here, while the start request belongs to the
 * owner, which passes its pending state in and gets the press back.
 */
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { layout } from "@/components/common/layouts/layout";
import { useGetRewardPebbitQuantity } from "@/features/wallet/costs";
import { getWelcomeMissionPicture, WELCOME_MISSION_TOTAL_STEPS } from "@/features/welcomeMission/steps";
import { WelcomeMissionProgressBar } from "./WelcomeMissionProgressBar";

/**
 * While isStarting is true the button shows its loading state; leaving it out means idle.
 */
type Props = { isStarting?: boolean; onPressStartWelcomeMission: () => void };

/**
 * flexGrow lets short content fill the scroll view, and longer content still scrolls above the
 * button, which sits outside it.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 24, paddingTop: 28, paddingBottom: 16 } });

/** Before the mission has begun: what it is worth. */
export function WelcomeMissionStart({ isStarting = false, onPressStartWelcomeMission }: Props) {
  // The headline names only this amount, the reward kept under the sixth mission's key.
  const { quantity } = useGetRewardPebbitQuantity("welcomeMission6");
  // The bar gets an explicit 0, because its default would already mark the first step as finished.
  return (
    <>
      <ScrollView bounces={false} style={layout.flex} contentContainerStyle={styles.content}>
        <VStack gap={16} ph={20}>
          <Typo size="lg" weight="semibold" textAlign="center">
            {`미션 ${WELCOME_MISSION_TOTAL_STEPS}개를 모두 달성하면`}
          </Typo>
          <WelcomeMissionProgressBar completedStep={0} />
        </VStack>
        <VStack gap={16}>
          <Typo size="xl" weight="bold" textAlign="center">
            <Typo size="xl" weight="bold" fontColor="brand">{`페빗 ${quantity}개`}</Typo>를 드릴게요
          </Typo>
          <VStack alignItems="center" pv={12} bgColor="yellowForeground">
            <Image uri={getWelcomeMissionPicture("pebbit_start")} width={185} height={100} />
          </VStack>
          <Typo size="sm" leading="paragraph" fontColor="lineGray1" textAlign="center" ph={20}>
            페빗를 이용해 타비오의 다양한 고급 기능을 사용할 수 있어요
          </Typo>
        </VStack>
      </ScrollView>
      <VStack ph={20} pt={12}>
        <Button
          label="도전하기"
          variant="brand"
          fullWidth
          loading={isStarting}
          onPress={onPressStartWelcomeMission}
        />
      </VStack>
    </>
  );
}
