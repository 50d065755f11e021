/*
 * Chooses between a loading view, a full failure, an empty message and the scrolling list, so the
 * views that use it only pass their state and a row renderer. A failure on a later page keeps the
 * loaded rows and offers the retry in the footer.
 */
import { FlatList, type FlatListProps, StyleSheet } from "react-native";
import { useSafeBottomInset } from "@/components/common/hooks/useSafeBottomInset";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { HistoryEmptyList } from "./HistoryEmptyList";

type Props<Row> = Pick<FlatListProps<Row>, "keyExtractor" | "renderItem" | "onEndReached"> & {
  data?: Row[];
  isLoading: boolean;
  isPaymentHistory?: boolean;
  failure?: "all" | "next";
  isRetrying?: boolean;
  onRetry: () => void;
};

/**
 * Measured in visible list lengths: on a list 800 high, the next page is asked for within 560 of
 * the end.
 */
const NEAR_THE_END = 0.7;
const styles = StyleSheet.create({ content: { paddingHorizontal: 20 } });

/** The rows of both histories. */
export function HistoryList<Row>({
  data,
  isLoading,
  isPaymentHistory = false,
  failure,
  isRetrying,
  onRetry,
  ...list
}: Props<Row>) {
  const { bottom } = useSafeBottomInset();
  // Loading and failure come before the empty check, because data may be missing in those states
  // too.
  if (isLoading) return <ListLoading />;
  if (failure === "all") return <ListFailure isRetrying={isRetrying} onRetry={onRetry} />;
  if (!data?.length) return <HistoryEmptyList isPaymentHistory={isPaymentHistory} />;
  return (
    <FlatList
      {...list}
      data={data}
      onEndReachedThreshold={NEAR_THE_END}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 40 }]}
      ListFooterComponent={
        failure === "next" ? <NextPageFailure isRetrying={isRetrying} onRetry={onRetry} /> : null
      }
    />
  );
}
