import { useStableCallback } from "@/components/common/hooks/useStableCallback";
import { useGiftSheet } from "@/components/gifts/useGiftSheet";
import { useCommentStaticContext } from "./CommentStaticContext";

/** Asks how many pebbits go with the comment that stands in the field by the time they are chosen. */
export function useCommentGift(attach: (gift: number) => void) {
  const { analytics } = useCommentStaticContext();
  const { isAsking, openGiftSheet } = useGiftSheet();
  const onGive = useStableCallback(attach);

  const choose = () =>
    openGiftSheet({
      onOpen(info) {
        analytics.logDonationBtn();
        analytics.logDonationModal(info);
      },
      onAdd: analytics.logDonationCount,
      onRecharge: analytics.logDonationRecharge,
      onGive: (amount) => onGive?.(amount),
    });
  return { isAsking, choose };
}
