/*
 * Stands in for the large image while a job runs or when there is no image to show. Both views
 * take their side from the window's width less 40, the same sum the result view uses, so the
 * square keeps its size when a job ends.
 */
import CircleAlert from "lucide-react-native/icons/circle-alert";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { CachedImage } from "@/platform/CachedImage";
import { IMAGE_GENERATING_URL } from "@/services/links/images";

/**
 * The list also sets the limit: a count of 2 takes "a" and "b", while a count above 4 still gives
 * four tiles.
 */
const THUMBNAIL_KEYS = ["a", "b", "c", "d"];

const skeletonStyles = StyleSheet.create({
  box: { borderRadius: 16, alignItems: "center", justifyContent: "center" },
  sign: { width: 40, height: 40 },
  thumbnail: { width: 40, height: 40, borderRadius: 8 },
});

/**
 * Repeats the layout of the finished result, with a square, a line of text and a row of tiles 40
 * wide, so that little moves when the images arrive.
 */
export function ImageGenerationSkeleton({ imageCount }: { imageCount: number }) {
  const { colors, isDark } = useColors();
  const side = useWindowFrame().width - 40;
  return (
    <VStack gap={12} aria-busy>
      <View style={[skeletonStyles.box, { width: side, height: side, backgroundColor: colors.accent }]}>
        <CachedImage uri={IMAGE_GENERATING_URL[isDark ? "dark" : "light"]} style={skeletonStyles.sign} />
      </View>
      <Typo size="sm" fontColor="lineGray2" textAlign="center" accessibilityLiveRegion="polite">
        AI가 이미지를 생성 중이에요. 1분 가량 소요돼요.
      </Typo>
      <HStack gap={6} justifyContent="center">
        {THUMBNAIL_KEYS.slice(0, imageCount).map((thumbnail) => (
          <View key={thumbnail} style={[skeletonStyles.thumbnail, { backgroundColor: colors.accent }]} />
        ))}
      </HStack>
    </VStack>
  );
}

const errorStyles = StyleSheet.create({ box: { borderRadius: 16 } });

/**
 * The alert role is what announces a failure, as the result view stays silent about it.
 * `isNsfwError` changes the wording and nothing else.
 */
export function ImageErrorView({ isNsfwError }: { isNsfwError: boolean }) {
  const side = useWindowFrame().width - 40;
  return (
    <VStack
      role="alert"
      width={side}
      height={side}
      bgColor="accent"
      alignItems="center"
      justifyContent="center"
      gap={12}
      style={errorStyles.box}
    >
      <ThemedIcon color="lineGray2" width={24}>
        <CircleAlert />
      </ThemedIcon>
      <Typo size="sm" fontColor="lineGray2" textAlign="center">
        {isNsfwError
          ? "이미지 모델의 윤리 필터에 의해 거부됐어요.\n다시 시도해 주세요."
          : "이미지 생성에 실패했어요"}
      </Typo>
    </VStack>
  );
}
