/*
 * Starts the drawing of a picture for an answer and keeps the message's image list in step with
 * the request. A press checks for a running picture and for the balance, then the mutation adds a
 * placeholder, which is swapped for the real request id or taken out on failure. The list in the
 * query cache is the shared state: the press reads it and each mutation step edits it.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { SituationImage } from "@/features/chat/records";
import { PENDING_REQUEST_ID } from "@/features/chat/situationImages/constants";
import { usePostGenerateSituationImage } from "@/features/chat/situationImages/usePostGenerateSituationImage";
import { GEN_IMAGE_DEFAULT_PEBBIT_COST } from "@/features/storyChat/constants";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import { useEpisodeChatStore } from "@/features/storyChat/preferences/useEpisodeChatStore";
import type { ChatMessage } from "@/features/storyChat/records";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";
import { useGetPebbitCosts } from "@/features/wallet/useGetPebbitCosts";
import { useGetPebbitInfo } from "@/features/wallet/useGetPebbitInfo";

/**
 * Stands in until the server has given a request id. Its status "running" also makes the check for
 * a running picture reject another press during that time.
 */
const PLACEHOLDER: SituationImage = { requestId: PENDING_REQUEST_ID, status: "running" };
const isPlaceholder = ({ requestId }: SituationImage) => requestId === PENDING_REQUEST_ID;

/**
 * Marks the guide that fits this press as seen: the reroll one if the answer already has pictures,
 * otherwise the generate one. The flags are checked first to spare a needless write to storage.
 */
function noteFirstUse(hasImages: boolean) {
  const state = useEpisodeChatStore.getState();
  if (hasImages) {
    if (!state.hasSeenRerollSituationImageGuide) state.setHasSeenRerollSituationImageGuide();
  } else if (!state.hasSeenGenerateSituationImageGuide) state.setHasSeenGenerateSituationImageGuide();
}

/** Has a picture drawn for an answer, and tells the price. */
export function useEpisodeChatSituationImage({ message }: { message: ChatMessage }) {
  const queryClient = useQueryClient();
  const { chatId } = useEpisodeChatDataState();
  const { getMessageById, patchMessageById, refetchMessageById } = useEpisodeChatMessageListActions();
  const { data: costs } = useGetPebbitCosts();
  const { quantity, isPending } = useGetPebbitInfo();
  const explainShortBalance = useExplainShortBalance();
  // Until the costs have loaded, the default serves both as the displayed price and in the balance
  // check.
  const situationImageGenerationCost = costs?.situationImageCost ?? GEN_IMAGE_DEFAULT_PEBBIT_COST;

  // Only the picture's own entry is touched: the message may have been edited meanwhile.
  const editImages = (messageId: string, edit: (images: SituationImage[]) => SituationImage[]) =>
    patchMessageById(messageId, ({ situationImages = [] }) => ({ situationImages: edit(situationImages) }));

  const { mutate } = usePostGenerateSituationImage({
    // Runs before the request is sent, so the running picture shows at once.
    onMutate: ({ messageId }) => editImages(messageId, (images) => [...images, PLACEHOLDER]),
    onSuccess({ requestId }, { messageId }) {
      // With images a and the placeholder, an answer b gives a and b. If a reload has already
      // brought b, the placeholder is just dropped, so b doesn't appear twice.
      editImages(messageId, (images) => {
        const stored = images.filter((image) => !isPlaceholder(image));
        // A reload of the list may have brought it already.
        const isKnown = stored.some((image) => image.requestId === requestId);
        return isKnown ? stored : [...stored, { requestId, status: "running" }];
      });
      // Not awaited: the picture's entry doesn't depend on the new balance.
      void refreshBalances(queryClient);
    },
    onError(_error, { messageId }) {
      // Takes out only the placeholder; pictures from earlier requests stay.
      editImages(messageId, (images) => images.filter((image) => !isPlaceholder(image)));
      // Where only the answer got lost, the picture is being drawn and paid for: it must not stay hidden.
      refetchMessageById(messageId).catch(() => {});
    },
  });

  function onPressGenerateSituationImage() {
    // Reads the cache at the time of the press, because the message prop is as old as the last
    // render and may lack a placeholder just added. The prop serves only if the cache doesn't have
    // the message.
    const { _id: messageId, situationImages = [] } = getMessageById(message._id) ?? message;
    // A second press would be paid, too.
    if (situationImages.some(({ status }) => status === "running")) return;
    // While the balance is unknown the server decides.
    if (!isPending && quantity < situationImageGenerationCost) {
      // At a cost of 30, a balance of 29 ends here and one of 30 goes on. No guide is marked as
      // seen and no placeholder is added.
      explainShortBalance();
      return;
    }
    // Has to come before mutate, whose placeholder would make a first picture count as a reroll if
    // the list were read again.
    noteFirstUse(situationImages.length > 0);
    // Without a message id there is nothing to attach a picture to, so no request is sent.
    if (messageId) mutate({ chatId, messageId, type: "story" });
  }

  return { onPressGenerateSituationImage, situationImageGenerationCost };
}
