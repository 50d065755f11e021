/*
 * Shows the price of making a card, with the original struck through when the user pays less.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import type { CustomEndingCardCostInfo } from "@/features/collectedEndings/records";

/** The price on the button that has a card made. */
export function EndingCardPebbitPrice({ costInfo }: { costInfo: CustomEndingCardCostInfo }) {
  // A missing currentPrice counts as the original, so nothing is struck through.
  const { originalPrice, currentPrice = originalPrice, remainingDiscountCount = 0 } = costInfo;
  const isFree = remainingDiscountCount > 0;
  // With an original of 100 and a current price of 70, 100 is struck through beside 70; with a
  // discount left, beside 0. A current price of 120 isn't a reduction, so 100 is shown.
  const isReduced = isFree || currentPrice < originalPrice;
  return (
    <HStack alignItems="center" gap={4}>
      <PebbitIcon width={16} height={16} />
      {isReduced && (
        <Typo size="sm" weight="semibold" fontColor="lineGray2" textDecorationLine="line-through">
          {originalPrice}
        </Typo>
      )}
      <Typo size="sm" weight="semibold" fontColor="card">
        {isFree ? 0 : isReduced ? currentPrice : originalPrice}
      </Typo>
    </HStack>
  );
}
