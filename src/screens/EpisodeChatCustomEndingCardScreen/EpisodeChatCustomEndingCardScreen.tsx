/*
 * Orders a custom ending card for one epilogue, shows its progress and lets the user share the
 * result, look through the epilogue's cards or order another. `useCustomCard` loads the epilogue
 * first, then generates unless a request already exists, and polls the status of that request. The
 * screen turns its flags into a loading, failed or finished card. Route params supply the images
 * until the epilogue has loaded. `startedRequests` lives outside the component, so opening the
 * screen again with the same callback doesn't order twice.
 */
import { useQueryClient } from "@tanstack/react-query";
import ImageOff from "lucide-react-native/icons/image-off";
import Images from "lucide-react-native/icons/images";
import Share from "lucide-react-native/icons/share";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { EndingCard } from "@/components/endingCard/EndingCard";
import { CARD_ASPECT_RATIO, CARD_RADIUS, MAX_CARD_WIDTH } from "@/components/endingCard/geometry";
import { LoadingEndingCard } from "@/components/endingCard/LoadingEndingCard";
import {
  getEndingGradientColors,
  RANK_WIDTH,
  RARITY_WIDTH,
} from "@/components/endingCard/useEndingCardDisplay";
import { CommentShareBottomSheet } from "@/components/endingShare/CommentShareBottomSheet";
import { useEndingCardShare } from "@/components/endingShare/useEndingShare";
import { CreateCardButton, SquareButton } from "@/components/endings/EndingButtons";
import { EpilogueLibraryBottomSheet } from "@/components/endings/EpilogueLibraryBottomSheet";
import {
  useEndingCardGenerationDialog,
  useExplainCardError,
} from "@/components/endings/useEndingCardGeneration";
import {
  useCustomEndingCardStatusPolling,
  useGenerateCustomEndingCard,
  useGetCustomEndingCardCostInfo,
} from "@/features/collectedEndings/customCards";
import { collectedEndingsQueryKeys, useGetCollectedEpilogue } from "@/features/collectedEndings/queries";
import { useGetStory } from "@/features/content/storyQueries";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

type Options = {
  storyId: string;
  snapshotId: string;
  epilogueId: string;
  /**
   * Runs after an order succeeds and on `reload`, and its identity marks the order in
   * `startedRequests`. A caller must pass a new function for each new order, since a known one
   * starts nothing when the screen opens.
   */
  onRequested: () => void;
};

/** Callbacks that have already ordered a card. The browser's forward button opens the screen with the same one. */
const startedRequests = new WeakSet<Options["onRequested"]>();

/** Orders a card when the screen opens, unless one is already being generated. */
function useCustomCard({ storyId, snapshotId, epilogueId, onRequested }: Options) {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  // `_def` is the key without the ids. TanStack Query matches keys by prefix, so this marks the
  // epilogue queries of all snapshots as stale and refetches those in use.
  const reloadEpilogue = () =>
    void queryClient.invalidateQueries({ queryKey: collectedEndingsQueryKeys.getCollectedEpilogue._def });
  const explainError = useExplainCardError({ onLeave: () => navigation.goBack() });
  const { epilogue, isFetching } = useGetCollectedEpilogue({ snapshotId, epilogueId });
  const { generate, isPending, requestId } = useGenerateCustomEndingCard({
    storyId,
    epilogueId,
    onSuccess: onRequested,
    onError: explainError,
  });
  // A request made on this screen comes first; the epilogue's own covers a card that was ordered
  // before the screen opened.
  const { imageUrl, isCompleted, isFailed, isPolling } = useCustomEndingCardStatusPolling({
    epilogueId,
    requestId: requestId ?? epilogue?.requestId,
  });

  // An effect event reads the latest `epilogue` and callback without making them dependencies. The
  // callback is recorded before `generate`, because each refetch flips `isFetching` and runs the
  // effect again, and the set then stops a second order. It is recorded even when a request
  // exists, so that visit won't order by itself later.
  const start = useEffectEvent(() => {
    if (startedRequests.has(onRequested)) return;
    startedRequests.add(onRequested);
    if (!epilogue?.requestId) generate();
  });
  // Waits for the fetch to end, since a cached epilogue may lack a `requestId` that the server
  // already has.
  useEffect(() => {
    if (!isFetching) start();
  }, [isFetching]);

  // While the epilogue counts one card, a completed status supplies the returned `imageUrl`; at a
  // count of 2 it is the primary card's. `hasFailed` is held back while a new order is being sent,
  // because the polled status may still be that of the failed request.
  const { primaryEndingCard } = epilogue ?? {};
  return {
    epilogue,
    /** Refetches the epilogue here and in the chat room. */
    reload() {
      reloadEpilogue();
      onRequested();
    },
    generate,
    isGenerating: isPending || isPolling,
    hasFailed: isFailed && !isPending,
    /** The status has the new image before the epilogue has been refetched. */
    imageUrl: isCompleted && epilogue?.endingCardCount === 1 ? imageUrl : primaryEndingCard?.endingImageUrl,
  };
}

/** The card is light in both themes. */
const TEXT_COLOR = "#85837D";

const errorCardStyles = StyleSheet.create({
  card: {
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    borderRadius: CARD_RADIUS,
    backgroundColor: "#E5E5E1",
    boxShadow: "10px 20px 34px rgba(0, 0, 0, 0.25)",
  },
});

/**
 * Takes the place of the ending card at the same width, and derives its height from the shared
 * ratio of width to height.
 */
const ErrorCard = ({ width }: { width: number }) => (
  <View style={[errorCardStyles.card, { width, height: width / CARD_ASPECT_RATIO }]}>
    <ImageOff size={24} color={TEXT_COLOR} />
    <Typo size="sm" weight="medium" textAlign="center" style={{ color: TEXT_COLOR }}>
      {"이미지 생성에 실패했어요.\n페빗는 차감되지 않아요."}
    </Typo>
  </View>
);

/**
 * Kept free on both sides, so a window 390 wide leaves at most 350 for the card.
 */
const MARGIN = 20;
/** Space for the card's shadow. */
const SHADOW = 32;

/**
 * The gradient is taken out of the layout and ignores touches, so it neither moves the content nor
 * blocks the buttons at the bottom.
 */
const styles = StyleSheet.create({
  gradient: { position: "absolute", left: 0, right: 0, bottom: 0, height: 272, pointerEvents: "none" },
  center: { flex: 1, alignItems: "center", justifyContent: "center" },
});

/** Generates a custom card for an epilogue. */
export default function EpisodeChatCustomEndingCardScreen() {
  const { params } = useRootRoute<"EpisodeChatCustomEndingCardScreen">();
  const { storyId, storyName, snapshotId, epilogueId, endingId, title, content, rarity } = params;
  const window = useWindowFrame();
  const { character } = useGetStory({ storyId });
  const userProfile = useUserProfileStore((state) => state.userProfile);
  const { costInfo } = useGetCustomEndingCardCostInfo();
  const customCard = useCustomCard({
    storyId,
    snapshotId,
    epilogueId,
    onRequested: params.onCustomEndingCardRequested,
  });
  const { epilogue } = customCard;
  // Further orders go through this dialog first, unlike the one at opening, which `useCustomCard`
  // starts by itself.
  const confirm = useEndingCardGenerationDialog({ onConfirm: customCard.generate });
  const share = useEndingCardShare({
    character,
    costInfo,
    endingId,
    endingName: title,
    focusedEpilogue: epilogue,
    storyName,
    userProfile,
  });
  const [direction, setDirection] = useState<"front" | "back">("front");
  // The button that opens the library appears from the second card on. A missing count is read as
  // 1, so it stays hidden while the epilogue loads.
  const [isLibraryOpen, setLibraryOpen] = useState(false);
  // Zero means not measured yet. The card waits for `onLayout`, because at 0 the height limit
  // below would come out as a negative width.
  const [contentHeight, setContentHeight] = useState(0);
  // The tightest of three limits wins: the window's width, the fixed maximum and the free height
  // turned into a width. With a window 390 wide and a measured height of 532, that is the smallest
  // of 350, `MAX_CARD_WIDTH` and 500 times the ratio.
  const width = Math.min(
    window.width - 2 * MARGIN,
    MAX_CARD_WIDTH,
    (contentHeight - SHADOW) * CARD_ASPECT_RATIO,
  );
  // Undefined until the epilogue has loaded. Both bottom sheets need its `_id` and stay unrendered
  // until then, even if their open flag is set.
  const card = epilogue?.primaryEndingCard;

  return (
    <ScreenLayout>
      <LinearGradient colors={getEndingGradientColors(rarity)} style={styles.gradient} />
      <TopNavigation back title="나만의 엔딩 카드" />
      <View
        style={[layout.flex, styles.center]}
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
      >
        {contentHeight > 0 &&
          (customCard.isGenerating ? (
            <LoadingEndingCard width={width} />
          ) : customCard.hasFailed ? (
            <ErrorCard width={width} />
          ) : (
            <EndingCard
              ref={share.endingCardRef}
              width={width}
              imageUrl={customCard.imageUrl ?? params.imageUrl}
              blurredImageUrl={card?.blurredEndingImageUrl ?? params.blurredImageUrl}
              title={title}
              content={content}
              direction={direction}
              onPress={() => setDirection(direction === "front" ? "back" : "front")}
              endingCardCount={{ value: epilogue?.endingCardCount }}
              rarity={{ imageUrl: params.rarityImageUrl, width: RARITY_WIDTH }}
              rank={{ imageUrl: params.rankImageUrl, width: RANK_WIDTH }}
              statBadge={{ stats: params.stats }}
            />
          ))}
      </View>
      <HStack gap={8} ph={16} pt={12} pb={16} alignItems="center">
        <SquareButton
          label="엔딩 공유"
          disabled={customCard.isGenerating || customCard.hasFailed}
          onPress={share.handlePressUpload}
        >
          <Share />
        </SquareButton>
        {(epilogue?.endingCardCount ?? 1) > 1 && (
          <SquareButton
            label="엔딩 이미지 목록"
            disabled={customCard.isGenerating}
            onPress={() => setLibraryOpen(true)}
          >
            <Images />
          </SquareButton>
        )}
        <CreateCardButton
          costInfo={costInfo}
          isRegenerate={(epilogue?.endingCardCount ?? 1) > 1 || customCard.hasFailed}
          loading={customCard.isGenerating}
          disabled={customCard.isGenerating}
          onPress={confirm}
        />
      </HStack>
      {share.isCommentSheetOpen && card && (
        <CommentShareBottomSheet
          storyId={storyId}
          endingCard={{ ...card, endingCardId: card._id, epilogueId, rarity, title }}
          onDismiss={() => share.setIsCommentSheetOpen(false)}
        />
      )}
      {isLibraryOpen && epilogue && card && (
        <EpilogueLibraryBottomSheet
          endingCards={epilogue.endingCards}
          primaryCardId={card._id}
          epilogueId={epilogueId}
          snapshotId={snapshotId}
          endingId={endingId}
          onChanged={customCard.reload}
          onDismiss={() => setLibraryOpen(false)}
        />
      )}
    </ScreenLayout>
  );
}
