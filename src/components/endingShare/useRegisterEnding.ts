/*
 * Posts an ending card together with the user's text as a comment on a story, and tells the user
 * by toast how it went. `register` turns a failed request into `false` instead of throwing, so
 * callers must check the result. `isSending` is true while the request runs and is reset on both
 * outcomes.
 */
import { useState } from "react";
import { useToast } from "@/components/common/popups/useToast";
import type { EndingRarity } from "@/features/collectedEndings/records";
import { useCommentAdapter } from "@/features/comments/createCommentController";
import { getEndingProps, useCommentAnalytics } from "@/features/comments/useCommentAnalytics";

export type SharedEnding = {
  endingCardId: string;
  epilogueId: string;
  rarity?: EndingRarity;
  title: string;
  endingImageUrl?: string;
  rarityImageUrl?: string;
};

/** Posts an ending as a comment on its story. Resolves with whether that has succeeded. */
export function useRegisterEnding(
  storyId: string,
  { endingCardId, epilogueId, rarity, title }: SharedEnding,
) {
  const controller = useCommentAdapter({ targetType: "stories", targetId: storyId });
  const { logWrite, logWriteDone } = useCommentAnalytics(controller.getAnalyticsBaseProps);
  const toast = useToast();
  const [isSending, setSending] = useState(false);

  async function register(content: string, isPrivate: boolean): Promise<boolean> {
    setSending(true);
    const endingCard = { endingCardId, epilogueId, isContentHidden: isPrivate, rarity, title };
    // The same props go to both logs: `logWrite` marks the attempt before the request,
    // `logWriteDone` follows only if the request succeeded.
    const props = { ...getEndingProps(endingCard), is_reply: false, write_type: "create" as const };
    logWrite(props);
    try {
      await controller.register({ content, endingCard });
      logWriteDone(props);
      toast({ title: "댓글이 등록되었어요" });
      return true;
    } catch {
      toast({ title: "댓글 등록에 실패했어요" });
      return false;
    } finally {
      setSending(false);
    }
  }
  return { isSending, register };
}
