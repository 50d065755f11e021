/*
 * Runs the story picker: it loads and searches the author's stories, tracks the selection and
 * decides where the result goes. Pages from usePagedList feed both the local search and
 * useStorySelection, whose selectedIds drive canSubmit and submit. Depending on the mode, submit
 * opens the editor with seeds for a new series or stores a pending result under the series' key.
 * After storing, it goes back or opens the editor.
 */
import { maxBy } from "es-toolkit/array";
import { useEffect, useState } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { useSeriesBuilderLog } from "@/components/series/builderParts";
import { NAME_MAX_LENGTH, PICKER_CREATE_KEY, setPendingPickerResult } from "@/features/series/editor";
import { storySeriesInfiniteQueries, useGetStorySeries } from "@/features/series/queries";
import type { SelectableStory } from "@/features/series/records";
import { cutBetweenCharacters } from "@/lib/text";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { usePagedList } from "@/services/query/usePagedList";

type Options = {
  stories: SelectableStory[];
  isSingleSelect: boolean;
  initialSelectedIds?: string[];
  lockedStoryIds: string[];
  logMove: (answer: "confirm" | "cancel") => void;
};

/** Selected stories in the order of selection. Confirms before moving a story out of another series. */
function useStorySelection(options: Options) {
  const { stories, isSingleSelect, initialSelectedIds, lockedStoryIds, logMove } = options;
  // Stays undefined when several may be chosen and no ids were given; the choice is then taken
  // from isSelected once stories have loaded.
  const [chosen, setChosen] = useState<string[] | undefined>(isSingleSelect ? [] : initialSelectedIds);
  if (!chosen && stories.length > 0) {
    setChosen(stories.filter(({ isSelected }) => isSelected).map(({ _id }) => _id));
  }
  const selectedIds = chosen ?? [];
  // The default covers a state that is still undefined, so edits always get an array.
  const change = (edit: (ids: string[]) => string[]) => setChosen((ids = []) => edit(ids));

  async function mayMove() {
    const answer = await showDialog({
      title: "작품을 이동할까요?",
      description:
        "이미 다른 시리즈에 포함된 작품이에요.\n확인을 누르면 기존 시리즈에서 제거되고\n현재 시리즈로 이관돼요.",
      primaryLabel: "확인",
      secondaryLabel: "취소",
    });
    if (answer !== "dismissed") logMove(answer === "primary" ? "confirm" : "cancel");
    // Anything but the primary button, dismissal included, leaves the story where it is.
    return answer === "primary";
  }

  return {
    selectedIds,
    async toggleSelection(id: string) {
      const isChosen = selectedIds.includes(id);
      // A single choice replaces the previous one, and pressing it again clears it. It returns
      // before the lock and the move dialog, which concern only multiple selection.
      if (isSingleSelect) return setChosen(isChosen ? [] : [id]);
      if (isChosen) {
        // A locked story that is chosen can't be taken out.
        if (!lockedStoryIds.includes(id)) change((ids) => ids.filter((each) => each !== id));
        return;
      }
      const isElsewhere = stories.some(({ _id, isInOtherSeries }) => _id === id && isInOtherSeries);
      if (isElsewhere && !(await mayMove())) return;
      // Works on the ids as they are after the dialog, not as they were at the press. A story
      // added twice meanwhile is kept once.
      change((ids) => (ids.includes(id) ? ids : [...ids, id]));
    },
  };
}

export type PickerOptions = AppParamList["StorySeriesStoryPickerScreen"];

const PAGE = { page_type: "character_select" };

/** New series use the cover of the most played story. */
function getSeeds(stories: SelectableStory[]) {
  // With counts of 10 and 250, the story with 250 supplies the name, description and images. An
  // empty list gives undefined, which the fallbacks below turn into undefined texts and null
  // images.
  const seed = maxBy(stories, ({ totalMessageCount }) => totalMessageCount);
  return {
    initialStories: stories.map(({ tags = [], portraitImage = null, ...story }) => ({
      ...story,
      portraitImage,
      tags,
    })),
    seedName: cutBetweenCharacters(seed?.name ?? "", NAME_MAX_LENGTH) || undefined,
    seedDescription: seed?.simpleDescription || undefined,
    seedPortraitImage: seed?.portraitImage ?? null,
    seedProfileImage: seed?.profileImage ?? null,
  };
}

export function useStorySeriesStoryPicker(options: PickerOptions) {
  const { mode, seriesId, initialSelectedIds, lockedStoryIds = [], submitTo } = options;
  const navigation = useRootNavigation();
  const { data: series } = useGetStorySeries({ seriesId });
  const log = useSeriesBuilderLog(series);
  const [searchText, setSearchText] = useState("");
  const isSingleSelect = mode === "single-cover";

  // seriesId and storyIds are left out of the query when they aren't given, instead of being
  // passed as undefined.
  const list = usePagedList(
    storySeriesInfiniteQueries.getMySelectableStories({
      ...(seriesId && { seriesId }),
      ...(initialSelectedIds && { storyIds: initialSelectedIds }),
    }),
    ({ stories }) => stories,
  );
  const { items: stories, hasNextPage, fetchNextPage, failure } = list;
  const { selectedIds, toggleSelection } = useStorySelection({
    stories,
    isSingleSelect,
    initialSelectedIds,
    lockedStoryIds,
    logMove: (answer) => log(answer, { modal_type: "character_move" }),
  });

  // " Abc " becomes "abc" and matches names in any case. Blank input becomes an empty string,
  // which every name includes, so the whole list stays.
  const wanted = searchText.trim().toLowerCase();
  const filteredStories = stories.filter(({ name }) => name.toLowerCase().includes(wanted));
  const isSearchingOn = wanted !== "" && hasNextPage;
  // biome-ignore lint/correctness/useExhaustiveDependencies: load all pages, since the search filters locally
  useEffect(() => {
    // Keeps fetching while a search is on and pages remain. stories.length makes the effect run
    // again after a page that leaves hasNextPage true.
    if (isSearchingOn) fetchNextPage();
  }, [isSearchingOn, stories.length]);

  const initial = new Set(initialSelectedIds);
  // Compares the ids as sets, ignoring order. From [a, b], the choice [b, a] is unchanged, while
  // [a, c] has the same length but contains a new id. Without initial ids the set is empty.
  const isChanged = selectedIds.length !== initial.size || selectedIds.some((id) => !initial.has(id));
  // An empty selection can't be submitted in any mode; multi-add also needs a real change.
  const canSubmit = selectedIds.length > 0 && (mode !== "multi-add" || isChanged);

  function submit() {
    // This follows the order of the list, whereas selectedIds keeps the order of choice.
    const selected = stories.filter(({ _id }) => selectedIds.includes(_id));
    // True as soon as one selected story is in another series.
    const force = selected.some(({ isInOtherSeries }) => isInOtherSeries);
    // A new series has no editor waiting for a result, so the selection travels in the params.
    // replace takes the picker off the stack, so going back from the editor doesn't return to it.
    if (mode === "create-seed" && !seriesId) {
      navigation.replace("StorySeriesEditScreen", {
        mode: "create",
        initialStoryIds: selectedIds,
        initialForce: force,
        ...getSeeds(selected),
      });
      return;
    }
    const key = seriesId ?? PICKER_CREATE_KEY;
    if (mode === "single-cover") {
      const [story] = selected;
      // Without the story's data there is nothing to store, so the picker stays open.
      if (!story) return;
      const { _id: storyId, name, simpleDescription, profileImage = null, portraitImage = null } = story;
      setPendingPickerResult(key, { mode, storyId, name, simpleDescription, portraitImage, profileImage });
    } else setPendingPickerResult(key, { mode, storyIds: selectedIds, force });

    // By default the result is picked up by the screen underneath. Only submitTo "edit" with a
    // known series opens the editor in the picker's place.
    if (submitTo !== "edit" || !seriesId) return navigation.goBack();
    // A cover choice isn't a list of the series' stories, so no ids are passed for it.
    const initialStoryIds = isSingleSelect ? undefined : selectedIds;
    navigation.replace("StorySeriesEditScreen", { mode: "edit", seriesId, initialStoryIds });
  }
  const withLog = (button: string, act: () => void) => () => {
    log(button, PAGE);
    act();
  };

  // During a search, isLoading stays true until the last page has arrived, so an empty result
  // isn't announced too early. A failure ends it, which lets the retry view appear.
  return {
    filteredStories,
    isLoading: list.isLoading || (isSearchingOn && failure === undefined),
    failure,
    retry: list.retry,
    onEndReached: fetchNextPage,
    searchText,
    setSearchText,
    isSearching: wanted !== "",
    isSingleSelect,
    isSelected: (id: string) => selectedIds.includes(id),
    isStoryLocked: (id: string) => lockedStoryIds.includes(id),
    toggleSelection,
    canSubmit,
    handleSubmit: withLog("confirm", submit),
    handleSkip: withLog("skip", () =>
      navigation.replace("StorySeriesEditScreen", { mode: "create", seriesId }),
    ),
    handleCancel: withLog("cancel", navigation.goBack),
    handleBack: withLog("back", navigation.goBack),
  };
}
