/*
 * Puts a dialog with the price between a request for a picture and its generation. The profile's
 * stored dismissal decides whether the dialog is skipped. Confirming runs the caller's `generate`
 * and can store that dismissal.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Dialog } from "@/components/common/popups/Dialog";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { usePostDontShowAgainForPebbitFeature } from "@/features/wallet/costs";

const Price = ({ cost }: { cost: number }) => (
  <HStack alignItems="center" justifyContent="center" gap={6} pv={12} borderRadius={8} bgColor="accent">
    <PebbitIcon width={16} height={16} />
    <Typo size="sm" weight="semibold">{`${cost}개 차감`}</Typo>
  </HStack>
);

type Options = {
  cost: number;
  /** Under which the profile keeps that the reader knows the price. */
  dismissal: "situationImage" | "characterGenerateSituationImage";
};

/** Tells the price of a picture first, until the reader knows it. */
export function useConfirmSituationImage({ cost, dismissal }: Options) {
  const { updateDontShowAgainForPebbitFeature } = usePostDontShowAgainForPebbitFeature();
  // Strictly true, so a profile that is not loaded or has no such entry still leads to the dialog.
  const knowsPrice = useUserProfileStore(
    ({ userProfile }) => userProfile?.pebbitCostGuideDismissal?.[dismissal] === true,
  );
  // `generate` runs at once or after the primary action; when the reader cancels, it is not
  // called.
  return function confirm(generate: () => void) {
    if (knowsPrice) {
      generate();
      return;
    }
    void Dialog.show({
      title: "상황별 이미지를 생성하시겠어요?",
      description: `상황에 맞는 이미지가 실시간으로 생성돼요.이미지를 생성할 때 마다 페빗 ${cost}개가 필요하며, 차감된 페빗는 환불되지 않아요.`,
      CenterComponent: <Price cost={cost} />,
      primaryActionLabel: "생성",
      secondaryActionLabel: "취소",
      showDontShowAgain: true,
      onPressPrimaryAction(isDontShowAgainChecked) {
        generate();
        // Stored on confirmation only: ticking the box and then cancelling changes nothing. The
        // key is computed, so `situationImage` sends `{ situationImage: true }` and does not touch
        // the other kind.
        if (isDontShowAgainChecked) updateDontShowAgainForPebbitFeature({ [dismissal]: true });
      },
    });
  };
}
