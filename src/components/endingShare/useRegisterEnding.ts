import { useRef, useState } from "react";
import { useIsMounted } from "@/components/common/hooks/useIsMounted";
import { useToast } from "@/components/common/popups/useToast";
import type { EndingRarity } from "@/features/collectedEndings/records";
import { useCommentAdapter } from "@/features/comments/useCommentAdapter";
import { getEndingProps, useCommentAnalytics } from "@/features/comments/useCommentAnalytics";

export type SharedEnding = {
  endingCardId: string;
  epilogueId: string;
  rarity?: EndingRarity;
  title: string;
  endingImageUrl?: string;
  rarityImageUrl?: string;
};

/** Posts an ending as a comment on its story, one at a time. Tells whether its sheet has done its part. */
export function useRegisterEnding(
  storyId: string,
  { endingCardId, epilogueId, rarity, title }: SharedEnding,
) {
  const controller = useCommentAdapter({ targetType: "stories", targetId: storyId });
  const { logWrite, logWriteDone } = useCommentAnalytics(controller.getAnalyticsBaseProps);
  const toast = useToast();
  const isMounted = useIsMounted();
  const isBusy = useRef(false);
  const [isSending, setSending] = useState(false);

  async function register(content: string, isPrivate: boolean): Promise<boolean> {
    if (isBusy.current) return false;
    isBusy.current = true;
    setSending(true);
    const endingCard = { endingCardId, epilogueId, isContentHidden: isPrivate, rarity, title };
    const props = { ...getEndingProps(endingCard), is_reply: false, write_type: "create" as const };
    logWrite(props);
    try {
      if (await controller.register({ content, endingCard }, isMounted)) logWriteDone(props);
      return true;
    } catch {
      if (isMounted()) toast({ title: "댓글 등록에 실패했어요" });
      return false;
    } finally {
      isBusy.current = false;
      setSending(false);
    }
  }
  return { isSending, register };
}
