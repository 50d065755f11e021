import { StyleSheet } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitLoadingIndicator } from "@/components/common/popups/PebbitLoadingIndicator";

/** A story that is there sooner doesn't flicker. */
const PATIENCE_MS = 300;

const styles = StyleSheet.create({ mark: { alignItems: "center", paddingVertical: 120 } });

type Props = { isLoading: boolean; onPressRetry: () => void };

/** Stands in for a story that is on its way, or failed to come. */
export function MissingStory({ isLoading, onPressRetry }: Props) {
  if (isLoading) {
    return (
      <Animated.View entering={FadeIn.delay(PATIENCE_MS)} style={styles.mark}>
        <PebbitLoadingIndicator />
      </Animated.View>
    );
  }
  return (
    <VStack pv={120} gap={12} alignItems="center">
      <Typo fontColor="mutedForeground">스토리를 불러오지 못했어요</Typo>
      <Button label="다시 시도" variant="outline" onPress={onPressRetry} />
    </VStack>
  );
}
