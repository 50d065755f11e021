/*
 * Shows a button that restarts a failed or unfinished turn, and renders nothing when there is
 * neither. The turn's type picks the callback: a watched turn continues without input, an
 * intervened one passes its text on again.
 */
import { Button } from "@/components/common/design/Button";
import type { ARPGTurnInfo } from "@/features/arpg/records/game";
import type { UnfinishedTurnInfo } from "@/features/arpg/records/history";

type Props = {
  errorTurnInfo?: ARPGTurnInfo | null;
  unfinishedTurnInfo?: UnfinishedTurnInfo;
  onPressContinueWatch: () => void;
  onPressContinueIntervention: (text: string, turnId?: string) => void;
};

/** Retries a turn that failed or was never completed. */
export function ARPGGameRetryButton({
  errorTurnInfo,
  unfinishedTurnInfo,
  onPressContinueWatch,
  onPressContinueIntervention,
}: Props) {
  // The id comes from the unfinished turn alone, so it stays undefined when just an error is
  // known.
  const { turnType, turnId } = unfinishedTurnInfo?.turn ?? {};
  if (!errorTurnInfo && !turnType) return null;
  // With both present, the failed turn's type wins.
  const type = errorTurnInfo?.type ?? turnType;
  return (
    <Button
      fullWidth
      size="default"
      variant="secondary"
      loading={false}
      label="다시 시도하기"
      onPress={() => {
        if (type === "watch") onPressContinueWatch();
        if (type === "intervene")
          onPressContinueIntervention(errorTurnInfo?.interventionContent ?? "", turnId);
      }}
    />
  );
}
