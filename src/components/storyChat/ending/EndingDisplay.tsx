/*
 * Presents one ending card over the whole window with its animation, sharing, library and custom
 * card actions. For a new ending the animation plays first, then the card appears and turns over
 * once by itself; otherwise the card is opened without that effect. The card display hook owns the
 * direction and the stages, and this component feeds it what the user has open so that the card
 * doesn't turn behind a menu. A timer makes sure that a stuck animation can't keep the card away.
 * Closing and data changes are left to the parent.
 */
import X from "lucide-react-native/icons/x";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { hitSlop, layout } from "@/components/common/layouts/layout";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { EndingCard } from "@/components/endingCard/EndingCard";
import type { EndingCardHandle } from "@/components/endingCard/EndingCardCanvasFrontFace";
import { EndingLottieOverlay } from "@/components/endingCard/EndingLottieOverlay";
import { CARD_ASPECT_RATIO, MAX_CARD_WIDTH } from "@/components/endingCard/geometry";
import { LoadingEndingCard } from "@/components/endingCard/LoadingEndingCard";
import {
  FLIP_DELAY,
  GRADIENT_HEIGHT_RATIO,
  getEndingGradientColors,
  getLottieUrl,
  RANK_WIDTH,
  RARITY_WIDTH,
  useEndingCardDisplay,
} from "@/components/endingCard/useEndingCardDisplay";
import { CommentShareBottomSheet } from "@/components/endingShare/CommentShareBottomSheet";
import { type EndingShareAction, useEndingShare } from "@/components/endingShare/useEndingShare";
import { BottomButtons } from "@/components/endings/EndingButtons";
import { EpilogueLibraryBottomSheet } from "@/components/endings/EpilogueLibraryBottomSheet";
import type { CustomEndingCardCostInfo, Epilogue } from "@/features/collectedEndings/records";

/**
 * Kept free on both the left and the right, so 40 is taken off the window's width.
 */
const MARGIN = 20;
/** Space for the close button and the actions, above and below the card. */
const VERTICAL_SPACE = 88;
/** Shows the card even if the animation doesn't load. */
const EFFECT_TIMEOUT_MS = 3000;

/**
 * The centring layer lets touches beside the card through to the backdrop, whose press closes the
 * display; the gradient takes none at all.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: "rgba(0, 0, 0, 0.92)" },
  gradient: { position: "absolute", left: 0, right: 0, bottom: 0, pointerEvents: "none" },
  center: { alignItems: "center", justifyContent: "center", pointerEvents: "box-none" },
  close: { position: "absolute", right: 16 },
});

export type EndingDisplayProps = {
  /**
   * The library counts as available from two cards on: a count of 1 gives false, 2 gives true.
   */
  epilogue: Epilogue;
  /** Plays the animation of a new ending and flips the card. */
  isNew: boolean;
  chatModelIconUrl?: string;
  snapshotId: string;
  storyId: string;
  storyName: string;
  costInfo: CustomEndingCardCostInfo;
  /** A custom card is being generated. */
  showLoadingEndingCard: boolean;
  onPressCustomEndingCard: () => void;
  onClose: () => void;
  onRegenerateEpilogue: () => void;
  /** Another card was selected, or cards were deleted. */
  onCardsChanged: () => void;
  onEndingImageAction: (type: EndingShareAction) => void;
};

/**
 * The smallest of three limits wins: the window's width less the margins, the general maximum, and
 * the width that belongs to the greatest height allowed.
 */
function useCardWidth() {
  const { width, height } = useWindowFrame();
  const { top, bottom } = useSafeAreaInsets();
  // The card is centred, so the larger inset is reserved on both sides. With a height of 800 and
  // insets of 44 and 34, 800 - 2 * (44 + 88) leaves 536.
  const maxHeight = height - 2 * (Math.max(top, bottom) + VERTICAL_SPACE);
  return Math.min(width - 2 * MARGIN, MAX_CARD_WIDTH, maxHeight * CARD_ASPECT_RATIO);
}

/** The ending card with its actions, in full screen. */
export function EndingDisplay({ epilogue, isNew, onClose, ...props }: EndingDisplayProps) {
  const { height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  const width = useCardWidth();
  // Gives the sharing hook access to the drawn card; it is null while the loading card is shown or
  // the card has not appeared yet.
  const card = useRef<EndingCardHandle>(null);
  // Set by the upload button and cleared by a choice in the menu; while true it holds back the
  // automatic turn.
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [isSharing, setSharing] = useState(false);
  const [isLibraryOpen, setLibraryOpen] = useState(false);
  // Remembers that the back has been seen, by the automatic turn or by a press, so the card never
  // turns by itself afterwards.
  const [hasFlipped, setHasFlipped] = useState(false);
  // The primary card is the one displayed, so choosing another takes effect when the parent passes
  // a fresh epilogue. Its numeric ranking is passed on only for a new ending.
  const { primaryEndingCard: shown, title, content, rarity, isEpilogueGenerationError } = epilogue;
  // Turns an optional flag into a strict boolean, so a missing value counts as no error.
  const hasEpilogueError = isEpilogueGenerationError === true;

  // The card starts on its front. The automatic turn needs a new ending, a closed menu and
  // library, and a back not yet seen; any one of these failing switches it off.
  const display = useEndingCardDisplay({
    imageUrl: shown.endingImageUrl,
    blurredImageUrl: shown.blurredEndingImageUrl,
    rarityImageUrl: shown.rarityImageUrl,
    rankImageUrl: shown.clearRankingImageUrl,
    effect: isNew,
    initialDirection: "front",
    autoFlip: isNew && !isMenuOpen && !isLibraryOpen && !hasFlipped,
    autoFlipDelay: FLIP_DELAY,
  });
  // Set during render, so the next pass already has autoFlip off. The check on hasFlipped is what
  // keeps this from rendering endlessly.
  if (display.direction === "back" && !hasFlipped) setHasFlipped(true);
  const { handleLottieNearEnd, handleLottieEnd } = display;
  // Reads the display as it is when the timer fires; a plain function caught by the mount effect
  // would still see showCard from the first render.
  const skipEffect = useEffectEvent(() => {
    // The animation got far enough by itself, or there was none to wait for.
    if (display.showCard) return;
    // Makes the same two calls as the overlay's callbacks, near end before end, so a skipped
    // animation passes through the same stages as a played one.
    handleLottieNearEnd();
    handleLottieEnd();
  });
  // Started once per mount; new props don't extend the wait, and closing the display cancels it.
  useEffect(() => {
    const timer = setTimeout(() => skipEffect(), EFFECT_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, []);

  // A failed epilogue has no text worth passing on, so copying it and sharing it as a comment are
  // both hidden.
  const { handlePressUpload } = useEndingShare({
    content,
    endingCardRef: card,
    hideCopyEpilogue: hasEpilogueError,
    hideShareComment: hasEpilogueError,
    onCommentSheetOpen: () => setSharing(true),
    onEndingImageAction(type) {
      // The menu counts as closed before the action is reported, which lets a pending turn of the
      // card go on.
      setMenuOpen(false);
      props.onEndingImageAction(type);
    },
    storyName: props.storyName,
    title,
  });

  return (
    <Animated.View
      role="dialog"
      aria-label={`엔딩 ${title}`}
      style={[layout.absoluteFill, display.overlayStyle]}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onClose}
        style={[layout.absoluteFill, styles.backdrop]}
      />
      <LinearGradient
        colors={getEndingGradientColors(rarity)}
        style={[styles.gradient, { height: height * GRADIENT_HEIGHT_RATIO }]}
      />
      <View style={[layout.absoluteFill, styles.center]}>
        {props.showLoadingEndingCard ? (
          <LoadingEndingCard width={width} />
        ) : (
          display.showCard && (
            <EndingCard
              key={display.canvasRemountKey}
              ref={card}
              width={width}
              imageUrl={shown.endingImageUrl}
              blurredImageUrl={shown.blurredEndingImageUrl}
              title={title}
              content={hasEpilogueError ? "에필로그를 쓰지 못했어요. 아래에서 다시 만들 수 있어요." : content}
              direction={display.direction}
              onPress={display.onPressCard}
              endingCardCount={{ value: epilogue.endingCardCount }}
              rarity={{ imageUrl: shown.rarityImageUrl, width: RARITY_WIDTH }}
              rank={{
                imageUrl: shown.clearRankingImageUrl,
                width: RANK_WIDTH,
                value: isNew ? shown.clearRanking : undefined,
              }}
              statBadge={{ stats: shown.stats }}
            />
          )
        )}
      </View>
      {display.showLottie && (
        <EndingLottieOverlay
          cardWidth={width}
          lottieUrl={getLottieUrl(rarity)}
          onNearEnd={handleLottieNearEnd}
          onEnd={handleLottieEnd}
        />
      )}
      <ThemedIcon.Pressable
        role="button"
        accessibilityLabel="닫기"
        color="whiteAllMode"
        width={24}
        hitSlop={hitSlop.medium}
        onPress={onClose}
        style={[styles.close, { top: top + 16 }]}
      >
        <X />
      </ThemedIcon.Pressable>
      {display.showCard && (
        <BottomButtons
          isEpilogueError={hasEpilogueError}
          chatModelIconUrl={props.chatModelIconUrl}
          hasEndingCards={epilogue.endingCardCount > 1}
          costInfo={props.costInfo}
          onRegenerateEpilogue={() => {
            // Closes first because the rewritten text is streamed in the chat, where this display
            // would cover it; the parent then swaps the finished card for the streaming view.
            onClose();
            props.onRegenerateEpilogue();
          }}
          onPressUpload={() => {
            // Marks the menu as open along with the request to share, so the card doesn't turn
            // while the user is choosing.
            setMenuOpen(true);
            handlePressUpload();
          }}
          onPressLibrary={() => setLibraryOpen(true)}
          onPressCustomEndingCard={props.onPressCustomEndingCard}
        />
      )}
      {isSharing && (
        <CommentShareBottomSheet
          storyId={props.storyId}
          endingCard={{ ...shown, endingCardId: shown._id, epilogueId: epilogue._id, rarity, title }}
          onDismiss={() => setSharing(false)}
        />
      )}
      {isLibraryOpen && (
        <EpilogueLibraryBottomSheet
          endingCards={epilogue.endingCards}
          primaryCardId={shown._id}
          epilogueId={epilogue._id}
          snapshotId={props.snapshotId}
          endingId={epilogue.baseEndingId}
          onChanged={props.onCardsChanged}
          onDismiss={() => setLibraryOpen(false)}
        />
      )}
    </Animated.View>
  );
}
