/*
 * Wires the deletion of the selected image to the caches that still show it. The ids come from the
 * image's own `generatedImageInfo`, and after success the sheet closes and the cached lists and
 * the chat message are brought up to date, in one way for stories and in another for characters.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useRefetchCharacterChatMessage } from "@/features/characterChat/messages/useRefetchCharacterChatMessage";
import { useSituationImageDelete } from "@/features/chat/situationImages/useSituationImageDelete";
import {
  invalidateCharacterCollectedGeneratedImages,
  invalidateCharacterSnapshotCollectedImagesInfo,
  invalidateStoryCollectedGeneratedImages,
  invalidateStorySnapshotCollectedImagesInfo,
} from "@/features/collectedImages/queries";
import { createEpisodeChatMessageListActions } from "@/features/storyChat/messages/createEpisodeChatMessageListActions";
import { unionLogger } from "@/services/unionLogger";
import { useChatImageLibraryContext } from "../ChatImageLibraryContext";

const NAME = "LibraryImageDetailFullScreenSheet";

/** Deletes the picture in view from the room that it was drawn in, which may be another than the reader came from. */
export function useDeleteLibraryImage() {
  const queryClient = useQueryClient();
  // `chatId` stays in `library`, so that the name is free for the image's own chat below.
  const { type, characterId, snapshotId, selectedImage, onCloseImageDetailSheet, ...library } =
    useChatImageLibraryContext();
  // An image without `generatedImageInfo` falls back to the chat of the library.
  const { chatId = library.chatId, messageId = "", imageId = "" } = selectedImage?.generatedImageInfo ?? {};
  const refetchMessage = useRefetchCharacterChatMessage({ chatId });

  function forgetOfStory(deletedId: string) {
    // For a story, the context's `characterId` holds the story's id.
    void invalidateStoryCollectedGeneratedImages({ queryClient, storyId: characterId });
    void invalidateStorySnapshotCollectedImagesInfo({ queryClient, snapshotId });
    // The cached message is edited in place: of images a, b and c, deleting b leaves a and c. A
    // message without images counts as an empty list.
    createEpisodeChatMessageListActions(queryClient, chatId).patchMessageById(
      messageId,
      ({ situationImages = [] }) => ({
        situationImages: situationImages.filter((image) => image.imageId !== deletedId),
      }),
    );
  }

  function forgetOfCharacter() {
    void invalidateCharacterCollectedGeneratedImages({ queryClient, characterId });
    void invalidateCharacterSnapshotCollectedImagesInfo({ queryClient, snapshotId });
    // The deletion has already succeeded here, so a failed refetch is logged and goes no further.
    refetchMessage(messageId).catch((error) =>
      unionLogger.error(`[${NAME}] updateCurrentImage error`, { error, type: NAME }),
    );
  }

  return useSituationImageDelete({
    chatId,
    imageId,
    messageId,
    type,
    onSuccess(deletedId) {
      // Closes through the context directly, so the sheet goes without its slide.
      onCloseImageDetailSheet();
      if (type === "story") forgetOfStory(deletedId);
      else forgetOfCharacter();
    },
  });
}
