/*
 * Lets the user pick stories from a searchable, paged list, either several with checkboxes or a
 * single one with radio buttons. StorySeriesStoryPickerScreen passes the route's params to
 * StorySeriesStoryPicker, which gets its data and handlers from useStorySeriesStoryPicker. Each
 * story becomes a StoryPickerRow that knows only whether it is selected or locked; a press goes
 * back to the hook by id. Loading, failure and empty results share the list's empty slot through
 * renderEmpty.
 */
import { FlatList, StyleSheet } from "react-native";
import { CheckboxButton } from "@/components/common/design/CheckboxButton";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { InputBar } from "@/components/common/design/InputBar";
import { Pressable } from "@/components/common/design/Pressable";
import { RadioToggle } from "@/components/common/design/RadioGroup";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop, layout } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ConfirmBar, StorySummary } from "@/components/series/builderParts";
import { visibilityMap } from "@/features/content/records";
import type { SelectableStory } from "@/features/series/records";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { type PickerOptions, useStorySeriesStoryPicker } from "./useStorySeriesStoryPicker";

type Props = {
  story: SelectableStory;
  selected: boolean;
  isSingleSelect: boolean;
  /**
   * A locked row is dimmed and can't be pressed, but still shows whether it is selected.
   */
  locked?: boolean;
  onPress: () => void;
};

const COVER = { width: 48, height: 72, borderRadius: 8 };

const pickerRowStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 4 },
  locked: { opacity: 0.5 },
});

function StoryPickerRow({ story, selected, isSingleSelect, locked = false, onPress }: Props) {
  // The mark and the row's accessibility role both follow isSingleSelect and have to change
  // together, or a screen reader would announce another control than the one shown.
  const Mark = isSingleSelect ? RadioToggle : CheckboxButton;
  // A new array on each render, so the push below adds to this row's badges only. The same badges
  // are joined into the aria-label after the name, which lets a screen reader tell what the
  // summary shows.
  const badges = [visibilityMap[story.visibility]];
  if (story.isInOtherSeries) badges.push("다른 시리즈에 포함됨");
  return (
    <Pressable
      role={isSingleSelect ? "radio" : "checkbox"}
      aria-label={[story.name, ...badges].join(", ")}
      aria-checked={selected}
      aria-disabled={locked}
      disabled={locked}
      hitSlop={4}
      onPress={onPress}
      style={[pickerRowStyles.row, locked && pickerRowStyles.locked]}
    >
      <Mark checked={selected} disabled={locked} />
      <StorySummary story={story} cover={COVER} badges={badges} />
    </Pressable>
  );
}

/**
 * Shown when the list is empty without a search; NOT_FOUND is for a search that matches nothing.
 */
const NOTHING = {
  title: "아직 작품이 없어요",
  description: "먼저 작품을 만든 뒤 시리즈에 추가해보세요",
};
const NOT_FOUND = {
  title: "검색 결과가 없어요",
  description: "원하시는 작품이 없나요?\n작품 만들기에서 제작해 보세요",
};

/**
 * flexGrow lets the content fill the list's height when there are few or no rows, which gives the
 * centred empty view room to sit in the middle.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 8, paddingHorizontal: 20, paddingBottom: 20 },
});

function StorySeriesStoryPicker(options: PickerOptions) {
  const picker = useStorySeriesStoryPicker(options);
  const { filteredStories, isLoading, failure, retry, searchText, setSearchText, isSingleSelect } = picker;

  // The order of the checks matters. A failure wins over loading, and the empty message comes
  // last, so it never appears while stories may still arrive.
  function renderEmpty() {
    if (failure) return <ListFailure onRetry={retry} />;
    if (isLoading) {
      return (
        <VStack style={layout.flexCenter}>
          <Typo fontColor="mutedForeground">불러오는 중…</Typo>
        </VStack>
      );
    }
    return <EmptyCase {...(picker.isSearching ? NOT_FOUND : NOTHING)} style={layout.flexCenter} />;
  }
  // The skip button exists only in the create-seed mode. With keyboardShouldPersistTaps set to
  // "handled", a row reacts to the first tap while the keyboard is open, instead of that tap only
  // closing it. The next page is asked for when the end is within 0.8 of the list's visible
  // height. The footer reports a failed next page only below existing rows, because with no rows
  // renderEmpty already shows the failure. toggleSelection is async, as it may wait for a dialog,
  // and its promise is dropped.
  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <ConfirmBar
          label="확인"
          isActive={picker.canSubmit}
          onPressCancel={picker.handleCancel}
          onPressConfirm={picker.handleSubmit}
        />
      }
    >
      <TopNavigation
        title="작품 선택"
        back
        onPressBack={picker.handleBack}
        RightElement={
          options.mode === "create-seed" && (
            <Pressable role="button" hitSlop={hitSlop.small} onPress={picker.handleSkip}>
              <Typo size="sm" weight="medium" fontColor="mutedForeground">
                건너뛰기
              </Typo>
            </Pressable>
          )
        }
      />
      <VStack ph={20} pt={8} pb={12}>
        <InputBar placeholder="검색어를 입력해주세요" value={searchText} onChangeText={setSearchText} />
      </VStack>
      <FlatList
        style={layout.flex}
        contentContainerStyle={styles.list}
        role={isSingleSelect ? "radiogroup" : undefined}
        data={filteredStories}
        keyExtractor={({ _id }) => _id}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onEndReachedThreshold={0.8}
        onEndReached={picker.onEndReached}
        ListEmptyComponent={renderEmpty()}
        ListFooterComponent={
          failure === "next" && filteredStories.length > 0 ? <NextPageFailure onRetry={retry} /> : null
        }
        renderItem={({ item }) => (
          <StoryPickerRow
            story={item}
            selected={picker.isSelected(item._id)}
            isSingleSelect={isSingleSelect}
            locked={picker.isStoryLocked(item._id)}
            onPress={() => void picker.toggleSelection(item._id)}
          />
        )}
      />
    </KeyboardScreenLayout>
  );
}

/** Selects the stories of a series or the story for its cover. */
export default function StorySeriesStoryPickerScreen() {
  // The params are spread as they are, so their type must match PickerOptions. The boundary is
  // outside the picker so that it can catch what the picker throws while rendering.
  const { params } = useRootRoute<"StorySeriesStoryPickerScreen">();
  return (
    <NetworkErrorBoundary>
      <StorySeriesStoryPicker {...params} />
    </NetworkErrorBoundary>
  );
}
