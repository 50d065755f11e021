/*
 * Draws the reorder screen around useStorySeriesOrder, which owns the order, the loading state and
 * the handlers. Once the series is ready, the stories appear in a sortable list, with a confirm
 * bar and the auto sort sheet; before that, renderWaiting shows a loading text or a retry view.
 * Drags and automatic sorts both end in the hook's order, which comes back here as orderedStories.
 */
import { StyleSheet } from "react-native";
import Animated, { useAnimatedRef } from "react-native-reanimated";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { hitSlop, layout } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { SortableList } from "@/components/common/lists/SortableList";
import { ConfirmBar } from "@/components/series/builderParts";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { AutoSortSheet } from "./AutoSortSheet";
import type { AutoSortKey } from "./autoSortLabels";
import { StoryOrderItem } from "./StoryOrderItem";
import { useStorySeriesOrder } from "./useStorySeriesOrder";

/**
 * pickerKey tells which series the result is for; initialStoryIds is the order on entry.
 */
type Props = { pickerKey: string; initialStoryIds: string[] };

const styles = StyleSheet.create({ content: { paddingHorizontal: 12, paddingBottom: 20, gap: 12 } });

/** Puts the stories of a series in order: held and dragged, by keys, or all at once. */
export function StorySeriesOrder(props: Props) {
  const navigation = useRootNavigation();
  // The scroll view, SortableList and sortByItself all use this one ref.
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const order = useStorySeriesOrder(props);
  const { isSeriesReady, orderedStories } = order;

  // The result is false when the sort failed or a later one overtook it. The list hasn't moved
  // then, so the scroll position is left alone.
  async function sortByItself(sort: AutoSortKey) {
    // What stands in the middle is not what stood there before.
    if (await order.handleApplyAutoSort(sort)) scroller.current?.scrollTo({ y: 0, animated: false });
  }
  // A failure also keeps isSeriesReady false, so it has to be tested before the loading text,
  // which would otherwise stay with no way to retry.
  function renderWaiting() {
    if (order.failure) return <ListFailure onRetry={order.retry} />;
    return (
      <VStack style={layout.flexCenter}>
        <Typo fontColor="mutedForeground">불러오는 중…</Typo>
      </VStack>
    );
  }
  // Before the series is ready, back leaves through the plain goBack and logs nothing. onOrder
  // reduces the stories to ids, because the hook stores only those and looks the stories up again.
  // The sheet is closed by the hook after a successful sort, so onApply doesn't close it.
  return (
    <ScreenLayout>
      <TopNavigation
        title="작품 목록"
        back
        onPressBack={isSeriesReady ? order.handleBack : navigation.goBack}
        RightElement={
          <Pressable role="button" hitSlop={hitSlop.small} onPress={order.handleOpenAutoSortSheet}>
            <Typo size="sm" weight="medium" fontColor="mutedForeground">
              자동 정렬
            </Typo>
          </Pressable>
        }
      />
      {isSeriesReady ? (
        <>
          <Animated.ScrollView ref={scroller} style={layout.flex} contentContainerStyle={styles.content}>
            <VStack ph={8} pt={8} gap={4}>
              <Typo size="lg" weight="semibold" accessibilityRole="header">
                순서 변경
              </Typo>
              <Typo size="sm" fontColor="mutedForeground">
                드래그 해 원하는 위치로 옮길 수 있어요
              </Typo>
            </VStack>
            <SortableList
              scroller={scroller}
              gap={8}
              data={orderedStories}
              getKey={({ _id }) => _id}
              getLabel={({ name }) => name}
              renderItem={(story, isDragged) => <StoryOrderItem story={story} isPressed={isDragged} />}
              onOrder={(stories) => order.handleReorderLocal(stories.map(({ _id }) => _id))}
            />
          </Animated.ScrollView>
          <ConfirmBar
            label="저장"
            isActive={order.canSave}
            onPressCancel={order.handleCancel}
            onPressConfirm={order.handleSave}
          />
          <AutoSortSheet
            visible={order.isAutoSortSheetOpen}
            onClose={order.handleCloseAutoSortSheet}
            onApply={(sort) => void sortByItself(sort)}
          />
        </>
      ) : (
        renderWaiting()
      )}
    </ScreenLayout>
  );
}
