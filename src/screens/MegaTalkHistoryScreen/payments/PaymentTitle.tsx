/*
 * Shows a product name and, for a purchase with a bonus, makes it a popover trigger that lists
 * where the pebbits came from. The open state is kept here and also picks the chevron's direction.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useState } from "react";
import { Popover } from "@/components/common/design/Popover";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { PurchasedPebbits } from "@/features/wallet/records";

type Props = { title: string; pebbit?: PurchasedPebbits };

/**
 * Shared by all the lines, so grouping of digits and the unit stay the same throughout the
 * popover.
 */
const count = (quantity: number) => `${quantity.toLocaleString()}개`;

/**
 * The default amount is always the first line, with its own bonus on that same line. A default of
 * 300 with a bonus of 30 reads "기본 300개 + 보너스 30개", and a bonus of 0 leaves just "기본 300개".
 */
function listParts({ defaultQuantity, defaultBonusQuantity, firstBonusQuantity, ...run }: PurchasedPebbits) {
  const bonus = defaultBonusQuantity ? ` + 보너스 ${count(defaultBonusQuantity)}` : "";
  const lines = [`기본 ${count(defaultQuantity)}${bonus}`];
  if (firstBonusQuantity) lines.push(`첫 구매 보너스 ${count(firstBonusQuantity)}`);
  // The run line needs its count as well as its quantity, so it is skipped if either is zero or
  // missing.
  if (run.sequenceBonusQuantity && run.bonusSequence)
    lines.push(`${run.bonusSequence}회 연속 구매 보너스 ${count(run.sequenceBonusQuantity)}`);
  return lines;
}

/** The product's name; where there was a bonus, a press tells what it brought. */
export function PaymentTitle({ title, pebbit }: Props) {
  const [isOpen, setOpen] = useState(false);
  const name = (
    <Typo weight="semibold" numberOfLines={1} style={{ flexShrink: 1 }}>
      {title}
    </Typo>
  );
  // One non-zero quantity is enough. The result may be 0 or undefined, which is fine for the test
  // below but should not be placed in JSX.
  const hasBonus =
    pebbit?.defaultBonusQuantity || pebbit?.firstBonusQuantity || pebbit?.sequenceBonusQuantity;
  // The check on `pebbit` lets TypeScript accept it in `listParts`, and a purchase without bonuses
  // keeps a plain, unpressable name.
  if (!pebbit || !hasBonus) return name;
  return (
    <Popover.Root open={isOpen} onOpenChange={setOpen}>
      <Popover.Trigger style={{ flexShrink: 1 }}>
        <HStack alignItems="center" gap={4}>
          {name}
          <ThemedIcon width={16} color="lineGray2">
            {isOpen ? <ChevronUp /> : <ChevronDown />}
          </ThemedIcon>
        </HStack>
      </Popover.Trigger>
      <Popover.Content p={12}>
        <VStack gap={4}>
          <Typo size="sm" weight="semibold">
            {title}
          </Typo>
          {listParts(pebbit).map((line) => (
            <Typo key={line} size="sm" fontColor="lineGray1">
              {line}
            </Typo>
          ))}
        </VStack>
      </Popover.Content>
    </Popover.Root>
  );
}
