import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useRequestInAppReview } from "@/services/inAppReview/useRequestInAppReview";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { SatisfactionButton } from "./SatisfactionButton";
import { SatisfactionFace } from "./SatisfactionFace";
import type { SatisfactionRate } from "./SatisfactionRate";

const RATES: SatisfactionRate[] = [
  { value: 1, label: "매우 불만족", icon: <SatisfactionFace value={1} /> },
  { value: 2, label: "불만족", icon: <SatisfactionFace value={2} /> },
  { value: 3, label: "보통", icon: <SatisfactionFace value={3} /> },
  { value: 4, label: "만족", icon: <SatisfactionFace value={4} /> },
  { value: 5, label: "매우 만족", icon: <SatisfactionFace value={5} /> },
];
const BEST = 5;

/** Asks after a happy moment how the service is liked. */
export function CustomerFeedbackBottomSheet({ onClose }: { onClose: () => void }) {
  const [satisfaction, setSatisfaction] = useState(0);
  const navigation = useRootNavigation();
  const requestInAppReview = useRequestInAppReview();

  function submit() {
    onClose();
    navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} });
    if (satisfaction === BEST) void requestInAppReview();
  }

  return (
    <VStack ph={20} pb={20} gap={28}>
      <Typo size="lg" weight="semibold" textAlign="center" role="heading">
        타비오 서비스에 얼마나 만족하시나요?
        <Typo size="lg" weight="semibold" fontColor="brand">
          {" *"}
        </Typo>
      </Typo>
      <HStack role="radiogroup" aria-label="만족도" justifyContent="space-between" ph={8}>
        {RATES.map((rate) => (
          <SatisfactionButton
            key={rate.value}
            rate={rate}
            satisfaction={satisfaction}
            onPressSatisfaction={setSatisfaction}
          />
        ))}
      </HStack>
      <Button label="제출" size="large" fullWidth disabled={!satisfaction} onPress={submit} />
    </VStack>
  );
}
