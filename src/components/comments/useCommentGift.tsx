/*
 * Keeps the amount that is attached to a comment and chooses which sheet opens for adding to it.
 * The paid balance is fetched first; depending on it, either the donation sheet or the one that
 * leads to the store is shown. The chosen amount stays in this hook until it is removed, and a
 * failed fetch ends in a toast without a sheet.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { DonationBottomSheet } from "@/components/gifts/DonationBottomSheet";
import { InsufficientPebbitBottomSheet } from "@/components/store/InsufficientPebbitBottomSheet";
import { megaTalkQueryKeys } from "@/features/wallet/megaTalkQueryKeys";
import { useIapStore } from "@/features/wallet/useIapStore";
import { useCommentStaticContext } from "./CommentStaticContext";

/** Who holds less is led to the store. */
const LEAST_BALANCE = 10;

/** The pebbits that go with a comment that is being written. */
export function useCommentGift() {
  const { analytics } = useCommentStaticContext();
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { show, hide } = useVelvikBottomSheet();
  const [gift, setGift] = useState(0);
  const [isAsking, setAsking] = useState(false);

  function openStore() {
    analytics.logDonationRecharge();
    hide();
    useIapStore.getState().showIapSheet();
  }

  async function choose() {
    // A press while the balance is being fetched would otherwise log and show a sheet twice.
    if (isAsking) return;
    setAsking(true);
    try {
      // Not known yet is not the same as nothing.
      const { paid } = await queryClient.fetchQuery(megaTalkQueryKeys.getPebbitBalance);
      analytics.logDonationBtn();
      analytics.logDonationModal({ is_paid: paid > LEAST_BALANCE });
      // A balance of 9 leads to the store sheet, while 10 is enough for the donation sheet.
      show({
        Component:
          paid < LEAST_BALANCE ? (
            <InsufficientPebbitBottomSheet onPressNavigate={openStore} />
          ) : (
            <DonationBottomSheet
              currentDonation={gift}
              paidQuantity={paid}
              handleDonate={(amount) => {
                // The updater adds to the latest amount, not to the one that was current when the
                // sheet was opened.
                setGift((attached) => attached + amount);
                hide();
              }}
              onPressAddDonation={(count) => analytics.logDonationCount({ count })}
              onPressNavigateMegatalk={openStore}
            />
          ),
      });
    } catch (error) {
      handleErrorWithToast(error);
    } finally {
      setAsking(false);
    }
  }

  return { gift, isAsking, choose, remove: () => setGift(0) };
}
