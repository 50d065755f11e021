/*
 * Wraps a collected epilogue's card with what the carousel needs around it: dimming at the sides,
 * a notice about its ending, and a placeholder while a custom card is polled. The animation value
 * from SnapCarousel sets the opacity here and is passed on to EpilogueCard, which uses it to turn
 * back. The polling state chooses between the placeholder and the card, while the notice shows
 * above either of them.
 */
import Info from "lucide-react-native/icons/info";
import type { Ref } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { EndingCardHandle } from "@/components/endingCard/EndingCardCanvasFrontFace";
import { LoadingEndingCard } from "@/components/endingCard/LoadingEndingCard";
import { useCustomEndingCardStatusPolling } from "@/features/collectedEndings/customCards";
import type { Epilogue } from "@/features/collectedEndings/records";
import { INACTIVE_OPACITY } from "./carousel";
import { EpilogueCard } from "./EpilogueCard";
import type { AnimationValue } from "./SnapCarousel";

const REGRADED = "등급이 변경된 엔딩이예요";

/**
 * Checks deletion first, so an ending that was both regraded and deleted is announced as deleted.
 */
function getNotice({ isDeletedEnding, isRarityChangedEnding }: Epilogue) {
  if (isDeletedEnding) return "이미 삭제된 엔딩이예요";
  return isRarityChangedEnding ? REGRADED : undefined;
}

const styles = StyleSheet.create({
  notice: {
    position: "absolute",
    bottom: "100%",
    left: 0,
    right: 0,
    marginBottom: 8,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
  },
});

type Props = {
  item: Epilogue;
  cardWidth: number;
  animationValue: AnimationValue;
  /** Given to the card in focus. */
  endingCardRef?: Ref<EndingCardHandle>;
  isWideScreen: boolean;
};

/** A collected epilogue: its card, or the one that is being made for it, under what has become of its ending. */
export function CollectedCarouselItem({
  item,
  cardWidth,
  animationValue,
  endingCardRef,
  isWideScreen,
}: Props) {
  // Called for each mounted page, not only the focused one, so a neighbour's card can change while
  // it is still at the side.
  const { isPolling } = useCustomEndingCardStatusPolling({ epilogueId: item._id, requestId: item.requestId });
  // A wide screen keeps each card at full opacity. Otherwise a card one page away on either side
  // has INACTIVE_OPACITY, and the clamp stops pages further out from fading below it.
  const style = useAnimatedStyle(() => ({
    opacity: isWideScreen
      ? 1
      : interpolate(animationValue.get(), [-1, 0, 1], [INACTIVE_OPACITY, 1, INACTIVE_OPACITY], "clamp"),
  }));
  const notice = getNotice(item);
  return (
    <Animated.View style={style}>
      {notice && (
        <View style={styles.notice}>
          <ThemedIcon width={16} color="mutedForeground">
            <Info />
          </ThemedIcon>
          <Typo size="xs" leading="none" fontColor="mutedForeground">
            {notice}
          </Typo>
        </View>
      )}
      {isPolling ? (
        <LoadingEndingCard width={cardWidth} />
      ) : (
        <EpilogueCard ref={endingCardRef} item={item} cardWidth={cardWidth} animationValue={animationValue} />
      )}
    </Animated.View>
  );
}
