/*
 * Connects character chat messages to the shared situation image code, both for requesting a
 * picture and for showing it. The generate hook checks the message and the balance, marks the
 * matching guide as seen and sends the request once the price is confirmed. The view uses the same
 * function to regenerate, and adds the list updates, the analytics and the refresh of the
 * collected images flag.
 */
import { useQueryClient } from "@tanstack/react-query";
import { SituationImageView } from "@/components/chat/situationImages/SituationImageView";
import {
  useConfirmSituationImage,
  useSituationImageActions,
} from "@/components/chat/situationImages/useSituationImageActions";
import { useCharacterChatLogic } from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import {
  useCharacterChatMessageListActions,
  useRefetchCharacterChatMessage,
} from "@/features/characterChat/messages";
import {
  useGenerateSituationImageGuideStore,
  useRerollSituationImageGuideStore,
} from "@/features/characterChat/preferences";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { useRequestSituationImage, useSituationImageCost } from "@/features/chat/situationImages";
import { invalidateCharacterCollectedImagesNewStatus } from "@/features/collectedImages/queries";
import { Analytics } from "@/services/analytics/Analytics";
import { navigationRef } from "@/services/navigation/navigationRef";

type Options = { chatId: string; message: CharacterChatMessage };

/**
 * Generating and regenerating have separate guides, so using one leaves the other to be shown. The
 * stores are read with `getState`, which subscribes no component, and a flag that is already set
 * isn't written again.
 */
function markGuideAsSeen(isRegeneration: boolean) {
  const generateGuide = useGenerateSituationImageGuideStore.getState();
  const regenerateGuide = useRerollSituationImageGuideStore.getState();
  if (isRegeneration) {
    if (!regenerateGuide.isRerollGuideBlocked) regenerateGuide.setRerollGuideBlocked(true);
  } else if (!generateGuide.isGenerateGuideBlocked) generateGuide.setGenerateGuideBlocked(true);
}

/** Generates an image, after checking the balance and confirming the price. */
export function useGenerateCharacterChatSituationImage({ chatId, message }: Options) {
  const list = useCharacterChatMessageListActions(chatId);
  const { cost, checkCanRequest, requestImage } = useRequestSituationImage({
    type: "character",
    chatId,
    list,
  });
  const confirm = useConfirmSituationImage({ cost, dismissal: "characterGenerateSituationImage" });
  const { _id, role, situationImages = [] } = message;
  // The order matters: a message that fails the checks marks no guide as seen and opens no
  // confirmation.
  return function generate() {
    // Opening messages don't show images.
    if (!_id || role !== "assistant" || !checkCanRequest(_id)) return;
    // Every entry counts, whatever its status: a message whose one image failed has length 1 and
    // is treated as a regeneration.
    markGuideAsSeen(situationImages.length > 0);
    // The request sits in the callback, so asking for confirmation doesn't send it by itself.
    confirm(() => requestImage(_id));
  };
}

export function ChatSituationImageView({ message }: { message: CharacterChatMessage }) {
  const queryClient = useQueryClient();
  const { character, chatId } = useCharacterChatSocket();
  const { editingMessageId, deleteSelectedId } = useCharacterChatLogic();
  const { patchMessageById } = useCharacterChatMessageListActions(chatId);
  const refetchMessageById = useRefetchCharacterChatMessage({ chatId });
  const generate = useGenerateCharacterChatSituationImage({ chatId, message });
  const cost = useSituationImageCost();

  // The image count and cost are those of the current render, so they describe the message as it
  // was when pressed.
  const logRegenerate = () =>
    Analytics.logEvent("click_regenerate_btn", {
      character_genre: character.genre?.name,
      character_id: character._id,
      character_name: character.name,
      character_target: character.target,
      chat_id: message.chatId,
      creator_id: character.creator.zorliUid,
      creator_name: character.creator.nickname,
      fe_msg_id: message._id,
      feature_menu: "character",
      feature_name: "real_time_image",
      is_adult: false,
      is_owner: character.isMyContent,
      is_regenerate: true,
      is_supermode: false,
      msg_id: message._id,
      prompt_category: "",
      screen_name: navigationRef.getCurrentRoute()?.name,
      service_detail: "situation_img_gen",
      situation_images: message.situationImages?.length ?? 0,
      total_pebbit_count: cost,
      visibility: character.visibility,
    });

  // Used for finished and for deleted images, since both change the collection that the flag
  // describes. `void` marks the promise as deliberately not awaited.
  const updateNewFlag = () => void invalidateCharacterCollectedImagesNewStatus(queryClient, character._id);
  const actions = useSituationImageActions({
    type: "character",
    chatId,
    message,
    list: { patchMessageById, refetchMessageById },
    // The event counts presses rather than requests: it is logged without waiting for the
    // confirmation.
    onPressRegenerate() {
      generate();
      logRegenerate();
    },
    onDone: updateNewFlag,
    onDeleted: updateNewFlag,
  });
  // Editing or deleting any message in the room hides the controls here, not just on the message
  // concerned.
  return (
    <SituationImageView
      variant="character"
      actions={actions}
      mayRegenerate={character.status === "active"}
      hasControls={editingMessageId === null && deleteSelectedId === null}
    />
  );
}
