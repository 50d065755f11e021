import { useGiftSheet } from "@/components/gifts/useGiftSheet";
import { useCommentStaticContext } from "./CommentStaticContext";

/** Asks how many pebbits go with the comment that is being written. */
export function useCommentGift(gift: number, attach: (gift: number) => void) {
  const { analytics } = useCommentStaticContext();
  const { isAsking, openGiftSheet } = useGiftSheet();

  const choose = () =>
    openGiftSheet({
      gift,
      onOpen(info) {
        analytics.logDonationBtn();
        analytics.logDonationModal(info);
      },
      onAdd: analytics.logDonationCount,
      onRecharge: analytics.logDonationRecharge,
      onGive: (amount) => attach(gift + amount),
    });
  return { isAsking, choose };
}
