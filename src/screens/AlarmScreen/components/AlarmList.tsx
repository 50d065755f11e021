/*
 * Chooses between skeleton, failure, empty view and list from what useGetAlarms reports, and hands
 * presses to the parent. Scrolling to the end asks for the next page, and the same retry serves
 * the three failure views.
 */
import { FlatList, View } from "react-native";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure, NextPageFailure, RefreshFailure } from "@/components/common/lists/ListFailure";
import { useGetAlarms } from "@/features/alarms/alarms";
import type { Alarm, AlarmCategory } from "@/features/alarms/records";
import { AlarmItem } from "./AlarmItem";
import { AlarmListSkeleton } from "./AlarmListSkeleton";
import { EmptyAlarmList } from "./EmptyAlarmList";

type Props = { type: AlarmCategory; onPressAlarm: (alarm: Alarm) => void };

const ROWS = 10;
const BATCH_MS = 50;

/** The alarms of one category. */
export function AlarmList({ type, onPressAlarm }: Props) {
  const { alarms, isLoading, isFetching, failure, retry, fetchNextPage } = useGetAlarms(type);
  // Tested first, so that loading isn't taken for an empty inbox.
  if (isLoading) return <AlarmListSkeleton />;
  if (!alarms.length) {
    // Without alarms the kind of failure doesn't matter.
    return failure ? <ListFailure title="알림을 불러오지 못했어요" onRetry={retry} /> : <EmptyAlarmList />;
  }
  // Loaded alarms stay visible on failure: "next" adds a footer with a retry, "all" a notice after
  // the list.
  return (
    <View style={layout.flex}>
      <FlatList
        data={alarms}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => <AlarmItem item={item} onPressItem={onPressAlarm} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingVertical: 6 }}
        onEndReached={fetchNextPage}
        ListFooterComponent={
          failure === "next" ? <NextPageFailure onRetry={retry} isRetrying={isFetching} /> : null
        }
        initialNumToRender={ROWS}
        maxToRenderPerBatch={ROWS}
        updateCellsBatchingPeriod={BATCH_MS}
        windowSize={5}
        removeClippedSubviews
      />
      {failure === "all" ? <RefreshFailure onRetry={retry} /> : null}
    </View>
  );
}
