/*
 * Shows the outcome of an intervention check and, below a fresh failure, the offer to pay for a
 * success. Once `isChanged` is set, the changed-result card replaces everything else. Otherwise
 * the offer stays until it is confirmed or expires, and either event closes it here before the
 * parent is told.
 */
import { useState } from "react";
import type { ARPGLogActions } from "@/components/arpg/ARPGLogActions";
import { ARPGJudgeResultCard } from "@/components/arpg/judge/ARPGJudgeResultCard";
import { VStack } from "@/components/common/design/stacks/VStack";
import type { ARPGAgreement } from "@/features/arpg/records/game";
import { ARPGChangedJudgeResultCard } from "./ARPGChangedJudgeResultCard";
import { ARPGChangeJudgeResultCard } from "./ARPGChangeJudgeResultCard";

type Props = Pick<ARPGLogActions, "onChangeResult" | "onExpire"> & {
  /**
   * Only the exact value "fail" can open the offer; a missing result shows the result card alone.
   */
  result?: string;
  dice: number;
  /**
   * Sets the price of the offer as the gap to the dice: 15 required and 9 rolled cost 6.
   */
  requiredDice: number;
  isChanged: boolean;
  historyId: string;
  gameId: string;
  agreement?: ARPGAgreement[];
  /** Received by socket; only such results can be changed. */
  isSocketEvent: boolean;
  isLastMessage: boolean;
};

/** Result of an intervention check, with the offer to change a failure. */
export function ARPGInterveneJudgeResultCard({
  result,
  dice,
  requiredDice,
  isChanged,
  isSocketEvent,
  isLastMessage,
  onChangeResult,
  onExpire,
  ...offer
}: Props) {
  // Nothing sets this back to true, so a closed offer stays closed for as long as the card is
  // mounted.
  const [isOfferOpen, setIsOfferOpen] = useState(true);
  if (isChanged) return <ARPGChangedJudgeResultCard />;
  return (
    <VStack gap={16}>
      <ARPGJudgeResultCard result={result} dice={dice} />
      {isSocketEvent && result === "fail" && isOfferOpen && isLastMessage && (
        <ARPGChangeJudgeResultCard
          {...offer}
          pebbitCost={requiredDice - dice}
          onConfirm={(turned) => {
            // The offer closes without waiting for `onChangeResult`, whatever that comes to.
            setIsOfferOpen(false);
            void onChangeResult(turned);
          }}
          onExpire={() => {
            setIsOfferOpen(false);
            onExpire();
          }}
        />
      )}
    </VStack>
  );
}
