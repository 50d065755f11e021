/*
 * Returns a function that orders a picture for one assistant message. A call passes the checks,
 * marks the matching guide as used, and hands the order to the confirm step as a callback. The
 * message list's actions go into the order hook, and the cost from that hook goes into the
 * confirmation.
 */
import { useConfirmSituationImage } from "@/components/chat/situationImages/useConfirmSituationImage";
import { useCharacterChatMessageListActions } from "@/features/characterChat/messages/useCharacterChatMessageListActions";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { useGenerateSituationImageGuideStore } from "@/features/characterChat/situationImages/useGenerateSituationImageGuideStore";
import { useRerollSituationImageGuideStore } from "@/features/characterChat/situationImages/useRerollSituationImageGuideStore";
import { useOrderSituationImage } from "@/features/chat/situationImages/useOrderSituationImage";

type Options = { chatId: string; message: CharacterChatMessage };

/**
 * Blocks one of two guides: without a picture the generate guide, with one or more the reroll
 * guide. The stores are read with getState, so the calling component doesn't subscribe to them,
 * and a flag that is already set isn't written again.
 */
function noteFirstUse(isAnother: boolean) {
  const first = useGenerateSituationImageGuideStore.getState();
  const another = useRerollSituationImageGuideStore.getState();
  if (isAnother) {
    if (!another.isRerollGuideBlocked) another.setRerollGuideBlocked(true);
  } else if (!first.isGenerateGuideBlocked) first.setGenerateGuideBlocked(true);
}

/** Has a picture of an answer drawn: first the balance, then the reader's word, then the order. */
export function useGenerateCharacterChatSituationImage({ chatId, message }: Options) {
  const list = useCharacterChatMessageListActions(chatId);
  const { cost, mayOrder, order } = useOrderSituationImage({ type: "character", chatId, list });
  const confirm = useConfirmSituationImage({ cost, dismissal: "characterGenerateSituationImage" });
  const { _id, role, situationImages = [] } = message;
  return function generate() {
    // A picture of the opening would be paid and never seen.
    if (!_id || role !== "assistant" || !mayOrder(_id)) return;
    // Runs before the confirmation, so the guide counts as used even if the reader then declines.
    // A missing situationImages counts as an empty list.
    noteFirstUse(situationImages.length > 0);
    confirm(() => order(_id));
  };
}
