import { useState } from "react";
import { useEdits } from "@/components/common/hooks/useEdits";
import { DESCRIPTION_MAX_LENGTH, NAME_MAX_LENGTH } from "@/features/series/editor/limits";
import { consumePendingPickerResult, PICKER_CREATE_KEY } from "@/features/series/editor/pendingPickerResults";
import type { StorySeries, StorySeriesCover } from "@/features/series/records";
import { useGetStorySeries } from "@/features/series/useGetStorySeries";
import type { ImageSet } from "@/lib/ImageSet";
import type { AppParamList } from "@/services/navigation/routes";
import type { SeriesText } from "./records";

export type SeriesEditOptions = NonNullable<AppParamList["StorySeriesEditScreen"]> & {
  mode: "create" | "edit";
};

const EMPTY: SeriesText = { cover: null, name: "", description: "", storyIds: [] };

function seedForm(seed: SeriesEditOptions): SeriesText {
  const { seedPortraitImage: portraitImage = null, seedProfileImage: profileImage = null } = seed;
  return {
    cover: toCover(portraitImage ?? profileImage),
    name: seed.seedName ?? "",
    description: seed.seedDescription ?? "",
    storyIds: seed.initialStoryIds ?? [],
  };
}
/** As the server gives it back: it keeps one picture. */
const toCover = (picture: ImageSet | null): StorySeriesCover | null =>
  picture && { portraitImage: picture, profileImage: null };

const readSeries = ({ name, description, portraitImage, storyIds }: StorySeries): SeriesText => ({
  cover: toCover(portraitImage),
  name,
  description: description ?? "",
  storyIds,
});

/** What an author has written of a series, and what of it is saved. */
export function useStorySeriesEditForm(options: SeriesEditOptions) {
  const { seriesId, mode, initialForce = false } = options;
  const { data: serverData, isError, refetch } = useGetStorySeries({ seriesId });
  const saved = serverData ? readSeries(serverData) : EMPTY;
  const read = async () => {
    const { data } = await refetch({ throwOnError: true });
    return data ? readSeries(data) : saved;
  };
  const { fields, isChanged, edit, settle, forget } = useEdits(
    { saved, ...(seriesId && { read }) },
    mode === "create" ? seedForm(options) : {},
  );
  const [force, setForce] = useState(initialForce);
  const ready = mode === "create" || serverData !== undefined;
  const { name, description, storyIds, cover } = fields;
  const isNameValid = name.trim() !== "" && name.length <= NAME_MAX_LENGTH;
  const isDescriptionValid = description.length <= DESCRIPTION_MAX_LENGTH;
  const canSave = ready && isNameValid && isDescriptionValid && cover !== null;
  const pickerKey = seriesId ?? PICKER_CREATE_KEY;

  return {
    form: fields,
    /** A chosen story is to leave the series that it is in. */
    force,
    setters: {
      setName: (text: string) => edit({ name: text }),
      setDescription: (text: string) => edit({ description: text }),
      setCover: (next: StorySeriesCover | null) =>
        edit({ cover: toCover(next && (next.portraitImage ?? next.profileImage)) }),
      setStoryIds: (ids: string[]) => edit({ storyIds: ids }),
      markForceMove: () => setForce(true),
    },
    validation: { isNameValid, isDescriptionValid, canSave, canPublish: canSave && storyIds.length > 0 },
    hasChanges: ready && isChanged,
    settle,
    forget,
    ready,
    hasFailed: !ready && isError,
    retry: () => void refetch(),
    savedStoryIds: saved.storyIds,
    serverData,
    pickerKey,
    consumePendingPickerResult: () => consumePendingPickerResult(pickerKey),
  };
}

export type SeriesEditForm = ReturnType<typeof useStorySeriesEditForm>;
