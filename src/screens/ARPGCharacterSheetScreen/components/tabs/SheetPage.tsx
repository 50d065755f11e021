/*
 * Gives the sheet's tabs a common frame that turns a query's state into a retry view, a loader or
 * the scrolled children. The tabs pass in their query and needn't handle these states themselves.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";

type Props = {
  query: { data?: object; isError: boolean; refetch: () => unknown };
  isGrid?: boolean;
  children: ReactNode;
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, paddingHorizontal: 20, paddingVertical: 24 },
  grid: { flexDirection: "row", flexWrap: "wrap", alignContent: "flex-start" },
});

/**
 * Failure is shown only without data: if a later refetch fails, the content already loaded stays.
 */
export const SheetPage = ({ query: { data, isError, refetch }, isGrid = false, children }: Props) =>
  isError && !data ? (
    <ListFailure onRetry={() => void refetch()} />
  ) : (
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, isGrid && styles.grid]}
    >
      {data ? children : <ListLoading />}
    </ScrollView>
  );
