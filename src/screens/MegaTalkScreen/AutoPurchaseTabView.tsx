/*
 * Shows the user's automatic purchase plans, at most one by balance and one by date. Two queries
 * feed the tab: it waits for both, then picks between a failure view, an empty view and the cards.
 * Each plan goes to AutoPurchaseCard along with a type, which picks the wording of its rule. The
 * card builds its sentences as arrays of parts for Sentence, and its bonus and payment texts
 * through small helpers. Nothing here changes a plan.
 */
import dayjs from "dayjs";
import { ActivityIndicator, ScrollView, StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useSafeBottomInset } from "@/components/common/layouts/layout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import type { AutoPurchasePlan } from "@/features/wallet/records";
import { useGetBalanceAutoPurchase, useGetTermAutoPurchase } from "@/features/wallet/shop";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

const LABEL_WIDTH = 56;

const AutoPurchaseInfoRow = ({ label, value }: { label: string; value: string }) => (
  <HStack alignItems="flex-start" gap={12}>
    <Typo size="sm" leading="paragraph" fontColor="mutedForeground" style={{ width: LABEL_WIDTH }}>
      {label}
    </Typo>
    <Typo size="sm" leading="paragraph" fontColor="lineGray1" flex={1}>
      {value}
    </Typo>
  </HStack>
);

/**
 * The type is not taken from the fetched plan; the tab adds it according to the query that the
 * plan came from.
 */
type Props = AutoPurchasePlan & { type: "balance" | "term" };

/**
 * Only these two states have a badge; a plan in another state is drawn without one.
 */
const BADGES = {
  using: { label: "이용중", bgColor: "brand", textColor: "whiteAllMode" },
  failed: { label: "결제 실패", bgColor: "destructive", textColor: "whiteAllMode" },
} as const;

const count = (quantity?: number) => `${formatNumberWithCommas(quantity)}개`;

/** Parts with an odd index are bold. */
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
 * Writes one line for each bonus above zero. With 10 by default, 0 for the first purchase and 5 at
 * the 3rd in a row, the result is "기본 보너스 10개" and "3회 연속 구매 보너스 5개" on two lines.
 */
function listBonuses({ defaultBonusQuantity, firstBonusQuantity, ...bonus }: Props["bonus"]): string {
  const lines = [
    defaultBonusQuantity > 0 && `기본 보너스 ${count(defaultBonusQuantity)}`,
    firstBonusQuantity > 0 && `첫 구매 보너스 ${count(firstBonusQuantity)}`,
    bonus.sequenceBonusQuantity > 0 &&
      `${bonus.bonusSequence}회 연속 구매 보너스 ${count(bonus.sequenceBonusQuantity)}`,
  ];
  // A bonus of zero has left false in the list, which join would print as a word. If none remains
  // the result is empty, and the card leaves out the row.
  return lines.filter(Boolean).join("\n");
}

/**
 * A card wins over a mobile carrier when both are set; with neither, a dash keeps the row filled.
 */
function describeMethod({ cardName, cardLastNo, mobileComm, mobileLastNo }: Props["method"]): string {
  if (cardName) return `${cardName} ${cardLastNo}`;
  return mobileComm ? `${mobileComm} ${mobileLastNo}` : "-";
}

function AutoPurchaseCard({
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
  const badge = status === "using" || status === "failed" ? BADGES[status] : undefined;
  const bonuses = listBonuses(bonus);
  // Both rules must have three parts with the variable one in the middle. The card appends the
  // quantity behind them, at index 3, and Sentence sets odd positions in bold: day 5 and 100
  // pebbits read "매월 5일 마다 100개 구매", with "5일" and "100개" bold.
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

const AutoPurchaseEmptyView = () => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={12}>
    <Image uri={EMPTY_CASE_IMAGE_URL.AUTO_PURCHASE} width={80} height={80} />
    <Typo leading="paragraph" fontColor="lineGray1" textAlign="center">
      {"페빗 자동 구매는\n웹에서만 이용 가능해요."}
    </Typo>
  </VStack>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 12, padding: 20 } });

/** Shows the plans. They can only be changed on the web. */
export function AutoPurchaseTabView() {
  const balance = useGetBalanceAutoPurchase();
  const term = useGetTermAutoPurchase();
  const { colors } = useColors();
  const { bottom } = useSafeBottomInset();

  // Waiting for both keeps one card from appearing before the other, and the empty view from
  // flashing up.
  if (balance.isLoading || term.isLoading)
    return (
      <VStack flex={1} alignItems="center" justifyContent="center">
        <ActivityIndicator color={colors.brand} />
      </VStack>
    );
  // One plan is enough for the list, so a failure of the other query shows only when there is no
  // plan at all.
  if (!balance.data && !term.data) {
    const failed = [balance, term].filter(({ isError }) => isError);
    if (failed.length === 0) return <AutoPurchaseEmptyView />;
    // Only the queries that failed are asked again.
    return <ListFailure onRetry={() => failed.forEach(({ refetch }) => void refetch())} />;
  }
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 40 }]}
    >
      {balance.data && <AutoPurchaseCard {...balance.data} type="balance" />}
      {term.data && <AutoPurchaseCard {...term.data} type="term" />}
      <Typo size="sm" fontColor="lineGray2" textAlign="center" mt={8}>
        페빗 자동 구매 변경 및 결제는 웹에서만 가능해요
      </Typo>
    </ScrollView>
  );
}
