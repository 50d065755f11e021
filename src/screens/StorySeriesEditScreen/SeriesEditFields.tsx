/*
 * Renders the scrolling form of the series editor: cover, name, description and the list of
 * stories. Values and setters come from the editor object, so the form state is held outside, and
 * changes go back through the setters. Choosing and reordering stories happen on other screens,
 * which are opened with the current ids. A local hook ties the scroll view to the description
 * field, so the field's growth moves the scroll position.
 */
import { type ComponentProps, useRef } from "react";
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  type TextInputSelectionChangeEvent,
  View,
} from "react-native";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { Typo } from "@/components/common/design/Typo";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { DESCRIPTION_MAX_LENGTH, NAME_MAX_LENGTH } from "@/features/series/editor";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { StoriesSectionHeader, StoryCard } from "./SeriesStoriesHeader";
import { ThumbnailField } from "./ThumbnailField";
import type { useSeriesEditLog } from "./useSeriesEditActions";
import type { SeriesEditForm, useEditorStories } from "./useStorySeriesEditForm";

/** Keeps the end of a growing text field above the keyboard while typing. */
function useCaretInView(text: string) {
  // These three are refs because scroll, layout and selection events update them often and nothing
  // rendered depends on them.
  const scroller = useRef<ScrollView>(null);
  const view = useRef({ top: 0, height: 0 });
  const caret = useRef(0);

  // Runs when the field's layout changes, for example when a new line makes it taller. With top
  // 100 and height 400 the visible part ends at 500; a field that now ends at 560 scrolls to 560 -
  // 400 = 160. This works because layout.y and the scroll offset are measured in the same content,
  // so the element with this handler must stay a direct child of the scroll content.
  function follow({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const { top, height } = view.current;
    const end = layout.y + layout.height;
    // Scrolls only when the caret is at the end of the text; someone editing in the middle would
    // otherwise be pulled away from their place. The check for > 0 excludes an empty field, where
    // 0 >= 0 would also hold. The text is that of the last render, so the caret may already be
    // past it.
    const isWritingOn = caret.current > 0 && caret.current >= text.length;
    if (isWritingOn && end > top + height) scroller.current?.scrollTo({ y: end - height, animated: false });
  }
  return {
    scrollProps: {
      ref: scroller,
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        view.current.top = nativeEvent.contentOffset.y;
      },
      // The height is read from layout events, so it follows a scroll view that shrinks or grows,
      // as when the keyboard changes the space left for it.
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        view.current.height = nativeEvent.layout.height;
      },
    },
    fieldProps: {
      onLayout: follow,
      onSelectionChange: ({ nativeEvent }: TextInputSelectionChangeEvent) => {
        caret.current = nativeEvent.selection.end;
      },
    },
  };
}

type NameFieldProps = { value: string; isReadOnly?: boolean; onChange: (text: string) => void };

/**
 * Stays a single line, so unlike the description it can't grow and needs no scroll handling.
 */
const NameField = ({ value, isReadOnly, onChange }: NameFieldProps) => (
  <TextField
    label="시리즈 제목"
    essential
    description="세계관이나 작품 관계가 드러나도록 지어주세요"
    placeholder="내 시리즈"
    value={value}
    onChangeText={onChange}
    maxLength={NAME_MAX_LENGTH}
    minHeight={40}
    rightAdornment={<TextFieldCounter />}
    textInputProps={{ multiline: false, readOnly: isReadOnly }}
  />
);

type DescriptionFieldProps = {
  value: string;
  isReadOnly?: boolean;
  onChange: (text: string) => void;
  onLayout: (event: LayoutChangeEvent) => void;
  onSelectionChange: (event: TextInputSelectionChangeEvent) => void;
};

/**
 * onLayout sits on the wrapping View, so the measured end includes the label and the counter below
 * the input, not just the text.
 */
const DescriptionField = ({
  value,
  isReadOnly,
  onChange,
  onLayout,
  onSelectionChange,
}: DescriptionFieldProps) => (
  <View onLayout={onLayout}>
    <TextField
      label="설명"
      description="시리즈의 세계관이나 전체 줄거리를 간략하게 소개해주세요"
      placeholder="시리즈에 대한 설명을 입력해주세요"
      value={value}
      onChangeText={onChange}
      maxLength={DESCRIPTION_MAX_LENGTH}
      minHeight={100}
      bottomAdornment={<TextFieldCounter />}
      textInputProps={{ readOnly: isReadOnly, onSelectionChange }}
    />
  </View>
);

type SeriesEditFieldsProps = {
  seriesId?: string;
  editor: SeriesEditForm;
  editorStories: ReturnType<typeof useEditorStories>;
  /** Stories that can't be removed, because they are originals. */
  fixedStoryIds: string[];
  /** Locks the form while saving. */
  isBusy: boolean;
  cover: Pick<ComponentProps<typeof ThumbnailField>, "isUploading" | "onUpload">;
  logButton: ReturnType<typeof useSeriesEditLog>["logButton"];
};

const styles = StyleSheet.create({
  form: { paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingVertical: 20, gap: 28 },
  stories: { gap: 12 },
});

/**
 * Stories in fixedStoryIds and, while isBusy, all stories are passed to the card as originals,
 * which takes away their remove button. Removal filters the form's ids: taking "b" from ["a", "b",
 * "c"] leaves ["a", "c"] in the same order. Nothing is saved until the parent's actions run.
 */
export function SeriesEditFields({
  seriesId,
  editor,
  editorStories,
  fixedStoryIds,
  isBusy,
  cover,
  logButton,
}: SeriesEditFieldsProps) {
  const navigation = useRootNavigation();
  const { form, setters, pickerKey } = editor;
  const { storyIds } = form;
  const { scrollProps, fieldProps } = useCaretInView(form.description);
  const { stories, isLoading, hasFailed, retry } = editorStories;

  // The picker starts with the form's current ids, including unsaved changes. lockedStoryIds is
  // left out entirely when there is nothing to lock.
  const chooseStories = () =>
    navigation.navigate("StorySeriesStoryPickerScreen", {
      mode: "multi-add",
      seriesId,
      initialSelectedIds: storyIds,
      ...(fixedStoryIds.length > 0 && { lockedStoryIds: fixedStoryIds }),
    });
  return (
    <ScrollView {...scrollProps} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      <ThumbnailField
        {...cover}
        seriesId={seriesId}
        cover={form.cover}
        isDisabled={isBusy}
        onChange={setters.setCover}
        onLogBtnPress={logButton}
      />
      <NameField value={form.name} isReadOnly={isBusy} onChange={setters.setName} />
      <DescriptionField
        {...fieldProps}
        value={form.description}
        isReadOnly={isBusy}
        onChange={setters.setDescription}
      />
      <View style={styles.stories}>
        <StoriesSectionHeader
          hasStories={storyIds.length > 0}
          isDisabled={isBusy}
          onPressAdd={chooseStories}
          onPressReorder={() => navigation.navigate("StorySeriesOrderScreen", { pickerKey, storyIds })}
        />
        {isLoading && (
          <Typo size="sm" fontColor="mutedForeground" textAlign="center">
            불러오는 중…
          </Typo>
        )}
        {hasFailed && <ListFailure title="작품을 불러오지 못했어요" onRetry={retry} />}
        {stories.map((story) => (
          <StoryCard
            key={story._id}
            story={story}
            isOriginal={isBusy || fixedStoryIds.includes(story._id)}
            onRemove={() => setters.setStoryIds(storyIds.filter((id) => id !== story._id))}
          />
        ))}
      </View>
    </ScrollView>
  );
}
