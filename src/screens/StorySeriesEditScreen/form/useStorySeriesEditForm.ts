import { isEqual } from "es-toolkit";
import { pickBy } from "es-toolkit/object/pickBy";
import { useState } from "react";
import { DESCRIPTION_MAX_LENGTH, NAME_MAX_LENGTH } from "@/features/series/editor/limits";
import { consumePendingPickerResult, PICKER_CREATE_KEY } from "@/features/series/editor/pendingPickerResults";
import { resolveCoverUrl } from "@/features/series/editor/resolveCoverUrl";
import type { StorySeries, StorySeriesCover } from "@/features/series/records";
import { useGetStorySeries } from "@/features/series/useGetStorySeries";
import type { AppParamList } from "@/services/navigation/routes";
import { layChanges } from "@/services/storage/layChanges";
import type { SeriesText, StorySeriesEditFormState } from "./records";

export type SeriesEditOptions = NonNullable<AppParamList["StorySeriesEditScreen"]> & {
  mode: "create" | "edit";
};

const EMPTY: SeriesText = { cover: null, name: "", description: "", storyIds: [] };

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
const readSeries = ({ name, description, portraitImage, storyIds }: StorySeries): SeriesText => ({
  cover: portraitImage && { portraitImage, profileImage: null },
  name,
  description: description ?? "",
  storyIds,
});
/** The server answers with other addresses than it was sent: a form is compared with what was saved of it. */
const getContent = ({ cover, name, description, storyIds }: SeriesText) => ({
  name,
  description,
  storyIds,
  cover: resolveCoverUrl(cover),
});

/** What an author has written of a series, and what of it is saved. */
export function useStorySeriesEditForm(options: SeriesEditOptions) {
  const { seriesId, mode, initialStoryIds } = options;
  const { data: serverData, isError, isFetching, refetch } = useGetStorySeries({ seriesId });
  const [form, setForm] = useState(() => seedForm(options));
  const [saved, setSaved] = useState<SeriesText>();
  const [ready, setReady] = useState(mode === "create");
  const [seen, setSeen] = useState<StorySeries>();
  // The series may be changed elsewhere: the form follows, but for what its author has changed here.
  if (serverData && serverData !== seen && !isFetching) {
    const text = readSeries(serverData);
    setSeen(serverData);
    setReady(true);
    setSaved(text);
    setForm(
      saved
        ? layChanges<StorySeriesEditFormState>({ ...saved, force: false }, form, { ...text, force: false }, 1)
        : { ...text, storyIds: initialStoryIds ?? text.storyIds, force: form.force },
    );
  }

  const change = (changes: Partial<StorySeriesEditFormState>) =>
    setForm((current) => ({ ...current, ...changes }));
  const { name, description, storyIds } = form;
  const content = getContent(form);
  const savedContent = getContent(saved ?? EMPTY);
  const { cover: portraitImageUrl, ...changes } = pickBy(
    content,
    (value, key) => !isEqual(value, savedContent[key]),
  );
  const isNameValid = name.trim() !== "" && name.length <= NAME_MAX_LENGTH;
  const isDescriptionValid = description.length <= DESCRIPTION_MAX_LENGTH;
  const canSave = ready && isNameValid && isDescriptionValid && content.cover !== null;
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
    hasChanges: ready && !isEqual(content, savedContent),
    /** Only what was changed is sent: the old cover would come back as a smaller copy of itself, too. */
    changes: { ...changes, ...(portraitImageUrl && { portraitImageUrl }) },
    ready,
    hasFailed: !ready && isError,
    retry: () => void refetch(),
    savedStoryIds: saved?.storyIds ?? [],
    setSaved,
    serverData,
    pickerKey,
    consumePendingPickerResult: () => consumePendingPickerResult(pickerKey),
  };
}

export type SeriesEditForm = ReturnType<typeof useStorySeriesEditForm>;
