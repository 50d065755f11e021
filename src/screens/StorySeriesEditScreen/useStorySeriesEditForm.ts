/*
 * Provides the editor's state in three hooks. useStorySeriesEditForm keeps the editable copy of
 * the series, checks it and compares it with the saved one. useEditorStories takes the story ids
 * of that form and finds the summaries to show for them. usePickerResults writes back into the
 * form through its setters when the author returns from a picker screen. The form is the single
 * owner of the ids, so the rows follow it and are never edited themselves.
 */
import { keepPreviousData } from "@tanstack/react-query";
import { isEqual } from "es-toolkit";
import { useEffect, useEffectEvent, useState } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import {
  consumePendingPickerResult,
  DESCRIPTION_MAX_LENGTH,
  NAME_MAX_LENGTH,
  PICKER_CREATE_KEY,
  resolveCoverUrl,
} from "@/features/series/editor";
import { storySeriesInfiniteQueries, useGetStorySeries } from "@/features/series/queries";
import type {
  PendingPickerResult,
  SelectableStory,
  SeriesEditStorySummary,
  StorySeries,
  StorySeriesCover,
} from "@/features/series/records";
import { cutBetweenCharacters } from "@/lib/text";
import type { AppParamList } from "@/services/navigation/routes";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { usePagedList } from "@/services/query/usePagedList";
import type { useSeriesEditLog } from "./useSeriesEditActions";

export type SeriesEditOptions = NonNullable<AppParamList["StorySeriesEditScreen"]> & {
  mode: "create" | "edit";
};

type SeriesText = {
  cover: StorySeriesCover | null;
  name: string;
  description: string;
  /** In display order. */
  storyIds: string[];
};
type StorySeriesEditFormState = SeriesText & {
  /** Moves stories out of their current series. */
  force: boolean;
};

const EMPTY_SERIES: SeriesText = { cover: null, name: "", description: "", storyIds: [] };

/**
 * The starting state for a new series. For an existing one it lasts only until the server data
 * arrives, and then just the story ids and the force flag survive.
 */
function seedForm(seed: SeriesEditOptions): StorySeriesEditFormState {
  const { seedPortraitImage: portraitImage = null, seedProfileImage: profileImage = null } = seed;
  return {
    cover: portraitImage || profileImage ? { portraitImage, profileImage } : null,
    name: seed.seedName ?? "",
    description: seed.seedDescription ?? "",
    storyIds: seed.initialStoryIds ?? [],
    force: seed.initialForce ?? false,
  };
}
/**
 * Gives the saved series the shape of the form, so the two can be compared. A null description
 * turns into the empty string of an untouched field.
 */
const getSeriesText = ({ name, description, portraitImage, storyIds }: StorySeries): SeriesText => ({
  cover: portraitImage && { portraitImage, profileImage: null },
  name,
  description: description ?? "",
  storyIds,
});
/**
 * Reduces both sides of the comparison to what the author sees as content. The cover counts by its
 * resolved address, and ids by position: swapping two stories is a change.
 */
const getContent = ({ cover, name, description, storyIds }: SeriesText) => ({
  name,
  description,
  storyIds,
  cover: resolveCoverUrl(cover),
});

/** Form state of a series. Existing series are loaded once. */
export function useStorySeriesEditForm(options: SeriesEditOptions) {
  const { seriesId, mode, initialStoryIds } = options;
  const { data: serverData, isError, refetch } = useGetStorySeries({ seriesId });
  // Follows the query on each render, so after a refetch hasChanges is measured against the newest
  // saved series. A new series is measured against the empty one, which makes seeded values count
  // as changes.
  const saved = serverData ? getSeriesText(serverData) : EMPTY_SERIES;
  const [form, setForm] = useState(() => seedForm(options));
  const [ready, setReady] = useState(mode === "create");
  // Runs once, since ready never goes back to false. Without that, each refetch would replace the
  // author's edits. A created series is ready from the start, so its first server data doesn't
  // touch the form either.
  if (!ready && serverData) {
    setReady(true);
    // An empty list handed in still wins, because only null or undefined falls back to the saved
    // ids.
    setForm({ ...saved, storyIds: initialStoryIds ?? saved.storyIds, force: form.force });
  }

  // Works on the current state and not on the form of this render. Setting ids and then the force
  // flag in one go keeps both.
  const updateForm = (changes: Partial<StorySeriesEditFormState>) =>
    setForm((current) => ({ ...current, ...changes }));
  const { name, description, storyIds } = form;
  const portraitImageUrl = resolveCoverUrl(form.cover);
  // The trimmed text must not be empty, while the limit applies to the untrimmed length.
  const isNameValid = name.trim() !== "" && name.length <= NAME_MAX_LENGTH;
  const isDescriptionValid = description.length <= DESCRIPTION_MAX_LENGTH;
  const canSave = ready && isNameValid && isDescriptionValid && portraitImageUrl !== null;
  // Results are filed under the series id, or under one shared key while there is no id.
  const pickerKey = seriesId ?? PICKER_CREATE_KEY;

  return {
    form,
    setters: {
      setName: (text: string) => updateForm({ name: text }),
      setDescription: (text: string) => updateForm({ description: text }),
      setCover: (cover: StorySeriesCover | null) => updateForm({ cover }),
      setStoryIds: (ids: string[]) => updateForm({ storyIds: ids }),
      markForceMove: () => updateForm({ force: true }),
    },
    validation: { isNameValid, isDescriptionValid, canSave, canPublish: canSave && storyIds.length > 0 },
    hasChanges: ready && !isEqual(getContent(form), getContent(saved)),
    ready,
    hasFailed: !ready && isError,
    retry: () => void refetch(),
    portraitImageUrl,
    savedStoryIds: saved.storyIds,
    serverData,
    pickerKey,
    // Bound to the key of this render, so the caller needn't know which series it is.
    consumePendingPickerResult: () => consumePendingPickerResult(pickerKey),
  };
}

export type SeriesEditForm = ReturnType<typeof useStorySeriesEditForm>;

/**
 * Fills the gaps of a selectable story, so rows get null or an empty list and never undefined.
 */
const toSummary = (story: SelectableStory): SeriesEditStorySummary => ({
  ...story,
  portraitImage: story.portraitImage ?? null,
  tags: story.tags ?? [],
});

/** Loads the stories shown in the form. */
export function useEditorStories(storyIds: string[], initialStories: SeriesEditStorySummary[] = []) {
  const initialIds = initialStories.map(({ _id }) => _id);
  const [requested, setRequested] = useState<string[]>([]);
  const added = storyIds.filter((id) => !initialIds.includes(id) && !requested.includes(id));
  // Updates state during render and stops by itself, as requested ids are no longer in added. The
  // list only grows: taking a story out keeps its summary at hand.
  if (added.length > 0) setRequested([...requested, ...added]);

  const { items, isFetching, hasNextPage, fetchNextPage, failure, retry } = usePagedList(
    {
      ...storySeriesInfiniteQueries.getMySelectableStories({ storyIds: requested }),
      enabled: requested.length > 0,
      placeholderData: keepPreviousData,
    },
    ({ stories }) => stories,
  );
  // Later entries win, so a fetched story replaces an initial one with the same id.
  const storiesById = new Map(
    [...initialStories, ...items.map(toSummary)].map((story) => [story._id, story]),
  );
  // Loading and failure count only while a row is missing. With ids c, a, b and only a and b
  // found, the rows are a, b and this is true.
  const isIncomplete = storyIds.some((id) => !storiesById.has(id));
  // biome-ignore lint/correctness/useExhaustiveDependencies: load pages until all stories are found
  useEffect(() => {
    // Each page changes items.length and runs this again, so pages come one by one and stop as
    // soon as all rows are found.
    if (isIncomplete && hasNextPage) fetchNextPage();
  }, [isIncomplete, hasNextPage, items.length]);

  return {
    stories: storyIds.flatMap((id) => storiesById.get(id) ?? []),
    isLoading: isIncomplete && isFetching,
    hasFailed: isIncomplete && failure !== undefined,
    retry,
  };
}

type Cover = Extract<PendingPickerResult, { mode: "single-cover" }>;
type Options = {
  editor: SeriesEditForm;
  logDialog: ReturnType<typeof useSeriesEditLog>["logDialog"];
};

/** Applies the result of a picker screen when the editor is focused again. */
export function usePickerResults({ editor, logDialog }: Options) {
  const { setters } = editor;
  const isFocused = useIsScreenFocused();

  async function applyCover({ name, simpleDescription, portraitImage, profileImage }: Cover) {
    if (!portraitImage && !profileImage) return;
    // Takes effect at once; the dialog decides only about the name and description.
    setters.setCover({ portraitImage, profileImage });
    const answer = await showDialog({
      title: "커버 이미지를 변경했어요",
      description: "이 작품의 제목과 한 줄 소개도 가져올까요?",
      primaryLabel: "확인",
      secondaryLabel: "취소",
    });
    // A dismissal leaves the texts alone and logs nothing, unlike the cancel button.
    if (answer === "dismissed") return;
    logDialog("cover_image_meta_import", answer === "primary" ? "confirm" : "cancel");
    if (answer !== "primary") return;
    // The name is cut to the limit, so an imported title can't fail the length check; an empty one
    // leaves the author's own.
    if (name) setters.setName(cutBetweenCharacters(name, NAME_MAX_LENGTH));
    if (simpleDescription) setters.setDescription(simpleDescription);
  }
  // Sees the newest editor without being a dependency, so edits don't run the effect again.
  const applyResult = useEffectEvent(() => {
    const result = editor.consumePendingPickerResult();
    if (!result) return;
    if (result.mode === "single-cover") return void applyCover(result);
    setters.setStoryIds(result.storyIds);
    // The order mode only rearranges stories already chosen, so it can't ask to move one from
    // another series.
    if (result.mode !== "order" && result.force) setters.markForceMove();
  });
  useEffect(() => {
    // Also runs on the first render if the screen already has focus; with no pending result it
    // changes nothing.
    if (isFocused) applyResult();
  }, [isFocused]);
}
