/*
 * Renders one auto-purchase plan as a card: its kind and state, the rule that triggers a purchase,
 * payment details and the bonus for buying in a row. The caller spreads a plan into the props and
 * adds type, which picks between the balance wording and the monthly wording. Small helpers turn
 * amounts, bonuses and the payment method into text, and Sentence puts the changing parts in bold.
 */
import dayjs from "dayjs";
import { Badge } from "@/components/common/design/Badge";
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { AutoPurchasePlan } from "@/features/wallet/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { AutoPurchaseInfoRow } from "./AutoPurchaseInfoRow";

type Props = AutoPurchasePlan & { type: "balance" | "term" };

/**
 * Keyed by plan status. A status without an entry here gets no badge.
 */
const BADGES = {
  using: { label: "이용중", bgColor: "brand", textColor: "whiteAllMode" },
  failed: { label: "결제 실패", bgColor: "destructive", textColor: "whiteAllMode" },
} as const;

const count = (quantity?: number) => `${formatNumberWithCommas(quantity)}개`;

/** A sentence whose even parts are what it is about. */
const Sentence = ({ parts }: { parts: string[] }) => (
  <Typo leading="paragraph" fontColor="lineGray1">
    {parts.map((part, index) =>
      index % 2 ? (
        <Typo key={index} leading="paragraph" weight="semibold">
          {part}
        </Typo>
      ) : (
        part
      ),
    )}
  </Typo>
);

/**
 * Puts each bonus above zero on its own line. With a default bonus of 100, a first bonus of 0 and
 * a sequence bonus of 50 at sequence 3, the result is two lines: 기본 보너스 100개 and 3회 연속 구매 보너스 50개.
 */
function listBonuses({ defaultBonusQuantity, firstBonusQuantity, ...bonus }: Props["bonus"]): string {
  const lines = [
    defaultBonusQuantity > 0 && `기본 보너스 ${count(defaultBonusQuantity)}`,
    firstBonusQuantity > 0 && `첫 구매 보너스 ${count(firstBonusQuantity)}`,
    bonus.sequenceBonusQuantity > 0 &&
      `${bonus.bonusSequence}회 연속 구매 보너스 ${count(bonus.sequenceBonusQuantity)}`,
  ];
  // Bonuses of zero left false in the list and are dropped here. If none remain, the text is empty
  // and the card omits the benefit row.
  return lines.filter(Boolean).join("\n");
}

/**
 * A card name wins over a mobile carrier; with neither, a dash fills the row.
 */
function describeMethod({ cardName, cardLastNo, mobileComm, mobileLastNo }: Props["method"]): string {
  if (cardName) return `${cardName} ${cardLastNo}`;
  return mobileComm ? `${mobileComm} ${mobileLastNo}` : "-";
}

export function AutoPurchaseCard({
  bonus,
  pebbitQuantity,
  method,
  price,
  recurringBalance,
  recurringDay,
  registeredAt,
  remainBonusSequence,
  status,
  type,
}: Props) {
  // The check also narrows status to the keys of BADGES, so the lookup type-checks.
  const badge = status === "using" || status === "failed" ? BADGES[status] : undefined;
  const bonuses = listBonuses(bonus);
  // Exactly three parts, with the value in the middle, because Sentence bolds by position. The
  // purchase quantity follows at index 3 and so turns bold too: a balance rule of 500 and a
  // quantity of 300 gives bold 500개 and 300개.
  const rule =
    type === "balance"
      ? ["보유한 페빗가 ", count(recurringBalance), " 보다 적으면 "]
      : ["매월 ", `${recurringDay}일`, " 마다 "];
  return (
    <VStack p={16} gap={14} borderRadius={16} bgColor="muted">
      <HStack alignItems="center" gap={8}>
        <Typo size="md" weight="semibold">
          {type === "balance" ? "잔액형" : "날짜형"}
        </Typo>
        {badge && <Badge size="medium" {...badge} />}
      </HStack>
      <Divider />
      <Sentence parts={[...rule, count(pebbitQuantity), " 구매"]} />
      <VStack gap={6}>
        {bonuses !== "" && <AutoPurchaseInfoRow label="구매 혜택" value={bonuses} />}
        <AutoPurchaseInfoRow label="결제일" value={dayjs(registeredAt).format("YYYY.MM.DD")} />
        <AutoPurchaseInfoRow label="결제 금액" value={`${formatNumberWithCommas(price)}원`} />
        <AutoPurchaseInfoRow label="결제 수단" value={describeMethod(method)} />
      </VStack>
      <Divider />
      <Sentence
        parts={[
          "앞으로 같은 조건으로 ",
          `${remainBonusSequence}회 연속`,
          " 자동 구매 시 ",
          count(bonus.sequenceBonusQuantity),
          " 추가 획득!",
        ]}
      />
    </VStack>
  );
}
