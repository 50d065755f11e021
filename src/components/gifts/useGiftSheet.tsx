/*
 * Opens the bottom sheet for giving pebbits and connects it to the shop. The paid balance decides
 * between the gift form and a notice that there is too little to give. Both offer a way to the
 * shop, which closes the sheet first. The hook sends no gift itself but hands the chosen amount to
 * `onGive`.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { useGetPebbitBalance } from "@/features/wallet/balance";
import { useIapStore } from "@/features/wallet/shop";
import { SHORTFALL_IMAGE_URL } from "@/services/links/images";
import { DonationBottomSheet } from "./DonationBottomSheet";

/** Shown instead of the gift sheet when the balance is too low. */
const InsufficientPebbitBottomSheet = ({ onPressNavigate }: { onPressNavigate: () => void }) => (
  <VStack ph={20} pb={20} gap={16}>
    <Typo size="lg" weight="semibold" role="heading">
      페빗 선물
    </Typo>
    <VStack alignItems="center" gap={8} pv={12}>
      <Image uri={SHORTFALL_IMAGE_URL} width={80} height={80} />
      <Typo size="md" weight="semibold" textAlign="center">
        선물할 수 있는 페빗가 없어요
      </Typo>
      <Typo size="sm" leading="paragraph" fontColor="lineGray1" textAlign="center">
        {"선물은 유료로 결제한 페빗로만 가능해요.\n충전하고 응원의 마음을 전해보세요."}
      </Typo>
    </VStack>
    <Button label="충전하러 가기" size="large" onPress={onPressNavigate} />
  </VStack>
);

/** Smallest amount that can be given. */
const MIN_GIFT = 10;

/**
 * These belong to a single opening, so one hook can serve several gifts with different callbacks.
 * Without `gift` the form starts at 0 and its give button is disabled.
 */
type Options = {
  /** Preselected amount. */
  gift?: number;
  /** Called before the sheet opens. */
  onOpen: (info: { is_paid: boolean }) => void;
  onAdd: (step: { count: 100 | 1000 | "MAX" }) => void;
  /**
   * Called from either sheet on the way to the shop, after hide() and before the shop is shown.
   */
  onRecharge: () => void;
  /** Called after the sheet has closed. */
  onGive: (amount: number) => void;
};

/** Opens the gift sheet, or the shop if the balance is too low. */
export function useGiftSheet() {
  // Read on render and captured by openGiftSheet, so the choice of sheet rests on the balance of
  // the latest render. With 9 paid pebbits the notice appears, with 10 the gift form.
  const { paidQuantity } = useGetPebbitBalance();
  const { show, hide } = useVelvikBottomSheet();

  return function openGiftSheet({ gift = 0, onOpen, onAdd, onRecharge, onGive }: Options) {
    // Hides this sheet before showing the shop, so that the two aren't asked to be open together.
    // `getState()` fetches the action at press time without subscribing the component to the
    // store.
    const openStore = () => {
      hide();
      onRecharge();
      useIapStore.getState().showIapSheet();
    };
    onOpen({ is_paid: paidQuantity > MIN_GIFT });
    show({
      Component:
        paidQuantity < MIN_GIFT ? (
          <InsufficientPebbitBottomSheet onPressNavigate={openStore} />
        ) : (
          <DonationBottomSheet
            currentDonation={gift}
            paidQuantity={paidQuantity}
            handleDonate={(amount) => {
              // The form doesn't close itself, so it has to be hidden here before the amount is
              // passed on.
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
