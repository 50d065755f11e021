/*
 * Draws the card with the user's pebbit balance, a button to the full history and a pill for
 * automatic purchase. getAutoPurchaseTypes reduces the two plans to labels with a failure flag,
 * and the card takes such a list as a prop. The card fetches nothing; it relies on undefined
 * values to tell that data is still on its way.
 */
import RefreshCw from "lucide-react-native/icons/refresh-cw";
import { Fragment } from "react";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { LoadingText } from "@/components/common/visuals/ShimmerSkeleton";
import type { AutoPurchasePlan } from "@/features/wallet/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";

type AutoPurchaseType = { label: string; isFailed: boolean };
/**
 * Null and undefined plans are treated alike: the status is undefined and the filter drops the
 * entry.
 */
type Plan = AutoPurchasePlan | null | undefined;

/** Plans that are active or have failed. */
export const getAutoPurchaseTypes = (balance: Plan, term: Plan): AutoPurchaseType[] =>
  [
    { label: "잔액형", status: balance?.status },
    { label: "날짜형", status: term?.status },
  ]
    .filter(({ status }) => status === "using" || status === "failed")
    .map(({ label, status }) => ({ label, isFailed: status === "failed" }));

type Props = {
  autoPurchaseTypes?: AutoPurchaseType[];
  /** Undefined until loaded. */
  quantity?: number;
  onPressHistory: () => void;
};

function AutoPurchasePill({ types }: { types: AutoPurchaseType[] }) {
  // One failure is enough to mark the pill: with the balance plan in use and the date plan failed
  // it reads "자동구매 결제 실패! (잔액형, 날짜형)", and of the two labels only the second takes the destructive
  // colour.
  const hasFailed = types.some(({ isFailed }) => isFailed);
  return (
    <HStack
      alignSelf="flex-start"
      alignItems="center"
      gap={6}
      ph={12}
      pv={6}
      borderRadius={100}
      bgColor="background"
    >
      <ThemedIcon width={14} color={hasFailed ? "destructive" : "lineGray1"}>
        <RefreshCw />
      </ThemedIcon>
      <Typo size="xs" weight="medium" fontColor="lineGray1">
        자동구매{" "}
        <Typo size="xs" weight="semibold" fontColor={hasFailed ? "destructive" : "primary"}>
          {hasFailed ? "결제 실패!" : "이용 중!"}
        </Typo>
        {" ("}
        {types.map(({ label, isFailed }, index) => (
          <Fragment key={label}>
            {index > 0 && ", "}
            <Typo size="xs" weight="medium" fontColor={isFailed ? "destructive" : "lineGray1"}>
              {label}
            </Typo>
          </Fragment>
        ))}
        {")"}
      </Typo>
    </HStack>
  );
}

/**
 * A quantity of 0 counts as loaded; only undefined leaves LoadingText without a text. Missing
 * types become an empty list, which hides the pill.
 */
export const MegaTalkCard = ({ autoPurchaseTypes = [], quantity, onPressHistory }: Props) => (
  <VStack mh={20} mt={8} mb={12} p={16} gap={8} borderRadius={16} bgColor="muted">
    <Typo size="sm" weight="medium" fontColor="lineGray1">
      나의 페빗
    </Typo>
    <HStack alignItems="center" gap={8}>
      <PebbitIcon width={28} height={28} />
      <LoadingText size="2xl" weight="bold" flex={1} numberOfLines={1} barWidth={96}>
        {quantity === undefined ? undefined : `${formatNumberWithCommas(quantity)}개`}
      </LoadingText>
      <Button variant="outline" size="default" label="전체 내역" onPress={onPressHistory} />
    </HStack>
    {autoPurchaseTypes.length > 0 && <AutoPurchasePill types={autoPurchaseTypes} />}
  </VStack>
);
