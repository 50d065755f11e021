/*
 * Draws one row of the usage history: title and signed amount on top, then time, optional expiry
 * and the kind of pebbits below. The row keeps no state. It hands the rest of its props to
 * describeKind, and the label that comes back decides whether the bottom right corner, product
 * icon included, appears at all.
 */
import MessageCircle from "lucide-react-native/icons/message-circle";
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { UsageHistoryEntry } from "@/features/wallet/records";
import { describeKind } from "./describeKind";

/** `time` and `expiredAt` are written out. */
type Props = Omit<UsageHistoryEntry, "date"> & { time: string };

/**
 * Fixed, so that long titles are cut at the same edge in each row, whatever the length of the
 * amount.
 */
const AMOUNT_WIDTH = 100;

function ProductIcon({ product }: Pick<Props, "product">) {
  if (product === "pebbit") return <PebbitIcon width={16} height={16} />;
  // Other products get no icon, though the kind is still written beside the gap.
  if (product !== "megatalk") return null;
  return (
    <ThemedIcon width={16} color="blue">
      <MessageCircle />
    </ThemedIcon>
  );
}

/** One movement on the account. */
export function UsageHistoryItem({ title, time, expiredAt, product, ...movement }: Props) {
  const { balance, consumedType, isConsumed } = movement;
  const kind = describeKind(movement);
  // The sign comes from isConsumed: a total of 30 reads "-30" when used and "+30" when received.
  // For the unlimited type a word replaces both sign and total.
  const amount =
    consumedType === "unlimited" ? "무제한" : `${isConsumed ? "-" : "+"}${balance.total.toLocaleString()}`;
  return (
    <VStack pv={12} gap={6}>
      <HStack alignItems="center" gap={8}>
        <Typo weight="semibold" numberOfLines={1} flex={1}>
          {title}
        </Typo>
        <Typo
          weight="semibold"
          textAlign="right"
          fontColor={isConsumed ? "mutedForeground" : "brandStroke"}
          style={{ width: AMOUNT_WIDTH }}
        >
          {amount}
        </Typo>
      </HStack>
      <HStack alignItems="center" gap={8}>
        <Typo size="sm" fontColor="mutedForeground">
          {time}
        </Typo>
        {expiredAt && (
          <>
            <Divider vertical style={{ height: 10, alignSelf: "center" }} />
            <Typo size="sm" fontColor="mutedForeground">{`유효기간 : ${expiredAt}`}</Typo>
          </>
        )}
        {kind && (
          <HStack flex={1} alignItems="center" justifyContent="flex-end" gap={4}>
            <ProductIcon product={product} />
            <Typo size="sm" fontColor="mutedForeground">
              {kind}
            </Typo>
          </HStack>
        )}
      </HStack>
    </VStack>
  );
}
