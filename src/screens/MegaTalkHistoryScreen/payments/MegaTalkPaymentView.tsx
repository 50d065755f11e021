/*
 * Shows the purchase history with a one-year notice, a row of filters and the list itself. The
 * hook supplies the rows, the current filter and the loading state, and filter presses, retries
 * and scrolling to the end go back to it. Day headings are not rows of their own: the first item
 * of each day draws one above itself.
 */
import dayjs from "dayjs";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { FilterList } from "@/components/home/filters/FilterList";
import type { PaymentHistoryEntry } from "@/features/wallet/records";
import { DateHeader } from "../components/DateHeader";
import { HistoryList } from "../components/HistoryList";
import { getNewDay } from "../getNewDay";
import { MegaTalkHistoryItem } from "./MegaTalkHistoryItem";
import { paymentHistoryTypes } from "./paymentHistoryTypes";
import { useInfiniteMegaTalkPaymentHistory } from "./useInfiniteMegaTalkPaymentHistory";

/**
 * Statuses without an entry look up as undefined, and their rows show no status text.
 */
const STATUS_TEXTS: Partial<Record<PaymentHistoryEntry["status"], string>> = {
  failPurchase: "결제 실패",
  impossibleRefund: "취소 불가",
  successRefund: "환불 완료",
};

/** What the reader has paid for. */
export function MegaTalkPaymentView({ screenName }: { screenName: string }) {
  // `list` gathers what is left of the hook's result, which is handed to `HistoryList` prop by
  // prop.
  const { histories, currentFilter, onPressFilter, ...list } = useInfiniteMegaTalkPaymentHistory(screenName);
  // Has to match `histories` in order and length, since `renderItem` looks dates up by row index.
  const dates = histories.map(({ paymentDate }) => paymentDate);
  return (
    <VStack flex={1}>
      <HStack ph={20} pv={10} bgColor="muted">
        <Typo size="sm" fontColor="lineGray1">
          최근 1년 이내의 내역만 조회할 수 있어요
        </Typo>
      </HStack>
      <FilterList
        filters={paymentHistoryTypes}
        currentFilter={currentFilter}
        currentFilterChipVariant="primary"
        marginTop={12}
        onPressFilter={onPressFilter}
      />
      <HistoryList
        isPaymentHistory
        data={histories}
        isLoading={list.isLoading}
        failure={list.failure}
        isRetrying={list.isFetching}
        onRetry={list.retry}
        onEndReached={list.fetchNextPage}
        keyExtractor={({ paymentDate, productName }) => `${paymentDate}-${productName}`}
        renderItem={({ item, index }) => {
          // Compares the row's day with that of the row before. For two purchases on 4 March
          // followed by one on 3 March, indexes 0 and 2 get a heading and index 1 gets none.
          const day = getNewDay(dates, index);
          return (
            <>
              {day && <DateHeader date={day} />}
              <MegaTalkHistoryItem
                title={item.productName}
                time={dayjs(item.paymentDate).format("HH:mm")}
                price={item.price}
                paymentMethod={item.paymentMethod}
                statusText={STATUS_TEXTS[item.status]}
                isError={item.status === "failPurchase"}
                pebbit={item.pebbit}
              />
            </>
          );
        }}
      />
    </VStack>
  );
}
