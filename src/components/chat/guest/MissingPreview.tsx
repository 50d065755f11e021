import { StyleSheet } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";

/** A story that is there sooner doesn't flicker. */
const PATIENCE_MS = 300;

const styles = StyleSheet.create({ mark: { alignItems: "center", paddingVertical: 120 } });

type Props = { title: string; isLoading: boolean; onPressRetry: () => void };

/** Stands in for a work that is on its way, or failed to come. */
export function MissingPreview({ title, isLoading, onPressRetry }: Props) {
  if (isLoading) {
    return (
      <Animated.View entering={FadeIn.delay(PATIENCE_MS)} style={styles.mark}>
        <PebbitLoadingIndicator />
      </Animated.View>
    );
  }
  return (
    <VStack pv={120} gap={12} alignItems="center">
      <Typo fontColor="mutedForeground">{title}</Typo>
      <Button label="다시 시도" variant="outline" onPress={onPressRetry} />
    </VStack>
  );
}
