/*
 * Lets the user put the stories of a series in a new order, while useStorySeriesOrder holds that
 * order and the actions on it. StorySeriesOrderScreen turns the route's params into props, and
 * StorySeriesOrder hands them to the hook and draws what it returns. A drag sends the new ids back
 * through handleReorderLocal, and a choice in AutoSortSheet goes through sortByItself. Until
 * isSeriesReady is true, the list, the confirm bar and the sheet are not mounted and renderWaiting
 * fills their place.
 */
import GripVertical from "lucide-react-native/icons/grip-vertical";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedRef } from "react-native-reanimated";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop, layout } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { SortableList } from "@/components/common/lists/SortableList";
import { ScrollBottomSheet } from "@/components/common/sheets/ScrollBottomSheet";
import { ConfirmBar, StorySummary } from "@/components/series/builderParts";
import { visibilityMap } from "@/features/content/records";
import type { SelectableStory } from "@/features/series/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { type AutoSortKey, STORY_SERIES_AUTO_SORT_LABEL, useStorySeriesOrder } from "./useStorySeriesOrder";

/**
 * isPressed is true while SortableList reports the row as dragged; it only changes the background.
 */
type StoryOrderItemProps = { story: SelectableStory; isPressed: boolean };

const COVER = { width: 40, height: 64, borderRadius: 6 };

const StoryOrderItem = ({ story, isPressed }: StoryOrderItemProps) => (
  <HStack alignItems="center" gap={12} p={8} borderRadius={8} bgColor={isPressed ? "accent" : "background"}>
    <StorySummary story={story} cover={COVER} badges={[visibilityMap[story.visibility]]} />
    <ThemedIcon width={24} color="mutedForeground">
      <GripVertical />
    </ThemedIcon>
  </HStack>
);

type AutoSortSheetProps = { visible: boolean; onClose: () => void; onApply: (sort: AutoSortKey) => void };

/**
 * Object.keys returns string[], hence the cast. The rows follow the order in which the labels are
 * written, so moving a label there moves its row.
 */
const KEYS = Object.keys(STORY_SERIES_AUTO_SORT_LABEL) as AutoSortKey[];

/**
 * Holds no state and doesn't close after a choice. The hook closes it once a sort has succeeded,
 * so after a failed one it stays open for another try.
 */
const AutoSortSheet = ({ visible, onClose, onApply }: AutoSortSheetProps) => (
  <ScrollBottomSheet
    isVisible={visible}
    snapPoints={["30%"]}
    accessibilityLabel="자동 정렬"
    onDismiss={onClose}
  >
    <VStack ph={20} pv={12}>
      {KEYS.map((sort) => (
        <Pressable
          key={sort}
          role="button"
          pressedEffect
          justify="center"
          height={48}
          onPress={() => onApply(sort)}
        >
          <Typo weight="medium">{STORY_SERIES_AUTO_SORT_LABEL[sort]}</Typo>
        </Pressable>
      ))}
    </VStack>
  </ScrollBottomSheet>
);

/**
 * pickerKey is a series id or PICKER_CREATE_KEY. initialStoryIds is both the order to start from
 * and the one that changes are measured against.
 */
type StorySeriesOrderProps = { pickerKey: string; initialStoryIds: string[] };

const styles = StyleSheet.create({ content: { paddingHorizontal: 12, paddingBottom: 20, gap: 12 } });

/** Reorders the stories of a series by dragging, by keyboard or automatically. */
function StorySeriesOrder(props: StorySeriesOrderProps) {
  const navigation = useRootNavigation();
  // Shared by the scroll view, SortableList and sortByItself, so they must keep using the same
  // ref.
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const order = useStorySeriesOrder(props);
  const { isSeriesReady, orderedStories } = order;

  // A failed sort resolves to false instead of throwing. The list is then unchanged and keeps its
  // scroll position.
  async function sortByItself(sort: AutoSortKey) {
    // The stories in view have changed, so scroll to the top.
    if (await order.handleApplyAutoSort(sort)) scroller.current?.scrollTo({ y: 0, animated: false });
  }
  // Failure is checked first, because isSeriesReady is false after one too. A page that fails late
  // therefore shows the retry view instead of a partial list.
  function renderWaiting() {
    if (order.failure) return <ListFailure onRetry={order.retry} />;
    return (
      <VStack style={layout.flexCenter}>
        <Typo fontColor="mutedForeground">불러오는 중…</Typo>
      </VStack>
    );
  }
  // While the list is still loading, back is the plain goBack, without the log entry that
  // handleBack writes. SortableList hands over whole stories, but the hook keeps only ids, so
  // onOrder maps them first. The promise of sortByItself is dropped with void, since onApply
  // expects no result.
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

/**
 * An error boundary catches only what is thrown below it, so it wraps StorySeriesOrder, where the
 * queries run, instead of being part of it.
 */
export default function StorySeriesOrderScreen() {
  const { params } = useRootRoute<"StorySeriesOrderScreen">();
  return (
    <NetworkErrorBoundary>
      <StorySeriesOrder pickerKey={params.pickerKey} initialStoryIds={params.storyIds} />
    </NetworkErrorBoundary>
  );
}
