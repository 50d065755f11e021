/*
 * Gives the lists of the character sheet a common frame. SheetPage turns the state of a query into
 * a failure view, a loader or the scrolling content, and SheetEntry lays out a single bordered row
 * inside it.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";

type SheetEntryProps = {
  icon?: ReactNode;
  name: string;
  /** Shown after the name. */
  badge?: ReactNode;
  description: string;
  /** Shown at the right. */
  kind?: ReactNode;
};

export const SheetEntry = ({ icon, name, badge, description, kind }: SheetEntryProps) => (
  <HStack alignItems="center" gap={12} p={16} borderRadius={12} borderColor="border" bgColor="popover">
    {icon}
    <VStack flex={1} gap={4}>
      <HStack alignItems="center" flexWrap="wrap" gap={4}>
        <Typo weight="semibold">{name}</Typo>
        {badge}
      </HStack>
      <Typo size="xs" weight="medium" fontColor="lineGray1">
        {description}
      </Typo>
    </VStack>
    {kind}
  </HStack>
);

type SheetPageProps = {
  /**
   * Names only the parts used here, so query results with different data types all fit.
   */
  query: { data?: object; isError: boolean; refetch: () => unknown };
  isGrid?: boolean;
  children: ReactNode;
};

/**
 * flexGrow lets short content fill the scroll view, so a child can centre itself in the free
 * height. In a grid, alignContent keeps the wrapped rows together at the top instead of stretching
 * them.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, paddingHorizontal: 20, paddingVertical: 24 },
  grid: { flexDirection: "row", flexWrap: "wrap", alignContent: "flex-start" },
});

/**
 * Data takes precedence over an error: when a refetch fails, the rows loaded earlier stay visible.
 * The failure view appears only when there is nothing to show.
 */
export const SheetPage = ({ query: { data, isError, refetch }, isGrid = false, children }: SheetPageProps) =>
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
