/*
 * Shows how pebbits were used and gained, as a filtered list of dated rows. The hook configures
 * `useFilteredHistory` for usage entries, and the view passes its result to `FilteredHistory`
 * along with functions that date, key and draw each row. Before a row is drawn, its dates are
 * turned into display text. The row then works out a signed amount and a short paid-or-free label
 * from the same movement data.
 */
import dayjs from "dayjs";
import MessageCircle from "lucide-react-native/icons/message-circle";
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getMegaTalkUsageHistory } from "@/features/wallet/api";
import type { UsageHistoryEntry } from "@/features/wallet/records";
import { FilteredHistory, type HistoryFilter, useFilteredHistory } from "./HistoryList";

/**
 * The values are what the filter works with and the names are what the reader sees, so a name can
 * be reworded without touching its value.
 */
const usageHistoryTypes: HistoryFilter[] = [
  { name: "전체", value: "all" },
  { name: "사용", value: "consumed" },
  { name: "획득", value: "rewarded" },
  { name: "선물", value: "supported" },
  { name: "소멸", value: "expired" },
];

const useInfiniteMegaTalkUsageHistory = (screenName: string) =>
  useFilteredHistory({
    name: "getMegaTalkUsageHistory",
    filters: usageHistoryTypes,
    fetchPage: getMegaTalkUsageHistory,
    // A usage page is already the array of rows, so nothing has to be unwrapped.
    getRows: (rows) => rows,
    // Joins several fields because none of them alone tells two entries apart. Using 50 pebbits
    // yields an id that ends in "-true-50". The list key in the view adds the index to these same
    // fields.
    getId: ({ date, title, isConsumed, balance }) => [date, title, isConsumed, balance.total].join("-"),
    event: "click_pebbit_usage_tab",
    screenName,
  });

/**
 * Just the fields that decide the label, so `describeKind` does not depend on titles or dates.
 */
type Movement = Pick<UsageHistoryEntry, "balance" | "consumedType" | "isConsumed">;

/** Whether paid or free pebbits were used. */
function describeKind({ balance, consumedType, isConsumed }: Movement): string | undefined {
  // Unlimited use has no paid or free share to name. The undefined result also hides the product
  // icon, which is drawn only beside a label.
  if (consumedType === "unlimited") return undefined;
  const { free, paid } = balance;
  // A split is spelled out only when pebbits were used and both shares are above zero: paid 30 and
  // free 20 give "유료30+무료20".
  if (isConsumed && consumedType === "mix" && free > 0 && paid > 0)
    return `유료${paid.toLocaleString()}+무료${free.toLocaleString()}`;
  return consumedType === "paid" ? "유료" : "무료";
}

/** `time` and `expiredAt` are formatted. */
type Props = Omit<UsageHistoryEntry, "date"> & { time: string };

/**
 * The same width in each row lines the amounts up on the right, whatever the length of the title.
 */
const AMOUNT_WIDTH = 100;

/**
 * Products other than these two get no icon, and the label then stands alone.
 */
function ProductIcon({ product }: Pick<Props, "product">) {
  if (product === "pebbit") return <PebbitIcon width={16} height={16} />;
  if (product !== "megatalk") return null;
  return (
    <ThemedIcon width={16} color="blue">
      <MessageCircle />
    </ThemedIcon>
  );
}

/**
 * `movement` collects the props not named before it, so `describeKind` gets its three fields
 * without their being listed again.
 */
function UsageHistoryItem({ title, time, expiredAt, product, ...movement }: Props) {
  const { balance, consumedType, isConsumed } = movement;
  const kind = describeKind(movement);
  // The sign comes from `isConsumed`, not from the balance: a total of 50 shows as "-50" when used
  // and "+50" when gained. Unlimited use shows "무제한" with no sign and ignores the total.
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

/**
 * The key ends with the index, so two rows alike in date, title, direction and total still get
 * different keys. `expiredAt` is tested before formatting because `dayjs(undefined)` means the
 * current time, which would give an entry without an expiry today's date.
 */
export function MegaTalkUsageView({ screenName }: { screenName: string }) {
  const history = useInfiniteMegaTalkUsageHistory(screenName);
  return (
    <VStack flex={1}>
      <FilteredHistory
        filters={usageHistoryTypes}
        history={history}
        getDate={({ date }) => date}
        getKey={({ date, title, isConsumed, balance }, index) =>
          [date, title, isConsumed, balance.total, index].join("-")
        }
        renderRow={({ date, expiredAt, ...row }) => (
          <UsageHistoryItem
            {...row}
            time={dayjs(date).format("HH:mm")}
            expiredAt={expiredAt && dayjs(expiredAt).format("YYYY.MM.DD")}
          />
        )}
      />
    </VStack>
  );
}
