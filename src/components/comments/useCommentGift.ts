/*
 * Keeps the amount that is attached to a comment, lets the gift sheet add to it and passes the
 * sheet's events on to analytics.
 */
import { useState } from "react";
import { useGiftSheet } from "@/components/gifts/useGiftSheet";
import { useCommentStaticContext } from "./CommentStaticContext";

/** The pebbits that go with a comment that is being written. */
export function useCommentGift() {
  const { analytics } = useCommentStaticContext();
  const openGiftSheet = useGiftSheet();
  const [gift, setGift] = useState(0);

  const choose = () =>
    openGiftSheet({
      gift,
      onOpen(info) {
        analytics.logDonationBtn();
        analytics.logDonationModal(info);
      },
      onAdd: analytics.logDonationCount,
      onRecharge: analytics.logDonationRecharge,
      // Adds to what is attached: 100 and then 50 make 150.
      onGive: (amount) => setGift((attached) => attached + amount),
    });
  return { gift, choose, remove: () => setGift(0) };
}
