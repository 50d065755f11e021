/*
 * Full-screen progress display for a mandatory update, built on the blocking screen, which closes
 * open layers when it mounts. The caller owns the progress value and changes it; this component
 * turns it into the width of the bar.
 */
import { StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { BlockingScreen } from "@/app/gates/BlockingScreen";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { MascotImage } from "@/components/common/images/MascotImage";
import { useAndroidBackHandler } from "@/components/common/layouts/useAndroidBackHandler";

const styles = StyleSheet.create({
  bar: { height: "100%", borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
});

/**
 * Expects a percentage from 0 to 100, not a fraction: 0.5 would fill half a percent of the bar.
 */
export function ForceCodePushScreen({ progress }: { progress: SharedValue<number> }) {
  const { colors } = useColors();
  useAndroidBackHandler();
  // Computed from the shared value, so the bar moves without a React render. Values outside the
  // range are cut off: 104 still draws "100%" of the 260 wide track.
  const width = useAnimatedStyle(() => ({ width: `${Math.min(100, Math.max(0, progress.get()))}%` }));
  return (
    <BlockingScreen>
      <VStack pt={170}>
        <VStack alignItems="center" gap={20}>
          <MascotImage />
          <VStack alignItems="center" pv={18} gap={14}>
            <Typo size="sm" leading="none" weight="medium" role="alert">
              최신 버전을 다운로드 중입니다
            </Typo>
            <VStack width={260} height={6} borderRadius={10} bgColor="hover" overflow="hidden">
              <Animated.View style={[styles.bar, { backgroundColor: colors.brand }, width]} />
            </VStack>
          </VStack>
        </VStack>
      </VStack>
    </BlockingScreen>
  );
}
