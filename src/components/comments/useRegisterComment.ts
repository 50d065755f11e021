import { useRef, useState } from "react";
import { useIsMounted } from "@/components/common/hooks/useIsMounted";
import { useToast } from "@/components/common/popups/useToast";
import type { CommentDraft, CommentDTO } from "@/features/comments/records";
import { getEndingProps } from "@/features/comments/useCommentAnalytics";
import { useSensitiveInputCheck } from "@/features/comments/useSensitiveInputCheck";
import { isShortOfPebbits } from "@/features/wallet/isShortOfPebbits";
import { useIapStore } from "@/features/wallet/useIapStore";
import { isApiError, isSensitiveContentError } from "@/services/http/errors";
import { useCommentStaticContext } from "./CommentStaticContext";

const LEAST_GIFT = 100;

/** Writes one comment at a time. Gives it back, if its answer isn't late, or nothing after a refusal, which has been told then. */
export function useRegisterComment(isReply: boolean) {
  const { analytics, controller } = useCommentStaticContext();
  const toast = useToast();
  const isMounted = useIsMounted();
  const { showSensitiveContentWarning } = useSensitiveInputCheck();
  const isBusy = useRef(false);
  const [isSending, setSending] = useState(false);

  async function register(
    { supportPebbitQuantity: gift = 0, ...draft }: CommentDraft,
    returnedKey?: string,
  ): Promise<{ comment?: CommentDTO } | undefined> {
    if (isBusy.current) return;
    isBusy.current = true;
    setSending(true);
    const isGiven = gift >= LEAST_GIFT;
    const props = {
      ...getEndingProps(draft.endingCard),
      is_reply: isReply,
      write_type: "create" as const,
    };
    analytics.logWrite(props);
    try {
      const comment = await controller.register(
        { ...draft, ...(isGiven && { supportPebbitQuantity: gift }) },
        isMounted,
        returnedKey,
      );
      if (comment && isGiven) analytics.logDonationDone({ donation_count: gift });
      if (comment) analytics.logWriteDone(props);
      return { comment };
    } catch (error) {
      if (!isMounted()) return;
      // What else a failed answer says is for developers.
      const message = isApiError(error) ? error.userMessage : undefined;
      if (isSensitiveContentError(error)) showSensitiveContentWarning(message);
      else toast({ title: message || "댓글 등록에 실패했어요" });
      // The gift was attached while there was enough for it.
      if (isShortOfPebbits(error)) useIapStore.getState().showIapSheet();
    } finally {
      isBusy.current = false;
      setSending(false);
    }
  }
  return { isSending, register };
}
