import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { InsufficientPebbitBottomSheet } from "@/components/store/InsufficientPebbitBottomSheet";
import { useGetPebbitBalance } from "@/features/wallet/balance";
import { useIapStore } from "@/features/wallet/shop";
import { DonationBottomSheet } from "./DonationBottomSheet";

/** Who holds less is led to the store. */
const LEAST_BALANCE = 10;

type Options = {
  /** The first amount shown. */
  gift?: number;
  /** Called before the sheet opens. */
  onOpen: (info: { is_paid: boolean }) => void;
  onAdd: (step: { count: 100 | 1000 | "MAX" }) => void;
  onRecharge: () => void;
  /** The sheet has closed. */
  onGive: (amount: number) => void;
};

/** Asks how many pebbits somebody gives, or leads them to the store. */
export function useGiftSheet() {
  const { paidQuantity } = useGetPebbitBalance();
  const { show, hide } = useVelvikBottomSheet();

  return function openGiftSheet({ gift = 0, onOpen, onAdd, onRecharge, onGive }: Options) {
    const openStore = () => {
      hide();
      onRecharge();
      useIapStore.getState().showIapSheet();
    };
    onOpen({ is_paid: paidQuantity > LEAST_BALANCE });
    show({
      Component:
        paidQuantity < LEAST_BALANCE ? (
          <InsufficientPebbitBottomSheet onPressNavigate={openStore} />
        ) : (
          <DonationBottomSheet
            currentDonation={gift}
            paidQuantity={paidQuantity}
            handleDonate={(amount) => {
              hide();
              onGive(amount);
            }}
            onPressAddDonation={(count) => onAdd({ count })}
            onPressNavigateMegatalk={openStore}
          />
        ),
    });
  };
}
