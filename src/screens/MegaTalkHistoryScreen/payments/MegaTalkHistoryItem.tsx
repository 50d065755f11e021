/*
 * Draws one purchase in up to three layers: bonus badges, then title and price, then payment
 * method, time and status. Values arrive ready to show, apart from the bonus quantities, which are
 * formatted here and in `PaymentTitle`.
 */
import { Badge } from "@/components/common/design/Badge";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { PurchasedPebbits } from "@/features/wallet/records";
import { PaymentTitle } from "./PaymentTitle";

type Props = {
  title: string;
  time: string;
  price?: string;
  paymentMethod?: string;
  statusText?: string;
  isError: boolean;
  /**
   * Missing when a purchase has no pebbit details; the row then has no badges and its title cannot
   * be pressed.
   */
  pebbit?: PurchasedPebbits;
};

/**
 * Keeps the price column equally wide in each row, so a long title is shortened instead of pushing
 * the price.
 */
const PRICE_WIDTH = 100;

function BonusBadges({ firstBonusQuantity, sequenceBonusQuantity, bonusSequence }: PurchasedPebbits) {
  // Returning null avoids an empty stack, which would still take up the parent's gap of 6. In the
  // badges, `!!` turns a quantity of 0 into false so that React Native is not handed a bare number
  // to render.
  if (!firstBonusQuantity && !sequenceBonusQuantity) return null;
  return (
    <HStack gap={4} flexWrap="wrap">
      {!!firstBonusQuantity && (
        <Badge
          size="medium"
          bgColor="brand"
          textColor="whiteAllMode"
          label={`첫 구매 보너스 ${firstBonusQuantity.toLocaleString()}개`}
        />
      )}
      {!!sequenceBonusQuantity && !!bonusSequence && (
        <Badge
          size="medium"
          bgColor="violetForeground"
          textColor="violet"
          label={`${bonusSequence}회 연속 구매 ${sequenceBonusQuantity.toLocaleString()}개`}
        />
      )}
    </HStack>
  );
}

/** One purchase. */
export const MegaTalkHistoryItem = ({
  title,
  time,
  price,
  paymentMethod,
  statusText,
  isError,
  pebbit,
}: Props) => (
  <VStack pv={12} gap={6}>
    {pebbit && <BonusBadges {...pebbit} />}
    <HStack alignItems="center" gap={8}>
      <HStack flex={1}>
        <PaymentTitle title={title} pebbit={pebbit} />
      </HStack>
      {price ? (
        <Typo weight="semibold" textAlign="right" numberOfLines={1} style={{ width: PRICE_WIDTH }}>
          {price}
        </Typo>
      ) : null}
    </HStack>
    <HStack alignItems="center" gap={6}>
      {paymentMethod ? <Badge size="medium" type="outline" label={paymentMethod} /> : null}
      <Typo size="sm" fontColor="mutedForeground" flex={1}>
        {time}
      </Typo>
      {statusText ? (
        <Typo size="sm" fontColor={isError ? "destructive" : "mutedForeground"}>
          {statusText}
        </Typo>
      ) : null}
    </HStack>
  </VStack>
);
