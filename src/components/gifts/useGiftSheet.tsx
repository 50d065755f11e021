import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { InsufficientPebbitBottomSheet } from "@/components/store/InsufficientPebbitBottomSheet";
import { megaTalkQueryKeys } from "@/features/wallet/megaTalkQueryKeys";
import { useIapStore } from "@/features/wallet/useIapStore";
import { DonationBottomSheet } from "./DonationBottomSheet";

/** Who holds less is led to the store. */
const LEAST_BALANCE = 10;

type Options = {
  /** The first amount shown. */
  gift?: number;
  /** Told once the balance is known, before the sheet opens. */
  onOpen: (info: { is_paid: boolean }) => void;
  onAdd: (step: { count: 100 | 1000 | "MAX" }) => void;
  onRecharge: () => void;
  /** The sheet has closed. */
  onGive: (amount: number) => void;
};

/** Asks how many pebbits somebody gives, or leads them to the store. */
export function useGiftSheet() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { show, hide } = useVelvikBottomSheet();
  const [isAsking, setAsking] = useState(false);

  async function openGiftSheet({ gift = 0, onOpen, onAdd, onRecharge, onGive }: Options) {
    if (isAsking) return;
    const openStore = () => {
      hide();
      onRecharge();
      useIapStore.getState().showIapSheet();
    };
    setAsking(true);
    try {
      // Not known yet is not the same as nothing.
      const { paid } = await queryClient.fetchQuery(megaTalkQueryKeys.getPebbitBalance);
      onOpen({ is_paid: paid > LEAST_BALANCE });
      show({
        Component:
          paid < LEAST_BALANCE ? (
            <InsufficientPebbitBottomSheet onPressNavigate={openStore} />
          ) : (
            <DonationBottomSheet
              currentDonation={gift}
              paidQuantity={paid}
              handleDonate={(amount) => {
                hide();
                onGive(amount);
              }}
              onPressAddDonation={(count) => onAdd({ count })}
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
  return { isAsking, openGiftSheet };
}
