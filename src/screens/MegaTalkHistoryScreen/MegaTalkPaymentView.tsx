/*
 * Shows the purchase history as a filtered list with a fixed notice above it that only the last
 * year can be looked up. A hook sets up `useFilteredHistory` with the filters, the page request
 * and the event name, and its result goes whole to `FilteredHistory`, which is told how to date,
 * key and draw an entry. Each entry becomes an item with bonus badges, title, price, payment
 * method, time and status. The title turns into a popover trigger when the purchase brought a
 * bonus.
 */
import dayjs from "dayjs";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useState } from "react";
import { Badge } from "@/components/common/design/Badge";
import { Popover } from "@/components/common/design/Popover";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getMegaTalkPaymentHistory } from "@/features/wallet/api";
import type { PaymentHistoryEntry, PurchasedPebbits } from "@/features/wallet/records";
import { FilteredHistory, type HistoryFilter, useFilteredHistory } from "./HistoryList";

/**
 * Handed to both the hook and `FilteredHistory`, so the choices shown and the ones the hook works
 * with come from one list.
 */
const paymentHistoryTypes: HistoryFilter[] = [
  { name: "전체", value: "all" },
  { name: "일반 구매", value: "pebbit" },
  { name: "자동 구매", value: "auto-purchase" },
  { name: "기타", value: "etc" },
];

const useInfiniteMegaTalkPaymentHistory = (screenName: string) =>
  useFilteredHistory({
    name: "getMegaTalkPaymentHistory",
    filters: paymentHistoryTypes,
    fetchPage: getMegaTalkPaymentHistory,
    // A page of purchases is an object that wraps its rows, unlike a usage page, which is the
    // array itself.
    getRows: ({ histories }) => histories,
    // Entries have no id field in use here, so date and product name together stand for one.
    // `getKey` in the view builds the same string, and the two should change together.
    getId: ({ paymentDate, productName }) => `${paymentDate}-${productName}`,
    event: "click_pebbit_purchase_usage_tab",
    screenName,
  });

type PaymentTitleProps = { title: string; pebbit?: PurchasedPebbits };

const count = (quantity: number) => `${quantity.toLocaleString()}개`;

/**
 * Builds the popover's lines, leaving out the parts that are zero or missing. With a default of
 * 100, a default bonus of 10, a first bonus of 20 and a run bonus of 5 at sequence 3, it gives "기본
 * 100개 + 보너스 10개", "첫 구매 보너스 20개" and "3회 연속 구매 보너스 5개". The lines also serve as React keys, which
 * works because each kind of line starts differently.
 */
function listParts({ defaultQuantity, defaultBonusQuantity, firstBonusQuantity, ...run }: PurchasedPebbits) {
  const bonus = defaultBonusQuantity ? ` + 보너스 ${count(defaultBonusQuantity)}` : "";
  const lines = [`기본 ${count(defaultQuantity)}${bonus}`];
  if (firstBonusQuantity) lines.push(`첫 구매 보너스 ${count(firstBonusQuantity)}`);
  // Both values are needed, as the text names the length of the run as well as its amount.
  if (run.sequenceBonusQuantity && run.bonusSequence)
    lines.push(`${run.bonusSequence}회 연속 구매 보너스 ${count(run.sequenceBonusQuantity)}`);
  return lines;
}

/** The product's name. If there was a bonus, a press shows its parts. */
function PaymentTitle({ title, pebbit }: PaymentTitleProps) {
  const [isOpen, setOpen] = useState(false);
  const name = (
    <Typo weight="semibold" numberOfLines={1} style={{ flexShrink: 1 }}>
      {title}
    </Typo>
  );
  // This holds a number or undefined rather than a boolean, so it is only tested and not rendered.
  // A quantity of 0 counts as no bonus.
  const hasBonus =
    pebbit?.defaultBonusQuantity || pebbit?.firstBonusQuantity || pebbit?.sequenceBonusQuantity;
  // Testing `pebbit` too narrows its type for `listParts` further down. Without a bonus the plain
  // name comes back, with no chevron and nothing to press.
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

type MegaTalkHistoryItemProps = {
  title: string;
  time: string;
  price?: string;
  paymentMethod?: string;
  /**
   * Left undefined for a status that needs no remark, and the item then draws no status at all.
   */
  statusText?: string;
  isError: boolean;
  pebbit?: PurchasedPebbits;
};

/**
 * A fixed column keeps prices aligned from row to row, while the title takes the remaining width
 * and is cut to one line.
 */
const PRICE_WIDTH = 100;

/**
 * Badges cover the first-purchase and run bonuses only; a default bonus appears just in the
 * popover. The `!!` matters because a bare 0 before `&&` would be rendered, and React Native does
 * not accept text outside a text component.
 */
function BonusBadges({ firstBonusQuantity, sequenceBonusQuantity, bonusSequence }: PurchasedPebbits) {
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

/**
 * The optional strings are tested with ternaries that end in null, so a missing or empty price,
 * method or status leaves no element behind. `isError` affects only the colour of the status text.
 */
const MegaTalkHistoryItem = ({
  title,
  time,
  price,
  paymentMethod,
  statusText,
  isError,
  pebbit,
}: MegaTalkHistoryItemProps) => (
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

/**
 * Partial because only these statuses have a text. Looking up another one gives undefined, which
 * hides the status in the row.
 */
const STATUS_TEXTS: Partial<Record<PaymentHistoryEntry["status"], string>> = {
  failPurchase: "결제 실패",
  impossibleRefund: "취소 불가",
  successRefund: "환불 완료",
};

/**
 * The hook's result is passed on untouched, so loading, paging and filter state stay between the
 * hook and `FilteredHistory`. Rows show only hours and minutes, since the day is supplied
 * separately through `getDate`.
 */
export function MegaTalkPaymentView({ screenName }: { screenName: string }) {
  const history = useInfiniteMegaTalkPaymentHistory(screenName);
  return (
    <VStack flex={1}>
      <HStack ph={20} pv={10} bgColor="muted">
        <Typo size="sm" fontColor="lineGray1">
          최근 1년 이내의 내역만 조회할 수 있어요
        </Typo>
      </HStack>
      <FilteredHistory
        isPaymentHistory
        filters={paymentHistoryTypes}
        history={history}
        getDate={({ paymentDate }) => paymentDate}
        getKey={({ paymentDate, productName }) => `${paymentDate}-${productName}`}
        renderRow={(entry) => (
          <MegaTalkHistoryItem
            title={entry.productName}
            time={dayjs(entry.paymentDate).format("HH:mm")}
            price={entry.price}
            paymentMethod={entry.paymentMethod}
            statusText={STATUS_TEXTS[entry.status]}
            isError={entry.status === "failPurchase"}
            pebbit={entry.pebbit}
          />
        )}
      />
    </VStack>
  );
}
