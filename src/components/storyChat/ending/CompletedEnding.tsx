/*
 * Shows a finished ending inside the chat as a small card with its epilogue, and opens the same
 * ending in full screen. A press opens it plainly, while an ending marked as new in the epilogue
 * store opens by itself with its animation once the screen is focused. Custom card generation
 * comes from a shared hook, whose loading flag replaces the card in both places. Card changes go
 * back to the parent, which fetches the message again. Analytics events share one set of room and
 * ending properties.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { darkTheme, ThemeContext, useTheme } from "@/components/common/design/theme/ThemeContext";
import { ImpressionTrackingView } from "@/components/common/impressions/ImpressionTrackingView";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { LAYER_BAND } from "@/components/common/layers/layersStore";
import { EndingCardFrontFace } from "@/components/endingCard/EndingCardFrontFace";
import { LoadingEndingCard } from "@/components/endingCard/LoadingEndingCard";
import { useSkiaImageCache } from "@/components/endingCard/skiaCaches";
import { useCustomEndingCard } from "@/components/endings/useCustomEndingCard";
import {
  getCustomEndingCardPrice,
  useGetCustomEndingCardCostInfo,
} from "@/features/collectedEndings/customCards";
import type { Epilogue } from "@/features/collectedEndings/records";
import { getStoryProperties } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpilogueStore } from "@/features/storyChat/endings";
import type { ChatMessage } from "@/features/storyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { EndingDisplay } from "./EndingDisplay";
import { EpilogueText } from "./StreamingEpilogue";

/** Analytics events of an ending. */
function useLogEnding(epilogue: Partial<Epilogue>) {
  // Only needed for is_free, which is true when the computed price is exactly 0.
  const { costInfo } = useGetCustomEndingCardCostInfo();
  const room = useEpisodeChatDataState();
  // Lets later click events name the impression they followed; null until the ending has been
  // seen.
  const firstImpressionId = useRef<string | null>(null);
  // Extra properties are spread last and win over the common ones, as imp_id does for an
  // impression.
  const log = (name: string, more?: object) => {
    // The two renamed properties are taken out only to keep them from the event.
    const { visibility: _visibility, character_category: _category, ...story } = getStoryProperties(room);
    Analytics.logEvent(name, {
      ...story,
      chat_id: room.chatId,
      ending_grade: epilogue.rarity,
      ending_id: epilogue.baseEndingId,
      ending_name: epilogue.title,
      feature_name: "story_ending",
      image_gen_count: epilogue.endingCardCount,
      imp_id: firstImpressionId.current,
      is_for_funnel: false,
      is_free: getCustomEndingCardPrice(costInfo) === 0,
      ...more,
    });
  };
  return {
    logImpression(impressionId: string) {
      // Keeps the first id; a later impression would be logged under its own id without replacing
      // it.
      firstImpressionId.current ??= impressionId;
      log("imp_story_ending", { imp_id: impressionId });
    },
    logEndingImageAction: (type: string) => log("click_story_ending_image_action", { action_type: type }),
    logCreateEndingImage: () =>
      log("click_story_create_ending_image", { ending_rank: epilogue.endingCardCount }),
  };
}

const CARD_WIDTH = 168;
/**
 * How long the ending must stay in view before its impression counts; triggerOnce then stops
 * further ones.
 */
const IMPRESSION_MS = 1000;

const styles = StyleSheet.create({ card: { alignSelf: "center" } });

type Props = {
  message: ChatMessage;
  epilogue: Epilogue;
  /**
   * Used after a custom card request and after changes in the card library, since both alter what
   * the message holds.
   */
  onRefetchMessage: () => void;
  onRegenerate: () => void;
};

/** The ending's card and text, once the epilogue is complete. */
export function CompletedEnding({ message, epilogue, onRefetchMessage, onRegenerate }: Props) {
  const navigation = useRootNavigation();
  const { characterInfo, chatModels, currentChatModel, snapshotId } = useEpisodeChatDataState();
  // Undefined means closed. Keeping isNew in the same state ties the animation to the way the
  // display was opened: false from a press, true from a reveal.
  const [display, setDisplay] = useState<{ isNew: boolean }>();
  const isFocused = useIsScreenFocused();
  // The overlay gets a copy of this theme switched to dark, while the part in the chat keeps the
  // room's theme.
  const theme = useTheme();
  // At most one message is new at a time, because the store holds a single id.
  const isNew = useEpilogueStore(({ newMessageId }) => newMessageId === message._id);
  const { characterId: storyId, characterName: storyName } = characterInfo;
  // The card exists here because the parent checks for it first. An epilogue that failed can still
  // have one; then the text is left empty and a button to write it again appears.
  const { primaryEndingCard: card, isEpilogueGenerationError, endingCardCount } = epilogue;

  const log = useLogEnding(epilogue);
  // Tracks the loading of the card's image so that the custom card hook knows when it is still
  // pending.
  const { isLoading: isImagesLoading } = useSkiaImageCache(card.endingImageUrl);
  // Also handed to the custom card hook, which can thereby close the full-screen display.
  const close = () => setDisplay(undefined);
  // Rearranges the epilogue and its primary card into the shape the hook takes, with _id also
  // given as id. The returned loading flag drives both the small card and the full-screen one.
  const { costInfo, handlePressCustomEndingCard, showLoadingEndingCard } = useCustomEndingCard({
    endingCard: {
      imageUrl: card.endingImageUrl,
      blurredImageUrl: card.blurredEndingImageUrl,
      rarity: { value: epilogue.rarity, imageUrl: card.rarityImageUrl },
      rank: { imageUrl: card.clearRankingImageUrl },
      stats: card.stats,
    },
    epilogue: { ...epilogue, id: epilogue._id },
    generationInfo: {
      customEndingCardRequestId: message.customEndingCardRequestId,
      onClickCreateEndingImage: log.logCreateEndingImage,
      onClose: close,
      onRefetchMessage,
      snapshotId,
      storyId,
      storyName,
    },
    isImagesLoading,
  });

  // Clears the mark first, so mounting this message again doesn't replay the reveal. The display
  // keeps its own isNew, so clearing the store doesn't stop the animation. The parent's check for
  // a missed epilogue is unaffected, since this message already has one.
  const reveal = useEffectEvent(() => {
    useEpilogueStore.getState().change({ newMessageId: undefined });
    setDisplay({ isNew: true });
  });
  // Both must hold: an ending finished while another screen is in front waits and is revealed on
  // return. After the reveal isNew turns false and the effect runs again without doing anything.
  useEffect(() => {
    if (isNew && isFocused) reveal();
  }, [isNew, isFocused]);

  // The model that wrote the message may no longer be in the list; then the room's current model
  // provides the icon.
  const model = chatModels.find(({ _id }) => _id === message.chatModelId) ?? currentChatModel;
  return (
    <ImpressionTrackingView
      viewTime={IMPRESSION_MS}
      triggerOnce
      onChange={(inView: boolean, id?: string) => inView && id && log.logImpression(id)}
    >
      <VStack gap={24}>
        <Pressable
          role="button"
          accessibilityLabel={`엔딩 카드 ${epilogue.title} 크게 보기`}
          pressedEffect
          onPress={() => setDisplay({ isNew: false })}
          style={styles.card}
        >
          {showLoadingEndingCard ? (
            <LoadingEndingCard width={CARD_WIDTH} lottieWidth={87} text={null} shadow={false} />
          ) : (
            <EndingCardFrontFace
              width={CARD_WIDTH}
              imageUrl={card.endingImageUrl}
              endingCardCount={{ value: endingCardCount, bottom: 10, right: 8 }}
              rarity={{ imageUrl: card.rarityImageUrl, width: 70 }}
              rank={{ imageUrl: card.clearRankingImageUrl, width: 28 }}
            />
          )}
        </Pressable>
        <EpilogueText title={epilogue.title} content={isEpilogueGenerationError ? "" : epilogue.content} />
        <HStack justifyContent="center" gap={8} ph={16}>
          {isEpilogueGenerationError && (
            <Button size="default" label="에필로그 재생성" onPress={onRegenerate} />
          )}
          <Button
            size="default"
            variant="outline"
            label="엔딩 컬렉션 보기"
            onPress={() =>
              navigation.navigate("ChatCollectedEndingsScreen", { snapshotId, storyId, storyName })
            }
          />
        </HStack>
      </VStack>
      <ThemeContext value={{ ...theme, isDark: true, theme: darkTheme }}>
        <LayerPortal isOpen={display !== undefined} onClose={close} band={LAYER_BAND.page} fades>
          <EndingDisplay
            epilogue={epilogue}
            isNew={display?.isNew ?? false}
            chatModelIconUrl={model.assets.icon.default}
            costInfo={costInfo}
            showLoadingEndingCard={showLoadingEndingCard}
            onPressCustomEndingCard={handlePressCustomEndingCard}
            snapshotId={snapshotId}
            storyId={storyId}
            storyName={storyName}
            onCardsChanged={onRefetchMessage}
            onClose={close}
            onRegenerateEpilogue={onRegenerate}
            onEndingImageAction={log.logEndingImageAction}
          />
        </LayerPortal>
      </ThemeContext>
    </ImpressionTrackingView>
  );
}
