/*
 * Puts the price check and the confirmation between a tap and the paid action in `onConfirm`. The
 * returned `confirm` tries its cases in order: balance too low, free card, price dialog already
 * dismissed, and last the dialog that shows the price. Each case returns, so one tap leads to a
 * single outcome.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Dialog } from "@/components/common/popups/Dialog";
import {
  getCustomEndingCardPrice,
  useGetCustomEndingCardCostInfo,
} from "@/features/collectedEndings/customCards";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useGetPebbitInfo } from "@/features/wallet/balance";
import { usePostDontShowAgainForPebbitFeature } from "@/features/wallet/costs";
import { useExplainShortBalance } from "@/features/wallet/shop";

type Options = { onConfirm: () => void; onInsufficientPebbit?: () => void };

const Price = ({ price }: { price: number }) => (
  <HStack
    alignItems="center"
    justifyContent="center"
    gap={6}
    pv={12}
    width="100%"
    borderRadius={8}
    bgColor="accent"
  >
    <PebbitIcon width={20} height={20} />
    <Typo size="sm" weight="semibold">{`${price}개 차감`}</Typo>
  </HStack>
);

/** Asks before a card is paid: at the price that stands there, and only who has enough. */
export function useEndingCardGenerationDialog({ onConfirm, onInsufficientPebbit }: Options) {
  const { costInfo } = useGetCustomEndingCardCostInfo();
  const { quantity } = useGetPebbitInfo();
  const explainShortBalance = useExplainShortBalance();
  const { updateDontShowAgainForPebbitFeature } = usePostDontShowAgainForPebbitFeature();
  // Compared with `true`, so a profile that is missing or has no such record still gets the price
  // dialog.
  const knowsPrice = useUserProfileStore(
    ({ userProfile }) => userProfile?.pebbitCostGuideDismissal?.customEndingCardGeneration === true,
  );
  const price = getCustomEndingCardPrice(costInfo);

  return function confirm() {
    // A balance equal to the price is enough: at price 30, a quantity of 30 goes on and 29 stops
    // here, without a call to `onConfirm`.
    if (price > quantity) {
      onInsufficientPebbit?.();
      return explainShortBalance();
    }
    // Stands before the `knowsPrice` check, so a free card is confirmed even by someone who
    // dismissed the price dialog.
    if (price === 0) {
      return void Dialog.show({
        title: "엔딩 이미지를 생성하시겠어요?",
        description: "제작자가 설정한 이미지와 에필로그 내용을 기반으로 나만의 엔딩 이미지를 만들 수 있어요",
        primaryActionLabel: "생성",
        secondaryActionLabel: "취소",
        onPressPrimaryAction: onConfirm,
      });
    }
    if (knowsPrice) return onConfirm();
    void Dialog.show({
      title: "엔딩 이미지를 생성할까요?",
      description: "제작자가 설정한 이미지와 에필로그 내용을\n기반으로 나만의 엔딩 이미지를 만들어요",
      CenterComponent: <Price price={price} />,
      showDontShowAgain: true,
      primaryActionLabel: "생성",
      secondaryActionLabel: "취소",
      // The card is started first; the choice to skip this dialog is saved only together with a
      // confirmation.
      onPressPrimaryAction(isDontShowAgainChecked) {
        onConfirm();
        if (isDontShowAgainChecked) updateDontShowAgainForPebbitFeature({ customEndingCardGeneration: true });
      },
    });
  };
}
