/*
 * Draws a placeholder while images are generated: a large square with a theme-dependent sign, a
 * waiting text and a row of small boxes. The sizes follow the window width and the requested image
 * count, and the text is a polite live region.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { CachedImage } from "@/platform/CachedImage";
import { IMAGE_GENERATING_URL } from "@/services/links/images";

/**
 * Fixed keys for the small boxes, which also cap their number. A count of 2 takes "a" and "b", and
 * a count above 4 still shows four.
 */
const PLACES = ["a", "b", "c", "d"];

const styles = StyleSheet.create({
  box: { borderRadius: 16, alignItems: "center", justifyContent: "center" },
  sign: { width: 40, height: 40 },
  place: { width: 40, height: 40, borderRadius: 8 },
});

/** Stands where the pictures will be while they are made. */
export function ImageGenerationSkeleton({ imageCount }: { imageCount: number }) {
  const { colors, isDark } = useColors();
  // Keeps 40 of the window's width free, so a window 375 wide gives a square of 335.
  const side = useWindowFrame().width - 40;
  return (
    <VStack gap={12} aria-busy>
      <View style={[styles.box, { width: side, height: side, backgroundColor: colors.accent }]}>
        <CachedImage uri={IMAGE_GENERATING_URL[isDark ? "dark" : "light"]} style={styles.sign} />
      </View>
      <Typo size="sm" fontColor="lineGray2" textAlign="center" accessibilityLiveRegion="polite">
        AI가 이미지를 생성 중이에요. 1분 가량 소요돼요.
      </Typo>
      <HStack gap={6} justifyContent="center">
        {PLACES.slice(0, imageCount).map((place) => (
          <View key={place} style={[styles.place, { backgroundColor: colors.accent }]} />
        ))}
      </HStack>
    </VStack>
  );
}
