/*
 * Connects the current message to the shared situation image view, and offers a button for a
 * message that has no image yet. Both ways read the message and character from context and start
 * generation through useEpisodeChatSituationImage. The button passes through a price confirmation
 * first, while the view receives its handlers, including those for the outcome, from
 * useSituationImageActions. Once hasSituationImage is true, the button is withdrawn.
 */
import { useQueryClient } from "@tanstack/react-query";
import Image from "lucide-react-native/icons/image";
import { StyleSheet } from "react-native";
import { SituationImageView } from "@/components/chat/situationImages/SituationImageView";
import {
  useConfirmSituationImage,
  useSituationImageActions,
} from "@/components/chat/situationImages/useSituationImageActions";
import type { SituationImageVariant } from "@/components/chat/situationImages/variants";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useToast } from "@/components/common/popups/useToast";
import { invalidateStoryCollectedImagesNewStatus } from "@/features/collectedImages/queries";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";
import { EpisodeChatMessageRole } from "@/features/storyChat/records";
import { useEpisodeChatSituationImage } from "@/features/storyChat/useEpisodeChatSituationImage";

function useEpisodeSituationImageActions() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const { message } = useEpisodeChatMessageState();
  // The default covers a message without the field, so the count below is 0 instead of an error on
  // undefined.
  const { _id: messageId, situationImages: images = [] } = message;
  const list = useEpisodeChatMessageListActions();
  const log = useLogEpisodeChatEvent();
  const { onPressGenerateSituationImage, situationImageGenerationCost: pebbitCost } =
    useEpisodeChatSituationImage({ message });
  const event = { messageId, situationImagesCount: images.length, pebbitCost };
  // The outcome events derive the flag from the count: one image gives false, two give true. A
  // press on regenerate doesn't use this value; it sends true whatever the count.
  const endEvent = { ...event, isRegenerate: images.length > 1 };

  return useSituationImageActions({
    type: "story",
    chatId,
    message,
    list,
    onPressRegenerate() {
      log.logClickRegenerateSituationImage({ ...event, isRegenerate: true });
      onPressGenerateSituationImage();
    },
    onPressDownload: log.logClickDownloadSituationImage,
    onDone() {
      log.logGenerateSituationImageDone(endEvent);
      // Collected images are cached per character, so the new-image status is invalidated by
      // characterId, not by chat. The call isn't awaited because nothing here follows on it.
      void invalidateStoryCollectedImagesNewStatus(queryClient, characterInfo.characterId);
    },
    onFailed() {
      toast({ title: "이미지 생성에 실패했어요.\n페빗는 차감되지 않아요" });
      log.logGenerateSituationImageFail(endEvent);
    },
  });
}

export function EpisodeSituationImages({ variant }: { variant: SituationImageVariant }) {
  const { isAdult, isProhibited } = useEpisodeChatDataState().characterInfo;
  const actions = useEpisodeSituationImageActions();
  // Either flag closes regeneration, yet the images themselves are still rendered.
  return <SituationImageView variant={variant} actions={actions} mayRegenerate={!isProhibited && !isAdult} />;
}

/** Generates an image, after confirming the price. */
function useConfirmedGeneration() {
  const { message } = useEpisodeChatMessageState();
  const { onPressGenerateSituationImage, situationImageGenerationCost: cost } = useEpisodeChatSituationImage({
    message,
  });
  const { logClickGenerateSituationImage } = useLogEpisodeChatEvent();
  const confirm = useConfirmSituationImage({ cost, dismissal: "situationImage" });
  // Logging and generation both sit in the callback handed to confirm, so pressing the button
  // alone neither counts as a generation click nor starts one.
  return () =>
    confirm(() => {
      // Without situationImages the length is undefined, and undefined > 0 is false, so such a
      // message is logged as a first generation.
      logClickGenerateSituationImage({
        message,
        isRegenerate: message.situationImages?.length > 0,
        pebbitCost: cost,
      });
      onPressGenerateSituationImage();
    });
}

const styles = StyleSheet.create({ button: { padding: 7, borderRadius: 14 } });

/**
 * Kept apart from GenerateSituationImageButton because hooks can't be called conditionally: here
 * the confirmation and generation hooks run just for messages where the button is offered.
 */
function Button() {
  const { colors } = useColors();
  const generate = useConfirmedGeneration();
  return (
    <Pressable
      role="button"
      accessibilityLabel="상황별 이미지 생성"
      pressedEffect
      hitSlop={8}
      onPress={generate}
      style={[styles.button, { backgroundColor: colors.accent }]}
    >
      <ThemedIcon width={14}>
        <Image />
      </ThemedIcon>
    </Pressable>
  );
}

export function GenerateSituationImageButton() {
  const { message, hasSituationImage } = useEpisodeChatMessageState();
  const { isAdult, isProhibited } = useEpisodeChatDataState().characterInfo;
  const isImageVisible = useEpisodeChatImageSettingStore((state) => state.isImageVisible);
  // All six conditions must hold. Turning images off in the settings also removes the offer, as
  // its result would not be shown.
  const isOffered =
    !message.error &&
    message.role === EpisodeChatMessageRole.ASSISTANT &&
    !isAdult &&
    !isProhibited &&
    isImageVisible &&
    !hasSituationImage;
  // When a condition fails this gives false, which React renders as nothing.
  return isOffered && <Button />;
}
