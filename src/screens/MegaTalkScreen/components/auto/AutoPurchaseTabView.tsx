/*
 * Loads the balance plan and the monthly plan with two separate queries and shows a card for each
 * one that exists. The spinner stays until neither query is loading, so the cards don't pop in one
 * after the other. Without a plan, the outcome depends on whether a query failed.
 */
import { ActivityIndicator, ScrollView, StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useSafeBottomInset } from "@/components/common/hooks/useSafeBottomInset";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useGetBalanceAutoPurchase, useGetTermAutoPurchase } from "@/features/wallet/shop";
import { AutoPurchaseCard } from "./AutoPurchaseCard";
import { AutoPurchaseEmptyView } from "./AutoPurchaseEmptyView";

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 12, padding: 20 } });

/** The plans that buy by themselves; they are made and changed on the web. */
export function AutoPurchaseTabView() {
  const balance = useGetBalanceAutoPurchase();
  const term = useGetTermAutoPurchase();
  const { colors } = useColors();
  const { bottom } = useSafeBottomInset();

  if (balance.isLoading || term.isLoading)
    return (
      <VStack flex={1} alignItems="center" justifyContent="center">
        <ActivityIndicator color={colors.brand} />
      </VStack>
    );
  // One plan is enough to show the list, so a failure replaces the tab only when both plans are
  // absent.
  if (!balance.data && !term.data) {
    const failed = [balance, term].filter(({ isError }) => isError);
    // Both queries answered without a plan, which is an ordinary state and not an error.
    if (failed.length === 0) return <AutoPurchaseEmptyView />;
    // Retries just the queries that failed; one that answered with no plan is left alone.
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
