/*
 * Places a bar of actions over the bottom of the ending display and fades it in. If the epilogue
 * failed, regenerating it is the only action offered. Otherwise the bar offers sharing, the image
 * library if there are cards, and the making of a custom card. It holds no state and leaves each
 * press to the parent's callbacks.
 */
import Images from "lucide-react-native/icons/images";
import Share from "lucide-react-native/icons/share";
import { StyleSheet } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { Image } from "@/components/common/images/Image";
import { FADE_DURATION, PADDING_HORIZONTAL } from "@/components/endingCard/endingDisplay";
import type { CustomEndingCardCostInfo } from "@/features/collectedEndings/records";
import { CreateCardButton } from "./CreateCardButton";
import { SquareButton } from "./SquareButton";

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: PADDING_HORIZONTAL,
    right: PADDING_HORIZONTAL,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
  },
});

type Props = {
  isEpilogueError: boolean;
  /**
   * Shown as a small icon on the regenerate button; without it the button has only its label.
   */
  chatModelIconUrl?: string;
  /**
   * Decides two things: whether the library button appears, and whether the create button speaks
   * of making a first card or another one.
   */
  hasEndingCards: boolean;
  costInfo: CustomEndingCardCostInfo;
  onRegenerateEpilogue: () => void;
  onPressUpload: () => void;
  onPressLibrary: () => void;
  onPressCustomEndingCard: () => void;
};

/** What can be done with an ending on the full-screen display. */
export function BottomButtons({
  isEpilogueError,
  chatModelIconUrl,
  hasEndingCards,
  costInfo,
  onRegenerateEpilogue,
  onPressUpload,
  onPressLibrary,
  onPressCustomEndingCard,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  // The bar floats 16 above the safe area, so an inset of 34 puts it 50 from the bottom. It is
  // positioned absolutely and takes no room in the layout, so content beneath must leave space for
  // it.
  return (
    <Animated.View entering={FadeIn.duration(FADE_DURATION)} style={[styles.bar, { bottom: bottom + 16 }]}>
      {isEpilogueError ? (
        <Button
          size="large"
          flex={1}
          label="에필로그 재생성"
          LeftElement={chatModelIconUrl ? <Image uri={chatModelIconUrl} width={14} height={14} /> : undefined}
          onPress={onRegenerateEpilogue}
        />
      ) : (
        <>
          <SquareButton label="엔딩 공유" onPress={onPressUpload}>
            <Share />
          </SquareButton>
          {hasEndingCards && (
            <SquareButton label="엔딩 이미지 목록" onPress={onPressLibrary}>
              <Images />
            </SquareButton>
          )}
          <CreateCardButton
            costInfo={costInfo}
            isRegenerate={hasEndingCards}
            onPress={onPressCustomEndingCard}
          />
        </>
      )}
    </Animated.View>
  );
}
