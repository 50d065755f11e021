/*
 * Shows the alarms of one category as an endless list, with separate views for loading, empty and
 * failed states. AlarmList takes its data, failure kind and retry from useGetAlarms and picks the
 * view; the rows pass a pressed alarm up through onPressAlarm. With alarms already loaded, a
 * failure is shown next to them and doesn't replace them.
 */
import { FlatList, View } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure, NextPageFailure, RefreshFailure } from "@/components/common/lists/ListFailure";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import { useGetAlarms } from "@/features/alarms/alarms";
import type { Alarm, AlarmCategory } from "@/features/alarms/records";
import { getFormatUpdateAt } from "@/lib/dates";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

type AlarmItemProps = { item: Alarm; onPressItem: (item: Alarm) => void };

/**
 * Shared by the label and the time, so the two ends of the top line match.
 */
const small = { size: "xs", leading: "none", fontColor: "lineGray2" } as const;

/**
 * Read alarms are dimmed to 0.6. Unread ones give the icon a label, so that a screen reader can
 * tell them apart without seeing the opacity.
 */
const AlarmItem = ({ item, onPressItem }: AlarmItemProps) => (
  <HStack.Pressable
    role="button"
    gap={12}
    ph={20}
    pv={14}
    opacity={item.isRead ? 0.6 : 1}
    onPress={() => onPressItem(item)}
  >
    <Image
      uri={item.iconUrl}
      width={24}
      height={24}
      borderWidth={0}
      accessibilityLabel={item.isRead ? undefined : "새 알림"}
    />
    <VStack flex={1} gap={6}>
      <HStack alignItems="center" justifyContent="space-between" gap={8}>
        <Typo {...small}>{item.label}</Typo>
        <Typo {...small}>{getFormatUpdateAt(item.createdAt)}</Typo>
      </HStack>
      <Typo size="base" weight="medium" numberOfLines={1}>
        {item.push.title}
      </Typo>
      <Typo size="sm" leading="paragraph" fontColor="lineGray1" numberOfLines={2}>
        {item.push.body}
      </Typo>
    </VStack>
  </HStack.Pressable>
);

const SKELETON_ROWS = [0, 1, 2, 3, 4, 5, 6];

/**
 * Row spacing and icon size repeat those of AlarmItem, so the layout shifts little when the alarms
 * arrive; change them together.
 */
const AlarmListSkeleton = () => (
  <VStack aria-busy>
    {SKELETON_ROWS.map((row) => (
      <HStack key={row} gap={12} ph={20} pv={14}>
        <ShimmerSkeleton width={24} height={24} />
        <VStack gap={8}>
          <ShimmerSkeleton width={48} height={10} />
          <ShimmerSkeleton width={200} height={14} />
          <ShimmerSkeleton width={260} height={12} />
        </VStack>
      </HStack>
    ))}
  </VStack>
);

const EmptyAlarmList = () => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={16}>
    <Image uri={EMPTY_CASE_IMAGE_URL.ALARM} width={80} height={80} borderWidth={0} />
    <Typo fontColor="lineGray2">받은 알림이 없어요</Typo>
  </VStack>
);

type AlarmListProps = { type: AlarmCategory; onPressAlarm: (alarm: Alarm) => void };

/**
 * Sets both the first render and each later batch to 10 rows, with 50 ms between batches.
 */
const BATCH_SIZE = 10;
const BATCH_MS = 50;

export function AlarmList({ type, onPressAlarm }: AlarmListProps) {
  const { alarms, isLoading, isFetching, failure, retry, fetchNextPage } = useGetAlarms(type);
  // Comes before the length check, or a first load without alarms would show the empty view.
  if (isLoading) return <AlarmListSkeleton />;
  if (!alarms.length) {
    // With nothing to show, any kind of failure takes the whole area, so it isn't mistaken for an
    // empty inbox.
    return failure ? <ListFailure title="알림을 불러오지 못했어요" onRetry={retry} /> : <EmptyAlarmList />;
  }
  // A "next" failure puts its retry in the footer, where the missing page would start; an "all"
  // failure is shown after the list. A windowSize of 5 keeps about two screen heights rendered on
  // either side of the visible one.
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
        initialNumToRender={BATCH_SIZE}
        maxToRenderPerBatch={BATCH_SIZE}
        updateCellsBatchingPeriod={BATCH_MS}
        windowSize={5}
        removeClippedSubviews
      />
      {failure === "all" ? <RefreshFailure onRetry={retry} /> : null}
    </View>
  );
}
