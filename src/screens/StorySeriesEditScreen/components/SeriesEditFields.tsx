/*
 * Lays out the series editor form and connects its fields to the editor's values and setters. The
 * scroll hook supplies props for both the scroll view and the description field, and the two sets
 * have to be used together. Story changes take two routes: removal updates the ids right here,
 * while adding and reordering open other screens with the current ids.
 */
import type { ComponentProps } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import type { useEditorStories } from "../form/useEditorStories";
import type { useSeriesEditLog } from "../form/useSeriesEditLog";
import type { SeriesEditForm } from "../form/useStorySeriesEditForm";
import { DescriptionField } from "./DescriptionField";
import { NameField } from "./NameField";
import { StoriesSectionHeader } from "./StoriesSectionHeader";
import { StoryCard } from "./StoryCard";
import { ThumbnailField } from "./ThumbnailField";
import { useCaretInView } from "./useCaretInView";

/**
 * editorStories holds the loaded stories with their loading state, while the ids in editor.form
 * remain the source for the picker, the order screen and removal.
 */
type Props = {
  seriesId?: string;
  editor: SeriesEditForm;
  editorStories: ReturnType<typeof useEditorStories>;
  /** An original doesn't lose stories. */
  fixedStoryIds: string[];
  /** What is being saved stays as it is. */
  isBusy: boolean;
  cover: Pick<ComponentProps<typeof ThumbnailField>, "isUploading" | "onUpload">;
  logButton: ReturnType<typeof useSeriesEditLog>["logButton"];
};

const styles = StyleSheet.create({
  form: { paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingVertical: 20, gap: 28 },
  stories: { gap: 12 },
});

/**
 * isBusy reaches every field: the inputs become read-only, the cover and header buttons are
 * disabled, and the cards lose their remove button because they are passed as originals.
 */
export function SeriesEditFields({
  seriesId,
  editor,
  editorStories,
  fixedStoryIds,
  isBusy,
  cover,
  logButton,
}: Props) {
  const navigation = useRootNavigation();
  const { form, setters, pickerKey } = editor;
  const { storyIds } = form;
  // Takes the description because that is the field whose growth the hook follows. Its fieldProps
  // must go to DescriptionField and not to the name.
  const { scrollProps, fieldProps } = useCaretInView(form.description);
  // Loading text, failure notice and cards don't exclude each other, so stories that are already
  // available stay visible next to either message.
  const { stories, isLoading, hasFailed, retry } = editorStories;

  // Passes unsaved selections too, so reopening the picker shows what the form holds now. With no
  // fixed stories, spreading false adds nothing and the lockedStoryIds key is absent.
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
