/*
 * Shows the usage history as a row of filters above a list, both driven by one hook. The hook
 * holds the rows and the chosen filter, and the view turns raw dates into a time, an expiry day
 * and day headings before handing a row over.
 */
import dayjs from "dayjs";
import { VStack } from "@/components/common/design/stacks/VStack";
import { FilterList } from "@/components/home/filters/FilterList";
import { DateHeader } from "../components/DateHeader";
import { HistoryList } from "../components/HistoryList";
import { getNewDay } from "../getNewDay";
import { UsageHistoryItem } from "./UsageHistoryItem";
import { usageHistoryTypes } from "./usageHistoryTypes";
import { useInfiniteMegaTalkUsageHistory } from "./useInfiniteMegaTalkUsageHistory";

/** How the reader's pebbits came and went. */
export function MegaTalkUsageView({ screenName }: { screenName: string }) {
  const { histories, currentFilter, onPressFilter, ...list } = useInfiniteMegaTalkUsageHistory(screenName);
  // Indexed in step with `histories`, so it must not be filtered or sorted separately.
  const dates = histories.map(({ date }) => date);
  return (
    <VStack flex={1}>
      <FilterList
        filters={usageHistoryTypes}
        currentFilter={currentFilter}
        currentFilterChipVariant="primary"
        marginTop={12}
        onPressFilter={onPressFilter}
      />
      <HistoryList
        data={histories}
        isLoading={list.isLoading}
        failure={list.failure}
        isRetrying={list.isFetching}
        onRetry={list.retry}
        onEndReached={list.fetchNextPage}
        keyExtractor={({ date, title, isConsumed, balance }, index) =>
          [date, title, isConsumed, balance.total, index].join("-")
        }
        renderItem={({ item: { date, expiredAt, ...row }, index }) => {
          // Undefined when the previous row falls on the same day, so a heading appears once per
          // run of equal days. The first row has no predecessor and gets one.
          const day = getNewDay(dates, index);
          return (
            <>
              {day && <DateHeader date={day} />}
              <UsageHistoryItem
                {...row}
                time={dayjs(date).format("HH:mm")}
                expiredAt={expiredAt && dayjs(expiredAt).format("YYYY.MM.DD")}
              />
            </>
          );
        }}
      />
    </VStack>
  );
}
