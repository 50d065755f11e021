import dayjs from "dayjs";
import { type ReactElement, useState } from "react";
import { FlatList, type FlatListProps, StyleSheet } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useSafeBottomInset } from "@/components/common/layouts/layout";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { FilterList } from "@/components/home/FilterList";
import { Analytics } from "@/services/analytics/Analytics";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { createNumberedPagesQuery } from "@/services/query/pagedQueries";
import { usePagedList } from "@/services/query/usePagedList";

const getDay = (date: string) => dayjs(date).format("YYYY-MM-DD");

/** Returns the day if this row is the first one of it. */
function getNewDay(dates: string[], index: number): string | undefined {
  const [day, before] = [dates[index], dates[index - 1]].map((date) => date && getDay(date));
  return day === before ? undefined : day;
}

export type HistoryFilter = { name: string; value: string };
type Options<Page, Row> = {
  name: string;
  filters: HistoryFilter[];
  fetchPage: (params: { page: number; limit: number; type: string }) => Promise<Page>;
  getRows: (page: Page) => Row[] | undefined;
  getId: (row: Row) => string;
  event: string;
  screenName: string;
};

const PAGE_SIZE = 10;

/** A paged history with filter chips. */
export function useFilteredHistory<Page, Row>({
  name,
  filters,
  fetchPage,
  getRows,
  getId,
  event,
  screenName,
}: Options<Page, Row>) {
  const [currentFilter, setCurrentFilter] = useState(filters[0]);
  const type = currentFilter?.value ?? "all";
  const { items, ...list } = usePagedList(
    createNumberedPagesQuery({
      queryKey: [name, type],
      pageSize: PAGE_SIZE,
      fetchPage: (params) => fetchPage({ ...params, type }),
      getItems: getRows,
    }),
    getRows,
    getId,
  );
  return {
    ...list,
    histories: items,
    currentFilter,
    onPressFilter(filter: HistoryFilter) {
      Analytics.logEvent(event, {
        feature_name: "pebbit",
        screen_name: screenName,
        service_detail: "pebbit",
        tab_name: filter.name,
      });
      setCurrentFilter(filter);
    },
  };
}

/** `date`: "2025-03-04". */
const DateHeader = ({ date }: { date: string }) => (
  <Typo size="sm" weight="semibold" fontColor="lineGray1" role="heading" pt={20} pb={4}>
    {dayjs(date).format("M월 D일")}
  </Typo>
);

const HistoryEmptyList = ({ isPaymentHistory }: { isPaymentHistory: boolean }) => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={12}>
    <Image uri={EMPTY_CASE_IMAGE_URL.PEBBIT} width={72} height={72} />
    <Typo fontColor="lineGray1">{isPaymentHistory ? "구매내역이 없어요" : "이용내역이 없어요"}</Typo>
  </VStack>
);

type Props<Row> = Pick<FlatListProps<Row>, "keyExtractor" | "renderItem" | "onEndReached"> & {
  data?: Row[];
  isLoading: boolean;
  isPaymentHistory?: boolean;
  failure?: "all" | "next";
  isRetrying?: boolean;
  onRetry: () => void;
};

const END_REACHED_THRESHOLD = 0.7;
const styles = StyleSheet.create({ content: { paddingHorizontal: 20 } });

function HistoryList<Row>({
  data,
  isLoading,
  isPaymentHistory = false,
  failure,
  isRetrying,
  onRetry,
  ...list
}: Props<Row>) {
  const { bottom } = useSafeBottomInset();
  if (isLoading) return <ListLoading />;
  if (failure === "all") return <ListFailure isRetrying={isRetrying} onRetry={onRetry} />;
  if (!data?.length) return <HistoryEmptyList isPaymentHistory={isPaymentHistory} />;
  return (
    <FlatList
      {...list}
      data={data}
      onEndReachedThreshold={END_REACHED_THRESHOLD}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 40 }]}
      ListFooterComponent={
        failure === "next" ? <NextPageFailure isRetrying={isRetrying} onRetry={onRetry} /> : null
      }
    />
  );
}

type FilteredHistoryProps<Row> = Pick<Props<Row>, "isPaymentHistory"> & {
  filters: HistoryFilter[];
  history: ReturnType<typeof useFilteredHistory<unknown, Row>>;
  getDate: (row: Row) => string;
  getKey: (row: Row, index: number) => string;
  renderRow: (row: Row) => ReactElement;
};

/** Filter chips and the rows by day. */
export function FilteredHistory<Row>({
  filters,
  history: { histories, currentFilter, onPressFilter, ...list },
  getDate,
  getKey,
  renderRow,
  isPaymentHistory,
}: FilteredHistoryProps<Row>) {
  const dates = histories.map(getDate);
  return (
    <>
      <FilterList
        filters={filters}
        currentFilter={currentFilter}
        currentFilterChipVariant="primary"
        marginTop={12}
        onPressFilter={onPressFilter}
      />
      <HistoryList
        isPaymentHistory={isPaymentHistory}
        data={histories}
        isLoading={list.isLoading}
        failure={list.failure}
        isRetrying={list.isFetching}
        onRetry={list.retry}
        onEndReached={list.fetchNextPage}
        keyExtractor={getKey}
        renderItem={({ item, index }) => {
          const day = getNewDay(dates, index);
          return (
            <>
              {day && <DateHeader date={day} />}
              {renderRow(item)}
            </>
          );
        }}
      />
    </>
  );
}
