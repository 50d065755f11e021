/*
 * Holds the editable copy of a series and compares it with the saved one. A new series starts from
 * the seed values and is ready at once; an existing one waits for the server data, which is copied
 * into the form a single time. From then on the setters change only the copy, while the saved side
 * follows the query, and validation and hasChanges are worked out anew on each render.
 */
import { isEqual } from "es-toolkit";
import { useState } from "react";
import {
  consumePendingPickerResult,
  DESCRIPTION_MAX_LENGTH,
  NAME_MAX_LENGTH,
  PICKER_CREATE_KEY,
  resolveCoverUrl,
} from "@/features/series/editor";
import { useGetStorySeries } from "@/features/series/queries";
import type { StorySeries, StorySeriesCover } from "@/features/series/records";
import type { AppParamList } from "@/services/navigation/routes";

export type SeriesEditOptions = NonNullable<AppParamList["StorySeriesEditScreen"]> & {
  mode: "create" | "edit";
};

type SeriesText = {
  cover: StorySeriesCover | null;
  name: string;
  description: string;
  /** In the order of the series. */
  storyIds: string[];
};
type StorySeriesEditFormState = SeriesText & {
  /** A chosen story is to leave the series that it is in. */
  force: boolean;
};

const EMPTY: SeriesText = { cover: null, name: "", description: "", storyIds: [] };

/**
 * Either image alone is enough for a cover; with neither, the cover is null and not an object of
 * two nulls.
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
 * A missing description becomes an empty string, the same value an empty field has, so it doesn't
 * count as a change.
 */
const readSeries = ({ name, description, portraitImage, storyIds }: StorySeries): SeriesText => ({
  cover: portraitImage && { portraitImage, profileImage: null },
  name,
  description: description ?? "",
  storyIds,
});
/**
 * What counts as a change. Covers are compared by the address they resolve to, so two objects with
 * the same address are equal. The order of the ids matters: a, b against b, a is a change.
 */
const getContent = ({ cover, name, description, storyIds }: SeriesText) => ({
  name,
  description,
  storyIds,
  cover: resolveCoverUrl(cover),
});

/** The form of a series, filled once from the server when an existing one is edited. */
export function useStorySeriesEditForm(options: SeriesEditOptions) {
  const { seriesId, mode, initialStoryIds } = options;
  const { data: serverData, isError, refetch } = useGetStorySeries({ seriesId });
  const saved = serverData ? readSeries(serverData) : EMPTY;
  const [form, setForm] = useState(() => seedForm(options));
  const [ready, setReady] = useState(mode === "create");
  // Setting state during render makes React render again before the fields appear. Once ready is
  // true, a later refetch can't overwrite what the author has typed.
  if (!ready && serverData) {
    setReady(true);
    // Story ids handed in win over the saved ones, even an empty list. The force flag comes from
    // the seed because the saved series has none.
    setForm({ ...saved, storyIds: initialStoryIds ?? saved.storyIds, force: form.force });
  }

  // Merges into the current state, so several setters called in a row, or after an awaited dialog,
  // don't undo each other.
  const change = (changes: Partial<StorySeriesEditFormState>) =>
    setForm((current) => ({ ...current, ...changes }));
  const { name, description, storyIds } = form;
  const portraitImageUrl = resolveCoverUrl(form.cover);
  // Spaces alone are no name, but the length is counted with the spaces around it.
  const isNameValid = name.trim() !== "" && name.length <= NAME_MAX_LENGTH;
  const isDescriptionValid = description.length <= DESCRIPTION_MAX_LENGTH;
  // A draft may have no stories; publishing also needs at least one.
  const canSave = ready && isNameValid && isDescriptionValid && portraitImageUrl !== null;
  // A series without an id shares one fixed key, so the picker and the editor have to agree on it.
  const pickerKey = seriesId ?? PICKER_CREATE_KEY;

  return {
    form,
    setters: {
      setName: (text: string) => change({ name: text }),
      setDescription: (text: string) => change({ description: text }),
      setCover: (cover: StorySeriesCover | null) => change({ cover }),
      setStoryIds: (ids: string[]) => change({ storyIds: ids }),
      markForceMove: () => change({ force: true }),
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
    consumePendingPickerResult: () => consumePendingPickerResult(pickerKey),
  };
}

export type SeriesEditForm = ReturnType<typeof useStorySeriesEditForm>;
