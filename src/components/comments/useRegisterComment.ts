/*
 * Sends a comment through the controller, together with its gift if that is large enough, and
 * tells the writer the outcome in a toast. Analytics hears of the attempt before the request, and
 * of the comment and its gift only after success. Errors end here, so a caller has to look at the
 * result before it clears its field.
 */
import { useState } from "react";
import { useToast } from "@/components/common/popups/useToast";
import type { CommentDraft, CommentDTO } from "@/features/comments/records";
import { getEndingProps } from "@/features/comments/useCommentAnalytics";
import { isApiError, isSensitiveContentError } from "@/services/http/errors";
import { useCommentStaticContext } from "./CommentProvider";

const SENSITIVE_CONTENT_TEXT = "입력하신 내용에 부적절한 요소가 포함되어 있습니다.";

function useSensitiveInputCheck() {
  const toast = useToast();
  return {
    // `||` also replaces an empty message, which `??` would show as a blank toast.
    showSensitiveContentWarning: (message?: string) => toast({ title: message || SENSITIVE_CONTENT_TEXT }),
  };
}

/**
 * Smaller gifts are left out of the request and of analytics: 99 sends the comment alone, 100
 * sends it with its gift.
 */
const MIN_GIFT = 100;

/** Sends a comment. After a failure it shows a toast and returns undefined. */
export function useRegisterComment(isReply: boolean) {
  const { analytics, controller } = useCommentStaticContext();
  const toast = useToast();
  const { showSensitiveContentWarning } = useSensitiveInputCheck();
  const [isSending, setSending] = useState(false);

  async function register(draft: CommentDraft, gift: number): Promise<CommentDTO | undefined> {
    setSending(true);
    const hasGift = gift >= MIN_GIFT;
    const props = {
      ...getEndingProps(draft.endingCard),
      is_reply: isReply,
      write_type: "create" as const,
    };
    analytics.logWrite(props);
    try {
      const comment = await controller.register({
        ...draft,
        ...(hasGift && { supportPebbitQuantity: gift }),
      });
      if (hasGift) analytics.logDonationDone({ donation_count: gift });
      analytics.logWriteDone(props);
      toast({ title: "댓글이 등록되었어요" });
      return comment;
    } catch (error) {
      // Other messages of the server are for developers.
      const message = isApiError(error) ? error.userMessage : undefined;
      if (isSensitiveContentError(error)) showSensitiveContentWarning(message);
      else toast({ title: message || "댓글 등록에 실패했어요" });
    } finally {
      setSending(false);
    }
  }
  return { isSending, register };
}
