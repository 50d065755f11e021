/*
 * Shows a countdown and a button that offers to turn a judge result for a price. A press confirms
 * at once if the user has agreed before; otherwise a dialog asks first. Its primary action stores
 * the agreement and confirms, and its secondary action ends the offer through the same callback as
 * the timer.
 */
import WandSparkles from "lucide-react-native/icons/wand-sparkles";
import { useEffect, useState } from "react";
import { Button } from "@/components/common/design/Button";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Dialog } from "@/components/common/popups/Dialog";
import { usePatchARPGAgreement } from "@/features/arpg/mutations";
import type { ARPGAgreement } from "@/features/arpg/records/game";
import { announce } from "@/platform/announce";
import { OfferPanel } from "./OfferPanel";
import { OfferTimer } from "./OfferTimer";

type Props = {
  historyId: string;
  gameId: string;
  pebbitCost: number;
  onConfirm: (result: { historyId: string }) => void;
  onExpire: () => void;
  agreement?: ARPGAgreement[];
};

const AGREEMENT_TYPE = "CHANGE_JUDGE_RESULT";
const NOTICE = [
  "개입 결과가 능력치나 시스템에",
  "반영 되지 않을 수도 있습니다.",
  "어떠한 경우에도 페빗는 환불되지 않습니다.",
];

/** Offers for five seconds to pay for a success. The timer pauses while the user is asked to agree. */
export function ARPGChangeJudgeResultCard({
  historyId,
  gameId,
  pebbitCost,
  onConfirm,
  onExpire,
  agreement = [],
}: Props) {
  // Set by the first press that needs the dialog and not set back afterwards, so the countdown
  // stays paused. The parent has to remove the card in `onConfirm` or `onExpire`.
  const [isDialogShown, setIsDialogShown] = useState(false);
  const label = `${pebbitCost} 페빗로 판정 결과 바꾸기`;
  // Announced on mount, and again only when a new cost changes the label.
  useEffect(() => announce(label), [label]);
  const { mutate: agree } = usePatchARPGAgreement();

  function press() {
    // Both conditions must hold for the same entry: a stored entry with `isAgreed` false still
    // leads to the dialog.
    if (agreement.some(({ type, isAgreed }) => type === AGREEMENT_TYPE && isAgreed)) {
      onConfirm({ historyId });
      return;
    }
    setIsDialogShown(true);
    void Dialog.show({
      title: "성좌의 힘이 개입합니다",
      description: "개입하기 결과의 반영이 불안정할 수 있어요.\n페빗는 환불되지 않아요.",
      primaryActionLabel: "확인",
      onPressPrimaryAction() {
        // `onConfirm` follows directly and doesn't wait for this request to finish.
        agree({ gameId, isAgreed: true, type: AGREEMENT_TYPE });
        onConfirm({ historyId });
      },
      secondaryActionLabel: "취소",
      onPressSecondaryAction: onExpire,
    });
  }

  return (
    <OfferPanel notice={NOTICE} timer={<OfferTimer isPaused={isDialogShown} onExpire={onExpire} />}>
      <Button
        fullWidth
        variant="brandOpacity"
        label={label}
        RightElement={
          <ThemedIcon width={14} color="brandStroke">
            <WandSparkles />
          </ThemedIcon>
        }
        onPress={press}
      />
    </OfferPanel>
  );
}
