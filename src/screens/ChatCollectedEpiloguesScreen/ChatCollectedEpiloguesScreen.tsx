/*
 * Shows the epilogues of one ending, or custom cards of several, as a carousel or a grid. The
 * focused index is shared: swiping the carousel moves it, and pressing a grid item sets it and
 * returns to the carousel. It also picks the epilogue that the title, the gradient, card creation
 * and sharing work on. The view state has to come before the data, because loading takes the
 * focused index. Until the data is ready, a loading, failure or empty view takes the place of both
 * views.
 */
import LayoutGrid from "lucide-react-native/icons/layout-grid";
import Share from "lucide-react-native/icons/share";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getInertProps } from "@/components/common/layers/LayerContext";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { GRADIENT_HEIGHT_RATIO, getEndingGradientColors } from "@/components/endingCard/useEndingCardDisplay";
import { CommentShareBottomSheet } from "@/components/endingShare/CommentShareBottomSheet";
import { useEndingCardShare } from "@/components/endingShare/useEndingShare";
import { CreateCardButton, SquareButton } from "@/components/endings/EndingButtons";
import { CollectedEndingsEmptyComponent } from "@/components/endings/EndingGrid";
import { EndingListHeader } from "@/components/endings/EndingListHeader";
import { useEndingCardGeneration } from "@/components/endings/useEndingCardGeneration";
import { useGetCustomEndingCardCostInfo } from "@/features/collectedEndings/customCards";
import { useGetStory } from "@/features/content/storyQueries";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { EpilogueCarousel } from "./EpilogueCarousel";
import { EpilogueList } from "./EpilogueList";
import { useEpilogueData } from "./useEpilogueData";

const DURATION_MS = 350;

type Options = { isCollectedEnding: boolean; isLegacy?: boolean; paramInitialIndex?: number };

/** Switches between carousel and grid with a fade. */
function useViewTransition({ isCollectedEnding, isLegacy = false, paramInitialIndex = 0 }: Options) {
  // The parameter is only the initial value, so later changes to it don't move the focus.
  const [focusedIndex, setFocusedIndex] = useState(paramInitialIndex);
  // Undefined until the reader switches for the first time. It shows the carousel just as
  // "carousel" does, but also tells that no switch has happened yet.
  const [view, setView] = useState<"carousel" | "grid">();
  // An ending that doesn't count as collected stays in the carousel whatever the view state says.
  const showCarousel = !isCollectedEnding || view !== "grid";
  return {
    showCarousel,
    showGradient: showCarousel && !isLegacy,
    focusedIndex,
    handleCarouselSnap: setFocusedIndex,
    handlePressGridIcon: () => setView("grid"),
    // Both updates land in the same render, so the carousel mounts with the pressed item as its
    // initial index.
    handlePressGridItem(index: number) {
      setFocusedIndex(index);
      setView("carousel");
    },
    fade: {
      // No animation for the first view.
      entering: view && FadeIn.duration(DURATION_MS),
      exiting: FadeOut.duration(DURATION_MS),
    },
  };
}

type Props = {
  isRegenerate: boolean;
  isCreateLoading: boolean;
  disabled: boolean;
  onPressUpload: () => void;
  onPressCreate: () => void;
};

/** The buttons for the focused card. */
function EpilogueBottomArea({
  isRegenerate,
  isCreateLoading,
  disabled,
  onPressUpload,
  onPressCreate,
}: Props) {
  // The cost is read here for the button label, while the screen reads it separately for creating
  // and sharing.
  const { costInfo } = useGetCustomEndingCardCostInfo();
  return (
    <HStack gap={12} ph={16} pt={12} pb={16} alignItems="center">
      <SquareButton label="엔딩 공유" onPress={onPressUpload}>
        <Share />
      </SquareButton>
      <CreateCardButton
        costInfo={costInfo}
        isRegenerate={isRegenerate}
        loading={isCreateLoading}
        disabled={disabled}
        onPress={onPressCreate}
      />
    </HStack>
  );
}

const styles = StyleSheet.create({
  gradient: { position: "absolute", left: 0, right: 0, bottom: 0, pointerEvents: "none" },
  hidden: { opacity: 0 },
});

/** The epilogues of a collected ending, or the hint of an uncollected one. */
export default function ChatCollectedEpiloguesScreen() {
  const { params } = useRootRoute<"ChatCollectedEpiloguesScreen">();
  const { storyId, storyName, endingId } = params;
  const window = useWindowFrame();
  // Stays 0 until the first layout, so the carousel has to cope with a height of 0 at first.
  const [contentHeight, setContentHeight] = useState(0);
  // Custom cards come without an endingId and count as collected. A collected ending that is
  // legacy doesn't, so it has no grid view.
  const view = useViewTransition({
    isCollectedEnding: !params.endingId || (params.isCollected && !params.isLegacy),
    isLegacy: params.isLegacy,
    paramInitialIndex: params.initialIndex,
  });
  // Gets the unclamped index, since the number of epilogues is known only from its result.
  const data = useEpilogueData(params, view.focusedIndex);
  const { epilogues, cardMode, isCollectedEnding, failure, retry } = data;
  // Keeps the index inside the list: index 5 with 3 epilogues becomes 2. For an empty list the
  // minimum is -1, which is raised to 0, and the focused epilogue is then undefined.
  const focusedIndex = Math.max(0, Math.min(view.focusedIndex, epilogues.length - 1));
  const focusedEpilogue = epilogues[focusedIndex];
  // Without `endingId` the list has custom cards of different endings.
  const endingName = endingId ? params.endingName : (focusedEpilogue?.title ?? params.endingName);

  const { character } = useGetStory({ storyId });
  const userProfile = useUserProfileStore((state) => state.userProfile);
  const { costInfo } = useGetCustomEndingCardCostInfo();
  // Both hooks get the same focused epilogue, so creating and sharing act on the card that the
  // reader is looking at.
  const shared = { character, costInfo, endingId, focusedEpilogue, userProfile };
  const creation = useEndingCardGeneration({ ...shared, storyId });
  const share = useEndingCardShare({ ...shared, endingName, storyName });

  // Stays true while there is no focused epilogue. The create button is then disabled by its own
  // check.
  const hasActions = isCollectedEnding && focusedEpilogue?.isLegacy !== true;
  const card = focusedEpilogue?.primaryEndingCard;

  // Used whenever the screen isn't ready, so it also covers a finished load without epilogues.
  const getPlaceholder = () => {
    if (data.isLoading) return <ListLoading />;
    return failure ? <ListFailure onRetry={retry} /> : <CollectedEndingsEmptyComponent />;
  };
  // The sort label is the key, so a new order remounts the carousel and its initial index is
  // applied again. For a legacy epilogue the buttons are made inert and transparent but stay in
  // the layout, so the measured height of the carousel doesn't jump while swiping between cards.
  const carousel = (
    <>
      <View style={layout.flex} onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
        <EpilogueCarousel
          key={data.sortLabel}
          epilogues={epilogues}
          initialIndex={focusedIndex}
          containerHeight={contentHeight}
          cardMode={cardMode}
          endingCardRef={share.endingCardRef}
          focusedIndex={focusedIndex}
          onEndReached={data.handleEndReached}
          onSnapToItem={view.handleCarouselSnap}
        />
      </View>
      {isCollectedEnding && (
        <View {...getInertProps(!hasActions)} style={!hasActions && styles.hidden}>
          <EpilogueBottomArea
            isRegenerate={creation.isRegenerate}
            isCreateLoading={creation.isCreateLoading}
            disabled={!focusedEpilogue}
            onPressUpload={share.handlePressUpload}
            onPressCreate={creation.handlePressCreate}
          />
        </View>
      )}
    </>
  );
  // Gets a retry only when a further page has failed, since the epilogues loaded so far can still
  // be shown then.
  const grid = (
    <EpilogueList
      epilogues={epilogues}
      focusedIndex={focusedIndex}
      onPressItem={view.handlePressGridItem}
      onEndReached={data.handleEndReached}
      onRetry={failure === "next" ? retry : undefined}
    />
  );
  // Includes the focused epilogue, so the code that depends on this can read its fields without
  // another check.
  const isReady = focusedEpilogue && data.isReady;
  // The gradient is rendered first and so lies behind the rest. The key of the animated view
  // changes with the kind of view, which mounts the new one while the old one fades out. Both fill
  // the same area and overlap, so neither pushes the other aside. The comment sheet needs a card
  // as well as an epilogue, because it combines the fields of both.
  return (
    <ScreenLayout>
      {view.showGradient && isReady && (
        <LinearGradient
          colors={getEndingGradientColors(focusedEpilogue.rarity ?? params.rarity)}
          style={[styles.gradient, { height: window.height * GRADIENT_HEIGHT_RATIO }]}
        />
      )}
      <TopNavigation back title={endingName} />
      <VStack ph={16} pt={8} pb={4}>
        <EndingListHeader
          title="엔딩 카드"
          totalCount={data.totalCount}
          sortLabel={data.sortLabel}
          showControls={cardMode !== "uncollected"}
          onPressSortOrder={data.handlePressSortOrder}
        >
          {isCollectedEnding && view.showCarousel && (
            <ThemedIcon.Pressable
              width={24}
              accessibilityRole="button"
              accessibilityLabel="모아 보기"
              hitSlop={8}
              onPress={view.handlePressGridIcon}
            >
              <LayoutGrid />
            </ThemedIcon.Pressable>
          )}
        </EndingListHeader>
      </VStack>
      <View style={layout.flex}>
        {isReady ? (
          <Animated.View key={String(view.showCarousel)} {...view.fade} style={layout.absoluteFill}>
            {view.showCarousel ? carousel : grid}
          </Animated.View>
        ) : (
          getPlaceholder()
        )}
      </View>
      {share.isCommentSheetOpen && focusedEpilogue && card && (
        <CommentShareBottomSheet
          storyId={storyId}
          endingCard={{
            ...card,
            endingCardId: card._id,
            epilogueId: focusedEpilogue._id,
            rarity: focusedEpilogue.rarity,
            title: focusedEpilogue.title,
          }}
          onDismiss={() => share.setIsCommentSheetOpen(false)}
        />
      )}
    </ScreenLayout>
  );
}
